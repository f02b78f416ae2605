/*
 * Gives each sound of the level its name: the voices come from its lines, the effects are listed
 * by hand.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

/**
 * The voices are spread first, so an effect of the same name would replace one.
 */
export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv516_51_knock: { effect: 'knock' },
  lv516_51_blind: { effect: 'zip' },
  lv516_51_dog: { effect: 'dogWhine' },
  lv516_51_game: { effect: 'powerUp' },
  lv516_51_ice: { effect: 'bubbles' },
  lv516_51_gasp: { effect: 'gasp' },
  lv516_51_horn: { effect: 'carHorn', pitch: 1.5 },
};
