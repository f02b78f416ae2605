/*
 * Ties the level's sound names to a tune and effects, and adds the voices made from its spoken
 * lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  lv516_17_bgm: { tune: 'dance' },
  ...voicesOf(leveltextdata),
  lv516_17_knock: { effect: 'knock' },
  lv516_17_screen: { effect: 'switch' },
  lv516_17_paw: { effect: 'cat', pitch: 0.8 },
  lv516_17_boing: { effect: 'boing' },
};
