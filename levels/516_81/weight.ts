/*
 * Builds, as plain data, the tables of a runner level about the Moon's weight: `limits` and
 * `bands` for its phases, `items` that add or take 4, and `plates` that pair two offers. Nothing
 * here computes a weight.
 */
import type { PropName } from 'art/props';
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Cue } from 'kits/story/cues';
import type { Line } from 'kits/story/lines';
import { moon } from './drawings';
import { lines } from './lines';

/** What the Moon weighs in each phase, from the last crescent up. */
export const limits = [100, 300, 400, 500, 700, 900];
/**
 * The halo shrinks by a tenth for each step of `k`: phase(6) scales it to 0.4, phase(0) to 1.
 * Without a line, `says` is left out altogether.
 */
const phase = (k: number, mood: NonNullable<Cue['mood']>, says?: Line): Band => ({
  becomes: [
    { who: 'halo', to: { scale: 1 - k * 0.1 }, meanwhile: true },
    { who: 'hero', wears: moon(k), mood, meanwhile: true },
    { who: 'moon', clip: 'jelly' },
  ],
  ...(says && { says }),
});
export const bands: readonly Band[] = [
  phase(6, 'laughing', lines.hook),
  phase(5, 'shy'),
  phase(4, 'happy'),
  phase(3, 'puzzled'),
  phase(2, 'smug', lines.twentieth),
  phase(1, 'cheeky', lines.eighteenth),
  phase(0, 'stuffed'),
];

const sport = (prename: string): ItemType => ({ prename, calc: '-', num: 4 });
/** Both cheeks are full. */
const snack = (prename: string): ItemType => ({
  prename,
  calc: '+',
  num: 4,
  does: [{ who: 'hero', mood: 'stuffed' }],
});
export const items: readonly ItemType[] = [sport('dj-1'), snack('dj-2'), sport('dj-3'), snack('dj-4'), sport('dj-5'), snack('dj-6')];
/**
 * These names have to match the `prename`s of the snacks in `items`.
 */
export const snacks: readonly (readonly [string, PropName])[] = [
  ['dj-2', 'moon-cake'],
  ['dj-4', 'crab'],
  ['dj-6', 'rice-ball'],
];

const less = (num: number): Offer => ({ calc: '-', num, tone: 'green' });
/**
 * Dividing by less than 1 makes more: ÷ 0.5 turns 300 into 600, so it is red like a plus.
 */
const more = (num: number, calc: '+' | '÷' = '+'): Offer => ({ calc, num, tone: 'red' });
export const plates: readonly Offers[] = [
  { left: less(100), right: more(50) },
  { left: less(200), right: less(190) },
  { left: more(90), right: less(180) },
  { left: less(100), right: more(80) },
  { left: more(0.5, '÷'), right: less(50) },
  { left: { ...more(1), tone: 'yellow' }, right: { ...more(800), becomes: [{ who: 'tide', clip: 'rises' }] } },
  { left: less(90), right: more(50) },
];
