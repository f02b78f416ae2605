/** The first day of school, one day late. */

import { picture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { at, box, cut, dot, line, oval, path, times } from 'art/svg';
import { write } from 'art/text';

const { red, wood, white, blue, sky, yellow, grey, orange, cream, sand } = TONES;

/** Its top is at y 0; it was made for one. */
export const desk = picture(
  box(-262, 60, 34, 150, wood.deep, 6) +
    box(228, 60, 34, 150, wood.deep, 6) +
    path('M-272 -26H272L312 26H-312Z', wood.light) +
    box(-312, 24, 624, 54, wood.base, 10) +
    box(-312, 62, 624, 16, wood.dark, 8) +
    [-176, 176].map((x) => at(x, 2, path('M-76 -22H76L92 20H-92Z', white.light) + line('M-58 -8H50M-66 6H30', blue.base, 5))).join(''),
);

/**
 * Clips the night sky, the face and the snow to the glass, so their shapes may run up to or past
 * its edge; the pen and the hand come after the cut and are not clipped. The remainders scatter
 * the 16 flakes the same way each time and keep them inside: for i = 4, x is -108 + 268 % 220 =
 * -60 and y is -118 + 164 % 150 = -104.
 */
const PANE = 'M-120 -130H120V130H-120Z';
/** She collects in person. */
export const visitor = picture(
  box(-140, -150, 280, 300, wood.dark, 14) +
    box(-134, -146, 268, 286, wood.base, 12) +
    cut(
      PANE,
      box(-120, -130, 240, 260, blue.dark) +
        times(16, (i) => dot(-108 + ((i * 67) % 220), -118 + ((i * 41) % 150), 5, sky.light)) +
        at(-14, 6, face('teacher', 'smug', 190)) +
        path('M-120 52Q-70 34 -16 50T120 40V130H-120Z', white.light) +
        path('M-120 78Q-50 66 10 80T120 74V130H-120Z', sky.light),
    ) +
    at(
      84,
      28,
      // The nib is below: with its tip up, it would be a candle.
      at(
        0,
        4,
        box(-9, -104, 18, 118, red.base, 8) +
          box(-9, -78, 18, 8, white.light) +
          line('M13 -98V-56', red.deep, 5) +
          path('M-9 14H9L0 50Z', white.light) +
          path('M-4 34H4L0 50Z', red.dark),
        0.94,
        8,
      ) +
        oval(0, 8, 27, 24, orange.base) +
        oval(-20, 0, 10, 14, orange.base),
    ),
);

/**
 * The grey sheet reaches 8 further down than the cream one and shows as its lower edge. The red
 * head repeats the corner radius of 14, so change both together. The ring is drawn last, over the
 * words, and its ends don't quite meet.
 */
export const yesterday = picture(
  box(-106, -120, 212, 252, grey.base, 14) +
    box(-106, -124, 212, 248, cream.light, 14) +
    path('M-106 -50V-110Q-106 -124 -92 -124H92Q106 -124 106 -110V-50Z', red.base) +
    write(0, -86, '昨天', { size: 54, fill: white.light }) +
    write(0, 34, '开学', { size: 78 }) +
    line('M-84 44C-96 -20 -20 -40 36 -28C104 -14 104 78 30 92C-30 102 -92 84 -82 26', red.base, 11),
);

/** As long as an arm. */
export const needle: Held = {
  art: line('M16 30V-34', grey.light, 3.4) + dot(16, 31, 4, yellow.base),
  size: 66,
  grip: [16, 24],
  turn: 152,
  tool: true,
};
/**
 * Eighteen strips, each 17 high and 17 below the last, so they leave no gap and reach from y 110
 * to 416. (i * 7) % 9 shifts them by 0, 7, 5, 3, 1, 8 and so on, which looks untidy but is the
 * same each time. The ending puts this and the bale at the same point, so 110 is measured from
 * there.
 */
export const tower = picture(
  times(
    18,
    (i) =>
      box(-96 + ((i * 7) % 9), 110 + i * 17, 186, 17, i % 2 ? sand.light : cream.light, 3) +
      box(-96 + ((i * 7) % 9), 122 + i * 17, 186, 5, sand.dark, 2),
  ),
);
