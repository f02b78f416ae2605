/** Ward things; the bed is with the other beds. */
import { glow } from '../light';
import { ROLE, TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, dot, line, oval, type Svg, shadow, times } from '../svg';
import { steel } from './shared';

function heartMonitor({ a, b }: Brush, wave: string): Svg {
  return (
    shadow(100) +
    line('M-34 -8L0 -20L34 -8M0 -20V-130', steel.base, 9) +
    box(-66, -238, 132, 110, a.dark, 12) +
    box(-66, -238, 132, 104, a.base, 12) +
    box(-54, -226, 108, 74, ROLE.black, 8) +
    glow(line(wave, b.base, 5)) +
    dot(-36, -143, 5, TONES.red.base) +
    dot(-18, -143, 5, TONES.yellow.base) +
    oval(30, -143, 16, 4, steel.dark)
  );
}

export const HOSPITAL = {
  drip: piece({
    w: 80,
    h: 320,
    stand: 'floor',
    tones: ['sky', 'grey'],
    looks: {
      full: ({ a, b, h }) =>
        shadow(90) +
        line(`M-34 -8L0 -22L34 -8M0 -22V${-h}M-26 ${-h + 10}q0 -12 12 -12h28q12 0 12 12`, b.base, 8) +
        box(8, -h + 16, 44, 70, '#ffffff', 10) +
        box(12, -h + 40, 36, 42, a.base, 7) +
        line(`M30 ${-h + 86}v60q0 30 -24 40`, a.dark, 4),
      empty: ({ b, h }) => shadow(90) + line(`M-34 -8L0 -22L34 -8M0 -22V${-h}M-26 ${-h + 10}q0 -12 12 -12h28q12 0 12 12`, b.base, 8),
    },
  }),
  wardScreen: piece({
    w: 300,
    h: 320,
    stand: 'floor',
    tones: ['mint', 'grey'],
    looks: {
      drawn: ({ a, b, w, h }) =>
        shadow(w) +
        times(4, (i) => box(-w / 2 + i * (w / 3) - 4, -h, 9, h, b.base, 4)) +
        box(-w / 2 - 4, -h, w + 9, 9, b.light, 4) +
        times(
          3,
          (i) =>
            box(-w / 2 + i * (w / 3) + 6, -h + 12, w / 3 - 12, h - 70, a.base, 4) +
            times(3, (k) => box(-w / 2 + i * (w / 3) + 16 + k * 26, -h + 14, 9, h - 74, a.dark, 4, 'opacity=".45"')),
        ),
      open: ({ a, b, w, h }) =>
        shadow(w) +
        times(4, (i) => box(-w / 2 + i * (w / 3) - 4, -h, 9, h, b.base, 4)) +
        box(-w / 2 - 4, -h, w + 9, 9, b.light, 4) +
        box(-w / 2 + 6, -h + 12, 44, h - 70, a.base, 4) +
        times(2, (k) => box(-w / 2 + 12 + k * 20, -h + 14, 8, h - 74, a.dark, 4)),
    },
  }),
  monitor: piece({
    w: 130,
    h: 240,
    stand: 'floor',
    tones: ['white', 'mint'],
    looks: { beating: (q) => heartMonitor(q, 'M-46 -180h20l8 -20 12 38 10 -26 6 8h34'), flat: (q) => heartMonitor(q, 'M-46 -180h90') },
  }),
} as const;
