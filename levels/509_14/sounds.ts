/*
 * Maps the level's sound names to a tune and effects. The voices are spread in first, so an entry
 * with the same name would replace one.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv509_14_home: { tune: 'home' },
  lv509_14_0: { effect: 'dog' },
  lv509_14_horn: { effect: 'carHorn' },
  lv509_14_steps: { effect: 'running' },
  lv509_14_cat: { effect: 'cat' },
  lv509_14_jingle: { effect: 'unlock', pitch: 1.5 },
  lv509_14_build: { effect: 'hammer' },
  lv509_14_snore: { effect: 'snore' },
};
