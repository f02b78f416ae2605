/*
 * Merges the expert's voice lines with a knock and a sob for the ending.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_19_knock: { effect: 'hammer', pitch: 0.6 },
  lv316_19_end: { effect: 'sob' },
};
