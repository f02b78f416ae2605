import type { Cue, Reaction } from 'kits/story/cues';
import { leveltextdata as lines } from './lines';

const falls = (who: string, sound: string, ...cues: readonly Cue[]): Reaction => [
  { who, look: 'asleep', how: 'jelly', sound, meanwhile: true },
  ...cues,
];

/** The ten places, in the order in which they are tried. */
export const beds: Readonly<Record<string, Reaction>> = {
  swing: falls('swing', 'lv614_creak', { who: 'swing', clip: 'swings', meanwhile: true }, { who: 'father', says: lines[6] }),
  duck: falls('duck', 'lv614_duck', { who: 'father', says: lines[2] }),
  hen: falls('hen', 'lv614_hen', { who: 'father', says: lines[1] }),
  son: falls('son', 'lv614_book', { who: 'idle', says: lines[7] }),
  sheep: falls('sheep', 'lv614_sheep', { who: 'father', says: lines[4] }),
  pot: falls('pot', 'lv614_pot', { who: 'father', says: lines[5] }),
  broom: falls('broom', 'lv614_broom', { who: 'father', says: lines[9] }),
  rake: falls('rake', 'lv614_cloth', { who: 'father', says: lines[3] }),
  farmer: [
    { who: 'mask', clip: 'popIn', sound: 'lv614_cloth', meanwhile: true },
    { who: 'father', move: 'lull', says: lines[0] },
  ],
  cart: falls('cart', 'lv614_creak', { who: 'cart', clip: 'rolls', meanwhile: true }, { who: 'father', says: lines[8] }),
};

/** 哼哼 has made the best bed of all, and nobody wants it. */
export const refusals = {
  sty: [
    [
      { who: 'target', clip: 'shake', sound: 'lv614_pig', meanwhile: true },
      { who: 'hen', clip: 'jump', meanwhile: true },
      { who: 'mother', look: 'giving', how: 'jelly', sound: 'lv614_sigh', wait: 1.4 },
      { who: 'mother', look: 'waiting' },
    ],
  ],
  pond: [
    [
      { who: 'duck', clip: 'jump', meanwhile: true },
      { who: 'splash', shown: true, sound: 'lv614_splash', wait: 0.9 },
      { who: 'splash', shown: false },
    ],
  ],
} satisfies Record<string, readonly Reaction[]>;

/** Supper: ten piglets are wide awake, and 大勇 hasn't shut an eye. */
export const supper: Reaction = [
  ...Object.keys(beds).flatMap((who) => (who === 'farmer' ? [] : { who, look: 'free', meanwhile: true })),
  { who: 'mask', shown: false, sound: 'lv614_bell' },
  { who: 'father', pose: 'sitGasp', mood: 'crying', meanwhile: true },
  { who: 'target', clip: 'jump', sound: 'lv614_pig' },
];

/** Wherever he puts out a hand, somebody is asleep. */
export const groping: Reaction = [
  { who: 'father', move: 'shamble', speed: 2.4, to: { x: 410, y: -18 }, seconds: 2.8, meanwhile: true },
  { wait: 0.9 },
  ...['cart', 'broom', 'rake'].map((bed) => ({ who: `${bed}/asleep`, clip: 'wobble', sound: 'lv614_snore', wait: 0.6 })),
];

/** What was behind the leaves all the time. */
export const bedded: Reaction = [
  { who: 'whirl', shown: true, to: { x: 0 }, seconds: 0.5, sound: 'lv614_wind' },
  { who: 'end', shown: true },
  { who: 'whirl', to: { x: 1300 }, seconds: 0.5, sound: 'lv614_snore', meanwhile: true },
];
