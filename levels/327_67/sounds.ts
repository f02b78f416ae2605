/*
 * Ties the level's sound keys to tunes, voices and effects; the scene asks for the radio and the
 * journey for the fall by exactly these keys.
 */
import { voicesOf } from 'kits/story/lines';
import { joinSounds } from 'kits/words/joinSounds';
import type { Sounds } from 'sound';
import { lines, sayings } from './lines';

export const sounds: Sounds = {
  lv327_67_radio: { tune: 'runner' },
  ...joinSounds('lv327_67_', 'pick', 5),
  ...voicesOf(lines, sayings),
  lv327_67_horn: { effect: 'carHorn', pitch: 1.3 },
  lv327_67_cap: { effect: 'glassBreak', pitch: 0.6 },
  lv327_67_sigh: { effect: 'whooshOut' },
  lv327_67_fall: { effect: 'drawer', pitch: 0.8 },
};
