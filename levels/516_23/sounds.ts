/*
 * Maps the sound names of one level to voices made from its lines, one tune and five effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_23_bgm: { tune: 'spook' },
  lv516_23_gj: { effect: 'clockTick' },
  lv516_23_nz: { effect: 'alarm' },
  lv516_23_boo: { effect: 'ghost' },
  lv516_23_purr: { effect: 'purr' },
  lv516_23_dry: { effect: 'wind' },
};
