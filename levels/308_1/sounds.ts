/*
 * Maps sound names to voices and effects: both scripts give their spoken lines, and the flame
 * takes number 11, which they leave free between them.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines, more } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv308_1_11: { effect: 'fire', pitch: 1.3 },
  ...voicesOf(more),
  lv308_1_steps: { effect: 'footsteps', pitch: 1.2 },
  lv308_1_ding: { effect: 'bell' },
  lv308_1_doors: { effect: 'whooshIn', pitch: 0.7 },
  lv308_1_burp: { effect: 'burp' },
  lv308_1_snore: { effect: 'snore' },
  lv308_1_air: { effect: 'toot', pitch: 1.5 },
  lv308_1_tiles: { effect: 'clockTick' },
};
