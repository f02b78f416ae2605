/*
 * Ties the level's sound names to its spoken lines, one tune and a set of effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an entry below would win over a voice of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_27_bgm: { tune: 'spook' },
  lv516_27_flour: { effect: 'smoke' },
  lv516_27_wool: { effect: 'cloth' },
  lv516_27_draw: { effect: 'write' },
  lv516_27_pop: { effect: 'pop' },
  lv516_27_star: { effect: 'star' },
  lv516_27_howl: { effect: 'dogWhine' },
  lv516_27_run: { effect: 'running' },
  lv516_27_jump: { effect: 'jump' },
  lv516_27_dryer: { effect: 'wind' },
  lv516_27_eat: { effect: 'eat' },
  lv516_27_snore: { effect: 'snore' },
};
