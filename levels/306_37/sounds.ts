/*
 * Gives the names the level plays their sounds: voices made from its lines, then effects and one
 * more voice, which win where a key occurs twice, as they follow the spread.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_37_1: { effect: 'clockTick' },
  lv306_37_2: { effect: 'sweep' },
  lv306_37_3: { effect: 'engine', pitch: 1.4 },
  lv306_37_4: { voice: '啦啦啦啊啊啊', by: 'woman' },
  lv306_37_5: { effect: 'whooshOut' },
  lv306_37_15: { effect: 'steam' },
  lv306_37_bell: { effect: 'bigBell', pitch: 1.3 },
  lv306_37_squelch: { effect: 'running' },
  lv306_37_whee: { effect: 'whistle' },
  lv306_37_wipe: { effect: 'wipe' },
  lv306_37_blow: { effect: 'wind' },
};
