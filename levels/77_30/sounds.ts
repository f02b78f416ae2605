/*
 * Joins the voices made from the spoken lines with this level's tune and effects; the keys are the
 * names that cues and the controller's music use.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_30_party: { tune: 'dance' },
  lv77_30_foam: { effect: 'bubbles' },
  lv77_30_bell: { effect: 'bell' },
  lv77_30_scrub: { effect: 'cloth' },
  lv77_30_pour: { effect: 'pour' },
  lv77_30_ting: { effect: 'sparkle' },
  lv77_30_giggle: { effect: 'giggle' },
  lv77_30_echo: { effect: 'boing' },
  lv77_30_burp: { effect: 'burp', pitch: 1.2 },
  lv77_30_bat: { effect: 'mouse' },
};
