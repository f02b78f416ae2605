/*
 * Joins the voices of the spoken lines with the level's effects; on equal keys the effect wins.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv619_tiemen: { effect: 'curtain' },
  lv619_shut: { effect: 'woodBreak' },
  lv619_bars: { effect: 'gong' },
  lv619_water: { effect: 'pour' },
  lv619_yawn: { effect: 'sigh' },
};
