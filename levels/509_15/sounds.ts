/*
 * Joins the voices of the spoken lines with the music and the effects. The cues and the controller
 * ask for a sound by its key, so a key must be changed in both places.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv509_15_radio: { tune: 'dance' },
  lv509_15_fry: { effect: 'fire', pitch: 1.3 },
  lv509_15_gull: { effect: 'crow', pitch: 1.5 },
  lv509_15_sweep: { effect: 'sweep' },
  lv509_15_dog: { effect: 'dog' },
  lv509_15_chop: { effect: 'woodBreak', pitch: 1.4 },
  lv509_15_eat: { effect: 'eat' },
  lv509_15_snore: { effect: 'snore' },
  lv509_15_splash: { effect: 'splash' },
  lv509_15_camera: { effect: 'camera' },
  lv509_15_dial: { effect: 'phone' },
  lv509_15_bell: { effect: 'bell' },
  lv509_15_zip: { effect: 'zip' },
  lv509_15_blow: { effect: 'wind' },
};
