/*
 * Joins the voices made from the lines with two named effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_34_dog: { effect: 'dogWhine' },
  lv306_34_squeak: { effect: 'boing' },
};
