/*
 * Merges the voices made from the spoken lines with the level's effects. The effects come second,
 * so they win if a key occurs twice.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv630_18_bell: { effect: 'bell', pitch: 1.6 },
  lv630_18_shine: { effect: 'sparkle' },
  lv630_18_pearl: { effect: 'plop' },
  lv630_18_snore: { effect: 'snore' },
  lv630_18_kiss: { effect: 'kiss' },
  lv630_18_fan: { effect: 'cloth' },
  lv630_18_slurp: { effect: 'drink' },
  lv630_18_run: { effect: 'footsteps' },
};
