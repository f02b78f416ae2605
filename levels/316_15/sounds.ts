/*
 * Gathers the level's sounds: the spoken lines, including those in other ladies' voices, and the
 * effects that cues call by name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines, otherVoices } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, otherVoices),
  lv316_15_rooster: { effect: 'rooster' },
  lv316_15_bite: { effect: 'eat' },
  lv316_15_foam: { effect: 'bubbles' },
  lv316_15_magic: { effect: 'sparkle' },
  lv316_15_drink: { effect: 'drink' },
  lv316_15_snore: { effect: 'snore' },
  lv316_15_strike: { effect: 'bigBell' },
  lv316_15_run: { effect: 'running' },
};
