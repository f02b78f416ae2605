import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv516_78_3: { effect: 'dogAndCat' },
  lv516_78_4: { effect: 'dogOrCat' },
  lv516_78_scrub: { effect: 'bubbles' },
  lv516_78_pop: { effect: 'boing' },
  lv516_78_slip: { effect: 'fall' },
};
