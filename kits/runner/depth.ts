import { onRoad } from 'art/components/spots';
import type { Point } from 'engine';

/** Distance that goes by in a second: a `Road` with this speed keeps pace with what stands on it. */
export const PACE = 0.75;
/** Beside the hero, from the middle of one lane to that of the next. */
export const LANE = 200;

/** Nobody waits for dots at the horizon: in its first moments a thing comes from far away to its place on the road. */
const RUSH = { far: 5, seconds: 0.7 };
/** Here it is below the screen. */
const GONE = 0.34;

/** How far away something is that will be beside the hero in so many seconds; what has gone by has less than 0 left. */
export const distanceOf = (left: number, age: number): number =>
  Math.max(GONE, 1 + PACE * left + RUSH.far * Math.max(0, 1 - age / RUSH.seconds) ** 3);

/** So far up the road it is drawn before the hero: however high he sits, he hides nothing that comes. */
export const isBefore = ({ y }: Point): boolean => y >= -60;

/** What comes is to be read early, on a small phone too: in the distance it is larger than the road around it. */
const EARLY = 0.6;

/** Where it is on the road: `x` is where it passes the hero, `up` its height above the ground. */
export const onLane = (x: number, far: number, up = 0): Point & { readonly scale: number } => {
  const spot = onRoad(x / LANE, far);
  const scale = far > 1 ? spot.scale ** EARLY : spot.scale;
  return { x: spot.x, y: spot.y + up * scale, scale };
};
