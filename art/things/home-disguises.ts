/** Wigs and masks that lie about; those that are worn belong to the figures. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg } from '../svg';
import { INSIDE, looksOf, steel } from './home-parts';

/**
 * Each entry draws only the hair, in the coordinates of the head in `block`, whose crown is at y
 * -120. Keeping the block out lets the same drawing serve on the stand and on its own.
 */
const WIGS = {
  long: ({ a }: Brush) =>
    path('M-42 -92q0 -46 42 -46t42 46q2 50 12 84 -18 12 -34 0l-4 -74q-32 4 -38 -14 -4 14 -10 16l-6 72q-16 10 -32 0 26 -34 28 -84Z', a.base) +
    path('M14 -136q28 8 28 44 2 50 12 84 -18 12 -34 0l-4 -74q8 -24 -2 -54Z', a.dark) +
    line('M-26 -118q10 -14 26 -12', a.light, 7),
  // The curls are listed in left and right pairs, so the odd indices, the right-hand ones, get the
  // dark tone; reordering the rows would scatter the shade. The fringe follows and its lower edge
  // arches up to -86, leaving the face free. The highlights come last, or curls would cover them.
  curly: ({ a }: Brush) =>
    [
      [-40, -70, 24],
      [40, -70, 24],
      [-38, -100, 25],
      [38, -100, 25],
      [-14, -122, 25],
      [14, -122, 25],
    ]
      .map(([x = 0, y = 0, r = 0], i) => dot(x, y, r, i % 2 ? a.dark : a.base))
      .join('') +
    path('M-34 -76q0 -34 34 -34t34 34q-20 -10 -34 -10t-34 10Z', a.base) +
    [
      [-34, -106],
      [-10, -128],
      [20, -124],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 6, a.light))
      .join(''),
  // The dark half ends at 46, -64, the same corner as the full shape, so their outer edges agree.
  // Move both paths together.
  short: ({ a }: Brush) =>
    path('M-46 -64q-8 -72 46 -74 54 2 46 74l-14 -4q-2 -20 -10 -24 -30 0 -46 -18 -2 12 -10 18 0 14 -2 24Z', a.base) +
    path('M12 -138q42 8 34 74l-14 -4q-2 -20 -10 -24 2 -26 -10 -46Z', a.dark) +
    line('M-26 -116q8 -12 24 -12', a.light, 7),
  // Takes no brush: the colour is fixed, so dyeing the wig leaves this one as it is. The knot
  // reaches -153, which is close to the piece's full height of 156.
  grey: () =>
    path('M-44 -66q-6 -60 44 -62 50 2 44 62l-10 -2q-6 -24 -34 -26 -28 2 -34 26Z', steel.base) +
    path('M8 -128q42 6 36 62l-10 -2q-4 -20 -20 -24Z', steel.dark) +
    dot(0, -134, 19, steel.dark) +
    dot(-3, -137, 15, steel.light) +
    line('M-28 -102q8 -14 24 -16', steel.light, 6),
};

/** The head that wigs live on. */
const block = (): Svg =>
  oval(0, -6, 34, 8, TONES.wood.dark) +
  box(-9, -34, 18, 30, TONES.wood.base, 3) +
  path('M-32 -76q0 -44 32 -44t32 44q0 44 -32 44t-32 -44Z', TONES.cream.deep) +
  path('M-32 -76q0 -44 28 -44 24 8 24 44 0 34 -24 44 -28 -4 -28 -44Z', TONES.cream.dark);

/**
 * Looks that take no brush use fixed colours, and only those that read `a` or `b` follow the
 * tones. Eyes and mouths are painted in `INSIDE`, not cut out, so nothing behind a mask shows
 * through.
 */
export const DISGUISES = {
  /** On its block; `tones` dyes it. */
  wig: piece({
    w: 120,
    h: 156,
    stand: 'floor',
    tones: ['walnut', 'wood'],
    looks: {
      ...looksOf(WIGS, (q, draw) => block() + draw(q)),
      // The strokes at x -14 and 10 are only 0.1 long; they read as eyes through the 6-wide stroke
      // with round ends, not through their length. `gone` and `lying` come after the spread, so
      // they would replace a wig of the same name in `WIGS`.
      gone: () => block() + line('M-14 -80v.1M10 -80v.1M-10 -56q8 6 16 0', TONES.wood.dark, 6),
      // Calls the curly wig directly, without the block, and lowers it by 66, which takes the
      // centres of its lowest curls from -70 to -4.
      lying: (q) => at(0, 66, WIGS.curly(q)),
    },
  }),
  medicalMask: piece({
    w: 120,
    h: 72,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: {
      // The ear loops come first so that the cloth covers their inner ends. The light panel is 10
      // shorter at the sides and curves less, so a dark band stays visible below it, 10 high at
      // the sides and 13 in the middle.
      clean: ({ a, b }) =>
        line('M-40 -56q-26 2 -20 22t22 14M40 -56q26 2 20 22t-22 14', b.dark, 5) +
        path('M-42 -62q42 -14 84 0v42q-42 34 -84 0Z', a.dark) +
        path('M-42 -62q42 -14 84 0v32q-42 28 -84 0Z', a.light) +
        line('M-38 -46q38 -10 76 0M-38 -32q38 8 76 0', a.base, 5),
      // The light sheet starts 2 higher than the dark one and its lower corners end at -14 instead
      // of -6, so the dark one shows as a thickness along the bottom.
      beauty: () =>
        path('M-46 -92q46 -22 92 0 8 60 -24 86 -22 12 -44 0 -32 -26 -24 -86Z', TONES.mint.dark) +
        path('M-46 -94q46 -20 92 0 6 56 -24 80 -22 12 -44 0 -30 -24 -24 -80Z', TONES.mint.light) +
        oval(-19, -66, 13, 8, INSIDE) +
        oval(19, -66, 13, 8, INSIDE) +
        oval(0, -30, 14, 6, INSIDE) +
        line('M-4 -54q4 8 8 0', TONES.mint.dark, 4),
    },
  }),
  partyMask: piece({
    w: 112,
    h: 128,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      // The horns come before the face, which hides their roots. The teeth follow the mouth and
      // share its top edge at -38, so they hang from it.
      monster: () =>
        path('M-36 -100l-14 -24 28 10ZM36 -100l14 -24 -28 10Z', TONES.yellow.base) +
        path('M-52 -72q-2 -44 52 -44t52 44q0 72 -52 72t-52 -72Z', TONES.green.base) +
        path('M18 -114q34 8 34 42 0 72 -52 72 36 -30 18 -114Z', TONES.green.dark) +
        dot(-20, -72, 15, '#ffffff') +
        dot(20, -72, 15, '#ffffff') +
        dot(-17, -70, 6, INSIDE) +
        dot(17, -70, 6, INSIDE) +
        path('M-34 -38h68q-4 26 -34 26t-34 -26Z', INSIDE) +
        path('M-26 -38l7 12 7 -12ZM12 -38l7 12 7 -12Z', '#ffffff'),
      // Both ears are one path in two halves with the signs of x turned round; a change to one
      // half needs the same change in the other. Their tips are at -128, the full height of the
      // piece.
      rabbit: () =>
        path('M-38 -76q-14 -52 8 -52 20 2 18 46ZM38 -76q14 -52 -8 -52 -20 2 -18 46Z', TONES.white.light) +
        path('M-30 -86q-8 -30 2 -32 10 4 8 32ZM30 -86q8 -30 -2 -32 -10 4 -8 32Z', TONES.pink.base) +
        path('M-48 -48q0 -40 48 -40t48 40 -48 48 -48 -48Z', TONES.white.light) +
        path('M22 -84q26 8 26 36 0 48 -48 48 34 -20 22 -84Z', TONES.white.dark) +
        oval(-18, -54, 7, 9, INSIDE) +
        oval(18, -54, 7, 9, INSIDE) +
        path('M-7 -38h14l-7 8Z', TONES.pink.dark) +
        line('M0 -30q-8 12 -16 4M0 -30q8 12 16 4', TONES.pink.dark, 4) +
        dot(-32, -36, 7, TONES.pink.light) +
        dot(32, -36, 7, TONES.pink.light),
      // The lighter disc is 4 smaller and moved 4 left and 4 up, which leaves the dark one as a
      // crescent at the lower right.
      smile: () =>
        dot(0, -56, 54, TONES.yellow.dark) +
        dot(-4, -60, 50, TONES.yellow.base) +
        path('M-30 -70q10 -14 20 0ZM10 -70q10 -14 20 0Z', INSIDE) +
        path('M-34 -50q34 10 68 0 -4 34 -34 34t-34 -34Z', INSIDE) +
        path('M-28 -46q28 8 56 0l-2 8q-26 6 -52 0Z', '#ffffff') +
        oval(-26, -92, 12, 6, TONES.yellow.light),
    },
  }),
} as const;
