/** What granny packs first. Each thing is drawn around the middle of the cells that it fills, 146 by 143 each. */

import { TONES } from 'art/palette';
import { at, box, cut, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { teal, pink, yellow, red, cream, white, lime, blue, grey, ink, wood, orange, sky, coral } = TONES;

/**
 * Six petals, one every 60 degrees, each a disc of radius 15 set 19 from the middle, so the flower
 * reaches 34 times size. The leaves come first and the heart last, which covers the inner ends of
 * the petals.
 */
export const peony = (x: number, y: number, size = 1, c = pink): Svg =>
  at(
    x,
    y,
    at(-30, 22, oval(0, 0, 22, 10, lime.dark), 1, -30) +
      at(30, 20, oval(0, 0, 22, 10, lime.base), 1, 28) +
      times(6, (i) => at(0, 0, dot(0, -19, 15, i % 2 ? c.light : c.base), 1, i * 60)) +
      dot(0, 0, 15, c.dark) +
      dot(-1, -2, 11, c.base) +
      dot(0, 0, 6, yellow.base),
    size,
  );
/** Here it folds. */
const crease = (x: number, from: number, to: number): Svg => line(`M${x} ${from}V${to}`, cream.light, 5, 'stroke-dasharray="1 13" opacity=".95"');
/** Sewn on where one should look. */
const label = (x: number, y: number, turn: number): Svg =>
  at(
    x,
    y,
    box(-46, -19, 92, 38, red.deep, 7) + box(-46, -22, 92, 38, cream.light, 7) + write(0, -3, '点两下', { size: 27, fill: red.dark }),
    1,
    turn,
  );
/**
 * The toes point left and the cut ends lie at x 26 on the right. Whoever uses them must draw the
 * blanket afterwards, to cover those ends.
 */
const feet: Svg = [-26, 30]
  .map((y) =>
    at(0, y, path('M26 -19H-14Q-34 -24 -38 -6Q-40 18 -20 19H26Z', red.dark) + path('M26 -17H-14Q-31 -21 -34 -6Q-35 10 -20 11H26Z', red.base)),
  )
  .join('');

/**
 * 430 by 280, just inside three by two cells, 438 by 286. The sides bend in a little, to about 210
 * at half height.
 */
const QUILT = 'M-196 -140H196Q216 -140 215 -118Q206 0 215 118Q216 140 196 139H-196Q-216 140 -215 118Q-206 0 -215 -118Q-216 -140 -196 -140Z';
/**
 * The band and the flowers run over the edge of the quilt, so they are cut to the outline. The
 * slightly smaller light shape leaves the dark one as a rim.
 */
const spread: Svg =
  path(QUILT, teal.dark) +
  at(-2, -5, path(QUILT, teal.base), 0.975) +
  cut(
    QUILT,
    path('M-230 -150H230V-84Q0 -70 -230 -84Z', white.dark) +
      path('M-230 -150H230V-92Q0 -78 -230 -92Z', white.light) +
      peony(-140, -22, 1.25) +
      peony(150, 74, 1.3) +
      peony(146, -36, 0.8, yellow) +
      peony(-136, 92, 0.9, yellow) +
      peony(-10, 112, 0.75) +
      line('M-230 36Q-100 20 -70 44M230 16Q120 4 72 24', teal.dark, 5, 'opacity=".6"'),
  );
/**
 * 280 by 268 fits two by two cells, so folding frees a whole column.
 */
const HALF = 'M-112 -130H120Q142 -130 140 -106V112Q142 138 118 138H-112Q-142 138 -140 112V-102Q-142 -130 -112 -130Z';
/**
 * The strips from y 76 to 138, white, teal and white, are the layers seen from the side.
 */
const folded: Svg =
  path(HALF, teal.deep) +
  at(-1, -4, path(HALF, teal.base), 0.975) +
  cut(
    HALF,
    path('M-150 74H150V150H-150Z', teal.deep) +
      box(-146, 76, 292, 20, white.light, 10) +
      box(-146, 98, 292, 18, teal.base, 9) +
      box(-146, 118, 292, 20, white.base, 10) +
      path('M-150 -140H150V-96Q0 -84 -150 -96Z', white.light) +
      peony(-88, -32, 1.1) +
      peony(98, 34, 1.1) +
      peony(92, -54, 0.7, yellow) +
      peony(-92, 48, 0.7, yellow),
  );
/**
 * The dots run near x -73, where the first of three columns ends; the two columns to the right are
 * the width that is left after folding.
 */
export const quilt = spread + crease(-71, -128, 128) + label(150, -112, 3);
/**
 * Placed at -206, the toes reach x -244 while the quilt ends near -210, so about 34 of them stick
 * out.
 */
export const quiltFull = at(-206, 40, feet) + quilt;
/** Two taps open it again, as long as nothing is in it. */
export const quiltFolded = folded + label(84, -112, 3);
/**
 * Built on folded and not on quiltFolded, so that it carries no label asking for two taps.
 */
export const quiltFoldedFull = at(-134, 30, feet) + folded;

/**
 * About 120 by 260, one cell wide and two high. The slit between the legs ends at y 18.
 */
const TROUSERS = 'M-50 -128H50Q60 -60 60 4Q62 74 52 132H10Q4 60 0 18Q-4 60 -10 132H-52Q-62 74 -60 4Q-60 -60 -50 -128Z';
const peg: Svg = at(34, -128, box(-8, -16, 16, 46, wood.dark, 5) + box(-8, -16, 8, 46, wood.light, 4) + line('M-9 4H9', grey.deep, 5), 1, 8);
const johnsArt: Svg =
  path(TROUSERS, red.dark) +
  at(-2, -2, path(TROUSERS, red.base), 0.95) +
  cut(
    TROUSERS,
    times(7, (i) => line(`M${-48 + i * 16} -110V140`, red.dark, 3, 'opacity=".5"')) +
      box(-70, -130, 140, 24, coral.light, 4) +
      box(-70, 108, 140, 30, coral.light) +
      box(-52, 42, 36, 36, yellow.base, 6) +
      line('M-52 42h36v36h-36Z', orange.deep, 3, 'stroke-dasharray="5 6"'),
  );
/**
 * The dots at y -4 lie close to the border between the two cells, and johnsFolded fits into one.
 * Peg, dots and label come after the cut, as the peg stands out above the waist.
 */
export const johns = johnsArt + peg + line('M-54 -4H54', cream.light, 5, 'stroke-dasharray="1 13"') + label(0, -88, -4);
/** Legs crossed, arms it has none. */
export const johnsFolded =
  box(-64, -60, 128, 126, red.deep, 30) +
  box(-64, -64, 124, 122, red.base, 30) +
  box(-62, -64, 122, 20, coral.light, 10) +
  pair(at(0, 46, path('M-64 -18Q0 -6 40 10L34 28Q-20 24 -64 8Z', red.dark) + path('M-60 -14Q0 -4 36 10L32 22Q-20 18 -60 4Z', red.base))) +
  pair(at(44, 62, box(-12, -13, 26, 24, coral.light, 8), 1, 16));

/**
 * The handle is drawn before the body, which covers both its ends at x 42. It fills one cell by
 * two.
 */
export const thermos =
  pair(at(26, 126, path('M-22 9V-4Q-18 -14 0 -12Q20 -8 22 9Z', ink.deep) + box(-22, 5, 44, 6, white.dark, 3))) +
  line('M42 -66Q70 -66 66 -10Q64 44 42 44', grey.deep, 13) +
  line('M42 -68Q68 -68 64 -12Q62 40 42 42', grey.light, 7) +
  box(-28, -136, 56, 40, grey.dark, 12) +
  box(-28, -136, 40, 36, grey.light, 12) +
  path('M-30 -98H30Q54 -88 54 -64V106Q54 122 38 122H-38Q-54 122 -54 106V-64Q-54 -88 -30 -98Z', blue.dark) +
  path('M-30 -98H18Q38 -88 38 -64V118H-38Q-54 122 -54 106V-64Q-54 -88 -30 -98Z', blue.base) +
  box(-54, -66, 108, 12, grey.light) +
  box(-54, 94, 108, 14, grey.light) +
  peony(2, 60, 0.86) +
  line('M-38 -38V26', sky.light, 8, 'opacity=".6"');
