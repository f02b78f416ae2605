/** Parts of the house that lift, slide or break, and what lies behind them. */
import { mix, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, path, type Svg, times } from '../svg';
import { bundle, coin, drop, INSIDE, ink, note, PAPER, steel } from './home-parts';

/** A hole in the floor, seen from above at a slant. */
const pit = (w: number, h: number, art = ''): Svg =>
  clip(
    path(`M${-w / 2 + 12} ${-h / 2}H${w / 2 - 12}L${w / 2} ${h / 2}H${-w / 2}Z`, '#fff'),
    box(-w / 2, -h / 2, w, h, '#1f1438') + box(-w / 2, -h / 2, w, h * 0.3, INSIDE) + art,
  );

/**
 * Has the same outline as `pit`, so a slab of equal size closes the hole exactly. The front edge
 * starts one unit inside the top face, which leaves no seam between them.
 */
const slab = (w: number, h: number, top: string, edge: string): Svg =>
  path(`M${-w / 2 + 12} ${-h / 2}H${w / 2 - 12}L${w / 2} ${h / 2}H${-w / 2}Z`, top) + box(-w / 2, h / 2 - 1, w, 9, edge, 2);

/**
 * Built once when the module loads, so it cannot follow a piece's tones. The middle bundle is
 * added last and lies across the other two.
 */
const hoard = bundle(-26, 30, 54) + bundle(26, 30, 54) + bundle(0, 22, 54);

/**
 * With `gap` true the middle of the three boards is left out and whatever was painted before shows
 * through. Inside this function `gap` is the flag and hides the path constant of the same name
 * further down.
 */
const planks = ({ a, w, h }: Brush, gap: boolean): Svg =>
  times(3, (i) => {
    // For h 84 the rows start at -42, -14 and 14. The missing board therefore leaves -14 to 14
    // open, the strip that the floorboard looks write out as -14 and 28; another h would need
    // those numbers changed too.
    const y = -h / 2 + (i * h) / 3;
    return gap && i === 1
      ? ''
      : box(-w / 2, y + 1, w, h / 3 - 2, i % 2 ? mix(a.base, a.light, 0.3) : a.base, 3) +
          line(`M${-w / 2 + 16} ${y + h / 6}h${w * 0.3}m20 4h${w * 0.2}`, a.dark, 3) +
          dot(w / 2 - 10, y + h / 6, 3, a.deep) +
          dot(-w / 2 + 8, y + h / 6, 3, a.deep);
  });

/**
 * Slats are spread by height: h 92 gives a step of 13.2, with tops from -32 to 20.8, clear of the
 * dark strip at the bottom. The screws come from an array, which needs join('') because adding an
 * array to a string would put commas in the markup.
 */
const grille = ({ a, w, h }: Brush): Svg =>
  box(-w / 2, -h / 2, w, h, a.light, 8) +
  box(-w / 2, h / 2 - 9, w, 9, a.dark, 4) +
  times(5, (i) => box(-w / 2 + 14, -h / 2 + 14 + i * ((h - 26) / 5), w - 28, 8, a.deep, 4)) +
  [-1, 1].map((s) => dot(s * (w / 2 - 7), -h / 2 + 7, 3.5, a.dark)).join('');

/**
 * The art is cut 9 units inside the frame, so it may be larger than the opening without spilling
 * over the metal.
 */
const shaft = (w: number, h: number, art: Svg): Svg =>
  box(-w / 2, -h / 2, w, h, steel.dark, 8) + clip(box(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, '#fff', 5), box(-w / 2, -h / 2, w, h, '#1f1438') + art);

/** Hangs by its last screw. */
const swung = (q: Brush): Svg => at(-q.w / 2 + 6, q.h / 2 - 6, at(q.w * 0.34, q.h * 0.3, grille({ ...q, w: q.w * 0.8, h: q.h * 0.7 })), 1, 74);

/**
 * Everything scales with r. The whites sit 1.3 r either side of x and both pupils are moved .3 r
 * to the right of their own centre, giving -r and +1.6 r, so the eyes look the same way.
 */
const eyes = (x: number, y: number, r = 9): Svg =>
  dot(x - r * 1.3, y, r, '#ffffff') +
  dot(x + r * 1.3, y, r, '#ffffff') +
  dot(x - r, y + 1, r * 0.45, ink.deep) +
  dot(x + r * 1.6, y + 1, r * 0.45, ink.deep);

/**
 * One outline serves for the plaster, the brick and the opening, each at its own scale. Scaling
 * works from the origin, so the shape has to stay around 0, 0 or the rings become uneven.
 */
const gap = 'M-56 -30l20 -26 36 8 34 -12 24 30 -10 26 14 30 -36 26 -34 -10 -32 12 -22 -34 12 -22Z';

/** Plaster broken away, bricks, and whatever is behind. */
const breach = ({ a, b }: Brush, art: Svg): Svg =>
  path(gap, a.base, 'transform="scale(1.16)"') +
  path(gap, b.dark, 'transform="scale(1.04)"') +
  clip(path(gap, '#fff', 'transform="scale(.86)"'), box(-70, -70, 140, 140, '#1f1438') + art) +
  line('M-58 -32l-24 -16M62 28l22 14M34 -62l14 -18M-42 58l-10 14', a.deep, 5);

/**
 * Both trapezoids follow w and h, but the heart has a fixed size. The function is used directly as
 * the `flat` look, so its only parameter must remain the brush.
 */
const mat = ({ a, b, w, h }: Brush): Svg =>
  path(`M${-w / 2 + 16} ${-h / 2}H${w / 2 - 16}L${w / 2} ${h / 2}H${-w / 2}Z`, a.dark) +
  path(`M${-w / 2 + 28} ${-h / 2 + 8}H${w / 2 - 28}L${w / 2 - 16} ${h / 2 - 8}H${-w / 2 + 16}Z`, a.base) +
  path('M0 14l-16 -16q-6 -12 6 -14 8 0 10 8 2 -8 10 -8 12 2 6 14Z', b.base);

/**
 * Hidden things are handed to `pit`, `breach` or `shaft` as art, and these cut them to the
 * opening. Looks of one piece that share a hole differ mainly in that art and in where the cover
 * has gone.
 */
export const HIDES = {
  /** Lies in a tiled floor. */
  floorTile: piece({
    w: 150,
    h: 84,
    stand: 'flat',
    tones: ['sky', 'mint'],
    looks: {
      shut: ({ a, w, h }) =>
        slab(w, h, a.light, a.dark) + path(`M${-w / 2 + 26} ${h * 0.3}l40 ${-h * 0.66}h18l-40 ${h * 0.66}Z`, '#ffffff', 'opacity=".6"'),
      // The slab keeps its full size but is moved and turned by -5, so a sliver of the pit shows
      // along its edges.
      loose: ({ a, w, h }) =>
        pit(w, h) + at(8, -12, slab(w, h, a.light, a.dark), 1, -5) + line(`M${-w / 2 - 14} 8l-12 8M${-w / 2 - 10} -12l-14 -4`, a.dark, 5),
      // The removed tile is drawn at .8 of the width and .6 of the height and set to the right.
      // For w 150 its centre is at x 66, so the left of the pit stays open.
      hole: ({ a, w, h }) => pit(w, h) + at(w * 0.44, -34, slab(w * 0.8, h * 0.6, a.light, a.dark), 1, 14),
      hoard: ({ a, w, h }) => pit(w, h, hoard) + at(w * 0.46, -38, slab(w * 0.8, h * 0.6, a.light, a.dark), 1, 14),
    },
  }),
  floorboard: piece({
    w: 190,
    h: 84,
    stand: 'flat',
    tones: ['wood', 'yellow'],
    looks: {
      shut: (q) => planks(q, false),
      // The dark strip goes first, then the outer boards, then the loose one, raised 8 units and
      // tilted so that darkness shows beneath it.
      loose: (q) =>
        box(-q.w / 2, -14, q.w, 28, '#1f1438') +
        planks(q, true) +
        at(0, -8, box(-q.w / 2, -14, q.w, 26, q.a.light, 3) + box(-q.w / 2, 8, q.w, 6, q.a.dark, 2), 1, -4),
      hole: (q) => box(-q.w / 2, -14, q.w, 28, '#1f1438') + planks(q, true),
      // The clip is the same strip as the missing board. Without it the turned notes, at -8, 1 and
      // 10 degrees, would lie over the board above, or be cut off unevenly by the boards painted
      // afterwards.
      hoard: (q) =>
        box(-q.w / 2, -14, q.w, 28, '#1f1438') +
        clip(box(-q.w / 2, -14, q.w, 28, '#fff'), times(3, (i) => note(-50 + i * 50, 4, 56, i * 9 - 8)) + coin(-24, 0, 11) + coin(28, 6, 11)) +
        planks(q, true),
    },
  }),
  mouseHole: piece({
    w: 84,
    h: 76,
    stand: 'door',
    tones: ['wood', 'cream'],
    looks: {
      // The outer arch rises 36 + 40 = 76, the full h. The looks of this piece write out both
      // arches again, so a new shape has to be changed in each.
      empty: ({ a }) => path('M-40 0v-36a40 40 0 0 1 80 0V0Z', a.light) + path('M-30 0v-34a30 30 0 0 1 60 0V0Z', '#2d1e48'),
      eyes: ({ a }) => path('M-40 0v-36a40 40 0 0 1 80 0V0Z', a.light) + path('M-30 0v-34a30 30 0 0 1 60 0V0Z', '#2d1e48') + eyes(0, -30, 8),
      mouse: ({ a }) =>
        path('M-40 0v-36a40 40 0 0 1 80 0V0Z', a.light) + path('M-30 0v-34a30 30 0 0 1 60 0V0Z', '#2d1e48') + at(0, -24, prop('mouse-face', 54)),
      stopped: ({ a }) =>
        path('M-40 0v-36a40 40 0 0 1 80 0V0Z', a.light) +
        path('M-30 0v-34a30 30 0 0 1 60 0V0Z', a.dark) +
        box(-34, -40, 68, 14, a.base, 3) +
        at(0, -14, box(-34, -7, 68, 14, a.base, 3), 1, -8) +
        dot(-26, -33, 3, a.deep) +
        dot(26, -33, 3, a.deep),
    },
  }),
  /** Where a hammer has been. `stopped` is the quick repair, `plastered` the good one. */
  wallHole: piece({
    w: 140,
    h: 130,
    stand: 'wall',
    tones: ['cream', 'coral'],
    looks: {
      dark: (q) => breach(q, ''),
      eyes: (q) => breach(q, eyes(0, -4, 13)),
      // Bundles are listed from the bottom row up, at y 54, 42 and 30, so each row lies over the
      // one below.
      hoard: (q) =>
        breach(q, bundle(-24, 54, 56) + bundle(26, 54, 56) + bundle(-20, 42, 56) + bundle(24, 42, 56) + bundle(2, 30, 56) + coin(0, -22, 13)),
      // The boards are added outside `breach`, so the opening does not cut them. Their 144 units
      // just span the plaster ring, whose widest points are 62 x 1.16, about 72, from the middle.
      stopped: (q) =>
        breach(q, '') +
        at(0, -24, box(-72, -12, 144, 24, TONES.wood.base, 4) + dot(-62, 0, 4, TONES.wood.deep) + dot(62, 0, 4, TONES.wood.deep), 1, 8) +
        at(0, 20, box(-72, -12, 144, 24, TONES.wood.light, 4) + dot(-62, 0, 4, TONES.wood.deep) + dot(62, 0, 4, TONES.wood.deep), 1, -6),
      // Fills the outline at 1.16, the size of the broken plaster ring, so the mend covers the
      // whole damaged patch.
      plastered: ({ a }) =>
        path(gap, a.light, 'transform="scale(1.16)"') + line('M-44 -18q30 -22 60 -8M-40 16q40 -20 84 -4M-20 44q24 -12 46 -4', a.base, 8),
    },
  }),
  ceilingHole: piece({
    w: 150,
    h: 60,
    stand: 'ceiling',
    tones: ['white', 'sky'],
    looks: {
      dry: ({ a }) =>
        path('M-74 0l16 30 22 -8 24 22 26 -10 28 16 14 -28 18 -4V0Z', a.deep) +
        path('M-56 0l12 18 20 -4 22 18 22 -10 20 12 10 -20 8 -14Z', '#2d1e48'),
      // The plaster reaches down to y 50 at most, and the drops are placed from y 54 downwards.
      dripping: ({ a, b }) =>
        path('M-74 0l16 30 22 -8 24 22 26 -10 28 16 14 -28 18 -4V0Z', a.deep) +
        path('M-56 0l12 18 20 -4 22 18 22 -10 20 12 10 -20 8 -14Z', '#2d1e48') +
        drop(-10, 72, 10, b.dark) +
        drop(-10, 124, 8, b.dark) +
        drop(30, 94, 8, b.dark) +
        drop(-36, 54, 6, b.dark),
      mended: ({ a }) =>
        box(-70, 0, 140, 22, a.dark, 4) +
        box(-70, 0, 140, 16, TONES.wood.light, 4) +
        dot(-60, 8, 4, TONES.wood.deep) +
        dot(60, 8, 4, TONES.wood.deep),
    },
  }),
  vent: piece({
    w: 120,
    h: 92,
    stand: 'wall',
    tones: ['white', 'grey'],
    looks: {
      shut: (q) => grille(q),
      // The grille is added after the shaft and hangs down to the left, its centre near -69, 87.
      // That leaves the opening clear for the looks that put something in it.
      open: (q) => shaft(q.w, q.h, '') + swung(q),
      eyes: (q) => shaft(q.w, q.h, eyes(14, 0, 10)) + swung(q),
      hoard: (q) => shaft(q.w, q.h, bundle(18, 38, 54) + bundle(22, 26, 54)) + swung(q),
    },
  }),
  doormat: piece({
    w: 170,
    h: 64,
    stand: 'flat',
    tones: ['green', 'yellow'],
    looks: {
      flat: mat,
      // where it used to lie, the floor is cleaner
      shifted: (q) =>
        path(`M${-q.w / 2 + 16} ${-q.h / 2}H${q.w / 2 - 16}L${q.w / 2} ${q.h / 2}H${-q.w / 2}Z`, '#ffffff', 'opacity=".35"') +
        at(q.w * 0.3, 6, prop('key', 60), 1, -20) +
        at(-q.w * 0.22, -10, mat(q), 1, -9),
    },
  }),
  /** An idol of nobody; what it covers is in another piece behind it. */
  poster: piece({
    w: 120,
    h: 160,
    stand: 'wall',
    tones: ['sky', 'yellow'],
    looks: {
      hung: ({ a, b, w, h }) =>
        box(-w / 2, -h / 2, w, h, PAPER, 3) +
        box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 44, a.base, 3) +
        at(0, -18, prop('guitar', 92)) +
        box(-34, h / 2 - 26, 68, 10, b.dark, 4) +
        box(-8, -h / 2 - 8, 16, 16, b.base, 3),
      // The lower right corner is cut from w / 2, .1 h to .04 w, h / 2, and the curl must close on
      // that line. For 120 by 160 it starts at 60, 16, goes to 4.8, 80, then to .8, 30, and its
      // last curve adds 59.2 and -14 to come back to 60, 16.
      lifted: ({ a, b, w, h }) =>
        path(`M${-w / 2} ${-h / 2}H${w / 2}V${h * 0.1}L${w * 0.04} ${h / 2}H${-w / 2}Z`, PAPER) +
        clip(
          path(`M${-w / 2 + 8} ${-h / 2 + 8}H${w / 2 - 8}V${h * 0.1}L${w * 0.04} ${h / 2}H${-w / 2 + 8}Z`, '#fff'),
          box(-w / 2, -h / 2, w, h - 36, a.base) + at(0, -18, prop('guitar', 92)),
        ) +
        path(`M${w / 2} ${h * 0.1}L${w * 0.04} ${h / 2}q-14 -44 -4 -50 20 -10 ${w * 0.46 + 4} ${50 - h * 0.4}Z`, TONES.white.dark) +
        box(-8, -h / 2 - 8, 16, 16, b.base, 3),
      // The picture has a ragged edge of its own, starting 8 units higher than the paper's on the
      // right, so a white rim shows along the tear. The guitar is inside the clip and is torn with
      // it.
      torn: ({ a, b, w, h }) =>
        path(`M${-w / 2} ${-h / 2}H${w / 2}v${h * 0.34}l-24 14 -14 -12 -22 18 -18 -10 -18 14 -24 -8Z`, PAPER) +
        clip(
          path(`M${-w / 2 + 8} ${-h / 2 + 8}H${w / 2 - 8}v${h * 0.24}l-20 12 -12 -12 -22 18 -18 -10 -18 12 -14 -6Z`, '#fff'),
          box(-w / 2, -h / 2, w, h, a.base) + at(0, -18, prop('guitar', 92)),
        ) +
        box(-8, -h / 2 - 8, 16, 16, b.base, 3),
    },
  }),
} as const;
