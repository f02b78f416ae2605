/*
 * Lists the level's sounds by name, joining grandpa's voice clips with music and effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  bgm_233: { tune: 'home' },
  succ_233: { tune: 'dance' },
  compOne_233: { effect: 'bell' },
  horn_233: { effect: 'carHorn' },
};
