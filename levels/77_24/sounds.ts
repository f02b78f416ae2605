/*
 * Joins the spoken lines and the level's own effects in one table; on equal keys the effects,
 * spread later, would win.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_24_gala: { tune: 'palace' },
  lv77_24_eat: { effect: 'eat' },
  lv77_24_crunch: { effect: 'woodBreak', pitch: 1.8 },
  lv77_24_false: { effect: 'toot', pitch: 1.3 },
  lv77_24_ting: { effect: 'bell', pitch: 1.6 },
  lv77_24_shut: { effect: 'drawer' },
};
