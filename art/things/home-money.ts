/** Money in every amount, and what keeps it. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, dot, line, oval, path, type Svg } from '../svg';
import { bundle, coin, coinPile, figures, INSIDE, note, PAPER, scribble, steel, twinkle } from './home-parts';

/** A gold bar from its end and a little from above. */
const bar = (x: number, y: number, w = 62): Svg => {
  // The ramp is fixed, so gold stays gold whatever tones the piece is given. `x` is the middle and
  // `y` the foot. The front is 26 high, and its width grows from 0.8 of `w` at the top to the full
  // `w` at the foot. The upper face loses 8 on both sides, so `w` must stay above 20; at 44 its
  // far edge is still 19.2 long.
  const c = TONES.yellow;
  return (
    path(`M${x - w * 0.4} ${y - 26}h${w * 0.8}l${w * 0.1} 26h${-w}Z`, c.dark) +
    path(`M${x - w * 0.4} ${y - 26}l8 -13h${w * 0.8 - 16}l8 13Z`, c.light) +
    box(x - w * 0.24, y - 18, w * 0.48, 10, c.base, 3)
  );
};

/** `art` is drawn behind the back: coins that no longer go in. */
const pig = ({ a }: Brush, art = ''): Svg =>
  path('M-42 -22h20v18q0 4 -4 4h-12q-4 0 -4 -4ZM22 -22h20v18q0 4 -4 4h-12q-4 0 -4 -4Z', a.deep) +
  line('M-58 -56q-16 2 -12 -12t12 0', a.dark, 6) +
  art +
  oval(0, -50, 58, 40, a.dark) +
  oval(-3, -54, 55, 36, a.base) +
  path('M14 -92q4 -18 24 -16 2 16 -6 28Z', a.dark) +
  oval(-12, -76, 26, 9, a.light) +
  box(-24, -82, 28, 6, a.deep, 3) +
  oval(50, -48, 13, 16, a.light) +
  dot(47, -48, 3, a.deep) +
  dot(54, -48, 3, a.deep) +
  dot(28, -60, 5, TONES.ink.deep) +
  dot(30, -62, 1.8, '#ffffff') +
  oval(20, -46, 8, 5, a.dark, 'opacity=".6"');

/**
 * The back is painted first, then `inside`, then the front from y -62 down. Notes show only where
 * they rise above the front.
 */
const purse = ({ a, b }: Brush, inside: Svg): Svg =>
  path('M-60 -78q0 -8 8 -8H52q8 0 8 8v20H-60Z', a.deep) +
  inside +
  box(-62, -62, 124, 62, a.dark, 12) +
  box(-62, -62, 124, 56, a.base, 12) +
  box(-52, -54, 104, 5, a.light, 2) +
  box(38, -40, 30, 20, a.dark, 8) +
  dot(50, -30, 6, b.base);

/**
 * Drawn around the centre, since it hangs on the wall. The sheen is a slanted band that follows
 * `w` and `h`: at 130 by 120 it climbs from the left edge between y 24 and about 50 to the upper
 * edge between x 13 and 35. The dial is fixed.
 */
const strongbox = ({ a, b, w, h }: Brush): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 12) +
  box(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, a.base, 8) +
  path(`M${-w / 2 + 9} ${h * 0.2}L${w * 0.1} ${-h / 2 + 9}h22L${-w / 2 + 9} ${h * 0.42}Z`, a.light, 'opacity=".25"') +
  dot(-10, 4, 24, b.dark) +
  dot(-10, 4, 17, b.light) +
  line('M-10 4l9 -10', a.deep, 5) +
  box(w / 2 - 36, -20, 10, 40, b.base, 5);

/**
 * The inner wall ends at `h / 2 - 11`, which is 49 at a height of 120, so contents standing at 46
 * rest just above it. Nothing is clipped here: `art` must keep within the opening by itself. The
 * door is painted last and reaches 36 units beyond the right side.
 */
const hollow = ({ a, w, h }: Brush, art: Svg): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 12) +
  box(-w / 2 + 11, -h / 2 + 11, w - 22, h - 22, '#1f1438', 6) +
  art +
  path(`M${w / 2 - 8} ${-h / 2 + 6}l44 -10v${h + 8}l-44 -10Z`, a.base) +
  path(`M${w / 2 - 8} ${-h / 2 + 6}l44 -10v8l-44 10Z`, a.light);

/**
 * Pieces that stand on the floor count up from y 0 with negative numbers, while the wall safe has
 * 0 in its middle. Parts made for one cannot be moved to the other unchanged.
 */
export const MONEY = {
  /** Rose notes and gold coins; `tones` makes others of them. */
  banknotes: piece({
    w: 130,
    h: 90,
    stand: 'floor',
    tones: ['coral', 'yellow'],
    looks: {
      one: ({ a }) => note(0, -38, 124, -8, a),
      // A fan of three: the tilt grows by 22 from note to note, -34, -12 and 10, and the last one
      // lies in front.
      few: ({ a }) => note(-18, -46, 96, -34, a) + note(0, -46, 96, -12, a) + note(16, -40, 96, 10, a),
      bundle: ({ a }) => bundle(0, 0, 122, a),
      // Built from the bottom up, so each bundle covers the upper edge of the one below. The step
      // of 23 belongs to the width of 104; the heap, with bundles 70 wide, uses 16, nearly the
      // same ratio. A new width needs a new step.
      stack: ({ a }) => bundle(4, 0, 104, a) + bundle(-4, -23, 104, a) + bundle(2, -46, 104, a),
      heap: ({ a }) =>
        bundle(-34, 0, 70, a) +
        bundle(34, 0, 70, a) +
        bundle(-30, -16, 70, a) +
        bundle(32, -16, 70, a) +
        bundle(2, -32, 70, a) +
        bundle(-2, -48, 70, a),
      // The two halves are separate shapes whose ragged edges face each other across a gap. Both
      // use the ramp of the notes, so other tones tear as well.
      torn: ({ a, b }) =>
        path('M-62 -66h58l-10 14 12 12 -12 14 8 14h-56q-4 0 -4 -4v-46q0 -4 4 -4Z', a.dark) +
        path('M-54 -58h38l-4 8 12 10 -12 14 4 8h-38Z', a.light) +
        path('M14 -76l52 12q4 2 4 6l-12 46q-2 4 -6 2l-44 -14 2 -16 -8 -12 12 -10Z', a.dark) +
        path('M22 -66l38 10 -10 38 -36 -10 2 -10 -6 -12 10 -8Z', a.light) +
        dot(-36, -38, 8, a.dark) +
        twinkle(0, -84, 7, b.base),
    },
  }),
  coins: piece({
    w: 110,
    h: 90,
    stand: 'floor',
    tones: ['yellow', 'orange'],
    looks: {
      one: ({ a }) => coin(0, -42, 40, a),
      few: ({ a }) => coinPile(-26, 0, 27, 2, a) + coinPile(30, 0, 25, 1, a) + coin(8, -38, 24, a),
      stack: ({ a }) => coinPile(0, 0, 36, 7, a),
      // The two rear stacks stand at y -4 and the short one at 4. It must come last, as it is
      // nearer and covers part of them.
      stacks: ({ a }) => coinPile(-30, -4, 25, 5, a) + coinPile(28, -4, 25, 9, a) + coinPile(0, 4, 25, 3, a),
      // From back to front: low piles at the sides, higher ones between them, a front pile, and
      // then the loose coins that rest on the side piles.
      heap: ({ a }) =>
        coinPile(-36, 0, 21, 2, a) +
        coinPile(36, 0, 21, 2, a) +
        coinPile(-14, -2, 21, 6, a) +
        coinPile(18, -2, 21, 5, a) +
        coinPile(0, 4, 21, 4, a) +
        coin(-30, -28, 17, a) +
        coin(36, -28, 17, a) +
        twinkle(4, -62, 10),
    },
  }),
  goldBars: piece({
    w: 130,
    h: 90,
    stand: 'floor',
    tones: ['yellow', 'white'],
    looks: {
      one: () => bar(0, 0, 104) + twinkle(30, -36, 12),
      // Two bars of the usual width 62 at -32 and 32 leave a gap of 2. The third stands at y -26,
      // exactly the height of a front face, and hides part of the upper faces below.
      stack: () => bar(-32, 0) + bar(32, 0) + bar(0, -26) + twinkle(18, -62, 12),
      // Three, two and one. Each row is 26 higher and moved by 21, half the distance of 42 between
      // bars. As the bars are 44 wide, neighbours overlap by 2.
      heap: () => bar(-42, 0, 44) + bar(0, 0, 44) + bar(42, 0, 44) + bar(-21, -26, 44) + bar(21, -26, 44) + bar(0, -52, 44) + twinkle(18, -86, 10),
    },
  }),
  piggyBank: piece({
    w: 130,
    h: 108,
    stand: 'floor',
    tones: ['pink', 'yellow'],
    looks: {
      whole: (q) => pig(q),
      // These coins go through `art`, so the back hides their lower parts and they seem stuck in
      // the slot.
      full: (q) => pig(q, coin(-10, -92, 18) + coin(8, -100, 13)),
      // Does not use `pig`. The pile is painted first, the shards lean over it, and the last two
      // coins have rolled in front.
      broken: ({ a }) =>
        coinPile(0, 0, 18, 3) +
        path('M-62 -6q-6 -46 28 -54l-4 18 14 12 -12 12 6 18q-30 4 -32 -6Z', a.base) +
        path('M-34 -60q-26 8 -27 42 6 -24 26 -26Z', a.light) +
        path('M60 -8q8 -44 -22 -58l-2 20 -14 10 10 14 -8 18q32 6 36 -4Z', a.dark) +
        path('M40 -62q2 -16 18 -16 2 14 -6 24Z', a.dark) +
        oval(58, -34, 9, 12, a.light) +
        path('M-16 -70l22 -8 6 20 -20 6Z', a.light) +
        coin(-22, -10, 11) +
        coin(28, -8, 11),
    },
  }),
  wallet: piece({
    w: 140,
    h: 96,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: {
      shut: (q) => purse(q, ''),
      // Both notes lie between back and front; the front covers all that hangs below y -62.
      full: (q) => purse(q, note(-14, -76, 84, -6) + note(10, -74, 84, 5)),
      // a moth has lived here for some time
      empty: (q) =>
        purse(q, path('M-54 -80H54v30H-54Z', INSIDE)) +
        line('M14 -88q-10 -14 -26 -10', steel.light, 3, 'stroke-dasharray="1 7"') +
        path('M20 -98q-16 -18 -20 -4t18 8q-10 12 0 12t6 -12q10 12 16 2t-12 -8q20 -4 14 -14t-18 12Z', steel.base),
    },
  }),
  redPacket: piece({
    w: 80,
    h: 112,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      shut: ({ a, b }) =>
        box(-38, -108, 76, 108, a.dark, 8) +
        box(-38, -108, 76, 103, a.base, 8) +
        path('M-38 -100q0 -8 8 -8h60q8 0 8 8 -4 34 -38 34t-38 -34Z', a.dark) +
        dot(0, -66, 15, b.dark) +
        dot(0, -67, 12, b.light) +
        box(-4, -71, 8, 8, b.dark, 1),
      // The order makes the depth: raised flap, note, then the packet, whose full box hides the
      // lower part of the note.
      open: ({ a, b }) =>
        path('M-38 -78L0 -112L38 -78Z', a.deep) +
        note(0, -82, 62, 0) +
        box(-38, -80, 76, 80, a.dark, 8) +
        path('M-38 -80L0 -46L38 -80V-12q0 7 -7 7h-62q-7 0 -7 -7Z', a.base) +
        dot(0, -30, 11, b.base),
      // Here the dark layer has the same notch as the front instead of being a full box. Otherwise
      // it would cover the dark lining, which has to show through the notch.
      empty: ({ a, b }) =>
        path('M-38 -78L0 -112L38 -78Z', a.deep) +
        path('M-38 -80H38V-50H-38Z', '#5c1033') +
        path('M-38 -80L0 -46L38 -80V-8q0 8 -8 8h-60q-8 0 -8 -8Z', a.dark) +
        path('M-38 -80L0 -46L38 -80V-12q0 7 -7 7h-62q-7 0 -7 -7Z', a.base) +
        dot(0, -30, 11, b.base),
    },
  }),
  moneySack: piece({
    w: 130,
    h: 130,
    stand: 'floor',
    tones: ['sand', 'red'],
    looks: {
      // The band from y -98 to -86 is painted after neck and belly and covers the place where they
      // meet, at about -96 to -92.
      tied: ({ a, b }) =>
        path('M-18 -96q-16 -20 -4 -28 10 6 22 -2 12 8 22 2 12 8 -4 28Z', a.base) +
        path('M-20 -92h40q44 34 40 70 -4 22 -60 22t-60 -22q-4 -36 40 -70Z', a.dark) +
        path('M-20 -92h34q36 32 34 66 -4 20 -50 20 -52 0 -54 -20 -2 -34 36 -66Z', a.base) +
        box(-24, -98, 48, 12, b.base, 6) +
        line('M20 -90l16 16', b.base, 7) +
        figures(-4, -42, 42, '¥', a.deep, 8),
      // The dark mouth comes first, then money, then the sack, which hides the lower parts. The
      // light line at the end repeats the curve of the sack's upper edge, 2 units lower, and
      // serves as its rolled hem.
      open: ({ a }) =>
        oval(0, -92, 44, 14, INSIDE) +
        note(-18, -100, 52, -24) +
        note(16, -100, 52, 18) +
        coin(0, -100, 15) +
        path('M-46 -92q46 20 92 0 26 38 18 70 -6 22 -64 22t-64 -22q-8 -32 18 -70Z', a.dark) +
        path('M-46 -92q44 20 86 2 20 36 12 66 -8 18 -54 18 -54 0 -58 -18 -6 -32 14 -68Z', a.base) +
        line('M-46 -90q46 20 92 0', a.light, 9),
      // With nothing to hide, the mouth is painted after the sack and lies on it as a whole oval.
      empty: ({ a }) =>
        path('M-50 -52q10 -14 26 -8 20 -10 42 0 20 -6 32 6 22 30 14 44 -6 10 -64 10t-64 -10q-6 -16 14 -42Z', a.dark) +
        path('M-46 -48q44 16 84 4 14 22 8 34 -10 6 -48 6 -50 0 -54 -8 -4 -14 10 -36Z', a.base) +
        oval(0, -50, 46, 9, INSIDE) +
        line('M-20 -26q16 8 34 2M-34 -14q10 4 20 2', a.dark, 5),
    },
  }),
  accountBook: piece({
    w: 130,
    h: 100,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: {
      // The front cover ends at x 36 and the pages at 42, so a strip of 6 shows as the edge of the
      // paper.
      shut: ({ a, b }) =>
        box(-36, -100, 76, 100, a.deep, 8) +
        box(-30, -96, 72, 92, PAPER, 4) +
        box(-40, -100, 76, 96, a.base, 8) +
        box(-40, -100, 14, 96, a.dark, 6) +
        box(-14, -80, 40, 26, b.light, 4) +
        figures(6, -67, 16, '¥', a.deep, 3) +
        box(28, -60, 16, 16, b.base, 5),
      // The two pages are mirror images around x 0. Numbers and written lines share a step of 16,
      // so they stand in rows. `undefined` leaves the colour to `figures`, so that the stroke
      // width after it can still be given.
      open: ({ a }) =>
        box(-66, -88, 132, 84, a.dark, 8) +
        path('M-60 -90q34 -10 60 2v82q-26 -12 -60 -4Z', PAPER) +
        path('M60 -90q-34 -10 -60 2v82q26 -12 60 -4Z', '#f6f0fb') +
        scribble(-50, -76, 26, 4, 16) +
        figures(-14, -76, 10, '9', undefined, 2.4) +
        figures(-14, -60, 10, '8', undefined, 2.4) +
        figures(-14, -44, 10, '8', undefined, 2.4) +
        scribble(12, -76, 24, 4, 16) +
        figures(46, -68, 15, '-3', undefined, 3) +
        line('M0 -88v82', steel.light, 3),
    },
  }),
  /** Built into the wall; hang a picture in front of it. */
  wallSafe: piece({
    w: 130,
    h: 120,
    stand: 'wall',
    tones: ['ink', 'yellow'],
    looks: {
      shut: (q) => strongbox(q),
      // The second bundle stands 12 higher than the first, a step that fits their width of 52. The
      // coins share the lower level of 46.
      full: (q) => hollow(q, bundle(-22, 46, 52) + bundle(-20, 34, 52) + coinPile(28, 46, 15, 4)),
      empty: (q) => hollow(q, line('M-34 -28l-14 -16M-34 -28l14 -14M-34 -28l2 18M-46 -32q10 -2 12 -12M-44 -20q14 -2 20 -16', steel.dark, 2.5)),
    },
  }),
  cashBox: piece({
    w: 130,
    h: 90,
    stand: 'floor',
    tones: ['green', 'yellow'],
    looks: {
      // The lock reaches from y -54 to -34, so it lies across the dark seam at -50 and has to be
      // painted after it.
      shut: ({ a, b }) =>
        line('M-18 -70v-8h36v8', a.dark, 7) +
        box(-60, -70, 120, 70, a.dark, 9) +
        box(-60, -70, 120, 64, a.base, 9) +
        box(-60, -70, 120, 14, a.light, 7) +
        box(-60, -50, 120, 5, a.dark) +
        box(-11, -54, 22, 20, b.base, 4) +
        dot(0, -44, 4, b.deep),
      // Lid, lining and money come first, and the front from y -42 covers their lower parts. Of
      // the lining, which starts at -56, only 14 units stay in sight.
      open: ({ a }) =>
        path('M-56 -50l8 -38h96l8 38Z', a.dark) +
        path('M-48 -52l6 -28h84l6 28Z', a.deep) +
        box(-56, -56, 112, 22, INSIDE) +
        note(-26, -50, 46, -6) +
        note(24, -50, 46, 6) +
        coin(0, -48, 11) +
        box(-60, -42, 120, 42, a.dark, 7) +
        box(-60, -42, 120, 36, a.base, 7) +
        box(-60, -42, 120, 7, a.light, 3),
    },
  }),
} as const;
