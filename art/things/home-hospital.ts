/** What a hospital finds out with, and its queue. */
import { glow } from '../light';
import { TONES } from '../palette';
import { type Brush, piece } from '../piece';
import { prop } from '../props';
import { at, box, dot, line, path, type Svg, shadow } from '../svg';
import { burst, coin, figures, ink, looksOf, PAPER, scribble, steel } from './home-parts';

/**
 * Draws hospital equipment as SVG strings, with a table that gives each device its size, tones and
 * possible states. The monitor, the scanner and the light box each have a helper that paints the
 * body and takes the changing part as text, a flag or ready art. Later strings lie over earlier
 * ones, so each helper decides whether that art is in front of or behind its other parts. Readings
 * and lit surfaces are passed through `glow`, which the bodies are not.
 */
const gauge = ({ a, b }: Brush, high: string, low: string, colour: string): Svg =>
  line('M44 -16q30 6 40 -20', ink.base, 6) +
  box(66, -66, 46, 34, b.dark, 9) +
  box(66, -66, 46, 24, b.base, 9) +
  box(-60, -78, 110, 78, a.dark, 12) +
  box(-60, -78, 104, 72, a.light, 12) +
  box(-50, -68, 66, 50, ink.deep, 6) +
  glow(figures(-17, -55, 18, high, colour, 3.8) + figures(-17, -31, 14, low, colour, 3)) +
  dot(31, -54, 9, b.base) +
  dot(31, -28, 6, steel.base);

/**
 * The art comes after the round opening and before the couch, so the couch stays in front of it.
 * The opening is centred at x -6 and y -.54 h, which is -113.4 for h 210, and the scanning light
 * repeats that centre.
 */
const tunnel = ({ a, b, w, h }: Brush, art: Svg): Svg =>
  shadow(w) +
  box(-w / 2 + 20, -h, w - 40, h - 6, a.dark, 60) +
  box(-w / 2 + 20, -h, w - 54, h - 6, a.light, 56) +
  dot(-6, -h * 0.54, 66, a.dark) +
  dot(-6, -h * 0.54, 58, '#39306b') +
  art +
  box(-w / 2 - 10, -66, w + 20, 18, b.base, 8) +
  box(-w / 2 - 10, -66, w + 20, 7, b.light, 4) +
  box(-30, -50, 60, 46, a.dark, 6) +
  box(-w / 2 + 40, -h + 14, 46, 16, ink.deep, 5) +
  glow(dot(-w / 2 + 52, -h + 22, 4, '#8df0c4') + dot(-w / 2 + 64, -h + 22, 4, '#ffd24a'));

/**
 * The panel is inset by 8, which makes it 100 by 120 for this piece. A film of 84 by 108 then
 * leaves a lit border of 8 at the sides and 6 above and below.
 */
const lightBox = ({ a, w, h }: Brush, on: boolean, art: Svg): Svg =>
  box(-w / 2, -h / 2, w, h, a.dark, 8) +
  (on ? glow(box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, '#cfe9ff', 4)) : box(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, a.light, 4)) +
  art;

/**
 * Just the art glows; the dark sheet behind it does not.
 */
const film = (art: Svg): Svg => box(-42, -54, 84, 108, '#1d2950', 4) + glow(art);

/**
 * Shared by the looks that show a film, so a change here reaches all of them.
 */
const ribs = line('M0 -44V34M-24 -28q24 -10 48 0M-28 -12q28 -10 56 0M-28 4q28 -10 56 0M-22 20q22 -10 44 0', '#a9d4f5', 5.5);

export const HOSPITAL_MACHINES = {
  bloodPressure: piece({
    w: 172,
    h: 80,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: {
      calm: (q) => gauge(q, '120', '80', '#8df0c4'),
      high: (q) => gauge(q, '199', '99', '#ff8a7a'),
      // The burst spans 210 to 330 degrees, which is centred on straight up.
      speechless: (q) => gauge(q, '?!', '', '#ffd24a') + burst(-8, -44, 58, 72, 210, 330, TONES.red.base, 4),
    },
  }),
  scanner: piece({
    w: 230,
    h: 210,
    stand: 'floor',
    tones: ['white', 'sky'],
    looks: {
      idle: (q) => tunnel(q, ''),
      // The disc of 46 stays inside the opening's radius of 58. The bar runs from -62 to 50, so
      // its middle is also x -6.
      scanning: (q) => tunnel(q, glow(dot(-6, -q.h * 0.54, 46, '#6fd8ff', 'opacity=".5"') + box(-62, -q.h * 0.54 - 3, 112, 7, '#d6f6ff', 3))),
    },
  }),
  xrayBox: piece({
    w: 116,
    h: 136,
    stand: 'wall',
    tones: ['grey', 'sky'],
    looks: {
      off: (q) => lightBox(q, false, ''),
      lit: (q) => lightBox(q, true, ''),
      ribs: (q) => lightBox(q, true, film(ribs)),
      // The key is added outside `film`, so it lies on top of the ribs without their glow. The
      // heart and the coins are placed in the same way.
      swallowed: (q) => lightBox(q, true, film(ribs) + at(8, 12, prop('key', 40))),
      inLove: (q) => lightBox(q, true, film(ribs) + at(8, -8, prop('beating-heart', 36))),
      money: (q) => lightBox(q, true, film(ribs) + coin(-12, 14, 10) + coin(10, 4, 10) + coin(4, 26, 10)),
    },
  }),
  eyeChart: piece({
    w: 110,
    h: 160,
    stand: 'wall',
    tones: ['white', 'ink'],
    looks: {
      // Each row of numbers is x, y, size and turn. One letter path serves for all: at 0 it opens
      // to the right, at 90 downwards. Its stroke is .24 of the size, so small letters keep the
      // same proportions. Every row has four numbers, so the zero defaults are not used.
      plain: ({ a, b, w, h }) =>
        box(-w / 2, -h / 2, w, h, a.dark, 5) +
        box(-w / 2, -h / 2, w, h - 6, PAPER, 5) +
        [
          [0, -48, 26, 0],
          [-20, -12, 16, 90],
          [20, -12, 16, 180],
          [-28, 18, 11, 270],
          [0, 18, 11, 0],
          [28, 18, 11, 90],
          [-30, 42, 7, 180],
          [-10, 42, 7, 0],
          [10, 42, 7, 270],
          [30, 42, 7, 180],
        ]
          .map(([x = 0, y = 0, s = 0, r = 0]) =>
            at(x, y, line(`M${s / 2} ${-s / 2}H${-s / 2}V${s / 2}H${s / 2}M${-s / 2} 0H${s / 2}`, b.dark, s * 0.24), 1, r),
          )
          .join('') +
        scribble(-30, 62, 60, 1, 8, steel.light, 3),
    },
  }),
  queueSlip: piece({
    w: 84,
    h: 104,
    stand: 'floor',
    tones: ['white', 'blue'],
    looks: looksOf(
      { first: '1', late: '99', endless: '999', blank: '' },
      ({ a, b }, number) =>
        path('M-38 -102H38V-4l-7 -6 -7 6 -8 -6 -8 6 -8 -6 -8 6 -8 -6 -8 6 -7 -6 -7 6Z', a.deep) +
        path('M-38 -104H38V-8l-7 -6 -7 6 -8 -6 -8 6 -8 -6 -8 6 -8 -6 -8 6 -7 -6 -7 6Z', PAPER) +
        box(-38, -104, 76, 15, b.base) +
        figures(0, -58, number.length > 2 ? 24 : 32, number, ink.dark, 6) +
        scribble(-24, -30, 48, 1, 8, steel.light, 4),
    ),
  }),
} as const;
