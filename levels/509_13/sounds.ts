/*
 * Ties the level's sound names to a tune or to ready effects, and adds the voices of its lines.
 * Targets and reactions use these names as plain strings, so rename them together.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv509_13_main: { tune: 'main' },
  lv509_13_gc: { effect: 'doorOpen', pitch: 0.7 },
  lv509_13_punch: { effect: 'toot' },
  lv509_13_phone: { effect: 'phone' },
  lv509_13_coffee: { effect: 'pour' },
  lv509_13_keys: { effect: 'keyboard' },
  lv509_13_lift: { effect: 'bell' },
  lv509_13_mouse: { effect: 'mouse' },
  lv509_13_knock: { effect: 'knock' },
  lv509_13_alarm: { effect: 'alarm' },
  lv509_13_print: { effect: 'pageTurn' },
};
