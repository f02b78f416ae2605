/*
 * Gathers the level's sounds: whatever voicesOf makes of the spoken lines, then named effects,
 * which win where two names clash.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_16_tok: { effect: 'knock', pitch: 1.5 },
  lv316_16_throw: { effect: 'whooshOut' },
  lv316_16_wind: { effect: 'wind' },
  lv316_16_thud: { effect: 'bonk' },
  lv316_16_ring: { effect: 'bell' },
  lv316_16_crow: { effect: 'crow' },
  lv316_16_gong: { effect: 'gong' },
};
