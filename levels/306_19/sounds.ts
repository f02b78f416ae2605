/*
 * Gives each sound name its source: voices made from the lines, then one extra voice and the
 * effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines, remarks } from './lines';

/**
 * Numbers 13 to 16 stop just before the excuses, which begin at 17.
 */
export const sounds: Sounds = {
  ...voicesOf(lines, remarks),
  lv306_19_13: { voice: '路贼跑了，快抓住他！', by: 'guard' },
  lv306_19_14: { effect: 'brake' },
  lv306_19_15: { effect: 'fall' },
  lv306_19_16: { effect: 'engine' },
  lv306_19_cow: { effect: 'cow' },
  lv306_19_horn: { effect: 'carHorn' },
  lv306_19_pin: { effect: 'coin', pitch: 1.5 },
};
