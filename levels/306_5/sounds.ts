/*
 * Maps sound names to what is heard: voices made from both scripts, a tune, and one effect for
 * each number from 1 to 10.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { excuses, lines } from './lines';

/**
 * The voices are spread first, so an entry below would win over one of the same name.
 */
export const sounds: Sounds = {
  ...voicesOf(lines, excuses),
  lv306_5_bgm: { tune: 'home' },
  lv306_5_1: { effect: 'snore' },
  lv306_5_2: { effect: 'steam' },
  lv306_5_3: { effect: 'engine' },
  lv306_5_4: { effect: 'fire' },
  lv306_5_5: { effect: 'bubbles' },
  lv306_5_6: { effect: 'pig' },
  lv306_5_7: { effect: 'cloth' },
  lv306_5_8: { effect: 'pop' },
  lv306_5_9: { effect: 'mouse' },
  lv306_5_10: { effect: 'gong' },
};
