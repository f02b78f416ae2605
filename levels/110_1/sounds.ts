/*
 * The voices are drawn from the three scripts, while the tune and the effects are listed by hand.
 * Where two names are equal, the later entry wins.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { dialoglist, faildialoglist, others } from './lines';

export const sounds: Sounds = {
  lv110_1_bgm: { tune: 'suspense' },
  ...voicesOf(others, dialoglist, faildialoglist),
  lv110_1_bubbles: { effect: 'bubbles' },
  lv110_1_jump: { effect: 'waterDrop' },
  lv110_1_drink: { effect: 'drink' },
  lv110_1_duck: { effect: 'duck' },
  lv110_1_coin: { effect: 'coin' },
  lv110_1_splash: { effect: 'splash' },
  lv110_1_burp: { effect: 'burp' },
  lv110_1_snore: { effect: 'snore' },
};
