/*
 * Maps the level's clip names to a tune, effects and voices, the voices derived from `lines`.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  '327_19_bgm': { tune: 'home' },
  ...voicesOf(lines),
  '327_19_00': { effect: 'mouse' },
  '327_19_stone': { effect: 'stoneBreak' },
  '327_19_splash': { effect: 'splash' },
  '327_19_wind': { effect: 'wind' },
};
