/** Up here everything freezes into a board, 250 by 62: so any of them fits anywhere. */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { type Skin, strip } from 'art/strip';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import type { Picture } from 'engine';

const { white, grey, wood, walnut, sand, red, coral, teal, green, yellow, orange, sky, blue, lime, ink } = TONES;

/**
 * The skins below write most of their numbers out for this size, such as -125 for the left edge,
 * so changing it here does not stretch them.
 */
export const [WIDE, HIGH] = [250, 62];

/**
 * Each hangs from y 59, 3 inside the board, so no gap shows. The lengths go 18, 26, 34 and start
 * over, by order in the list and not by place: for -90, 20 and 100 the tips are at 77, 85 and 93.
 */
const icicles = (...spots: readonly number[]): Svg =>
  spots.map((x, i) => path(`M${x - 8} ${HIGH - 3}h16l-8 ${18 + (i % 3) * 8}Z`, sky.light)).join('');
const frost: Svg = path(`M-122 4Q-60 -6 0 3T122 4V12Q90 8 70 15T10 12T-50 16T-122 11Z`, white.light);
const grain = (c: typeof wood): Svg => line('M-110 20Q-40 14 30 20T112 18M-96 42Q-20 36 40 43T116 40', c.dark, 4);
/** As long as a leg, stiff as a plank: its toe points upwards. */
const sock = (y: number): Svg =>
  path(`M-122 ${y}H62Q76 ${y} 84 ${y - 8}L100 ${y - 12}Q120 ${y - 14} 121 ${y + 6}Q121 ${y + 27} 90 ${y + 27}H-122Z`, green.dark) +
  path(`M-122 ${y + 2}H64Q78 ${y + 2} 86 ${y - 6}L102 ${y - 9}Q116 ${y - 9} 116 ${y + 6}Q114 ${y + 21} 88 ${y + 21}H-122Z`, green.base) +
  path(`M92 ${y - 9}L102 ${y - 12}Q121 ${y - 14} 121 ${y + 6}Q121 ${y + 22} 104 ${y + 26}Q92 ${y + 10} 92 ${y - 9}Z`, orange.base) +
  path(`M34 ${y + 27}Q38 ${y + 8} 56 ${y + 8}T78 ${y + 27}Z`, orange.base) +
  box(-124, y - 2, 38, 31, yellow.base, 6) +
  [-78, -56, -34].map((x) => box(x, y, 9, 27, yellow.light)).join('');

/**
 * Coordinates have x 0 in the middle and y from 0 at the top to 62. What `print` draws stays
 * within the board, while `more` may stick out, as the icicles do. `satisfies` checks each skin
 * but keeps the exact keys, from which `Board` is made.
 */
const SKINS = {
  table: {
    tone: wood,
    print: () => grain(wood),
    more: () =>
      frost + at(62, 4, path('M-30 -16H30Q24 10 0 12Q-24 10 -30 -16Z', blue.base) + oval(0, -16, 30, 7, white.light)) + icicles(-90, 20, 100),
  },
  carton: {
    tone: sand,
    print: () => box(-125, 24, 250, 13, white.dark, 0, 'opacity=".7"'),
    more: () => write(0, 31, '小心轻放', { size: 40, fill: red.dark }) + icicles(-104, 108),
  },
  snow: {
    tone: { ...white, base: '#ffffff', dark: sky.base },
    round: 22,
    print: () =>
      path('M-52 44Q-46 14 0 12Q46 14 52 44Z', sky.base) +
      box(-66, 42, 132, 11, sky.base, 5) +
      dot(-96, 22, 7, sky.light) +
      dot(92, 30, 9, sky.light),
  },
  towel: {
    tone: coral,
    round: 4,
    // Seven stripes, 36 apart, yellow first and then in turn with white. The last covers x 104 to
    // 120, just inside the edge at 125.
    print: () => times(7, (i) => box(-112 + i * 36, 0, 16, HIGH, i % 2 ? white.light : yellow.light)),
    more: () => icicles(-112, -70, -20, 34, 76, 110),
  },
  door: {
    tone: teal,
    print: () => box(-114, 12, 72, 38, teal.dark, 6),
    // His name is on it: nothing else tells a door that lies on its side.
    more: () =>
      line('M-74 6L-92 56M-56 6L-74 56M-38 6L-56 56', teal.deep, 8) +
      box(-28, 6, 112, 50, yellow.base, 8) +
      box(-23, 11, 102, 40, white.light, 5) +
      write(28, 31, '雪怪家', { size: 32, fill: ink.deep }) +
      dot(104, 31, 12, yellow.base) +
      dot(101, 28, 4, yellow.light),
  },
  sledge: {
    tone: red,
    // Three slats with 4 between them, from y 7 to 54.
    print: () => times(3, (i) => box(-118, 7 + i * 17, 236, 13, wood.light, 5)),
    more: () =>
      box(-92, -2, 14, 66, red.dark, 5) +
      box(78, -2, 14, 66, red.dark, 5) +
      dot(0, 60, 15, yellow.dark) +
      dot(-2, 57, 12, yellow.base) +
      line('M-9 61h14', walnut.deep, 4),
  },
  socks: {
    tone: { ...grey, base: sky.light },
    round: 12,
    // The cuffs are 31 high and start 2 above the given y, so socks at 2 and 33 fill 0 to 31 and
    // 31 to 62: together exactly one board.
    more: () => sock(2) + sock(33) + [-104, -84].map((x) => line(`M${x} -5q9 -9 0 -18t0 -16`, lime.base, 6, 'opacity=".85"')).join(''),
  },
} as const satisfies Record<string, Skin>;
/** Where they are nailed: from below and from above, and the middle last. */
export const GAPS = [-186, 186, -124, 124, -62, 62, 0];
export type Board = keyof typeof SKINS;

/**
 * `Object.keys` returns plain strings, hence the cast. The order is that of `SKINS`.
 */
export const BOARDS = Object.keys(SKINS) as Board[];
/**
 * Reads each entry as a general `Skin`, because the exact types differ in which optional parts
 * they have.
 */
const skins: Readonly<Record<Board, Skin>> = SKINS;
/** Around its middle. */
export const boardArt = (board: Board): Svg => at(0, -HIGH / 2, strip(WIDE, HIGH, skins[board]));
/**
 * `fromEntries` forgets the keys. The cast holds because `BOARDS` lists all of them, so each board
 * has its picture.
 */
export const boards = Object.fromEntries(BOARDS.map((board) => [board, picture(boardArt(board))])) as Record<Board, Picture>;
