/*
 * Sets what changes his weight and what the weight makes of him. Items and plates carry the
 * arithmetic, limits and bands say which look belongs to the result, and the reactions in between
 * move the nodes of Trolley by name.
 */
import type { Band, ItemType } from 'kits/runner/CounterRunner';
import type { Offer, Offers } from 'kits/runner/GatePlate';
import type { Reaction } from 'kits/story/cues';
import type { OUTFITS } from './trolley';

/** A second bath lands on his hat, or on his bare head. */
const topOf = (look: keyof typeof OUTFITS, up: number): number => (['chains', 'ankle', 'nothing'].includes(look) ? 264 + up : 306);

/**
 * The second bath is hidden and moved at once, so that its next drop ends at the right height:
 * nothing gives 264 + 96 = 360, ankle 320, chains 264 and hat 306.
 */
const wears = (look: keyof typeof OUTFITS, mood: 'scared' | 'weepy' | 'sad' | 'happy' | 'laughing', up = 0): Band => ({
  becomes: [
    { who: 'heap', look, meanwhile: true },
    { who: 'again', shown: false, to: { y: topOf(look, up) }, seconds: 0, meanwhile: true },
    { who: 'hero', mood, meanwhile: true },
    { who: 'floats', to: { y: up }, seconds: 0.4, ease: 'backOut', meanwhile: true },
    { who: 'trolley', clip: 'jelly' },
  ],
});
/** What he still has on at which weight; above all of them nothing changes any more. */
export const limits = [90, 500, 1000, 2000, 2100, 2250];
/**
 * Paired with limits by index: 450 lies between 90 and 500, so he wears only what is round his
 * ankle.
 */
export const bands: readonly Band[] = [
  wears('nothing', 'laughing', 96),
  wears('ankle', 'happy', 56),
  wears('chains', 'sad'),
  wears('hat', 'weepy'),
  wears('pumpkins', 'scared'),
  wears('dry', 'scared'),
];

const tool = (prename: string): ItemType => ({ prename, calc: '-', num: 10 });
/** It is heard along the whole corridor. */
const CLANK: Reaction = [
  { who: 'trolley', clip: 'shake', sound: '110_4_8', meanwhile: true },
  { who: 'hero', feels: 'shocked', meanwhile: true },
  { who: 'bat', seems: 'startled', wait: 0.9 },
];
const burden = (prename: string): ItemType => ({ prename, calc: '+', num: 10, does: CLANK });
export const items: readonly ItemType[] = [tool('hlb'), tool('hc'), tool('hg'), burden('jt'), burden('hb')];

/**
 * Whether the weight falls decides between this and more, not the sign: ÷ 0.5 turns 400 into 800
 * and so belongs to more.
 */
const less = (calc: Offer['calc'], num: number): Offer => ({ calc, num, tone: 'green' });
/** All that he has on is there once more. */
const more = (calc: Offer['calc'], num: number): Offer => ({
  calc,
  num,
  tone: 'red',
  becomes: [
    { who: 'again', clip: 'drop', sound: '110_4_8' },
    { who: 'hero', mood: 'shocked', wait: 1.5 },
    { who: 'hero', mood: 'sad' },
  ],
});
/**
 * With 2000 at the fourth pair, x 0.3 leaves 600 where ÷ 2 leaves 1000. From 600, left, left and
 * right give 400, 200 and 150, and the tools have to do the rest.
 */
export const plates: readonly Offers[] = [
  { left: less('-', 100), right: less('-', 50) },
  { left: more('+', 100), right: less('-', 50) },
  { left: less('-', 20), right: more('÷', 0.5) },
  { left: less('x', 0.3), right: less('÷', 2) },
  { left: less('-', 200), right: more('+', 100) },
  { left: less('÷', 2), right: more('x', 3) },
  { left: more('+', 100), right: less('-', 50) },
];
