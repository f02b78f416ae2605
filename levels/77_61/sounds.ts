/*
 * Binds the level's own sound names to tunes and effects, and adds the voices made from its spoken
 * lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { titlelist } from './lines';

export const sounds: Sounds = {
  ...voicesOf(titlelist),
  lv77_61_bgm: { tune: 'home' },
  lv77_61_till: { effect: 'coins' },
  lv77_61_write: { effect: 'write' },
  lv77_61_count: { effect: 'paper' },
  lv77_61_camera: { effect: 'camera' },
  lv77_61_eat: { effect: 'pig' },
  lv77_61_neon: { effect: 'switch' },
};
