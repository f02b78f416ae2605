/*
 * Builds one level's sound table from voicesOf; entries after the spread win where a clip name
 * occurs in both.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines, refusals } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, refusals),
  '77_62_15': { effect: 'stoneBreak', pitch: 1.5 },
  '77_62_duck': { effect: 'duck' },
  '77_62_buzz': { effect: 'phoneBuzz' },
  '77_62_cry': { effect: 'babyCry' },
  '77_62_sob': { effect: 'sob' },
  '77_62_burn': { effect: 'fire' },
};
