/** The corridor of an office, along a road that is its carpet. It leads to a golden door. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { at, box, clip, dot, pair, path, type Svg, times } from '../svg';
import type { Point } from './hallway';

/** Half road widths to a wall; heights over the floor; distance of the far wall. */
const WALL = 1.42;
/**
 * Must exceed the rise of the road's point function (600, for a foot line of 1000 and a horizon of
 * 400), or the ceiling would sink below the horizon.
 */
const CEILING = 1080;
/**
 * Also the office plan's deep, so verge keeps its row item at 3.1 and drops the one at 3.65,
 * behind the wall.
 */
export const DEEP = 3.3;
/**
 * Nearer than the runner at 1, so that the walls run out past the picture's sides; point divides
 * by distance, so never 0.
 */
const NEAR = 0.62;

const { sky, white, cream, yellow, blue, orange, walnut, grey } = TONES;

const strip = (point: Point, side: number, low: number, high: number, fill: string, from = NEAR, to = DEEP): Svg =>
  path(`M${point(side, from, low)}L${point(side, from, high)}L${point(side, to, high)}L${point(side, to, low)}Z`, fill);

/** Glass above, panels below. */
const sideWall = (point: Point, side: 1 | -1): Svg => {
  // Later strips cover earlier ones: the posts come last, across glass and rails. Their depth is
  // 4% of their distance, so they narrow as they recede.
  const x = side * WALL;
  return (
    strip(point, x, 0, CEILING, mix(cream.light, white.light, side < 0 ? 0.2 : 0.6)) +
    strip(point, x, 330, 800, mix(sky.light, white.light, 0.2)) +
    strip(point, x, 0, 300, mix(blue.light, sky.light, 0.55)) +
    strip(point, x, 300, 330, white.light) +
    strip(point, x, 800, 824, white.light) +
    strip(point, x, 0, 40, blue.base) +
    [0.9, 1.3, 1.9, 2.6].map((far) => strip(point, x, 300, 824, white.light, far, far * 1.04)).join('')
  );
};
/**
 * The last lamp ends at 2.7 * 1.16 = 3.13, just short of the far wall.
 */
const lamps = (point: Point): Svg =>
  [0.9, 1.3, 1.9, 2.7]
    .map((far) =>
      path(
        `M${point(-0.5, far, CEILING)}L${point(0.5, far, CEILING)}L${point(0.5, far * 1.16, CEILING)}L${point(-0.5, far * 1.16, CEILING)}Z`,
        yellow.light,
      ),
    )
    .join('');

const farWall = (point: Point): Svg => {
  // Point writes "x y" as path text, so it is split back into numbers.
  const [x = 0, foot = 0] = point(0, DEEP).split(' ').map(Number);
  // 300 must match HALF in the road: 426 / 3.3 puts the edges at 129 from the middle, where the
  // side walls end.
  const half = WALL * 300;
  return at(
    x,
    foot,
    box(-half, -CEILING, 2 * half, CEILING, mix(walnut.light, orange.light, 0.5)) +
      box(-half, -300, 2 * half, 300, walnut.light) +
      clip(
        box(-half, -CEILING, 2 * half, CEILING, white.light),
        glow(times(12, (i) => at(0, -250, path('M-18 0L-60 -620H60L18 0Z', yellow.light, 'opacity=".3"'), 1, -82 + i * 15))),
      ) +
      box(-170, -500, 340, 500, yellow.deep, 12) +
      box(-150, -480, 300, 480, yellow.base, 8) +
      pair(
        box(14, -450, 118, 190, yellow.dark, 8) +
          box(14, -230, 118, 190, yellow.dark, 8) +
          box(20, -444, 106, 178, yellow.light, 6) +
          box(20, -224, 106, 178, yellow.light, 6),
      ) +
      dot(0, -232, 16, orange.dark),
    1 / DEEP,
  );
};

/** Ceiling, walls and what lies behind, painted over the ground. */
export const officeWalls = (point: Point): Svg =>
  path(
    `M${point(-WALL, NEAR, CEILING)}L${point(WALL, NEAR, CEILING)}L${point(WALL, DEEP, CEILING)}L${point(-WALL, DEEP, CEILING)}Z`,
    mix(white.base, grey.light, 0.3),
  ) +
  lamps(point) +
  sideWall(point, -1) +
  sideWall(point, 1) +
  farWall(point);

/**
 * Having a motif also makes groundOf leave out the white lane lines.
 */
export const tile: Svg = pair(path('M40 -10h90v-70h-90Z', blue.light, 'opacity=".5"'));
