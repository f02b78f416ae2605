/** For runners: gates, boards with two options, obstacles, what fills up. Words, numbers and pictures are put on by the game. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';

/**
 * Draws the pieces of a running game as SVG strings: gates, a two-sided board, a finish arch,
 * obstacles and containers that fill up. Each RUNNER entry gives piece its size, stance, tones and
 * looks, and the looks call a shared helper with the state to show, such as a side, a fill level
 * or a flag. Nothing is remembered between calls, so a change of state means asking for another
 * look. Within a helper the strings are joined from back to front, and moving a term changes what
 * is hidden.
 */
const { green, red, grey, sky, yellow, ink, walnut } = TONES;

/** The number stands in the middle, at half the height. */
const gateway = ({ w, h }: Brush, c: Ramp, spent = false): Svg => {
  // Stripes are spaced 46 apart from 20 below the post's top. With h at 290 the first starts at
  // -270 and the one with i = 5 covers -40 to -18, just above the ground.
  const post = (x: number): Svg =>
    at(x, 0, shadow(44)) +
    box(x - 13, -h, 26, h, '#ffffff', 8) +
    times(h / 46, (i) => box(x - 13, -h + 20 + i * 46, 26, 22, c.base)) +
    dot(x, -h - 4, 19, c.dark) +
    dot(x - 4, -h - 9, 9, c.light);
  // A spent gate loses its pane and shine but keeps the beam and posts. The pane is partly
  // transparent so that what is behind it shows through. The posts come last to cover the ends of
  // pane and beam at plus and minus w / 2.
  return (
    (spent
      ? ''
      : box(-w / 2, -h + 14, w, h - 20, c.light, 10, 'opacity=".62"') +
        path(`M${-w / 2} ${-h * 0.3}L${w * 0.1} ${-h + 14}h${w * 0.2}L${-w / 2} ${-h * 0.02}Z`, '#ffffff', 'opacity=".3"')) +
    box(-w / 2, -h + 2, w, 18, c.base) +
    post(-w / 2) +
    post(w / 2)
  );
};

/**
 * The darker disc lies 3 lower than the coloured one and 1 larger, so only a thin lower edge of it
 * shows. crossMark is built alike, which lets the board place either mark with the same offsets.
 */
const tickMark = (x: number, y: number): Svg =>
  at(x, y, dot(0, 0, 27, TONES.mint.deep) + dot(0, -3, 26, green.base) + line('M-11 -3L-3 6L12 -11', '#ffffff', 8));

const crossMark = (x: number, y: number): Svg =>
  at(x, y, dot(0, 0, 27, red.deep) + dot(0, -3, 26, red.base) + line('M-9 -12L9 6M9 -12L-9 6', '#ffffff', 8));

/** Two fields, 156 wide, around (-90, -158) and (90, -158). */
const board = ({ a, b }: Brush, right: -1 | 0 | 1): Svg => {
  // side is used as a sign: -1 centres the field on -90 and 1 on 90, so the fields run from -168
  // to -12 and from 12 to 168, leaving 24 between them.
  const field = (side: -1 | 1): Svg => {
    // right names a side and is not a yes or no. Both -1 and 1 are truthy and lead to lime for the
    // matching field and grey for the other; 0 means undecided and gives sky on the left and pink
    // on the right.
    const c = right ? (side === right ? TONES.lime : grey) : side < 0 ? sky : TONES.pink;
    return (
      box(side * 90 - 78, -232, 156, 150, c.dark, 16) +
      box(side * 90 - 78, -236, 156, 148, c.light, 16) +
      path(`M${side * 90 - 78} -140L${side * 90 - 4} -236h40L${side * 90 - 78} -96Z`, '#ffffff', 'opacity=".45"')
    );
  };
  // The marks sit on the fields' upper right corners, so they must follow both fields. For right =
  // -1 the tick is at x -32 and the cross at 148; for right = 1 they swap. While undecided, a
  // double arrow between the fields takes their place.
  return (
    shadow(330) +
    [-120, 120].map((x) => box(x - 10, -92, 20, 90, b.dark, 6) + box(x - 10, -92, 8, 90, b.base, 4)).join('') +
    box(-184, -254, 368, 188, a.dark, 24) +
    box(-184, -260, 368, 186, a.base, 24) +
    box(-176, -256, 352, 9, a.light, 5) +
    field(-1) +
    field(1) +
    (right
      ? tickMark(right * 90 + 58, -236) + crossMark(-right * 90 + 58, -236)
      : dot(0, -160, 25, a.dark) + dot(0, -163, 22, yellow.base) + line('M-8 -163H8M-8 -163l5 -5M-8 -163l5 5M8 -163l-5 -5M8 -163l-5 5', ink.base, 4))
  );
};

/**
 * Lays two rows of n squares, with i % n as the column and Math.floor(i / n) as the row. n has to
 * be even: adding the row to i then shifts the second row by one colour, as with n = 14, where
 * square 0 is white and square 14 below it is dark. With an odd n both rows would start alike. The
 * extra 0.4 of width overlaps the next square to hide hairline seams.
 */
const checks = (x: number, y: number, n: number, size: number): Svg =>
  times(n * 2, (i) => box(x + (i % n) * size, y + Math.floor(i / n) * size, size + 0.4, size, (i + Math.floor(i / n)) % 2 ? ink.deep : '#ffffff'));

/**
 * Fourteen squares of 27 make 378, wider than the 360 panel, so the clip trims the last column and
 * rounds the corners. The crossed look swaps the whole tape for two torn ends and adds five
 * scraps; their colours repeat after four, so the fifth is yellow again.
 */
const finish = ({ a, b }: Brush, crossed: boolean): Svg =>
  shadow(380) +
  [-1, 1].map((s) => box(s * 170 - 14, -290, 28, 290, a.base, 10) + box(s * 170 - 14, -290, 10, 290, a.light, 5)).join('') +
  box(-190, -318, 380, 70, a.dark, 16) +
  clip(box(-180, -312, 360, 54, '#fff', 10), checks(-180, -312, 14, 27)) +
  (crossed
    ? path(
        'M-156 -138Q-110 -130 -96 -96Q-70 -80 -78 -40Q-94 -56 -104 -70Q-120 -110 -156 -114ZM156 -138Q120 -128 104 -84Q110 -50 86 -30Q78 -60 90 -84Q100 -112 156 -114Z',
        b.base,
      ) +
      [
        [-60, -180],
        [-10, -210],
        [44, -170],
        [86, -214],
        [-96, -216],
      ]
        .map(([x = 0, y = 0], i) =>
          at(x, y, box(-6, -4, 12, 8, [yellow.base, sky.base, TONES.pink.base, TONES.lime.base][i % 4] ?? '', 2), 1, i * 40),
        )
        .join('')
    : path('M-156 -138Q0 -126 156 -138V-114Q0 -102 -156 -114Z', b.base) + path('M-156 -138Q0 -126 156 -138V-131Q0 -119 -156 -131Z', b.light));

/**
 * Leaves out the shadow on purpose of use: the fallen look distorts this whole drawing, and a
 * shadow inside it would be skewed and squashed as well.
 */
const hurdle = ({ a, b }: Brush): Svg =>
  [-56, 56].map((x) => line(`M${x} -92V-5M${x} -5h-22`, b.base, 9)).join('') +
  box(-78, -106, 156, 30, '#ffffff', 6) +
  times(4, (i) => path(`M${-70 + i * 40} -106h20l-12 30h-20Z`, a.base));

/**
 * As with the hurdle, the callers add the shadow, so the fallen look can tip the cone and still
 * lay a level, wider shadow under it.
 */
const cone = ({ a }: Brush): Svg =>
  box(-38, -13, 76, 13, a.dark, 6) +
  path('M-9 -92Q0 -98 9 -92L29 -12H-29Z', a.base) +
  path('M-9 -92Q-4 -96 0 -95V-12H-29Z', a.light) +
  path('M-16 -64H16L21 -44H-21Z', '#ffffff');

/**
 * Only the last term depends on cracked: cracks over the body, or motion strokes to the left of
 * it. The strokes stay clear of the stone, whose left edge is near -70.
 */
const boulder = ({ a }: Brush, cracked: boolean): Svg =>
  shadow(140) +
  path('M-66 -40C-70 -84 -40 -122 4 -122C50 -122 72 -84 66 -44C62 -12 36 0 0 0C-34 0 -62 -10 -66 -40Z', a.dark) +
  path('M-62 -46C-64 -84 -36 -117 2 -117C40 -117 54 -92 50 -56C46 -26 26 -12 -4 -12C-34 -12 -60 -18 -62 -46Z', a.base) +
  path('M-40 -70Q-34 -100 2 -104Q-12 -88 -12 -74Q-30 -78 -40 -70Z', a.light) +
  dot(26, -76, 8, a.dark) +
  dot(-16, -36, 10, a.dark) +
  dot(14, -46, 5, a.dark) +
  (cracked
    ? line('M10 -120L-4 -86L14 -62L-10 -34L6 0M14 -62L46 -50M-4 -86L-36 -80', a.deep, 6)
    : line('M-96 -96q-16 24 -6 52M-112 -84q-8 18 -2 34', a.dark, 5));

/** `full` is how high the grain stands; at 1 it reaches the brim. */
const basket = ({ a, b }: Brush, full: number): Svg => {
  // The rim and its dark inside are kept apart from the body because the heap has to go between
  // them.
  const rim = oval(0, -84, 66, 17, a.dark) + oval(0, -82, 56, 12, walnut.dark);
  // The mound is a quadratic curve, so its crown lies halfway to the control point, at -83 - full
  // * 37. The highlight ends on that same crown; at full = 1 this is -120. A change to the 74 must
  // be matched in the 37. Zero gives no heap, so the dark inside shows. Grains follow half a sine
  // wave: at full = 1 there are seven, and the fourth sits near -114, just under the crown.
  const heap =
    full > 0
      ? path(`M-54 -82Q0 ${-84 - full * 74} 54 -82Q0 -62 -54 -82Z`, b.base) +
        path(`M-54 -82Q-20 ${-84 - full * 64} 4 ${-83 - full * 37}Q-20 -78 -20 -73Z`, b.light) +
        times(Math.round(full * 7), (i) => oval(-34 + i * 12, -84 - Math.sin(((i + 1) / 8) * 3.1) * full * 30, 4, 2.6, b.dark))
      : '';
  // The front of the basket comes after the heap and hides its lower edge, so the grain seems to
  // stand inside. The light band goes last to cover the upper ends of the weave lines.
  return (
    shadow(130) +
    rim +
    heap +
    path('M-66 -84Q0 -58 66 -84L50 -6Q0 6 -50 -6Z', a.base) +
    path('M14 -70Q48 -74 66 -84L50 -6Q34 0 16 2Z', a.dark, 'opacity=".5"') +
    line('M-61 -62Q0 -36 61 -62M-57 -40Q0 -16 57 -40M-53 -20Q0 2 53 -20', a.dark, 5) +
    line('M-34 -72L-28 -2M0 -66V2M34 -72L28 -2', a.dark, 4) +
    path('M-68 -86Q0 -58 68 -86L67 -74Q0 -46 -67 -74Z', a.light)
  );
};

const sack = ({ a, b }: Brush, look: 'tied' | 'open' | 'spilt'): Svg => {
  const bag =
    path('M-54 -6Q-66 -66 -28 -100Q0 -108 28 -100Q66 -66 54 -6Q0 6 -54 -6Z', a.dark) +
    path('M-51 -8Q-62 -64 -28 -98Q0 -104 18 -98Q50 -60 40 -8Q0 0 -51 -8Z', a.base) +
    path('M-12 -66Q0 -76 12 -66Q8 -50 0 -36Q-8 -50 -12 -66Z', b.dark) +
    line('M0 -40V-24', b.dark, 4);
  // y is the foot of the mound and w its half width. The curve peaks at 0.55 * w above y, and the
  // highlight stops at 0.54 * w, just inside it: for w = 29 and y = -98 the top is about -114.
  const grain = (x: number, y: number, w: number): Svg =>
    path(`M${x - w} ${y}Q${x} ${y - w * 1.1} ${x + w} ${y}Z`, b.base) +
    path(`M${x - w} ${y}Q${x - w * 0.3} ${y - w * 0.8} ${x} ${y - w * 0.54}Q${x - w * 0.3} ${y - w * 0.2} ${x - w * 0.3} ${y}Z`, b.light);
  // The spilt sack lies on its side, so it has outlines of its own and returns before the upright
  // bag is put together.
  if (look === 'spilt')
    return (
      shadow(190) +
      path('M-84 -6C-98 -62 -54 -88 -12 -82Q18 -78 34 -62V-4Q-20 6 -84 -6Z', a.dark) +
      path('M-82 -10C-94 -60 -54 -84 -12 -78Q14 -74 30 -60V-14Q-22 0 -82 -10Z', a.base) +
      line('M-48 -60Q-24 -56 -22 -34M-60 -30Q-40 -24 -26 -28', a.dark, 4) +
      oval(34, -33, 15, 31, a.light) +
      oval(37, -32, 10, 25, walnut.dark) +
      path('M32 -14Q44 -40 70 -28Q100 -18 112 0H18Q22 -10 32 -14Z', b.base) +
      path('M32 -14Q44 -40 66 -29Q54 -14 60 0H18Q22 -10 32 -14Z', b.light) +
      dot(122, -3, 4, b.dark) +
      dot(84, -26, 3, b.dark)
    );
  // For the open sack the order is dark mouth, grain, then the rolled lip, which covers the front
  // foot of the grain. The tied one gets a gathered top with a red cord across its base.
  return (
    shadow(120) +
    bag +
    (look === 'open'
      ? oval(0, -100, 34, 11, walnut.dark) +
        grain(0, -98, 29) +
        path('M-36 -102Q0 -84 36 -102Q34 -88 24 -86Q0 -78 -26 -86Q-36 -90 -36 -102Z', a.light)
      : path('M-24 -98Q-36 -128 -16 -124Q0 -134 16 -124Q36 -128 24 -98Z', a.light) + line('M-25 -100Q0 -92 25 -100', red.base, 8))
  );
};

export const RUNNER = {
  gateway: piece({
    w: 270,
    h: 290,
    stand: 'floor',
    tones: ['blue', 'red'],
    looks: { good: (q) => gateway(q, q.a), bad: (q) => gateway(q, q.b), spent: (q) => gateway(q, grey, true) },
  }),
  choiceBoard: piece({
    w: 370,
    h: 264,
    stand: 'floor',
    tones: ['violet', 'wood'],
    looks: { asking: (q) => board(q, 0), left: (q) => board(q, -1), right: (q) => board(q, 1) },
  }),
  finishArch: piece({
    w: 380,
    h: 320,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: { tape: (q) => finish(q, false), crossed: (q) => finish(q, true) },
  }),
  hurdle: piece({
    w: 170,
    h: 110,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: {
      up: (q) => shadow(170) + hurdle(q),
      // SVG applies the list from right to left: squash to 0.42 of the height, skew, then move.
      // The top of the bar at (0, -106) becomes (0, -44.5), leans to about (30, -44.5) and ends
      // near (4, -48.5). Another order would give another shape.
      fallen: (q) => `${shadow(170)}<g transform="translate(-26 -4) skewX(-34) scale(1 .42)">${hurdle(q)}</g>`,
    },
  }),
  cone: piece({
    w: 80,
    h: 100,
    stand: 'floor',
    tones: ['orange', 'white'],
    looks: { up: (q) => shadow(92) + cone(q), fallen: (q) => shadow(120) + at(44, -26, cone(q), 1, -76) },
  }),
  boulder: piece({
    w: 150,
    h: 124,
    stand: 'floor',
    tones: ['grey', 'white'],
    looks: { rolling: (q) => boulder(q, false), cracked: (q) => boulder(q, true) },
  }),
  pothole: piece({
    w: 180,
    h: 60,
    stand: 'flat',
    tones: ['grey', 'sky'],
    looks: {
      // The last path repeats the upper contour of the dark hole point for point and returns a
      // little lower, which leaves a strip that reads as the far wall. The outer outline is the
      // same in the puddle and mended looks, so the three can replace one another in place.
      hole: ({ a }) =>
        path('M-88 4L-70 -20L-34 -24L0 -30L40 -22L78 -16L88 6L60 24L12 28L-40 26Z', a.light) +
        path('M-74 4L-56 -12L-30 -14L2 -20L38 -14L66 -8L74 6L50 16L10 20L-36 18Z', ink.deep) +
        path('M-74 4L-56 -12L-30 -14L2 -20L38 -14L66 -8L62 0L30 -4L0 -8L-34 -2Z', a.deep),
      puddle: ({ a, b }) =>
        path('M-88 4L-70 -20L-34 -24L0 -30L40 -22L78 -16L88 6L60 24L12 28L-40 26Z', a.light) +
        oval(0, 1, 72, 18, b.dark) +
        oval(0, 3, 64, 14, b.base) +
        line('M-34 -2h34M10 8h26', b.light, 5),
      mended: ({ a }) =>
        path('M-88 4L-70 -20L-34 -24L0 -30L40 -22L78 -16L88 6L60 24L12 28L-40 26Z', a.dark) +
        [-40, -10, 22, 48].map((x, i) => dot(x, i % 2 ? 8 : -6, 4, a.base)).join(''),
    },
  }),
  peel: piece({
    w: 110,
    h: 70,
    stand: 'floor',
    tones: ['yellow', 'cream'],
    looks: {
      lying: ({ a, b }) =>
        shadow(120) +
        path('M0 -62Q-24 -40 -58 -6Q-34 -2 -8 -26Q-6 -4 10 0Q18 -10 12 -30Q36 -4 58 -8Q32 -40 8 -62Z', a.base) +
        path('M0 -56Q-20 -36 -42 -12Q-24 -14 -6 -32Q-2 -14 6 -8Q10 -18 8 -34Q26 -14 44 -14Q26 -36 6 -56Z', b.base) +
        box(-5, -72, 14, 14, walnut.dark, 4),
    },
  }),
  speedStrip: piece({
    w: 190,
    h: 120,
    stand: 'flat',
    tones: ['lime', 'violet'],
    looks: {
      // Arrows shrink with distance to match the strip, which narrows from 94 to 70 on either
      // side. Their half widths are 50, 45 and 40 from the nearest to the farthest.
      fast: ({ a }) =>
        path('M-70 -56H70L94 56H-94Z', a.dark) +
        [34, 0, -32]
          .map((y, i) =>
            path(
              `M${-50 + i * 5} ${y + 14}L0 ${y - 14}L${50 - i * 5} ${y + 14}V${y + 2}L0 ${y - 26}L${-50 + i * 5} ${y + 2}Z`,
              i % 2 ? a.base : a.light,
            ),
          )
          .join(''),
      sticky: ({ b }) =>
        path(
          'M-80 -36C-60 -62 -30 -40 -6 -52C30 -66 70 -50 82 -26C98 0 96 30 70 44C34 58 10 44 -20 54C-60 64 -98 40 -92 8C-92 -8 -92 -22 -80 -36Z',
          b.dark,
        ) +
        path('M-72 -30C-54 -50 -30 -32 -4 -42C28 -54 62 -42 72 -22C84 2 80 22 60 34C30 44 8 32 -20 42C-54 50 -84 32 -80 6Z', b.base) +
        oval(-36, -16, 18, 8, b.light) +
        dot(28, 12, 8, b.dark) +
        dot(-18, 24, 6, b.dark),
    },
  }),
  basket: piece({
    w: 140,
    h: 130,
    stand: 'floor',
    tones: ['wood', 'yellow'],
    looks: {
      // The looks are fixed steps of fill passed on to basket, so a level in between needs a look
      // of its own.
      empty: (q) => basket(q, 0),
      low: (q) => basket(q, 0.25),
      half: (q) => basket(q, 0.55),
      full: (q) => basket(q, 1),
      heaped: (q) => basket(q, 1.5),
      // Starts from the low basket, since much of the grain is now outside, then paints the hole
      // and the pile over its front. The dark crack comes last to mark the torn edge on top of the
      // grain.
      burst: (q) =>
        basket(q, 0.25) +
        path('M-8 -62L10 -44L-4 -30L14 -10L0 4H44L46 -20Z', q.b.base) +
        path('M-20 4Q18 -34 74 4Z', q.b.base) +
        path('M-20 4Q4 -22 22 -18Q10 -6 12 4Z', q.b.light) +
        line('M-8 -64L10 -44L-4 -30L14 -10', q.a.deep, 6),
    },
  }),
  grainSack: piece({
    w: 130,
    h: 130,
    stand: 'floor',
    tones: ['sand', 'yellow'],
    looks: { tied: (q) => sack(q, 'tied'), open: (q) => sack(q, 'open'), spilt: (q) => sack(q, 'spilt') },
  }),
} as const;
