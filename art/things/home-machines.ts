/** Machines that wash, iron, sew, suck and pour. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { box, clip, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { burst, drop, ink, steam, steel } from './home-parts';

/**
 * The hose is painted before nozzle and body, so both of its ends disappear beneath them. It ends
 * at x -76, the middle of the nozzle's upper edge, which runs from -100 to -52. `art` comes last
 * and may cover the machine.
 */
const cleaner = ({ a, b }: Brush, art: Svg): Svg =>
  shadow(170) +
  line('M10 -74Q-20 -170 -52 -150L-76 -20', b.dark, 10) +
  path('M-100 -16h48l8 16h-64Z', ink.base) +
  path('M-20 -14q-4 -70 56 -72 50 0 54 44v28Z', a.dark) +
  path('M-20 -14q-4 -66 50 -68 44 0 50 42v12Z', a.base) +
  path('M-6 -40q6 -30 32 -34v9q-18 6 -22 25Z', a.light) +
  dot(66, -18, 20, ink.dark) +
  dot(66, -18, 9, b.light) +
  dot(-4, -10, 10, ink.dark) +
  art;

/**
 * The grip reaches up to y -66, under the housing, which is painted later and hides the joint. The
 * nozzle opens to the left at x -66; the air in the blowing look starts 10 units in front of it,
 * at -76.
 */
const dryer = ({ a, b }: Brush, art: Svg): Svg =>
  path('M-4 -66h28l6 62q-14 8 -28 0Z', a.dark) +
  path('M-4 -66h18l4 64q-8 2 -16 -2Z', a.base) +
  path('M-52 -96l-14 -6v46l14 -6Z', b.base) +
  path('M-54 -98q40 -14 76 -8 30 6 30 30t-30 30q-36 4 -76 -10Z', a.dark) +
  path('M-54 -98q40 -14 76 -8 26 6 27 24 -50 -6 -103 0Z', a.base) +
  line('M-34 -92q26 -8 50 -4', a.light, 6) +
  dot(32, -76, 12, b.dark) +
  line('M26 -80h12M26 -74h12', b.light, 3) +
  box(8, -50, 8, 14, b.light, 3) +
  art;

/**
 * The lowest strip, 6 high from x -62 to 56, is the sole. The hot look lays its glowing strip over
 * exactly this width, so both have to change together.
 */
const flat = ({ a, b }: Brush): Svg =>
  path('M-62 -14Q-50 -54 10 -56H54V-14Z', a.base) +
  path('M-62 -14Q-58 -30 -46 -38H54V-14Z', a.dark) +
  line('M-18 -62q0 -26 26 -26h30q16 0 16 18v16', b.base, 13) +
  path('M-66 -14H58v6q0 6 -6 6H-62q-8 0 -4 -12Z', steel.light) +
  box(-62, -6, 118, 6, steel.base, 3) +
  dot(20, -34, 9, b.light);

/**
 * Only the board and its shadow follow `w`; the crossed legs and the spacing of the dots are
 * fixed. At 200 the board runs from -100 to 100 and the seven dots from -80 to 70, which leaves
 * the tapering right end free.
 */
const bench = ({ a, b, w }: Brush, art: Svg): Svg =>
  shadow(w - 30) +
  line('M-46 -104L46 -6M46 -104L-46 -6', b.base, 8) +
  line('M-56 -6h20M36 -6h20', b.dark, 8) +
  path(`M${-w / 2} -110q0 -14 14 -14H${w / 2 - 40}q40 0 40 14t-40 8H${-w / 2 + 14}q-14 0 -14 -8Z`, a.dark) +
  path(`M${-w / 2} -116q0 -12 14 -12H${w / 2 - 40}q38 0 40 12t-40 6H${-w / 2 + 14}q-14 0 -14 -6Z`, a.base) +
  times(7, (i) => dot(-w / 2 + 20 + i * 25, -119, 3, a.light)) +
  art;

/**
 * `level` is the height of the water in drawing units, measured up from `-h + 100`. The cabinet
 * hides everything below `-h + 88`, so the first 12 units are never seen: 26 shows only 14 of
 * water, while 84 fills the bottle up to its shoulder. At 0 the bubbles are left out too, or they
 * would float in an empty bottle. The clip keeps the square water inside the bottle's outline.
 */
const dispenser = ({ a, b, w, h }: Brush, level: number): Svg =>
  shadow(w) +
  clip(
    path(`M-34 ${-h + 16}q0 -16 16 -16h36q16 0 16 16v56l-16 20h-36l-16 -20Z`, '#fff'),
    box(-40, -h, 80, 100, TONES.sky.light) +
      box(-40, -h + 100 - level, 80, level, TONES.sky.dark) +
      box(-26, -h, 10, 90, '#ffffff', 4, 'opacity=".6"') +
      (level ? dot(10, -h + 60, 5, '#ffffff') + dot(18, -h + 46, 3.5, '#ffffff') : ''),
  ) +
  box(-w / 2, -h + 88, w, h - 92, a.dark, 10) +
  box(-w / 2, -h + 88, w - 12, h - 92, a.light, 10) +
  box(-w / 2 + 12, -h + 104, w - 36, 60, ink.base, 7) +
  box(-24, -h + 110, 12, 20, TONES.red.base, 3) +
  box(4, -h + 110, 12, 20, b.base, 3) +
  box(-w / 2 + 12, -h + 158, w - 36, 8, steel.light, 3);

/**
 * A wall piece is drawn around its centre, so the tank runs from y -78 to 78. The pipes start at
 * 70, behind the tank, and end at 112, well below it.
 */
const boiler = ({ a, b }: Brush, art: Svg): Svg =>
  line('M-30 70V112M30 70V112', steel.dark, 9) +
  box(-62, -78, 124, 156, a.dark, 44) +
  box(-62, -78, 110, 156, a.light, 44) +
  box(-48, -50, 10, 90, '#ffffff', 5) +
  dot(4, 36, 20, b.dark) +
  dot(4, 36, 15, '#ffffff') +
  line('M4 36l8 -8', TONES.red.base, 4) +
  box(-16, -44, 40, 14, b.base, 4) +
  art;

/**
 * The height comes from ovals stacked upwards, with centres at y -12, -20 and -24; each leaves the
 * lower edge of the one before in sight. `lamp` is a plain colour, the only thing the looks change
 * on the disc itself.
 */
const disc = ({ a, b }: Brush, lamp: string): Svg =>
  oval(0, -12, 62, 20, a.deep) +
  oval(0, -20, 62, 20, a.dark) +
  oval(0, -24, 60, 18, a.base) +
  oval(-10, -28, 34, 8, a.light) +
  oval(0, -38, 15, 7, b.dark) +
  dot(36, -20, 4, lamp);

export const MACHINES = {
  vacuum: piece({
    w: 210,
    h: 160,
    stand: 'floor',
    tones: ['red', 'grey'],
    looks: {
      still: (q) => cleaner(q, ''),
      // The marks of motion start left of the nozzle, whose edge is at x -108, so that they stay
      // clear of it.
      running: (q) =>
        cleaner(
          q,
          line('M-126 -12h-14M-122 -26l-12 -8', steel.dark, 6) + dot(-116, -4, 4, steel.base) + burst(36, -40, 62, 76, -70, 0, steel.dark, 4),
        ),
      // The cloth is wider than the mouth of the nozzle and, as `art`, painted over it.
      choked: (q) => cleaner(q, path('M-112 -2q-4 -18 14 -16 10 -14 24 0 18 -4 14 16Z', TONES.sky.base) + steam(44, -90, 0.9, steel.base)),
    },
  }),
  floorRobot: piece({
    w: 130,
    h: 48,
    stand: 'floor',
    tones: ['ink', 'teal'],
    looks: {
      idle: (q) => disc(q, TONES.red.base),
      busy: (q) =>
        disc(q, TONES.green.base) + line('M-72 -14h-14M-70 -26l-12 -6', steel.dark, 6) + dot(76, -4, 4, steel.base) + dot(88, -8, 3, steel.base),
      // it has eaten something that it should not have
      stuffed: (q) =>
        path('M28 -16q30 -10 52 4 -4 16 -26 14 -22 0 -34 -8Z', TONES.pink.base) +
        line('M56 -12h20', TONES.pink.dark, 4) +
        disc(q, TONES.yellow.base) +
        steam(-20, -42, 0.7, steel.base),
    },
  }),
  iron: piece({
    w: 130,
    h: 96,
    stand: 'floor',
    tones: ['sky', 'ink'],
    looks: { cold: (q) => flat(q), hot: (q) => steam(-56, -24, 0.8) + steam(34, -94, 0.9) + flat(q) + glow(box(-62, -7, 118, 7, '#ff7a3a', 3)) },
  }),
  ironingBoard: piece({
    w: 200,
    h: 130,
    stand: 'floor',
    tones: ['violet', 'grey'],
    looks: {
      bare: (q) => bench(q, ''),
      shirt: (q) =>
        bench(q, path('M-66 -120l20 -14h74l22 14 -10 8 -12 -4v6h-72v-6l-12 4Z', '#ffffff') + path('M-16 -134h20l-10 12Z', TONES.white.dark)),
      // The outline of the shirt is the same as in the look above; a change to one needs the same
      // change in the other. The scorch mark follows the shirt, and the smoke follows both.
      burnt: (q) =>
        bench(
          q,
          path('M-66 -120l20 -14h74l22 14 -10 8 -12 -4v6h-72v-6l-12 4Z', '#ffffff') +
            path('M-18 -112q-2 -16 16 -18h18v18Z', TONES.walnut.dark) +
            steam(0, -136, 0.8, steel.base),
        ),
    },
  }),
  sewingMachine: piece({
    w: 150,
    h: 120,
    stand: 'floor',
    tones: ['mint', 'wood'],
    looks: {
      // The dark outline is one path for arm, head and column. The column at the right runs down
      // into the bed, while the head at the left stops at y -40 and leaves 20 units for the
      // needle. The cloth comes last and covers the needle's tip.
      plain: ({ a, b }) =>
        box(-70, -20, 140, 20, b.dark, 6) +
        box(-70, -20, 140, 12, b.base, 6) +
        path('M-62 -96q0 -10 10 -10H56q10 0 10 10v80H30v-48H-32v24h-30Z', a.dark) +
        path('M-62 -96q0 -10 10 -10H50q10 0 10 10v18H-62Z', a.base) +
        box(-50, -100, 60, 6, a.light, 3) +
        line('M-47 -40v20', steel.dark, 5) +
        box(30, -122, 12, 18, TONES.red.base, 3) +
        line('M30 -114L-47 -104', TONES.red.base, 2.5) +
        dot(66, -74, 15, b.dark) +
        dot(66, -74, 8, b.light) +
        path('M-66 -26q30 -8 60 0v6h-60Z', TONES.pink.base),
    },
  }),
  waterDispenser: piece({
    w: 104,
    h: 290,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: { full: (q) => dispenser(q, 84), low: (q) => dispenser(q, 26), empty: (q) => dispenser(q, 0) },
  }),
  boiler: piece({
    w: 130,
    h: 160,
    stand: 'wall',
    tones: ['white', 'blue'],
    looks: {
      fine: (q) => boiler(q, dot(38, 36, 5, TONES.green.base)),
      // The lamp keeps its place and only changes colour. Two drops hang below the pipe ends at x
      // -30 and 30, the third falls beside the right one.
      leaking: (q) => boiler(q, dot(38, 36, 5, TONES.red.base) + drop(-30, 128, 8) + drop(30, 130, 9) + drop(36, 98, 6)),
    },
  }),
  hairDryer: piece({
    w: 130,
    h: 112,
    stand: 'floor',
    tones: ['pink', 'ink'],
    looks: { off: (q) => dryer(q, ''), blowing: (q) => dryer(q, line('M-76 -92h-24M-76 -78h-34M-76 -64h-24', TONES.coral.light, 8)) },
  }),
} as const;
