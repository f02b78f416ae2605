/*
 * Gives each sound name of the level its effect, next to the voices made from its spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an entry below wins over a voice of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv511_14_bz: { effect: 'paper' },
  lv511_14_zc: { effect: 'scream' },
  lv511_14_cj: { effect: 'fall' },
  lv511_14_ft: { effect: 'tear' },
  lv511_14_ca: { effect: 'wipe' },
  lv511_14_emcx: { effect: 'scare' },
  lv511_14_dust: { effect: 'sneeze' },
  lv511_14_hum: { effect: 'phoneBuzz' },
  lv511_14_alarm: { effect: 'alarm' },
  lv511_14_cloth: { effect: 'cloth' },
  lv511_14_bone: { effect: 'knock' },
  lv511_14_bat: { effect: 'bird' },
};
