/** Tools that the props lack. Hammer, saw, wrench, screwdriver and ladder are among those. */
import { type Ramp, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg } from '../svg';
import { burst, drop, INSIDE, ink, steel } from './home-parts';

const drill = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-38 -66h34l10 52h-34Z', b.base) +
  path('M-8 -66h6l10 52h-8Z', b.dark) +
  box(-40, -18, 62, 18, a.dark, 6) +
  box(-40, -18, 62, 9, a.base, 5) +
  box(-58, -104, 78, 42, a.dark, 14) +
  box(-58, -104, 78, 34, a.base, 14) +
  box(-48, -98, 42, 7, a.light, 3) +
  path('M20 -100l18 6v22l-18 6Z', b.base) +
  box(38, -88, 32, 9, steel.base, 2) +
  box(-2, -60, 12, 14, TONES.red.base, 4) +
  art;

const roller = ({ b }: Brush, fleece: Ramp, art: Svg): Svg =>
  line('M0 -50V-72H52V-104H40', steel.dark, 7) +
  box(-10, -52, 20, 52, b.base, 8) +
  box(2, -52, 8, 52, b.dark, 6) +
  box(-56, -126, 96, 42, fleece.dark, 12) +
  box(-56, -126, 96, 32, fleece.base, 12) +
  box(-44, -120, 60, 7, fleece.light, 3) +
  art;

const trowel = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-58 -22L20 -44L24 -4Z', a.light) +
  path('M-58 -22L24 -4L20 -24Z', a.base) +
  art +
  line('M20 -24q16 -2 16 -22t20 -20', a.dark, 7) +
  at(64, -68, box(-22, -9, 44, 18, b.base, 9) + box(-22, 1, 44, 8, b.dark, 4), 1, -30);

const spade = ({ a, b }: Brush, art: Svg): Svg =>
  box(-5, -150, 11, 100, a.base, 4) +
  box(1, -150, 5, 100, a.dark, 3) +
  box(-22, -166, 44, 13, a.dark, 6) +
  path('M-28 -62h56v32Q24 -6 0 0q-24 -6 -28 -30Z', b.dark) +
  art;

export const TOOLS = {
  drill: piece({
    w: 130,
    h: 110,
    stand: 'floor',
    tones: ['yellow', 'ink'],
    looks: {
      still: (q) => drill(q, path('M70 -88l10 4 -10 5Z', steel.dark)),
      running: (q) =>
        drill(
          q,
          line('M44 -94l6 18M54 -94l6 18', steel.dark, 3) +
            burst(66, -84, 16, 28, -70, 70, q.a.dark, 5) +
            line('M-66 -96l-10 -6M-68 -82h-12', steel.dark, 5),
        ),
    },
  }),
  pliers: piece({
    w: 80,
    h: 120,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: {
      shut: ({ a, b }) =>
        path('M-16 -114q12 -8 16 -4v50h-20Z', b.base) +
        path('M16 -114q-12 -8 -16 -4v50h20Z', b.dark) +
        line('M-10 -66q-22 34 -12 62', a.base, 14) +
        line('M10 -66q22 34 12 62', a.dark, 14) +
        dot(0, -68, 13, b.deep) +
        dot(0, -68, 6, b.light),
      open: ({ a, b }) =>
        at(0, -68, path('M-16 -46q12 -8 16 -4v50h-20Z', b.base) + line('M10 2q22 32 12 60', a.dark, 14), 1, -16) +
        at(0, -68, path('M16 -46q-12 -8 -16 -4v50h20Z', b.dark) + line('M-10 2q-22 32 -12 60', a.base, 14), 1, 16) +
        dot(0, -68, 13, b.deep) +
        dot(0, -68, 6, b.light),
    },
  }),
  crowbar: piece({
    w: 60,
    h: 150,
    stand: 'floor',
    tones: ['red', 'ink'],
    looks: {
      plain: ({ a }) =>
        line('M-14 -8L8 -112Q14 -142 -12 -138', a.dark, 15) +
        line('M-17 -8L4 -110Q10 -138 -12 -136', a.light, 5) +
        path('M-26 -148l22 4 -4 16 -22 -6Z', steel.dark) +
        path('M-24 -14l18 4 -6 14 -14 -4Z', steel.dark),
    },
  }),
  paintRoller: piece({
    w: 110,
    h: 130,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: { clean: (q) => roller(q, q.a, ''), wet: (q) => roller(q, TONES.sky, drop(-34, -70, 8) + drop(-8, -62, 6)) },
  }),
  trowel: piece({
    w: 110,
    h: 90,
    stand: 'floor',
    tones: ['grey', 'wood'],
    looks: {
      clean: (q) => trowel(q, ''),
      plaster: (q) =>
        trowel(
          q,
          path('M-46 -28q6 -22 26 -18 10 -20 28 -8 18 0 12 18 -34 12 -66 8Z', TONES.white.light) +
            path('M-40 -26q30 4 58 -6 0 6 -4 8 -28 6 -54 -2Z', TONES.white.dark),
        ),
    },
  }),
  spade: piece({
    w: 70,
    h: 170,
    stand: 'floor',
    tones: ['wood', 'grey'],
    looks: {
      clean: (q) => spade(q, path('M-28 -62h40v40q-4 14 -12 22 -24 -6 -28 -30Z', q.b.light) + box(-28, -64, 56, 8, q.b.deep, 3)),
      earth: (q) =>
        spade(
          q,
          path('M-26 -34q8 -12 22 -6 10 -10 22 2 10 -4 8 6Q20 -6 0 0q-22 -6 -26 -34Z', TONES.walnut.base) +
            dot(-8, -22, 4, TONES.walnut.dark) +
            dot(8, -14, 3, TONES.walnut.dark),
        ),
    },
  }),
  toolCase: piece({
    w: 150,
    h: 116,
    stand: 'floor',
    tones: ['red', 'yellow'],
    looks: {
      shut: ({ a, b }) =>
        line('M-24 -74v-16h48v16', ink.base, 10) +
        box(-66, -74, 132, 74, a.dark, 10) +
        box(-66, -74, 132, 66, a.base, 10) +
        box(-66, -74, 132, 18, a.light, 8) +
        box(-66, -50, 132, 6, a.dark) +
        [-36, 36].map((x) => box(x - 9, -58, 18, 22, b.base, 4)).join(''),
      open: ({ a, b }) =>
        path('M-62 -56l10 -48h104l10 48Z', a.dark) +
        path('M-52 -60l8 -36h88l8 36Z', a.deep) +
        at(-34, -68, prop('hammer', 62), 1, -20) +
        at(2, -72, prop('wrench', 58), 1, -6) +
        at(34, -70, prop('screwdriver', 56), 1, 70) +
        box(-66, -54, 132, 54, a.dark, 8) +
        box(-66, -54, 132, 46, a.base, 8) +
        box(-66, -54, 132, 9, a.light, 4) +
        box(-14, -40, 28, 16, b.base, 4),
      empty: ({ a, b }) =>
        path('M-62 -56l10 -48h104l10 48Z', a.dark) +
        path('M-52 -60l8 -36h88l8 36Z', a.deep) +
        box(-60, -60, 120, 12, INSIDE) +
        box(-66, -54, 132, 54, a.dark, 8) +
        box(-66, -54, 132, 46, a.base, 8) +
        box(-66, -54, 132, 9, a.light, 4) +
        box(-14, -40, 28, 16, b.base, 4),
    },
  }),
} as const;
