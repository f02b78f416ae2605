/*
 * Tells as lists of cues what happens at the opening, when a thing is refused, and at either end.
 * A cue finds its actor by the name of a node in the scene or in the closing screens, so those
 * names must agree.
 */
import type { Cue, Reaction } from 'kits/story/cues';
import { sponge } from './drawings';
import { lines } from './lines';

/** He dusts the treasure, and puts it where everybody sees it. */
export const OPENING: Reaction = [
  { who: 'role', to: { x: 0 }, seconds: 1, ease: 'backOut', sound: 'lv316_step', meanwhile: true },
  { who: 'boss', says: lines.opening },
  { who: 'jug', clip: 'popIn', sound: 'lv306_1_3', meanwhile: true },
  { who: 'role', clip: 'fadeOut' },
];

/** Where is the button? What has one stirs. */
const searched: Reaction = [
  { who: 'airconditioner', clip: 'beat', meanwhile: true },
  { who: 'left', strikes: 'rubBelly', mood: 'puzzled', meanwhile: true },
  { who: 'right', strikes: 'rubBelly', mood: 'puzzled' },
];
/**
 * The keys are the names that the draggable things list as `refusedBy`. The princesses are there
 * for the remote control alone, which is why both react by searching themselves for a button.
 */
export const refusals = {
  jug: [{ who: 'teacher', strikes: 'block', mood: 'shocked', clip: 'jump' }],
  airconditioner: [{ who: 'airconditioner', clip: 'wobble', sound: 'lv516_50_flap' }],
  left: [searched],
  right: [searched],
} as const satisfies Readonly<Record<string, readonly (Reaction | Cue)[]>>;

/** He drinks to his new princess, and she has news for him. */
export const won: Reaction = [
  { who: 'won', shown: true },
  { who: 'drinker', from: { x: -800 }, seconds: 1, sound: 'lv516_50_drink' },
  { who: 'daughter', mood: 'shocked', says: lines.success },
  { who: 'drinker', mood: 'stuffed', clip: 'jelly', sound: 'lv516_50_drip' },
  { who: 'portrait', clip: 'popIn', sound: 'lv516_50_cloth' },
  { who: 'daughter', wears: { hold: { R: sponge } }, meanwhile: true },
  { who: 'suds', clip: 'popIn' },
];

/**
 * `lost` must be shown before anything else, since the payer stands inside it.
 */
export const failed: Reaction = [
  { who: 'lost', shown: true },
  { who: 'payer', from: { x: -800 }, seconds: 1, sound: 'lv516_50_cloth' },
  { who: 'payer', says: lines.failure },
  { wait: 0.8 },
];
