/*
 * Joins the voices of the level's lines with four effects; on equal names the effect wins.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_2_duck: { effect: 'duck' },
  lv316_2_cat: { effect: 'cat', pitch: 1.1 },
  lv316_2_drop: { effect: 'waterDrop' },
  lv316_2_bubbles: { effect: 'bubbles' },
};
