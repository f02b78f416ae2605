/*
 * Maps the sound names of this level to tunes, effects and voices.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * Entries below the spread win over a voice of the same name.
 */
export const sounds: Sounds = {
  lv526_bgm: { tune: 'home' },
  ...voicesOf(lines),
  lv526_breath: { effect: 'gasp' },
  lv526_boom: { effect: 'sneeze', pitch: 0.7 },
  lv526_fall: { effect: 'fall' },
  lv526_scc: { effect: 'snore', pitch: 0.6 },
  lv526_cat: { effect: 'cat' },
};
