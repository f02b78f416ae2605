/** What all of it looks like in the end, and who carries it. */

import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, red, blue, grey, ink, yellow, green, cream, mint, teal, sky, walnut, orange } = TONES;

/**
 * The same outline is used three times in burden: as a dark shape, as a light one moved up and
 * left so that a dark rim shows, and as the edge that cuts off stripes and lumps.
 */
const BAG =
  'M-250 -120Q-180 -190 -60 -172Q40 -204 150 -176Q262 -170 280 -90Q306 10 270 110Q240 176 120 164Q0 190 -120 168Q-244 176 -268 100Q-304 0 -250 -120Z';
const lump = (x: number, y: number, r: number): Svg =>
  line(`M${x - r} ${y + r * 0.5}Q${x - r} ${y - r} ${x} ${y - r}Q${x + r} ${y - r} ${x + r} ${y + r * 0.5}`, grey.base, 6, 'opacity=".7"');
/**
 * The lines run past the bag, from x -290 to 298 and from -320 to 320, so they have to be drawn
 * inside the cut. The two sets start with opposite colours.
 */
const stripes: Svg =
  times(15, (i) => line(`M${-290 + i * 42} -220Q${-276 + i * 41} 0 ${-290 + i * 42} 220`, [red.base, blue.base][i % 2] ?? '', 15)) +
  times(9, (i) => line(`M-320 ${-180 + i * 46}Q0 ${-204 + i * 46} 320 ${-180 + i * 46}`, [blue.base, red.base][i % 2] ?? '', 11, 'opacity=".7"'));
/**
 * T mirrors the control point (-60, -8) about (60, -26) to (180, -44), so the two curves join
 * without a kink. Drawn again on top, narrower and dashed, the path becomes the teeth.
 */
const zipAt = 'M-230 -40Q-60 -8 60 -26T262 -44';
/** As big as a cow. */
export const burden = picture(
  pair(line('M-120 -160Q-110 -230 -40 -170', red.dark, 16)) +
    path(BAG, white.deep) +
    cut(BAG, at(-4, -7, path(BAG, white.light)) + stripes + lump(-150, 60, 50) + lump(120, 70, 66) + lump(150, -110, 40)) +
    line(zipAt, ink.dark, 26) +
    line(zipAt, yellow.light, 15, 'stroke-dasharray="8 8"'),
);
/**
 * Z closes it with a straight side at x 30. In the last scene the bag comes after the tuft and
 * hides that side.
 */
const beard = 'M30 -46Q-34 -62 -44 -30Q-74 -38 -72 -12Q-96 -2 -76 14Q-84 38 -54 36Q-48 62 30 50Z';
/** It goes up and down. */
export const tuft = picture(
  path(beard, grey.base) +
    at(2, -4, path(beard, white.light), 0.97) +
    line('M-4 -26Q-34 -28 -46 -16M-6 0Q-40 0 -56 4M-4 26Q-30 30 -42 22', white.dark, 6),
);
/**
 * The cream end, x -46 to -24, goes under the bag: with the pair placed at x 300 it lies at 254 to
 * 276, within the bag's edge at about 290.
 */
const slipper = (y: number): Svg =>
  at(
    0,
    y,
    path('M-40 -30H10Q48 -28 46 0Q48 30 10 30H-40Z', green.deep) +
      path('M-40 -29H6Q40 -24 38 0Q38 16 6 18H-40Z', green.base) +
      box(-46, -29, 22, 56, cream.base, 6),
  );
export const slippers = picture(slipper(-34) + slipper(34));

const coin = (x: number, y: number): Svg =>
  at(x, y, dot(0, 0, 27, yellow.dark) + dot(-1, -2, 24, yellow.base) + write(0, -2, '1', { size: 34, fill: orange.deep }));
/** A green sleeve out of the bag; it offers what it has. */
export const arm = picture(
  oval(58, 0, 22, 56, ink.deep) +
    line('M58 -56Q82 -50 82 0T58 56', yellow.light, 8, 'stroke-dasharray="6 8"') +
    path('M60 -36Q-40 -30 -104 10L-84 62Q-30 24 60 34Z', green.dark) +
    path('M60 -34Q-40 -28 -100 10L-90 38Q-30 6 60 12Z', green.base) +
    at(-106, 42, box(-24, -32, 40, 64, green.deep, 12), 1, 24) +
    path('M-110 20Q-150 20 -176 44Q-190 64 -168 70Q-130 78 -104 58Z', '#ffd0a8') +
    line('M-176 50Q-196 44 -204 30M-172 62Q-192 66 -204 58', '#ffd0a8', 15),
);
export const coins = [picture(coin(0, 0)), picture(coin(0, 0))] as const;

/**
 * The name hides the global window in this module. bus calls it through (x) => window(x), because
 * map would otherwise hand it the index as its width.
 */
const window = (x: number, w = 116): Svg =>
  box(x, -190, w, 116, teal.deep, 18) +
  glow(box(x + 8, -182, w - 16, 100, sky.base, 12) + path(`M${x + 20} -90L${x + 62} -174H${x + 88}L${x + 46} -90Z`, sky.light));
/**
 * From the largest disc to the smallest, since each covers the middle of the one before. 160 + 66
 * = 226 sets its foot on the middle of the bus's shadow.
 */
const wheel = (x: number): Svg => dot(x, 160, 66, ink.deep) + dot(x, 160, 60, ink.dark) + dot(x, 160, 32, grey.base) + dot(x, 160, 12, grey.deep);
/** Older than its driver. (0, 0) is its middle. */
export const bus = picture(
  oval(0, 226, 470, 26, grey.deep, 'opacity=".35"') +
    box(-450, -250, 900, 440, mint.deep, 60) +
    box(-450, -256, 900, 436, cream.base, 60) +
    cut('M-450 -40H450V180H-450Z', box(-450, -300, 900, 476, mix(mint.dark, teal.base, 0.4), 60) + box(-450, -40, 900, 18, cream.light)) +
    [-262, -132, -2, 128, 258].map((x) => window(x)).join('') +
    box(-424, -196, 138, 366, teal.deep, 14) +
    box(-412, -184, 114, 342, walnut.deep, 10) +
    wheel(-180) +
    wheel(270) +
    box(-470, 96, 60, 44, grey.dark, 12) +
    glow(dot(-452, 70, 20, yellow.light)),
);
