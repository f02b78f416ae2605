/*
 * Joins the spoken lines, the excuses in both voices, with the level's tune and effects, each
 * under its own name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { everyVoice } from './lines';

export const sounds: Sounds = {
  ...voicesOf(everyVoice),
  lv511_7_school: { tune: 'runner' },
  lv511_7_click: { effect: 'camera' },
  lv511_7_whoosh: { effect: 'whooshOut' },
  lv511_7_water: { effect: 'pour' },
  lv511_7_glow: { effect: 'bell', pitch: 1.3 },
  lv511_7_whistle: { effect: 'whistle' },
};
