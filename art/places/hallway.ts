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

/** Colours of a corridor: each pair is for the left and the right wall, or for the upper and the lower half of the far one. */
export interface Paper {
  readonly upper: readonly [string, string];
  readonly far: readonly [string, string];
  readonly lower: string;
  readonly rail: string;
  readonly ceiling: string;
}

const sideWall = (point: Point, side: 1 | -1, { upper, lower, rail }: Paper): Svg => {
  const x = side * WALL;
  return (
    strip(point, x, 0, CEILING, upper[side < 0 ? 0 : 1]) +
    strip(point, x, 0, RAIL, lower) +
    strip(point, x, RAIL, RAIL + 26, rail) +
    strip(point, x, 0, 44, rail) +
    strip(point, x, CEILING - 30, CEILING, rail)
  );
};

/** Ceiling, walls and what lies behind, painted over the ground: only the floor between the walls is left. `end` is what one sees at the far wall, on its foot. */
export const corridor =
  (paper: Paper, end: Svg) =>
  (point: Point): Svg => {
    const [x = 0, foot = 0] = point(0, DEEP).split(' ').map(Number);
    const half = WALL * 300;
    const far = box(-half, -CEILING, 2 * half, CEILING, paper.far[0]) + box(-half, -RAIL, 2 * half, RAIL, paper.far[1]);
    return (
      path(
        `M${point(-WALL, NEAR, CEILING)}L${point(WALL, NEAR, CEILING)}L${point(WALL, DEEP, CEILING)}L${point(-WALL, DEEP, CEILING)}Z`,
        paper.ceiling,
      ) +
      sideWall(point, -1, paper) +
      sideWall(point, 1, paper) +
      at(x, foot, far + end, 1 / DEEP)
    );
  };

const tiles = times(5, (i) => box(-178 + i * 72, -560, 4, 560, white.dark)) + times(7, (i) => box(-180, -70 - i * 74, 360, 4, white.dark));
/** A bathroom stands open at the far end, full of light. */
const bathroom =
  box(-206, -602, 412, 602, white.light, 10) +
  glow(
    box(-180, -576, 360, 576, cream.light) +
      tiles +
      box(-180, -576, 360, 576, yellow.light, 0, 'opacity=".35"') +
      dot(0, -480, 50, white.light) +
      dot(0, -480, 92, white.light, 'opacity=".5"'),
  );

/** Woven into the carpet, again and again; it lies between one distance and the next, and grows upwards from (0, 0). */
export const motif: Svg =
  path('M0 0L72 -70L0 -140L-72 -70Z', mix(red.dark, red.deep, 0.6)) + path('M0 -30L41 -70L0 -110L-41 -70Z', mix(red.dark, yellow.dark, 0.5));

export const hallway = corridor(
  {
    upper: [mix(mint.base, mint.light, 0.35), mix(mint.base, mint.light, 0.6)],
    far: [mix(mint.base, mint.dark, 0.16), mix(teal.light, mint.dark, 0.4)],
    lower: mix(teal.light, mint.base, 0.5),
    rail: white.light,
    ceiling: white.base,
  },
  bathroom,
);
