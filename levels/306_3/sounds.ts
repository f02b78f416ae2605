/*
 * Maps the level's sound names to effects, and adds the voices made from its spoken lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

/**
 * Effects take the numbers 1 to 18, and the witness's clip has 0, so none replaces another. The
 * rooms' covers name 2, 10 and 15 directly; renumber both together.
 */
export const sounds: Sounds = {
  lv306_3_7: { effect: 'thunder' },
  ...voicesOf(lines),
  lv306_3_1: { effect: 'write' },
  lv306_3_2: { effect: 'doorOpen', pitch: 1.3 },
  lv306_3_3: { effect: 'waterDrop' },
  lv306_3_4: { effect: 'cloth' },
  lv306_3_5: { effect: 'sweep', pitch: 1.4 },
  lv306_3_6: { effect: 'snore', pitch: 1.6 },
  lv306_3_8: { effect: 'button' },
  lv306_3_9: { effect: 'wipe' },
  lv306_3_10: { effect: 'chest' },
  lv306_3_11: { effect: 'switch' },
  lv306_3_12: { effect: 'saw', pitch: 1.5 },
  lv306_3_13: { effect: 'doorOpen' },
  lv306_3_14: { effect: 'message' },
  lv306_3_15: { effect: 'curtain' },
  lv306_3_16: { effect: 'chicken' },
  lv306_3_17: { effect: 'bell' },
  lv306_3_18: { effect: 'splash' },
};
