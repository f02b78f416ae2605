/*
 * Adds two effects to the voices, numbered on after line fifteen.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_12_16: { effect: 'phoneBuzz' },
  lv316_12_17: { effect: 'chicken' },
};
