import type { Figure } from 'art/components';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { leveldata, lines } from './lines';
import type { Rope } from './ropes';

interface Given {
  /** How she takes it. */
  readonly mood: Figure['mood'];
  /** What is left where it was. */
  readonly leaves?: Reaction;
  /** How it goes home from beside her. */
  readonly misses: Reaction;
}
const rollsUp = (who: string): Reaction => [{ who, clip: 'rollsUp', sound: 'lv624_rolls' }];
/** She has reached for it in vain. */
const grabs: Reaction = [
  { who: 'mirror', clip: 'shake', meanwhile: true },
  { who: 'she', mood: 'sad', clip: 'wobble' },
];

export const GIVEN: Readonly<Record<Rope, Given>> = {
  johns: { mood: 'puzzled', leaves: [{ who: 'sparrow', clip: 'drop', sound: 'lv624_cloth' }], misses: grabs },
  cat: { mood: 'laughing', leaves: [{ sound: 'lv624_cat' }], misses: [{ who: 'cat', clip: 'jelly', sound: 'lv624_cat' }] },
  beard: { mood: 'cheeky', leaves: [{ who: 'dwarf', clip: 'tremble' }], misses: rollsUp('beard') },
  jump: { mood: 'scared', leaves: [{ who: 'girl', mood: 'cheeky', speed: 1.4 }], misses: grabs },
  bill: { mood: 'shy', leaves: [{ who: 'bags', look: 'fallen', how: 'jelly', sound: 'lv624_cloth' }], misses: rollsUp('bill') },
  scarf: { mood: 'love', leaves: [{ who: 'knitted', clip: 'popIn' }], misses: rollsUp('scarf') },
  plait: { mood: 'shocked', misses: grabs },
};

const rustles = { who: 'ivy', clip: 'shake', sound: 'lv624_leaves', meanwhile: true } as const;
/** Whoever is taken for a rope shows where it is. */
export const asides: Answers = {
  // On her way down she hangs before the ivy and beside the dragon: neither of them was meant.
  she: [
    [
      { who: 'mirror', clip: 'shake', meanwhile: true },
      { who: 'she', clip: 'wobble' },
    ],
  ],
  knitted: [
    [
      { who: 'knitted', clip: 'jelly', meanwhile: true },
      { who: 'granny', feels: 'winking' },
    ],
  ],
  dwarf: [
    [
      { who: 'beard', clip: 'jelly', meanwhile: true },
      { who: 'dwarf', clip: 'jelly' },
    ],
  ],
  granny: [
    [
      { who: 'scarf', clip: 'jelly', meanwhile: true },
      { who: 'granny', feels: 'winking' },
    ],
  ],
  bags: [
    [
      { who: 'bill', clip: 'jelly', meanwhile: true },
      { who: 'bags', clip: 'shake', sound: 'lv624_cloth' },
    ],
  ],
  // Tied to the tower, it stays: what hangs on it does not.
  line: [
    [
      { who: 'johns', clip: 'jelly', meanwhile: true },
      { who: 'line', clip: 'shake', sound: 'lv624_cloth' },
    ],
  ],
  dragon: [{ who: 'snore', clip: 'jelly', sound: 'lv624_snore' }],
  leaves: [[rustles, { who: 'she', says: lines.rooted }]],
  // Somebody is behind it, but not yet where.
  up: [[rustles, { who: 'up', says: lines.coming }]],
};

/** Whoever is lifted by his tail opens one eye. */
export const stirs: Reaction = [
  { who: 'dragon', mood: 'winking', meanwhile: true },
  { who: 'snore', clip: 'popOut' },
];
export const dozes: Reaction = [
  { who: 'dragon', mood: 'asleep', meanwhile: true },
  { who: 'snore', clip: 'popIn' },
];

/** He gets up, and the tower with him. */
export const awake: Reaction = [
  { who: 'dragon', mood: 'furious', clip: 'shake', sound: 'lv624_snore', wait: 0.4 },
  { who: 'awake', shown: true, sound: 'lv624_fire' },
  { who: 'boss', says: leveldata[1] },
];

/** Nobody has ever taken the stairs, as there are none. */
export const arrival: Reaction = [
  { who: 'ivy', clip: 'tremble', sound: 'lv624_bell', meanwhile: true },
  { who: 'she', pose: 'stand', mood: 'puzzled', wait: 0.7 },
  { who: 'ivy', to: { y: -1100, angle: 14 }, seconds: 0.7, ease: 'quadIn', sound: 'lv624_leaves', meanwhile: true },
  { who: 'girl', to: { x: 236, y: -440 }, move: 'run', seconds: 0.7, meanwhile: true },
  { who: 'bags', clip: 'fadeOut', meanwhile: true },
  { who: 'lajitong', clip: 'fadeOut' },
  { who: 'girl', pose: 'cheer', mood: 'laughing', meanwhile: true },
  { who: 'lift', look: 'open', sound: 'lv624_bell', meanwhile: true },
  { who: 'beam', clip: 'fadeIn', meanwhile: true },
  { who: 'neighbour', shown: true, from: { y: 40 }, seconds: 0.6 },
  { who: 'she', mood: 'shocked', pose: 'shrug' },
];
