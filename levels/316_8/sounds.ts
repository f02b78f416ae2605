/*
 * Joins the voices made from the lines with two effects of the level's own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_8_feather: { effect: 'cloth' },
  lv316_8_ping: { effect: 'message' },
};
