/*
 * Maps clip names of this level to a tune, voices and effects; the effects follow the spread
 * voices, so they win where names collide.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  lv516_25_bgm: { tune: 'suspense' },
  ...voicesOf(leveltextdata),
  lv516_25_tape: { effect: 'zip' },
  lv516_25_torch: { effect: 'switch' },
  lv516_25_birds: { effect: 'bird' },
  lv516_25_eat: { effect: 'eat' },
  lv516_25_wind: { effect: 'wind' },
  lv516_25_bell: { effect: 'bell' },
  lv516_25_hop: { effect: 'boing' },
  lv516_25_crows: { effect: 'crow' },
  lv516_25_fire: { effect: 'fire' },
};
