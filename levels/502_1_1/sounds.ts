/*
 * Joins the voices made from the script with four named effects, two of them lowered in pitch.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv502_ding: { effect: 'bell' },
  lv502_dtd: { effect: 'doorOpen', pitch: 0.8 },
  lv502_boo: { effect: 'ghost' },
  lv502_splat: { effect: 'plop', pitch: 0.6 },
};
