/*
 * Maps the level's sound names to a tune and effects, after spreading in the voices made from the
 * lines; an entry with the same key would replace a voice.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv509_9_home: { tune: 'home' },
  lv509_9_cloth: { effect: 'cloth' },
  lv509_9_stamp: { effect: 'punch' },
  lv509_9_horn: { effect: 'carHorn' },
  lv509_9_wind: { effect: 'whooshIn' },
  lv509_9_ball: { effect: 'plop' },
  lv509_9_cat: { effect: 'cat' },
  lv509_9_water: { effect: 'pour' },
  lv509_9_propeller: { effect: 'drill', pitch: 0.7 },
  lv509_9_gasp: { effect: 'gasp' },
};
