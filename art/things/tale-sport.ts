/** Sport. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow } from '../svg';
import { both, star } from './tale-parts';

/**
 * Builds SVG markup for sports gear by joining strings, then hands it to piece in SPORT with a
 * size, a stand, tones and a table of looks. A look is a function from a Brush to markup; gear
 * with several states shares one drawing function and passes it a flag or a word. Later fragments
 * paint over earlier ones, so the order of joining decides what hides what. Floor gear grows
 * upward from y 0 into negative y, while the bag hangs down from its hook.
 */
const { orange, yellow, grey, ink } = TONES;

const podium = ({ a, b }: Brush): Svg => {
  // x is the centre of the step and h its height: for h 112 the body runs from y -112 to -2 and
  // the slab tops out at -118.
  const step = (x: number, h: number, w: number, mark: Svg): Svg =>
    box(x - w / 2, -h, w, h - 2, a.dark, 4) +
    box(x - w / 2, -h, w - 16, h - 2, a.base, 4) +
    box(x - w / 2 - 3, -h - 6, w + 6, 13, a.light, 5) +
    at(x, -h / 2 + 4, mark);
  const medal = (c: Ramp): Svg => dot(0, 0, 20, c.dark) + dot(-1, -1, 17, c.base) + star(5, 11, 5, c.light);
  // The middle step comes last, so its body covers the inner ends of the lower side slabs.
  return shadow(320) + step(-104, 76, 100, medal(b)) + step(104, 54, 100, medal(orange)) + step(0, 112, 110, medal(yellow));
};

const barbell = ({ a, b }: Brush, look: 'light' | 'heavy' | 'bent'): Svg => {
  const disc = (x: number, r: number, c: Ramp): Svg => box(x - 9, -r, 18, r * 2, c.dark, 8) + box(x - 9, -r, 8, r * 2, c.base, 4);
  // s is the side, -1 or 1. A full load puts discs at 92, 112 and 132 with radii 52, 44 and 36,
  // the middle one in the second tone.
  const load = (s: number): Svg =>
    look === 'light' ? disc(s * 108, 26, a) : [0, 1, 2].map((i) => disc(s * (92 + i * 20), 52 - i * 8, i % 2 ? b : a)).join('');
  const bar =
    look === 'bent'
      ? line('M-142 4Q0 -96 142 4', grey.dark, 10) + line('M-142 1Q0 -99 142 1', grey.light, 4)
      : box(-146, -5, 292, 10, grey.dark, 5) + box(-146, -5, 292, 4, grey.light, 2);
  // The lift equals the largest disc radius, 26 or 52, so the discs rest on y 0. Change a radius
  // and its lift together.
  return shadow(290) + at(0, look === 'light' ? -26 : -52, bar + load(-1) + load(1));
};

const whistle = ({ a, b }: Brush, blown: boolean): Svg =>
  line('M-18 -34Q-50 -90 10 -84T44 -44', b.base, 6) +
  path('M-50 0C-50 -30 -26 -44 0 -42L66 -40V-10L28 -6C30 28 8 42 -12 42C-36 42 -50 24 -50 0Z', a.dark) +
  path('M-47 -2C-47 -28 -26 -40 0 -38L62 -37V-18L18 -12C22 20 4 36 -14 36C-34 36 -47 20 -47 -2Z', a.base) +
  dot(-14, 4, 17, a.deep) +
  dot(-10, 8, 8, yellow.base) +
  box(14, -42, 18, 11, a.deep, 3) +
  path('M-40 -8Q-36 -28 -16 -33Q-28 -22 -30 -6Z', a.light) +
  (blown ? line('M80 -42l22 -12M84 -26h26M80 -10l22 10', orange.base, 7) : '');

/**
 * At 360 by 300 the two panels are 136.8 wide and 150 high. Fixed margins are subtracted from h,
 * so it must stay above 150 or the panels lose their height.
 */
const scoreBoard = ({ a, b, w, h }: Brush): Svg =>
  shadow(w) +
  both(w * 0.34, box(-8, -90, 16, 88, grey.dark, 5)) +
  box(-w / 2, -h, w, h - 80, a.deep, 18) +
  box(-w / 2, -h - 4, w, h - 82, a.base, 18) +
  box(-w / 2 + 10, -h + 2, w - 20, 8, a.light, 4) +
  [-1, 1].map((s) => box(s * w * 0.24 - w * 0.19, -h + 46, w * 0.38, h - 150, ink.deep, 10)).join('') +
  dot(0, -h / 2 - 46, 6, b.base) +
  dot(0, -h / 2 - 22, 6, b.base) +
  both(w * 0.24, box(-34, -h + 18, 68, 16, b.light, 6));

/**
 * The front rim is painted last, so a pressed mat sags behind it and shows again below.
 */
const trampoline = ({ a, b }: Brush, down: boolean): Svg =>
  shadow(270) +
  both(96, line('M0 -52V-8M-28 -48L-34 -6', grey.dark, 10)) +
  oval(0, -58, 132, 28, a.dark) +
  oval(0, -63, 130, 26, a.base) +
  oval(0, -62, 104, 18, ink.dark) +
  (down
    ? path('M-100 -62Q-50 -56 -26 -18Q0 -4 26 -18Q50 -56 100 -62Q50 -50 0 -48T-100 -62Z', ink.base) +
      path('M-60 -52Q-34 -40 -22 -20Q0 -8 22 -20Q34 -40 60 -52Q0 -40 -60 -52Z', ink.dark)
    : line('M-60 -64H60M-40 -56H40', ink.base, 4)) +
  path('M-132 -62A132 27 0 0 0 132 -62A132 34 0 0 1 -132 -62Z', b.base);

/**
 * The hit bag turns about its hook at (0, 0) and swings right, with the burst on its left side.
 * The ceiling plate stays outside the turned part and keeps level.
 */
const punchBag = ({ a, b }: Brush, hit: boolean): Svg => {
  const bag =
    line('M0 0V34M-26 62L0 34L26 62', grey.dark, 6) +
    box(-40, 58, 80, 190, a.deep, 24) +
    box(-40, 58, 62, 184, a.base, 24) +
    box(-30, 70, 12, 150, a.light, 6) +
    box(-40, 88, 80, 14, b.base) +
    box(-40, 200, 80, 14, b.base);
  return (
    box(-30, -8, 60, 14, grey.deep, 6) +
    (hit ? at(0, 0, bag, 1, -18) + at(16, 150, star(8, 32, 18, orange.base) + star(8, 19, 10, yellow.light)) : bag)
  );
};

export const SPORT = {
  podium: piece({ w: 320, h: 120, stand: 'floor', tones: ['blue', 'grey'], looks: { empty: podium } }),
  barbell: piece({
    w: 300,
    h: 110,
    stand: 'floor',
    tones: ['red', 'ink'],
    looks: { light: (q) => barbell(q, 'light'), heavy: (q) => barbell(q, 'heavy'), bent: (q) => barbell(q, 'bent') },
  }),
  whistle: piece({
    w: 130,
    h: 130,
    stand: 'wall',
    tones: ['red', 'blue'],
    looks: { quiet: (q) => whistle(q, false), blown: (q) => whistle(q, true) },
  }),
  scoreBoard: piece({ w: 360, h: 300, stand: 'floor', tones: ['teal', 'yellow'], looks: { blank: scoreBoard } }),
  trampoline: piece({
    w: 270,
    h: 92,
    stand: 'floor',
    tones: ['blue', 'sky'],
    looks: { still: (q) => trampoline(q, false), pressed: (q) => trampoline(q, true) },
  }),
  punchBag: piece({
    w: 90,
    h: 250,
    stand: 'ceiling',
    tones: ['red', 'yellow'],
    cords: [0],
    looks: { still: (q) => punchBag(q, false), hit: (q) => punchBag(q, true) },
  }),
} as const;
