/*
 * Ties the sound names used in the level to a tune or an effect, some at a higher pitch. The
 * voices of the script are spread in first, so an entry below with the same name would replace
 * one.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { leveltextdata } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveltextdata),
  lv614_home: { tune: 'home' },
  lv614_snore: { effect: 'snore', pitch: 1.5 },
  lv614_creak: { effect: 'doorOpen', pitch: 1.5 },
  lv614_duck: { effect: 'duck' },
  lv614_hen: { effect: 'chicken' },
  lv614_book: { effect: 'pageTurn' },
  lv614_sheep: { effect: 'sheep', pitch: 1.15 },
  lv614_pot: { effect: 'bubbles' },
  lv614_broom: { effect: 'sweep' },
  lv614_cloth: { effect: 'cloth' },
  lv614_drop: { effect: 'waterDrop' },
  lv614_pig: { effect: 'pig', pitch: 1.4 },
  lv614_sigh: { effect: 'sigh' },
  lv614_splash: { effect: 'splash' },
  lv614_wind: { effect: 'whooshIn' },
  lv614_bell: { effect: 'bell' },
};
