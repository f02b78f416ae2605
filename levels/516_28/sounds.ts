/*
 * Joins the voices derived from the lines with three effects of the level's own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_28_star: { effect: 'star' },
  lv516_28_plop: { effect: 'plop' },
  lv516_28_break: { effect: 'stoneBreak' },
};
