/** For weddings, and other days with firecrackers. */
import { glow } from '../light';
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { glint, star, twinJoy } from './tale-parts';

/**
 * Ramps that do not follow the chosen tones, for things such as leaves, rope and gold. Parts that
 * should follow them are painted from the brush.
 */
const { yellow, pink, red, green, grey, cream, white, sky, coral, sand, walnut, orange } = TONES;

/**
 * Its measures are shares of r, so a rose can be made in any size without at(). The lighter disc
 * is smaller and moved up and left: with r 10 it has a radius of 8.4 at (-1, -1.2), which leaves a
 * rim of 0.6 on the left and 2.6 on the right.
 */
const rose = (x: number, y: number, r: number, c: Ramp): Svg =>
  dot(x, y, r, c.dark) +
  dot(x - r * 0.1, y - r * 0.12, r * 0.84, c.base) +
  line(
    `M${x - r * 0.4} ${y + r * 0.1}Q${x} ${y - r * 0.7} ${x + r * 0.4} ${y}Q${x + r * 0.1} ${y + r * 0.5} ${x - r * 0.1} ${y + r * 0.1}`,
    c.light,
    r * 0.2,
  );

const joySign = ({ a }: Brush, torn: boolean): Svg => {
  // Both looks start from the full sheet, sign included, so the tear needs to add just what
  // differs.
  const sheet =
    path('M-78 -78L0 -92L78 -78L92 0L78 78L0 92L-78 78L-92 0Z', a.dark) +
    path('M-75 -76L0 -89L75 -76L88 0L75 74L0 87L-75 74L-88 0Z', a.base) +
    twinJoy(yellow.light, 0.86);
  // Two ragged shapes over the right side of the sheet, the second starting further right. The
  // dark strip between them, from 18 to 46 at y -54, reads as the shadow behind the paper that
  // curls away.
  return torn
    ? sheet +
        path('M92 0L78 78L44 84L30 52L44 24L20 2L38 -28L18 -54L32 -87L78 -78Z', a.deep) +
        path('M92 0L78 78L62 80L56 52L66 24L50 2L64 -28L46 -54L54 -83L78 -78Z', a.light)
    : sheet;
};

const cake = ({ a, b }: Brush, look: 'whole' | 'cut' | 'fallen'): Svg => {
  // w is half the width, y the lower edge and h the height without icing, which adds 8 on top. The
  // dripping edge is drawn from right to left in waves of 22; rounding w / 11 keeps their sum
  // within 11 of the full width, and Z closes the rest. For w 50 that is 5 waves, 110 against 100.
  // The same tier gets round(50 / 13) = 4 dots, at x -37, -11, 15 and 41.
  const tier = (w: number, y: number, h: number): Svg =>
    box(-w, y - h, w * 2, h, b.base, 10) +
    box(w * 0.3, y - h, w * 0.7, h, b.dark, 10, 'opacity=".6"') +
    path(
      `M${-w} ${y - h + 8}Q${-w} ${y - h - 8} ${-w + 14} ${y - h - 8}H${w - 14}Q${w} ${y - h - 8} ${w} ${y - h + 8}${times(Math.round(w / 11), () => `q-5.5 ${14} -11 0t-11 0`)}Z`,
      a.light,
    ) +
    times(Math.round(w / 13), (i) => dot(-w + 13 + i * 26, y - 3, 7, a.base));
  const top =
    rose(-12, -166, 13, pink) +
    rose(12, -168, 14, red) +
    rose(0, -180, 11, pink) +
    path('M-26 -160q-14 -2 -16 -14q14 0 16 14ZM28 -162q14 -2 16 -14q-14 0 -16 14Z', green.base);
  // The tiers are drawn with their lower edge at y 0 and moved by at(), so that they tip about the
  // middle of that edge. With another y they would swing away from their place when turned.
  if (look === 'fallen')
    return (
      shadow(210) +
      at(-42, -8, tier(58, 0, 46), 1, -7) +
      at(34, -44, tier(40, 0, 38), 1, 64) +
      path('M-30 2Q-10 -24 16 -12Q44 -20 56 2Z', a.light) +
      at(84, -14, rose(0, 0, 14, red) + rose(-18, 3, 12, pink) + rose(12, 5, 10, pink))
    );
  // From the bottom up, each tier starts 4 below the top of the icing under it: the first is iced
  // up to -72 and the second starts at -68, the second up to -122 and the third starts at -118. So
  // no gap shows, and a new height for one means moving those above. The cut is painted over the
  // right of the lowest tier, with a fresh strip of icing along its top.
  return (
    shadow(170) +
    box(-84, -12, 168, 10, grey.light, 5) +
    box(-14, -8, 28, 8, grey.base) +
    tier(72, -12, 52) +
    tier(50, -68, 46) +
    tier(30, -118, 34) +
    top +
    (look === 'cut'
      ? path('M18 -64H72V-14H40Z', cream.base) +
        path('M18 -64L40 -14V-26L26 -64Z', cream.dark) +
        line('M30 -50H72M36 -34H72', pink.base, 6) +
        path('M18 -72H72V-62H18Z', a.light)
      : '')
  );
};

/**
 * Open and empty share the raised lid and the cushion; closed is a drawing of its own. The ring
 * goes down to about y -51, but a second strip of cushion is laid over it from -58, so it seems to
 * stick in the slit. That strip must stay after the circles and before the stone.
 */
const ringBox = ({ a, b }: Brush, look: 'closed' | 'open' | 'empty'): Svg =>
  shadow(120) +
  (look === 'closed'
    ? box(-50, -78, 100, 74, a.dark, 14) +
      path('M-50 -50V-64Q-50 -82 -30 -82H30Q50 -82 50 -64V-50Z', a.base) +
      path('M-40 -66Q-38 -76 -26 -76H8Q-8 -66 -40 -66Z', a.light) +
      box(-50, -52, 100, 6, a.deep) +
      box(-9, -60, 18, 19, b.base, 5)
    : path('M-52 -52L-44 -116Q-42 -126 -30 -126H30Q42 -126 44 -116L52 -52Z', a.dark) +
      path('M-41 -56L-35 -108Q-34 -114 -26 -114H26Q34 -114 35 -108L41 -56Z', white.base) +
      box(-52, -54, 104, 50, a.base, 12) +
      box(-52, -54, 104, 10, a.light, 6) +
      box(-40, -60, 80, 16, white.dark, 8) +
      box(-12, -60, 24, 7, grey.base, 3) +
      (look === 'open'
        ? `<circle cx="0" cy="-68" r="17" fill="none" stroke="${yellow.dark}" stroke-width="7"/><circle cx="-1" cy="-69" r="17" fill="none" stroke="${yellow.base}" stroke-width="4"/>` +
          box(-40, -58, 80, 14, white.dark, 7) +
          path('M-15 -92L-8 -101H8L15 -92L0 -76Z', sky.base) +
          path('M-15 -92L-8 -101H0L-4 -92L0 -76Z', sky.light) +
          glow(glint(26, -108, 15, '#ffffff'))
        : ''));

const arch = ({ a, b }: Brush, look: 'flowers' | 'bare' | 'withered'): Svg => {
  // Turns step i of n into a point on the arch. The first 0.26 of the way climbs the left post,
  // the last 0.26 goes down the right one, and between them lies half an ellipse of 120 by 104
  // about (0, -188). These shares keep the steps nearly even, about 28 on the posts and 29 on the
  // curve. With n 25, step 0 is (-120, -8), step 6 about (-120, -174), step 13 near (16, -291) and
  // step 25 (120, -8).
  const bow = (i: number, n: number): readonly [number, number] => {
    const t = i / n;
    if (t < 0.26) return [-120, -8 - (t / 0.26) * 180];
    if (t > 0.74) return [120, -8 - ((1 - t) / 0.26) * 180];
    // Runs from 0 to pi over the curved part. At 0.26 it is 0, which gives (-120, -188), the top
    // of the left post, so the pieces join without a jump.
    const turn = ((t - 0.26) / 0.48) * Math.PI;
    return [-Math.cos(turn) * 120, -188 - Math.sin(turn) * 104];
  };
  const n = 25;
  // Holds the same 120, 104 and 188 as bow. Change them in both places, or the flowers will leave
  // the frame.
  const frame = `M-120 -4V-188A120 104 0 0 1 120 -188V-4`;
  return (
    [-120, 120].map((x) => at(x, 0, shadow(70))).join('') +
    line(frame, b.dark, 13) +
    line(frame, b.light, 6) +
    (look === 'bare'
      ? ''
      : times(n + 1, (i) => {
          const [x, y] = bow(i, n);
          // Fresh flowers take a, white and coral in turn; the withered ones have a single dry
          // colour and ignore the tones. The fallback to a is for the type checker, as i % 3 stays
          // within the list.
          const [leaf, flower] =
            look === 'flowers' ? [i % 2 ? green.base : green.dark, [a, white, coral][i % 3] ?? a] : [i % 2 ? sand.dark : walnut.light, sand];
          // Leaf and flower lean to opposite sides, and odd and even steps swap them, so the row
          // does not look straight. Withered keeps its 26 leaves but has a flower at every third
          // step, 0 to 24, which makes 9, with a radius of 9 in place of 15.
          return (
            oval(x + (i % 2 ? 13 : -13), y + 6, 17, 11, leaf) +
            (look === 'flowers' || i % 3 === 0 ? rose(x + (i % 2 ? -5 : 6), y, look === 'flowers' ? 15 : 9, flower) : '')
          );
        }))
  );
};

/**
 * The ribbons come first, so the petals cover their knot. Petals are drawn upwards from (0, 0) and
 * turned about it: eight outer ones at steps of 45 degrees, six inner ones at steps of 60. The
 * extra 20 keeps the inner ones from lying exactly on the outer.
 */
const silkFlower = ({ a }: Brush, wide: boolean): Svg =>
  (wide
    ? path('M-30 0Q-90 44 -170 -6L-166 -26Q-90 16 -20 -16ZM30 0Q90 44 170 -6L166 -26Q90 16 20 -16Z', a.dark) +
      line('M-40 8Q-96 30 -160 -8M40 8Q96 30 160 -8', a.base, 6)
    : path('M-18 22L-34 94L-14 84L-2 96L4 26ZM18 22L34 94L14 84L2 96L-4 26Z', a.dark) +
      path('M-12 22L-24 82L-10 74L-2 26ZM18 22L30 80L20 72L4 26Z', a.base)) +
  times(8, (i) => at(0, 0, path('M0 0Q-24 -20 -15 -43Q0 -52 15 -43Q24 -20 0 0Z', i % 2 ? a.base : a.dark), 1, i * 45)) +
  times(6, (i) => at(0, 0, path('M0 0Q-15 -13 -9 -27Q0 -33 9 -27Q15 -13 0 0Z', i % 2 ? a.light : a.base), 1, i * 60 + 20)) +
  dot(0, 0, 10, a.deep) +
  dot(-1, -1, 7, yellow.base);

const crackers = ({ a, b }: Brush, look: 'hanging' | 'banging' | 'burnt'): Svg => {
  // Pairs of crackers on the string. Banging has fewer, as the lower ones are going off; burnt
  // draws none and does not use this number.
  const n = look === 'banging' ? 5 : 9;
  // A pair that spreads like a roof: the left one turns 38 degrees outwards, the right one the
  // other way. A cracker of 33 then reaches about 26 down, more than the step of 19, so the next
  // pair overlaps the one above.
  const one = (i: number): Svg =>
    at(
      0,
      26 + i * 19,
      [-1, 1]
        .map((s) => at(s * 4, 0, box(-7, 0, 14, 33, i % 2 ? a.base : a.dark, 4) + box(-7, 5, 14, 4, b.base) + box(-7, 24, 14, 4, b.base), 1, -s * 38))
        .join(''),
    );
  // The string grows with the pairs: 36 + 9 * 19 = 207 for hanging, 131 for banging, where the
  // flash at y 148 hides its end. Burnt has a fixed 120 and scraps below it. The knot follows the
  // string and covers its upper end.
  return (
    line(`M0 0V${look === 'burnt' ? 120 : 36 + n * 19}`, walnut.base, 5) +
    (look === 'burnt'
      ? line('M0 60l-8 8M0 84l7 8M0 104l-6 8', walnut.dark, 4) +
        [
          [-34, 178],
          [10, 186],
          [40, 172],
          [-10, 168],
          [-56, 188],
          [62, 190],
        ]
          .map(([x = 0, y = 0], i) => at(x, y, box(-6, -4, 12, 8, i % 2 ? a.base : a.light, 2), 1, i * 50))
          .join('') +
        line('M4 130q-16 -20 0 -36', grey.light, 6, 'opacity=".7"')
      : times(n, one)) +
    box(-16, -4, 32, 18, b.dark, 6) +
    box(-16, -4, 32, 8, b.base, 4) +
    (look === 'banging'
      ? glow(at(0, 148, star(9, 48, 25, orange.base) + star(9, 34, 17, yellow.base, 12) + dot(0, 0, 11, '#ffffff'))) +
        [
          [-50, 108],
          [48, 120],
          [-60, 170],
          [58, 180],
        ]
          .map(([x = 0, y = 0], i) => at(x, y, box(-6, -4, 12, 8, i % 2 ? a.base : a.light, 2), 1, i * 50))
          .join('')
      : '')
  );
};

const glasses = ({ a, b }: Brush, look: 'tower' | 'fallen'): Svg => {
  // The foot stands at (x, y) and the glass rises 38 from there, so a turn tips it about its foot.
  const one = (x: number, y: number, turn = 0): Svg =>
    at(
      x,
      y,
      path('M-14 -38H14Q16 -16 0 -14Q-16 -16 -14 -38Z', a.light) +
        path('M-13 -28H13Q12 -16 0 -14Q-12 -16 -13 -28Z', b.base) +
        line('M0 -14V-3M-9 -2H9', a.base, 4) +
        line('M-9 -34V-26', '#ffffff', 3),
      1,
      turn,
    );
  // Rows of 4, 3, 2 and 1, with 39 between them, 1 more than a glass is high. Glasses stand 36
  // apart and each row shifts by 18, so a foot, 9 to either side, rests on the two rims below,
  // which end 4 from its middle. In the fallen look the puddle goes first, to lie under the
  // glasses.
  return look === 'tower'
    ? shadow(160) +
        [-54, -18, 18, 54].map((x) => one(x, 0)).join('') +
        [-36, 0, 36].map((x) => one(x, -39)).join('') +
        [-18, 18].map((x) => one(x, -78)).join('') +
        one(0, -117) +
        glow(glint(34, -142, 13, '#ffffff'))
    : shadow(200) +
        oval(10, -3, 80, 10, b.light) +
        one(-60, -2) +
        one(-18, -8, 78) +
        one(30, -6, -84) +
        one(70, -10, 100) +
        one(-44, -40, 24) +
        path('M84 -12l10 -16 6 18ZM-6 -10l6 -14 10 12Z', a.light) +
        line('M0 -64l-4 -16M28 -56l10 -14', a.dark, 5);
};

/**
 * The y of a drawing has to suit its stand: cake, box, arch and glasses rise from 0 into negative
 * numbers, the crackers run down from 0, and the sign and the silk flower have their centre at (0,
 * 0).
 */
export const WEDDING = {
  joySign: piece({
    w: 190,
    h: 190,
    stand: 'wall',
    tones: ['red', 'yellow'],
    looks: { whole: (q) => joySign(q, false), torn: (q) => joySign(q, true) },
  }),
  tierCake: piece({
    w: 180,
    h: 192,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: { whole: (q) => cake(q, 'whole'), cut: (q) => cake(q, 'cut'), fallen: (q) => cake(q, 'fallen') },
  }),
  ringBox: piece({
    w: 110,
    h: 130,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: { closed: (q) => ringBox(q, 'closed'), open: (q) => ringBox(q, 'open'), empty: (q) => ringBox(q, 'empty') },
  }),
  flowerArch: piece({
    w: 290,
    h: 310,
    stand: 'floor',
    tones: ['pink', 'white'],
    looks: { flowers: (q) => arch(q, 'flowers'), bare: (q) => arch(q, 'bare'), withered: (q) => arch(q, 'withered') },
  }),
  /** On a groom's chest, or with long ends that two people hold. */
  silkFlower: piece({
    w: 110,
    h: 150,
    stand: 'wall',
    tones: ['red', 'yellow'],
    looks: { worn: (q) => silkFlower(q, false), held: (q) => silkFlower(q, true) },
  }),
  crackers: piece({
    w: 110,
    h: 220,
    stand: 'ceiling',
    tones: ['red', 'yellow'],
    looks: { hanging: (q) => crackers(q, 'hanging'), banging: (q) => crackers(q, 'banging'), burnt: (q) => crackers(q, 'burnt') },
  }),
  glassTower: piece({
    w: 170,
    h: 160,
    stand: 'floor',
    tones: ['sky', 'yellow'],
    looks: { tower: (q) => glasses(q, 'tower'), fallen: (q) => glasses(q, 'fallen') },
  }),
} as const;
