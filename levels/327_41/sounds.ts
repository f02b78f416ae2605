/*
 * Joins the clips of the spoken lines with two pump effects.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = { ...voicesOf(lines), '327_41_pump': { effect: 'boing' }, '327_41_pfft': { effect: 'whooshOut' } };
