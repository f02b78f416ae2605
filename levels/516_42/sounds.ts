/*
 * Gives the sounds that the cues call by name. The effects stand after the voices, so on an equal
 * key the effect would win.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_42_cz: { effect: 'hammer' },
  lv516_42_sw: { effect: 'zip' },
  lv516_42_break: { effect: 'stoneBreak' },
  lv516_42_knock: { effect: 'knock' },
  lv516_42_snip: { effect: 'scissors' },
  lv516_42_duck: { effect: 'duck' },
  lv516_42_flood: { effect: 'splash' },
  lv516_42_fire: { effect: 'fire' },
};
