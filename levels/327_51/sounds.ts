/*
 * Gives each sound key of the level a tune or an effect; scene and reactions use the keys.
 */
import type { Sounds } from 'sound';

export const sounds: Sounds = {
  '327_51_bgm': { tune: 'home' },
  '327_51_stamp': { effect: 'gong' },
  '327_51_meow': { effect: 'cat' },
  '327_51_hiss': { effect: 'catHiss' },
  '327_51_hen': { effect: 'chicken' },
  '327_51_roll': { effect: 'boing' },
  '327_51_grow': { effect: 'sparkle' },
};
