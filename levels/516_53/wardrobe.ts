import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Cue, Reaction } from 'kits/story/cues';
import { JOHNS } from './clothes';

/** It goes over his head first. She is never content for long. */
const claps = (thing: string): Reaction => [
  { who: 'mmpf', look: thing, clip: 'popIn', meanwhile: true },
  { who: 'granny', strikes: 'cheer', wait: 0.5 },
  { who: 'mmpf', clip: 'popOut' },
];
/** He gets warm, and something flies off: somebody is glad of it. */
const SHEDS: Reaction = [
  { who: 'shed', clip: 'flies', meanwhile: true },
  { who: 'dressed', clip: 'gets', meanwhile: true },
];
/** What he has missed warms the wrong one. */
const MELTS: Reaction = [{ who: 'drinker', clip: 'gets', meanwhile: true }];
/** One ball upon the other. */
const DOUBLES: Reaction = [{ who: 'twice', clip: 'popIn' }, { wait: 1.6 }, { who: 'twice', clip: 'popOut' }];
const warm = (prename: string, num: number): ItemType => ({ prename, calc: '+', num, from: 'granny', does: claps(prename) });
const hot = (prename: string, num: number): ItemType => ({ prename, calc: '-', num, from: 'stove', does: SHEDS, misses: MELTS });

export const items: readonly ItemType[] = [warm('hanbao', 20), warm('ji', 20), warm('kel', 5), hot('ningm', 5), hot('yaling', 10)];
export const waves = [
  [2, 2, 1, 3, 8],
  [2, 2, 1, 3, 8],
  [2, 0, 1, 8, 5],
  [2, 2, 1, 1, 4],
] as const;

const wears = (layers: string, coat: 0 | 1 | 2, hero: Omit<Cue, 'who'>): Band => ({
  becomes: [
    { who: 'dressed/coat', look: coat, meanwhile: true },
    { who: 'behind', look: layers, meanwhile: true },
    { who: 'around', look: layers, meanwhile: true },
    { who: 'hero', meanwhile: true, ...hero },
    { who: 'clad', clip: 'jelly' },
  ],
});
const WRAPPED = { wears: { hat: 'beanie', outfit: 'shirt', sewn: [] }, hold: null, move: null, pose: 'prim' } as const;
/** His own two legs, under a shirt and a tie. */
const LIGHT = {
  wears: { hat: null, outfit: 'shirt', dyes: { legs: 'blush' }, sewn: JOHNS },
  hold: { L: 'briefcase' },
  move: 'dash',
  mood: 'laughing',
} as const;

/** What he still has on at which weight. */
export const limits = [100, 200, 300, 500];
export const bands: readonly Band[] = [
  wears('none', 2, LIGHT),
  wears('none', 2, { wears: { hat: 'beanie', outfit: 'coat', sewn: [] }, hold: { L: 'briefcase' }, move: 'dash', mood: 'happy' }),
  wears('quilt', 2, { ...WRAPPED, mood: 'happy' }),
  wears('barrel', 1, { ...WRAPPED, mood: 'puzzled' }),
  wears('ball', 0, { ...WRAPPED, mood: 'weepy' }),
];

const more = (calc: '+' | 'x', num: number): Offer => ({ calc, num, tone: 'red' });
const less = (calc: '-' | '÷', num: number): Offer => ({ calc, num, tone: 'blue' });
export const plates: readonly Offers[] = [
  { left: more('+', 50), right: less('-', 50) },
  { left: { ...more('x', 2), becomes: DOUBLES }, right: less('-', 100) },
  { left: more('+', 50), right: less('-', 70) },
  { left: less('-', 100), right: less('÷', 2) },
];
