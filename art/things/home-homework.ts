/** School papers: homework, examinations, the register and certificates. */
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, times } from '../svg';
import { write } from '../text';
import { crossMark, crumpled, figures, ink, leaf, looksOf, mugshot, PAPER, paper, RED_INK, scribble, steel, tickMark, twinkle } from './home-parts';

/** Around a high pile of exercise books, which could be planks. */
const strap = (): Svg => at(0, -74, box(-50, -26, 100, 52, TONES.white.light, 6) + write(0, 0, '作业', { size: 42, fill: TONES.red.dark }));

const sum = (x: number, y: number, text: string): Svg => figures(x, y, 11, text, ink.base, 2.4);

/**
 * The three rows lie 24 units apart at y -92, -68 and -44. The answers, the guesses and the
 * crosses repeat these heights, so moving a row means moving it in all of them.
 */
const SUMS = sum(-20, -92, '3+4=') + sum(-20, -68, '8-2=') + sum(-20, -44, '5+9=');

/**
 * True results for the sums, 7, 6 and 14. The last has two digits and sits 2 units further right,
 * away from the equals sign.
 */
const ANSWERS =
  figures(16, -92, 12, '7', TONES.blue.dark, 2.6) +
  figures(16, -68, 12, '6', TONES.blue.dark, 2.6) +
  figures(18, -44, 12, '14', TONES.blue.dark, 2.6);

/**
 * None of these may be correct, because the `wrong` look puts a cross beside all three.
 */
const GUESSES =
  figures(16, -92, 12, '9', TONES.blue.dark, 2.6) +
  figures(16, -68, 12, '?', TONES.blue.dark, 2.6) +
  figures(18, -44, 12, '88', TONES.blue.dark, 2.6);

/** Homework has a yellow band, so that it differs from an examination at a glance. */
const homework = (art: Svg): Svg =>
  leaf(
    92,
    122,
    path('M-41 -122H30L46 -106H-46V-117q0 -5 5 -5Z', TONES.yellow.base) +
      path('M30 -122v13q0 3 3 3H46Z', TONES.yellow.dark) +
      scribble(-36, -13, 34, 1) +
      art,
  );

/** The heading gives way to the mark. */
const exam = (art: Svg): Svg => leaf(92, 122, (art || scribble(-36, -100, 44, 2, 14, ink.base)) + scribble(-36, -62, 70, 5));

/**
 * Takes the place of the heading in `exam`, so the figures and the line under them have to fit in
 * the top part of the sheet.
 */
const mark = (text: string): Svg => figures(-4, -96, 26, text, RED_INK, 5.2) + line('M-32 -76q28 -6 56 0', RED_INK, 4);

/**
 * One row for each entry: true gives a tick, false a cross and null an empty box. Null is tested
 * first because it is falsy and would otherwise become a cross. Rows are 17 apart, so the fourth
 * box ends at y -20; a fifth would end at -3, below the foot of the page.
 */
const rows = (x: number, ticks: readonly (boolean | null)[]): Svg =>
  ticks
    .map(
      (t, i) =>
        scribble(x, -76 + i * 17, 26, 1) +
        box(x + 34, -82 + i * 17, 11, 11, TONES.white.dark, 2) +
        (t === null ? '' : t ? tickMark(x + 40, -77 + i * 17, 12, TONES.green.dark, 3.4) : crossMark(x + 40, -77 + i * 17, 9, RED_INK, 3.2)),
    )
    .join('');

/**
 * The pages meet at x 0. The art goes over them, and the fold is drawn last so that it stays
 * visible between the two columns.
 */
const register = ({ a }: Brush, art: Svg): Svg =>
  box(-66, -96, 132, 96, a.dark, 8) +
  path('M-60 -98q34 -8 60 2v88q-26 -10 -60 -2Z', PAPER) +
  path('M60 -98q-34 -8 -60 2v88q26 -10 60 -2Z', TONES.white.base) +
  art +
  line('M0 -96v88', steel.light, 3);

/**
 * Three nested sheets leave a yellow frame 4 units wide. The colours are fixed, so the piece's
 * tones show just in the seal of the `given` look.
 */
const CERTIFICATE = box(-64, -44, 128, 88, PAPER, 4) + box(-57, -37, 114, 74, TONES.yellow.dark, 4) + box(-53, -33, 106, 66, PAPER, 3);

/**
 * The sideways shift comes from a remainder, so the pile looks untidy but is the same at each
 * drawing: -3, 2, 0, -2, 3, 1, -1, then again from the start. Books are stacked from the bottom,
 * each hiding the top face of the one before. The yellow cover then lies on the last top face, at
 * y -39 for three books.
 */
const pile = (n: number): Svg =>
  times(n, (i) =>
    at(
      ((i * 5) % 7) - 3,
      -i * 13,
      path('M-56 -13l10 -12H46l10 12V0H-56Z', PAPER) +
        box(-56, -13, 112, 13, TONES.white.dark, 2) +
        box(-56, -13, 112, 4, '#ffffff', 1) +
        line('M-50 -5h60', steel.light, 2.5),
    ),
  ) + at(((n * 5) % 7) - 5, -n * 13, path('M-46 -12H46l10 12H-56Z', TONES.yellow.base));

/**
 * Looks written without a parameter ignore the brush, so homework, the pile and the examination
 * keep their palette colours whatever tones are chosen.
 */
export const HOMEWORK = {
  homework: piece({
    w: 100,
    h: 124,
    stand: 'floor',
    tones: ['yellow', 'blue'],
    looks: {
      blank: () => homework(SUMS),
      done: () => homework(SUMS + ANSWERS),
      right: () => homework(SUMS + ANSWERS + tickMark(30, -20, 30, RED_INK, 6)),
      // Each cross stands 20 units to the right of its guess and at the same height.
      wrong: () =>
        homework(SUMS + GUESSES + crossMark(36, -92, 11, RED_INK, 3) + crossMark(36, -68, 11, RED_INK, 3) + crossMark(38, -44, 11, RED_INK, 3)),
      // The bite has to change the outline of the page itself, so this look draws its own sheet
      // instead of calling `homework`. The band is shortened to 72 to end before the bite, and the
      // last sum gives way to grey lines.
      bitten: () =>
        paper('M-46 -122H26L46 -104v24q-12 2 -12 12 -12 0 -10 12 -10 4 -4 14 -12 2 -8 14 -8 4 -2 12 -8 4 -6 14h-50Z') +
        box(-46, -122, 72, 16, TONES.yellow.base) +
        sum(-22, -90, '3+4=') +
        sum(-22, -66, '8-2=') +
        line('M-36 -40h26M-36 -24h18', steel.light, 5),
      // The yellow scrap keeps the link with the band on a flat sheet.
      crumpled: () => crumpled(path('M8 -68l16 5 -5 10 -15 -4Z', TONES.yellow.base)),
    },
  }),
  homeworkPile: piece({
    w: 126,
    h: 150,
    stand: 'floor',
    tones: ['yellow', 'white'],
    looks: { low: () => pile(3), high: () => pile(9) + strap(), done: () => pile(3) + tickMark(0, -66, 40, TONES.green.dark, 9) },
  }),
  examPaper: piece({
    w: 100,
    h: 124,
    stand: 'floor',
    tones: ['white', 'red'],
    looks: {
      blank: () => exam(''),
      hundred: () => exam(mark('100')) + twinkle(-34, -112, 11, TONES.yellow.base),
      pass: () => exam(mark('60')),
      // One point below the `pass` look, which puts the border between 59 and 60.
      fail: () => exam(mark('59')),
      zero: () => exam(mark('0')),
      // a nought turned into an eight
      forged: () =>
        exam(
          figures(8, -96, 26, '0', RED_INK, 5.2) +
            line('M-32 -76q28 -6 56 0', RED_INK, 4) +
            figures(-16, -96, 26, '9', TONES.blue.dark, 4.4) +
            line('M1 -97h14', TONES.blue.dark, 4.4),
        ),
      folded: () =>
        paper('M-46 -60H46V-5q0 5 -5 5H-41q-5 0 -5 -5Z') +
        path('M-46 -60H46L34 -28H-34Z', TONES.white.dark) +
        line('M-34 -12h30', steel.light, 5) +
        figures(26, -14, 13, '9', RED_INK, 3),
    },
  }),
  register: piece({
    w: 140,
    h: 104,
    stand: 'floor',
    tones: ['blue', 'yellow'],
    looks: {
      // The front cover is shifted left of the pages, which end at x 42 against its 38, so a strip
      // of paper shows on the right.
      shut: ({ a, b }) =>
        box(-40, -100, 82, 100, a.deep, 7) +
        box(-34, -95, 76, 90, PAPER, 3) +
        box(-44, -100, 82, 95, a.base, 7) +
        box(-44, -100, 14, 95, a.dark, 6) +
        box(-18, -80, 44, 28, PAPER, 4) +
        scribble(-10, -70, 28, 2, 9, steel.base, 3.5) +
        dot(4, -26, 10, b.base),
      open: (q) => register(q, rows(-52, [null, null, null, null]) + rows(10, [null, null, null, null])),
      // Six ticks and two crosses, the third on the left page and the fourth on the right.
      called: (q) => register(q, rows(-52, [true, true, false, true]) + rows(10, [true, true, true, false])),
    },
  }),
  certificate: piece({
    w: 132,
    h: 92,
    stand: 'wall',
    tones: ['red', 'yellow'],
    looks: {
      // The ribbon is painted after both discs of the seal and covers their lower edge.
      given: ({ a }) =>
        CERTIFICATE +
        at(-34, -22, prop('red-paper-lantern', 20)) +
        at(34, -22, prop('red-paper-lantern', 20)) +
        scribble(-36, -4, 72, 2, 13, ink.light) +
        dot(38, 22, 12, a.base) +
        dot(38, 22, 7, a.light) +
        path('M32 30l-4 16 10 -6 10 6 -4 -16Z', a.dark) +
        at(0, -24, prop('star', 20)),
      blank: () => CERTIFICATE + scribble(-30, 14, 60, 1, 13, steel.light),
    },
  }),
  pupilsCard: piece({
    w: 120,
    h: 76,
    stand: 'floor',
    tones: ['sky', 'white'],
    looks: looksOf(
      { girl: mugshot(0, 4, 17, 'ginger', true), boy: mugshot(0, 4, 17), blank: '' },
      ({ a }, who) =>
        box(-58, -74, 116, 74, a.dark, 9) +
        box(-58, -74, 116, 68, PAPER, 9) +
        path('M-58 -65q0 -9 9 -9H49q9 0 9 9v7H-58Z', a.base) +
        box(-50, -52, 42, 42, a.light, 5) +
        at(-29, -30, who) +
        scribble(2, -42, 46, 3, 13),
    ),
  }),
} as const;
