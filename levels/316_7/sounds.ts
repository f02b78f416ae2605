/*
 * Joins the voices made from the spoken lines with two named effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_7_sob: { effect: 'sob' },
  lv316_7_buzz: { effect: 'phoneBuzz' },
};
