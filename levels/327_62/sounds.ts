/*
 * Joins the voices of the spoken lines with the level's music and effects. An id has to be spelt
 * the same here as in the scene, the reactions and the wishes that play it.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv327_62_bgm: { tune: 'sad' },
  lv327_62_purse: { effect: 'unlock' },
  lv327_62_fluff: { effect: 'pop' },
  lv327_62_splash: { effect: 'splash' },
  lv327_62_sun: { effect: 'powerUp' },
  lv327_62_horse: { effect: 'boing' },
  lv327_62_sugar: { effect: 'sparkle' },
  lv327_62_film: { effect: 'gong' },
  lv327_62_puppy: { effect: 'dog', pitch: 1.6 },
  lv327_62_pot: { effect: 'bubbles' },
  lv327_62_book: { effect: 'pageTurn' },
  lv327_62_lock: { effect: 'locked' },
};
