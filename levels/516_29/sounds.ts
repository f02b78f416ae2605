/*
 * Gives each sound name of this level its effect and adds the voices made from the script. The
 * voices are spread last, so on an equal name the voice would win.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv516_29_cloth: { effect: 'cloth' },
  lv516_29_steam: { effect: 'bubbles' },
  lv516_29_wash: { effect: 'splash' },
  lv516_29_puff: { effect: 'vanish' },
  lv516_29_comb: { effect: 'sweep' },
  lv516_29_lamp: { effect: 'switch' },
  lv516_29_rain: { effect: 'rain' },
  ...voicesOf(lines),
};
