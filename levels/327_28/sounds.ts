/*
 * Joins the spoken lines, flattened one level because some entries are lists, with the tune and
 * three effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  '327_28_bgm': { tune: 'suspense' },
  ...voicesOf(Object.values(lines).flat()),
  '327_28_gulp': { effect: 'eat', pitch: 0.6 },
  '327_28_burp': { effect: 'burp', pitch: 0.8 },
  '327_28_rumble': { effect: 'thunder' },
};
