/*
 * Joins the voices made from the lines with the level's tune and effects. Numbers 12 to 16 are the
 * ones the covers in the room ask for.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_30_bgm: { tune: 'home' },
  lv306_30_lamp: { effect: 'switch' },
  lv306_30_12: { effect: 'chicken' },
  lv306_30_13: { effect: 'dog' },
  lv306_30_14: { effect: 'fire' },
  lv306_30_15: { effect: 'woodBreak', pitch: 1.5 },
  lv306_30_16: { effect: 'tear' },
  lv306_30_needles: { effect: 'scissors' },
  lv306_30_mouse: { effect: 'mouse' },
};
