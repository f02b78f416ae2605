/*
 * Maps the level's sound names to voices and to effects, some of them at another pitch.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { cries, lines } from './lines';

/**
 * Scene and lines refer to these keys as plain strings, such as '222_err' for a refused drop, so a
 * renamed key has to be changed there, too.
 */
export const sounds: Sounds = {
  ...voicesOf(lines),
  '222_err': { effect: 'carHorn' },
  '222_brake': { effect: 'brake' },
  '222_propeller': { effect: 'engine', pitch: 1.6 },
  '222_thud': { effect: 'fall' },
  '222_rocket': { effect: 'explosion' },
  '222_swing': { effect: 'boing' },
  '222_spade': { effect: 'scissors', pitch: 0.6 },
  '222_camera': { effect: 'camera' },
  '222_sun': { effect: 'sparkle' },
  '222_flat': { effect: 'toot' },
  '222_cough': { effect: 'gasp' },
  '222_hiss': { effect: 'catHiss' },
  '222_meow': { effect: 'cat' },
  '222_ding': { effect: 'bell' },
  ...cries,
};
