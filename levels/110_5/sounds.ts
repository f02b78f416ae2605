/*
 * Gives the level its music and the voices for all lines and chats.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { chats, lines } from './lines';

export const sounds: Sounds = {
  '110_5_bgm': { tune: 'home' },
  ...voicesOf(lines, ...chats),
};
