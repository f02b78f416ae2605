/*
 * Makes the level's sound table from its spoken lines plus seven named effects; these come last
 * and win over an equal key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveldata, lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveldata, lines),
  lv624_snore: { effect: 'snore', pitch: 0.7 },
  lv624_cloth: { effect: 'cloth' },
  lv624_cat: { effect: 'cat', pitch: 0.8 },
  lv624_bell: { effect: 'bell' },
  lv624_leaves: { effect: 'sweep' },
  lv624_fire: { effect: 'burn' },
  lv624_rolls: { effect: 'zip' },
};
