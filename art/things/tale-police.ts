/** Files, photos and questions. Faces, names and numbers are put on by the game. */
import { glow } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, padlock } from './tale-parts';

/**
 * Draws the things of a police office as SVG strings, each function taking a brush and a word or
 * flag for its state. Parts common to the states are drawn once, and the state adds, swaps or
 * drops layers; later layers cover earlier ones. The round stamp is shared: it marks files and mug
 * shots and is also a piece of its own. Pictures that need a face or a name get a grey figure, a
 * blank plate or plain bars in its place. The table at the end gives each drawing its size, tones
 * and looks.
 */
const { cream, grey, white, sky, green, red, ink, walnut, yellow, wood, lime, teal } = TONES;

/** Head and shoulders for "somebody". */
const nobody = (c: string): Svg => dot(0, -12, 19, c) + path('M-34 34Q-34 8 0 8T34 34Z', c);

/**
 * A paper clip bent from a single line. The wire reaches from 13 above y to 31 below it, so at y =
 * -88 it stands over the upper edge of the folder and still grips the sheet.
 */
const clipOn = (x: number, y: number, c: Ramp): Svg => line(`M${x} ${y + 22}v-26q0 -9 8 -9t8 9v30q0 5 -4 5t-4 -5v-22`, c.dark, 4);

/** The photo field is 76 by 88 around (-56, -22); four lines for traits beside it. */
const fileCard = ({ a, b }: Brush, look: 'closed' | 'open' | 'passed' | 'refused'): Svg => {
  // The back with its tab, common to all four looks. The closed file returns early with a front
  // cover that begins at -50, so a strip of white paper shows above it.
  const folder = path('M-112 -78Q-112 -88 -102 -88H-40L-28 -72H102Q112 -72 112 -62V74Q112 84 102 84H-102Q-112 84 -112 74Z', a.dark);
  if (look === 'closed')
    return (
      folder +
      box(-104, -62, 206, 20, '#ffffff', 4) +
      path('M-112 -50H112V74Q112 84 102 84H-102Q-112 84 -112 74Z', a.base) +
      path('M-112 -50H112V-41H-112Z', a.light) +
      box(-44, -12, 88, 50, cream.light, 8) +
      line('M-28 4H28M-28 20H12', grey.base, 5)
    );
  // The figure is clipped to the same rectangle as the blue ground. Its shoulders end at -14 + 34
  // = 20 and the photo at 19, so without the clip they would run into the frame.
  const field =
    box(-96, -70, 80, 92, white.dark, 6) +
    box(-93, -67, 74, 86, sky.light, 5) +
    clip(box(-93, -67, 74, 86, '#fff', 5), at(-56, -14, nobody(grey.base)));
  // An empty mark means no stamp and is tested again below. stampOf is a const declared further
  // down; that works because this line runs only when a look is drawn, after the whole module has
  // loaded.
  const mark = look === 'passed' ? stampOf(green) : look === 'refused' ? stampOf(red) : '';
  // Each trait is a dot with a bar centred on it, 24 below the one before. The widths are matched
  // to the rows by position, and a row without a width would get 50.
  return (
    folder +
    box(-104, -78, 208, 156, '#ffffff', 6) +
    box(-104, 66, 208, 12, white.base, 5) +
    field +
    [-58, -34, -10, 14].map((y, i) => dot(4, y, 6, b.base) + box(18, y - 5, [70, 56, 64, 46][i] ?? 50, 10, grey.light, 5)).join('') +
    box(-92, 36, 80, 9, grey.light, 4) +
    box(-92, 52, 54, 9, grey.light, 4) +
    clipOn(-88, -88, grey) +
    (mark ? at(60, 44, mark, 0.72, -14) : '')
  );
};

/**
 * The sign depends on which ramp object comes in, not on its colours: only the very red from TONES
 * gives a cross. Any other ramp, even a copy of red, gives a tick.
 */
const stampOf = (c: Ramp): Svg =>
  `<circle r="42" fill="none" stroke="${c.base}" stroke-width="8"/>` +
  (c === red ? line('M-18 -18L18 18M18 -18L-18 18', c.base, 11) : line('M-20 0L-6 15L22 -15', c.base, 11));

const mugShot = ({ a, b }: Brush, look: 'free' | 'barred' | 'cleared'): Svg => {
  // Seven height lines, 28 apart from -92 to 76, with the even ones thicker. The short marks on
  // the right step by 56, so each lies 7 below the top of a thick line: -85 under -92, -29 under
  // -36.
  const inner =
    box(-84, -104, 168, 200, a.light) +
    times(7, (i) => box(-84, -92 + i * 28, 168, i % 2 ? 3 : 5, a.dark, 0, 'opacity=".55"')) +
    times(4, (i) => box(66, -85 + i * 56, 18, 5, ink.base, 2));
  // The name plate covers the lowest height lines. The bars are added after it and run down to
  // 100, so they cross the plate as well, and the padlock hangs over the frame.
  return (
    box(-100, -118, 200, 240, ink.deep, 14) +
    box(-100, -121, 200, 236, ink.dark, 14) +
    inner +
    box(-56, 58, 112, 46, ink.deep, 6) +
    box(-50, 64, 100, 34, '#ffffff', 4) +
    (look === 'barred'
      ? [-60, -20, 20, 60].map((x) => box(x - 6, -108, 12, 208, grey.dark, 3) + box(x - 6, -108, 5, 208, grey.light, 2)).join('') +
        box(-88, -40, 176, 12, grey.dark, 3) +
        at(66, 96, padlock(b))
      : '') +
    (look === 'cleared' ? at(46, -60, stampOf(green), 0.8, -10) : '')
  );
};

const cuffs = ({ a }: Brush, open: boolean): Svg => {
  // Strokes the same path twice, 17 wide in dark and then 8 wide in light, shifted up and left, so
  // that a flat line looks like a round metal bar.
  const ring = (d: string): Svg =>
    `<path d="${d}" fill="none" stroke="${a.dark}" stroke-width="17" stroke-linecap="round"/><path d="${d}" fill="none" stroke="${a.light}" stroke-width="8" stroke-linecap="round" transform="translate(-1 -2)"/>`;
  // The middle link is a thin filled oval and the outer two are open rings, so the chain seems to
  // turn from link to link.
  const chain = [-18, 0, 18]
    .map((x, i) => (i % 2 ? oval(x, 0, 12, 5, a.deep) : `<ellipse cx="${x}" cy="0" rx="12" ry="9" fill="none" stroke="${a.dark}" stroke-width="6"/>`))
    .join('');
  // Covers the place where ring and chain meet: a ring of radius 36 around 66 has its inner edge
  // at 30, and the block at 34 spans 22 to 46.
  const lock = (x: number): Svg => box(x - 12, -16, 24, 32, a.dark, 7) + box(x - 12, -16, 16, 28, a.base, 6) + dot(x, 0, 4, ink.deep);
  // A closed ring is made of two half circles, because an SVG arc that ends where it starts is not
  // drawn. Open, each ring is broken and sits 8 higher, while chain and locks stay the same.
  return open
    ? at(-66, -8, ring('M28 22A36 36 0 1 1 22 -28')) +
        at(66, -8, ring('M-36 0A36 36 0 0 1 0 -36') + at(-34, 8, ring('M0 0A40 40 0 0 0 44 34'), 1, 20)) +
        chain +
        lock(-34) +
        lock(34)
    : at(-66, 0, ring('M-36 0A36 36 0 1 1 36 0A36 36 0 1 1 -36 0')) +
        at(66, 0, ring('M-36 0A36 36 0 1 1 36 0A36 36 0 1 1 -36 0')) +
        chain +
        lock(-34) +
        lock(34);
};

/**
 * Both looks share the left edge; the torn one leaves the right edge at about -10 and runs inwards
 * in a zigzag. The bar and the coins are dropped with it, for they would hang beyond the paper.
 * The portrait is enlarged to 1.15, so its shoulders reach 39 and the clip cuts them at 34.
 */
const wanted = ({ a, b }: Brush, look: 'fresh' | 'torn'): Svg =>
  path(look === 'fresh' ? 'M-76 -102L78 -98L74 102L-80 98Z' : 'M-76 -102L78 -98L75 -10L50 4L62 26L30 36L40 62L6 70L14 100L-80 98Z', a.dark) +
  path(look === 'fresh' ? 'M-74 -102L75 -98L71 97L-77 93Z' : 'M-74 -102L75 -98L72 -14L44 2L56 24L24 34L34 60L0 68L8 95L-77 93Z', a.light) +
  box(-58, -86, 116, 22, b.base, 4) +
  line('M-46 -75H46', '#ffffff', 6, 'stroke-dasharray="14 9"') +
  box(-46, -54, 92, 88, a.base, 4) +
  clip(box(-46, -54, 92, 88, '#fff', 4), at(0, 0, nobody(walnut.base), 1.15)) +
  (look === 'fresh'
    ? box(-40, 46, 80, 10, walnut.light, 4) +
      at(-22, 76, dot(0, 0, 11, yellow.dark) + dot(-1, -1, 8, yellow.base)) +
      at(4, 76, dot(0, 0, 11, yellow.dark) + dot(-1, -1, 8, yellow.base)) +
      at(30, 76, dot(0, 0, 11, yellow.dark) + dot(-1, -1, 8, yellow.base))
    : '') +
  both(66, dot(0, -90, 6, red.base)) +
  path('M-77 93L-50 94L-72 70Z', a.dark);

/**
 * The find is painted over the bag but under the half clear gleam, which puts it behind the
 * plastic. Seal and label come last and stay readable whether the bag is full or empty.
 */
const bag = ({ a, b }: Brush, full: boolean): Svg =>
  box(-58, -78, 116, 158, a.dark, 10, 'opacity=".75"') +
  box(-58, -80, 116, 154, a.light, 10, 'opacity=".8"') +
  (full
    ? at(
        2,
        22,
        line('M-20 26L14 -14', wood.base, 11) + path('M-2 -34L34 -4L20 12L-16 -18Z', grey.dark) + path('M-2 -34L34 -4L29 2L-7 -28Z', grey.light),
      )
    : '') +
  path('M-48 60L6 -60H26L-30 72H-44Z', '#ffffff', 'opacity=".5"') +
  box(-58, -80, 116, 26, b.base, 8) +
  box(-58, -80, 116, 8, b.light, 4) +
  box(-44, -42, 88, 28, '#ffffff', 4) +
  line('M-34 -32H20M-34 -23H2', grey.base, 4);

const detector = ({ a, b }: Brush, lying: boolean): Svg => {
  // Both traces start at (-78, -86) and fit the screen, which ends at x = 36: the calm one stops
  // at 19, the wild one at 16. The calm blip adds up to -9 + 16 - 7 = 0, so the line goes on at
  // its old height.
  const screen =
    box(-84, -118, 120, 62, ink.deep, 8) +
    glow(
      line(
        lying ? 'M-78 -86l10 -14 8 32 10 -42 10 46 9 -38 10 26 8 -20 8 24 9 -12 12 4' : 'M-78 -86h22l7 -9 8 16 8 -7h52',
        lying ? red.light : lime.base,
        5,
      ),
    );
  // The lamp is always there; when calm it is red mixed with dark ink, so it looks switched off.
  // Lying brightens it, gives it a shine and adds the three strokes at the right side.
  return (
    shadow(230) +
    box(-104, -136, 208, 130, a.dark, 16) +
    box(-104, -136, 192, 124, a.base, 16) +
    box(-94, -131, 172, 8, a.light, 4) +
    screen +
    glow(dot(66, -88, 23, lying ? red.base : mix(red.deep, ink.deep, 0.4)) + (lying ? dot(59, -95, 7, red.light) : '')) +
    times(3, (i) => dot(-72 + i * 30, -34, 10, [b.base, yellow.base, teal.base][i] ?? '')) +
    box(26, -42, 58, 14, a.deep, 5) +
    (lying ? line('M104 -124l18 -12M110 -96h22M104 -64l18 12', red.base, 7) : '') +
    line('M-104 -30Q-140 -30 -134 -4', ink.deep, 6) +
    box(-144, -8, 22, 12, ink.dark, 5)
  );
};

/**
 * The beam comes first so that the head of the scanner covers its root. It stands outside the
 * group that is turned by 14 degrees, so its slant is drawn into the path and does not follow a
 * change of that angle.
 */
const handScanner = ({ a, b }: Brush, on: boolean): Svg =>
  (on ? glow(path('M-34 -40L-84 -150H60L18 -52Z', b.light, 'opacity=".55"') + line('M-72 -124H50', b.base, 6)) : '') +
  at(
    0,
    0,
    box(-16, 0, 32, 84, a.deep, 12) +
      box(-16, 0, 20, 80, a.dark, 10) +
      path('M-50 -34Q-50 -50 -34 -50H34Q50 -50 50 -34V-6Q50 12 30 12H-30Q-50 12 -50 -6Z', a.dark) +
      path('M-50 -34Q-50 -50 -34 -50H30Q40 -50 40 -36V-12Q40 4 22 4H-30Q-50 4 -50 -12Z', a.base) +
      box(-38, -42, 66, 16, on ? b.base : ink.deep, 6) +
      dot(0, 22, 8, on ? red.light : red.dark),
    1,
    14,
  );

/**
 * Pressed, the rubber ends at -14 + 13 = -1, right on the paper. Lifted, the whole tool rises by
 * 34, and a faint oval that stays at 0 takes the place of the usual shadow.
 */
const stampTool = ({ a, b }: Brush, look: 'lifted' | 'pressed'): Svg =>
  (look === 'lifted' ? oval(0, 0, 46, 9, '#2b1340', 'opacity=".2"') : shadow(110)) +
  at(
    0,
    look === 'lifted' ? -34 : 0,
    box(-42, -14, 84, 13, b.base, 4) +
      box(-46, -32, 92, 20, a.dark, 6) +
      box(-46, -32, 72, 20, a.base, 6) +
      path('M-14 -32Q-8 -62 -18 -78H18Q8 -62 14 -32Z', a.dark) +
      path('M-14 -32Q-8 -62 -18 -78H6Q-2 -62 4 -32Z', a.base) +
      dot(0, -92, 26, a.dark) +
      dot(-3, -95, 22, a.base) +
      oval(-10, -104, 8, 5, a.light),
  );

/**
 * The looks only translate names into the state each function expects. The stamp mark takes no
 * brush: its two looks pass fixed ramps, since stampOf needs the real red to choose the cross.
 */
export const POLICE = {
  fileCard: piece({
    w: 230,
    h: 180,
    stand: 'wall',
    tones: ['sand', 'orange'],
    looks: {
      closed: (q) => fileCard(q, 'closed'),
      open: (q) => fileCard(q, 'open'),
      passed: (q) => fileCard(q, 'passed'),
      refused: (q) => fileCard(q, 'refused'),
    },
  }),
  /** A place for a head and shoulders: 168 wide, 150 high, above the name plate. */
  mugShot: piece({
    w: 200,
    h: 240,
    stand: 'wall',
    tones: ['sky', 'yellow'],
    looks: { free: (q) => mugShot(q, 'free'), barred: (q) => mugShot(q, 'barred'), cleared: (q) => mugShot(q, 'cleared') },
  }),
  handcuffs: piece({
    w: 230,
    h: 100,
    stand: 'wall',
    tones: ['grey', 'yellow'],
    looks: { closed: (q) => cuffs(q, false), open: (q) => cuffs(q, true) },
  }),
  wantedPoster: piece({
    w: 160,
    h: 210,
    stand: 'wall',
    tones: ['sand', 'red'],
    looks: { fresh: (q) => wanted(q, 'fresh'), torn: (q) => wanted(q, 'torn') },
  }),
  evidenceBag: piece({ w: 120, h: 160, stand: 'wall', tones: ['sky', 'red'], looks: { full: (q) => bag(q, true), empty: (q) => bag(q, false) } }),
  lieDetector: piece({
    w: 250,
    h: 140,
    stand: 'floor',
    tones: ['teal', 'orange'],
    looks: { calm: (q) => detector(q, false), alarm: (q) => detector(q, true) },
  }),
  handScanner: piece({
    w: 120,
    h: 190,
    stand: 'wall',
    tones: ['orange', 'lime'],
    looks: { off: (q) => handScanner(q, false), on: (q) => handScanner(q, true) },
  }),
  rubberStamp: piece({
    w: 100,
    h: 124,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: { lifted: (q) => stampTool(q, 'lifted'), pressed: (q) => stampTool(q, 'pressed') },
  }),
  /** What it leaves on paper. */
  stampMark: piece({ w: 100, h: 100, stand: 'wall', tones: ['green', 'red'], looks: { pass: () => stampOf(green), refuse: () => stampOf(red) } }),
} as const;
