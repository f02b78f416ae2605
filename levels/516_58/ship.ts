import { picture } from 'art';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { sky, teal, white, red, orange, cream, wood, walnut, yellow, mint, ink } = TONES;

/** Clear, with a letter in it; 36 wide and 84 high on its foot at (0, 0). */
const bottle: Svg =
  path('M-18 0V-46Q-18 -58 -8 -62V-74H8V-62Q18 -58 18 -46V0Q0 5 -18 0Z', mint.base, 'opacity=".9"') +
  box(-9, -48, 18, 40, cream.light, 4) +
  line('M-4 -38h8M-4 -28h8M-4 -18h8', wood.dark, 2.5) +
  box(-9, -84, 18, 14, red.base, 4) +
  box(-14, -48, 5, 42, white.light, 3, 'opacity=".8"');
/** What floats in the sea, 120 high around (0, 0). */
export const post = picture(at(0, 60, bottle, 1.5));

/** They have had enough of being a ship, and leave it in good order; (0, 0) is the last one's foot. */
export const fled = picture(
  [2, 1, 0]
    .map((i) =>
      at(
        i % 2 ? 12 : -12,
        -i * 78,
        bottle + pair(dot(10, -50, 11, white.light) + dot(8, -52, 6, ink.deep)) + oval(0, 4, 34, 8, white.light),
        1.5 - i * 0.26,
      ),
    )
    .join(''),
);
/** Between two gates, and through neither? */
export const what = picture(
  dot(0, 0, 40, white.light) + path('M-30 20L-46 50L-6 36Z', white.light) + write(0, 0, '？', { size: 56, fill: sky.deep }),
);
/** Glug. */
export const sunk = picture(at(0, 74, bottle, 1.6, 24));
export const bubble = picture(dot(0, 0, 24, white.light, 'opacity=".95"') + dot(0, 0, 18, sky.light) + dot(-6, -7, 6, white.light));
export const surface = picture(
  path('M-92 4Q-60 -16 -30 2T30 2T92 4V20Q0 44 -92 20Z', sky.base) + line('M-92 4Q-60 -16 -30 2T30 2T92 4', white.light, 8),
);

/** So many in a row, tied together, from one side to the other. */
const row = (count: number, y: number, lean = 0): Svg => {
  const half = ((count - 1) * 34) / 2;
  return (
    times(count, (i) => at(-half + i * 34, y, bottle, 0.92, count > 1 ? ((i / (count - 1)) * 2 - 1) * lean : 0)) +
    box(-half - 20, y - 32, 2 * half + 40, 9, wood.dark, 4) +
    box(-half - 20, y - 32, 2 * half + 40, 4, wood.light, 2)
  );
};
const deck = (half: number, y: number): Svg => box(-half, y - 10, 2 * half, 14, wood.dark, 5) + box(-half, y - 10, 2 * half, 6, wood.light, 3);
const railing = (half: number, y: number): Svg =>
  times(5, (i) => box(-half + 8 + i * ((2 * half - 24) / 4), y - 34, 8, 34, white.base, 3)) + box(-half, y - 40, 2 * half, 9, white.light, 4);
const wash = (half: number): Svg =>
  path(`M${-half} 6Q${-half * 0.7} -14 ${-half * 0.4} 2T${half * 0.1} 2T${half * 0.6} 0T${half} 6Q0 34 ${-half} 6Z`, white.light) +
  oval(0, 18, half * 0.8, 9, sky.light);

/** Where she stands on it, and what of it is in front of her. */
export const ships = {
  raft: picture(row(6, 10) + deck(112, -60) + wash(120)),
  boat: picture(row(7, -42, 7) + railing(116, -112) + deck(122, -110) + row(5, 12, 9) + wash(122)),
  ship: picture(
    row(4, -176) +
      deck(78, -246) +
      row(5, -108) +
      deck(96, -178) +
      row(7, -40, 7) +
      deck(128, -110) +
      row(5, 14, 9) +
      at(0, -76, dot(0, 0, 23, yellow.dark) + dot(0, 0, 16, sky.light)) +
      wash(130),
  ),
};
/** A sheet as large as a door. One sees only its back, so far. */
export const sail = picture(
  box(-6, -250, 12, 250, walnut.base, 5) +
    path('M-92 -236Q0 -250 92 -236Q104 -130 92 -30Q0 -46 -92 -30Q-80 -130 -92 -236Z', white.light) +
    path('M40 -242Q70 -240 92 -236Q104 -130 92 -30Q70 -36 50 -38Q70 -140 40 -242Z', white.base) +
    box(-104, -246, 208, 12, wood.dark, 5),
);
/** Nobody has tied it to anything. (0, 0) is where it leaves the boat. */
export const looseRope = picture(
  line('M0 0Q-20 44 -62 36T-118 44T-176 30', wood.deep, 15) +
    line('M0 0Q-20 44 -62 36T-118 44T-176 30', cream.light, 9) +
    line('M-176 30L-196 16M-176 30L-200 32M-176 30L-194 46', cream.light, 6),
);
/** There is a free way between two gates. (0, 0) is the middle of its foot. */
export const arrows = picture(
  times(3, (i) => path(`M-34 ${-20 - i * 54}L0 ${-54 - i * 54}L34 ${-20 - i * 54}V${2 - i * 54}L0 ${-32 - i * 54}L-34 ${2 - i * 54}Z`, white.light)),
);
/** Somebody salutes from her head. */
export const seaweed = path(
  'M-50 -60Q-60 -110 -10 -112Q50 -120 52 -66Q40 -40 46 -10Q30 -30 32 -70Q0 -96 -34 -72Q-30 -40 -44 -16Q-54 -30 -50 -60Z',
  teal.deep,
);
/** No mother goes on a holiday without it. */
export const redPen = {
  art: line('M16 7V25', red.base, 5) + line('M16 21V25', red.dark, 5) + path('M13.5 7L16 1L18.5 7Z', cream.dark),
  size: 92,
  grip: [16, 17],
  turn: 40,
} as const;
/** What she reads from on her way: below her chin, and beside her. The hand is at (0, 0). */
const letter = (art: Svg) => ({
  art:
    path('M-104 -50H-14L4 -32V66H-104Z', cream.light) +
    path('M-14 -50V-32H4Z', cream.dark) +
    line('M-88 18H-12M-88 34H-12M-88 50H-40', wood.base, 5) +
    art,
  size: 32,
  grip: [0, 0] as const,
});
export const letters = {
  mother: letter(write(-54, -16, '救命', { size: 42, fill: red.base })),
  father: letter(at(-54, -18, prop('steaming-bowl', 62))),
};
/** Large, and not in the colour of his shirt: it is what the last letter asked for. */
export const noodles = {
  art:
    line('M4 -14L54 -42M12 -8L60 -30', wood.dark, 5) +
    path('M-40 -2Q-38 -30 0 -31Q38 -30 40 -2Z', yellow.base) +
    line('M-30 -10q8 -14 16 0t16 0 16 0 16 0M-20 -22q8 -10 16 0t16 0', yellow.dark, 4) +
    path('M-46 -4H46Q42 36 18 42H-18Q-42 36 -46 -4Z', sky.dark) +
    box(-49, -9, 98, 11, white.light, 5),
  size: 32,
  grip: [0, 0],
} as const;
/** His ninth, opened with a shoe. */
export const coconut = {
  art:
    line('M19 14L25 -3H30', red.base, 2.6) +
    path('M3 12Q2 31 16 31T29 12Z', walnut.base) +
    line('M8 18L10 25M15 20V27M23 18L21 25', walnut.light, 1.6) +
    oval(16, 12, 13, 5.5, walnut.dark) +
    oval(16, 12, 11, 4, white.light),
  size: 112,
  grip: [16, 25],
} as const;
/** The eight before it, on the sand. (0, 0) is the middle of their foot. */
const shell = path('M-17 -12Q-17 10 0 10T17 -12Z', walnut.base) + oval(0, -12, 17, 6, walnut.dark) + oval(0, -12, 13, 4, white.light);
export const eaten = picture(
  [
    [-48, 0],
    [-16, 0],
    [16, 0],
    [48, 0],
    [-32, -20],
    [0, -20],
    [32, -20],
    [4, -40],
  ]
    .map(([x, y], i) => at(x as number, (y as number) - 10, shell, 1, (i % 3) * 8 - 8))
    .join(''),
);
/** Who has no oar takes what is in the kitchen. (0, 0) is where she grips it. */
export const ladle = picture(
  line('M-24 -12L84 36', ink.base, 16) +
    line('M-24 -12L84 36', white.base, 9) +
    at(
      118,
      30,
      path('M-42 0Q-42 46 0 46T42 0Z', white.dark, `stroke="${ink.base}" stroke-width="5"`) +
        path('M-26 8Q-24 32 0 36', 'none', `stroke="${white.light}" stroke-width="7" stroke-linecap="round"`) +
        oval(0, 0, 42, 13, ink.base) +
        oval(0, 0, 37, 9, orange.base),
      1,
      -8,
    ),
);
/** Hopes for something to eat. */
export const gull = picture(
  path('M-56 -14Q-30 -34 -4 -4Q0 -8 4 -4Q30 -34 56 -14Q30 -14 12 10Q0 18 -12 10Q-30 -14 -56 -14Z', white.light) +
    path('M-3 12L0 24L3 12Z', yellow.dark) +
    oval(0, 8, 9, 7, white.base),
);
