/*
 * Joins the voices made from the spoken lines with the level's music and effects, under the names
 * that its scene, things and controller ask for.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { owed, reasons } from './lines';

export const sounds: Sounds = {
  ...voicesOf(reasons, owed),
  lv509_2_main: { tune: 'main' },
  lv509_2_shot: { effect: 'explosion' },
  lv509_2_ghost: { effect: 'ghost' },
  lv509_2_parrot: { effect: 'bird' },
  lv509_2_chop: { effect: 'hammer', pitch: 1.4 },
  lv509_2_pot: { effect: 'bubbles' },
  lv509_2_sea: { effect: 'splash' },
};
