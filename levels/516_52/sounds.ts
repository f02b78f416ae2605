/*
 * Table of the level's sounds: a voice for the spoken lines, then the tune and the effects by
 * name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_52_bgm: { tune: 'dance' },
  lv516_52_xs: { effect: 'snore', pitch: 1.9 },
  lv516_52_ha: { effect: 'laughter' },
  lv516_52_click: { effect: 'camera' },
  lv516_52_fall: { effect: 'fall' },
  lv516_52_sneeze: { effect: 'sneeze' },
  lv516_52_bill: { effect: 'paper' },
};
