/*
 * Gives the level its music, voices and effects; the `lv516_50` names played by the reactions and
 * trials are defined here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The effects follow the voices, so on an equal name the effect would win.
 */
export const sounds: Sounds = {
  lv516_50_bgm: { tune: 'palace' },
  ...voicesOf(lines),
  lv516_50_cold: { effect: 'wind' },
  lv516_50_snap: { effect: 'camera' },
  lv516_50_write: { effect: 'write' },
  lv516_50_watch: { effect: 'phoneBuzz' },
  lv516_50_cloth: { effect: 'cloth' },
  lv516_50_drink: { effect: 'drink' },
  lv516_50_drip: { effect: 'waterDrop' },
  lv516_50_flap: { effect: 'doorClose' },
};
