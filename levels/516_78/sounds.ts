/*
 * Gives each sound name of the level its effect, beginning with the voices of its lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * The spread comes first, so a key below would win over a voice of the same name. The echo is the
 * woof's effect at pitch 1.5.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_78_3: { effect: 'dogAndCat' },
  lv516_78_4: { effect: 'dogOrCat' },
  lv516_78_scrub: { effect: 'bubbles' },
  lv516_78_pop: { effect: 'boing' },
  lv516_78_slip: { effect: 'fall' },
  lv516_78_purr: { effect: 'purr' },
  lv516_78_itch: { effect: 'sweep' },
  lv516_78_squeak: { effect: 'mouse' },
  lv516_78_ring: { effect: 'bell', pitch: 1.5 },
  lv516_78_sneeze: { effect: 'sneeze' },
  lv516_78_woof: { effect: 'dog' },
  lv516_78_echo: { effect: 'dog', pitch: 1.5 },
  lv516_78_yuck: { effect: 'plop' },
  lv516_78_whistle: { effect: 'whistle' },
};
