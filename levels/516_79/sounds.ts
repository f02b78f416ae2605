/*
 * Gathers the level's sounds: voices derived from the script, then effects under fixed names.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

/**
 * The reactions ask for effects by these keys, so a key must be renamed there, too.
 */
export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv516_79_snip: { effect: 'scissors' },
  lv516_79_train: { effect: 'train' },
  lv516_79_drip: { effect: 'waterDrop' },
  lv516_79_snore: { effect: 'snore' },
  lv516_79_hammer: { effect: 'hammer' },
  lv516_79_camera: { effect: 'camera' },
  lv516_79_waves: { effect: 'splash' },
  lv516_79_peck: { effect: 'knock' },
  lv516_79_pop: { effect: 'boing' },
  lv516_79_spin: { effect: 'whooshIn' },
  lv516_79_bag: { effect: 'paper' },
};
