/*
 * Ties clip names to tunes, effects and voices. The voices are derived from the table of lines, so
 * a new line needs no entry here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  lv516_35_bgm: { tune: 'palace' },
  ...voicesOf(leveltextdata),
  lv516_35_m1: { effect: 'cat' },
  lv516_35_m2: { effect: 'cat' },
  lv516_35_m3: { effect: 'cat' },
  lv516_35_chalk: { effect: 'write' },
  lv516_35_squeak: { effect: 'mouse' },
  lv516_35_dog: { effect: 'dogOrCat' },
  lv516_35_hiss: { effect: 'catHiss' },
};
