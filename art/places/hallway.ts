/** A corridor at home, along a road that is its carpet. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { at, box, dot, path, type Svg, times } from '../svg';

/** Half road widths to a wall; heights over the floor; distance of the far wall. */
const WALL = 1.42;
const CEILING = 1060;
const RAIL = 250;
export const DEEP = 3.3;
/** Nearer than this it is out of the picture. */
const NEAR = 0.62;

const { mint, teal, white, cream, yellow, red } = TONES;

/** A point of the road by half road widths, distance and height, as a path writes it. */
export type Point = (side: number, far: number, up?: number) => string;

const strip = (point: Point, side: number, low: number, high: number, fill: string): Svg =>
  path(`M${point(side, NEAR, low)}L${point(side, NEAR, high)}L${point(side, DEEP, high)}L${point(side, DEEP, low)}Z`, fill);

const sideWall = (point: Point, side: 1 | -1): Svg => {
  const x = side * WALL;
  return (
    strip(point, x, 0, CEILING, mix(mint.base, mint.light, side < 0 ? 0.35 : 0.6)) +
    strip(point, x, 0, RAIL, mix(teal.light, mint.base, 0.5)) +
    strip(point, x, RAIL, RAIL + 26, white.light) +
    strip(point, x, 0, 44, white.base) +
    strip(point, x, CEILING - 30, CEILING, white.light)
  );
};

/** A bathroom stands open at the far end, full of light. */
const farWall = (point: Point): Svg => {
  const [x = 0, foot = 0] = point(0, DEEP).split(' ').map(Number);
  const unit = 1 / DEEP;
  const half = WALL * 300;
  const tiles = times(5, (i) => box(-178 + i * 72, -560, 4, 560, white.dark)) + times(7, (i) => box(-180, -70 - i * 74, 360, 4, white.dark));
  return at(
    x,
    foot,
    box(-half, -CEILING, 2 * half, CEILING, mix(mint.base, mint.dark, 0.16)) +
      box(-half, -RAIL, 2 * half, RAIL, mix(teal.light, mint.dark, 0.4)) +
      box(-206, -602, 412, 602, white.light, 10) +
      glow(
        box(-180, -576, 360, 576, cream.light) +
          tiles +
          box(-180, -576, 360, 576, yellow.light, 0, 'opacity=".35"') +
          dot(0, -480, 50, white.light) +
          dot(0, -480, 92, white.light, 'opacity=".5"'),
      ),
    unit,
  );
};

/** Woven into the carpet, again and again; it lies between one distance and the next, and grows upwards from (0, 0). */
export const motif: Svg =
  path('M0 0L72 -70L0 -140L-72 -70Z', mix(red.dark, red.deep, 0.6)) + path('M0 -30L41 -70L0 -110L-41 -70Z', mix(red.dark, yellow.dark, 0.5));

/** Ceiling, walls and what lies behind, painted over the ground: only the floor between the walls is left. */
export const hallway = (point: Point): Svg =>
  path(`M${point(-WALL, NEAR, CEILING)}L${point(WALL, NEAR, CEILING)}L${point(WALL, DEEP, CEILING)}L${point(-WALL, DEEP, CEILING)}Z`, white.base) +
  sideWall(point, -1) +
  sideWall(point, 1) +
  farWall(point);
