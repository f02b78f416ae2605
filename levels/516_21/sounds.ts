/*
 * Joins the voices of the spoken lines with the level's own effects. The effects come after the
 * spread, so one with a voice's name would replace it.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv516_21_boing: { effect: 'boing' },
  lv516_21_switch: { effect: 'switch' },
  lv516_21_sigh: { effect: 'sigh' },
  lv516_21_window: { effect: 'doorOpen', pitch: 1.4 },
  lv516_21_pig: { effect: 'pig' },
  lv516_21_eat: { effect: 'eat' },
  lv516_21_tick: { effect: 'clockTick' },
  lv516_21_cat: { effect: 'cat' },
  lv516_21_bird: { effect: 'bird' },
};
