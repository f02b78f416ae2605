import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** He moves aside for it. */
export const newWindow: Reaction = [
  { who: 'role', to: { x: 4 }, meanwhile: true },
  { who: 'panes', look: 'newwindow', how: 'fill', sound: 'lv516_21_window' },
];

/** 大勇 has the best reception of his life, and 美玲 breathes out. */
export const steppedOut: Reaction = [
  { who: 'role', look: 'outside', how: 'jelly', sound: 'lv516_21_sigh', meanwhile: true },
  { who: 'pd', look: 'half', meanwhile: true },
  { who: 'reception', look: 'two', how: 'pop', meanwhile: true },
  { who: 'standing', mood: 'happy', wait: 2 },
  { who: 'allBars', clip: 'fadeOut' },
];

/** He is brought back, and for a moment nobody receives anything. */
export const lost: Cue = { who: 'reception', look: 'none', wait: 0.6 };
export const found: Reaction = [
  { who: 'reception', look: 'one', how: 'jelly', meanwhile: true },
  { who: 'allBars', clip: 'jelly' },
];

/** The whole town watches him, and so does his family. */
export const finale: Reaction = [
  { who: 'band', look: 'spent', how: 'jelly', meanwhile: true },
  { who: 'guest', from: { x: -260 }, seconds: 0.6, sound: 'lv316_step', meanwhile: true },
  { who: 'dog', look: 'sits', how: 'jelly', meanwhile: true },
  { who: 'bird', shown: true, to: { x: 66, y: 18 }, seconds: 0.8, ease: 'sineOut', sound: 'lv516_21_bird' },
  { who: 'screen', look: 'live', how: 'pop', sound: 'lv516_21_switch' },
  { who: 'sitting', mood: 'laughing', meanwhile: true },
  { who: 'eating', mood: 'laughing', pose: 'cheer' },
];

/** Whoever is nearest answers a wrong try with a look. */
const glance = (who: string, ...cues: readonly Cue[]): Reaction => cues.map((cue) => ({ who, seconds: 0.1, ...cue }));
/** Reception would be better out there. */
const elsewhere: Cue = { who: 'allBars', clip: 'jelly', meanwhile: true };
export const refusals = {
  // Not as long as he stands there.
  3: [[{ who: 'nan', clip: 'jelly', meanwhile: true }, elsewhere, ...glance('standing', { mood: 'furious', wait: 0.5 }, { mood: 'angry' })]],
  7: [
    [
      { who: 'standing', mood: 'furious', meanwhile: true },
      elsewhere,
      ...glance('nan', { mood: 'shocked', to: { angle: -8 } }, { to: { angle: 12 } }, { to: { angle: 4 }, wait: 0.3 }, { mood: 'happy' }),
    ],
  ],
  nan: [glance('nan', { mood: 'cheeky', to: { angle: -12 }, wait: 0.5 }, { mood: 'happy', to: { angle: 4 } })],
} satisfies Answers;
/** Whoever only taps him sees how little he receives where he stands. */
export const poked: Reaction = [{ who: 'reception', clip: 'jelly', meanwhile: true }, ...refusals.nan.flat()];
/** Whoever taps what has to wait for him sees who has to go, and where to. */
export const inTheWay: Reaction = [
  { who: 'nan', clip: 'jump', meanwhile: true },
  { who: 'allBars', clip: 'jelly' },
];
/** Whoever taps one of the two signs sees both, and the aerial. */
export const signs: Answers = { allBars: [inTheWay], reception: [[{ who: 'reception', clip: 'jelly', meanwhile: true }, ...inTheWay]] };
