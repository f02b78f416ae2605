import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offers } from 'kits/runner/GatePlate';
import type { Cue, Reaction } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { lines } from './lines';
import { vessels } from './vessels';

/** From here on it stands in something larger. */
export const limits = [12, 24, 36, 48, 60, 72, 84, 96];
/** Of the skateboard. */
export const BOARD = 34;

/** However odd it is what grows there. */
const GETS_USED: Reaction = [{ wait: 3 }, { who: 'hero', mood: 'happy' }];

/** While he speaks of it. */
const DROOLS: Reaction = [{ who: 'drool', clip: 'drips' }];

const stage = (k: number, vessel: number, mood: NonNullable<Cue['mood']>, says?: Line): Band => ({
  becomes: [
    { who: 'vessel', look: vessel, meanwhile: true },
    { who: 'plant', look: k, meanwhile: true },
    { who: 'plant', to: { y: BOARD + (vessels[vessel]?.high ?? 0) }, seconds: 0.1, meanwhile: true },
    { who: 'wings', shown: k >= 6, meanwhile: true },
    { who: 'hero', mood, meanwhile: true },
    { who: 'growth', clip: 'jelly', sound: '300_ef_findS_2' },
    ...(mood === 'love' ? DROOLS : []),
    // He isn't sure that he has heard it.
    ...(says === lines.cluck ? [{ who: 'cluck', clip: 'heard', meanwhile: true }] : []),
    ...(mood === 'shocked' ? GETS_USED : []),
  ],
  ...(says && { says }),
});
export const bands: readonly Band[] = [
  stage(0, 0, 'calm'),
  stage(1, 1, 'happy', lines.sprout),
  stage(2, 2, 'puzzled', lines.leaves),
  stage(3, 3, 'shocked', lines.cluck),
  stage(4, 4, 'love', lines.drool),
  stage(5, 5, 'laughing', lines.count),
  stage(6, 6, 'shocked', lines.wind),
  { becomes: [] },
  stage(8, 7, 'scared'),
];

export const items: readonly ItemType[] = [
  { prename: 'dj-1', calc: '+', num: 2 },
  /** It begins to smell like supper. */
  { prename: 'dj-2', calc: '-', num: 2, does: [{ who: 'hero', mood: 'cheeky' }] },
];

/** It is dressed for supper, and neither of them likes that. */
const SERVED: Reaction = [
  { who: 'bib', clip: 'tied', meanwhile: true },
  { who: 'growth', clip: 'shake', meanwhile: true },
  { who: 'hero', feels: 'scared', wait: 1.6 },
];

/** What a gardener would do, and what a cook; on which side the gardener stands. */
const advice = (gardener: string, cook: string, side: 'left' | 'right'): Offers => {
  const helps = { calc: '+', num: 2, sign: gardener, name: gardener } as const;
  const harms = { calc: '-', num: 2, sign: cook, name: cook, becomes: SERVED } as const;
  return side === 'left' ? { left: helps, right: harms } : { left: harms, right: helps };
};
export const plates: readonly Offers[] = [
  advice('浇水', '浇酱油', 'right'),
  advice('松土', '撒孜然', 'left'),
  advice('照灯', '上烤架', 'right'),
  advice('捉虫', '裹面粉', 'right'),
  advice('搭架子', '串签子', 'left'),
  advice('盖草帘', '盖锅盖', 'left'),
  advice('唱首歌', '尝一口', 'right'),
];
