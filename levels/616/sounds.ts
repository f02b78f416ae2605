/*
 * Maps the level's sound names to a tune, effects and the voices of its dialogue.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveldialogData } from './lines';

/**
 * Entries after the spread win over a voice of the same name.
 */
export const sounds: Sounds = {
  lv616_night: { tune: 'suspense' },
  ...voicesOf(leveldialogData),
  lv616_right: { effect: 'right' },
  lv616_err: { effect: 'miss' },
  lv616_16: { effect: 'unlock' },
};
