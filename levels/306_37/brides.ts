/** Ten of a kind never are. */
import type { Figure } from 'art/components';
import { extra } from 'art/crowd';
import type { Look } from 'art/figure';

/**
 * The keys are named after the props of `Figure`, so the queue can spread an entry straight into
 * one. The couples and the last picture read `who` alone and choose moods of their own, so `mood`
 * and `hold` show only while she stands in line.
 */
type Bride = Pick<Figure, 'mood'> & { who: Look; hold?: Figure['hold'] };

/**
 * Defaults come first, so `as` may replace any of them, but the dyes are merged by themselves:
 * otherwise one new dye would throw away the other two. `bride(2)` ends with white, red and red;
 * `bride(1)` gives no dyes, and spreading undefined adds nothing, so white, blush and blush stay.
 */
const bride = (seed: number, as: Partial<Look>): Look =>
  extra(seed, { sex: 'f', age: 'adult', outfit: 'wedding', ...as, dyes: { main: 'white', second: 'blush', trim: 'blush', ...as.dyes } });

/** In the order of the queue. All of them are young: 王姐 has held any of them as a baby. */
export const BRIDES: readonly Bride[] = [
  { who: bride(1, { hair: 'long', hairColour: 'black', build: -0.5 }), mood: 'happy', hold: 'bouquet' },
  {
    who: bride(2, { hair: 'braids', hairColour: 'ginger', frame: 'barrel', build: 2.6, dyes: { second: 'red', trim: 'red' } }),
    mood: 'stuffed',
    hold: 'lollipop',
  },
  {
    who: bride(3, { hair: 'pixie', hairColour: 'blond', frame: 'pole', tall: 1, extras: ['shades'], dyes: { second: 'sky', trim: 'sky' } }),
    mood: 'bored',
  },
  {
    who: bride(4, { hair: 'bun', hairColour: '#5b8fd6', tall: -0.8, extras: ['glasses'], dyes: { second: 'purple', trim: 'purple' } }),
    mood: 'laughing',
    hold: 'rose',
  },
  { who: bride(5, { hair: 'spaceBuns', hairColour: 'pink', extras: ['swimRing'], dyes: { second: 'orange', trim: 'orange' } }), mood: 'cheeky' },
  {
    who: bride(6, { hair: 'curly', hairColour: 'brown', skin: 'brown', extras: ['curlers'], dyes: { second: 'lime', trim: 'lime' } }),
    mood: 'sleepy',
  },
  { who: bride(7, { hair: 'bobParted', hairColour: 'purple', extras: ['spaceHelmet'], dyes: { second: 'teal', trim: 'teal' } }), mood: 'shocked' },
  {
    who: bride(8, { hair: 'ponytail', hairColour: 'chestnut', skin: 'tan', build: 1.4, dyes: { second: 'gold', trim: 'gold' } }),
    mood: 'angry',
    hold: 'dumplingBowl',
  },
  { who: bride(9, { hair: 'wavy', hairColour: 'ginger', extras: ['surfboard'], dyes: { second: 'blue', trim: 'blue' } }), mood: 'winking' },
  {
    who: bride(10, { hair: 'pigtails', hairColour: 'black', build: -1, tall: -0.4, dyes: { second: 'pink', trim: 'wine' } }),
    mood: 'weepy',
    hold: 'teddy-bear',
  },
];
