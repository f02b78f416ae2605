/*
 * Gives each sound name of the level its sound. The voices derived from the script are spread
 * first, so a later entry with the same key would replace one.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { levelData } from './lines';

export const sounds: Sounds = {
  ...voicesOf(levelData),
  lv620_home: { tune: 'home' },
  lv620_right: { effect: 'accepted' },
  lv620_err: { effect: 'miss' },
  lv620_openBox: { effect: 'chest' },
  lv620_openDoor: { effect: 'doorOpen' },
  lv620_scare: { effect: 'gong' },
  lv620_knock: { effect: 'knock' },
  lv620_drop: { effect: 'waterDrop' },
  lv620_bird: { effect: 'bird' },
  lv620_smoke: { effect: 'smoke' },
  lv620_plates: { effect: 'glassBreak', pitch: 1.6 },
};
