import type { Reaction } from 'kits/story/cues';

/** He wants nothing for himself, and a nod is dangerous. */
export const nods: Reaction = [{ who: 'master', strikes: 'bow', clip: 'nod', sound: 'lv630_15_slop' }];

/** Nobody shall see him dress. */
export const changes = (side: number): Reaction => [
  { who: `smoke${side}`, clip: 'popIn', sound: 'lv630_15_smoke' },
  { who: `smoke${side}`, clip: 'fadeOut' },
];

export const evolves = (side: number, who: string): Reaction => [
  { who, shown: false, sound: 'lv630_15_succ' },
  { who: `end${side}`, clip: 'fadeIn', wait: 0.9 },
  { who: `end${side}/particle`, shown: true },
];

/** The basket is empty. */
export const offers: Reaction = [
  { who: 'basketBack', shown: false },
  { who: 'basketFront', clip: 'popOut' },
  { who: 'Btns', clip: 'popIn' },
];

export const hoards = (side: number, who: string): Reaction => [
  { who, shown: false },
  { who: `hoarder${side}`, clip: 'drop', sound: 'lv630_15_drop' },
];

/** All the water runs through his beard, and the fish knows who has got more. */
export const tipsOver = (side: number): Reaction => {
  const way = side ? 1 : -1;
  return [
    // It lies on his head, and leaves his face free.
    { who: 'tilt', to: { angle: -100 * way, x: -98 * way, y: 119 }, seconds: 0.35 },
    { who: 'level', shown: false },
    { who: 'master', mood: 'crying', pose: 'shrug', sound: 'lv630_15_spill' },
    { who: 'flood', clip: 'popIn', meanwhile: true },
    { who: 'stray', shown: true, to: { x: 170 * way, y: 60, angle: -400 * way }, ease: 'quadOut', seconds: 0.35 },
    { who: 'stray', to: { x: 230 * way, y: -210 }, ease: 'quadIn', seconds: 0.3 },
    { who: 'stray', clip: 'jelly', wait: 1 },
  ];
};

/** Nobody can hold it up for ever. */
export const late: Reaction = [
  { who: 'master', mood: 'fainted', meanwhile: true },
  { who: 'fish/glad', shown: false },
  { who: 'fish/scared', shown: true },
  { who: 'level', to: { angle: -40 }, seconds: 0.5, meanwhile: true },
  { who: 'tilt', to: { angle: 40 }, seconds: 0.5, sound: 'lv630_15_spill' },
];
