/*
 * Gives the level's own sound names, used by the cues in rooms.ts, their effects, and adds the
 * voices.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv327_56_wrap: { effect: 'paper' },
  lv327_56_mud: { effect: 'plop' },
  lv327_56_snip: { effect: 'scissors' },
  lv327_56_teeth: { effect: 'keyboard' },
  ...voicesOf(lines),
};
