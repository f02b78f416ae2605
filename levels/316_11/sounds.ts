/*
 * Joins the voices made from the lines with three effects of the level's own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_11_no: { effect: 'bonk' },
  lv316_11_cat: { effect: 'cat' },
  lv316_11_rustle: { effect: 'paper' },
};
