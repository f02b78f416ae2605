/*
 * Gives the level's sound names their tune and effects, and merges in the voices derived from its
 * script; entries written after that spread win if names clash.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  lv630_12_bgm: { tune: 'home' },
  ...voicesOf(lines),
  lv630_12_steam: { effect: 'steam' },
  lv630_12_shot: { effect: 'whooshOut' },
  lv630_12_paper: { effect: 'paper' },
  lv630_12_hen: { effect: 'chicken' },
  lv630_12_dog: { effect: 'dog' },
  lv630_12_gulp: { effect: 'drink' },
  lv630_12_door: { effect: 'doorOpen' },
  lv630_12_run: { effect: 'running' },
};
