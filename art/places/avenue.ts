/** A road between palace walls, under the open sky. */
import { mix, TONES } from '../palette';
import { at, box, dot, path, type Svg, times } from '../svg';
import type { Point } from './hallway';

/** Half road widths to a wall. */
const WALL = 1.62;
const NEAR = 0.62;
/** There the walls end before a gate. */
export const DEEP = 8;

const { red, yellow, orange, grey, teal, violet, white } = TONES;

/** What a wall is made of, from its foot up: each stripe to its height over the ground, which is 600 at eye level. */
const STRIPES = [
  [56, grey.dark],
  [84, grey.base],
  [210, mix(red.dark, red.deep, 0.25)],
  [218, yellow.dark],
  [510, mix(red.base, red.dark, 0.35)],
  [518, yellow.dark],
  [568, teal.dark],
  [600, red.deep],
  [622, yellow.light],
  [720, yellow.dark],
  [742, orange.dark],
] as const;

const side = (point: Point, x: number): Svg =>
  STRIPES.map(([high, fill], i) => {
    const low = STRIPES[i - 1]?.[0] ?? 0;
    return path(`M${point(x, NEAR, low)}L${point(x, NEAR, high)}L${point(x, DEEP, high)}L${point(x, DEEP, low)}Z`, fill);
  }).join('');

export const palaceWalls = (point: Point): Svg => side(point, -WALL) + side(point, WALL);

/** Roofs behind roofs; (0, 0) is the middle of the foot. */
const hall = (w: number, h: number, roof: string, wall: string): Svg =>
  box(-w * 0.4, -h * 0.62, w * 0.8, h * 0.62, wall) +
  path(`M${-w / 2} ${-h * 0.56}Q${-w * 0.4} ${-h * 0.6} ${-w * 0.3} ${-h}H${w * 0.3}Q${w * 0.4} ${-h * 0.6} ${w / 2} ${-h * 0.56}Z`, roof) +
  dot(0, -h, h * 0.05, roof);

/** What looks over the walls; `foot` is the horizon. */
export const palaceRoofs = (w: number, foot: number): Svg => {
  const [far, near] = [mix(orange.light, violet.base, 0.45), mix(yellow.dark, violet.dark, 0.35)];
  const wall = mix(red.base, violet.dark, 0.4);
  return (
    times(4, (i) => at(90 + i * ((w - 180) / 3), foot, hall(230, 150 + (i % 2) * 20, far, mix(far, white.light, 0.2)))) +
    [110, w - 110].map((x) => at(x, foot, hall(280, 128, near, wall))).join('')
  );
};
