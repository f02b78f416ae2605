/*
 * Tells for each sound name what is heard: a tune, a spoken voice or an effect.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The keys below the spread win over spoken lines of the same name, so a new number must not be
 * one that the lines already use.
 */
export const sounds: Sounds = {
  lv306_8_1: { tune: 'palace' },
  ...voicesOf(lines),
  lv306_8_2: { voice: '嗯……', by: 'granny' },
  lv306_8_3: { voice: '嘿嘿别闹', by: 'granny' },
  lv306_8_4: { effect: 'snore' },
  lv306_8_5: { effect: 'chest' },
  lv306_8_6: { effect: 'bubbles' },
  lv306_8_7: { effect: 'giggle' },
  lv306_8_8: { effect: 'wind' },
  lv306_8_9: { effect: 'gong' },
  lv306_8_10: { effect: 'pour' },
  lv306_8_12: { effect: 'paper' },
  lv306_8_purr: { effect: 'purr' },
  lv306_8_hen: { effect: 'chicken' },
};
