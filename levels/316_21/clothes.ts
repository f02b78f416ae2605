/** What a ghost can wear: drawn around its feet, y points down. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, cut, dot, line, path, type Svg, times } from 'art/svg';
import type { Picture } from 'engine';

const { white, ink, blue, yellow, red, green, walnut, cream } = TONES;

const moon: Svg = path('M5 -13A14 14 0 1 0 12 9A11 11 0 1 1 5 -13Z', yellow.base);
/**
 * Six columns 48 apart and five rows 44 apart, odd rows pushed 22 to the right: i = 7 lands at x
 * -50, y -112. Six is a multiple of three, so the moons stand in columns 0 and 3 of each row.
 */
const NIGHT: Svg =
  box(-130, -180, 260, 300, blue.deep) +
  times(30, (i) =>
    at(-120 + (i % 6) * 48 + (Math.floor(i / 6) % 2) * 22, -156 + Math.floor(i / 6) * 44, i % 3 ? moon : dot(0, 0, 4, white.light), 0.95),
  );
/**
 * Covers the same box as NIGHT, wider than dress and coat, so that cutting leaves no bare edge.
 * Yellow lines run in the gaps: one bar ends at x -112, the next begins at -86, and the line is at
 * -99.
 */
const CHECKS: Svg =
  box(-130, -180, 260, 300, red.base) +
  times(7, (i) => box(-126 + i * 40, -180, 14, 300, green.dark, 0, 'fill-opacity=".85"')) +
  times(8, (i) => box(-130, -172 + i * 38, 260, 14, green.dark, 0, 'fill-opacity=".85"')) +
  times(7, (i) => line(`M${-99 + i * 40} -180V120`, yellow.light, 2.5)) +
  times(8, (i) => line(`M-130 ${-146 + i * 38}H130`, yellow.light, 2.5));
/**
 * A pattern brings its own trim and dark tone, so dress and coat of one name look like a set.
 */
const CLOTHS = { blue: { cloth: NIGHT, trim: yellow.base, dark: ink.deep }, jk: { cloth: CHECKS, trim: cream.light, dark: red.deep } } as const;
export type Pattern = keyof typeof CLOTHS;

const DRESS = 'M-30 -146Q0 -132 30 -146L66 -128Q76 -98 58 -88L44 -98Q48 -60 92 -2Q46 18 0 14Q-46 18 -92 -2Q-48 -60 -44 -98L-58 -88Q-76 -98 -66 -128Z';
const dress = (pattern: Pattern): Svg => {
  const { cloth, trim, dark } = CLOTHS[pattern];
  return (
    cut(DRESS, cloth) +
    line('M-92 -3Q-46 17 0 13Q46 17 92 -3', trim, 9) +
    line('M-30 -146Q0 -130 30 -146', trim, 8) +
    line('M-45 -92Q0 -78 45 -92', dark, 9) +
    line('M-26 -70Q-34 -30 -42 2M26 -70Q34 -30 42 2', dark, 3, 'stroke-opacity=".5"')
  );
};
const HALF = 'M-8 -150L-44 -148Q-72 -138 -84 -90L-102 -34L-72 -24L-64 -48L-72 -8Q-46 4 -18 -2L-22 -100Z';
/**
 * One half is drawn and mirrored for the other. The cloth is turned once more inside the cut, so
 * with turn -1 both mirrorings cancel out and the moons open to the same side on both halves.
 */
const coat = (pattern: Pattern): Svg => {
  const { cloth, trim, dark } = CLOTHS[pattern];
  const half = (turn: 1 | -1): Svg =>
    at(
      0,
      0,
      cut(HALF, at(0, 0, cloth, [turn, 1])) +
        path('M-8 -152L-38 -148L-46 -112L-22 -96Z', dark) +
        line('M-22 -96L-18 -3', trim, 6) +
        line('M-104 -36L-70 -25', trim, 9) +
        [-76, -50, -24].map((y) => dot(-32, y, 5.5, trim)).join(''),
      [turn, 1],
    );
  return half(1) + half(-1);
};
const STRIPES: Svg = times(3, (i) => line(`M-15 ${30 + i * 16}H15`, red.base, 6));
const stocking = (colour: string, top: Svg): Svg =>
  path('M-17 16H17V78Q17 86 30 90Q44 94 40 108H-6Q-18 104 -17 90Z', colour) + box(-20, 12, 40, 13, red.light, 6) + top;
const pairOf = (colour: string, top: Svg): Svg => at(-34, 6, stocking(colour, top), 1, 7) + at(30, 6, stocking(colour, top), 1, -7);
/**
 * These names become node names, and `wear` shows the child whose name stands in QUESTIONS, so
 * both places have to change together.
 */
const GARMENTS = {
  inner: { blue: dress('blue'), jk: dress('jk') },
  stockings: { white: pairOf(white.light, STRIPES), black: pairOf(ink.deep, '') },
  outer: { blue: coat('blue'), jk: coat('jk') },
};
export type Part = keyof typeof GARMENTS;
const drawn = (all: Readonly<Record<string, Svg>>): Readonly<Record<string, Picture>> =>
  Object.fromEntries(Object.entries(all).map(([name, art]) => [name, picture(art)]));

export const garments = { inner: drawn(GARMENTS.inner), stockings: drawn(GARMENTS.stockings), outer: drawn(GARMENTS.outer) };

const hook: Svg = line('M-44 -140L0 -168L44 -140M0 -168V-182Q0 -196 13 -190', walnut.base, 7);
/** On hangers, and pegs. */
const pegs: Svg = line('M-70 8H70', walnut.base, 6) + [-34, 30].map((x) => box(x - 5, 0, 10, 26, yellow.dark, 3)).join('');
/**
 * The index is the number of the question, and the place in a pair is the answer: offers[2][1] is
 * the checked coat, right2 in the scene. The order has to be that of `wears.names`.
 */
export const offers = [
  [GARMENTS.inner.blue, GARMENTS.inner.jk].map((art) => picture(at(0, 80, hook + art))),
  [GARMENTS.stockings.white, GARMENTS.stockings.black].map((art) => picture(at(0, -90, art + pegs, 1.4))),
  [GARMENTS.outer.blue, GARMENTS.outer.jk].map((art) => picture(at(0, 80, hook + art))),
];
