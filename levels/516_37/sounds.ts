/*
 * Maps the level's sound names to effects, together with the voices made from its spoken lines;
 * cues refer to these keys.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv516_37_key: { effect: 'unlock' },
  lv516_37_zip: { effect: 'zip' },
  lv516_37_blind: { effect: 'curtain' },
  lv516_37_lamp: { effect: 'switch' },
  lv516_37_knock: { effect: 'knock' },
  lv516_37_sheep: { effect: 'sheep' },
  lv516_37_slurp: { effect: 'eat' },
};
