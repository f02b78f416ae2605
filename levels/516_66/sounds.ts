/*
 * Gathers tune, picks, voices and effects under the keys by which they are played. The scene, the
 * controller and the reactions name these as plain strings, so a key has to change in both places.
 */
import { voicesOf } from 'kits/story/lines';
import { joinSounds } from 'kits/words/joinSounds';
import type { Sounds } from 'sound';
import { lines, sayings } from './lines';

export const sounds: Sounds = {
  lv516_66_home: { tune: 'home' },
  ...joinSounds('lv516_66_', 'pick', 11),
  ...voicesOf(lines, sayings),
  lv516_66_bird: { effect: 'bird', pitch: 0.8 },
  lv516_66_bell: { effect: 'bell' },
  lv516_66_burst: { effect: 'glassBreak', pitch: 1.3 },
  lv516_66_pour: { effect: 'pour' },
  lv516_66_off: { effect: 'whooshOut' },
  lv516_66_phone: { effect: 'phone' },
  lv516_66_eat: { effect: 'eat' },
};
