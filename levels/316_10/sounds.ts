/*
 * Joins the voices made from the commands with the effects that the controller plays by these same
 * names.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_10_whistle: { effect: 'whistle' },
  lv316_10_snore: { effect: 'snore' },
  lv316_10_rustle: { effect: 'cloth' },
  lv316_10_giggle: { effect: 'giggle' },
  lv316_10_dog: { effect: 'dog' },
  lv316_10_drip: { effect: 'waterDrop' },
};
