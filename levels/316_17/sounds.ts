/*
 * Joins the voices made from the level's lines with three effects of its own.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread first, so an effect with the same key would replace one.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_17_worm: { effect: 'pop', pitch: 1.3 },
  lv316_17_rattle: { effect: 'hammer', pitch: 1.4 },
  lv316_17_end: { effect: 'clockTick' },
};
