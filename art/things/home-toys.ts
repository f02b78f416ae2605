/** Toys, games and sports things of the home. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, shadow, times } from '../svg';
import { burst, figures, INSIDE, ink, mugshot, PAPER, steam, steel, twinkle } from './home-parts';

const brick = (x: number, y: number, c: Ramp, sign: string, turn = 0): Svg =>
  at(x, y, box(-17, -34, 34, 34, c.dark, 5) + box(-17, -34, 34, 28, c.base, 5) + figures(0, -19, 15, sign, '#ffffff', 3.6), 1, turn);

const racer = ({ a, b }: Brush, wheels: Svg): Svg =>
  path('M-62 -22q0 -16 16 -18l18 -4q12 -20 34 -20 20 0 30 18l16 4q12 4 10 20Z', a.dark) +
  path('M-62 -24q0 -14 16 -16l18 -4q12 -20 34 -20 18 0 28 18l14 4q10 4 8 14Z', a.base) +
  path('M-18 -44q8 -14 22 -14v14ZM10 -58q12 0 18 14H10Z', TONES.sky.light) +
  box(-62, -24, 124, 8, b.base, 3) +
  wheels;
const wheels = [-34, 34].map((x) => dot(x, -14, 14, ink.deep) + dot(x, -14, 6, steel.light)).join('');

const crate = ({ a, b }: Brush, toys: Svg): Svg =>
  toys +
  box(-66, -58, 132, 58, a.dark, 8) +
  box(-66, -58, 112, 52, a.base, 8) +
  box(-70, -64, 140, 12, a.light, 5) +
  at(-4, -26, prop('star', 36)) +
  box(-46, -44, 10, 30, b.base, 4) +
  box(26, -44, 10, 30, b.base, 4);

const horse = ({ a, b }: Brush): Svg =>
  path('M-70 -16q70 34 140 0l4 9q-74 36 -148 0Z', b.dark) +
  line('M-34 -50L-44 -12M30 -50L42 -12', a.dark, 12) +
  path('M-48 -72q30 14 62 0l16 -44q14 -10 26 0l18 22q-4 12 -16 10l-12 -4 -6 34q-6 18 -22 18h-54q-18 -4 -12 -36Z', a.base) +
  path('M-48 -50q30 10 88 -4 -6 18 -22 18h-54q-12 -2 -12 -14Z', a.dark) +
  path('M30 -120q-18 8 -20 50 14 -4 22 -20 6 -14 14 -28Z', b.base) +
  path('M-50 -70q-22 4 -20 36 14 -8 24 -26Z', b.base) +
  dot(50, -104, 4, ink.deep) +
  path('M-22 -72q16 -6 32 0v16h-32Z', TONES.red.base);

const dumbbell = ({ a, b }: Brush, plates: number, art = ''): Svg =>
  box(-50, -31, 100, 12, b.light, 4) +
  box(-50, -24, 100, 5, b.dark, 3) +
  times(plates, (i) =>
    [-1, 1]
      .map((s) => {
        const [x, h] = [s * (34 + i * 15), 50 - i * 10];
        return box(x - 8, -25 - h / 2, 16, h, a.dark, 6) + box(x - 8, -25 - h / 2, 10, h, a.base, 5);
      })
      .join(''),
  ) +
  art;

const pram = ({ a, b }: Brush, inside: Svg): Svg =>
  shadow(120) +
  inside +
  path('M-56 -86H48Q46 -34 0 -34H-10Q-56 -36 -56 -86Z', a.dark) +
  path('M-56 -86H30Q28 -40 -10 -36 -54 -40 -56 -86Z', a.base) +
  path('M-56 -88q0 -52 52 -52v52Z', a.light) +
  line('M-42 -118L-6 -90M-24 -134L-5 -90', a.dark, 4) +
  line('M46 -84L74 -108h14', b.dark, 8) +
  line('M-34 -34L32 -12M28 -36L-34 -12', steel.dark, 7) +
  [-36, 32].map((x) => dot(x, -17, 17, ink.base) + dot(x, -17, 9, b.light)).join('');

const tile = (x: number, y: number, art: Svg, turn = 0): Svg =>
  at(x, y, box(-15, -42, 30, 42, TONES.green.dark, 5) + box(-15, -42, 30, 36, PAPER, 5) + art, 1, turn);
const DOTS = dot(0, -32, 5, TONES.red.base) + dot(0, -18, 5, TONES.blue.base);
const BARS = line('M-6 -34v8M6 -34v8M-6 -18v8M6 -18v8', TONES.green.dark, 4.5);
const RED = line('M0 -36v26M-8 -30h16v10H-8Z', TONES.red.base, 4);

const mill = ({ a, b }: Brush, art: Svg): Svg =>
  shadow(220) +
  path('M-104 -14H76l14 10v4H-104Z', ink.dark) +
  path('M-96 -26H70l20 14H-104Z', a.base) +
  path('M-84 -23H64l12 8H-92Z', ink.base) +
  line('M60 -20L84 -150', b.dark, 11) +
  box(64, -172, 54, 32, a.dark, 7) +
  box(64, -172, 48, 26, a.base, 7) +
  box(71, -166, 26, 13, TONES.mint.light, 3) +
  line('M76 -128H30', b.dark, 9) +
  art;

export const PLAYTHINGS = {
  bricks: piece({
    w: 130,
    h: 120,
    stand: 'floor',
    tones: ['red', 'blue'],
    looks: {
      tower: () =>
        brick(-20, 0, TONES.red, '1') + brick(18, 0, TONES.blue, '2') + brick(0, -34, TONES.yellow, '3', 3) + brick(2, -68, TONES.green, '4', -5),
      fallen: () =>
        brick(-44, 0, TONES.red, '1', -8) +
        brick(-2, 0, TONES.yellow, '3') +
        brick(46, -2, TONES.green, '4', 24) +
        brick(12, -32, TONES.blue, '2', 14),
    },
  }),
  toyCar: piece({
    w: 130,
    h: 68,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      whole: (q) => racer(q, wheels),
      broken: (q) =>
        at(0, 2, racer(q, dot(-34, -14, 14, ink.deep) + dot(-34, -14, 6, steel.light)), 1, 8) +
        dot(62, -10, 14, ink.deep) +
        dot(62, -10, 6, steel.light),
    },
  }),
  toyBox: piece({
    w: 142,
    h: 70,
    stand: 'floor',
    tones: ['teal', 'yellow'],
    looks: {
      full: (q) => crate(q, at(-40, -76, prop('teddy-bear', 62)) + at(4, -76, prop('robot', 52)) + at(42, -70, prop('soccer-ball', 44))),
      empty: (q) => crate(q, path('M-62 -62l6 -12H56l6 12Z', INSIDE)),
      hider: (q) => crate(q, at(-42, -68, prop('soccer-ball', 42)) + mugshot(6, -74, 26) + at(46, -70, prop('yo-yo', 40))),
    },
  }),
  rockingHorse: piece({
    w: 150,
    h: 130,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: { still: (q) => horse(q), rocking: (q) => at(0, 0, horse(q), 1, -12) + line('M-88 -30q-12 14 -6 30M92 -66q12 12 8 30', steel.base, 6) },
  }),
  hulaHoop: piece({
    w: 130,
    h: 130,
    stand: 'floor',
    tones: ['pink', 'yellow'],
    looks: {
      plain: ({ a, b }) =>
        dot(0, -62, 54, 'none', `stroke="${a.dark}" stroke-width="15"`) +
        dot(0, -64, 54, 'none', `stroke="${a.base}" stroke-width="11"`) +
        dot(0, -64, 54, 'none', `stroke="${b.base}" stroke-width="11" stroke-dasharray="24 24"`),
    },
  }),
  skippingRope: piece({
    w: 130,
    h: 90,
    stand: 'floor',
    tones: ['blue', 'red'],
    looks: {
      plain: ({ a, b }) =>
        line('M-42 -40Q-60 6 -16 -4T24 -26 -6 -44 14 -8 44 -42', a.dark, 9) +
        line('M-42 -43Q-60 2 -16 -7T24 -29 -6 -47 14 -11 44 -45', a.light, 3) +
        [-1, 1].map((s) => at(s * 42, -48, box(-9, -38, 18, 42, b.dark, 8) + box(-9, -38, 11, 42, b.base, 7), 1, s * 14)).join(''),
    },
  }),
  dumbbell: piece({
    w: 140,
    h: 64,
    stand: 'floor',
    tones: ['blue', 'grey'],
    looks: {
      light: (q) => dumbbell(q, 1),
      heavy: (q) => dumbbell(q, 3),
      dropped: (q) => line('M-20 2l-24 10M20 2l26 8M0 4v10', ink.base, 5) + dumbbell(q, 3, burst(0, -40, 34, 46, 220, 320, TONES.red.base, 3)),
    },
  }),
  treadmill: piece({
    w: 230,
    h: 174,
    stand: 'floor',
    tones: ['grey', 'ink'],
    looks: {
      still: (q) => mill(q, ''),
      running: (q) => mill(q, line('M-84 -38h-30M-70 -52h-24M-56 -66h-18', steel.base, 6) + line('M-30 -19h36M26 -19h24', steel.base, 4)),
      clothesHorse: (q) =>
        mill(
          q,
          path('M24 -128h34l10 60H16Z', TONES.sky.base) +
            path('M46 -128h12l10 60H50Z', TONES.sky.dark) +
            path('M64 -146q20 -10 52 0l6 44 -16 4 -4 -18 -30 2Z', TONES.pink.base),
        ),
    },
  }),
  paperPlane: piece({
    w: 120,
    h: 70,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      plain: ({ a }) => path('M-58 -58L58 -38L-26 -28Z', PAPER) + path('M-26 -28L58 -38L-4 -4Z', a.dark) + path('M-26 -28L58 -38L-20 -8Z', a.deep),
      flying: ({ a, b }) =>
        at(
          0,
          -8,
          path('M-58 -58L58 -38L-26 -28Z', PAPER) + path('M-26 -28L58 -38L-4 -4Z', a.dark) + path('M-26 -28L58 -38L-20 -8Z', a.deep),
          1,
          -12,
        ) + line('M-70 -14q-20 14 -34 0t-20 10', b.base, 5, 'stroke-dasharray="10 11"'),
    },
  }),
  pram: piece({
    w: 160,
    h: 142,
    stand: 'floor',
    tones: ['sky', 'grey'],
    looks: {
      empty: (q) => pram(q, ''),
      baby: (q) => pram(q, mugshot(14, -106, 25, 'ginger') + dot(14, -93, 7, TONES.pink.dark) + dot(14, -93, 4, TONES.pink.light)),
      shopping: (q) => pram(q, at(14, -102, prop('leafy-green', 48)) + at(34, -98, prop('baguette-bread', 50))),
    },
  }),
  mahjong: piece({
    w: 150,
    h: 60,
    stand: 'floor',
    tones: ['green', 'red'],
    looks: {
      hand: () => [DOTS, BARS, RED, DOTS].map((art, i) => tile(-48 + i * 32, 0, art)).join(''),
      won: () =>
        [RED, RED, RED, DOTS].map((art, i) => tile(-48 + i * 32, 0, art)).join('') +
        twinkle(-58, -58, 12, TONES.yellow.base) +
        twinkle(60, -56, 14, TONES.yellow.base),
      overturned: () =>
        tile(-46, -4, DOTS, -34) + tile(-8, 0, '', 14) + tile(30, -6, BARS, 62) + tile(64, 0, RED, -10) + steam(6, -56, 0.7, TONES.red.base),
    },
  }),
} as const;
