/*
 * Gives the level's own sound names a tune or an effect, and adds the voices for `lines`.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The keys are plain strings in trials and reactions, so rename them there too.
 */
export const sounds: Sounds = {
  lv516_49_bgm: { tune: 'home' },
  ...voicesOf(lines),
  lv516_49_snap: { effect: 'camera' },
  lv516_49_call: { effect: 'phone' },
  lv516_49_soup: { effect: 'bubbles' },
  lv516_49_cloth: { effect: 'cloth' },
  lv516_49_page: { effect: 'pageTurn' },
  lv516_49_bell: { effect: 'bell' },
  lv516_49_spring: { effect: 'bird' },
};
