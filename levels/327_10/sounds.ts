/*
 * Names the level's music and effects by the tune or sample they play, and adds the voices of its
 * spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv327_10_bgm: { tune: 'romance' },
  '327_ef_kms': { tune: 'dance' },
  lv327_10_bulb: { effect: 'glassBreak', pitch: 1.4 },
  lv327_10_paid: { effect: 'coins' },
  lv327_10_spin: { effect: 'whooshIn' },
  lv327_10_phone: { effect: 'phone' },
  ...voicesOf(lines),
};
