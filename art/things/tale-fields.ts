/** Farm: what grows, what people dig with, what animals live in. */
import { mix, type Ramp, TONES } from '../palette';
import { type Brush, drawPiece, piece } from '../piece';
import { at, box, dot, flip, line, oval, path, type Svg, shadow, times } from '../svg';
import { BIRDS } from './tale-birds';
import { cheeks } from './tale-faces';
import { both } from './tale-parts';

/**
 * Draws farm things as SVG strings, from a patch of soil to a windmill. Most helpers take the
 * brush and a flag for one of two states, and FIELDS binds them to named looks. Floor pieces grow
 * up from y 0, so heights are negative, and what is nearer the viewer is painted later. Small
 * drawings such as leaf and sails have their own origin and serve several looks. Tones taken
 * straight from the palette colour what doesn't follow the brush.
 */
const { green, lime, walnut, yellow, sand, ink, orange, red, wood, grey } = TONES;

/**
 * Furrow i lies 15 lower and reaches 5 further out than the one before: half widths 92, 97 and
 * 102. That makes the bed seem to lie flat, with its front nearer.
 */
const bed = (c: Ramp): Svg =>
  path('M-106 -18Q-100 -34 -80 -34H80Q100 -34 106 -18L112 -2Q110 8 96 8H-96Q-110 8 -112 -2Z', c.dark) +
  [-26, -11, 4].map((y, i) => path(`M${-92 - i * 5} ${y}Q0 ${y - 12} ${92 + i * 5} ${y}Q0 ${y + 7} ${-92 - i * 5} ${y}Z`, c.base)).join('');

/**
 * Feet of the plants, back row first, so that the front row overlaps it. The three in front stand
 * between the four behind.
 */
const spots = [
  [-68, -22],
  [-22, -24],
  [24, -24],
  [70, -22],
  [-46, -2],
  [0, -3],
  [46, -2],
] as const;

/**
 * The cut at -10 tells the rows apart: the back one, near -23, gets 1.15 and the front one, near
 * -2, gets 1.35. The art must stand on (0, 0) and grow upwards, or scaling would shift it off its
 * spot.
 */
const planted = (art: Svg): Svg => spots.map(([x, y]) => at(x, y, art, y < -10 ? 1.15 : 1.35)).join('');

const leaf = (c: Ramp): Svg => path('M0 0Q-22 -2 -22 -20Q-4 -20 0 0Z', c.base) + path('M0 0Q22 -2 22 -20Q4 -20 0 0Z', c.dark);

/**
 * Built once with fixed tones, so the ripe look ignores b. It is 39 tall: on the back row at -24
 * the top comes to -24 - 39 * 1.15, about -69, just inside the piece's 70.
 */
const cabbage =
  leaf(green) + dot(0, -20, 19, green.dark) + dot(-2, -22, 17, lime.base) + path('M-16 -22Q-10 -40 4 -38Q-6 -28 -2 -8Q-14 -10 -16 -22Z', lime.light);

/**
 * The shared handle ends 20 above the ground and the head is painted over it. Whatever is passed
 * as teeth has to start higher than -20, or it would hang loose below the handle.
 */
const rake = ({ a, b }: Brush, teeth: Svg): Svg =>
  box(-5, -226, 10, 206, a.base, 5) + box(-5, -226, 4, 206, a.light, 2) + box(-6, -230, 12, 34, b.base, 6) + teeth;

/**
 * The crossbar lies behind the shirt and sticks out with straw at both ends. The crow is a whole
 * piece from BIRDS, drawn into this one at 0.56, so a change to that bird shows here too.
 */
const scarecrow = ({ a, b }: Brush, crow: boolean): Svg =>
  shadow(100) +
  box(-7, -140, 14, 138, walnut.base, 5) +
  box(-104, -168, 208, 13, walnut.base, 6) +
  at(0, -164, both(96, line('M0 -8l-18 -12M0 0h-22M0 8l-16 14', yellow.base, 6))) +
  path('M-96 -186H96V-142H44L52 -70Q0 -58 -52 -70L-44 -142H-96Z', a.dark) +
  path('M-96 -186H96V-150H36L42 -76Q0 -66 -50 -76L-44 -150H-96Z', a.base) +
  line('M-34 -180V-78M-8 -182V-74M18 -182V-78M-88 -168H88M-42 -120H38', a.light, 4, 'opacity=".6"') +
  at(22, -100, box(-13, -13, 26, 26, b.base, 4) + line('M-16 -8h6M10 -8h6M-16 8h6M10 8h6', '#ffffff', 3), 1, 8) +
  line('M-40 -72l-8 16M-20 -68l-2 16M6 -68l2 16M30 -70l8 16', yellow.base, 6) +
  dot(0, -216, 37, sand.dark) +
  dot(-3, -218, 34, sand.base) +
  line('M-13 -226l-8 -8M-21 -226l8 -8M21 -226l-8 -8M13 -226l8 -8', ink.deep, 4.4) +
  cheeks(20, -207, 6) +
  line('M-15 -203Q0 -191 15 -203M-10 -204v7M0 -201v7M10 -204v7', ink.deep, 3.4) +
  path('M0 -216l7 10h-14Z', orange.dark) +
  line('M-30 -188l-10 10M-16 -182l-4 12M14 -182l6 12M28 -188l10 10', yellow.base, 6) +
  path('M-62 -242Q0 -268 62 -242Q0 -224 -62 -242Z', yellow.dark) +
  path('M-32 -248Q-30 -292 0 -294Q30 -292 32 -248Q0 -236 -32 -248Z', yellow.base) +
  path('M-33 -256Q0 -244 33 -256V-247Q0 -235 -33 -247Z', red.base) +
  (crow ? at(84, -166, drawPiece(BIRDS.crow), 0.56) : '');

const hive = ({ a, b }: Brush, buzzing: boolean): Svg => {
  // The bee faces right. flip mirrors the finished bee with its place, so the one made at x -74
  // comes out at 74, facing left.
  const bee = (x: number, y: number, s: number): Svg =>
    at(
      x,
      y,
      oval(-3, -9, 6, 8, '#ffffff', 'opacity=".9"') +
        oval(5, -9, 6, 8, '#ffffff', 'opacity=".9"') +
        oval(0, 0, 12, 8.5, yellow.base) +
        line('M-3 -7V7M4 -7V7', ink.deep, 4) +
        dot(11, -1, 4, ink.deep),
      s,
    );
  // Rings go from bottom to top, each 25 higher than the last; being 29 tall, they overlap by 4.
  // Widths shrink by 12 a ring, but the lowest also loses 5 on each side, so it is 90 wide under
  // one of 88.
  return (
    shadow(120) +
    box(-54, -20, 108, 18, walnut.base, 5) +
    [0, 1, 2, 3]
      .map(
        (i) =>
          box(-50 + i * 6 - (i === 0 ? -5 : 0), -46 - i * 25, 100 - i * 12 - (i === 0 ? 10 : 0), 29, a.dark, 14) +
          box(-50 + i * 6 - (i === 0 ? -5 : 0), -46 - i * 25, 80 - i * 12, 26, a.base, 13) +
          box(-40 + i * 6, -42 - i * 25, 34 - i * 4, 6, a.light, 3),
      )
      .join('') +
    dot(0, -47, 14, walnut.deep) +
    (buzzing
      ? bee(-72, -96, 1) +
        flip(bee(-74, -62, 0.9)) +
        bee(34, -146, 0.8) +
        bee(-38, -150, 0.9) +
        line('M-92 -92q-10 6 -16 -2M92 -58q10 4 14 -4', b.dark, 3)
      : '')
  );
};

/**
 * Door and dark opening use the same outline, so either fills the same place in the wall. Open
 * adds the swung door, a ramp and two white dots in the dark.
 */
const coop = ({ a, b }: Brush, open: boolean): Svg =>
  shadow(220) +
  [-78, 78].map((x) => box(x - 8, -44, 16, 42, walnut.dark, 4)).join('') +
  box(-92, -150, 184, 112, a.base, 6) +
  times(5, (i) => box(-92, -132 + i * 21, 184, 4, a.dark, 0, 'opacity=".6"')) +
  box(52, -150, 40, 112, a.dark, 0, 'opacity=".35"') +
  path('M-112 -146L0 -214L112 -146L100 -134L0 -194L-100 -134Z', b.base) +
  path('M-92 -148L0 -204L92 -148Z', a.base) +
  path('M-112 -146L0 -214V-194L-100 -134Z', b.light) +
  (open
    ? path('M-34 -42V-96Q-34 -122 -6 -122Q22 -122 22 -96V-42Z', ink.deep) +
      path('M22 -42V-96Q40 -108 54 -96V-30Z', walnut.light) +
      path('M-30 -44L-56 -2H0L18 -44Z', walnut.light) +
      line('M-36 -32H12M-44 -18H6', walnut.dark, 4) +
      dot(-16, -78, 5, '#ffffff') +
      dot(2, -78, 5, '#ffffff')
    : path('M-34 -42V-96Q-34 -122 -6 -122Q22 -122 22 -96V-42Z', walnut.base) +
      line('M-26 -56L14 -104M-26 -104L14 -56', walnut.dark, 6) +
      dot(12, -80, 5, yellow.base)) +
  oval(0, -172, 13, 10, ink.deep);

/**
 * The front board is painted after the food, so it hides the lower part of the heap and only what
 * rises above -78 shows.
 */
const trough = ({ a, b }: Brush, full: boolean): Svg =>
  shadow(220) +
  [-74, 74].map((x) => box(x - 9, -30, 18, 28, a.deep, 4)).join('') +
  path('M-100 -78H100L88 -72H-88Z', a.deep) +
  (full
    ? path('M-90 -74Q-60 -104 -24 -90Q6 -112 40 -92Q74 -100 90 -74Z', b.base) +
      dot(-50, -88, 10, orange.base) +
      dot(8, -96, 9, red.base) +
      dot(54, -88, 11, lime.base) +
      path('M-30 -90q6 -14 16 -8', 'none', `stroke="${green.base}" stroke-width="6"`)
    : path('M-94 -76H94L86 -66H-86Z', mix(a.deep, ink.deep, 0.4))) +
  path('M-104 -78H104L84 -20H-84Z', a.base) +
  path('M-104 -78H104L100 -67H-100Z', a.light) +
  line('M-90 -46H90', a.dark, 5);

/**
 * The old look's board is tilted by -37 to follow the roof, which climbs 70 over a run of 94,
 * about 36.7 degrees. The doorway comes after the wall's slats to cover them.
 */
const kennel = ({ a, b }: Brush, old: boolean): Svg =>
  shadow(190) +
  box(-74, -102, 148, 98, a.base, 6) +
  times(4, (i) => box(-74, -84 + i * 22, 148, 4, a.dark, 0, 'opacity=".55"')) +
  path('M-94 -96L0 -166L94 -96L84 -80L0 -142L-84 -80Z', b.base) +
  path('M-74 -100L0 -152L74 -100Z', a.base) +
  path('M-94 -96L0 -166V-142L-84 -80Z', b.light) +
  path('M-34 -4V-50Q-34 -86 0 -86Q34 -86 34 -50V-4Z', ink.deep) +
  (old
    ? path('M40 -132L62 -116L48 -108L58 -96L36 -112Z', ink.deep) +
      line('M-70 -66l18 10 -6 16M52 -60l-10 14 12 12', a.deep, 4) +
      at(-50, -118, box(-22, -6, 44, 12, wood.light, 3) + dot(-15, 0, 2.6, walnut.deep) + dot(15, 0, 2.6, walnut.deep), 1, -37)
    : at(
        0,
        -112,
        path('M-18 -8Q-24 -16 -16 -18Q-8 -18 -8 -10H8Q8 -18 16 -18Q24 -16 18 -8Q24 0 16 2Q8 2 8 -6H-8Q-8 2 -16 2Q-24 0 -18 -8Z', '#ffffff'),
      ));

const cage = ({ a, b }: Brush, open: boolean): Svg => {
  // Bars stand 22 apart with both ends included: -66 to 66 gives 132 / 22 + 1 = 7. The span should
  // be a multiple of 22, or the last bar misses its end. Tops follow an ellipse, -172 at x 0 and
  // about -146 at 66; Math.max keeps the root from turning into NaN beyond 74.
  const bars = (from: number, to: number): Svg =>
    times(Math.round((to - from) / 22) + 1, (i) =>
      line(`M${from + i * 22} -18V${-124 - Math.sqrt(Math.max(0, 1 - ((from + i * 22) / 74) ** 2)) * 48}`, a.base, 5),
    );
  // Open leaves out the bars at 0 and 22, between the group that ends at -22 and the one that
  // starts at 44, and draws the door swung out to the right. The floor tray comes last and covers
  // the feet of the bars.
  return (
    shadow(160) +
    path('M-70 -124Q-66 -176 0 -176Q66 -176 70 -124V-18H-70Z', '#ffffff', 'opacity=".18"') +
    (open ? bars(-66, -22) + bars(44, 66) : bars(-66, 66)) +
    line('M-70 -124Q-66 -176 0 -176Q66 -176 70 -124M-70 -124H70', a.dark, 7) +
    (open
      ? path('M-22 -18V-112H2V-4Z', '#ffffff', 'opacity=".2"') + line('M44 -18V-112L86 -104V-4ZM58 -16V-108M72 -10V-106', a.base, 5)
      : line('M-22 -72H44', a.dark, 5) + box(34, -82, 19, 20, yellow.base, 5) + dot(43, -72, 3, ink.deep)) +
    `<circle cx="0" cy="-187" r="11" fill="none" stroke="${a.dark}" stroke-width="6"/>` +
    box(-80, -20, 160, 18, b.dark, 7) +
    box(-80, -22, 160, 11, b.base, 5)
  );
};

/**
 * deep goes up to 1 and grows heap and hole together: half the hole's width is 34 + 34 * deep, so
 * 37.4, 51 and 68 for the three looks. The inner wall has fixed points that fit only the hole at
 * 1, so 0.5 must not pass the test.
 */
const pit = ({ a }: Brush, deep: number): Svg =>
  path(
    `M34 -2Q${48 + deep * 10} ${-30 - deep * 34} ${84 + deep * 4} ${-22 - deep * 34}Q${112 + deep * 12} ${-8 - deep * 8} ${112 + deep * 12} 6Z`,
    a.base,
  ) +
  path(
    `M34 -2Q${48 + deep * 10} ${-30 - deep * 34} ${84 + deep * 4} ${-22 - deep * 34}Q${66 + deep * 4} ${-8 - deep * 10} ${70 + deep * 6} 4Z`,
    a.light,
  ) +
  oval(-6, 4, 34 + deep * 34, 10 + deep * 11, a.dark) +
  oval(-6, 6, 28 + deep * 32, 7 + deep * 9, ink.deep) +
  (deep > 0.5 ? path('M-64 4A58 16 0 0 1 52 4Q40 -2 -6 -4Q-52 -2 -64 4Z', a.deep) : '');

const den = ({ a, b }: Brush, home: boolean): Svg =>
  shadow(210) +
  path('M-100 0Q-104 -62 -56 -76Q-36 -112 8 -104Q62 -108 74 -68Q106 -50 100 0Z', a.base) +
  path('M-100 0Q-104 -62 -56 -76Q-36 -112 8 -104Q-30 -90 -40 -60Q-76 -50 -74 0Z', a.light) +
  path('M-46 0Q-50 -62 0 -64Q50 -62 46 0Z', ink.deep) +
  (home ? both(15, oval(0, -32, 8, 9, '#ffffff') + dot(1, -31, 4, ink.deep)) : '') +
  path('M-92 0q4 -22 12 -2q6 -24 14 0q4 -14 10 2ZM56 0q4 -22 12 -2q6 -24 14 0q4 -14 10 2Z', b.base);

const mill = ({ a, b }: Brush): Svg =>
  shadow(190) +
  path('M-52 -214H52L78 0H-78Z', a.base) +
  path('M14 -214H52L78 0H24Z', a.dark) +
  path('M-52 -214H-28L-44 0H-78Z', a.light) +
  path('M-64 -210Q-50 -284 0 -290Q50 -284 64 -210Z', b.base) +
  path('M-64 -210Q-50 -284 0 -290Q-26 -260 -28 -210Z', b.light) +
  path('M-24 0V-54Q-24 -78 0 -78T24 -54V0Z', walnut.base) +
  dot(14, -36, 4, yellow.base) +
  both(0, dot(0, -132, 17, '#ffffff') + dot(0, -132, 12, ink.base));
/**
 * The cloth lies on one side of the spar, and four copies at 12, 102, 192 and 282 degrees make the
 * wheel. The far corner (40, -130) is about 136 from the hub, so the wheel can turn at any angle
 * within its box of 280.
 */
const sails = ({ a, b }: Brush): Svg =>
  times(4, (i) =>
    at(
      0,
      0,
      line('M0 0V-134', b.base, 9) + path('M4 -30H40V-130H4Z', a.light) + line('M4 -30H40V-130H4M22 -30V-130M4 -63H40M4 -97H40', b.base, 4),
      1,
      i * 90 + 12,
    ),
  ) +
  dot(0, 0, 14, b.dark) +
  dot(-1, -1, 9, b.light);

/**
 * The whole windmill hands sails a copy of the brush with white and wood, the tones listed for
 * windmillSails, so fixed and separate sails match. The tower look is the mill without any, for
 * use with the separate ones.
 */
export const FIELDS = {
  windmill: piece({
    w: 170,
    h: 294,
    stand: 'floor',
    tones: ['cream', 'red'],
    looks: { whole: (q) => mill(q) + at(0, -226, sails({ ...q, a: TONES.white, b: wood })), tower: mill },
  }),
  /** They turn around (0, 0), 226 above the foot of the tower. */
  windmillSails: piece({ w: 280, h: 280, stand: 'wall', tones: ['white', 'wood'], looks: { plain: sails } }),
  /** One patch through the year. */
  crop: piece({
    w: 230,
    h: 70,
    stand: 'floor',
    tones: ['walnut', 'green'],
    looks: {
      bare: ({ a }) => bed(a),
      sown: ({ a }) => bed(a) + planted(oval(0, -2, 7, 5, yellow.light) + oval(3, -1, 4, 3, yellow.dark)),
      sprouting: ({ a, b }) => bed(a) + planted(line('M0 0V-14', b.dark, 5) + at(0, -12, leaf(b), 0.8)),
      ripe: ({ a }) => bed(a) + planted(cabbage),
      withered: ({ a }) => bed(a) + planted(line('M0 0Q2 -18 14 -20', sand.deep, 5) + path('M14 -22q10 8 2 18q-8 -8 -2 -18Z', sand.dark)),
    },
  }),
  farmTool: piece({
    w: 90,
    h: 240,
    stand: 'floor',
    tones: ['wood', 'red'],
    looks: {
      rake: (q) => rake(q, box(-40, -36, 80, 11, grey.dark, 5) + times(6, (i) => line(`M${-35 + i * 14} -28v22`, grey.dark, 6))),
      fork: (q) => rake(q, line('M0 -84V-62M-26 -8V-44Q-26 -62 0 -62Q26 -62 26 -44V-8M0 -62V-8', grey.dark, 8)),
      hoe: (q) =>
        rake(q, line('M0 -28Q2 -14 18 -14', grey.dark, 9) + path('M10 -30H44L40 -2H14Z', grey.base) + path('M10 -30H44L43 -22H11Z', grey.light)),
    },
  }),
  scarecrow: piece({
    w: 220,
    h: 296,
    stand: 'floor',
    tones: ['blue', 'red'],
    looks: { alone: (q) => scarecrow(q, false), crow: (q) => scarecrow(q, true) },
  }),
  beehive: piece({
    w: 130,
    h: 150,
    stand: 'floor',
    tones: ['yellow', 'grey'],
    looks: { quiet: (q) => hive(q, false), buzzing: (q) => hive(q, true) },
  }),
  coop: piece({ w: 220, h: 216, stand: 'floor', tones: ['orange', 'red'], looks: { closed: (q) => coop(q, false), open: (q) => coop(q, true) } }),
  trough: piece({ w: 210, h: 110, stand: 'floor', tones: ['wood', 'sand'], looks: { empty: (q) => trough(q, false), full: (q) => trough(q, true) } }),
  kennel: piece({ w: 190, h: 168, stand: 'floor', tones: ['wood', 'red'], looks: { neat: (q) => kennel(q, false), old: (q) => kennel(q, true) } }),
  cage: piece({ w: 160, h: 200, stand: 'floor', tones: ['grey', 'wood'], looks: { closed: (q) => cage(q, false), open: (q) => cage(q, true) } }),
  /** Dug in steps. */
  pit: piece({
    w: 220,
    h: 70,
    stand: 'floor',
    tones: ['walnut', 'green'],
    looks: {
      shallow: (q) => pit(q, 0.1),
      deeper: (q) => pit(q, 0.5),
      deep: (q) => pit(q, 1),
      filled: ({ a, b }) =>
        path('M-66 4Q-50 -24 -4 -24Q44 -24 56 4Q0 16 -66 4Z', a.base) +
        path('M-66 4Q-50 -24 -4 -24Q-30 -12 -30 8Z', a.light) +
        line('M6 -22v-12', b.dark, 5) +
        at(6, -32, leaf(b), 0.7),
    },
  }),
  den: piece({ w: 210, h: 112, stand: 'floor', tones: ['white', 'teal'], looks: { empty: (q) => den(q, false), home: (q) => den(q, true) } }),
} as const;
