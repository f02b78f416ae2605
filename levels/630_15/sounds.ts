/*
 * Joins the voices made from two sets of lines with this level's own tune and effects; on equal
 * keys the latter win.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines, more } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, more),
  lv630_15_bgm: { tune: 'palace' },
  lv630_15_succ: { effect: 'right' },
  lv630_15_smoke: { effect: 'smoke' },
  lv630_15_drop: { effect: 'bonk' },
  lv630_15_slop: { effect: 'waterDrop' },
  lv630_15_spill: { effect: 'splash' },
};
