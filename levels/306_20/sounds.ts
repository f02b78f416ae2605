/*
 * Assigns the level's sound names to one tune and five effects.
 */
import type { Sounds } from 'sound';

export const sounds: Sounds = {
  lv306_20_bgm: { tune: 'dance' },
  lv306_20_snore: { effect: 'snore' },
  lv306_20_camera: { effect: 'camera' },
  lv306_20_gasp: { effect: 'gasp' },
  lv306_20_whistle: { effect: 'whistle' },
  lv306_20_applause: { effect: 'applause' },
};
