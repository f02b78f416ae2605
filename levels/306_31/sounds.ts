/*
 * Gives the level its sounds: a voice for the spoken lines and four effects of its own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_31_rain: { effect: 'pour' },
  lv306_31_eat: { effect: 'eat' },
  lv306_31_pig: { effect: 'pig' },
  lv306_31_frog: { effect: 'frog' },
};
