/*
 * Joins the voices made from `lines` with the level's effects, whose keys are the names that cues
 * give as `sound`.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_18_pop: { effect: 'pop' },
  lv516_18_shine: { effect: 'star' },
  lv516_18_rolls: { effect: 'carStart' },
  lv516_18_horn: { effect: 'carHorn' },
  lv516_18_wheels: { effect: 'drawer' },
  lv516_18_gou: { effect: 'dog' },
  lv516_18_paper: { effect: 'paper' },
};
