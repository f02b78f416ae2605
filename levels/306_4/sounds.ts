/*
 * Names the level's tune and effects, and adds the voices derived from its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv306_4_1: { tune: 'spook' },
  lv306_4_2: { effect: 'locked' },
  lv306_4_3: { effect: 'unlock' },
  lv306_4_19: { effect: 'gasp' },
  ...voicesOf(lines),
};
