/*
 * Ties the level's sound names to shared effects; the whale alone sets a pitch too, being a cow
 * played at 0.6.
 */
import type { Sounds } from 'sound';

export const sounds: Sounds = {
  lv511_8_lid: { effect: 'pop' },
  lv511_8_eat: { effect: 'eat' },
  lv511_8_plate_long: { effect: 'glassBreak' },
  lv511_8_1: { effect: 'sparkle' },
  lv511_8_2: { effect: 'ghost' },
  lv511_8_gasp: { effect: 'gasp' },
  lv511_8_drop: { effect: 'bubbles' },
  lv511_8_wood: { effect: 'woodBreak' },
  lv511_8_wipe: { effect: 'wipe' },
  lv511_8_clap: { effect: 'applause' },
  lv511_8_whale: { effect: 'cow', pitch: 0.6 },
  lv511_8_bill: { effect: 'coins' },
};
