/*
 * Gives a tune or an effect to the lv77_29 names that cues, covers and the music setting use,
 * besides the voices of the lines. The spelling must be the same in both places.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_29_gale: { tune: 'runner' },
  lv77_29_peg: { effect: 'tick' },
  lv77_29_gust: { effect: 'wind' },
  lv77_29_smoke: { effect: 'smoke' },
  lv77_29_sneeze: { effect: 'sneeze', pitch: 0.7 },
  lv77_29_birds: { effect: 'bird' },
  lv77_29_rooster: { effect: 'rooster' },
  lv77_29_pop: { effect: 'pop' },
  lv77_29_cat: { effect: 'cat' },
  lv77_29_plop: { effect: 'plop' },
};
