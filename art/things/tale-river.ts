/** Water, what grows beside it, and what carries people across. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { eyes, mouth } from './tale-faces';
import { both } from './tale-parts';

/**
 * Builds SVG markup as plain strings for water, plants and river craft. Each RIVER entry hands
 * piece a size, a stance, two tone names and a set of looks, and a look turns a Brush into markup,
 * often through a helper with a flag for what differs. Standing things rise from y 0 into negative
 * values, while flat and wall ones lie around the origin. SVG paints in document order, so the
 * order of the joined strings decides what covers what.
 */
const { walnut, sky, wood } = TONES;

/**
 * open scales both radii but leaves the stroke widths 8, 7 and 6 alone: at 0.55 the outer ring is
 * 55 by 16.5 and its stroke is still 8.
 */
const rings = (c: Ramp, open: number): Svg =>
  [1, 0.66, 0.32]
    .map(
      (k, i) =>
        `<ellipse cx="0" cy="0" rx="${100 * k * open}" ry="${30 * k * open}" fill="none" stroke="${i % 2 ? c.base : c.light}" stroke-width="${8 - i}" opacity="${1 - i * 0.12}"/>`,
    )
    .join('');

/**
 * The stalk bends from its foot at x to a tip at x + lean, and the head sits on that same tip,
 * tilted by half the lean. For reed(-38, 120, -14, a) the tip is (-52, -120) and the tilt -7.
 */
const reed = (x: number, h: number, lean: number, c: Ramp): Svg =>
  line(`M${x} 0Q${x + lean * 0.3} ${-h * 0.6} ${x + lean} ${-h}`, c.base, 6) +
  at(x + lean, -h, box(-8, -20, 16, 44, walnut.base, 8) + box(-8, -20, 6, 44, walnut.light, 3) + line('M0 -20v-14', c.base, 4), 1, lean * 0.5);

const blades = (c: Ramp): Svg =>
  path('M-46 0Q-50 -70 -74 -100Q-34 -76 -32 0ZM44 0Q46 -60 76 -92Q62 -40 56 0ZM-8 0Q-14 -60 -26 -96Q4 -60 6 0Z', c.dark);

const toadstool = ({ a, b }: Brush, squash: number): Svg => {
  // Squashing from 0 to 1 lowers the cap's top from -150 to -106 and widens its half width from
  // 100 to 118. The stem's upper end and the spots are measured from top, so they follow, while
  // the foot stays on the ground.
  const [top, w] = [-150 + squash * 44, 100 + squash * 18];
  // The face comes last because in the squashed look the cap's rim hangs to about -14 in the
  // middle and would cover a face at -24.
  return (
    shadow(110) +
    path(`M-26 ${top + 70}H26Q22 -30 38 -4Q0 6 -38 -4Q-22 -30 -26 ${top + 70}Z`, b.dark) +
    path(`M-24 ${top + 70}H10Q8 -30 18 -1Q0 4 -36 -5Q-22 -30 -24 ${top + 70}Z`, b.base) +
    path(`M${-w} ${top + 78}Q${-w} ${top} 0 ${top - 6}Q${w} ${top} ${w} ${top + 78}Q0 ${top + 106} ${-w} ${top + 78}Z`, a.dark) +
    path(
      `M${-w + 4} ${top + 70}Q${-w} ${top} -4 ${top - 2}Q${w - 20} ${top + 2} ${w - 10} ${top + 68}Q0 ${top + 90} ${-w + 4} ${top + 70}Z`,
      a.base,
    ) +
    [
      [-56, 48, 14],
      [-14, 22, 17],
      [34, 50, 15],
      [66, 38, 9],
      [-28, 68, 8],
    ]
      .map(([x = 0, y = 0, r = 0]) => oval(x, top + y, r, r * 0.8, '#ffffff'))
      .join('') +
    at(0, -34 + squash * 10, eyes(squash ? 'glad' : 'calm', 10, 0, 4.6) + mouth(squash ? 'glad' : 'calm', 7, 4))
  );
};

const raft = ({ a, b }: Brush, whole: boolean): Svg => {
  // Rows step by 14 but each log is 15 tall, so neighbours overlap by 1 and leave no gap. The two
  // end discs sit at half the log's height: row 2 starts at -26 and its disc is centred at -18.5.
  const log = (i: number): Svg =>
    path(`M${-100 + i * 5} ${-54 + i * 14}H${80 + i * 5}q10 7.5 0 15H${-100 + i * 5}q-10 -7.5 0 -15Z`, i % 2 ? a.base : a.light) +
    oval(82 + i * 5, -46.5 + i * 14, 7, 8, a.dark) +
    oval(82 + i * 5, -46.5 + i * 14, 3, 4, a.light);
  // Each log keeps its own row offset in the broken look too, so the placements there are shifts
  // from the whole raft, not final positions.
  return (
    oval(0, -4, 122, 24, sky.light, 'opacity=".8"') +
    (whole
      ? times(4, log) + line('M-72 -56L-52 2M50 -56L70 2', b.base, 8)
      : at(-20, 4, log(0) + log(1), 0.95, -6) + at(26, 6, log(2), 0.8, 10) + at(-24, 10, log(3), 0.7, -9) + line('M-74 -52q-16 14 -4 30', b.base, 7))
  );
};

/**
 * Painted from back to front: oars, far hull, inside, seat, then the near side, which hides the
 * foot of whatever is in the boat. The near edge must agree with brim in RIVER: it starts at 92
 * and -74, and its curve with control point -34 sags to -54, which is the dip of 20.
 */
const rowboat = ({ a, b }: Brush, oars: boolean): Svg =>
  oval(0, 2, 118, 20, sky.light, 'opacity=".8"') +
  (oars ? both(88, line('M26 -66L-62 -8', wood.base, 8) + at(-66, -5, oval(0, 0, 21, 9, wood.light), 1, -34)) : '') +
  path('M-92 -74Q-40 -128 0 -132Q40 -128 92 -74Q96 -10 40 4H-40Q-96 -10 -92 -74Z', a.dark) +
  path('M-80 -72Q-36 -116 0 -118Q36 -116 80 -72Q0 -44 -80 -72Z', a.deep) +
  path('M-62 -86Q0 -74 62 -86L72 -76Q0 -60 -72 -76Z', a.light) +
  path('M-92 -74Q0 -34 92 -74Q96 -10 40 4H-40Q-96 -10 -92 -74Z', a.base) +
  path('M-92 -60Q0 -18 93 -60L92 -46Q0 -4 -90 -46Z', b.base) +
  path('M-92 -74Q0 -34 92 -74L92 -66Q0 -25 -92 -66Z', a.light);

export const RIVER = {
  ripples: piece({
    w: 210,
    h: 70,
    stand: 'flat',
    tones: ['sky', 'white'],
    looks: {
      calm: ({ a }) => rings(a, 1),
      small: ({ a }) => rings(a, 0.55),
      splash: ({ a, b }) =>
        rings(a, 1) +
        path('M-62 4Q-72 -50 -50 -62Q-44 -34 -30 -26Q-34 -70 -4 -94Q-4 -60 10 -40Q20 -66 42 -70Q34 -40 62 4Q0 26 -62 4Z', a.dark) +
        path('M-46 4Q-54 -30 -46 -44Q-38 -18 -22 -12Q-22 -50 -8 -74Q-4 -40 12 -18Q24 -42 34 -52Q30 -20 46 4Q0 20 -46 4Z', a.base) +
        path('M-18 6Q-12 -20 -8 -44Q0 -14 16 6Q0 12 -18 6Z', b.light) +
        dot(-64, -78, 7, a.base) +
        dot(58, -86, 8, a.base) +
        dot(24, -100, 5, a.dark),
    },
  }),
  whirlpool: piece({
    w: 230,
    h: 90,
    stand: 'flat',
    tones: ['sky', 'blue'],
    looks: {
      // Each smaller oval is also moved down, by 2, 6 and 10, which makes the rings look like a
      // funnel seen at a slant.
      turning: ({ a, b }) =>
        oval(0, 0, 112, 42, a.dark) +
        oval(0, 2, 96, 34, b.base) +
        oval(2, 6, 60, 21, b.dark) +
        oval(4, 10, 26, 9, b.deep) +
        line('M-96 -6Q-60 -38 10 -34T92 0M-70 12Q-40 34 20 30T76 4M-46 -4Q-20 -20 20 -14T44 8M-24 14Q0 24 24 16', '#ffffff', 5, 'opacity=".8"'),
      calm: ({ a }) => oval(0, 0, 112, 42, a.dark) + oval(0, 2, 98, 34, a.base) + line('M-60 -8h44M12 12h50M-30 20h24', a.light, 5),
    },
  }),
  bubbles: piece({
    w: 120,
    h: 140,
    stand: 'wall',
    tones: ['sky', 'white'],
    looks: {
      // Shine and inner disc are fractions of r, so a bubble of another size needs only a new row.
      // Centres plus radii span -65 to 64, inside the h of 140 around the origin.
      rising: ({ a }) =>
        [
          [-26, 34, 24],
          [24, 4, 30],
          [-20, -34, 16],
          [14, -54, 11],
          [34, 52, 12],
        ]
          .map(
            ([x = 0, y = 0, r = 0]) =>
              dot(x, y, r, a.base, 'opacity=".6"') +
              dot(x, y, r * 0.8, a.light, 'opacity=".8"') +
              oval(x - r * 0.36, y - r * 0.4, r * 0.26, r * 0.18, '#ffffff'),
          )
          .join(''),
    },
  }),
  reeds: piece({
    w: 170,
    h: 180,
    stand: 'floor',
    tones: ['green', 'sky'],
    looks: {
      growing: ({ a, b }) =>
        oval(0, 2, 84, 12, b.base, 'opacity=".7"') + blades(a) + reed(-38, 120, -14, a) + reed(-6, 152, 2, a) + reed(28, 128, 16, a),
      cut: ({ a, b }) =>
        oval(0, 2, 84, 12, b.base, 'opacity=".7"') +
        path('M-40 0L-44 -26L-36 -32L-30 0ZM-8 0L-6 -34L4 -28L4 0ZM28 0L34 -26L42 -22L38 0Z', a.base) +
        oval(-40, -29, 5, 3, a.light) +
        oval(-1, -31, 5, 3, a.light) +
        oval(38, -24, 5, 3, a.light),
      one: ({ a }) => at(0, 0, reed(0, 150, 0, a)),
    },
  }),
  toadstool: piece({
    w: 220,
    h: 160,
    stand: 'floor',
    tones: ['red', 'cream'],
    looks: { tall: (q) => toadstool(q, 0), squashed: (q) => toadstool(q, 1), small: (q) => at(0, 0, toadstool(q, 0), 0.4) },
  }),
  stilts: piece({
    w: 90,
    h: 290,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: {
      pair: ({ a, b }) =>
        both(
          26,
          box(-7, -290, 14, 288, a.base, 6) +
            box(-7, -290, 5, 288, a.light, 2) +
            path('M-7 -112H-34Q-34 -92 -7 -82Z', b.base) +
            path('M-7 -112H-34V-104H-7Z', b.light) +
            box(-9, -270, 18, 40, b.base, 6),
        ),
    },
  }),
  raft: piece({ w: 230, h: 64, stand: 'floor', tones: ['wood', 'sand'], looks: { whole: (q) => raft(q, true), broken: (q) => raft(q, false) } }),
  /** From behind; somebody stands in it 70 above its foot. */
  rowboat: piece({
    w: 270,
    h: 136,
    stand: 'floor',
    tones: ['wood', 'red'],
    brim: { half: 92, y: -74, dip: 20 },
    looks: { drifting: (q) => rowboat(q, false), rowing: (q) => rowboat(q, true) },
  }),
} as const;
