/*
 * Joins the voices of all lines with six sounds, whose names have to match those used in
 * controller.ts and scene.tsx.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = {
  ...voicesOf(lines),
  lv77_32_feast: { tune: 'romance' },
  lv77_32_stamp: { effect: 'slap' },
  lv77_32_goose: { effect: 'duck', pitch: 0.7 },
  lv77_32_snore: { effect: 'snore' },
  lv77_32_grab: { effect: 'whooshIn' },
  lv77_32_packet: { effect: 'gift' },
};
