/*
 * A look for any figure: whiskers, and a pair of round ears sewn to the fringe, each of three
 * discs, the largest first.
 */
import { TONES } from 'art/palette';
import { dot, pair } from 'art/svg';

const { grey, pink } = TONES;

/** Makes a mouse of anybody. */
export const mouse = {
  extras: ['whiskers'],
  sewn: [{ bone: 'fringe', art: pair(dot(50, -104, 36, grey.dark) + dot(50, -104, 31, grey.base) + dot(50, -102, 20, pink.base)), isHigh: true }],
} as const;
