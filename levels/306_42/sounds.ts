/*
 * Joins the voices of all lines with four effects, two of them at a changed pitch.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_42_17: { effect: 'boing' },
  lv306_42_duck: { effect: 'duck', pitch: 1.5 },
  lv306_42_splash: { effect: 'splash' },
  lv306_42_monkey: { effect: 'giggle', pitch: 1.3 },
};
