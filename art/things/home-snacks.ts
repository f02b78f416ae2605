/** Snacks and drinks, and the cups and boxes one takes along. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, clip, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, INSIDE, PAPER, scribble, steam, steel } from './home-parts';

/**
 * The steel outline narrows above y -94 and below -14; the label boxes keep between those lines,
 * so the metal shows at both ends.
 */
const can = ({ a, b }: Brush): Svg =>
  path('M-22 -106h44l6 12v80l-6 14h-44l-6 -14v-80Z', steel.base) +
  box(-28, -94, 56, 80, a.base) +
  box(10, -94, 18, 80, a.dark) +
  path('M-28 -52q28 -26 56 -6v18q-28 -18 -56 6Z', b.light) +
  box(-22, -92, 8, 76, a.light, 3) +
  oval(0, -106, 22, 5, steel.light) +
  box(-6, -110, 14, 4, steel.dark, 2);

/**
 * It may call chips, defined further down, because that name is read only when a look is drawn,
 * after the module has loaded. Calling bag while the module is still loading, above that
 * definition, would throw.
 */
const bag = ({ a, b }: Brush): Svg =>
  path(
    'M-42 -112l7 6 7 -6 7 6 7 -6 7 6 7 -6 7 6 7 -6 7 6 7 -6 7 6 7 -6V0l-7 -6 -7 6 -7 -6 -7 6 -7 -6 -7 6 -7 -6 -7 6 -7 -6 -7 6 -7 -6 -7 6Z',
    a.dark,
  ) +
  path('M-42 -102q-4 50 0 96H28q-6 -46 0 -96Z', a.base) +
  oval(-2, -54, 30, 26, b.light) +
  at(-2, -54, chips());

/**
 * Each crisp is a pale oval over a darker one 2 units lower, which gives it thickness. Drawn
 * around (0, 0) so that it can be placed on the bag or loose.
 */
const chips = (): Svg =>
  oval(-10, 2, 13, 9, TONES.yellow.dark) +
  oval(-10, 0, 13, 9, TONES.yellow.base) +
  oval(10, -6, 12, 8, TONES.yellow.dark) +
  oval(10, -8, 12, 8, TONES.yellow.light);

/**
 * The handle is painted first so that the body covers its ends.
 */
const mug = ({ a, b }: Brush): Svg =>
  line('M36 -64q26 -2 24 20t-26 22', b.base, 9) +
  path('M-40 -82H40V-10q0 10 -10 10h-60q-10 0 -10 -10Z', a.dark) +
  path('M-40 -82H24V-10q0 10 -10 10h-44q-10 0 -10 -10Z', a.light) +
  box(-40, -84, 80, 7, b.base, 3) +
  at(-4, -38, prop('star', 36));

/**
 * Unlike in tin, the extra art is painted last and lies over the cup, so a lid or the drink's
 * surface can cover the rim at y -92.
 */
const cup = ({ a, b }: Brush, top: Svg): Svg =>
  path('M-28 -92h56l-3 82q0 10 -10 10h-30q-10 0 -10 -10Z', a.dark) +
  path('M-28 -92h38l-2 82q0 10 -8 10h-15q-10 0 -10 -10Z', a.base) +
  box(-21, -86, 7, 70, a.light, 3) +
  box(-28, -40, 55, 10, b.base) +
  top;

/**
 * Food is painted first, and the body and its lip cover what is below y -44. Anything meant to lie
 * in front has to be added to the result by the caller.
 */
const tin = ({ a }: Brush, food: Svg): Svg =>
  food +
  path('M-66 -40H66l-6 32q-2 8 -10 8h-100q-8 0 -10 -8Z', a.dark) +
  path('M-66 -40H48l-6 32q-2 8 -10 8h-82q-8 0 -10 -8Z', a.base) +
  box(-70, -44, 140, 9, a.light, 4);

const sweet = (x: number, y: number, c: Ramp, turn: number): Svg =>
  at(x, y, path('M-9 0l-10 -7v14ZM9 0l10 -7v14Z', c.light) + dot(0, 0, 10, c.base) + oval(-3, -4, 4, 2.6, '#ffffff'), 1, turn);

/**
 * One outline for both the pane and its clip, so the contents cannot spill past the glass if the
 * shape changes.
 */
const GLASS = 'M-42 -88h84q8 6 8 18v58q0 12 -12 12h-76q-12 0 -12 -12v-58q0 -12 8 -18Z';
/**
 * The shine lies over the contents, and the lid comes last, reaching 2 units below the glass's top
 * edge at y -88 to close the join.
 */
const jar = ({ b }: Brush, inside: Svg): Svg =>
  clip(path(GLASS, '#fff'), path(GLASS, '#dff3fb') + inside) +
  path('M-40 -78q-6 30 0 62h9q-6 -30 0 -62Z', '#ffffff', 'opacity=".85"') +
  box(-44, -106, 88, 20, b.dark, 7) +
  box(-44, -106, 88, 12, b.base, 6);

export const SNACKS = {
  crisps: piece({
    w: 90,
    h: 114,
    stand: 'floor',
    tones: ['red', 'white'],
    looks: {
      shut: (q) => bag(q),
      // The loose crisps go in first, then the dark mouth, then the bag, so they show only where
      // they rise above the mouth at y -112. The fallen crisp comes after the bag because it lies
      // beside it.
      open: (q) =>
        at(-14, -108, chips(), 0.9, -12) +
        at(12, -112, chips(), 0.9, 14) +
        path('M-38 -96l6 -16h64l8 16Z', INSIDE) +
        bag(q) +
        oval(62, -6, 12, 6, TONES.yellow.dark) +
        oval(62, -8, 12, 6, TONES.yellow.light),
      empty: ({ a, b }) =>
        path('M-56 -8q-4 -26 16 -34l14 8 18 -14 22 8 20 -10q22 12 20 46 -56 10 -110 -4Z', a.dark) +
        path('M-50 -8q0 -22 12 -28l14 10 18 -14 20 10 16 -8q-4 20 4 34 -44 6 -84 -4Z', a.base) +
        oval(0, -20, 18, 10, b.light) +
        dot(70, -4, 3, TONES.yellow.dark) +
        dot(-70, -3, 3, TONES.yellow.dark),
    },
  }),
  sweetJar: piece({
    w: 104,
    h: 108,
    stand: 'floor',
    tones: ['sky', 'red'],
    looks: {
      // Four to a row, 19 apart, and three rows 22 apart going up from y -16. The colour index (i
      // * 3) % 5 runs 0, 3, 1, 4, 2, so neighbours in a row differ. The turn (i * 53) % 90 gives
      // 0, 53, 16, 69 and so on: it looks scattered but is the same at every drawing.
      full: (q) =>
        jar(
          q,
          times(12, (i) =>
            sweet(
              -28 + (i % 4) * 19,
              -16 - Math.floor(i / 4) * 22,
              [TONES.red, TONES.yellow, TONES.green, TONES.violet, TONES.orange][(i * 3) % 5] ?? TONES.red,
              (i * 53) % 90,
            ),
          ),
        ),
      last: (q) => jar(q, sweet(8, -14, TONES.red, 20)),
      // Passing undefined is the same as leaving the colour out, and is needed to reach the
      // argument after it.
      empty: (q) => jar(q, at(4, -26, box(-20, -14, 40, 28, PAPER, 3) + scribble(-12, -5, 24, 2, 9, undefined, 3.5), 1, -8)),
    },
  }),
  cola: piece({
    w: 64,
    h: 114,
    stand: 'floor',
    tones: ['blue', 'yellow'],
    looks: {
      shut: (q) => can(q),
      // The can's foot is at y 0, so a turn about (0, 0) tips it on its base. The streaks are
      // outside the group and stay upright.
      shaken: (q) => at(0, 0, can(q), 1, -5) + line('M-44 -80q-12 24 0 48M48 -80q12 24 0 48', q.a.dark, 6),
      // The can is painted last, so the foot of the foam at y -108 is tucked behind its top. The
      // pale foam lies inside the darker shape, which is left as an edge.
      spraying: (q) =>
        path('M-7 -108q-2 -26 -20 -40 -14 -14 0 -24 14 -8 20 4 8 -16 22 -8 16 10 2 26 -14 16 -10 42Z', TONES.orange.deep) +
        path('M-3 -108q0 -26 -10 -40 -8 -10 0 -14 10 -4 14 6 8 -8 14 -2 6 8 -4 18 -10 12 -8 32Z', TONES.sand.light) +
        drop(-44, -124, 6, TONES.orange.deep) +
        drop(42, -130, 7, TONES.orange.deep) +
        drop(34, -96, 5, TONES.orange.deep) +
        drop(-38, -92, 4, TONES.orange.deep) +
        can(q),
      crushed: ({ a, b }) =>
        at(
          0,
          -2,
          path('M-36 -34l14 -8 12 10 18 -12 14 10 14 -4v34l-14 4 -18 -6 -16 8 -14 -6 -12 4Z', a.base) +
            path('M14 -44l8 10 14 -4v34l-14 4Z', a.dark) +
            oval(-36, -17, 8, 17, steel.light) +
            path('M-10 -30l16 -8 4 24 -14 6Z', b.light),
        ),
    },
  }),
  lunchBox: piece({
    w: 144,
    h: 84,
    stand: 'floor',
    tones: ['grey', 'mint'],
    looks: {
      // The clasp is added after tin, because it spans lid and body from y -48 to -26 and would be
      // mostly hidden if passed as food.
      shut: (q) =>
        tin(q, path('M-66 -44q0 -20 18 -20h96q18 0 18 20Z', q.a.base) + box(-44, -60, 60, 6, q.a.light, 3)) + box(-10, -48, 20, 22, q.b.dark, 5),
      full: (q) =>
        tin(
          q,
          path('M-60 -42q6 -24 36 -22 24 -4 26 22Z', '#ffffff') +
            at(24, -52, prop('fried-shrimp', 38)) +
            at(46, -48, prop('broccoli', 34)) +
            oval(-28, -60, 15, 9, '#ffffff') +
            dot(-28, -62, 7, TONES.yellow.base),
        ) + steam(-20, -76, 0.7),
      empty: (q) => tin(q, path('M-62 -42l6 -12H56l6 12Z', q.a.deep)) + dot(12, -50, 3, '#ffffff'),
    },
  }),
  enamelMug: piece({
    w: 110,
    h: 88,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: {
      // The inner oval is smaller than the outer by 4 across and 1.6 down, which leaves the rim
      // showing around the tea. The ovals follow mug because they cover its straight upper edge.
      tea: (q) => mug(q) + oval(0, -82, 38, 6, q.b.base) + oval(0, -81, 34, 4.4, TONES.orange.dark) + steam(0, -92, 0.9),
      empty: (q) => mug(q) + oval(0, -82, 38, 6, q.b.base) + oval(0, -81, 34, 4.4, TONES.white.deep),
      // The inner move by 40 brings the mug, which spans y -82 to 0, to -42 to 40, so the turn of
      // 84 pivots near its middle and not at its foot. The puddle is painted first and runs out
      // from under it.
      spilt: (q) => path('M20 0q4 -20 30 -12 30 -8 38 8 4 8 -10 8H24Z', TONES.orange.base) + at(-8, -42, at(0, 40, mug(q)), 0.95, 84),
    },
  }),
  thermosCup: piece({
    w: 64,
    h: 118,
    stand: 'floor',
    tones: ['ink', 'grey'],
    looks: {
      // The lid ends at y -90, 2 units below the cup's rim, so no gap shows between them.
      shut: (q) => cup(q, box(-30, -116, 60, 26, q.b.dark, 7) + box(-30, -116, 42, 20, q.b.base, 7)),
      open: (q) =>
        cup(
          q,
          oval(0, -92, 28, 6, q.b.light) + oval(0, -91, 23, 4, TONES.walnut.base) + dot(-8, -92, 4, TONES.red.base) + dot(7, -91, 4, TONES.red.base),
        ) + steam(0, -102, 0.8),
    },
  }),
} as const;
