/*
 * Ties the level's sound names to tunes and effects. The voices are spread in from the script, so
 * a new spoken line needs no entry of its own here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  lv516_33_bgm: { tune: 'dance' },
  ...voicesOf(leveltextdata),
  lv516_33_mj: { effect: 'guitar' },
  lv516_33_gasp: { effect: 'gasp' },
  lv516_33_eat: { effect: 'eat' },
  lv516_33_fire: { effect: 'fire' },
  lv516_33_chicken: { effect: 'chicken' },
  lv516_33_magic: { effect: 'sparkle' },
  lv516_33_page: { effect: 'pageTurn' },
  lv516_33_wood: { effect: 'woodBreak' },
  lv516_33_dove: { effect: 'bird' },
  lv516_33_steps: { effect: 'footsteps' },
};
