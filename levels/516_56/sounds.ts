/*
 * Names the tune and two effects, then adds the voices from lines.ts.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv516_56_bgm: { tune: 'suspense' },
  lv516_56_hiss: { effect: 'smoke' },
  lv516_56_clang: { effect: 'gong', pitch: 2 },
  ...voicesOf(lines),
};
