/*
 * Turns discs, strokes and rounded boxes into closed polygons that run counterclockwise. How many
 * points a round part gets follows from its radius in stepsFor, so that large curves look no more
 * angular than small ones.
 */
import type { Point } from '../geometry';

/** A closed line; y points up. */
export type Outline = readonly Point[];

/** Units that a curve may be off. */
const TOLERANCE = 0.15;
const TURN = Math.PI * 2;

/**
 * A radius of 15 gives acos(0.99), about 0.1415, and so 45 steps. The inner bound keeps a radius
 * of zero from dividing by zero; it still gets 8.
 */
const stepsFor = (radius: number): number => Math.max(8, Math.ceil(TURN / Math.acos(1 - Math.min(0.5, TOLERANCE / Math.max(radius, TOLERANCE)))));

export const ellipse = (x: number, y: number, across: number, up = across): Outline => {
  const steps = stepsFor(Math.max(across, up));
  return Array.from({ length: steps }, (_, i) => ({ x: x + across * Math.cos((i / steps) * TURN), y: y + up * Math.sin((i / steps) * TURN) }));
};

/** Everything that a disc covers on its way. */
export const stroke = (from: Point, to: Point, radius: number): Outline => {
  const steps = Math.ceil(stepsFor(radius) / 2);
  // The half turn round the end point starts here and stops on the left, where the half turn round
  // the beginning goes on. Two equal points give a full circle.
  const right = Math.atan2(to.y - from.y, to.x - from.x) - Math.PI / 2;
  return [to, from].flatMap(({ x, y }, end) =>
    Array.from({ length: steps + 1 }, (_, i) => {
      const angle = right + (end + i / steps) * Math.PI;
      return { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) };
    }),
  );
};

/** By its lower left corner. */
export const rectangle = (x: number, y: number, width: number, height: number, radius = 0): Outline => {
  const r = Math.min(radius, width / 2, height / 2);
  const corners = [
    { x: x + width - r, y: y + height - r },
    { x: x + r, y: y + height - r },
    { x: x + r, y: y + r },
    { x: x + width - r, y: y + r },
  ];
  if (r <= 0) return corners;
  const steps = Math.ceil(stepsFor(r) / 4);
  return corners.flatMap((corner, quarter) =>
    Array.from({ length: steps + 1 }, (_, i) => {
      const angle = ((quarter + i / steps) * TURN) / 4;
      return { x: corner.x + r * Math.cos(angle), y: corner.y + r * Math.sin(angle) };
    }),
  );
};
