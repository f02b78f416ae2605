/*
 * Maps sound names of the level to tunes and effects, and adds voices made from the spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an entry written below would win over a voice of the same key.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv509_11_main: { tune: 'palace' },
  lv509_bgm_kms: { tune: 'dance' },
  lv509_11_roll: { effect: 'curtain' },
  lv509_11_hen: { effect: 'chicken' },
  lv509_11_pop: { effect: 'pop' },
  lv509_11_neon: { effect: 'switch' },
  lv509_11_drum: { effect: 'knock', pitch: 0.7 },
  lv509_11_kick: { effect: 'bonk' },
  lv509_11_echo: { effect: 'plop' },
  lv509_11_halo: { effect: 'star' },
  lv509_11_door: { effect: 'doorOpen' },
  lv509_11_lion: { effect: 'monster' },
  lv509_11_bite: { effect: 'eat' },
  lv509_11_snore: { effect: 'snore' },
  lv509_11_gong: { effect: 'gong' },
};
