/*
 * Joins the voices of both sets of lines with four effects, borrowed from shared sounds and some
 * of them changed in pitch.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { excuses, lines } from './lines';

/**
 * The effects follow the voices, so on an equal key the effect would win.
 */
export const sounds: Sounds = {
  ...voicesOf(lines, excuses),
  lv306_16_belly: { effect: 'burp', pitch: 0.7 },
  lv306_16_fly: { effect: 'vanish', pitch: 1.5 },
  lv306_16_miaow: { effect: 'cat' },
  lv306_16_lick: { effect: 'drink', pitch: 0.7 },
};
