/*
 * Ties the level's sound names to their sources: voices come from the scripts in the lines module,
 * the others name a tune or an effect.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { labelData, queue, selectdata, storylabelDate } from './lines';

export const sounds: Sounds = {
  ...voicesOf(storylabelDate, labelData, ...selectdata, queue),
  lv511_6_bgm: { tune: 'home' },
  lv511_6_bg0: { tune: 'romance' },
  lv511_6_bg1: { tune: 'dance' },
  lv511_6_bg2: { tune: 'spook' },
  lv511_6_cat: { effect: 'cat' },
  lv511_6_hiss: { effect: 'catHiss' },
};
