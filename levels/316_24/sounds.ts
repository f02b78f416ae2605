/*
 * Gathers the voices and adds six effects; coming after the spread, an effect would replace a
 * voice of the same key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { answers, calls, lines, loud, mistakes } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, loud, calls, answers, mistakes),
  lv316_24_brush: { effect: 'write' },
  lv316_24_bell: { effect: 'bell' },
  lv316_24_sneeze: { effect: 'sneeze' },
  lv316_24_slam: { effect: 'doorClose' },
  lv316_24_cat: { effect: 'cat' },
  lv316_24_ladle: { effect: 'bonk' },
};
