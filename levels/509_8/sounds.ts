/*
 * One table joins the spoken lines of all three scripts with the tune and the effects, under names
 * that begin alike. The voices are spread in first, so an entry below with the same key would
 * replace a voice.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { future, past, special } from './lines';

export const sounds: Sounds = {
  ...voicesOf(special, past, future),
  lv509_8_home: { tune: 'home' },
  lv509_8_phone: { effect: 'phone' },
  lv509_8_knock: { effect: 'knock' },
  lv509_8_bell: { effect: 'bell' },
  lv509_8_grow: { effect: 'boing', pitch: 0.7 },
  lv509_8_giggle: { effect: 'giggle' },
  lv509_8_wind: { effect: 'wind' },
  lv509_8_goose: { effect: 'duck' },
  lv509_8_brush: { effect: 'sweep' },
  lv509_8_leaves: { effect: 'cloth' },
  lv509_8_fry: { effect: 'fire', pitch: 1.3 },
  lv509_8_splash: { effect: 'splash' },
  lv509_8_slide: { effect: 'whooshIn' },
  lv509_8_rattle: { effect: 'engine' },
  lv509_8_chest: { effect: 'chest' },
  lv509_8_shutter: { effect: 'doorOpen', pitch: 0.8 },
  lv509_8_steps: { effect: 'running' },
};
