/*
 * Ties the level's sound names to tunes and effects, and adds the voices made from its lines. Cues
 * refer to these keys as plain strings, so a renamed key must be changed there too.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv651_10_bgm: { tune: 'romance' },
  ...voicesOf(lines),
  lv651_10_mag: { effect: 'clockTick' },
  lv651_10_beat: { effect: 'heartbeat' },
  lv651_10_ring: { effect: 'alarm' },
  lv651_10_wind: { effect: 'whooshIn' },
  lv651_10_crack: { effect: 'pop' },
  lv651_10_cheep: { effect: 'bird', pitch: 1.3 },
  lv651_10_sheep: { effect: 'sheep' },
  lv651_10_snore: { effect: 'snore' },
  lv651_10_clop: { effect: 'knock', pitch: 1.4 },
  lv651_10_puff: { effect: 'smoke' },
};
