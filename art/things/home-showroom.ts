/** What fills a shop: shelves, rails, dummies and machines. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { INSIDE, ink, steel, twinkle } from './home-parts';

/**
 * Twelve names for the twelve places on the rack. The step of 5 in rack reaches each name once
 * only with this length: with thirteen names, the first, sixth and eleventh would turn up twice
 * and others not at all.
 */
const GOODS = [
  'canned-food',
  'egg',
  'cookie',
  'honey-pot',
  'bread',
  'jar',
  'glass-of-milk',
  'soap',
  'lotion-bottle',
  'chocolate-bar',
  'beverage-box',
  'teapot',
] as const;

/**
 * Places are numbered row by row, row * 4 + k, and taken says which stay empty. Columns follow the
 * width: at 250 the step is (250 - 76) / 3 = 58, giving x -87, -29, 29 and 87. Rows are a fixed 76
 * apart, so another height does not spread them. The goods index (row * 4 + k * 5) % 12 gives 0,
 * 5, 10, 3 in the first row and repeats nothing across the rack.
 */
const rack = ({ a, b, w, h }: Brush, taken: (i: number) => boolean): Svg =>
  shadow(w) +
  box(-w / 2, -h, w, h, a.dark, 6) +
  box(-w / 2 + 8, -h + 8, w - 16, h - 16, a.light, 4) +
  times(
    3,
    (row) =>
      times(4, (k) =>
        taken(row * 4 + k)
          ? ''
          : at(-w / 2 + 38 + k * ((w - 76) / 3), -h + 50 + row * 76, prop(GOODS[(row * 4 + k * 5) % GOODS.length] ?? 'jar', 46)),
      ) +
      box(-w / 2 + 4, -h + 74 + row * 76, w - 8, 12, a.base, 2) +
      times(4, (k) => box(-w / 2 + 26 + k * ((w - 76) / 3), -h + 75 + row * 76, 24, 10, b.base, 2)),
  );

/**
 * Clothes are painted last, in the dummy's own coordinates, so they must follow its outline from
 * the shoulders at about y -176 downwards.
 */
const dummy = ({ a, b }: Brush, clothes: Svg): Svg =>
  shadow(80) +
  oval(0, -7, 38, 8, b.dark) +
  box(-4, -70, 8, 62, b.base, 3) +
  path('M-10 -190h20v14q34 6 34 22l-12 36 8 44q-40 14 -80 0l8 -44 -12 -36q0 -16 34 -22Z', a.base) +
  path('M8 -176q36 6 36 22l-12 36 8 44q-12 6 -26 6 14 -50 -6 -108Z', a.dark) +
  dot(0, -196, 12, b.base) +
  clothes;

/**
 * The value long is the drop from under the sleeve to the hem. The path goes down by it on one
 * side and back up on the other, so both must use the same value or the left sleeve slips. The hem
 * is at -146 + 37 + long, so 62 gives y -47 and 46 gives -63.
 */
const garment = (x: number, c: Ramp, long: number): Svg =>
  at(
    x,
    -146,
    line('M0 -4v8', steel.dark, 4) +
      path(`M-5 4h10l14 12 5 34 -9 3 -2 -16 4 ${long}h-34l4 ${-long} -2 16 -9 -3 5 -34Z`, c.base) +
      path(`M4 4h1l14 12 5 34 -9 3 -2 -16 4 ${long}h-12Z`, c.dark),
  );

/**
 * The bar goes on after the clothes and covers the tops of their hooks, which start at y -150,
 * inside its span of -156 to -147.
 */
const railing = ({ b, w }: Brush, clothes: Svg): Svg =>
  shadow(w) +
  line(`M${-w / 2 + 14} -150V-10M${w / 2 - 14} -150V-10M${-w / 2} -8h28M${w / 2 - 28} -8h28`, b.dark, 8) +
  clothes +
  box(-w / 2 + 6, -156, w - 12, 9, b.base, 4);

/**
 * The body starts at y -104 and is painted over top, so goods and lids show only above that. The
 * width follows the brush, but the pictures on the front stay where they are.
 */
const chestFreezer = ({ a, b, w }: Brush, top: Svg): Svg =>
  shadow(w) +
  top +
  box(-w / 2, -104, w, 100, a.dark, 10) +
  box(-w / 2, -104, w - 16, 94, a.light, 10) +
  at(-8, -50, prop('soft-ice-cream', 56)) +
  at(-62, -46, prop('snowflake', 32)) +
  at(46, -46, prop('snowflake', 32)) +
  box(-w / 2, -16, w, 10, b.base, 3);

/**
 * The clip repeats the window's box exactly; change both together. At 160 by 280 the window ends
 * at about y -115, so the toys placed at -114 and -118 are cut through and look piled up below the
 * glass. The arm comes before the toys and passes behind them.
 */
const claw = ({ a, b, w, h }: Brush, arm: Svg): Svg =>
  shadow(w) +
  box(-w / 2, -h, w, h - 4, a.dark, 14) +
  box(-w / 2, -h, w - 12, h - 4, a.base, 14) +
  box(-w / 2 + 12, -h + 36, w - 36, h * 0.46, '#d9f3ff', 8) +
  clip(
    box(-w / 2 + 12, -h + 36, w - 36, h * 0.46, '#fff', 8),
    arm + at(-40, -118, prop('teddy-bear', 48)) + at(-4, -114, prop('duck', 40)) + at(30, -118, prop('unicorn', 46)),
  ) +
  path(`M${-w / 2 + 22} ${-h * 0.56}L${-w / 2 + 56} ${-h + 40}h14L${-w / 2 + 34} ${-h * 0.5}Z`, '#ffffff', 'opacity=".6"') +
  times(5, (i) => dot(-w / 2 + 22 + i * 26, -h + 18, 6, i % 2 ? b.light : '#ffffff')) +
  box(-w / 2 + 20, -78, 46, 52, INSIDE, 7) +
  line('M24 -62V-84', ink.deep, 6) +
  dot(24, -88, 9, TONES.red.base) +
  box(6, -62, 40, 10, a.light, 4) +
  dot(40, -32, 8, b.base);

/**
 * A greater y lowers the claw: -206 gives a rod of 24, -166 one of 64. The prize is painted
 * between the rod and the fingers so that they close over it. Its place is absolute, not tied to
 * y, so a caller moving the claw must move the prize too.
 */
const grip = (y: number, prize = ''): Svg =>
  line(`M-6 -230V${y}`, steel.dark, 5) + prize + dot(-6, y, 9, steel.base) + line(`M-12 ${y + 4}q-16 10 -8 26M0 ${y + 4}q16 10 8 26`, steel.dark, 5);

/**
 * On the shelf, i % 3 === 1 empties places 1, 4, 7 and 10, and bare keeps only place 10, which
 * holds the glass of milk.
 */
export const SHOWROOM = {
  shopShelf: piece({
    w: 250,
    h: 246,
    stand: 'floor',
    tones: ['white', 'yellow'],
    looks: { full: (q) => rack(q, () => false), gaps: (q) => rack(q, (i) => i % 3 === 1), bare: (q) => rack(q, (i) => i !== 10) },
  }),
  mannequin: piece({
    w: 96,
    h: 210,
    stand: 'floor',
    tones: ['sand', 'wood'],
    looks: {
      bare: (q) => dummy(q, ''),
      dress: (q) =>
        dummy(
          q,
          path('M-22 -176q22 18 44 0l18 14 -8 44 20 84q-52 14 -104 0l20 -84 -8 -44Z', TONES.violet.base) +
            path('M22 -176l18 14 -8 44 20 84q-16 6 -34 6 12 -60 -4 -148Z', TONES.violet.dark) +
            box(-33, -122, 66, 10, TONES.yellow.base, 4),
        ),
      suit: (q) =>
        dummy(
          q,
          path('M-12 -176h24l34 20 -10 40 6 52h-84l6 -52 -10 -40Z', ink.base) +
            path('M12 -176l34 20 -10 40 6 52H14Z', ink.dark) +
            path('M-12 -176h24L0 -118Z', '#ffffff') +
            path('M-4 -172h8l4 34 -8 14 -8 -14Z', TONES.red.base) +
            dot(0, -96, 4, TONES.yellow.base),
        ),
    },
  }),
  clothesRail: piece({
    w: 220,
    h: 160,
    stand: 'floor',
    tones: ['sky', 'grey'],
    looks: {
      // Garments are 48 wide and hang 30 apart, from x -76 to 74, so each later one overlaps the
      // one before. Odd ones are longer.
      full: (q) =>
        railing(
          q,
          [TONES.red, TONES.yellow, TONES.green, TONES.sky, TONES.violet, TONES.pink]
            .map((c, i) => garment(-76 + i * 30, c, i % 2 ? 62 : 46))
            .join(''),
        ),
      last: (q) => railing(q, garment(10, TONES.pink, 60)),
      bare: (q) => railing(q, [-50, -10, 50].map((x) => line(`M${x} -148v8l-16 10h32l-16 -10`, steel.base, 4)).join('')),
    },
  }),
  iceFreezer: piece({
    w: 200,
    h: 120,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      shut: (q) =>
        chestFreezer(
          q,
          path('M-92 -122H92l8 20H-100Z', q.b.light) +
            path('M-92 -122H-4l-2 20H-100Z', '#ffffff', 'opacity=".6"') +
            box(-100, -108, 200, 8, steel.base, 3),
        ),
      open: (q) =>
        chestFreezer(
          q,
          path('M-92 -124H92l8 22H-100Z', '#39306b') +
            at(-56, -112, prop('shaved-ice', 46)) +
            at(-14, -112, prop('ice-cream', 44)) +
            at(26, -112, prop('soft-ice-cream', 46)) +
            at(64, -112, prop('ice', 40)) +
            twinkle(0, -146, 10),
        ),
      // The puddle is painted before the freezer and is 240 wide against its 200, so 20 shows on
      // either side.
      melted: (q) =>
        path('M-120 2q4 -14 30 -10H90q26 -4 30 10Z', q.b.base) +
        chestFreezer(q, path('M-92 -124H92l8 22H-100Z', '#39306b') + path('M-84 -104q10 -14 40 -8 30 -10 60 0 30 -6 70 8Z', TONES.pink.light)),
    },
  }),
  clawMachine: piece({
    w: 160,
    h: 280,
    stand: 'floor',
    tones: ['pink', 'yellow'],
    looks: {
      waiting: (q) => claw(q, grip(-206)),
      gripping: (q) => claw(q, grip(-178, at(-6, -142, prop('rabbit', 44)))),
      nothing: (q) => claw(q, grip(-166)),
    },
  }),
} as const;
