/*
 * Merges two effect sounds over the entries derived from the lines.
 */
import { voicesOf } from 'kits/story/lines';
import type { Sounds } from 'sound';
import { lines } from './lines';

export const sounds: Sounds = { ...voicesOf(lines), '630_13_flash': { effect: 'camera' }, '630_13_door': { effect: 'doorOpen' } };
