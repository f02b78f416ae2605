/*
 * Turns a way of points into a ribbon with round corners and ends. Repeated points are dropped
 * first, because the curves and caps divide by the distance between neighbours. Then the corners
 * become curves, the two end points give way to caps, and every point gets its firm and its faded
 * width.
 */
import { distance, type Point } from 'engine';
import type { Layer } from '../patches';
import { type Bend, ribbon } from './ribbon';

const STEPS = 6;
const steps = Array.from({ length: STEPS + 1 }, (_, i) => i / STEPS);

/**
 * A share below 0 goes beyond `a`, which the caps rely on.
 */
const between = (a: Point, b: Point, share: number): Point => ({ x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share });

/** A small curve in place of each corner. */
const rounded = (points: readonly Point[], radius: number): Point[] =>
  points.flatMap((corner, i) => {
    const [before, after] = [points[i - 1], points[i + 1]];
    if (!before || !after) return corner;
    // At most half a side, so that the curves at its two ends cannot overlap: with radius 10, a
    // side of 100 gives up 10 units and a side of 12 gives up 6.
    const from = between(corner, before, Math.min(0.5, radius / distance(corner, before)));
    const to = between(corner, after, Math.min(0.5, radius / distance(corner, after)));
    return steps.map((share) => between(between(from, corner, share), between(corner, to, share), share));
  });

/** Half a disc, from its edge to its middle. */
const cap = (end: Point, next: Point, radius: number): (Point & { half: number })[] => {
  const length = distance(end, next);
  return steps.map((share) => {
    // Begins `radius` beyond the end with no width, and arrives at the end itself with the full
    // `radius`.
    const away = radius * Math.cos((share * Math.PI) / 2);
    return { ...between(end, next, -away / length), half: radius * Math.sin((share * Math.PI) / 2) };
  });
};

/** A line with round corners and ends; its edge fades out over `soft` units. */
export const line = (way: readonly Point[], thickness: number, tint: number, soft: number): Layer | null => {
  const points = way.filter((point, i) => !i || distance(point, way[i - 1] as Point) > 0);
  const [first, second] = points;
  const [last, previous] = [points.at(-1), points.at(-2)];
  if (!first || !second || !last || !previous) return null;
  const half = thickness / 2;
  const middle = rounded(points, thickness)
    .slice(1, -1)
    .map((point) => ({ ...point, half }));
  // The last cap is built from its tip inwards, so it is reversed to run on from the middle.
  const all = [...cap(first, second, half), ...middle, ...cap(last, previous, half).reverse()];
  return ribbon(
    all.map(({ x, y, half }): Bend => ({ x, y, firm: Math.max(0, half - soft / 2), end: half + soft / 2, alpha: 1 })),
    tint,
  );
};
