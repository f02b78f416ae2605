/*
 * Maps the level's sound keys to tunes and effects, and adds its voices.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * Spread last, a voice would win over an equal key.
 */
export const sounds: Sounds = {
  lv610_home: { tune: 'home' },
  lv610_teeth: { effect: 'keyboard' },
  lv610_growl: { effect: 'monster' },
  lv610_bang: { effect: 'pop' },
  lv610_claws: { effect: 'tear' },
  lv610_camp: { tune: 'suspense' },
  lv610_run: { tune: 'runner' },
  ...voicesOf(lines),
};
