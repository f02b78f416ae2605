/*
 * Checks the box and polygon tests at their edges, where touching still counts.
 */
import { expect, test } from 'vitest';
import { type Box, circleMeetsPolygon, holds, insidePolygon, meets } from './index';

const box = (x: number, y: number, width = 10, height = 10): Box => ({ x, y, width, height });

test.each([
  ['side by side', box(10, 0), true],
  ['corner to corner', box(-10, -10), true],
  ['a hair apart', box(10.01, 0), false],
  ['one inside the other', box(4, 4, 1, 1), true],
])('boxes %s', (_, other, isSo) => {
  expect([meets(box(0, 0), other), meets(other, box(0, 0))]).toEqual([isSo, isSo]);
});

test('edges are inside a box; a bay of a polygon is outside, but a circle may reach its shore', () => {
  expect([holds(box(0, 0), { x: 10, y: 0 }), holds(box(0, 0), { x: 10.01, y: 0 })]).toEqual([true, false]);
  const bay = [
    [0, 0],
    [30, 0],
    [30, 30],
    [20, 30],
    [20, 10],
    [10, 10],
    [10, 30],
    [0, 30],
  ].map(([x = 0, y = 0]) => ({ x, y }));
  // A ray to the right from (5, 20) crosses the sides at x = 10, 20 and 30, an odd number, so the
  // point is inside; from (15, 20) it crosses only 20 and 30.
  expect([insidePolygon({ x: 5, y: 20 }, bay), insidePolygon({ x: 15, y: 20 }, bay)]).toEqual([true, false]);
  // The nearest shores, at x = 10 and x = 20, are 5 away, so a radius of 5 just touches.
  expect([circleMeetsPolygon({ x: 15, y: 20 }, 5, bay), circleMeetsPolygon({ x: 15, y: 20 }, 4, bay)]).toEqual([true, false]);
});
