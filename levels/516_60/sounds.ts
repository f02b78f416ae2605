/*
 * Merges the level's tune with voices derived from its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv516_60_bgm: { tune: 'runner' },
  ...voicesOf(lines),
};
