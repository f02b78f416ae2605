/*
 * Holds the numbers of the level and what they do to the picture. Falling items and plates change
 * the weight, and each band of weight carries a reaction that puts the chair into the matching
 * state. A state is written down short and in full, so every band sets the same nodes whichever
 * band came before.
 */
import type { PropName } from 'art/props';
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';

/**
 * The same height as FLOOR in drawings.ts, where it is -44 because y grows downwards there.
 */
const FLOOR = 44;

interface State {
  luggage: 'tower' | 'half' | 'bare';
  /**
   * Keys of fronts in drawings.ts; open is left to the reaction dressed.
   */
  front: 'closed' | 'drawn' | 'window' | 'short';
  /** Of the emperor. */
  up?: number;
  /** What is still there below him. */
  has: string;
  /** Of those who carry. */
  speed: number;
  mood: 'weepy' | 'bored' | 'happy' | 'laughing';
}
/**
 * The words in has are found with includes, so no name may be part of another. Boots show exactly
 * when the floor is gone. All steps but the jelly run at once.
 */
const weighs = ({ luggage, front, up = FLOOR, has, speed, mood }: State): Band => ({
  becomes: [
    { who: 'luggage', look: luggage, meanwhile: true },
    { who: 'front', look: front, meanwhile: true },
    ...['throne', 'chest'].map((who) => ({ who, shown: has.includes(who), meanwhile: true })),
    has.includes('floor') ? { who: 'floor', shown: true, meanwhile: true } : { who: 'floor', clip: 'drops', sound: 'lv306_12_16', meanwhile: true },
    { who: 'boots', shown: !has.includes('floor'), meanwhile: true },
    ...['dayong', 'laoqian'].map((who) => ({ who, speed, mood, meanwhile: true })),
    { who: 'hero', to: { y: up }, seconds: 0.2, ease: 'quadOut', meanwhile: true },
    { who: 'cabin', clip: 'jelly' },
  ],
});

/** What the sedan chair is at which weight. */
export const limits = [100, 500, 600, 1000, 2200];
const bare = { luggage: 'bare', front: 'drawn', speed: 1, mood: 'happy' } as const;
/**
 * From light to heavy, one band more than there are limits: 2400 lies above 2200 and gets the
 * tower, 97 lies below 100 and gets the boots.
 */
export const bands: readonly Band[] = [
  weighs({ ...bare, front: 'short', up: 60, has: '', speed: 1.2, mood: 'laughing' }),
  weighs({ ...bare, has: 'floor' }),
  weighs({ ...bare, has: 'floor throne' }),
  weighs({ ...bare, has: 'floor throne chest' }),
  weighs({ luggage: 'half', front: 'window', has: 'floor throne chest', speed: 0.7, mood: 'bored' }),
  weighs({ luggage: 'tower', front: 'closed', up: 236, has: 'floor throne chest', speed: 0.4, mood: 'weepy' }),
];

/** Flies up again, and something goes along. */
const light = (prename: string, of: PropName, load: PropName): ItemType => ({
  prename,
  calc: '-',
  num: 10,
  does: [
    { who: 'lift', look: of, meanwhile: true },
    { who: 'load', look: load, meanwhile: true },
    { who: 'flight', clip: 'flies' },
  ],
  misses: [
    { who: 'laoqian', wears: { hat: null }, mood: 'shocked', meanwhile: true },
    { who: 'hat', clip: 'hops' },
    { who: 'laoqian', wears: { hat: 'official' }, mood: 'bored' },
  ],
});
const KISS: Reaction = [{ who: 'kiss', clip: 'blown' }];
/**
 * Adds 10 and lets granny's kiss fly.
 */
const snack = (prename: string): ItemType => ({ prename, calc: '+', num: 10, from: 'granny', does: KISS });

export const items: readonly ItemType[] = [
  snack('shutiao'),
  light('huluob', 'balloon', 'teddy-bear'),
  snack('hanbao'),
  light('sucai', 'kite', 'television'),
  snack('yingliao'),
  light('chegnzi', 'feather', 'anchor'),
];

const less = (calc: Offer['calc'], num: number): Offer => ({ calc, num, tone: 'green' });
/**
 * Takes 0 off, so neither of the two can help with the weight.
 */
const clothes = (sign: string): Offer => ({ calc: '-', num: 0, tone: 'yellow', sign, name: '新衣' });

/**
 * The best plates alone lead from 2400 over 2290, 2070 and 517.5 to 258.75; the rest must come
 * from falling items. Halving beats -130 only above 260.
 */
export const plates: readonly Offers[] = [
  { left: less('-', 110), right: less('-', 50) },
  { left: { calc: '+', num: 100, tone: 'red' }, right: less('-', 220) },
  { left: less('-', 20), right: less('x', 0.25) },
  { left: less('÷', 2), right: less('-', 130) },
  { left: clothes('gold'), right: clothes('silver'), between: 76 },
];
