/*
 * Gives a sound to every name that the level plays: the voices come from the script, the rest are
 * set by hand and must match the names in the cues letter for letter.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

/**
 * The voices are spread first, so on a clash of names the entry written below would win.
 */
export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv651_7_bgm: { tune: 'dance' },
  lv651_7_run: { effect: 'running' },
  lv651_7_breath: { effect: 'gasp' },
  lv651_7_blow: { effect: 'wind' },
  lv651_7_stick: { effect: 'plop' },
  lv651_7_cow: { effect: 'cow' },
  lv651_7_whistle: { effect: 'whistle' },
  lv651_7_no: { effect: 'giggle' },
  lv651_7_door: { effect: 'doorClose', pitch: 1.6 },
};
