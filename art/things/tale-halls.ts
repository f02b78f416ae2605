/** Station, lift and lobby. Signs and screens are blank where the game writes. */
import { glow } from '../light';
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, flip, line, path, type Svg, shadow, times } from '../svg';
import { both } from './tale-parts';

/**
 * Draws the furniture of stations and lobbies as SVG strings, one function for each thing, with
 * HALLS mapping look names to calls. The order of joining is the order of painting, and several
 * drawings rely on it to tuck ends, feet or wheels behind a later shape. Floor things rise from y
 * = 0 into negative y; the lift panel and the sign hang around (0, 0). The glow wrapper goes round
 * the parts that give light, so a dark look leaves it off or uses it less.
 */
const { red, teal, orange, lime, ink, sky, white, yellow, grey, walnut, sand } = TONES;

const vending = ({ a, b }: Brush, look: 'full' | 'dark' | 'stuck'): Svg => {
  // Lays cans out four to a row, by column i % 4 and row i / 4. Stepping two places through five
  // colours gives the same colour again only after five cans, so a can never matches the one right
  // below it. The index stays within 0 to 4, so the fallback is there for the type checker.
  const can = (i: number): Svg =>
    box(-64 + (i % 4) * 31, -214 + Math.floor(i / 4) * 44, 20, 31, [red, teal, orange, lime, TONES.pink][(i * 2) % 5]?.base ?? '', 5) +
    box(-64 + (i % 4) * 31, -204 + Math.floor(i / 4) * 44, 20, 8, '#ffffff');
  const pane = box(-74, -224, 130, 140, look === 'dark' ? ink.base : sky.light, 8);
  // In the stuck look can 9 (third row, second column) is left out of its slot and a tilted one is
  // drawn near the same place. The shelves and the pale streak come after the cans, so that they
  // lie in front.
  return (
    shadow(190) +
    box(-90, -250, 180, 246, a.dark, 16) +
    box(-90, -250, 168, 240, a.base, 16) +
    box(-82, -246, 152, 9, a.light, 5) +
    (look === 'dark' ? pane : glow(pane)) +
    (look === 'dark' ? line('M-50 -190L-8 -150L-26 -122L10 -100', ink.light, 4) : times(12, (i) => (look === 'stuck' && i === 9 ? '' : can(i)))) +
    (look === 'stuck' ? at(-20, -104, box(-10, -15, 20, 31, orange.base, 5) + box(-10, -5, 20, 8, '#ffffff'), 1, 62) : '') +
    times(3, (i) => box(-74, -180 + i * 44, 130, 4, white.dark)) +
    path('M-70 -90L-20 -220H0L-50 -90Z', '#ffffff', 'opacity=".3"') +
    box(-74, -70, 130, 40, a.deep, 8) +
    box(-68, -64, 118, 14, b.deep, 5) +
    box(62, -200, 12, 26, b.light, 4) +
    box(62, -166, 12, 18, yellow.base, 4)
  );
};

const lightSign = ({ a, b, w, h }: Brush, on: boolean): Svg => {
  // Number of gaps between bulbs, hence n + 1 bulbs in a row: w = 330 gives 12 gaps and 13 bulbs.
  // It is also a divisor, so w must be at least 33 to keep it from being 0.
  const n = Math.round((w - 20) / 26);
  // Spreads the bulbs evenly from 13 units inside one edge to 13 inside the other. Adding 1 for
  // the lower row shifts its pattern, so a light bulb always faces a dark one.
  const bulbs = times(n + 1, (i) =>
    [-h / 2 + 12, h / 2 - 12]
      .map((y) => dot(-w / 2 + 13 + (i * (w - 26)) / n, y, 5.4, on ? ((i + (y > 0 ? 1 : 0)) % 2 ? yellow.light : yellow.dark) : b.dark))
      .join(''),
  );
  return (
    box(-w / 2, -h / 2 + 5, w, h, a.deep, 22) +
    box(-w / 2, -h / 2, w, h - 3, a.base, 22) +
    (on
      ? glow(bulbs + box(-w / 2 + 26, -h / 2 + 26, w - 52, h - 52, mix(a.light, '#ffffff', 0.6), 12))
      : bulbs + box(-w / 2 + 26, -h / 2 + 26, w - 52, h - 52, ink.dark, 12))
  );
};

const ticketGate = ({ a, b }: Brush, look: 'closed' | 'open' | 'refused'): Svg => {
  const lamp = look === 'open' ? lime : look === 'refused' ? red : sky;
  // Width of the straight part of a flap. A refused gate stays as wide shut as a closed one; the
  // colours and the cross above tell them apart.
  const flap = look === 'open' ? 12 : 46;
  // One housing, used as it is on the left and mirrored on the right, so a change here alters
  // both.
  const side =
    shadow(70) +
    box(-28, -120, 56, 116, a.dark, 12) +
    box(-28, -120, 46, 112, a.base, 12) +
    box(-28, -124, 56, 14, b.dark, 7) +
    glow(box(-16, -98, 26, 26, lamp.base, 6)) +
    box(-20, -54, 30, 34, a.dark, 5);
  // Flaps go first so that the housings cover them where they overlap.
  return (
    both(
      46,
      path(`M-18 -92h${flap}q6 0 6 8v44q0 8 -6 8h${-flap}Z`, look === 'refused' ? red.light : orange.base) +
        path(`M-18 -92h${flap}q6 0 6 8H-18Z`, look === 'refused' ? red.base : orange.light),
    ) +
    at(-86, 0, side) +
    at(86, 0, flip(side)) +
    at(
      0,
      -166,
      look === 'open'
        ? glow(path('M-9 18V-4H-24L0 -28L24 -4H9V18Z', lime.base))
        : look === 'refused'
          ? glow(line('M-15 -18L15 12M15 -18L-15 12', red.base, 11))
          : '',
    )
  );
};

/** Floor buttons; the game lights one by drawing its number. */
const liftPanel = ({ a, b }: Brush, look: 'working' | 'pressed' | 'broken'): Svg =>
  box(-52, -104, 104, 212, a.dark, 16) +
  box(-52, -106, 104, 206, a.base, 16) +
  box(-38, -94, 76, 44, ink.deep, 8) +
  (look === 'broken'
    ? line('M-26 -84l18 14 -10 8 22 8M10 -88l-6 12 14 6', grey.base, 4)
    : glow(path(look === 'pressed' ? 'M-14 -66L0 -84L14 -66Z' : 'M-14 -80L0 -62L14 -80Z', orange.base))) +
  times(6, (i) => {
    // Even buttons stand on the left, odd ones on the right, in three rows at y = -22, 16 and 54.
    const [x, y] = [i % 2 ? 20 : -20, -22 + Math.floor(i / 2) * 38];
    // Button 3, at (20, 16), is replaced by loose wires and a hole; the early return skips the
    // normal button.
    if (look === 'broken' && i === 3)
      return line(`M${x} ${y}q14 6 6 22t10 18`, red.base, 4) + line(`M${x} ${y}q-10 10 0 24`, TONES.blue.base, 4) + dot(x, y, 7, ink.deep);
    return (
      dot(x, y + 2, 15, a.deep) +
      (look === 'pressed' && i === 2
        ? glow(dot(x, y, 15, yellow.base) + dot(x, y, 9, yellow.light))
        : dot(x, y, 14, b.light) + dot(x, y, 9, '#ffffff'))
    );
  }) +
  (look === 'broken' ? at(-12, 64, path('M-26 -14L28 -8L22 12L-24 8Z', a.deep), 1, 14) : '');

/**
 * The luggage is painted between the frame and the platform. Both lower cases end at y = -36 while
 * the platform starts at -44, so they seem to stand on it; the pink bag ends at -112, exactly on
 * top of the brown case.
 */
const trolley = ({ a, b }: Brush, loaded: boolean): Svg =>
  shadow(210) +
  line('M-92 -30V-190Q-92 -218 -64 -218H64Q92 -218 92 -190V-30', a.dark, 11) +
  line('M-92 -30V-190Q-92 -218 -64 -218H64', a.light, 4) +
  (loaded
    ? box(-74, -112, 90, 76, walnut.light, 10) +
      box(-74, -112, 90, 12, sand.light, 6) +
      line('M-50 -112v76M-8 -112v76', walnut.dark, 6) +
      box(24, -128, 48, 92, teal.base, 12) +
      line('M36 -128v-20h24v20', teal.dark, 6) +
      line('M36 -104h24M36 -86h24', teal.dark, 5) +
      box(-58, -152, 62, 40, TONES.pink.base, 12) +
      line('M-40 -152q0 -14 13 -14t13 14', TONES.pink.dark, 6)
    : '') +
  box(-104, -42, 208, 18, b.dark, 9) +
  box(-104, -44, 208, 11, b.base, 5) +
  [-78, 78].map((x) => dot(x, -12, 13, ink.deep) + dot(x, -12, 5, grey.light)).join('');

/**
 * The wheels come before the body, which hides their tops. The doors come after the windows and
 * the stripe, because open leaves slide across the windows. The sill is last and covers the feet
 * of the doors.
 */
const railCar = ({ a, b, w, h }: Brush, gap: number): Svg => {
  // Two leaves, each 50 wide, meet at x when gap is 0. A gap of 46 moves them that far apart on
  // each side, which uncovers exactly the 92 wide interior and leaves 4 units of each leaf over
  // the dark edge.
  const door = (x: number): Svg =>
    box(x - 50, -h + 54, 100, h - 88, ink.deep, 6) +
    box(x - 46, -h + 58, 92, h - 96, TONES.sand.light, 4) +
    [-1, 1]
      .map(
        (s) =>
          box(x + (s < 0 ? -50 - gap : gap), -h + 54, 50, h - 88, b.base, 4) + box(x + (s < 0 ? -41 - gap : 9 + gap), -h + 68, 32, 66, sky.light, 8),
      )
      .join('');
  return (
    shadow(w) +
    box(-w / 2, -20, w, 12, ink.dark, 4) +
    [-0.36, -0.24, 0.24, 0.36].map((k) => dot(k * w, -14, 17, ink.deep) + dot(k * w, -14, 7, grey.base)).join('') +
    box(-w / 2, -h, w, h - 26, a.base, 26) +
    box(-w / 2 + 12, -h, w - 24, 14, a.light, 7) +
    [-0.36, 0, 0.36]
      .map((k) => box(k * w - 46, -h + 56, 92, 70, sky.light, 12) + path(`M${k * w - 24} ${-h + 126}l24 -70h20l-24 70Z`, '#ffffff', 'opacity=".6"'))
      .join('') +
    box(-w / 2, -82, w, 18, b.base) +
    door(-w * 0.18) +
    door(w * 0.18) +
    box(-w / 2, -46, w, 20, a.dark, 10)
  );
};

/**
 * The rail car and the sign compute their shapes from w and h. The other four draw in fixed units,
 * so a new size in their entries does not alter the drawing itself.
 */
export const HALLS = {
  railCar: piece({ w: 620, h: 260, stand: 'floor', tones: ['white', 'blue'], looks: { closed: (q) => railCar(q, 0), open: (q) => railCar(q, 46) } }),
  ticketGate: piece({
    w: 240,
    h: 200,
    stand: 'floor',
    tones: ['white', 'grey'],
    looks: { closed: (q) => ticketGate(q, 'closed'), open: (q) => ticketGate(q, 'open'), refused: (q) => ticketGate(q, 'refused') },
  }),
  liftPanel: piece({
    w: 110,
    h: 214,
    stand: 'wall',
    tones: ['grey', 'white'],
    looks: { working: (q) => liftPanel(q, 'working'), pressed: (q) => liftPanel(q, 'pressed'), broken: (q) => liftPanel(q, 'broken') },
  }),
  trolley: piece({
    w: 210,
    h: 226,
    stand: 'floor',
    tones: ['yellow', 'red'],
    looks: { empty: (q) => trolley(q, false), loaded: (q) => trolley(q, true) },
  }),
  vending: piece({
    w: 180,
    h: 250,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: { full: (q) => vending(q, 'full'), stuck: (q) => vending(q, 'stuck'), dark: (q) => vending(q, 'dark') },
  }),
  lightSign: piece({
    w: 330,
    h: 120,
    stand: 'wall',
    tones: ['red', 'grey'],
    looks: { on: (q) => lightSign(q, true), off: (q) => lightSign(q, false) },
  }),
} as const;
