/** A desk at night, for somebody who is three fingers high: the road is a sheet of paper, and pencils are trees. */
import { glow } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { at, box, dot, line, path, type Svg, shadow, times } from '../svg';
import type { SidePlan } from './roadsides';

/**
 * Builds the scenery for one road as a plan of data. Pencils, ruler, window and lamp are ready
 * strings, made once on loading and put into `row` or `beyond`; two more things in the row are
 * only named, by `is`. `beyond` is a function and paints its layers back to front: wall, window,
 * book spines, lamp.
 */
const { wood, walnut, white, cream, sky, yellow, ink, violet, red, blue, green, orange, teal, pink } = TONES;

/** Where road and sky meet, as on all roads. */
const FOOT = 406;

/** Both stand on their blunt ends at (0, 0). */
const pencil = (c: Ramp): Svg =>
  shadow(74) +
  box(-22, -34, 44, 34, pink.base, 8) +
  box(-24, -52, 48, 22, white.dark, 4) +
  box(-22, -300, 44, 250, c.base) +
  box(-22, -300, 14, 250, c.light) +
  box(9, -300, 13, 250, c.dark) +
  path('M-22 -300L0 -366L22 -300L11 -290L0 -300L-11 -290Z', wood.light) +
  path('M-8 -342L0 -366L8 -342Z', ink.deep);
/**
 * Fifteen marks, 21 apart; those for 0, 5 and 10 are twice as long.
 */
const ruler: Svg =
  shadow(104) +
  box(-40, -330, 80, 330, yellow.base, 6) +
  box(-40, -330, 20, 330, yellow.light, 6) +
  times(15, (i) => line(`M40 ${-18 - i * 21}h${i % 5 ? -16 : -32}`, walnut.dark, 5));

/**
 * Colour, width and height come from remainders of the index, so the books look uneven but are the
 * same each time. Book 1 gets entry 5 of the colours (teal), a width of 45 and a height of 161.
 * Since books start 41 apart, the next one overlaps it by 4.
 */
const spine = (i: number): Svg => {
  const c = [red, blue, green, orange, violet, teal][(i * 5) % 6] ?? red;
  const [w, h] = [30 + ((i * 7) % 4) * 5, 110 + ((i * 13) % 5) * 17];
  return at(-6 + i * 41, FOOT, box(0, -h, w, h, mix(c.dark, ink.dark, 0.45), 4) + box(5, -h + 18, w - 10, 8, mix(c.light, ink.dark, 0.4)));
};
/** The lamp shines where others have a moon. */
const lamp: Svg =
  line('M712 406V250L628 176', mix(red.dark, ink.dark, 0.3), 17) +
  glow(
    dot(560, 262, 190, yellow.light, 'opacity=".12"') +
      dot(560, 262, 128, yellow.light, 'opacity=".2"') +
      path('M486 256L322 406H770L634 256Z', yellow.light, 'opacity=".16"'),
  ) +
  path('M474 262Q490 168 560 164Q630 168 646 262Z', red.base) +
  path('M474 262Q490 168 560 164Q520 190 508 262Z', red.light) +
  glow(path('M486 262H634Q612 302 560 302Q508 302 486 262Z', cream.light));

/** It is late. */
const pane: Svg =
  box(44, -150, 236, 330, mix(wood.dark, ink.dark, 0.45), 10) +
  glow(
    box(58, -136, 208, 302, mix(ink.dark, ink.base, 0.3), 4) +
      times(12, (i) => dot(76 + ((i * 67) % 176), -116 + ((i * 97) % 260), 2 + (i % 3), yellow.light)) +
      path('M196 -70A44 44 0 1 0 222 8A34 34 0 1 1 196 -70Z', cream.light),
  ) +
  box(156, -140, 12, 310, mix(wood.dark, ink.dark, 0.45)) +
  box(52, 10, 220, 12, mix(wood.dark, ink.dark, 0.45));

export const desk = {
  shade: 'walnut',
  ground: [wood.base, mix(wood.base, wood.dark, 0.3)],
  road: mix(white.light, cream.light, 0.5),
  edge: [yellow.base, ink.base],
  // Eighteen spines are needed: the last starts at 691 and runs past the edge at 720. The wall
  // ends at 410, 4 below the foot line.
  beyond: () => box(0, -260, 720, 670, mix(violet.deep, ink.deep, 0.55)) + pane + times(18, spine) + lamp,
  row: [
    { art: pencil(red), scale: 1.2 },
    { art: ruler, scale: 1 },
    { art: pencil(blue), scale: 1.35 },
    { is: 'bookStack', scale: 2.2 },
    { art: pencil(green), scale: 1.1 },
    { is: 'eraser', scale: 1.9 },
  ],
  // ruled lines, and dashes between the lanes
  motif: box(-300, -4, 600, 8, sky.base) + [-100, 100].map((x) => box(x - 5, -130, 10, 90, sky.dark)).join(''),
} as const satisfies SidePlan;
