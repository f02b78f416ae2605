/*
 * Binds the level's sound names to one tune and several effects, and spreads in what voicesOf
 * makes of its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv630_11_bgm: { tune: 'palace' },
  ...voicesOf(lines),
  lv630_11_thaw: { effect: 'sparkle' },
  lv630_11_ice: { effect: 'stoneBreak' },
  lv630_11_snore: { effect: 'snore' },
  lv630_11_cart: { effect: 'whooshOut' },
  lv630_11_gulp: { effect: 'drink' },
  lv630_11_bill: { effect: 'paper' },
};
