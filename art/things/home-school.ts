/** What is in a schoolbag, and the bag itself. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg } from '../svg';
import { INSIDE, ink, steel } from './home-parts';

/**
 * The inside art is concatenated first, so the covers are painted over it and only what rises past
 * their top edge, y -92 at the outer corners down to -82 by the spine, stays in view. The covers
 * stop at x -2 and 2, and the spine strip from -3 to 3 hides that gap. The label's skew of 8
 * degrees falls about 0.14 per unit, close to the cover's own 10 in 68, so the two stay parallel.
 */
const textbook = ({ a }: Brush, inside: Svg): Svg =>
  inside +
  path('M-70 -92L-2 -82V0L-70 -12Z', a.base) +
  path('M70 -92L2 -82V0L70 -12Z', a.dark) +
  box(-50, -70, 32, 8, a.light, 4, 'transform="skewY(8)"') +
  dot(-36, -36, 12, a.light) +
  box(-3, -83, 6, 83, a.deep, 2);

/**
 * Whatever is passed as top goes behind the body, whose upper edge is at y -92. The base box is 20
 * narrower than the dark one, and the strip left over on the right reads as the shaded side.
 */
const satchel = ({ a, b }: Brush, top: Svg): Svg =>
  top +
  box(-56, -92, 112, 92, a.dark, 20) +
  box(-56, -92, 92, 92, a.base, 20) +
  box(-42, -46, 78, 40, a.light, 12) +
  box(-42, -46, 78, 9, b.base, 4) +
  box(-8, -42, 10, 14, b.dark, 3);

/**
 * Has to be added after satchel to lie over it. The strap runs from y -62 to -42 and ends where
 * the satchel's clasp starts, so the two must be moved together.
 */
const flap = ({ a, b }: Brush): Svg =>
  line('M-20 -96q0 -18 20 -18t20 18', a.deep, 8) +
  path('M-56 -74q0 -26 26 -26h60q26 0 26 26v14q-56 16 -112 0Z', a.dark) +
  path('M-56 -76q0 -24 26 -24h40q26 0 26 24v16q-46 8 -92 0Z', a.light) +
  at(-8, -76, prop('star', 26)) +
  box(-12, -62, 10, 20, b.base, 3);

/**
 * Contents are painted before the pouch, which hides what lies below y -34 within its width.
 */
const pouch = ({ a, b }: Brush, inside: Svg): Svg =>
  inside + box(-70, -34, 140, 34, a.dark, 14) + box(-70, -34, 116, 34, a.base, 14) + line('M-58 -28H58', b.base, 4) + box(50, -32, 14, 9, b.dark, 3);

const duster = ({ a, b }: Brush): Svg =>
  box(-46, -30, 92, 24, a.dark, 6) + box(-46, -30, 92, 15, a.base, 6) + box(-46, -12, 92, 14, b.dark, 4) + box(-46, -12, 92, 8, b.light, 4);

export const SCHOOL_THINGS = {
  textbook: piece({
    w: 146,
    h: 100,
    stand: 'floor',
    tones: ['green', 'yellow'],
    looks: {
      upright: (q) => textbook(q, ''),
      comic: (q) => textbook(q, box(-40, -112, 80, 40, TONES.red.base, 4) + at(-16, -98, prop('robot', 32)) + at(18, -98, prop('collision', 32))),
      phone: (q) => textbook(q, box(-22, -118, 44, 50, ink.base, 7) + box(-17, -112, 34, 40, TONES.sky.base, 3) + at(0, -98, prop('video-game', 28))),
      snack: (q) => textbook(q, at(-20, -98, prop('french-fries', 48)) + at(20, -94, prop('hamburger', 46))),
    },
  }),
  schoolbag: piece({
    w: 120,
    h: 116,
    stand: 'floor',
    tones: ['orange', 'yellow'],
    looks: {
      shut: (q) => satchel(q, '') + flap(q),
      // The flap is left out so that the opening shows. The books end at y -68 or -66, well under
      // the bag's edge at -92, and so seem to stand inside it.
      open: (q) =>
        satchel(
          q,
          path('M-52 -86q0 -32 24 -32h56q24 0 24 32Z', q.a.deep) +
            box(-40, -108, 22, 40, TONES.blue.base, 3) +
            box(-14, -116, 18, 48, TONES.green.base, 3) +
            box(8, -106, 26, 40, TONES.red.base, 3) +
            box(-36, -102, 14, 5, '#ffffff', 2) +
            box(13, -100, 16, 5, '#ffffff', 2),
        ),
      snacks: (q) =>
        satchel(
          q,
          path('M-52 -86q0 -32 24 -32h56q24 0 24 32Z', q.a.deep) +
            at(-30, -98, prop('lollipop', 46)) +
            at(0, -106, prop('chocolate-bar', 46)) +
            at(30, -98, prop('cookie', 42)),
        ),
      empty: (q) => satchel(q, path('M-52 -86q0 -32 24 -32h56q24 0 24 32Z', q.a.deep) + oval(0, -90, 46, 7, INSIDE)),
    },
  }),
  pencilCase: piece({
    w: 146,
    h: 64,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: {
      shut: (q) => pouch(q, ''),
      // The rows mix a number with a ramp, so TypeScript types each entry as either one, and the
      // casts say which is meant. The index fans the pencils out: -8 + i * 8 gives turns of -8, 0
      // and 8. Their lower ends reach y -26, below the pouch's top at -34, so they are covered.
      open: (q) =>
        pouch(
          q,
          [
            [-44, TONES.yellow],
            [-22, TONES.red],
            [2, TONES.green],
          ]
            .map(([x, c], i) =>
              at(
                x as number,
                -30,
                box(-5, -40, 11, 44, (c as typeof TONES.red).base, 1) + path('M-5 -40h11L.5 -54Z', TONES.cream.dark) + dot(0.5, -51, 2, ink.deep),
                1,
                -8 + i * 8,
              ),
            )
            .join('') + at(34, -36, box(-5, -26, 12, 34, steel.light, 2) + line('M0 -20h6M0 -12h6M0 -4h6', ink.base, 2), 1, 10),
        ),
    },
  }),
  eraser: piece({
    w: 92,
    h: 56,
    stand: 'floor',
    tones: ['blue', 'white'],
    looks: {
      // Drawn around its own middle, -42 to 42 by -20 to 20, so that the turn of -8 pivots there.
      // The sleeve ends at x 18 and leaves 24 units of bare rubber.
      new: ({ a, b }) =>
        at(
          0,
          -26,
          box(-42, -20, 84, 40, b.dark, 7) +
            box(-42, -20, 84, 30, b.light, 7) +
            path('M-42 -20H18V20H-35q-7 0 -7 -7Z', a.base) +
            box(-42, 9, 60, 11, a.dark, 4) +
            box(-32, -12, 34, 7, a.light, 3),
          1,
          -8,
        ),
      // The crumbs are added outside the tilted group, so they lie level on the ground.
      worn: ({ a, b }) =>
        at(
          -8,
          -18,
          path('M-20 -16h24q18 4 16 18t-18 14h-22Z', b.light) +
            path('M-20 4h38q-4 12 -16 12h-22Z', b.dark) +
            box(-28, -17, 26, 34, a.base, 4) +
            box(-28, 6, 26, 11, a.dark, 4),
          1,
          -8,
        ) +
        [
          [26, -5],
          [36, -9],
          [44, -3],
        ]
          .map(([x = 0, y = 0]) => line(`M${x} ${y}q4 -6 8 0`, steel.dark, 4))
          .join(''),
    },
  }),
  chalkDuster: piece({
    w: 120,
    h: 40,
    stand: 'floor',
    tones: ['wood', 'grey'],
    looks: {
      still: (q) => duster(q),
      // Only the duster is turned; streaks go to its right and chalk dust to its left, which gives
      // the direction of flight.
      flying: (q) =>
        at(0, -10, duster(q), 1, -14) +
        line('M66 -12h24M64 4h30M62 -28h20', steel.base, 6) +
        [
          [-62, -26, 11],
          [-70, -10, 8],
          [-58, 2, 9],
        ]
          .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, '#ffffff'))
          .join(''),
    },
  }),
} as const;
