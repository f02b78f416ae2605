/*
 * Maps sound names to tunes and effects, on top of the voices of the lines; the cues play them by
 * these names.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv630_16_bgm: { tune: 'suspense' },
  /** A crow that clears its throat. */
  lv630_16_wy: { effect: 'crow' },
  '630_14_pamphlet': { effect: 'paper' },
  lv630_16_chalk: { effect: 'mouse' },
  lv630_16_turns: { effect: 'scare' },
  lv630_16_bang: { effect: 'explosion' },
};
