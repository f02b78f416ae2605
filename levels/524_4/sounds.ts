/*
 * Maps the level's sound keys to a tune, to effects and to the voices derived from its lines of
 * text.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

/**
 * Entries after the spread would replace a voice that had the same key.
 */
export const sounds: Sounds = {
  lv524_4_home: { tune: 'home' },
  ...voicesOf(leveltextdata),
  lv524_4_tick: { effect: 'clockTick', pitch: 1.4 },
  lv524_4_cloth: { effect: 'cloth' },
  lv524_4_hc: { effect: 'sparkle' },
  lv524_4_snore: { effect: 'snore', pitch: 0.8 },
  lv524_4_zip: { effect: 'zip' },
  lv524_4_pat: { effect: 'bonk' },
  lv524_4_horn: { effect: 'carHorn' },
  lv524_4_hen: { effect: 'chicken' },
  lv524_4_coin: { effect: 'coin' },
  lv524_4_brake: { effect: 'brake' },
};
