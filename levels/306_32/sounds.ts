/*
 * Joins the voices made from the spoken lines with the plain sound effects of the level in one
 * table, looked up by id.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an effect written below wins over a voice with the same id.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv306_32_28: { effect: 'giggle', pitch: 1.3 },
  lv306_32_29: { effect: 'pop' },
  lv306_32_30: { effect: 'splash' },
  lv306_32_31: { effect: 'phone', pitch: 0.8 },
  lv306_32_32: { effect: 'thunder' },
  lv306_32_33: { effect: 'plop' },
  lv306_32_34: { effect: 'glassBreak', pitch: 1.2 },
  lv306_32_35: { effect: 'footsteps', pitch: 0.8 },
  lv306_32_36: { effect: 'drink', pitch: 0.7 },
};
