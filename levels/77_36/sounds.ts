/*
 * Maps the sound names that the level's cues and music use to effects and a tune.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices come from the lines themselves. The bubbling serves two: the pot and the puddle.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_36_gate: { tune: 'suspense' },
  lv77_36_film: { effect: 'powerUp' },
  lv77_36_stamp: { effect: 'bonk' },
  lv77_36_goose: { effect: 'duck', pitch: 0.7 },
  lv77_36_hen: { effect: 'chicken' },
  lv77_36_lost: { effect: 'powerDown' },
  lv77_36_song: { effect: 'sparkle' },
  lv77_36_boil: { effect: 'bubbles' },
  lv77_36_sigh: { effect: 'sigh' },
  lv77_36_snore: { effect: 'snore' },
};
