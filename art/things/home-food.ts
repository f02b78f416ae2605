/** Food before it is served, and cake. */
import { type Ramp, TONES } from '../palette';
import { piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { drop, ink, PAPER, steel } from './home-parts';

/** A bottle of sauce; the label has a mark that can be told apart at a glance. */
const bottle = (glass: Ramp, cap: Ramp, mark: Svg): Svg =>
  box(-10, -122, 20, 14, cap.base, 4) +
  box(2, -122, 8, 14, cap.dark, 4) +
  path('M-9 -110H9v18q18 8 18 30V-10q0 10 -10 10h-34q-10 0 -10 -10v-52q0 -22 18 -30Z', glass.dark) +
  path('M-9 -110H3v18q14 8 14 30V-10q0 8 -8 8h-26q-10 0 -10 -8v-52q0 -22 18 -30Z', glass.base) +
  box(-27, -64, 54, 42, PAPER, 3) +
  at(0, -43, mark);

/**
 * There is no paper label: `mark` lies straight on the contents, around 0, -30, and so needs a
 * colour that stands out from `c.base`. The contents reach up to -44 and leave clear glass above.
 * The faint dark strip comes after both and shades glass and contents alike; the cap and its holes
 * follow.
 */
const shaker = (c: Ramp, mark: Svg): Svg =>
  path('M-28 -66h56l4 56q0 10 -10 10h-44q-10 0 -10 -10Z', '#e3f5fb') +
  path('M-29 -44h58l3 34q0 8 -8 8h-48q-8 0 -8 -8Z', c.base) +
  path('M14 -66h14l4 56q0 10 -10 10h-12q6 -4 6 -12Z', ink.base, 'opacity=".12"') +
  path('M-30 -66q2 -24 30 -24t30 24Z', TONES.red.base) +
  path('M8 -88q20 4 22 22H14Z', TONES.red.dark) +
  [-10, 0, 10].map((x) => dot(x, -80, 2.6, '#ffffff')).join('') +
  at(0, -30, mark);

/**
 * `w` must be a multiple of 20. The icing runs along the top to the right, then back in waves of
 * 20, each one dip and one rise: 120 gives six waves and 80 gives four, which end exactly at `x`.
 * With another width the lower edge would miss the left side.
 */
const cakeSide = (x: number, w: number): Svg =>
  box(x, -62, w, 56, TONES.sand.base, 0) +
  box(x, -40, w, 10, TONES.red.base) +
  path(`M${x} -74h${w}v22${times(w / 20, () => 'q-5 12 -10 0t-10 0')}Z`, '#ffffff');

/**
 * Drawn around 0, 0 rather than up from the ground, since the garlic stands on the wall. Being
 * centred also lets it be scaled into an outline of itself.
 */
const CLOVES = 'M-4 -46Q0 -50 6 -46Q4 -22 24 -12Q48 2 40 28Q30 46 0 46Q-30 46 -40 28Q-48 2 -24 -12Q-4 -22 -4 -46Z';

export const FOOD = {
  /** White, with violet skin between the cloves: by its shape alone it could be an onion, a dumpling or a vase. */
  garlicBulb: piece({
    w: 96,
    h: 108,
    stand: 'wall',
    tones: ['white', 'violet'],
    looks: {
      // The same outline comes first in the dark tone at 1.1, then in the light one at full size,
      // so a rim is left around it: at the bottom 46 becomes 50.6, a rim of 4.6. Both use
      // `CLOVES`, so a new shape keeps its rim. The skin lines and roots go on top.
      whole: ({ a, b }) =>
        at(0, 0, path(CLOVES, b.dark), 1.1) +
        path(CLOVES, a.light) +
        line('M-2 -26Q-30 4 -14 40M4 -26Q32 4 14 40M1 -22V42', b.base, 4.5) +
        line('M-8 46l-3 9M0 47v10M8 46l3 9', TONES.wood.dark, 3.5),
    },
  }),
  seasoning: piece({
    w: 66,
    h: 124,
    stand: 'floor',
    tones: ['walnut', 'red'],
    looks: {
      // A mark is drawn around its own 0, 0, which `bottle` moves to 0, -43, the middle of the
      // label (-64 + 42 / 2). It has 54 by 42 to fit in; the marks of 34 leave a margin.
      soy: () => bottle(TONES.walnut, TONES.red, dot(0, 0, 12, TONES.walnut.dark) + dot(-3, -3, 4, TONES.walnut.light)),
      vinegar: () => bottle(TONES.red, ink, drop(0, 6, 10, TONES.red.dark)),
      oil: () => bottle(TONES.yellow, TONES.green, at(0, 0, prop('peanuts', 34))),
      wine: () => bottle(TONES.green, TONES.yellow, at(0, 0, prop('sheaf-of-rice', 34))),
      chilli: () => bottle(TONES.orange, TONES.red, at(0, 0, prop('hot-pepper', 34))),
      // The squares are centred on their own origin, so the turn by 45 makes diamonds of them
      // without shifting them. The middle one, i = 1, is set at -8 and the others at 3.
      salt: () => shaker(TONES.white, [-10, 2, 11].map((x, i) => at(x, i % 2 ? -8 : 3, box(-4, -4, 8, 8, steel.light, 1), 1, 45)).join('')),
      sugar: () => shaker(TONES.pink, box(-12, -9, 14, 14, '#ffffff', 2) + box(0, -3, 13, 13, TONES.white.dark, 2)),
      pepper: () => shaker(ink, dot(-8, 2, 4, '#ffffff') + dot(4, -6, 4, '#ffffff') + dot(10, 5, 4, '#ffffff')),
    },
  }),
  eggBox: piece({
    w: 150,
    h: 74,
    stand: 'floor',
    tones: ['grey', 'sand'],
    looks: {
      // The tray's front comes after the eggs and covers them from -38 down, so of an egg from -60
      // to -24 the upper 22 units show. Eggs and bumps share the centres -45, -15, 15 and 45.
      full: ({ a, b }) =>
        path('M-66 -44l8 -32h116l8 32Z', a.dark) +
        times(4, (i) => oval(-45 + i * 30, -42, 13, 18, b.light) + oval(-41 + i * 30, -42, 9, 17, b.base, 'opacity=".5"')) +
        path('M-70 -38H70l-8 34q-2 4 -6 4h-112q-4 0 -6 -4Z', a.base) +
        times(4, (i) => oval(-45 + i * 30, -20, 11, 9, a.light)),
      // The same box, with hollows in place of eggs. The one egg is at x 15, the third hollow (-45
      // + 2 * 30); it is painted between hollows and tray so that it sits in the box.
      last: ({ a, b }) =>
        path('M-66 -44l8 -32h116l8 32Z', a.dark) +
        times(4, (i) => oval(-45 + i * 30, -40, 12, 5, a.deep)) +
        oval(15, -42, 13, 18, b.light) +
        oval(19, -42, 9, 17, b.base, 'opacity=".5"') +
        path('M-70 -38H70l-8 34q-2 4 -6 4h-112q-4 0 -6 -4Z', a.base) +
        times(4, (i) => oval(-45 + i * 30, -20, 11, 9, a.light)),
      // The white is laid down first, then the yolk and the two pieces of shell on it. Only `b` is
      // read, so the box colour plays no part here.
      smashed: ({ b }) =>
        path('M-60 -2q-12 -16 14 -16 8 -14 34 -8 24 -14 44 2 34 -4 26 18 -6 10 -40 6 -40 8 -78 -2Z', '#ffffff') +
        oval(-8, -14, 17, 11, TONES.yellow.dark) +
        oval(-9, -17, 16, 10, TONES.yellow.base) +
        path('M30 -26l6 -20 10 12 8 -14 8 24q-14 14 -32 -2Z', b.dark) +
        path('M-56 -26l4 -18 10 10 8 -8 4 18q-14 12 -26 -2Z', b.dark),
    },
  }),
  watermelon: piece({
    w: 130,
    h: 112,
    stand: 'floor',
    tones: ['green', 'red'],
    looks: {
      whole: ({ a }) =>
        dot(0, -54, 54, a.dark) +
        dot(-5, -58, 48, a.base) +
        line('M-30 -96q-18 40 0 82M0 -106q-4 50 0 100M30 -96q20 40 2 82', a.deep, 8) +
        oval(-24, -82, 10, 6, a.light),
      // The cut face is built from the largest oval to the smallest: rind, white, flesh. Reversing
      // them would leave only the rind. Seeds alternate between y -64 and -58, and the knife comes
      // last because it sticks in the top.
      halved: ({ a, b }) =>
        path('M-62 -62H62Q56 0 0 0T-62 -62Z', a.dark) +
        path('M-62 -62H40Q34 -6 -16 -2 -58 -10 -62 -62Z', a.base) +
        oval(0, -62, 62, 20, a.light) +
        oval(0, -62, 55, 16, '#ffffff') +
        oval(0, -62, 49, 13, b.base) +
        [-26, -8, 12, 30].map((x, i) => oval(x, -64 + (i % 2) * 6, 3, 2, ink.deep)).join('') +
        line('M10 -72L44 -112', steel.dark, 7),
      eaten: ({ a, b }) =>
        path('M-56 -34q56 62 112 0l-10 -6q-46 44 -92 0Z', a.base) +
        path('M-46 -40q46 44 92 0l-6 -4q-40 34 -80 0Z', '#ffffff') +
        path('M-14 -28q14 6 30 0l-6 6q-10 4 -18 0Z', b.base) +
        dot(40, -4, 3, ink.deep) +
        dot(-44, -3, 3, ink.deep) +
        dot(56, -10, 3, ink.deep),
    },
  }),
  cake: piece({
    w: 150,
    h: 112,
    stand: 'floor',
    tones: ['pink', 'red'],
    looks: {
      // The berries alternate between y -82 and -76. Each highlight is moved by the same amount,
      // so it stays 3 up and 3 left of its berry.
      whole: ({ a, b }) =>
        oval(0, -6, 74, 11, a.dark) +
        cakeSide(-60, 120) +
        oval(0, -74, 60, 13, '#ffffff') +
        [-34, -10, 16, 38].map((x, i) => dot(x, -82 + (i % 2) * 6, 9, b.base) + dot(x - 3, -85 + (i % 2) * 6, 3, b.light)).join(''),
      // The side is 80 wide from -60 and so ends at x 20, where the cut face begins; both must
      // move together. The face narrows towards x 46 to look slanted, and only the two left
      // berries of the whole cake remain.
      cut: ({ a, b }) =>
        oval(0, -6, 74, 11, a.dark) +
        cakeSide(-60, 80) +
        path('M20 -74l26 8v56l-26 4Z', TONES.sand.dark) +
        path('M20 -44l26 4v10l-26 -4Z', b.dark) +
        path('M-60 -74q8 -13 60 -13 34 0 48 8l-28 9Z', '#ffffff') +
        path('M-60 -74H20v6H-60Z', '#ffffff') +
        [-34, -10].map((x, i) => dot(x, -82 + (i % 2) * 6, 9, b.base)).join(''),
      crumbs: ({ a, b }) =>
        oval(0, -6, 74, 11, a.dark) +
        oval(0, -9, 66, 8, a.light) +
        path('M-10 -12l8 -10 12 4 4 8q-12 4 -24 -2Z', TONES.sand.base) +
        dot(-30, -12, 4, TONES.sand.dark) +
        dot(30, -8, 4, TONES.sand.dark) +
        dot(-2, -22, 4, '#ffffff') +
        dot(40, -14, 3, b.base),
      // The plate is the same oval as in the other cake looks, so the cake stays in place when the
      // look changes. The sponge is painted over the cream here, as if pressed out below it, and
      // the berries lie scattered on top.
      sat: ({ a, b }) =>
        oval(0, -6, 74, 11, a.dark) +
        path('M-62 -8q-12 -28 10 -30 8 -20 26 -8 26 14 50 0 22 -10 26 8 20 4 12 30 -60 12 -124 0Z', '#ffffff') +
        path('M-50 -14q50 12 100 0 -2 8 -10 10 -40 6 -80 0Z', TONES.sand.base) +
        dot(-38, -36, 8, b.base) +
        dot(42, -34, 8, b.dark) +
        dot(2, -20, 8, b.base),
    },
  }),
} as const;
