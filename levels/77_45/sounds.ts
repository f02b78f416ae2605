/*
 * Gathers the level's sounds under their names: voices made from the spoken lines, then the music
 * and the effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_45_trip: { tune: 'runner' },
  lv77_45_flag: { effect: 'whooshIn' },
  lv77_45_chick: { effect: 'bird' },
  lv77_45_pop: { effect: 'pop' },
  lv77_45_click: { effect: 'tick' },
  lv77_45_crowd: { effect: 'running' },
};
