/** Shop things that stand on the counter or go over it: till, scales, price, basket, bag. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { coin, crossMark, figures, INSIDE, ink, looksOf, note, PAPER, scribble, steel, tickMark } from './home-parts';

/**
 * The drawer comes last and lies over the body, whose lower edge at y -40 it overlaps from -42.
 * The nine keys are laid out by i % 3 for the column and the whole part of i / 3 for the row, so i
 * 8 is the bottom right key, at (-6, -56), and takes the second colour. The figures are centred on
 * the display, at (13, -119); move both together.
 */
const till = ({ a, b }: Brush, show: string, drawer: Svg): Svg =>
  box(-18, -134, 62, 30, a.dark, 6) +
  box(-13, -129, 52, 20, ink.deep, 4) +
  glow(figures(13, -119, 12, show, '#8df0c4', 2.8)) +
  box(8, -106, 10, 14, a.deep) +
  path('M-50 -92H50L62 -40H-62Z', a.base) +
  path('M20 -92H50L62 -40H30Z', a.dark) +
  times(9, (i) => box(-40 + (i % 3) * 17, -84 + Math.floor(i / 3) * 14, 13, 10, i === 8 ? b.base : '#ffffff', 3)) +
  box(18, -84, 26, 30, PAPER, 2) +
  scribble(22, -76, 16, 3, 8, steel.base, 2.4) +
  drawer;

/**
 * The handle is painted first, then the goods, then the basket, so goods stand before the handle
 * and sink behind the front. The rim goes on last, from y -68 to -57, and covers the front's upper
 * edge at -62.
 */
const carrier = ({ a, b }: Brush, goods: Svg): Svg =>
  line('M-46 -58q6 -56 46 -56t46 56', b.dark, 8) +
  goods +
  path('M-58 -62H58L48 -4q0 4 -4 4h-88q-4 0 -4 -4Z', a.dark) +
  path('M-58 -62H38L30 -4q0 4 -4 4h-70q-4 0 -4 -4Z', a.base) +
  times(3, (i) => line(`M-52 ${-46 + i * 16}H50`, a.light, 4, 'opacity=".7"')) +
  box(-64, -68, 128, 11, b.base, 5);

/**
 * The art is painted last and is not clipped, so it has to fit the paper, 108 by 52 around (0, 0).
 * The board hangs from the nail at y -64.
 */
const sign = ({ a }: Brush, art: Svg): Svg =>
  line('M-34 -34L0 -64L34 -34', steel.dark, 4) +
  dot(0, -64, 5, steel.deep) +
  box(-62, -34, 124, 74, a.dark, 12) +
  box(-62, -34, 124, 68, a.base, 12) +
  box(-54, -26, 108, 52, PAPER, 8) +
  art;

/**
 * The goods go in before the pan, so whatever reaches below y -68 is hidden by it and seems to
 * rest there. The reading is centred on its window at (-5, -28).
 */
const weigher = ({ a, b }: Brush, show: string, goods: Svg): Svg =>
  goods +
  path('M-66 -68H66l-8 10H-58Z', steel.light) +
  box(-58, -59, 116, 6, steel.dark, 3) +
  box(-8, -56, 16, 10, steel.dark) +
  path('M-50 -48H50L62 -6q0 6 -6 6H-56q-6 0 -6 -6Z', a.dark) +
  path('M-50 -48H34L42 0H-56q-6 0 -6 -6Z', a.base) +
  box(-36, -40, 62, 24, ink.deep, 5) +
  glow(figures(-5, -28, 15, show, '#8df0c4', 3.4)) +
  dot(40, -26, 7, b.base);

/**
 * The goods are painted first and show only above the bag's toothed edge. The heart and its disc
 * share the centre (-14, -40).
 */
const paperBag = ({ a, b }: Brush, goods: Svg): Svg =>
  goods +
  path('M-46 -88l8 6 8 -6 8 6 8 -6 8 6 8 -6 8 6 8 -6 8 6 8 -6 8 6V0h-96V-88Z', a.dark) +
  path('M-46 -86l8 6 8 -6 8 6 8 -6 8 6 8 -6 8 6V0h-64Z', a.base) +
  dot(-14, -40, 16, b.base) +
  at(-14, -40, prop('red-heart', 16));

/**
 * The price card's looks come from a table of texts, all drawn by one function. A text of more
 * than three characters gets the smaller figures: '¥999' has four and is set at 21, while '¥99'
 * has three and is set at 28. A longer text gets no further reduction.
 */
export const SHOP = {
  cashRegister: piece({
    w: 130,
    h: 136,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      shut: (q) => till(q, '0', box(-66, -42, 132, 42, q.a.dark, 8) + box(-66, -42, 132, 36, q.a.base, 8) + box(-16, -28, 32, 9, q.b.base, 4)),
      // Painted from back to front: the case, the dark tray, the money, then the drawer's front.
      // That front is 148 wide against the case's 132 and sits lower, so it looks pulled out, and
      // it covers any money below y -22.
      open: (q) =>
        till(
          q,
          '¥88',
          box(-66, -42, 132, 34, q.a.dark, 8) +
            path('M-60 -40H60L72 -18H-72Z', INSIDE) +
            note(-40, -30, 38) +
            note(0, -30, 38) +
            coin(34, -30, 8) +
            coin(48, -27, 8) +
            box(-74, -22, 148, 26, q.a.base, 6) +
            box(-16, -13, 32, 9, q.b.base, 4),
        ),
      // The same drawer as in open, with two dividers in place of the money. They end at y -20, 2
      // units behind the front.
      empty: (q) =>
        till(
          q,
          '?!',
          box(-66, -42, 132, 34, q.a.dark, 8) +
            path('M-60 -40H60L72 -18H-72Z', INSIDE) +
            line('M-24 -38V-20M20 -38V-20', q.a.deep, 4) +
            box(-74, -22, 148, 26, q.a.base, 6) +
            box(-16, -13, 32, 9, q.b.base, 4),
        ),
    },
  }),
  shoppingBasket: piece({
    w: 132,
    h: 116,
    stand: 'floor',
    tones: ['red', 'ink'],
    looks: {
      // The opening reaches up to y -72, so a strip of 4 shows above the rim.
      empty: (q) => carrier(q, path('M-56 -62l6 -10H50l6 10Z', INSIDE)),
      full: (q) => carrier(q, at(-34, -82, prop('leafy-green', 48)) + at(0, -88, prop('baguette-bread', 54)) + at(32, -80, prop('canned-food', 42))),
      // The upper two rolls are placed at x -16 and 16, midway between the lower three at -32, 0
      // and 32, and are painted over them.
      bargains: (q) =>
        carrier(
          q,
          times(3, (i) => at(-32 + i * 32, -84, prop('roll-of-paper', 46))) + times(2, (i) => at(-16 + i * 32, -108, prop('roll-of-paper', 46))),
        ),
    },
  }),
  /** Figures only, so that it can be read without a font. */
  priceCard: piece({
    w: 116,
    h: 96,
    stand: 'floor',
    tones: ['yellow', 'red'],
    looks: looksOf(
      { dear: '¥999', fair: '¥99', cheap: '¥9', blank: '' },
      ({ a, b }, price) =>
        path('M-40 0l12 -24h56L40 0Z', steel.dark) +
        path(
          'M0 -100l14 12 18 -6 6 18 20 4 -2 20 14 14 -14 14 2 20H-58l2 -20 -14 -14 14 -14 -2 -20 20 -4 6 -18 18 6Z',
          b.base,
          'transform="translate(0 -4) scale(.96 .84)"',
        ) +
        path(
          'M0 -94l12 10 16 -5 5 15 18 4 -2 18 12 12 -12 12 2 16H-51l2 -16 -12 -12 12 -12 -2 -18 18 -4 5 -15 16 5Z',
          a.light,
          'transform="translate(0 -6) scale(.94 .82)"',
        ) +
        figures(0, -40, price.length > 3 ? 21 : 28, price, b.dark, 5.4),
    ),
  }),
  /** Tick and cross instead of words. */
  shopSign: piece({
    w: 130,
    h: 110,
    stand: 'wall',
    tones: ['green', 'red'],
    looks: {
      open: (q) => sign(q, tickMark(0, 0, 36, q.a.dark, 9)),
      // The spread copies the brush and replaces only the first ramp, so this look is red whatever
      // tone was chosen. The cross takes its red from TONES because q.a is still the chosen one.
      closed: (q) => sign({ ...q, a: TONES.red }, crossMark(0, 0, 28, TONES.red.dark, 9)),
      lunch: (q) => sign({ ...q, a: TONES.orange }, at(0, 0, prop('steaming-bowl', 46))),
      blank: (q) => sign({ ...q, a: TONES.wood }, ''),
    },
  }),
  shopScales: piece({
    w: 134,
    h: 72,
    stand: 'floor',
    tones: ['blue', 'yellow'],
    looks: {
      empty: (q) => weigher(q, '0', ''),
      melon: (q) => weigher(q, '5', at(0, -92, prop('melon', 62))),
      rigged: (q) =>
        weigher(
          q,
          '9',
          at(-12, -86, prop('red-apple', 44)) +
            line('M46 -62v10', steel.deep, 5) +
            path('M36 -54h20l8 34H28Z', ink.dark) +
            path('M36 -54h12l4 34H28Z', ink.base) +
            figures(45, -34, 12, '4', '#ffffff', 2.6),
        ),
    },
  }),
  carrierBag: piece({
    w: 104,
    h: 96,
    stand: 'floor',
    tones: ['sand', 'white'],
    looks: {
      empty: (q) => paperBag(q, path('M-44 -86l6 -8h76l6 8Z', INSIDE)),
      full: (q) => paperBag(q, at(-24, -100, prop('baguette-bread', 56)) + at(8, -100, prop('leafy-green', 46)) + at(30, -96, prop('red-apple', 36))),
      // The hole and the fallen fruit are added after the finished bag. Passed as goods they would
      // be painted first and the bag would cover them.
      torn: (q) =>
        paperBag(q, at(-24, -100, prop('baguette-bread', 56))) +
        path('M-4 -24l14 6 8 -8 8 12 14 2V0H-8l4 -10 -8 -6Z', INSIDE) +
        at(30, -8, prop('red-apple', 34)) +
        at(58, -8, prop('lemon', 32)),
    },
  }),
} as const;
