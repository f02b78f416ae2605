/*
 * Voices made from the lines are spread first, so an effect listed after them wins where keys
 * agree.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_5_kettle: { effect: 'whistle' },
  lv316_5_cat: { effect: 'cat' },
  lv316_5_sneeze: { effect: 'sneeze', pitch: 1.5 },
  lv316_5_knock: { effect: 'knock' },
};
