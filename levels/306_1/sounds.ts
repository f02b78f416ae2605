/*
 * Maps four sound names to effects, two with a changed pitch.
 */
import type { Sounds } from 'sound';

export const sounds: Sounds = {
  lv306_1_squeak: { effect: 'duck', pitch: 1.3 },
  lv306_1_drum: { effect: 'gong', pitch: 0.7 },
  lv306_1_cat: { effect: 'cat' },
  lv306_1_shutter: { effect: 'camera' },
};
