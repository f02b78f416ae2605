/*
 * Maps sound keys to music, voices and effects. Later keys win in a spread, so an effect would
 * replace a voice of equal key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv306_41_13: { tune: 'sad' },
  ...voicesOf(lines),
  lv306_41_2: { effect: 'sob' },
  lv306_41_alarm: { effect: 'alarm' },
  lv306_41_buzz: { effect: 'phoneBuzz' },
  lv306_41_splash: { effect: 'splash' },
  lv306_41_paper: { effect: 'paper' },
  lv306_41_bird: { effect: 'bird', pitch: 0.7 },
  lv306_41_train: { effect: 'train' },
};
