/** What keeps people in or out. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, flip, line, path, type Svg, shadow, times } from '../svg';
import { padlock, star } from './tale-parts';

/**
 * Draws prison bars, tape, a checkpoint arm, a shutter and a bomb as strings of SVG. Each function
 * joins its shapes in paint order, so a later shape covers an earlier one, and GUARD ties every
 * look name to one call. Floor things are built upwards from y = 0, so their heights are negative;
 * the tape and the shutter are centred on (0, 0).
 */
const { yellow, walnut, red, lime, orange, ink, wood, grey, green } = TONES;

const bars = ({ a, w, h }: Brush, look: 'shut' | 'bent' | 'open'): Svg => {
  const n = Math.round(w / 40);
  // The control point is pushed out by bow * 2 because a quadratic curve reaches only half way to
  // it, so the bar bulges by exactly bow at mid-height.
  const bar = (x: number, bow = 0): Svg =>
    line(`M${x} ${-h + 10}Q${x + bow * 2} ${-h / 2} ${x} -8`, a.dark, 14) +
    line(`M${x - 3} ${-h + 10}Q${x - 3 + bow * 2} ${-h / 2} ${x - 3} -8`, a.light, 5);
  // Centres each bar in its share of the width: at w = 280 there are 7 bars, 40 apart, from -120
  // to 120.
  const x = (i: number): number => -w / 2 + (w / n) * (i + 0.5);
  const frame =
    box(-w / 2 - 10, -h, w + 20, 20, a.deep, 6) +
    box(-w / 2 - 10, -h, w + 20, 7, a.base, 4) +
    box(-w / 2 - 10, -20, w + 20, 20, a.deep, 6) +
    box(-w / 2 - 10, -20, w + 20, 7, a.base, 4);
  // The open look pushes half the bars, rounded down, to the left: with n = 7 three stand 17 apart
  // from -126, and the plate is 67 wide to span them.
  if (look === 'open')
    return (
      shadow(w) +
      times(Math.floor(n / 2), (i) => bar(-w / 2 + 14 + i * 17)) +
      box(-w / 2 - 4, -h / 2 - 10, 17 * Math.floor(n / 2) + 16, 18, a.deep, 4) +
      frame
    );
  const mid = (n - 1) / 2;
  // Bending fades with distance from the middle: for 7 bars the bows are 0, -2, -16, 30, 16, 2, 0.
  // The middle bar counts as right, so the gap opens between the third and the fourth. The frame
  // comes last to cover the bar ends.
  return (
    shadow(w) +
    times(n, (i) => bar(x(i), look === 'bent' ? (i < mid ? -1 : 1) * Math.max(0, 30 - Math.abs(i - mid) * 14) : 0)) +
    (look === 'shut' ? box(-w / 2, -h / 2 - 8, w, 16, a.deep, 4) + at(0, -h / 2 + 2, padlock(yellow), 1.1) : '') +
    frame
  );
};

const tape = ({ a, b, w }: Brush, torn: boolean): Svg => {
  // The stripes lean left towards the foot, so one more than the width needs is drawn to fill the
  // lower right corner; the clip cuts off the excess.
  const strip = (x: number, width: number, turn: number): Svg =>
    at(
      x,
      0,
      clip(
        box(0, -15, width, 30, '#fff'),
        box(0, -15, width, 30, a.base) +
          times(Math.ceil(width / 34) + 1, (i) => path(`M${i * 34 - 10} -15h17l-14 30h-17Z`, b.deep)) +
          box(0, -15, width, 5, a.light, 0, 'opacity=".7"'),
      ),
      1,
      turn,
    );
  // Torn pieces take 0.36 and 0.42 of the width, so they cannot meet. The right one is drawn from
  // its own left end and then flipped, to hang from w / 2.
  return torn ? strip(-w / 2, w * 0.36, 24) + at(w / 2, 0, flip(strip(0, w * 0.42, 30))) : strip(-w / 2, w, 0);
};

const barrier = ({ a, b }: Brush, look: 'down' | 'up' | 'broken'): Svg => {
  // The hinge is at x = 0. One stripe per full 50 units keeps the last stripe at least 14 short of
  // the tip.
  const arm = (long: number): Svg =>
    box(0, -10, long, 22, '#ffffff', 8) +
    times(Math.floor(long / 50), (i) => path(`M${12 + i * 50} -10h24l-10 22h-24Z`, a.base)) +
    dot(long - 8, 1, 9, a.base);
  // The arm is painted before the post, which hides its hinge end. Raised by 74 degrees, the 300
  // long arm reaches about y = -380.
  return at(
    -150,
    0,
    shadow(70) +
      (look === 'broken'
        ? at(0, -92, arm(90) + path('M84 -10l14 8 -12 6 14 8h-20Z', walnut.light)) + at(140, -8, arm(170), 1, 4)
        : at(0, -92, arm(300), 1, look === 'up' ? -74 : 0)) +
      box(-30, -118, 60, 116, b.dark, 10) +
      box(-30, -118, 46, 110, b.base, 10) +
      dot(-6, -92, 14, b.deep) +
      glow(box(-20, -138, 28, 22, look === 'down' ? red.base : look === 'up' ? lime.base : orange.base, 8)),
  );
};

const shutter = ({ a, b, w, h }: Brush, open: number): Svg => {
  // Bottom edge of the shutter. At h = 260 it is 130, 15 or -100 for open 0, 0.5 or 1: 30 units
  // stay down even when fully open, so the handle remains in sight.
  const low = h / 2 - (h - 30) * open;
  // Enough slats to reach up behind the roll: 12, 7 and 1 for those three positions.
  const slats = Math.ceil((low + h / 2 - 8) / 22);
  return (
    box(-w / 2 - 14, -h / 2 - 14, w + 28, h + 28, b.dark, 10) +
    box(-w / 2, -h / 2, w, h, ink.deep, 4) +
    times(slats, (i) => box(-w / 2, low - 38 - i * 22, w, 21, i % 2 ? a.base : a.light, 2) + box(-w / 2, low - 24 - i * 22, w, 6, a.dark)) +
    box(-w / 2, low - 17, w, 17, a.deep, 3) +
    box(-24, low - 13, 48, 8, a.light, 4) +
    // the roll hides the last slat
    box(-w / 2 - 18, -h / 2 - 30, w + 36, 34, b.base, 10) +
    box(-w / 2 - 18, -h / 2 - 30, w + 36, 10, b.light, 5)
  );
};

/** Round as in old cartoons, with a clock that says how long. */
const roundBomb = ({ a, b }: Brush, look: 'lit' | 'out'): Svg =>
  shadow(120) +
  box(-17, -132, 34, 24, a.deep, 6) +
  line('M0 -130Q2 -166 36 -160', wood.light, 8) +
  dot(0, -60, 60, a.deep) +
  dot(-3, -63, 55, a.dark) +
  path('M-46 -70Q-42 -104 -10 -110Q-28 -92 -30 -66Q-42 -60 -46 -70Z', a.light) +
  dot(4, -56, 32, b.dark) +
  dot(3, -58, 30, '#ffffff') +
  times(4, (i) => at(3, -58, box(-2, -26, 4, 7, ink.base, 2), 1, i * 90)) +
  line(look === 'lit' ? 'M3 -76V-58L14 -52' : 'M3 -58L-12 -52M3 -58L14 -50', ink.deep, 5) +
  (look === 'lit'
    ? at(42, -160, glow(star(8, 24, 12, orange.base) + star(8, 14, 7, yellow.light)))
    : line('M40 -160q12 -12 4 -24t4 -20', grey.light, 6) +
      at(52, -100, dot(0, 0, 19, green.dark) + dot(0, -2, 18, green.base) + line('M-8 -3L-2 4L9 -8', '#ffffff', 6)));

export const GUARD = {
  prisonBars: piece({
    w: 280,
    h: 330,
    stand: 'floor',
    tones: ['grey', 'yellow'],
    looks: { shut: (q) => bars(q, 'shut'), bent: (q) => bars(q, 'bent'), open: (q) => bars(q, 'open') },
  }),
  barrierTape: piece({
    w: 420,
    h: 40,
    stand: 'wall',
    tones: ['yellow', 'ink'],
    looks: { whole: (q) => tape(q, false), torn: (q) => tape(q, true) },
  }),
  checkpoint: piece({
    w: 340,
    h: 390,
    stand: 'floor',
    tones: ['red', 'blue'],
    looks: { down: (q) => barrier(q, 'down'), up: (q) => barrier(q, 'up'), broken: (q) => barrier(q, 'broken') },
  }),
  shutter: piece({
    w: 240,
    h: 260,
    stand: 'wall',
    tones: ['grey', 'teal'],
    looks: { down: (q) => shutter(q, 0), half: (q) => shutter(q, 0.5), up: (q) => shutter(q, 1) },
  }),
  roundBomb: piece({
    w: 130,
    h: 180,
    stand: 'floor',
    tones: ['ink', 'red'],
    looks: { lit: (q) => roundBomb(q, 'lit'), out: (q) => roundBomb(q, 'out') },
  }),
} as const;
