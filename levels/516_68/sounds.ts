/*
 * Adds a few effects to the voices of all lines; cues play them by key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_65_up: { effect: 'bubbles' },
  lv516_65_jj: { effect: 'eat' },
  lv516_68_bell: { effect: 'bell' },
  lv516_68_stamp: { effect: 'punch' },
};
