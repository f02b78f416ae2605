import type { MoodName } from 'art/figure';
import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { lines } from './lines';

type Part = 'toes' | 'hush' | 'yawn';

/** One at a time comes out above the bed: what quick hands bring about would lie across each other. */
const shows = (part: Part | 'fiveMinutes'): Reaction => [
  ...['toes', 'hush', 'yawn', 'fiveMinutes'].filter((other) => other !== part).map((who) => ({ who, shown: false, meanwhile: true })),
  { who: part, clip: 'peeks', meanwhile: true },
];
/** He has heard it, and something of him shows. */
const hears = (part: Part): Reaction => [{ who: 'lid', clip: 'rattles', sound: 'lv509_13_knock', meanwhile: true }, ...shows(part)];
/** So he does with each new noise. */
export const stirs = (part: Part, mood: MoodName): Reaction => [{ who: 'boss', mood }, ...hears(part)];
const shouts: Reaction = [{ who: 'boss', feels: 'angry', clip: 'beat', meanwhile: true }];
const wakes: Answers[string] = [
  [...shouts, ...hears('hush')],
  [...shouts, ...hears('yawn')],
];
/** And when somebody knocks, or the boss is told to shout once more. */
export const knocks: Answers = {
  coffin: [hears('hush'), hears('yawn'), hears('toes')],
  slippers: [hears('toes')],
  megaphone: wakes,
  boss: wakes,
  clock: [[{ who: 'clock', clip: 'jelly', sound: 'lv509_13_alarm', meanwhile: true }, ...hears('hush')]],
  crow: [[{ who: 'crow', clip: 'jelly', meanwhile: true }, ...hears('hush')]],
  // Its smell reaches him, and that is all.
  'pumpkin/after': [[{ who: 'pumpkin', clip: 'jelly', sound: 'lv509_13_coffee', meanwhile: true }, ...hears('yawn')]],
  // Whoever is told not to click twice does.
  'mouse/after': [[{ who: 'mouse', clip: 'jump', sound: 'lv509_13_mouse', meanwhile: true }, ...hears('hush')]],
};

/** He gets up, and the first thing he does is his sums. */
export const revival: Reaction = [
  { who: 'picture', to: { x: 0 }, seconds: 0.4 },
  { who: 'boss', mood: 'happy', meanwhile: true },
  { who: 'lid', to: { x: -315 }, seconds: 0.2, sound: 'lv509_13_gc' },
  { who: 'lid', to: { angle: 15 }, seconds: 0.2 },
  { who: 'snoring', shown: false },
  { who: 'arm', shown: false },
  { who: 'alarm', shown: true, to: { y: 130 }, sound: 'lv509_13_alarm' },
  { wait: 1 },
  { who: 'alarm', shown: false },
  { who: 'zombie', shown: true, from: { y: 50 } },
  { who: 'boss', mood: 'shocked', meanwhile: true },
  // First the sum: his words look for a place beside it.
  { who: 'payslip', shown: true, from: { x: -260 }, seconds: 0.4, sound: 'lv509_13_print' },
  { who: 'zombie', says: lines.awake },
];

/** What shows above the bed is his: whoever sticks a note on it means him. */
export const ABOVE = ['snoring', 'toes', 'hush', 'yawn'] as const;
export const fiveMinutes: Reaction = [...shows('fiveMinutes'), { wait: 1.3 }];
const reads: Reaction = [{ who: 'boss', mood: 'scared', does: 'run' }];
export const refusals: Answers = {
  boss: [reads],
  megaphone: [reads],
};
