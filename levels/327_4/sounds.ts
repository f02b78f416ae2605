/*
 * Ties the level's sound names to recipes, with the spoken lines added from their scripts.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { endings, tries } from './lines';

/**
 * The voices are derived from the scripts, so a new line there needs no entry here.
 */
export const sounds: Sounds = {
  '327_4_1': { tune: 'dance' },
  '327_4_spot': { effect: 'pluck' },
  '327_4_error': { effect: 'miss' },
  ...voicesOf(tries, endings),
  '327_4_plop': { effect: 'plop' },
  '327_4_slurp': { effect: 'drink' },
  '327_4_spit': { effect: 'splash', pitch: 1.6 },
  '327_4_snore': { effect: 'snore' },
  '327_4_tick': { effect: 'clockTick' },
  '327_4_success': { effect: 'gong' },
  '327_4_fail': { effect: 'failure' },
};
