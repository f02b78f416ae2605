import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

/** Thank you, that will do. */
const warm: Answers = Object.fromEntries(['washing', 'dog', 'kid', 'kitchen'].map((zone) => [zone, [{ who: `${zone}/after`, clip: 'jelly' }]]));
/** Between those two on their cloud there is a place for him, and not in the other window. */
const makeRoom: Cue = { who: 'outside/couple', clip: 'beat' };
export const refusals: Answers = {
  ...warm,
  // He takes the bottle for a pillow.
  bed: [[{ who: 'man', clip: 'jelly', sound: 'lv630_11_snore', meanwhile: true }, makeRoom]],
  man: [[{ who: 'man', clip: 'wobble', sound: 'lv630_11_snore', meanwhile: true }, makeRoom]],
  outside: [{ who: 'outside/couple', clip: 'shake' }],
  // What she misses comes when the bed is warm.
  wife: [
    [
      { who: 'wife', clip: 'shake', meanwhile: true },
      { who: 'bed', clip: 'jelly' },
    ],
  ],
  soup: [{ who: 'bed', clip: 'jelly' }],
};
/** A bottle does not get her out of the warm bed, but something on the stove does. */
export const refusalsOfWarmBed = (showNext: () => unknown): Answers => ({
  ...refusals,
  wife: [{ who: 'wife', clip: 'shake' }],
  // He shivers, and still: ladies first.
  husband: [[{ who: 'husband', clip: 'shake', meanwhile: true }, showNext]],
  bed: [[{ who: 'bed/after', clip: 'jelly', meanwhile: true }, showNext]],
});
/** How the rabbit takes each thing that gets warm, in its coats and without them. */
export const cheers = [
  { mood: 'laughing', pose: 'cheer' },
  { mood: 'love', pose: 'plead' },
  { mood: 'smug', pose: 'hips' },
  { mood: 'happy', pose: 'wave' },
  { mood: 'cheeky', pose: 'point' },
  { mood: 'laughing', pose: 'jump' },
  { mood: 'winking', pose: 'peckish' },
] as const satisfies readonly Cue[];

export const leaves: Reaction = [
  { who: 'passenger', clip: 'popIn', sound: 'lv630_11_snore' },
  { who: 'snore', clip: 'popIn', meanwhile: true },
  { who: 'speaker', says: lines.gone },
  // Far away, and not through the room.
  { who: 'outside/couple', to: { x: 70, y: 210, scale: 0 }, seconds: 2, ease: 'sineIn', sound: 'lv630_11_cart' },
];
export const recovers: Reaction = [
  { who: 'bed/after/patient', shown: false },
  // Nobody is left under the ice either, if it is still there.
  { who: 'bed/before/lump', to: { scaleY: 0.4 }, meanwhile: true },
  { who: 'snore', shown: false },
  { who: 'wife', clip: 'popIn', sound: 'lv630_11_gulp', meanwhile: true },
  { who: 'husband', look: 'flowers', meanwhile: true },
  { who: 'speaker', says: lines.cured },
];
/** Nobody gets warm any more. */
export const late: Reaction = [
  { who: 'bundle', mood: 'crying', meanwhile: true },
  { who: 'rabbit', mood: 'crying', pose: 'plead', meanwhile: true },
  { who: 'husband', mood: 'scared', meanwhile: true },
  { who: 'money', clip: 'shake', sound: 'lv630_11_ice' },
];
