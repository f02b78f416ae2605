/*
 * Joins the voices of all lines with the level's effects; tastes.ts plays gulp, fire and fizz by
 * these names.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  '327_57_bite': { effect: 'eat' },
  '327_57_gulp': { effect: 'drink' },
  '327_57_fire': { effect: 'fire' },
  '327_57_fizz': { effect: 'bubbles' },
  '327_57_hungry': { effect: 'monster' },
  '327_57_kick': { effect: 'woodBreak' },
  '327_57_burp': { effect: 'burp' },
};
