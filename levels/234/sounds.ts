/*
 * Gathers the voices of both line tables, the tune and the bell by name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { gifts, lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines, ...Object.values(gifts)),
  '234_bgm': { tune: 'home' },
  '234_glass': { effect: 'bell', pitch: 1.4 },
};
