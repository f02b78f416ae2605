/*
 * Holds the sequences of cues for refused drops, for taps on the wrong things and for both
 * endings. Cues run one after the other unless marked meanwhile, which lets the next start
 * alongside. They address nodes of the scene by name, and both endings share the step that brings
 * role2 in.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import { heldSponge } from './drawings';
import { leveltextdata as lines } from './lines';

/** They do everything in step. */
export const both = (cue: Cue): Reaction => [
  { who: 'left', ...cue, meanwhile: true },
  { who: 'right', ...cue },
];

/**
 * The keys are the names that the scene lists in refusedBy. Here girl is a plain list of cues,
 * while fire and log wrap theirs in a further list; elsewhere relies on that when it spreads girl
 * behind its own wobble. The tail returns to y=20, the height the scene gives it.
 */
export const refusals = {
  fire: [
    [
      { who: 'flameFox', clip: 'popIn', sound: 'lv516_48_fire', wait: 0.9 },
      { who: 'flameFox', clip: 'popOut' },
    ],
  ],
  /** It's one of these two! */
  girl: [{ who: 'girl', clip: 'shake', strikes: 'block' }],
  log: [
    [
      { who: 'shyTail', to: { y: 190 }, seconds: 0.2, ease: 'backOut', sound: 'lv306_1_3' },
      { wait: 0.4 },
      { who: 'shyTail', to: { y: 20 }, seconds: 0.15 },
    ],
  ],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;
/** Nobody hides there. */
export const elsewhere = {
  backpack: [[{ who: 'backpack', clip: 'wobble', sound: 'lv516_48_cloth', meanwhile: true }, ...refusals.girl]],
  tent: [[{ who: 'tent', clip: 'wobble', sound: 'lv516_48_cloth', meanwhile: true }, ...refusals.girl]],
} satisfies Readonly<Record<string, readonly Reaction[]>>;

/**
 * First a jump to x=-800 in no time, then a walk of one second to the middle. The endings move
 * mother inside the group before this step, while she is still out at the side.
 */
const comesAgain: Reaction = [
  { who: 'role2', shown: true, to: { x: -800 }, seconds: 0 },
  { who: 'role2', to: { x: 0 }, seconds: 1, sound: 'lv316_step' },
];

/** All tails belong to one fox, and he can wash nine plates at a time. */
export const won: Reaction = [
  { who: 'prison', to: { y: -60 }, seconds: 0.4, ease: 'backIn', sound: 'lv516_48_gone' },
  { who: 'won', shown: true },
  { who: 'sign', clip: 'fadeOut', meanwhile: true },
  { who: 'mother', to: { x: -268, y: -386, scale: 1.08 }, seconds: 0, pose: 'cuddle' },
  { who: 'fire', to: { x: -112, y: -390, scale: 0.8 }, meanwhile: true },
  { who: 'girl', to: { x: 140, y: -462, scale: 0.74 }, pose: 'cheer', mood: 'laughing', meanwhile: true },
  { who: 'husband', clip: 'popIn', meanwhile: true },
  ...comesAgain,
  { who: 'mother', mood: 'love', says: lines.success, sound: 'lv516_48_wash' },
  { who: 'mother', mood: 'laughing', wait: 1 },
  { who: 'sitting', mood: 'scared', wears: { hold: { R: heldSponge } }, facing: 'left', pose: 'sitRaise', wait: 1.2 },
];

/** She has taken the wrong one home, and the right one is still in the wood. */
export const lost: Reaction = [
  { who: 'lost', shown: true },
  { who: 'mother', to: { x: -90 }, seconds: 0 },
  { who: 'forgotten', shown: true, from: { y: -120 } },
  ...comesAgain,
  { who: 'girl', mood: 'shocked', pose: 'point', meanwhile: true },
  { who: 'mother', mood: 'happy', says: lines.failure },
  { wait: 1.2 },
];
