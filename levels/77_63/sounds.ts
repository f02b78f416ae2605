/*
 * Builds the level's sound table: guests in both voices, the guard's lines, then the tune and the
 * effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { bouncer, everyVoice, opening } from './lines';

export const sounds: Sounds = {
  ...voicesOf(everyVoice, bouncer, [opening]),
  lv77_63_bgm: { tune: 'dance' },
  lv77_63_up: { effect: 'whooshOut' },
  lv77_63_eat: { effect: 'eat' },
  lv77_63_cat: { effect: 'cat' },
  lv77_63_snore: { effect: 'snore' },
};
