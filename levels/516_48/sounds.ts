/*
 * Ties the sound names that cues use as plain strings to tunes and effects; the voices are derived
 * from the lines and need no entry here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  lv516_48_bgm: { tune: 'home' },
  ...voicesOf(leveltextdata),
  lv516_48_smoke: { effect: 'smoke' },
  lv516_48_torch: { effect: 'switch' },
  lv516_48_ring: { effect: 'phone' },
  lv516_48_cloth: { effect: 'cloth' },
  lv516_48_hen: { effect: 'chicken' },
  lv516_48_fire: { effect: 'fire' },
  lv516_48_gone: { effect: 'whooshOut' },
  lv516_48_wash: { effect: 'bubbles' },
};
