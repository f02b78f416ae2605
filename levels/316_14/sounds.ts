/*
 * Joins the voices made from the lines with the effects that only this level names.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_14_whistle: { effect: 'whistle' },
  lv316_14_drill: { effect: 'drill' },
  lv316_14_ox: { effect: 'cow' },
  lv316_14_horn: { effect: 'carHorn' },
};
