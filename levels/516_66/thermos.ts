import type { Held } from 'art/figure/types';
import { TONES } from 'art/palette';
import { box, dot, line } from 'art/svg';

const { red, grey, white, yellow } = TONES;

/** As long as his arm, with red berries in it, against everything. */
export const thermos: Held = {
  art:
    line('M13 3q-2.4 -3 0 -5.4M18.6 3q2.4 -3 0 -5.4', white.light, 1.3) +
    box(11, 4, 10, 27, red.dark, 2) +
    box(11, 4, 6.6, 27, red.base, 2) +
    box(10.4, 4, 11.2, 4.4, grey.light, 1.2) +
    box(11, 13, 10, 8, white.light) +
    dot(14, 17, 1.4, red.base) +
    dot(18, 16, 1.4, red.base) +
    dot(16.4, 19, 1.1, yellow.dark),
  size: 116,
  grip: [16, 26],
};
