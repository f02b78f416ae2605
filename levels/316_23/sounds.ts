/*
 * Gives the level its sounds: voices made from its lines, and effects under keys of their own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { everyVoice } from './lines';

/**
 * The voices are spread first, so an effect with the same key would replace one.
 */
export const sounds: Sounds = {
  ...voicesOf(everyVoice),
  lv316_23_lag: { effect: 'powerDown' },
  lv316_23_drum: { effect: 'knock' },
  lv316_23_cricket: { effect: 'bird', pitch: 1.8 },
  lv316_23_horse: { effect: 'boing' },
  lv316_23_cat: { effect: 'cat' },
  lv316_23_foam: { effect: 'bubbles' },
  lv316_23_frog: { effect: 'frog' },
  lv316_23_fizz: { effect: 'steam' },
  lv316_23_online: { effect: 'powerUp' },
};
