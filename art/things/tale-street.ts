/** What stands on a street. Signs are blank where the game writes. */
import { glow } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both } from './tale-parts';

/**
 * Draws street furniture as SVG strings and offers it in STREET, one piece per object with its
 * size, stand, tones and looks. Small drawing functions take a Brush plus a flag or a word for the
 * state, and the looks table binds that second argument. Joining order is painting order, which is
 * how lids, awnings and sign heads come to cover the parts behind them. Floor objects rise from y
 * 0 into negative y, flat ones are centred on (0, 0), and the swing's seat hangs down from its own
 * origin so that it can be placed under the frame.
 */
const { grey, red, yellow, ink, green, sky, walnut, wood, orange, lime, sand } = TONES;

const pole = (h: number, c: Ramp = grey): Svg => box(-7, -h, 14, h - 2, c.dark, 6) + box(-7, -h, 6, h - 2, c.base, 3);

/**
 * Order is top to bottom on the housing, and the names double as keys into TONES.
 */
const LAMPS = ['red', 'yellow', 'green'] as const;

/**
 * An empty lit matches no name, so the three lamps stay dull. The housing is painted after the
 * pole and hides its top, which ends at -230.
 */
const trafficLight = ({ a, b }: Brush, lit: (typeof LAMPS)[number] | ''): Svg =>
  shadow(70) +
  pole(230, b) +
  box(-24, -14, 48, 13, b.deep, 6) +
  box(-38, -356, 76, 184, a.deep, 22) +
  box(-38, -356, 66, 178, a.dark, 20) +
  LAMPS.map((name, i) => {
    // Lamp centres fall at -324, -267 and -210; the visor path is built from the same y and moves
    // along.
    const [c, y] = [TONES[name], -324 + i * 57];
    return (
      path(`M-30 ${y - 2}Q-28 ${y - 30} -2 ${y - 30}T26 ${y - 2}Z`, a.deep) +
      (name === lit
        ? glow(dot(-3, y, 34, c.light, 'opacity=".35"') + dot(-3, y, 23, c.base) + oval(-10, y - 8, 8, 5, c.light))
        : dot(-3, y, 23, mix(c.deep, a.deep, 0.55)))
    );
  }).join('');

/**
 * These heads are built once, when the module loads, in fixed colours, so a sign's tones reach its
 * pole but not its head. Each already sits at its height above the foot and reaches below -190,
 * where the pole ends, so it must be painted after the pole.
 */
const signs = {
  danger: at(
    0,
    -216,
    path('M-8 -58Q0 -68 8 -58L56 26Q60 38 46 40H-46Q-60 38 -56 26Z', red.base) +
      path('M0 -40L38 26H-38Z', yellow.light) +
      path('M-6 -20H6L4 6H-4Z', ink.deep) +
      dot(0, 15, 5, ink.deep),
  ),
  go: at(0, -214, dot(0, 0, 50, TONES.blue.dark) + dot(-2, -2, 46, TONES.blue.base) + path('M-26 -8H4V-26L30 0L4 26V8H-26Z', '#ffffff')),
  blank: at(0, -214, dot(0, 0, 50, red.dark) + dot(-1, -1, 48, red.base) + dot(0, 0, 35, '#ffffff')),
  board: at(
    0,
    -210,
    box(-92, -46, 184, 88, green.deep, 14) +
      box(-92, -48, 184, 86, green.dark, 14) +
      `<rect x="-84" y="-40" width="168" height="70" rx="9" fill="none" stroke="#fff" stroke-width="4"/>`,
  ),
};

/**
 * The water goes first, so that the side caps cover the ends of the jets at x 30. Its pools reach
 * x 108 on both sides, well beyond the body.
 */
const hydrant = ({ a, b }: Brush, open: boolean): Svg =>
  (open
    ? path('M-30 -76Q-64 -130 -86 -12H-60Q-58 -70 -30 -64ZM30 -76Q64 -130 86 -12H60Q58 -70 30 -64Z', sky.base) +
      path('M-30 -74Q-60 -118 -78 -12H-70Q-62 -86 -30 -68ZM30 -74Q60 -118 78 -12H70Q62 -86 30 -68Z', '#ffffff', 'opacity=".7"') +
      oval(-74, -4, 34, 9, sky.base) +
      oval(74, -4, 34, 9, sky.base)
    : '') +
  shadow(80) +
  box(-32, -15, 64, 14, a.deep, 5) +
  box(-24, -94, 48, 82, a.dark, 8) +
  box(-24, -94, 36, 82, a.base, 8) +
  path('M-27 -92Q-26 -124 0 -126Q26 -124 27 -92Z', a.base) +
  path('M-20 -96Q-18 -116 -2 -119Q-8 -108 -8 -96Z', a.light) +
  box(-30, -96, 60, 10, a.dark, 5) +
  box(-7, -136, 14, 13, b.dark, 3) +
  both(29, box(-9, -82, 16, 22, b.dark, 4)) +
  dot(-2, -62, 13, b.dark) +
  dot(-2, -62, 8, b.base);

const bin = ({ a }: Brush, look: 'closed' | 'open' | 'full' | 'eyes'): Svg => {
  // Drawn around the middle of its own rim, so that one lid can sit on the bin, tilt above it or
  // lean beside it.
  const lid =
    path('M-50 0Q-46 -18 0 -20Q46 -18 50 0Q0 10 -50 0Z', a.base) +
    path('M-42 -3Q-36 -14 0 -16Q-22 -8 -42 -3Z', a.light) +
    line('M-12 -17Q0 -32 12 -17', a.dark, 7);
  // Painted from back to front: rubbish, dark opening, eyes, front wall, lid. The opening covers
  // the flat underside of the rubbish at -110. The eyes span about -121 to -105, which fits the
  // gap between the raised lid and the front edge, so moving the lid means checking them. A full
  // bin gets no lid.
  return (
    shadow(104) +
    (look === 'full'
      ? path('M-40 -110Q-44 -142 -14 -140Q-4 -160 18 -146Q44 -148 40 -110Z', ink.base) +
        path('M-32 -112Q-34 -134 -12 -132Q-4 -122 -8 -110Z', ink.light) +
        at(26, -132, path('M-8 18L-2 -16L14 -14L16 16Z', red.base) + box(-5, -20, 18, 8, '#ffffff', 3), 1, 18) +
        path('M-4 -146q18 -16 30 2l-10 6q-8 -10 -14 0Z', yellow.base)
      : '') +
    (look === 'closed' ? '' : oval(0, -110, 44, 11, a.deep)) +
    (look === 'eyes' ? both(14, dot(0, -113, 8, '#ffffff') + dot(1, -112, 4, ink.deep)) : '') +
    path('M-44 -108Q0 -96 44 -108L36 -5Q0 4 -36 -5Z', a.dark) +
    path('M-44 -108Q-12 -100 14 -101L12 0Q-20 0 -36 -5Z', a.base) +
    line('M-26 -90L-21 -16M-4 -88V-12M19 -89L16 -14', a.deep, 5, 'opacity=".5"') +
    (look === 'closed' ? at(0, -108, lid) : look === 'open' ? at(64, -12, lid, 0.96, 76) : look === 'eyes' ? at(2, -126, lid, 1, -4) : '')
  );
};

const manhole = ({ a, b }: Brush, open: boolean): Svg => {
  // The deepest oval lies 5 lower than the others and gives the lid its thickness.
  const lid = (y: number): Svg =>
    oval(0, y + 5, 62, 19, a.deep) +
    oval(0, y, 62, 19, a.dark) +
    oval(0, y - 1, 52, 14, a.base) +
    line(`M-34 ${y}H34M-26 ${y - 7}H26M-26 ${y + 6}H26`, a.dark, 4);
  // When open, the arc along the back edge shows the far wall of the hole, and the same lid lies
  // to the right, over part of the rim.
  return (
    oval(0, 0, 76, 26, b.dark) +
    oval(0, 0, 66, 21, open ? ink.deep : a.deep) +
    (open ? path('M-66 0A66 21 0 0 1 66 0Q60 -4 0 -8Q-60 -4 -66 0Z', walnut.dark) + at(98, 12, lid(0), 1, 6) : lid(-2))
  );
};

/**
 * Even indexes take the second colour. Seven awning strips therefore begin and end in a.base,
 * while six counter panels begin in a.dark and end in a.base.
 */
const stripes = (n: number, [c, d]: readonly [string, string], draw: (i: number, colour: string) => Svg): Svg =>
  times(n, (i) => draw(i, i % 2 ? c : d));

/**
 * Goods or shutter come before the counter and awning, which overlap them. The strips add up to
 * the widths they cover: 7 of 36 span -126 to 126, and 6 of 38 span -114 to 114. The four fruit
 * positions pair by index with four tones, so a new position needs a new tone.
 */
const stall = ({ a, b }: Brush, open: boolean): Svg =>
  shadow(270) +
  [-104, 104].map((x) => box(x - 6, -236, 12, 232, wood.dark, 4)).join('') +
  (open
    ? box(-104, -196, 208, 100, mix(walnut.dark, ink.deep, 0.3)) +
      box(-92, -160, 184, 8, wood.base, 3) +
      [-66, -22, 22, 66]
        .map((x, i) => dot(x, -174, 14, [orange, red, lime, yellow][i]?.base ?? '') + dot(x - 4, -178, 4, '#ffffff', 'opacity=".6"'))
        .join('') +
      line('M-60 -98q-10 -16 2 -28t0 -24M54 -98q-10 -16 2 -28t0 -24', '#ffffff', 6, 'opacity=".5"')
    : box(-104, -196, 208, 104, sand.dark) +
      times(5, (i) => box(-104, -192 + i * 21, 208, 5, sand.deep, 2, 'opacity=".6"')) +
      box(-20, -110, 40, 9, grey.dark, 4)) +
  box(-120, -96, 240, 92, a.dark, 8) +
  box(-120, -96, 240, 14, wood.light, 5) +
  stripes(6, [a.base, a.dark], (i, c) => box(-114 + i * 38, -80, 38, 72, c)) +
  stripes(7, [b.light, a.base], (i, c) => path(`M${-126 + i * 36} -250h36v46q-18 22 -36 0Z`, c)) +
  box(-130, -262, 260, 18, a.dark, 8);

/**
 * Ropes run down from y 0 to the seat at about 180. When broken, the right rope stops at 84 and
 * the seat dangles from the left one, turned 58 degrees.
 */
const swingSeat = ({ a, b }: Brush, broken = false): Svg =>
  line('M-34 0L-30 186', a.dark, 6) +
  (broken
    ? line('M34 0L38 84', a.dark, 6) + at(-20, 192, box(-12, -4, 88, 14, b.dark, 6) + box(-12, -6, 88, 10, b.base, 5), 1, 58)
    : line('M34 0L30 186', a.dark, 6) + box(-44, 180, 88, 14, b.dark, 6) + box(-44, 178, 88, 10, b.base, 5));

/**
 * The beam is painted last to hide the leg tops at -270. The seat is left out, so that a frame can
 * be shown with a separately moving seat.
 */
const swingFrame = ({ a }: Brush): Svg =>
  shadow(300) +
  both(112, line('M0 -270L-34 -6M0 -270L34 -6', a.dark, 15) + line('M0 -270L-34 -6', a.base, 13) + line('M-16 -120H16', a.dark, 9)) +
  box(-128, -284, 256, 20, a.base, 10) +
  box(-128, -284, 256, 7, a.light, 4);

/**
 * The whole swing gives its seat a grey first tone, so the ropes stay grey whatever colour the
 * frame has; the second tone passes through to the board.
 */
export const STREET = {
  trafficLight: piece({
    w: 80,
    h: 360,
    stand: 'floor',
    tones: ['ink', 'grey'],
    looks: {
      red: (q) => trafficLight(q, 'red'),
      yellow: (q) => trafficLight(q, 'yellow'),
      green: (q) => trafficLight(q, 'green'),
      off: (q) => trafficLight(q, ''),
    },
  }),
  roadSign: piece({
    w: 190,
    h: 280,
    stand: 'floor',
    tones: ['grey', 'red'],
    looks: {
      danger: ({ a }) => shadow(60) + pole(190, a) + signs.danger,
      go: ({ a }) => shadow(60) + pole(190, a) + signs.go,
      blank: ({ a }) => shadow(60) + pole(190, a) + signs.blank,
      board: ({ a }) => shadow(60) + pole(190, a) + signs.board,
      // The sign head already carries its own shift of -216, so the outer turn swings it in a wide
      // arc. Turned 50 degrees and moved by (-96, -36), its centre lands near (70, -175) and its
      // lower edge meets the pole's end at (44, -150).
      bent: ({ a }) =>
        shadow(90) + line('M0 -6V-90Q4 -120 44 -150', a.dark, 14) + line('M-3 -6V-90Q1 -120 41 -150', a.base, 6) + at(-96, -36, signs.danger, 1, 50),
    },
  }),
  zebra: piece({
    w: 420,
    h: 130,
    stand: 'flat',
    tones: ['white', 'grey'],
    looks: {
      // Bars lean away from the middle one, index 3, by 6 units per step, and widen from 34 to 40
      // towards the viewer. Their spacing is fixed at 60, which fills a w of 420; another w would
      // shift the row without stretching it.
      fresh: ({ a, w, h }) => times(7, (i) => path(`M${-w / 2 + 20 + i * 60} ${-h / 2}h34l${(i - 3) * 6} ${h}h-40Z`, a.light)),
      // Half the lean of the fresh bars, with a notch worn into both sides. The right side falls
      // 0.92 of h plus 8, about 128 of 130.
      faded: ({ a, w, h }) =>
        times(7, (i) =>
          path(
            `M${-w / 2 + 20 + i * 60} ${-h / 2}h34l${(i - 3) * 3} ${h * 0.42}l-12 8 4 ${h * 0.1}l${(i - 3) * 3} ${h * 0.4}h-34l6 ${-h * 0.3}-8 -10Z`,
            a.light,
            'opacity=".45"',
          ),
        ),
    },
  }),
  hydrant: piece({
    w: 80,
    h: 140,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: { shut: (q) => hydrant(q, false), spraying: (q) => hydrant(q, true) },
  }),
  /** Somebody may hide in it. */
  streetBin: piece({
    w: 110,
    h: 140,
    stand: 'floor',
    tones: ['green', 'grey'],
    looks: { closed: (q) => bin(q, 'closed'), open: (q) => bin(q, 'open'), full: (q) => bin(q, 'full'), eyes: (q) => bin(q, 'eyes') },
  }),
  manhole: piece({
    w: 160,
    h: 56,
    stand: 'flat',
    tones: ['grey', 'grey'],
    looks: { closed: (q) => manhole(q, false), open: (q) => manhole(q, true) },
  }),
  stall: piece({ w: 260, h: 262, stand: 'floor', tones: ['teal', 'cream'], looks: { open: (q) => stall(q, true), shut: (q) => stall(q, false) } }),
  swing: piece({
    w: 300,
    h: 290,
    stand: 'floor',
    tones: ['red', 'wood'],
    looks: { whole: (q) => swingFrame(q) + at(0, -262, swingSeat({ ...q, a: grey })), frame: swingFrame },
  }),
  /** Hangs from (0, 0), 262 above the foot of its frame, so that it can rock. */
  swingSeat: piece({
    w: 100,
    h: 200,
    stand: 'ceiling',
    tones: ['grey', 'wood'],
    looks: { whole: (q) => swingSeat(q), broken: (q) => swingSeat(q, true) },
  }),
} as const;
