/*
 * Gives each sound name its recipe: voices derived from the lines, then one tune and six effects.
 * The scene starts the tune by its key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_23_town: { tune: 'suspense' },
  lv77_23_motor: { effect: 'engine' },
  lv77_23_stop: { effect: 'powerDown' },
  lv77_23_sneeze: { effect: 'sneeze', pitch: 1.7 },
  lv77_23_spring: { effect: 'boing' },
  lv77_23_horn: { effect: 'carHorn', pitch: 1.8 },
  lv77_23_cat: { effect: 'cat' },
};
