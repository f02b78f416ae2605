/*
 * Ties the level's own sound names to voices, a tune and effects. Names such as 300_ef_cloth,
 * which the things also use, are not defined here.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { opening, reasons } from './lines';

export const sounds: Sounds = {
  ...voicesOf(opening, reasons),
  lv509_3_spook: { tune: 'spook' },
  lv509_3_baby: { effect: 'giggle' },
  lv509_3_foam: { effect: 'bubbles' },
  lv509_3_roar: { effect: 'monster' },
  lv509_3_snore: { effect: 'snore' },
  lv509_3_thunder: { effect: 'thunder' },
  lv509_3_wipe: { effect: 'wipe' },
  lv509_3_write: { effect: 'write' },
  lv509_3_out: { effect: 'whooshOut' },
};
