/*
 * Maps each sound key to a voice, tune or effect. The voices come from the scripts themselves, so
 * a new line needs no entry.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { before, reasons } from './lines';

export const sounds: Sounds = {
  ...voicesOf(before, reasons),
  lv509_1_main: { tune: 'main' },
  lv509_1_hen: { effect: 'chicken' },
  lv509_1_dog: { effect: 'dog' },
  lv509_1_eat: { effect: 'eat' },
  lv509_1_pig: { effect: 'pig' },
  lv509_1_cat: { effect: 'cat' },
  lv509_1_shutter: { effect: 'doorOpen', pitch: 0.8 },
  lv509_1_cock: { effect: 'rooster' },
};
