/*
 * Joins the voices made from lines with the tune and the effects that the scene and the cues call
 * by key; a new sound needs its entry here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_36_bgm: { tune: 'romance' },
  lv516_36_chest: { effect: 'chest' },
  lv516_36_spit: { effect: 'waterDrop' },
  lv516_36_kick: { effect: 'punch' },
  lv516_36_smog: { effect: 'smoke' },
  lv516_36_bubbles: { effect: 'bubbles' },
  lv516_36_star: { effect: 'star' },
  lv516_36_slap: { effect: 'splash' },
  lv516_36_tick: { effect: 'write' },
};
