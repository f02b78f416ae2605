/*
 * Gives the level's sound names their content: spoken lines, a tune and short effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { LevelDataLabel, opening } from './lines';

/**
 * The voices are spread first, so an entry below would replace one of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(LevelDataLabel, [opening]),
  lv511_2_sea: { tune: 'palace' },
  lv511_2_9: { effect: 'boing' },
  lv511_2_10: { effect: 'whooshOut' },
  lv511_2_11: { effect: 'smoke' },
  lv511_2_gong: { effect: 'gong' },
  lv511_2_splash: { effect: 'splash' },
  lv511_2_dive: { effect: 'bubbles' },
  lv511_2_flap: { effect: 'chicken' },
  lv511_2_frog: { effect: 'frog' },
  lv511_2_wind: { effect: 'wind' },
  lv511_2_seed: { effect: 'eat' },
};
