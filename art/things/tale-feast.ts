/** Restaurants and hotels: what is served, charged, shown at the door. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { glint } from './tale-parts';

/**
 * Draws what a restaurant or hotel puts in front of its guests. Each helper takes the brush and a
 * flag or look name, builds the parts that its states share and picks the rest; FEAST then binds
 * every state to a named look. Shared parts are strings drawn around their own origin, so one dome
 * or post can be placed, scaled and tilted with at. Later strings paint over earlier ones, and
 * much of the layering depends on that.
 */
const { orange, cream, lime, walnut, yellow, white, grey, red, teal, pink, wood } = TONES;

/**
 * The rim of the dome lies at y 0, so the same drawing sits on the tray at -14 or hangs tilted
 * above it. Open and empty differ only in what is on the tray: food with steam, or crumbs.
 */
const cloche = ({ a, b }: Brush, look: 'closed' | 'open' | 'empty'): Svg => {
  const dome =
    path('M-66 0Q-66 -72 0 -74Q66 -72 66 0Z', a.base) +
    path('M-56 -4Q-54 -62 -6 -66Q-34 -44 -34 -4Z', a.light) +
    path('M34 -4Q34 -50 14 -70Q64 -58 66 0H34Z', a.dark, 'opacity=".6"') +
    dot(0, -80, 9, b.base) +
    box(-70, -6, 140, 9, a.dark, 4);
  const tray = shadow(170) + oval(0, -8, 84, 12, a.dark) + oval(0, -12, 82, 10, a.light);
  if (look === 'closed') return tray + at(0, -14, dome);
  return (
    tray +
    (look === 'open'
      ? path('M-44 -14Q-48 -56 -10 -62Q34 -64 44 -34Q48 -18 38 -14Z', orange.dark) +
        path('M-40 -16Q-42 -52 -10 -57Q22 -58 32 -38Q36 -22 28 -16Z', orange.base) +
        path('M-26 -40Q-18 -52 -4 -52Q-12 -42 -14 -34Z', orange.light) +
        line('M40 -34L60 -48', cream.base, 8) +
        dot(62, -52, 6, cream.light) +
        dot(60, -45, 6, cream.light) +
        path('M-58 -12q4 -16 16 -10q6 -10 14 0v8Z', lime.base) +
        line('M-18 -72q-9 -12 0 -22t0 -20M14 -74q-9 -12 0 -22t0 -16', '#ffffff', 7, 'opacity=".8"')
      : dot(-14, -15, 3, walnut.light) + dot(12, -12, 2.6, walnut.light) + line('M-4 -30l-6 -12M14 -30l8 -10M32 -24l12 -4', yellow.dark, 4)) +
    at(62, -88, dome, 0.86, 24)
  );
};

const menu = ({ a, b }: Brush, look: 'closed' | 'open'): Svg => {
  const fork = (c: string): Svg => line('M0 40V-30M-12 -40V-18Q-12 -6 0 -6T12 -18V-40M0 -40V-12', c, 6);
  // The spine takes 14 on the left, which leaves -42 to 52 of the cover. Frame and fork are
  // therefore centred on x 5 and not on 0: the frame runs from -32 to 42.
  if (look === 'closed')
    return (
      box(-56, -76, 112, 154, a.deep, 10) +
      box(-56, -78, 108, 150, a.base, 10) +
      box(-56, -78, 14, 150, a.dark, 6) +
      `<rect x="-32" y="-62" width="74" height="118" rx="8" fill="none" stroke="${b.base}" stroke-width="4"/>` +
      at(5, -2, fork(b.base), 0.8)
    );
  // Plate, food and two lines of text around one point. The text ends 43 to the right of x, so
  // columns at -72 and 24 stay on their own pages.
  const dish = (x: number, y: number, c: Ramp): Svg =>
    oval(x, y, 17, 9, white.dark) +
    oval(x, y - 2, 17, 8, '#ffffff') +
    oval(x, y - 5, 10, 6, c.base) +
    line(`M${x + 25} ${y - 6}h18M${x + 25} ${y + 4}h12`, grey.base, 4);
  // The cover goes down first and shows as a rim around both pages. Row i takes its food from each
  // list, so the middle row is red and yellow; both lists have an entry for each of the three
  // rows, and ?? red is never reached.
  return (
    path('M-104 -66Q-50 -80 0 -64Q50 -80 104 -66V74Q50 60 0 76Q-50 60 -104 74Z', a.dark) +
    path('M-96 -64Q-48 -74 -2 -58V66Q-48 52 -96 64Z', cream.light) +
    path('M96 -64Q48 -74 2 -58V66Q48 52 96 64Z', cream.base) +
    [-32, 2, 36].map((y, i) => dish(-72, y, [orange, red, lime][i] ?? red) + dish(24, y, [teal, yellow, pink][i] ?? red)).join('')
  );
};

const ropes = ({ a, b }: Brush, look: 'closed' | 'open' | 'fallen'): Svg => {
  const post =
    shadow(56) +
    oval(0, -6, 24, 8, b.dark) +
    oval(0, -9, 22, 7, b.base) +
    box(-6, -112, 12, 104, b.dark, 5) +
    box(-6, -112, 6, 104, b.light, 3) +
    dot(0, -120, 13, b.dark) +
    dot(-2, -122, 10, b.base);
  // A dark stroke of 15 under one of 9 leaves an edge of 3 on each side.
  const rope = (d: string): Svg => line(d, a.dark, 15) + line(d, a.base, 9);
  // The second post is the same drawing tipped by 80 around its foot, and comes last so that it
  // lies over the rope's end.
  if (look === 'fallen') return at(-84, 0, post) + rope('M-84 -100Q-70 -20 -30 -10T20 -14') + at(4, -14, post, 1, 80);
  // Posts are painted after the rope to cover its ends at y -100. Closed, the curve sags to -66
  // halfway; open, it hangs from the left post alone.
  return (look === 'closed' ? rope('M-84 -100Q0 -32 84 -100') : rope('M-84 -100Q-74 -60 -66 -22')) + at(-84, 0, post) + at(84, 0, post);
};

const bill = ({ a, b }: Brush, long: boolean): Svg => {
  const row = (i: number): Svg => box(-34, -62 + i * 17, 40, 6, grey.light, 3) + box(16, -62 + i * 17, 20, 6, i % 3 ? grey.base : b.base, 3);
  // Torn edge from right to left: eight teeth, each 13 wide and 9 deep, go from x 52 to -52. The
  // path must already stand at the right edge, and the Z after it closes the left side.
  const edge = (y: number): string => `${times(8, (i) => `L${52 - i * 13 - 6.5} ${y + 9}L${52 - i * 13 - 13} ${y}`)}`;
  return long
    ? path(`M-52 -150H52V60Q56 92 26 92H-6Q-30 92 -30 114Q-30 128 -12 128H60V152H-16Q-60 152 -60 112Q-60 70 -10 70H10Q24 70 20 60H-52Z`, a.dark) +
        path('M-52 -150H48V62H-52Z', a.light) +
        at(0, -74, times(8, row)) +
        path('M-30 110Q-30 92 -6 92H26Q40 92 46 80', 'none', `stroke="${a.base}" stroke-width="6"`) +
        box(-34, 140, 70, 5, grey.light, 2)
    : path(`M-52 -84H52V62${edge(62)}Z`, a.dark) + path(`M-52 -86H50V60${edge(58)}Z`, a.light) + times(6, row) + box(-34, 42, 70, 12, b.base, 5);
};

const vip = ({ a, b }: Brush, valid: boolean): Svg => {
  // An expired card swaps its whole ramp for grey, so a doesn't reach it; the red cross is laid
  // over all the rest.
  const c = valid ? a : grey;
  return at(
    0,
    0,
    box(-78, -46, 156, 98, c.dark, 14) +
      box(-78, -50, 156, 96, c.base, 14) +
      path('M-78 10L-20 -50H26L-66 46Q-78 44 -78 32Z', c.light, 'opacity=".7"') +
      path('M-50 -8L-56 -32L-40 -20L-28 -38L-16 -20L0 -32L-6 -8Z', valid ? b.base : grey.dark) +
      box(-51, -4, 46, 8, valid ? b.dark : grey.deep, 3) +
      box(20, -30, 40, 8, c.dark, 4) +
      times(4, (i) => box(-56 + i * 30, 20, 22, 9, c.dark, 4)) +
      (valid ? glow(glint(58, -34, 20, '#ffffff')) : line('M-60 -34L60 30M60 -34L-60 30', red.base, 12)),
    1,
    -8,
  );
};

/**
 * Card and key share only the brush. The key's shaft starts at (18, 18), about 25.5 from the
 * middle of the ring, which has radius 25, so the two join.
 */
const roomKey = ({ a, b }: Brush, card: boolean): Svg =>
  card
    ? at(
        0,
        0,
        box(-70, -42, 140, 88, a.dark, 12) +
          box(-70, -46, 140, 86, a.base, 12) +
          path('M-70 12L-18 -46H18L-60 40Q-70 38 -70 28Z', a.light, 'opacity=".6"') +
          box(-50, -26, 28, 22, b.base, 5) +
          line('M-50 -15h28M-36 -26v22', b.dark, 3) +
          path('M20 20V-14L38 -28L56 -14V20Z', '#ffffff') +
          box(32, 0, 12, 20, a.dark, 3),
        1,
        -8,
      )
    : at(
        -24,
        -30,
        `<circle r="25" fill="none" stroke="${b.dark}" stroke-width="13"/><circle cx="-1" cy="-1" r="25" fill="none" stroke="${b.base}" stroke-width="8"/>` +
          line('M18 18L72 72M58 58L72 44M46 46L58 34', b.dark, 13) +
          line('M18 16L70 68', b.base, 7),
      ) +
      line('M-46 -14Q-66 10 -50 26', grey.dark, 5) +
      at(
        -44,
        54,
        path('M0 -34Q26 -34 26 -10V26Q26 40 0 40T-26 26V-10Q-26 -34 0 -34Z', a.dark) +
          path('M-2 -31Q20 -30 20 -8V22Q20 34 -2 34T-23 22V-8Q-23 -30 -2 -31Z', a.base) +
          dot(0, -22, 5, a.deep) +
          box(-14, -4, 28, 24, '#ffffff', 5),
        1,
        12,
      );

/**
 * With evenodd the circle inside the outline becomes a real hole, whichever way it is drawn, so
 * what is behind shows through. The front's hole has radius 28 and the back's 27, which leaves a
 * thin dark rim.
 */
const hanger = ({ a, b }: Brush, quiet: boolean): Svg => {
  const c = quiet ? a : b;
  return (
    path(
      'M-44 -96H44Q54 -96 54 -86V96Q54 106 44 106H-44Q-54 106 -54 96V-86Q-54 -96 -44 -96ZM0 -76A27 27 0 1 0 0 -22A27 27 0 1 0 0 -76Z',
      c.dark,
      'fill-rule="evenodd"',
    ) +
    path(
      'M-44 -98H42Q50 -98 50 -88V92Q50 101 42 101H-44Q-53 101 -53 92V-88Q-53 -98 -44 -98ZM0 -77A28 28 0 1 0 0 -21A28 28 0 1 0 0 -77Z',
      c.base,
      'fill-rule="evenodd"',
    ) +
    (quiet
      ? path('M16 14A34 34 0 1 0 28 66A28 28 0 1 1 16 14Z', yellow.light) + line('M18 22H34L18 38H34M-2 52', '#ffffff', 5)
      : line('M26 6L-8 52', wood.light, 9) +
        path('M-16 42L2 56L-14 84L-42 62Z', yellow.base) +
        line('M-18 56L-30 68M-10 62L-20 76', yellow.dark, 4) +
        glint(20, 66, 13, '#ffffff'))
  );
};

export const FEAST = {
  cloche: piece({
    w: 170,
    h: 130,
    stand: 'floor',
    tones: ['grey', 'yellow'],
    looks: { closed: (q) => cloche(q, 'closed'), open: (q) => cloche(q, 'open'), empty: (q) => cloche(q, 'empty') },
  }),
  menu: piece({ w: 210, h: 160, stand: 'wall', tones: ['red', 'yellow'], looks: { closed: (q) => menu(q, 'closed'), open: (q) => menu(q, 'open') } }),
  ropePosts: piece({
    w: 220,
    h: 136,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: { closed: (q) => ropes(q, 'closed'), open: (q) => ropes(q, 'open'), fallen: (q) => ropes(q, 'fallen') },
  }),
  bill: piece({
    w: 120,
    h: 180,
    stand: 'wall',
    tones: ['white', 'red'],
    looks: { short: (q) => bill(q, false), endless: (q) => bill(q, true) },
  }),
  guestCard: piece({ w: 170, h: 120, stand: 'wall', tones: ['yellow', 'red'], looks: { valid: (q) => vip(q, true), expired: (q) => vip(q, false) } }),
  roomKey: piece({
    w: 150,
    h: 160,
    stand: 'wall',
    tones: ['blue', 'yellow'],
    looks: { key: (q) => roomKey(q, false), card: (q) => roomKey(q, true) },
  }),
  doorHanger: piece({
    w: 110,
    h: 210,
    stand: 'wall',
    tones: ['red', 'green'],
    looks: { quiet: (q) => hanger(q, true), clean: (q) => hanger(q, false) },
  }),
} as const;
