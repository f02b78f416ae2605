/*
 * Gives each sound key of the level its source: voices from the lines, a tune, and effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv327_63_night: { tune: 'home' },
  lv327_63_light: { effect: 'pick', pitch: 1.3 },
  lv327_63_blind: { effect: 'doorClose', pitch: 1.6 },
  lv327_63_power: { effect: 'bell' },
};
