/*
 * Merges the voices made from the spoken lines with three effects of this level.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_13_throw: { effect: 'whooshOut' },
  lv316_13_boing: { effect: 'boing' },
  lv316_13_dog: { effect: 'dog' },
};
