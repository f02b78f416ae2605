/** Rice fields in autumn, ripe on both sides of a dusty road. */
import { mix, TONES } from '../palette';
import { at, line, oval, type Svg, times } from '../svg';
import type { SidePlan } from './roadsides';
import { hills, woods } from './sky';

const { yellow, orange, sand, lime, wood } = TONES;

const stalk = (i: number): Svg =>
  line('M0 0Q-4 -60 6 -104', i % 2 ? lime.dark : lime.base, 7) +
  line('M6 -104Q14 -134 40 -118', yellow.dark, 6) +
  times(5, (k) => oval(8 + k * 8, [-116, -126, -128, -123, -113][k] ?? 0, 9, 7, k % 2 ? yellow.base : yellow.light));
/** A piece of a row that is ready to be cut; its foot is at (0, 0). */
const rice: Svg = times(11, (i) => at(-110 + i * 22, (i % 3) * 5, stalk(i), 0.95 + (i % 4) * 0.08, (i % 5) * 4 - 10));

/** Where road and sky meet, as on all roads. */
const FOOT = 406;

export const paddy = {
  shade: 'orange',
  ground: [mix(yellow.base, orange.base, 0.25), mix(yellow.base, yellow.light, 0.45)],
  road: mix(sand.base, wood.light, 0.5),
  edge: [lime.dark, mix(lime.base, yellow.base, 0.35)],
  beyond: () =>
    hills(720, FOOT, 110, 420, mix(orange.base, yellow.base, 0.4), 5) +
    hills(720, FOOT, 54, 260, yellow.dark, 2) +
    woods(720, FOOT, 18, lime.dark, 5),
  row: [
    { art: rice, scale: 1.35 },
    { is: 'haystack', scale: 1.5 },
    { art: rice, scale: 1.35 },
    { is: 'scarecrow', scale: 1.15 },
    { art: rice, scale: 1.35 },
  ],
} as const satisfies SidePlan;
