/*
 * Joins the voices of all three scripts with the level's own effects, whose keys are the names
 * that reactions use to play them.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { greetings, lacks, ready } from './lines';

export const sounds: Sounds = {
  ...voicesOf(greetings, lacks, ready),
  lv316_3_swish: { effect: 'whooshIn' },
  lv316_3_clang: { effect: 'bonk' },
  lv316_3_buzz: { effect: 'bird', pitch: 1.8 },
  lv316_3_photo: { effect: 'button', pitch: 1.6 },
  lv316_3_horse: { effect: 'victory' },
};
