/** Office things: chairs, papers, boards, passes and machines. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, oval, path, type Svg, shadow, times } from '../svg';
import { burst, crossMark, drop, figures, INSIDE, ink, looksOf, mugshot, note, PAPER, scribble, steam, steel, tickMark } from './home-parts';

const swivel = ({ a, b }: Brush, back: Svg): Svg =>
  shadow(120) +
  line('M0 -46V-20M-44 -10L0 -22L44 -10M0 -22V-8', b.dark, 9) +
  [-46, 0, 46].map((x) => dot(x, -7, 7, ink.deep)).join('') +
  back +
  box(-50, -72, 100, 26, a.dark, 12) +
  box(-50, -76, 100, 22, a.light, 11);

const papers = (n: number): Svg =>
  times(n, (i) =>
    at(
      ((i * 7) % 9) - 4,
      -i * 11,
      box(-52, -12, 104, 12, i % 4 === 2 ? TONES.sky.dark : TONES.white.deep, 2) + box(-52, -12, 104, 8, i % 4 === 2 ? TONES.sky.base : PAPER, 2),
    ),
  );

const board = ({ a, b, w, h }: Brush, art: Svg): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 8) +
  box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, '#ffffff', 4) +
  path(`M${-w / 2 + 8} ${h * 0.2}L${w * 0.04} ${-h / 2 + 8}h34L${-w / 2 + 8} ${h * 0.46}Z`, TONES.sky.light, 'opacity=".45"') +
  art +
  box(-w / 2 + 20, h / 2 - 4, w - 40, 9, a.base, 4) +
  box(10, h / 2 - 10, 28, 7, b.base, 3) +
  box(44, h / 2 - 10, 28, 7, TONES.blue.base, 3);

const clockIn = ({ a, b }: Brush, time: string, colour: string, art: Svg): Svg =>
  box(-46, -60, 92, 120, a.dark, 12) +
  box(-46, -60, 86, 114, a.light, 12) +
  box(-36, -50, 66, 32, ink.deep, 6) +
  glow(figures(-3, -34, 15, time, colour, 3.4)) +
  dot(-3, 12, 21, b.dark) +
  dot(-3, 12, 17, b.light) +
  line('M-10 18q-2 -14 7 -14t7 14M-4 20q-1 -10 1 -10t1 10', b.deep, 2.6) +
  box(-32, 40, 58, 7, ink.base, 3) +
  art;

const pass = ({ a, b }: Brush, art: Svg): Svg =>
  line('M-18 -158L0 -104L18 -158', b.base, 9) +
  box(-7, -110, 14, 14, steel.base, 3) +
  box(-38, -100, 76, 100, a.dark, 8) +
  box(-38, -100, 76, 95, PAPER, 8) +
  box(-38, -100, 76, 20, a.base, 8) +
  art +
  scribble(-22, -20, 44, 2, 9, steel.light, 4);

const attache = ({ a, b }: Brush, top: Svg): Svg =>
  top + box(-66, -74, 132, 74, a.dark, 10) + box(-66, -74, 112, 68, a.base, 10) + box(-66, -48, 132, 7, a.deep) + box(-12, -54, 24, 20, b.base, 4);

const machine = ({ a, b }: Brush, art: Svg): Svg =>
  box(-48, -128, 96, 128, a.dark, 12) +
  box(-48, -128, 84, 124, a.base, 12) +
  box(-36, -116, 60, 26, ink.deep, 6) +
  dot(-24, -103, 6, b.base) +
  dot(-6, -103, 6, TONES.green.base) +
  dot(12, -103, 6, TONES.yellow.base) +
  box(-36, -80, 60, 66, ink.deep, 8) +
  box(-16, -80, 20, 12, steel.base, 3) +
  box(-40, -16, 68, 8, steel.light, 3) +
  art;

const shredder = ({ a, b }: Brush, above: Svg, below: Svg): Svg =>
  above +
  box(-48, -110, 96, 34, a.dark, 9) +
  box(-48, -110, 84, 30, a.base, 9) +
  box(-34, -104, 62, 6, INSIDE, 3) +
  dot(26, -90, 4, b.base) +
  box(-42, -78, 84, 78, TONES.sky.light, 8, 'opacity=".75"') +
  box(22, -78, 20, 78, TONES.sky.dark, 8, 'opacity=".4"') +
  below;
const strips = (y: number, h: number, n: number): Svg =>
  times(n, (i) => box(-34 + i * (68 / n), y + (i % 3) * 5, 5, h, i % 2 ? '#ffffff' : TONES.white.dark, 1));

const letters = ({ a, b }: Brush, slips: Svg): Svg =>
  slips +
  box(-50, -90, 100, 90, a.dark, 9) +
  box(-50, -90, 86, 84, a.base, 9) +
  box(-50, -90, 100, 16, a.light, 7) +
  box(-30, -85, 60, 7, INSIDE, 3) +
  dot(-6, -38, 18, b.light) +
  line('M-12 -42q6 -10 12 0 0 6 -6 8v4', a.dark, 4) +
  dot(-6, -27, 2.6, a.dark) +
  box(38, -48, 16, 20, steel.base, 4);

export const WORK = {
  officeChair: piece({
    w: 120,
    h: 160,
    stand: 'floor',
    tones: ['blue', 'grey'],
    looks: {
      front: (q) =>
        swivel(
          q,
          box(-6, -96, 12, 34, q.b.dark, 4) +
            box(-42, -160, 84, 74, q.a.dark, 18) +
            box(-42, -160, 72, 68, q.a.base, 18) +
            line('M-58 -92v30H-40M58 -92v30H40', q.b.dark, 9),
        ),
      boss: (q) =>
        swivel(
          { ...q, a: TONES.walnut },
          box(-50, -176, 100, 110, TONES.walnut.dark, 26) +
            box(-50, -176, 86, 104, TONES.walnut.base, 26) +
            [
              [-24, -148],
              [16, -148],
              [-4, -120],
              [-24, -94],
              [16, -94],
            ]
              .map(([x = 0, y = 0]) => dot(x, y, 5, TONES.walnut.deep))
              .join('') +
            line('M-60 -96v34H-40M60 -96v34H40', TONES.yellow.dark, 11),
        ),
    },
  }),
  documents: piece({
    w: 118,
    h: 130,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      few: () => papers(2),
      many: () => papers(6),
      tower: () => papers(14),
      blown: () =>
        papers(2) +
        [
          [-40, -60, -24],
          [8, -84, 12],
          [52, -58, 36],
        ]
          .map(([x = 0, y = 0, r = 0]) => at(x, y, box(-18, -24, 36, 48, PAPER, 2) + scribble(-11, -12, 22, 3, 11, steel.light, 3.5), 1, r))
          .join(''),
    },
  }),
  whiteboard: piece({
    w: 260,
    h: 160,
    stand: 'wall',
    tones: ['grey', 'red'],
    looks: looksOf(
      {
        blank: '',
        rising:
          line('M-90 46V-50M-90 46H92', ink.base, 5) +
          line('M-80 34L-40 12L-8 22L30 -18L80 -46', TONES.red.base, 9) +
          path('M88 -54l-24 6 18 16Z', TONES.red.base),
        falling:
          line('M-90 46V-50M-90 46H92', ink.base, 5) +
          line('M-80 -42L-40 -18L-8 -26L30 16L80 34', TONES.green.dark, 9) +
          path('M90 40l-26 2 14 -20Z', TONES.green.dark),
        noughtsAndCrosses:
          line('M-22 -52V48M22 -52V48M-66 -18H66M-66 16H66', ink.base, 5) +
          crossMark(-44, -34, 20, TONES.red.base) +
          crossMark(0, 0, 20, TONES.red.base) +
          crossMark(44, 32, 20, TONES.red.base) +
          dot(44, -34, 11, 'none', `stroke="${TONES.blue.base}" stroke-width="5"`) +
          dot(-44, 32, 11, 'none', `stroke="${TONES.blue.base}" stroke-width="5"`),
      },
      board,
    ),
  }),
  timeClock: piece({
    w: 94,
    h: 122,
    stand: 'wall',
    tones: ['white', 'sky'],
    looks: {
      waiting: (q) => clockIn(q, '8:59', '#8df0c4', ''),
      punctual: (q) => clockIn(q, '9:00', '#8df0c4', at(40, 46, dot(0, 0, 19, TONES.green.base) + tickMark(0, 0, 20, '#ffffff', 5))),
      late: (q) => clockIn(q, '9:01', '#ff8a7a', at(40, 46, dot(0, 0, 19, TONES.red.base) + crossMark(0, 0, 14, '#ffffff', 5))),
    },
  }),
  workPass: piece({
    w: 80,
    h: 160,
    stand: 'floor',
    tones: ['blue', 'red'],
    looks: looksOf({ man: mugshot(0, -52, 19), woman: mugshot(0, -52, 19, 'brown', true), blank: box(-20, -74, 40, 42, TONES.sky.light, 5) }, pass),
  }),
  briefcase: piece({
    w: 136,
    h: 92,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: {
      shut: (q) => attache(q, line('M-22 -76v-10q0 -4 4 -4h36q4 0 4 4v10', q.a.deep, 9)),
      papers: (q) =>
        attache(
          q,
          path('M-62 -72l8 -34H54l8 34Z', q.a.deep) +
            at(-20, -88, box(-20, -24, 40, 44, PAPER, 2) + scribble(-12, -14, 24, 3, 10, steel.light, 3.5), 1, -8) +
            at(22, -86, box(-20, -24, 40, 44, TONES.sky.light, 2) + scribble(-12, -14, 24, 3, 10, TONES.sky.dark, 3.5), 1, 7),
        ),
      money: (q) => attache(q, path('M-62 -72l8 -34H54l8 34Z', q.a.deep) + note(-26, -84, 58, -8) + note(26, -84, 58, 8) + note(0, -78, 58, 0)),
      lunch: (q) =>
        attache(
          q,
          path('M-62 -72l8 -34H54l8 34Z', q.a.deep) +
            at(-28, -84, prop('banana', 44)) +
            at(8, -84, prop('sandwich', 46)) +
            at(40, -82, prop('cookie', 36)),
        ),
    },
  }),
  coffeeMachine: piece({
    w: 104,
    h: 130,
    stand: 'floor',
    tones: ['red', 'sky'],
    looks: {
      ready: (q) => machine(q, ''),
      pouring: (q) =>
        machine(
          q,
          line('M-6 -68v26', TONES.walnut.dark, 5) + path('M-22 -44h32l-4 28h-24Z', '#ffffff') + line('M12 -36q10 0 8 8t-10 6', '#ffffff', 4),
        ) + steam(-6, -132, 0.7),
      flooding: (q) =>
        path('M-74 0q4 -14 26 -10H40q24 -4 30 10Z', TONES.walnut.base) +
        machine(q, path('M-12 -68h12v52h-12Z', TONES.walnut.dark) + path('M-36 -26h60v14h-60Z', TONES.walnut.base)) +
        drop(56, -40, 6, TONES.walnut.base) +
        drop(-60, -34, 5, TONES.walnut.base),
    },
  }),
  shredder: piece({
    w: 100,
    h: 150,
    stand: 'floor',
    tones: ['grey', 'red'],
    looks: {
      idle: (q) => shredder(q, '', strips(-26, 14, 11)),
      eating: (q) => shredder(q, box(-28, -148, 56, 44, PAPER, 3) + scribble(-18, -136, 36, 2, 12), strips(-74, 30, 11) + strips(-30, 20, 12)),
      choked: (q) =>
        shredder(
          q,
          path('M-28 -150h56l-8 12 10 10 -10 12 6 12H-24l-8 -12 8 -12 -8 -10Z', PAPER) + burst(0, -116, 50, 62, 200, 340, TONES.red.base, 4),
          strips(-26, 14, 11),
        ),
    },
  }),
  /** Blank, for a name that the engine writes. */
  namePlate: piece({
    w: 130,
    h: 46,
    stand: 'floor',
    tones: ['walnut', 'yellow'],
    looks: {
      plain: ({ a, b }) => path('M-52 -42H52L64 -6H-64Z', a.base) + box(-64, -7, 128, 8, a.deep, 3) + path('M-44 -36H44L52 -13H-52Z', b.light),
    },
  }),
  suggestions: piece({
    w: 110,
    h: 110,
    stand: 'floor',
    tones: ['violet', 'yellow'],
    looks: {
      empty: (q) => letters(q, ''),
      full: (q) =>
        letters(
          q,
          at(-18, -100, box(-16, -20, 32, 36, PAPER, 2), 1, -14) +
            at(6, -104, box(-16, -20, 32, 36, TONES.sky.light, 2), 1, 4) +
            at(26, -98, box(-16, -20, 32, 36, TONES.pink.light, 2), 1, 18),
        ),
      bottomless: (q) =>
        letters(q, at(0, -98, box(-16, -20, 32, 36, PAPER, 2), 1, 6)) +
        oval(0, 0, 40, 5, INSIDE) +
        at(50, -10, box(-16, -10, 32, 20, PAPER, 2), 1, 16) +
        at(-54, -8, box(-16, -8, 32, 16, PAPER, 2), 1, -12),
    },
  }),
} as const;
