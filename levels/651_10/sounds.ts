import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv651_10_bgm: { tune: 'romance' },
  ...voicesOf(lines),
  lv651_10_mag: { effect: 'clockTick' },
  lv651_10_beat: { effect: 'heartbeat' },
  lv651_10_ring: { effect: 'alarm' },
  lv651_10_puff: { effect: 'smoke' },
};
