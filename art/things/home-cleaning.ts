/** What cleans, where the rubbish goes, and the dirt itself. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, INSIDE, ink, steam, steel, twinkle } from './home-parts';

/**
 * The seven strands spread evenly: their lower ends run from x -42 to 42 in steps of 14, with
 * light and dark taking turns. The red clamp is painted afterwards to cover where they start. The
 * strand colour is an argument of its own, so a dirty mop keeps the same handle.
 */
const mop = ({ b }: Brush, threads: Ramp, art = ''): Svg =>
  box(-5, -190, 11, 140, b.base, 5) +
  box(1, -190, 5, 140, b.dark, 3) +
  times(7, (i) => line(`M${-15 + i * 5} -42Q${-34 + i * 11} -20 ${-42 + i * 14} -4`, i % 2 ? threads.dark : threads.light, 12)) +
  path('M-22 -56h44l6 16h-56Z', TONES.red.base) +
  path('M6 -56h16l6 16H10Z', TONES.red.dark) +
  art;

/**
 * Dirt goes between the back of the pan and its front lip. The lip starts at y -8 and is painted
 * last, so heaps that end on that line seem to lie in the pan.
 */
const pan = ({ a }: Brush, dirt: Svg): Svg =>
  line('M44 -24L84 -64', a.dark, 13) +
  path('M-56 -6L-34 -40H36l14 28q2 6 -4 6Z', a.dark) +
  path('M-50 -8L-32 -34H32l8 26Z', a.deep) +
  dirt +
  path('M-62 -8H50q2 8 -6 8H-60q-8 0 -2 -8Z', a.base);

/**
 * Rooted near the origin with its tip at y -42, so the turn swings the tip around the root and x,
 * y is where it is attached.
 */
const plume = (x: number, y: number, turn: number, c: string): Svg => at(x, y, path('M0 4Q-15 -18 0 -42Q15 -18 0 4Z', c), 1, turn);

/**
 * The handle is painted first, and the feathers cover its upper end. The red band follows last,
 * over the place where feathers and handle meet.
 */
const duster = ({ a, b }: Brush): Svg =>
  line('M46 -12L0 -70', b.dark, 9) +
  line('M45 -15L2 -70', b.light, 3) +
  times(6, (i) => {
    // Each step moves 7 left and 9 up, from (6, -62) to (-29, -107), which continues the slope of
    // the handle. The plumes come in pairs around that direction, 34 with -112 and 4 with -82, and
    // the one at -38 points along it. The outer pair comes first so that the middle plume lies on
    // top.
    const [x, y] = [6 - i * 7, -62 - i * 9];
    return (
      plume(x, y, 34, a.deep) +
      plume(x, y, -112, a.deep) +
      plume(x, y, 4, a.dark) +
      plume(x, y, -82, a.dark) +
      plume(x, y, -38, i % 2 ? TONES.orange.dark : a.base)
    );
  }) +
  line('M12 -60l-8 -10', TONES.red.base, 12);

/**
 * The art is painted last, so stains and glints lie over the stripes. The lighter cloth sits about
 * 2 higher than the dark one, which leaves a shaded hem.
 */
const rag = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-50 -60q50 10 98 -4 10 24 10 50 -14 18 -30 4 -14 14 -30 4 -12 14 -28 2 -14 10 -26 -4 6 -24 6 -52Z', a.dark) +
  path('M-50 -62q50 10 96 -4 8 22 8 46 -12 14 -26 4 -14 14 -30 4 -12 14 -28 2 -12 8 -24 -4 6 -24 4 -48Z', a.base) +
  line('M-46 -48q48 10 94 -4M-50 -22q12 10 24 2 16 10 28 -2 16 10 30 -4', b.light, 5, 'opacity=".85"') +
  line('M-24 -54l-4 42M4 -52v42M30 -54l4 42', b.light, 5, 'opacity=".5"') +
  path('M48 -64q-20 2 -34 8 14 10 40 16Z', a.light) +
  art;

/**
 * The art lies behind the bottle, so a jet has to start left of the nozzle, which ends at x -34.
 */
const spray = ({ a, b }: Brush, art: Svg): Svg =>
  art +
  path('M-26 -62q4 -18 16 -18h20q12 0 16 18v48q0 14 -14 14h-24q-14 0 -14 -14Z', a.dark) +
  path('M-26 -62q4 -18 16 -18h8q12 0 16 18v48q0 14 -14 14h-12q-14 0 -14 -14Z', a.base) +
  box(-10, -94, 20, 16, b.dark, 3) +
  path('M-34 -112h44q14 2 16 18H-12l-6 -8h-16Z', b.base) +
  path('M-16 -94q-2 12 -14 16l-2 -8q6 -2 8 -8Z', b.dark) +
  box(-16, -46, 24, 26, '#ffffff', 6) +
  drop(-4, -28, 6);

/**
 * Whatever is passed as top is painted before the wall, so the wall hides all of it below the edge
 * at y -86. A lid must lie over the edge and is therefore added by the looks after this call.
 */
const bin = ({ a, b }: Brush, top: Svg): Svg =>
  top +
  path('M-40 -86H40L32 -6q-1 6 -7 6h-50q-6 0 -7 -6Z', a.dark) +
  path('M-40 -86H22L16 -6q-1 6 -7 6h-34q-6 0 -7 -6Z', a.base) +
  path('M-24 -66l3 48h8l-2 -48Z', a.light) +
  box(-14, -8, 28, 8, b.dark, 3);

/**
 * Drawn in place on a standing bin, with its brim from y -92 to -83 across the edge at -86. Its
 * origin is still the floor, which matters when it is moved or turned.
 */
const binLid = ({ a, b }: Brush): Svg =>
  path('M-46 -88q4 -20 46 -20t46 20Z', a.light) +
  path('M16 -106q28 4 30 18H24Z', a.base) +
  box(-48, -92, 96, 9, a.dark, 4) +
  box(-10, -114, 20, 8, b.dark, 4);

/**
 * The band comes last because it hides the join between the tuft, which ends at y -92, and the
 * bag, which starts at -90.
 */
const sack = ({ a, b }: Brush): Svg =>
  path('M-12 -92q-14 -16 -2 -22 8 6 14 0 6 6 14 0 12 6 -2 22Z', a.base) +
  path('M-14 -90h28q44 26 40 68 -6 22 -54 22t-54 -22q-4 -42 40 -68Z', a.dark) +
  path('M-14 -90h20q32 26 30 66 -4 18 -40 18 -42 0 -46 -18 -2 -40 36 -66Z', a.base) +
  path('M-28 -66q-16 20 -12 42l8 -2q-2 -20 10 -34Z', a.light) +
  box(-17, -94, 34, 9, b.base, 4);

export const CLEANING = {
  mop: piece({
    w: 92,
    h: 190,
    stand: 'floor',
    tones: ['white', 'wood'],
    looks: { clean: (q) => mop(q, q.a), dirty: (q) => mop(q, TONES.walnut, drop(-46, 2, 5, TONES.walnut.dark) + dot(20, -18, 5, TONES.walnut.deep)) },
  }),
  dustpan: piece({
    w: 150,
    h: 72,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: {
      empty: (q) => pan(q, ''),
      full: (q) =>
        pan(
          q,
          path('M-44 -8q6 -22 24 -20 14 -10 26 2 18 2 22 18Z', steel.base) +
            dot(-20, -18, 4, ink.base) +
            dot(4, -20, 3, TONES.wood.base) +
            dot(14, -14, 4, TONES.yellow.dark),
        ),
      // The splinters stand on y -8, exactly where the front lip begins, so no gap shows beneath
      // them.
      shards: (q) => pan(q, path('M-40 -8l10 -20 12 20ZM-14 -8l12 -24 16 24ZM18 -8l8 -14 10 14Z', TONES.sky.light)),
    },
  }),
  duster: piece({ w: 110, h: 150, stand: 'floor', tones: ['walnut', 'sand'], looks: { plain: duster } }),
  rag: piece({
    w: 116,
    h: 72,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: {
      clean: (q) => rag(q, twinkle(40, -56, 11)),
      // The spread makes a new brush with a replaced, so the cloth turns grey while the stripes
      // from b stay as they are and q itself is not changed.
      dirty: (q) =>
        rag({ ...q, a: TONES.grey }, dot(-24, -20, 9, TONES.walnut.base) + dot(20, -28, 7, TONES.walnut.base) + dot(4, -14, 5, TONES.walnut.dark)),
      // The puddle has to lie under the cloth, so it can't go in as art, which rag paints on top.
      // The drops can.
      wet: (q) => path('M-64 0q0 -8 14 -8H50q14 0 14 8Z', TONES.sky.light) + rag(q, drop(-58, -6, 5) + drop(58, -8, 6)),
    },
  }),
  sprayBottle: piece({
    w: 72,
    h: 114,
    stand: 'floor',
    tones: ['mint', 'red'],
    looks: {
      still: (q) => spray(q, ''),
      spraying: (q) =>
        spray(
          q,
          line('M-46 -108h-22M-46 -116l-20 -8M-46 -100l-20 8', TONES.sky.dark, 5) +
            dot(-78, -100, 4, TONES.sky.dark) +
            dot(-78, -118, 4, TONES.sky.dark),
        ),
    },
  }),
  bin: piece({
    w: 98,
    h: 114,
    stand: 'floor',
    tones: ['green', 'ink'],
    looks: {
      shut: (q) => bin(q, '') + binLid(q),
      // The lid's drawing lies about 92 above its own origin, so the turn also swings it sideways.
      // Its middle (0, -92) becomes roughly (23, -80) after scaling and turning, and the offset
      // (58, 64) brings it to about (81, -16), beside the bin near the floor.
      empty: (q) => at(58, 64, binLid(q), 0.9, 16) + bin(q, oval(0, -86, 40, 8, INSIDE)),
      // The rubbish goes through bin, so the front wall cuts it off, while the smell is added
      // afterwards and rises freely above it.
      full: (q) =>
        bin(
          q,
          at(-18, -96, prop('banana', 40), 1, -30) +
            at(18, -98, prop('fish', 40), 1, -70) +
            dot(-2, -94, 16, '#ffffff') +
            line('M-10 -98l8 8 10 -6', TONES.white.deep, 3),
        ) + steam(0, -122, 0.8, TONES.lime.dark),
      // The inner shift of 40 puts the middle of the bin near the origin, so the outer quarter
      // turn rolls it about its middle. The half width of 40 then matches the outer y of -40 and
      // the side rests on the floor. The mouth ends up at x 16, facing right, which is why the
      // rubbish lies on that side.
      tipped: ({ a, b }) =>
        at(
          -30,
          -40,
          at(
            0,
            40,
            path('M-40 -86H40L32 -6q-1 6 -7 6h-50q-6 0 -7 -6Z', a.base) +
              path('M-40 -86h22L-14 0h-11q-6 0 -7 -6Z', a.light) +
              oval(0, -86, 40, 9, a.deep) +
              oval(0, -85, 34, 6, INSIDE),
          ),
          1,
          90,
        ) +
        at(64, -14, prop('banana', 36)) +
        dot(88, -10, 10, '#ffffff') +
        oval(62, -4, 16, 4, b.light),
    },
  }),
  rubbishBag: piece({
    w: 112,
    h: 114,
    stand: 'floor',
    tones: ['ink', 'red'],
    looks: {
      tied: (q) => sack(q),
      // The hole is a dark patch over the finished sack, and the rubbish comes after it so that it
      // lies in front.
      torn: (q) =>
        sack(q) +
        path('M6 -44l14 8 10 -6 4 14 12 6 -10 10 2 12H-2l2 -16 -10 -8 12 -8Z', INSIDE) +
        at(28, -8, prop('banana', 40)) +
        dot(52, -7, 8, '#ffffff') +
        dot(2, -8, 8, TONES.yellow.base),
    },
  }),
  /** Lies on the floor or clings to the wall until somebody wipes it away. */
  dirt: piece({
    w: 150,
    h: 56,
    stand: 'flat',
    tones: ['grey', 'sky'],
    looks: {
      // This piece is flat, so its shapes spread to both sides of y 0 instead of standing on it.
      dust: ({ a }) =>
        path('M-62 14q-14 -22 14 -24 8 -22 36 -10 26 -16 44 4 34 -2 32 20 4 18 -26 16 -60 10 -100 -6Z', a.light) +
        path('M-50 12q0 -14 18 -12 14 -14 32 0 22 -8 30 8 -40 14 -80 4Z', a.base) +
        dot(-40, -14, 4, a.dark) +
        dot(48, -8, 4, a.dark),
      puddle: ({ b }) =>
        path('M-70 6q-6 -22 26 -20 16 -18 50 -8 34 -10 50 8 22 6 14 22 -22 16 -70 12 -60 6 -70 -14Z', b.base) +
        path('M-46 0q10 -12 34 -10 -10 8 -34 10ZM24 10q16 -2 26 -8 0 10 -26 8Z', '#ffffff'),
      // Mud, footprints and slime use fixed tones and take no brush, so choosing other tones for
      // the piece leaves them unchanged.
      mud: () =>
        path('M-70 4q0 -18 30 -16 20 -18 42 -6 34 -10 44 8 30 4 20 22 -30 14 -62 8 -66 6 -74 -16Z', TONES.walnut.base) +
        path('M-40 0q16 -10 40 -6 -16 10 -40 6Z', TONES.walnut.light) +
        dot(74, -14, 5, TONES.walnut.base) +
        dot(-74, -14, 4, TONES.walnut.base),
      // Each white facet starts at the same corner as its splinter and shares an edge with it, so
      // both paths have to move together.
      shards: ({ b }) =>
        path('M-58 14l14 -34 20 30ZM-16 18l6 -24 22 -6 2 26ZM26 12l26 -26 10 28ZM-4 -14l10 -12 10 10Z', b.base) +
        path('M-58 14l14 -34 4 30ZM-16 18l6 -24 6 22ZM26 12l26 -26 -8 24Z', '#ffffff'),
      // Even steps lie at y -12 and odd ones at 12, like left and right feet. The small oval is 20
      // further right than the large one in each print, so the prints all point the same way.
      footprints: () =>
        [-52, -14, 26, 62]
          .map((x, i) => at(x, i % 2 ? 12 : -12, oval(0, 0, 15, 8, TONES.walnut.base) + oval(20, 0, 7, 6.4, TONES.walnut.base)))
          .join(''),
      slime: () =>
        path(
          'M-66 6q-8 -22 24 -18 14 -20 42 -8 32 -12 46 8 26 4 16 20 -8 6 -20 2v10q-8 8 -14 0v-8q-30 4 -52 0v6q-8 8 -14 0v-8q-24 2 -28 -4Z',
          TONES.lime.dark,
        ) +
        path('M-44 0q14 -12 38 -8 -16 10 -38 8Z', TONES.lime.light) +
        dot(26, -2, 6, TONES.lime.light),
    },
  }),
} as const;
