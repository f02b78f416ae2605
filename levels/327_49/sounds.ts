/*
 * Gives the level its tune and effects, with whatever voicesOf makes of the lines between them.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  '327_49_bgm': { tune: 'runner' },
  ...voicesOf(lines),
  '327_49_flag': { effect: 'cloth' },
  '327_49_drum': { effect: 'knock', pitch: 0.7 },
  '327_49_splash': { effect: 'splash' },
};
