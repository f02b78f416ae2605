/*
 * Adds the level's four effects to the voices from its script; cues name them by key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_65_up: { effect: 'bubbles' },
  lv516_65_jj: { effect: 'slap' },
  lv516_65_zap: { effect: 'thunder' },
  lv516_65_ring: { effect: 'phone' },
};
