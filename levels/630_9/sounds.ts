/*
 * Maps the level's sound names to voices, a tune and effects. The voices are spread in first, so a
 * name written out below them would win over a voice with the same key.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { favours, lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, favours),
  '630_9_bgm': { tune: 'suspense' },
  '630_9_step': { effect: 'footsteps', pitch: 0.8 },
  '630_9_hm': { effect: 'knock' },
  '630_9_eyes': { effect: 'powerUp' },
  '630_9_cat': { effect: 'cat' },
  '630_9_clock': { effect: 'bell' },
};
