/*
 * Joins the voices of the lines with the effects that asides and controller call by name.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv316_21_ghost: { effect: 'ghost' },
  lv316_21_cloth: { effect: 'cloth' },
  lv316_21_duck: { effect: 'duck' },
  lv316_21_puff: { effect: 'smoke' },
  lv316_21_sneeze: { effect: 'sneeze' },
  lv316_21_run: { effect: 'running' },
};
