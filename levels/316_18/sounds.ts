/*
 * Merges the voices of the spoken lines with four effects of the level's own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_18_cicada: { effect: 'bell', pitch: 1.6 },
  lv316_18_dog: { effect: 'dog' },
  lv316_18_winds: { effect: 'clockTick' },
  lv316_18_wind: { effect: 'whooshIn', pitch: 0.7 },
};
