/*
 * Joins the voices of the level's lines with its effects; the answers come in threes for each
 * guest, so they are flattened before voicesOf gets them.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { answerlist, leveltextdata, passes } from './lines';

export const sounds: Sounds = {
  ...voicesOf(leveltextdata, passes, answerlist.flat()),
  '544_1_photo': { effect: 'camera' },
  '544_1_snore': { effect: 'snore' },
  '544_1_djs': { effect: 'gong', pitch: 1.4 },
  '544_1_ad': { effect: 'catHiss' },
  '544_1_ding': { effect: 'bell', pitch: 1.5 },
  '544_1_burp': { effect: 'burp', pitch: 0.9 },
  '544_1_swing': { effect: 'whooshOut' },
};
