/** For cartoon spook stories. */
import { glow } from '../light';
import { ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { bark } from './shared';

/**
 * The carvings take this fixed grey, so they keep their colour whatever tones the stone itself is
 * painted in.
 */
const stone = TONES.grey;

/**
 * The same outline is painted twice, first in a.dark and 9 to the right, which gives the slab its
 * thickness. The grass comes last to hide the foot, so a shape has to be closed and stand on y 0.
 */
const grave = (shape: string, { a }: Brush, mark: Svg): Svg =>
  shadow(110) +
  at(9, 0, path(shape, a.dark)) +
  path(shape, a.base) +
  mark +
  path('M-62 0q8 -20 18 -4 6 -22 16 0 10 -16 16 0 8 -24 18 0 8 -14 16 0 8 -20 18 0 10 -14 20 4Z', TONES.green.dark);

/**
 * The columns mirror each other: i 0 gives x -118 to -84, i 1 gives 84 to 118. The bottom step is
 * painted after the door and covers its lower 12 units.
 */
function crypt({ a, b }: Brush, open: boolean): Svg {
  return (
    shadow(320) +
    box(-130, -200, 260, 198, a.base) +
    path('M-154 -192L0 -300L154 -192Z', a.dark) +
    path('M-110 -200L0 -276L110 -200Z', a.base) +
    box(-150, -206, 300, 18, a.light, 5) +
    times(2, (i) => box(i ? 84 : -118, -188, 34, 186, a.light, 4) + box(i ? 106 : -96, -188, 12, 186, a.dark, 0, 'opacity=".5"')) +
    path('M-56 0V-110q0 -56 56 -56t56 56V0Z', open ? ROLE.black : b.base) +
    (open
      ? glow(oval(-16, -96, 8, 11, TONES.lime.light) + oval(16, -96, 8, 11, TONES.lime.light))
      : line('M0 -164V0', b.deep, 5) + dot(-12, -70, 6, TONES.yellow.base) + dot(12, -70, 6, TONES.yellow.base)) +
    box(-150, -12, 300, 14, a.dark, 5) +
    dot(0, -234, 15, a.dark)
  );
}

export const GRAVEYARD = {
  ironFence: piece({
    w: 260,
    h: 170,
    stand: 'floor',
    tones: ['ink', 'grey'],
    looks: {
      // Each point is 18 wide and starts 5 left of its 8 wide post, so both share a centre. Posts
      // stand 28 apart, the first at x -122 when w is 260.
      whole: ({ a, w }) =>
        shadow(w) +
        box(-w / 2, -130, w, 9, a.dark) +
        box(-w / 2, -30, w, 9, a.dark) +
        times(w / 28, (i) => box(-w / 2 + 8 + i * 28, -146, 8, 146, a.dark) + path(`M${-w / 2 + 3 + i * 28} -142l9 -26 9 26Z`, a.base)),
    },
  }),
  grave: piece({
    w: 120,
    h: 140,
    stand: 'floor',
    tones: ['grey', 'green'],
    looks: {
      round: (q) =>
        grave(
          'M-46 0V-84q0 -48 46 -48t46 48V0Z',
          q,
          path('M4 -112a22 22 0 1 0 16 34a18 18 0 1 1 -16 -34Z', stone.dark) + line('M-24 -46h48M-14 -32h28', stone.dark, 6),
        ),
      // The turn wraps the whole result of grave, so shadow and grass tilt along with the stone.
      leaning: (q) =>
        at(
          0,
          0,
          grave('M-40 0V-110q0 -14 14 -14h52q14 0 14 14V0Z', q, path('M0 -96q22 -16 20 6 -2 16 -20 26 -18 -10 -20 -26 -2 -22 20 -6Z', stone.dark)),
          1,
          -8,
        ),
      // The pit is painted first and spans y -16 to 24; raising the stone by 14 puts its foot at
      // the far edge.
      open: (q) =>
        oval(0, 4, 100, 20, ROLE.black) +
        path('M60 4q20 -44 60 -30 30 12 34 34Z', bark.base) +
        at(-10, -14, grave('M-46 0V-84q0 -48 46 -48t46 48V0Z', q, line('M-10 -110l16 26 -18 20 12 30', stone.dark, 5))),
    },
  }),
  crypt: piece({ w: 300, h: 320, stand: 'floor', tones: ['grey', 'ink'], looks: { closed: (q) => crypt(q, false), open: (q) => crypt(q, true) } }),
} as const;
