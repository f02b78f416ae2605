/*
 * Joins the voices of the lines with effects; steps.tsx plays `652_hen` and `652_trip` by these
 * keys.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  '652_5': { effect: 'accepted' },
  '652_err': { effect: 'miss' },
  '652_hen': { effect: 'chicken' },
  '652_trip': { effect: 'fall' },
  '652_applause': { effect: 'applause' },
};
