/** Washing, from the basket to the line. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, INSIDE, note, steel } from './home-parts';

/**
 * `inside` is painted first, then the wall and the rim. Only what rises above the rim's upper edge
 * at y -54 can be seen, so contents may end carelessly below it.
 */
const tub = ({ a }: Brush, inside: Svg): Svg =>
  inside +
  path('M-74 -46H74L58 -4q-2 4 -8 4H-50q-6 0 -8 -4Z', a.dark) +
  path('M-74 -46H50L36 -4q-2 4 -8 4H-50q-6 0 -8 -4Z', a.base) +
  box(-80, -54, 160, 12, a.light, 6);

/**
 * Spreads `n` bubbles evenly from x -52 to 52, so `n` must be at least 2, or the step divides by
 * zero. With 7 the step is about 17.3; odd bubbles sit 9 higher and the radius cycles through 17,
 * 20 and 23.
 */
const suds = (n: number): Svg =>
  times(n, (i) => dot(-52 + i * (104 / (n - 1)), -58 - (i % 2) * 9, 17 + (i % 3) * 3, '#ffffff')) +
  dot(-20, -64, 6, TONES.sky.light) +
  dot(26, -66, 8, TONES.sky.light);

const basket = ({ a, b }: Brush, clothes: Svg): Svg =>
  clothes +
  path('M-54 -78H54L44 -6q-1 6 -8 6h-72q-7 0 -8 -6Z', a.dark) +
  path('M-54 -78H36L28 -6q-1 6 -8 6h-56q-7 0 -8 -6Z', a.base) +
  times(3, (i) => times(5, (k) => box(-40 + k * 17, -62 + i * 19, 9, 11, a.deep, 4, 'opacity=".55"'))) +
  box(-60, -86, 120, 13, b.light, 6);

/**
 * Takes up to three ramps, painted from back to front; further ones are ignored. A shorter list
 * gives the missing garment an empty colour instead of throwing.
 */
const heap = (cs: readonly Ramp[]): Svg =>
  path('M-50 -80q-4 -26 20 -26 10 -22 32 -10 24 -8 28 14 22 0 20 22Z', cs[0]?.base ?? '') +
  path('M-10 -82q-4 -26 18 -30 22 -2 24 12 18 0 16 18Z', cs[1]?.base ?? '') +
  path('M-46 -82q4 -16 20 -14 14 -2 14 14Z', cs[2]?.base ?? '');

const peg = (x: number, c: Ramp): Svg => box(x - 4, -4, 8, 18, c.dark, 3);

/**
 * The middle point of the curve is a control point, which the line does not touch: with 16 given,
 * it sags only 8 at the centre. `art` follows, so that pegs grip over the line.
 */
const washLine = ({ w }: Brush, art: Svg): Svg => line(`M${-w / 2} 0Q0 16 ${w / 2} 0`, steel.dark, 4) + art;

/**
 * Each row holds the place on the line, the ramp and the outline, drawn around its own hanging
 * point at 0. The mixed rows are inferred as a union of the three types, hence the casts. Wet
 * clothes differ only by two drops below the hem.
 */
const laundry = (wet: boolean): Svg =>
  [
    [-84, TONES.sky, 'M-26 8h52v64h-52Z'],
    [-22, TONES.pink, 'M-16 10h32l16 14 -10 12 -6 -4v44h-32v-44l-6 4 -10 -12Z'],
    [38, TONES.yellow, 'M-18 10h36l6 60h-18l-6 -40 -6 40h-18Z'],
    [88, TONES.white, 'M-14 8h14v34q14 2 14 12h-28Z'],
  ]
    .map(([x, c, d]) =>
      at(
        x as number,
        0,
        path(d as string, (c as Ramp).base) +
          path('M6 12h8v36h-8Z', (c as Ramp).dark, 'opacity=".5"') +
          peg(-10, TONES.wood) +
          peg(12, TONES.wood) +
          (wet ? drop(-8, 96, 5) + drop(10, 112, 4) : ''),
      ),
    )
    .join('');

export const LAUNDRY = {
  laundryBasket: piece({
    w: 122,
    h: 88,
    stand: 'floor',
    tones: ['teal', 'mint'],
    brim: { half: 54, y: -84, dip: 0 },
    looks: {
      empty: (q) => basket(q, path('M-54 -82l6 -10h96l6 10Z', INSIDE)),
      full: (q) => basket(q, heap([TONES.coral, TONES.yellow, TONES.violet])),
      // The note belongs to the clothes, not after the basket: it lies on the heap, and the front
      // still hides whatever hangs below the rim.
      money: (q) => basket(q, heap([TONES.coral, TONES.yellow, TONES.violet]) + note(8, -100, 54, -18)),
    },
  }),
  washTub: piece({
    w: 162,
    h: 58,
    stand: 'floor',
    tones: ['pink', 'white'],
    brim: { half: 74, y: -52, dip: 9 },
    looks: {
      // The oval repeats the numbers of `brim`: half width 74, height -52, dip 9. Change them
      // together.
      empty: (q) => tub(q, oval(0, -52, 74, 9, q.a.deep)),
      water: (q) => tub(q, oval(0, -54, 74, 10, TONES.sky.dark) + oval(-14, -55, 34, 4, TONES.sky.light)),
      suds: (q) => tub(q, suds(7)),
      laundry: (q) =>
        tub(
          q,
          path('M-30 -52q-8 -34 20 -40 30 -6 34 14 20 6 14 26Z', TONES.blue.base) +
            path('M6 -52q4 -26 24 -22 14 4 10 22Z', TONES.blue.dark) +
            suds(7),
        ),
    },
  }),
  washboard: piece({
    w: 84,
    h: 130,
    stand: 'floor',
    tones: ['wood', 'walnut'],
    looks: {
      // Eight ridges, 11 apart, each a light strip of 5 with a dark strip of 3 right below it. The
      // last one starts at y -15.
      plain: ({ a }) =>
        box(-38, -128, 76, 128, a.dark, 10) +
        box(-38, -128, 68, 128, a.base, 10) +
        box(-26, -118, 46, 14, a.deep, 7) +
        times(8, (i) => path(`M-28 ${-92 + i * 11}h50v5q-25 5 -50 0Z`, a.light) + path(`M-28 ${-87 + i * 11}h50v3q-25 5 -50 0Z`, a.dark)),
    },
  }),
  washLine: piece({
    w: 260,
    h: 90,
    stand: 'ceiling',
    tones: ['sky', 'white'],
    looks: {
      dry: (q) => washLine(q, laundry(false)),
      wet: (q) => washLine(q, laundry(true)),
      // These are the first three places used by `laundry`, with a single peg at each.
      bare: (q) => washLine(q, [-84, -22, 38].map((x) => peg(x, TONES.wood)).join('')),
    },
  }),
} as const;
