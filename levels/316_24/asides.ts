import type { Cue, Reaction } from 'kits/story/cues';
import type { Answers } from 'kits/story/StoryLevel';

/** Who calls 豆豆 too early loses all of them, so nothing points at his name. */
const HUNGRIEST = 7;
/** Not a crumb. And his name in the register says how he is called. */
const bowlOf = (no: number): Reaction => [
  ...(no === HUNGRIEST ? [] : [{ who: `name${no}`, clip: 'beat', meanwhile: true }]),
  { who: `ren_${no}`, mood: 'weepy', meanwhile: true },
  { who: `bowl${no}`, to: { angle: 180 }, seconds: 0.25, wait: 0.7 },
  { who: `bowl${no}`, to: { angle: 0 }, seconds: 0.25 },
];
const LOOKS = [1, 2, 3, 4, 5, 6, 7, 8].map((no) => `ren_${no}`);

/** What else can be tapped: everybody thinks of the same. */
export const asides: Answers = {
  ...Object.fromEntries(LOOKS.map((who, i) => [who, [bowlOf(i + 1)]])),
  teacher: [
    [
      { who: 'drumstick', clip: 'popIn', meanwhile: true },
      { who: 'teacher', mood: 'shy', wait: 1 },
      { who: 'drumstick', clip: 'popOut' },
    ],
  ],
  cook: [{ who: 'cook', strikes: 'point', clip: 'shake', sound: 'lv316_24_ladle' }],
};
/** One of them can hardly keep his seat. */
export const halfUp: Reaction = [
  { who: 'door', clip: 'shake', meanwhile: true },
  { who: 'ren_7', to: { y: 186 }, seconds: 0.25, wait: 0.9 },
  { who: 'ren_7', to: { y: 150 }, seconds: 0.25 },
];

const BOWLS = [1, 2, 3, 4, 5, 6, 7, 8].map((no) => ({ who: `bowl${no}`, clip: 'jump', meanwhile: true }) as const);

/** How each of them is there, by the number of the name from 0. */
export const arrivals: readonly Reaction[] = [
  [{ who: 'ren_1', mood: 'laughing', clip: 'jump', meanwhile: true }],
  [...BOWLS, { who: 'ren_2', mood: 'crying', clip: 'shake', sound: 'lv316_24_sneeze', wait: 0.6 }, { who: 'ren_2', mood: 'happy' }],
  [
    { who: 'ren_3', mood: 'sleepy', to: { y: 20 }, seconds: 1.2 },
    { who: 'ren_3', mood: 'happy', to: { y: -6 }, seconds: 0.4, meanwhile: true },
  ],
  [
    { who: 'bench0', clip: 'jump', meanwhile: true },
    { who: 'ren_4', mood: 'shocked', clip: 'jump' },
    { who: 'ren_4', mood: 'shy' },
  ],
  [{ who: 'ren_5', mood: 'love', clip: 'beat', meanwhile: true }],
  [
    // It has eaten one dried fish, and has heard of another one.
    { who: 'stateNode_62', look: 'sits', to: { x: 78, y: -40, scale: 0.8 }, seconds: 0 },
    { who: 'stateNode_62', clip: 'popIn', meanwhile: true },
    { who: 'ren_6', mood: 'scared', clip: 'shake', sound: 'lv316_24_cat', meanwhile: true },
  ],
  [{ who: 'ren_7', mood: 'love', pose: 'cheer', clip: 'jump', meanwhile: true }],
  [
    { who: 'door', look: 'shut', how: 'jelly', sound: 'lv316_24_slam', meanwhile: true },
    { who: 'ren_8', mood: 'smug', clip: 'jump' },
    { who: 'steam', clip: 'fadeOut', meanwhile: true },
  ],
];

/** Somebody had shut it, and nobody can hold it against all of them. */
export const burstsOpen: Cue = { who: 'door', look: 'open', how: 'jelly', sound: 'lv316_24_slam', meanwhile: true };

/** They sat on her forehead all the time. */
export const findsGlasses: Cue = { who: 'teacher', mood: 'shocked', wears: { extras: ['earrings', 'square'], sewn: [] }, wait: 0.8 };
/** She has found her glasses, and sees nobody. */
export const deserted: Reaction = [
  ...LOOKS.map((who) => ({ who, clip: 'fadeOut', meanwhile: true }) as const),
  ...BOWLS.map((cue) => ({ ...cue, clip: 'spin' })),
  // She leans back, and would lean out of the picture.
  { ...findsGlasses, to: { x: -256 }, seconds: 0.3 },
];
