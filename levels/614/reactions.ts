import type { Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';
import { leveltextdata as lines } from './lines';

/** What follows in each of the ten places, in the order in which they are tried. */
export const beds = {
  swing: { sound: 'lv614_creak', does: [{ who: 'swing/after', clip: 'swings', meanwhile: true }], says: ['father', lines[6]] },
  duck: { sound: 'lv614_duck', says: ['father', lines[2]] },
  hen: { sound: 'lv614_hen', says: ['father', lines[1]] },
  son: { sound: 'lv614_book', says: ['idle', lines[7]] },
  sheep: { sound: 'lv614_sheep', does: [{ who: 'bleats', clip: 'heard', meanwhile: true }], says: ['father', lines[4]] },
  pot: { sound: 'lv614_pot', says: ['father', lines[5]] },
  broom: { sound: 'lv614_broom', says: ['father', lines[9]] },
  rake: { sound: 'lv614_cloth', says: ['father', lines[3]] },
  cart: { sound: 'lv614_creak', does: [{ who: 'cart/after', clip: 'rolls', meanwhile: true }], says: ['father', lines[8]] },
} as const;
export type BedName = keyof typeof beds;

/** He is a bed himself. */
export const onFather: Reaction = [
  { who: 'mask', clip: 'popIn', sound: 'lv614_cloth', meanwhile: true },
  { who: 'father', move: 'lull', says: lines[0] },
];

/** 哼哼 has made the best bed of all, and nobody wants it. */
const notThere: Reaction = [
  { who: 'target', clip: 'shake', sound: 'lv614_pig', meanwhile: true },
  { who: 'never', clip: 'heard', meanwhile: true },
  { who: 'hen', clip: 'jelly', meanwhile: true },
  { who: 'mother', seems: 'giving', clip: 'jelly', sound: 'lv614_sigh', wait: 1.4 },
];
export const refusals = {
  sty: [notThere],
  mother: [notThere],
  pond: [
    [
      { who: 'duck', clip: 'jump', meanwhile: true },
      { who: 'splash', shown: true, sound: 'lv614_splash', wait: 0.9 },
      { who: 'splash', shown: false },
    ],
  ],
} satisfies Answers;

/** Supper: ten piglets are wide awake, and 大勇 hasn't shut an eye. */
export const supper: Reaction = [
  ...Object.keys(beds).map((who) => ({ who, look: 'before', meanwhile: true })),
  { who: 'mask', shown: false, sound: 'lv614_bell' },
  { who: 'father', pose: 'sitGasp', mood: 'crying', meanwhile: true },
  { who: 'target', clip: 'jump', sound: 'lv614_pig' },
];

/** Wherever he puts out a hand, somebody is asleep. */
export const groping: Reaction = [
  { who: 'father', move: 'shamble', speed: 2.4, to: { x: 410, y: -18 }, seconds: 2.8, meanwhile: true },
  { wait: 0.9 },
  ...['cart', 'broom', 'rake'].map((bed) => ({ who: `${bed}/after`, clip: 'wobble', sound: 'lv614_snore', wait: 0.6 })),
];

/** What was behind the leaves all the time. */
export const bedded: Reaction = [
  { who: 'whirl', shown: true, to: { x: 0 }, seconds: 0.5, sound: 'lv614_wind' },
  { who: 'end', shown: true },
  { who: 'whirl', to: { x: 1300 }, seconds: 0.5, sound: 'lv614_snore', meanwhile: true },
];
