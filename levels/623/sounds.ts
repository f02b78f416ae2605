/*
 * Ties the level's own sound names, as the reactions use them, to general effects, with a raised
 * pitch for scraping and nailing, and adds the voices for the spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveldialogData } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveldialogData),
  lv623_knock: { effect: 'knock' },
  lv623_dog: { effect: 'dogWhine' },
  lv623_scrape: { effect: 'saw', pitch: 1.6 },
  lv623_cloth: { effect: 'cloth' },
  lv623_water: { effect: 'bubbles' },
  lv623_kiss: { effect: 'kiss' },
  lv623_eat: { effect: 'eat' },
  lv623_nails: { effect: 'hammer', pitch: 1.2 },
  lv623_tick: { effect: 'clockTick' },
  lv623_snore: { effect: 'snore' },
};
