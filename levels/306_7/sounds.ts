/*
 * Joins the voices made from the level's lines and its sound effects into one table of sounds.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an effect below replaces a voice that has the same key.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_7_1: { effect: 'sob' },
  lv306_7_2: { effect: 'sigh' },
  lv306_7_3: { effect: 'whooshIn' },
  lv306_7_4: { effect: 'splash' },
  lv306_7_5: { effect: 'burp', pitch: 0.7 },
  lv306_7_6: { effect: 'babyCry' },
  lv306_7_7: { effect: 'pour' },
  lv306_7_8: { effect: 'steam' },
  lv306_7_9: { effect: 'drink' },
  lv306_7_10: { effect: 'running' },
  lv306_7_11: { effect: 'wind' },
  lv306_7_rain: { effect: 'rain' },
  lv306_7_gull: { effect: 'bird', pitch: 0.7 },
  lv306_7_thud: { effect: 'fall' },
  lv306_7_drops: { effect: 'waterDrop' },
  lv306_7_oh: { effect: 'gasp' },
};
