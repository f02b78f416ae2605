/*
 * Ties the sound names that the cues use to effects, and adds the voices for the spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The voices are spread last, so a voice with an equal key would replace the effect.
 */
export const sounds: Sounds = {
  lv516_30_armour: { effect: 'keyboard' },
  lv516_30_thunder: { effect: 'thunder' },
  lv516_30_crash: { effect: 'stoneBreak' },
  lv516_30_coins: { effect: 'coins' },
  lv516_30_cloth: { effect: 'cloth' },
  lv516_30_ping: { effect: 'bell' },
  ...voicesOf(lines),
};
