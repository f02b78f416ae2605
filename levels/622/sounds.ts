/*
 * Gives the names that the cues play their effects; a key below the spread would replace a spoken
 * line of the same name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveldata } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveldata),
  pi: { effect: 'sneeze' },
  lv622_ice: { effect: 'glassBreak', pitch: 1.5 },
  lv622_hiss: { effect: 'smoke' },
  lv622_pull: { effect: 'pop' },
  lv622_thud: { effect: 'bonk' },
  lv622_ring: { effect: 'phone' },
  lv622_reach: { effect: 'whooshIn', pitch: 1.3 },
  lv622_chute: { effect: 'whooshOut' },
};
