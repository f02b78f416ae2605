/** Palace and old China: what an emperor sends, a lady wears, a thief is after. */
import { glow } from '../light';
import { mix, type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { both, glint, tassel } from './tale-parts';

/**
 * Draws court and antique objects as SVG strings and offers them in TREASURES, with a size, a
 * stand, tones and named looks for each. A look binds a state word to a drawing function, which
 * either returns early for a quite different shape, such as a rolled scroll, or adds layers to a
 * common base. Wall pieces are drawn around (0, 0), and the ingot stands on y 0. Helpers for
 * lettering, rods and the painted scene are shared between states, and later strings paint over
 * earlier ones. Damage is shown by separate outlines or by a strip painted on top.
 */
const { red, yellow, cream, ink, grey, pink, walnut, sand, green, teal, white } = TONES;

/**
 * Suggests handwriting with n strokes spread over h, every third one shorter. For n 5 and h 66 the
 * pitch is 13.2, with strokes of about 7.9, 7.9 and 4.5 before the pattern repeats.
 */
const column = (n: number, x: number, y: number, h: number, c: string): Svg =>
  times(n, (i) => line(`M${x} ${y + i * (h / n)}v${(h / n) * (i % 3 === 2 ? 0.34 : 0.6)}`, c, 6));

/**
 * Upright and centred on y 0, so an h of 138 runs from -69 to 69 with a knob just past either end.
 */
const rod = (x: number, h: number, c: Ramp, knob: Ramp): Svg =>
  box(x - 10, -h / 2, 20, h, c.base, 8) +
  box(x - 10, -h / 2, 8, h, c.light, 4) +
  dot(x, -h / 2 - 3, 11, knob.base) +
  dot(x, h / 2 + 3, 11, knob.dark);

const edict = ({ a, b }: Brush, look: 'open' | 'rolled' | 'torn'): Svg => {
  // The rolled form shares nothing with the open sheet, so it returns before cloth and words are
  // built.
  if (look === 'rolled')
    return at(
      0,
      0,
      box(-84, -21, 168, 42, a.dark, 18) +
        box(-84, -21, 168, 34, a.base, 16) +
        box(-74, -16, 148, 7, a.light, 3) +
        both(92, box(-12, -15, 24, 30, b.base, 8) + box(-12, -15, 24, 10, b.light, 5)) +
        box(-13, -24, 26, 48, red.base, 5) +
        dot(0, 0, 15, red.dark) +
        dot(0, 0, 8, yellow.light),
      1,
      -14,
    );
  const cloth = box(-98, -56, 196, 114, a.dark, 4) + box(-98, -58, 196, 112, a.base, 4) + box(-88, -48, 176, 92, cream.light, 4);
  // Columns alternate between 5 and 4 strokes so that the lines end unevenly; the red seal fills
  // the space to their right.
  const words =
    [-62, -38, -14, 10].map((x, i) => column(5 - (i % 2), x, -34, 66, ink.base)).join('') +
    box(30, -16, 44, 44, red.base, 6) +
    line('M40 -6h24v24h-24ZM52 -6v24M40 6h24', '#ffffff', 3.4);
  // The halves are separate outlines whose torn edges match: the right edge is the left one
  // shifted by 14, for example -6 and 8, or -18 and -4. Change both together. Each half carries
  // its own rod and turns with it, the lettering on the left and the seal on the right. In the
  // open look the rods come last and cover the ends of the cloth.
  return look === 'torn'
    ? at(
        -14,
        4,
        rod(-98, 138, b, yellow) +
          path('M-98 -58H-6L-16 -34L0 -16L-18 4L-4 24L-14 54H-98Z', a.base) +
          path('M-88 -48H-10L-20 -34L-6 -16L-22 4L-10 24L-18 44H-88Z', cream.light) +
          [-66, -42].map((x) => column(4, x, -34, 66, ink.base)).join(''),
        1,
        -7,
      ) +
        at(
          16,
          4,
          rod(98, 138, b, yellow) +
            path('M98 -58H8L-2 -34L14 -16L-4 4L10 24L0 54H98Z', a.base) +
            path('M88 -48H14L6 -34L20 -16L4 4L16 24L8 44H88Z', cream.light) +
            box(34, -16, 44, 44, red.base, 6) +
            line('M44 -6h24v24h-24ZM56 -6v24M44 6h24', '#ffffff', 3.4),
          1,
          8,
        )
    : cloth + words + rod(-104, 138, b, yellow) + rod(104, 138, b, yellow);
};

/**
 * The blossoms come from a flat list of x and y in turn. Even indexes draw a dot using the next
 * value as y, and odd ones add nothing, so six numbers make three dots, the first at (-22, -44).
 * Add values in pairs.
 */
const picture = ({ a }: Brush): Svg =>
  path('M-46 30Q-30 -22 -14 10Q4 -40 24 6Q36 -10 48 30Z', grey.base) +
  path('M-46 30Q-30 -22 -14 10Q-22 14 -22 30ZM-6 30Q4 -40 24 6Q10 10 14 30Z', grey.light) +
  dot(30, -46, 11, red.base) +
  line('M-40 46Q-10 38 44 46M-20 56H30', a.dark, 4) +
  line('M-46 -58q10 6 18 26M-36 -48l16 2M-34 -36l-8 12', ink.base, 4) +
  [-22, -44, -20, -30, -44, -24].map((v, i, all) => (i % 2 ? '' : dot(v, all[i + 1] ?? 0, 5, pink.dark))).join('');

const hanging = (q: Brush, look: 'painted' | 'blank' | 'torn' | 'rolled'): Svg => {
  // The Brush is kept whole as q as well, because picture needs to receive it.
  const { a, b } = q;
  // A rod centred on y; the open scroll uses it at both ends to cover the edges of the mount.
  const bar = (y: number): Svg => box(-76, y - 8, 152, 16, b.base, 8) + box(-76, y - 8, 152, 6, b.light, 3) + both(78, dot(0, y, 9, yellow.base));
  // Shared by the hung and rolled forms, and painted first so that its lower ends at -116
  // disappear behind the rod or the roll.
  const cord = line('M-40 -116L0 -142L40 -116', b.dark, 4) + dot(0, -143, 5, grey.dark);
  if (look === 'rolled')
    return (
      cord +
      box(-70, -118, 140, 34, a.dark, 15) +
      box(-70, -118, 140, 28, a.base, 13) +
      both(74, dot(0, -102, 9, yellow.base)) +
      line('M-10 -120v36M10 -120v36', red.base, 5) +
      path('M-10 -84l-4 22 10 -8ZM10 -84l4 22 -10 -8Z', red.base)
    );
  // The torn look keeps the picture but loses the seal. Its tear is a strip painted in a fixed
  // mixture of walnut and sand, not a gap, so the wall behind does not show through.
  return (
    cord +
    box(-64, -110, 128, 222, a.dark, 3) +
    box(-52, -92, 104, 178, cream.light, 2) +
    (look === 'blank' ? '' : at(0, -10, picture(q), 1.05)) +
    (look === 'painted' ? box(30, 58, 16, 18, red.base, 3) : '') +
    (look === 'torn' ? path('M-64 8L-34 20L-18 4L8 26L30 10L64 30V48L34 28L10 44L-14 24L-34 38L-64 24Z', mix(walnut.light, sand.base, 0.5)) : '') +
    bar(-110) +
    bar(112)
  );
};

/**
 * The dashed hem is a raw path because it has a stroke and no fill. The flower is one petal, 12
 * above its own origin, repeated at turns of 72 degrees: 0, 72, 144, 216 and 288 close the circle.
 * A clean handkerchief skips both additions.
 */
const hanky = ({ a, b }: Brush, look: 'clean' | 'flower' | 'stained'): Svg =>
  path('M-62 -44Q0 -60 60 -46Q70 0 58 50Q0 40 -60 52Q-68 0 -62 -44Z', a.dark) +
  path('M-59 -42Q0 -56 56 -44Q64 0 54 45Q0 36 -57 47Q-64 0 -59 -42Z', a.base) +
  path('M-59 -42Q0 -56 56 -44L-50 34Q-62 0 -59 -42Z', a.light) +
  `<path d="M-49 -33Q0 -44 46 -35Q53 0 45 35Q0 28 -48 37Q-53 0 -49 -33Z" fill="none" stroke="${b.base}" stroke-width="3.4" stroke-dasharray="8 6"/>` +
  (look === 'flower'
    ? times(5, (i) => at(18, 8, oval(0, -12, 8, 11, b.base), 1, i * 72)) +
      dot(18, 8, 6, yellow.base) +
      path('M4 20Q-16 18 -26 30Q-8 36 4 20Z', green.base)
    : '') +
  (look === 'stained'
    ? path('M-20 -14Q-26 -30 -6 -28Q12 -40 22 -22Q44 -18 32 2Q34 24 12 18Q-6 30 -14 12Q-34 6 -20 -14Z', walnut.light, 'opacity=".85"') +
      dot(40, 20, 5, walnut.light)
    : '');

const hairpin = ({ a, b }: Brush, look: 'whole' | 'broken'): Svg => {
  // Five petals 72 degrees apart, with 10 added to tilt the flower. It is painted after the pin to
  // cover its upper end.
  const head =
    times(5, (i) => at(-52, -22, oval(0, -15, 11, 14, b.base) + oval(-2, -17, 5, 7, b.light), 1, i * 72 + 10)) +
    dot(-52, -22, 9, a.light) +
    tassel(-70, 14, b, 0.62) +
    tassel(-50, 22, b, 0.62);
  // Draws one line twice, 10 and then 6.4 wide, which leaves a dark edge of 1.8 on both sides.
  const pin = (d: string): Svg => line(d, a.dark, 10) + line(d, a.base, 6.4);
  // The broken pin stops at (4, 7), on the line of the whole one, and the loose piece starts at
  // (20, 14) with a flatter slope, so the gap reads as a snap.
  return look === 'whole'
    ? pin('M-46 -18L72 40') + head
    : at(0, 0, pin('M-46 -18L4 7') + head) + at(10, 14, pin('M10 0L66 20')) + line('M8 -14l6 -12M20 -6l14 -6M-2 26l-6 12', a.dark, 4);
};

/**
 * Lifts and shrinks the fan so that disc, handle and tassel together sit around the middle: the
 * top lands near -110. fan is declared further down, which works because this body runs only when
 * called, after that constant has been set.
 */
const silkFan = (q: Brush, look: 'painted' | 'plain' | 'torn'): Svg => at(0, -42, fan(q, look), 0.9);

/**
 * The tinted half follows the right side of the inner disc, centre (0, -11) and radius 55, so
 * change the two together. The torn look keeps the painting and lays a strip over it.
 */
const fan = ({ a, b }: Brush, look: 'painted' | 'plain' | 'torn'): Svg =>
  line('M0 50V120', walnut.base, 12) +
  line('M-3 50V118', walnut.light, 4) +
  tassel(0, 132, red, 0.7) +
  dot(0, -10, 66, b.dark) +
  dot(-1, -12, 62, b.base) +
  dot(0, -11, 55, a.light) +
  path('M0 44V-66A55 55 0 0 1 0 44Z', a.base, 'opacity=".5"') +
  line('M0 44V-66', b.base, 4) +
  (look === 'plain'
    ? ''
    : line('M-46 -2Q-10 -6 10 -30T44 -46M-4 -18Q6 2 28 6', walnut.base, 5) +
      [
        [-28, -6],
        [8, -34],
        [32, -42],
        [26, 6],
        [-10, -20],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 9, pink.base) + dot(x, y, 3.4, '#ffffff'))
        .join('') +
      path('M-30 24q8 -12 18 0q10 -12 18 0q-10 14 -18 4q-10 10 -18 -4Z', teal.base)) +
  (look === 'torn' ? path('M-14 -66L4 -40L-10 -24L14 -4L2 12L22 34L26 26L14 10L26 -6L4 -28L18 -42L8 -66Z', mix(walnut.light, sand.base, 0.5)) : '');

const ingot = ({ a }: Brush): Svg =>
  path('M-58 -34Q-66 -58 -44 -56Q-30 -36 0 -36Q30 -36 44 -56Q66 -58 58 -34Q52 0 30 0H-30Q-52 0 -58 -34Z', a.dark) +
  path('M-55 -36Q-60 -52 -46 -52Q-30 -30 0 -30Q30 -30 46 -52Q56 -52 52 -36Q42 -8 20 -7H-28Q-46 -8 -55 -36Z', a.base) +
  path('M-30 -40Q-24 -62 0 -62Q24 -62 30 -40Q0 -28 -30 -40Z', a.light) +
  path('M-46 -30Q-30 -18 -8 -16Q-30 -10 -38 -16Q-44 -22 -46 -30Z', a.light);

/**
 * The square hole is painted in the deep tone, not cut out, so a cord behind the coin stays
 * hidden. The last path has no fill; its stroke comes from the extra attributes.
 */
const coin = ({ a }: Brush): Svg =>
  dot(3, 4, 42, a.deep) +
  dot(0, 0, 42, a.dark) +
  dot(0, 0, 35, a.base) +
  box(-13, -13, 26, 26, a.deep, 3) +
  line('M0 -27v5M0 22v5M-27 0h5M22 0h5', a.dark, 6) +
  path('M-28 -14A32 32 0 0 1 -8 -31', 'none', `stroke="${a.light}" stroke-width="6" stroke-linecap="round"`);

const jade = ({ a, b }: Brush, look: 'whole' | 'halves' | 'shining'): Svg => {
  // A stroke of 27 on radius 38 covers 24.5 to 51.5, which leaves a real opening in the middle.
  const ring =
    `<circle r="38" fill="none" stroke="${a.dark}" stroke-width="27"/><circle cx="-1" cy="-2" r="38" fill="none" stroke="${a.base}" stroke-width="21"/>` +
    path('M-40 -20Q-30 -42 -8 -46Q-24 -30 -30 -14Q-38 -12 -40 -20Z', a.light) +
    line('M20 22q12 4 16 -8M-20 30q-10 -2 -12 -10', a.dark, 4);
  const hung = line('M0 -46V-74Q-12 -86 0 -96Q12 -86 0 -74', b.base, 6) + tassel(0, 68, b, 0.9);
  // A stroked circle cannot be parted, so the halves are filled outlines of about the same size,
  // tilted away from each other and without cord or tassel.
  if (look === 'halves')
    return (
      at(
        -20,
        4,
        `<g>${path('M4 -52Q-52 -52 -52 0Q-52 52 -4 52L4 36L-8 26Q-26 22 -26 0Q-26 -24 -2 -26L10 -38Z', a.dark) + path('M0 -50Q-49 -48 -49 -2Q-49 46 -6 48L0 36L-10 30Q-30 24 -30 0Q-30 -26 -6 -30L4 -38Z', a.base)}</g>`,
        1,
        -8,
      ) +
      at(
        22,
        6,
        path('M-4 -52Q52 -52 52 0Q52 52 4 52L-4 40L8 26Q26 22 26 0Q26 -24 4 -26L-6 -36Z', a.dark) +
          path('M0 -50Q47 -48 47 -2Q47 46 6 48L0 40L10 28Q29 22 29 0Q29 -28 6 -30L0 -38Z', a.base),
        1,
        12,
      ) +
      line('M-6 -74l-8 -14M14 -72l10 -12', a.dark, 5)
    );
  // Shining is the whole jade with glints laid on top.
  return (
    hung + ring + (look === 'shining' ? glow(glint(40, -40, 24, '#ffffff') + glint(-46, 30, 15, '#ffffff') + glint(54, 34, 12, yellow.light)) : '')
  );
};

export const TREASURES = {
  edict: piece({
    w: 230,
    h: 160,
    stand: 'wall',
    tones: ['yellow', 'red'],
    looks: { rolled: (q) => edict(q, 'rolled'), open: (q) => edict(q, 'open'), torn: (q) => edict(q, 'torn') },
  }),
  hangingScroll: piece({
    w: 170,
    h: 250,
    stand: 'wall',
    tones: ['teal', 'walnut'],
    looks: {
      painted: (q) => hanging(q, 'painted'),
      blank: (q) => hanging(q, 'blank'),
      torn: (q) => hanging(q, 'torn'),
      rolled: (q) => hanging(q, 'rolled'),
    },
  }),
  handkerchief: piece({
    w: 130,
    h: 110,
    stand: 'wall',
    tones: ['white', 'pink'],
    looks: { flower: (q) => hanky(q, 'flower'), clean: (q) => hanky(q, 'clean'), stained: (q) => hanky(q, 'stained') },
  }),
  hairpin: piece({
    w: 160,
    h: 110,
    stand: 'wall',
    tones: ['yellow', 'red'],
    looks: { whole: (q) => hairpin(q, 'whole'), broken: (q) => hairpin(q, 'broken') },
  }),
  silkFan: piece({
    w: 130,
    h: 230,
    stand: 'wall',
    tones: ['cream', 'wood'],
    looks: { painted: (q) => silkFan(q, 'painted'), plain: (q) => silkFan(q, 'plain'), torn: (q) => silkFan(q, 'torn') },
  }),
  jade: piece({
    w: 120,
    h: 170,
    stand: 'wall',
    tones: ['mint', 'red'],
    looks: { whole: (q) => jade(q, 'whole'), shining: (q) => jade(q, 'shining'), halves: (q) => jade(q, 'halves') },
  }),
  ingot: piece({
    w: 130,
    h: 70,
    stand: 'floor',
    tones: ['yellow', 'orange'],
    looks: {
      // The shadow is added here and not in ingot, so that a heap can put three ingots over one
      // wide shadow.
      one: (q) => shadow(120) + ingot(q),
      // The upper ingot is painted last. Its base at -46 sits slightly below the lower domes,
      // which reach about -50 at scale 0.8, so the heap looks stacked.
      heap: (q) =>
        shadow(190) + at(-46, 0, ingot(q), 0.8) + at(46, 0, ingot(q), 0.8) + at(0, -46, ingot(q), 0.84) + glow(glint(60, -84, 15, '#ffffff')),
      // Replaces the first tone with white, so the colour given to the piece has no effect on this
      // look.
      silver: (q) => shadow(120) + ingot({ ...q, a: white }),
    },
  }),
  oldCoin: piece({
    w: 100,
    h: 100,
    stand: 'wall',
    tones: ['yellow', 'red'],
    looks: {
      one: coin,
      // The cord goes first and the coins cover it. At scale 0.62 a coin is about 52 across while
      // the next is some 24 away, so each overlaps the one before, climbing from (-46, 28) to (49,
      // -42).
      string: (q) =>
        line('M-70 44Q-20 10 66 -52', red.base, 7) + times(6, (i) => at(-46 + i * 19, 28 - i * 14, coin(q), 0.62)) + tassel(-74, 60, red, 0.8),
    },
  }),
} as const;
