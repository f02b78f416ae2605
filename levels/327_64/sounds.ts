/*
 * Joins the voices of the spoken lines with the level's tune and effects; on equal keys the later
 * entries win.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv327_64_shop: { tune: 'palace' },
  lv327_64_cat: { effect: 'cat' },
  lv327_64_bead: { effect: 'pick', pitch: 1.4 },
  lv327_64_shut: { effect: 'doorClose', pitch: 1.6 },
  lv327_64_burp: { effect: 'burp' },
};
