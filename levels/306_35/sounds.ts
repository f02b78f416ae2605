/*
 * Joins the voices of the spoken lines with four effects, which win where a key repeats.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_35_32: { effect: 'victory' },
  lv306_35_33: { effect: 'sigh', pitch: 0.6 },
  lv306_35_34: { effect: 'splash', pitch: 0.7 },
  lv306_35_35: { effect: 'plop' },
};
