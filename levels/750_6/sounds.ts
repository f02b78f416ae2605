/*
 * Joins the voices made from the lines with one tearing effect.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = { ...voicesOf(lines), lv750_6_tear: { effect: 'tear' } };
