/** Kitchen machines: what cooks by itself, boils or keeps warm. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg, times } from '../svg';
import { burst, drop, figures, ink, steam, steel } from './home-parts';

/**
 * The dark silhouette goes down first and a lighter one over it that ends 18 units earlier, at x
 * 42 instead of 60, so the strip left over reads as shade on the right. `top` is added last and
 * covers the upper edge of the body; whatever belongs behind the cooker has to be put before this
 * call.
 */
const riceCooker = ({ a, b }: Brush, top: Svg): Svg =>
  path('M-60 -72H60V-22Q58 0 34 0H-34Q-58 0 -60 -22Z', a.dark) +
  path('M-60 -72H42V-22Q40 0 20 0H-34Q-58 0 -60 -22Z', a.light) +
  box(-24, -50, 48, 34, b.base, 8) +
  dot(-8, -33, 6, '#ffffff') +
  box(4, -38, 12, 10, b.light, 3) +
  top;

/**
 * Handle and spout come before the body, which hides the ends where they join it. Lid and knob
 * follow so that they sit on top.
 */
const kettle = ({ a, b }: Brush): Svg =>
  line('M-34 -82q-2 -40 34 -40t34 40', b.base, 10) +
  path('M44 -50q26 -4 28 -38l12 2q2 46 -36 58Z', a.dark) +
  path('M-42 -82h84q14 30 12 62 -2 20 -24 20h-60q-22 0 -24 -20 -2 -32 12 -62Z', a.dark) +
  path('M-42 -82h66q10 30 8 62 -2 20 -20 20h-42q-22 0 -24 -20 -2 -32 12 -62Z', a.base) +
  path('M-36 -68q-10 24 -8 44h10q-2 -22 8 -44Z', a.light) +
  path('M-32 -84q4 -14 32 -14t32 14Z', a.light) +
  dot(0, -100, 8, b.dark);

/**
 * The case ends 5 units above the floor, so the feet show below it. The window scales with `w` and
 * `h`, but the art given as `glass` has fixed coordinates: at 164 by 104 the window runs from x
 * -72 to about 36 and from y -92 to -24, and the looks fill -66 to 30 and -86 to -30. A new size
 * therefore needs new art as well.
 */
const oven = ({ a, w, h }: Brush, glass: Svg, show: string): Svg =>
  box(-w / 2 + 8, -8, 20, 8, ink.dark, 3) +
  box(w / 2 - 28, -8, 20, 8, ink.dark, 3) +
  box(-w / 2, -h, w, h - 5, a.dark, 12) +
  box(-w / 2, -h, w, h - 12, a.light, 12) +
  box(-w / 2 + 10, -h + 12, w * 0.66, h - 36, ink.deep, 8) +
  glass +
  box(w / 2 - 40, -h + 14, 30, 18, ink.dark, 4) +
  glow(figures(w / 2 - 25, -h + 23, 7.5, show, '#8df0c4', 1.9)) +
  times(3, (i) => box(w / 2 - 36, -h + 40 + i * 14, 22, 8, a.dark, 3));

const flask = ({ a, b }: Brush, top: Svg): Svg =>
  line('M34 -96q26 4 24 34t-24 34', b.dark, 9) +
  path('M-34 -104q0 -10 12 -14h44q12 4 12 14V-8q0 8 -8 8h-52q-8 0 -8 -8Z', a.dark) +
  path('M-34 -104q0 -10 12 -14h28q12 4 12 14V-8q0 8 -8 8h-36q-8 0 -8 -8Z', a.base) +
  box(-28, -98, 8, 84, a.light, 4) +
  box(-34, -22, 68, 8, b.base) +
  at(-2, -60, prop('rose', 40)) +
  top;

/**
 * The body starts at y -104 and is drawn after the valve, which reaches down to -100, so the joint
 * stays hidden.
 */
const gas = ({ a, b }: Brush): Svg =>
  box(-26, -128, 52, 10, a.deep, 5) +
  line('M-22 -124v22M22 -124v22', a.deep, 8) +
  box(-8, -122, 16, 22, b.dark, 4) +
  box(-16, -126, 32, 9, b.base, 4) +
  box(-44, -104, 88, 102, a.dark, 26) +
  box(-44, -104, 72, 102, a.base, 26) +
  box(-34, -82, 9, 58, a.light, 4) +
  box(-38, -8, 76, 8, a.deep, 4) +
  at(2, -54, path('M0 20q-18 -4 -14 -22 4 6 8 4 -4 -16 8 -26 0 14 8 18t8 16q-2 10 -10 10Z', '#ffffff'));

/**
 * Floor pieces are drawn upwards from y 0, so their heights are negative numbers. Each look
 * returns a whole drawing, and the order of the joined strings is the order of painting.
 */
export const KITCHEN_MACHINES = {
  riceCooker: piece({
    w: 126,
    h: 108,
    stand: 'floor',
    tones: ['white', 'coral'],
    looks: {
      // The dark band from y -78 to -69 is painted after the lid and covers the seam between the
      // lid at -74 and the body at -72.
      shut: (q) =>
        riceCooker(
          q,
          path('M-60 -74q4 -30 60 -30t60 30Z', q.a.dark) +
            path('M-60 -76q4 -28 56 -28 40 0 46 28Z', '#ffffff') +
            box(-62, -78, 124, 9, q.b.dark, 4) +
            box(-16, -110, 32, 10, q.b.base, 5),
        ),
      // The raised lid is drawn before the cooker, so that the rim oval, which spans y -86 to -60,
      // hides its lower edge.
      rice: (q) =>
        path('M-58 -78l8 -36q50 -14 100 0l8 36Z', q.a.dark) +
        path('M-48 -80l6 -26q42 -10 84 0l6 26Z', steel.light) +
        riceCooker(
          q,
          oval(0, -73, 60, 13, steel.light) +
            path('M-50 -72q10 -22 50 -22t50 22q-20 10 -50 10t-50 -10Z', '#ffffff') +
            line('M-24 -82h8M0 -86h8M18 -78h8M-8 -76h8', TONES.white.dark, 4),
        ) +
        steam(0, -112, 0.9),
      empty: (q) =>
        path('M-58 -78l8 -36q50 -14 100 0l8 36Z', q.a.dark) +
        path('M-48 -80l6 -26q42 -10 84 0l6 26Z', steel.light) +
        riceCooker(q, oval(0, -73, 60, 13, steel.light) + oval(0, -71, 52, 10, steel.deep) + line('M10 -70h7', '#ffffff', 4)),
    },
  }),
  kettle: piece({
    w: 130,
    h: 124,
    stand: 'floor',
    tones: ['teal', 'ink'],
    looks: {
      cold: (q) => kettle(q),
      // The mouth of the spout lies near (80, -87), and steam and burst are placed there by hand.
      // If the spout moves, they must move too.
      boiling: (q) => kettle(q) + steam(80, -98, 1, '#ffffff', 2) + burst(82, -88, 26, 38, -40, 30, q.a.dark, 3) + drop(30, -108, 5),
    },
  }),
  microwave: piece({
    w: 164,
    h: 104,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      shut: (q) => oven(q, path('M-56 -28l28 -52h14l-28 52Z', '#ffffff', 'opacity=".16"'), '0:00'),
      running: (q) => oven(q, glow(box(-66, -86, 96, 56, '#ffc94f', 5)) + at(-18, -56, prop('steaming-bowl', 46)), '0:59'),
      // The open door travels in the `glass` slot although it reaches out to x -116, far beyond
      // the case. Display and keys are painted later, but they lie on the other side and do not
      // touch it.
      open: (q) =>
        oven(
          q,
          box(-66, -86, 96, 56, '#57437f', 5) +
            oval(-18, -38, 36, 6, steel.light) +
            path('M-72 -92l-44 -10v94l44 -12Z', q.a.base) +
            path('M-80 -82l-28 -6v66l28 -8Z', ink.dark),
          '0:00',
        ),
      burst: (q) =>
        oven(
          q,
          glow(path('M-18 -104l12 22 26 -12 -8 24 22 12 -24 12 6 22 -24 -10 -12 20 -10 -22 -28 8 12 -24 -22 -14 26 -8 -6 -22 24 12Z', '#ffb02e')) +
            at(-18, -56, prop('egg', 30)),
          '?!',
        ) + steam(-18, -112, 1, steel.base),
    },
  }),
  thermosFlask: piece({
    w: 110,
    h: 136,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      shut: (q) => flask(q, box(-18, -134, 36, 18, q.b.base, 6) + box(4, -134, 14, 18, q.b.dark, 6)),
      open: (q) => flask(q, oval(0, -118, 20, 6, q.b.dark)) + steam(0, -126, 0.8),
    },
  }),
  gasBottle: piece({
    w: 90,
    h: 130,
    stand: 'floor',
    tones: ['orange', 'grey'],
    looks: { shut: (q) => gas(q), leaking: (q) => gas(q) + steam(30, -128, 1, TONES.lime.base) + steam(-30, -120, 0.8, TONES.lime.base) },
  }),
} as const;
