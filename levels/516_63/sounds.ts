/*
 * Joins the voices that voicesOf makes from the script to the level's tune and effects. Cues name
 * these by key, and a key written after the spread replaces a voice of the same key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_63_bgm: { tune: 'sad' },
  lv516_63_plink: { effect: 'glassBreak', pitch: 1.8 },
  lv516_63_sob: { effect: 'sob' },
  lv516_63_smell: { effect: 'toot' },
  lv516_63_fall: { effect: 'fall' },
  lv516_63_buzz: { effect: 'phoneBuzz' },
  lv516_63_squeak: { effect: 'chicken', pitch: 1.4 },
  lv516_63_drink: { effect: 'drink' },
  lv516_63_burp: { effect: 'burp' },
  lv516_63_slide: { effect: 'whooshIn' },
  lv516_63_dig: { effect: 'sweep' },
};
