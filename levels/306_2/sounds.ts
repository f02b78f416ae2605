/*
 * Merges the voices made from lines with three sound effects under the level's own prefix.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_2_alarm: { effect: 'alarm' },
  lv306_2_duck: { effect: 'duck' },
  lv306_2_whine: { effect: 'dogWhine' },
};
