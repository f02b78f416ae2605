/*
 * Maps the sound names of level 613 to a tune, to effects and to the voices derived from its
 * lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv613_bgm: { tune: 'home' },
  ...voicesOf(lines),
  lv613_chew: { effect: 'eat' },
  lv613_burn: { effect: 'fire' },
  lv613_drip: { effect: 'waterDrop' },
  lv613_rustle: { effect: 'paper' },
  lv613_knock: { effect: 'knock' },
  lv613_door: { effect: 'doorOpen' },
  lv613_squeak: { effect: 'mouse' },
};
