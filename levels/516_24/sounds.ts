/*
 * Joins the voices of the spoken lines and the level's effects into one table, looked up by sound
 * name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an effect listed below would replace a voice of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_24_mm: { effect: 'monster', pitch: 1.5 },
  lv516_24_cz: { effect: 'hammer' },
  lv516_24_bl: { effect: 'glassBreak' },
  lv516_24_mb: { effect: 'woodBreak' },
  lv516_24_jj: { effect: 'scream' },
  lv516_24_fire: { effect: 'fire' },
  lv516_24_paper: { effect: 'paper' },
  lv516_24_bang: { effect: 'explosion', pitch: 1.3 },
  lv516_24_boil: { effect: 'bubbles' },
  lv516_24_knock: { effect: 'knock' },
  lv516_24_wind: { effect: 'whooshIn' },
  lv516_24_star: { effect: 'star' },
  lv516_24_sneeze: { effect: 'sneeze' },
};
