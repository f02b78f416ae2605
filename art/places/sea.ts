/** Open sea: lanes between lines of foam. */
import { mix, TONES } from '../palette';
import { box, line, oval, type Svg, times } from '../svg';
import type { SidePlan } from './roadsides';

const { sky, blue, white, teal, orange } = TONES;

/** Where water and sky meet, as on all roads. */
const FOOT = 406;

const foam: Svg = line('M-110 10Q-70 -22 -30 8T50 6T120 -6M-60 40Q-24 14 16 38T90 34', white.light, 12);
const glitter: Svg = line('M-90 -14h60M-10 12h80M-50 40h36M50 -30h40', sky.light, 11);
/**
 * Each of the four is a wide oval with a smaller one 27 to its left, teal for even `i` and orange
 * for odd: `i` 1 gives orange at (10, -34) and (-17, -34). One more needs a number in both lists,
 * or it lands on 0.
 */
const shoal: Svg = times(4, (i) => {
  const [x, y] = [[-60, 10, 70, 20][i] ?? 0, [0, -34, -8, 44][i] ?? 0];
  return (
    oval(x, y, 24, 12, i % 2 ? orange.base : teal.deep, 'opacity=".55"') + oval(x - 27, y, 9, 11, i % 2 ? orange.base : teal.deep, 'opacity=".55"')
  );
});
/** What lies in the water, just below it. */
export const afloat: readonly Svg[] = [foam, glitter, shoal, foam, glitter];

export const sea = {
  shade: 'blue',
  ground: [sky.dark, mix(sky.dark, blue.base, 0.28)],
  road: mix(sky.dark, sky.base, 0.55),
  edge: [white.light, sky.light],
  // The band runs from y 380 to 420, across the meeting line at 406, and its flecks take three
  // heights in turn, 390, 396 and 402.
  beyond: () =>
    box(0, FOOT - 26, 720, 40, mix(sky.dark, sky.base, 0.3)) +
    times(9, (i) => box(20 + i * 83, FOOT - 16 + (i % 3) * 6, 46, 4, white.light, 2, 'opacity=".6"')),
  row: [
    { prop: 'ring-buoy', size: 120 },
    { is: 'dolphin', look: 'runs', scale: 1.25 },
    { prop: 'desert-island', size: 260 },
    { prop: 'sailboat', size: 210 },
    { is: 'dolphin', look: 'runs', scale: 1.1, flip: true },
  ],
} as const satisfies SidePlan;
