/** Ten pieces of homework, each large enough to be read in a hand's breadth. Their middle is at (0, 0). */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { paper, steam } from 'art/things/home-parts';

const { red, blue, sky, white, cream, sand, wood, yellow, green, grey, orange, coral, violet, pink, teal, ink, mint, walnut } = TONES;

/**
 * A rounded rectangle about (0, 0), drawn clockwise from just right of the top left corner, with
 * every corner a curve of 6. For 122 by 140 the top edge runs from x -55 to 55 at y -70. Both
 * measures have to be more than 12, or the straight edges run backwards.
 */
const page = (w: number, h: number, colour?: string): Svg =>
  paper(`M${-w / 2 + 6} ${-h / 2}H${w / 2 - 6}q6 0 6 6V${h / 2 - 6}q0 6 -6 6H${-w / 2 + 6}q-6 0 -6 -6V${-h / 2 + 6}q0 -6 6 -6Z`, colour);
/**
 * Rules start at the left and top edges, so whatever doesn't divide evenly is left over at the
 * right and bottom. With 160 by 130 and a step of 26 there are 7 upright rules, from -80 to 76,
 * and 6 level ones, from -65 to 65. A step of 0 would ask for endless lines.
 */
const squares = (w: number, h: number, step: number, colour: string, width = 3): Svg =>
  line(
    times(Math.floor(w / step) + 1, (i) => `M${-w / 2 + i * step} ${-h / 2}v${h}`) +
      times(Math.floor(h / step) + 1, (i) => `M${-w / 2} ${-h / 2 + i * step}h${w}`),
    colour,
    width,
  );

/** One page, one word. */
export const diary = picture(
  box(-66, -74, 132, 150, pink.dark, 10) +
    at(4, -2, page(122, 140)) +
    times(5, (i) => dot(-56, -52 + i * 26, 5, pink.deep)) +
    write(8, 0, '冷', { size: 104, fill: blue.dark }),
);

/** Baked in the essay, and broken open at one end: whole it would be a sausage. */
export const potato = picture(
  steam(0, -54, 1.1) +
    path(
      'M-112 14Q-96 2 -88 -14C-70 -50 -30 -56 10 -52C44 -50 70 -42 84 -34L88 42C60 54 20 56 -8 54C-52 52 -84 40 -94 20Q-104 20 -112 14Z',
      violet.deep,
    ) +
    path(
      'M-108 12Q-94 0 -86 -14C-68 -48 -30 -54 10 -50C44 -48 68 -40 82 -32L86 36C58 48 20 50 -8 48C-52 46 -82 36 -92 16Q-100 17 -108 12Z',
      pink.deep,
    ) +
    line('M-84 10q8 -4 14 0M-74 -14q8 -4 12 1', violet.deep, 4) +
    path('M78 -38L94 -28L90 -14L102 0L92 14L98 30L82 44Q64 4 78 -38Z', orange.base) +
    path('M80 -28L90 -22L85 -10L94 2L86 14L90 28L82 34Q70 4 80 -28Z', yellow.base) +
    cut('M-58 -58L60 -54L52 60L-66 54Z', box(-80, -60, 160, 124, white.light) + squares(160, 130, 26, green.light, 3)) +
    write(-2, -16, '作文', { size: 46, fill: red.dark }) +
    line('M-48 18H42M-46 36H20', ink.base, 5),
);

/**
 * The dark shape comes first and reaches lower than the white one, which leaves a rim of shade
 * underneath. All three creases start at the tip, (0, -32). Buns are wider than the 44 between
 * neighbours, and the front row has to be drawn after the back one to cover its lower part.
 */
const bun = (x: number, y: number): Svg =>
  at(
    x,
    y,
    path('M-36 18Q-44 -26 0 -34Q44 -26 36 18Q0 30 -36 18Z', cream.dark) +
      path('M-34 12Q-40 -26 0 -33Q40 -26 34 12Q0 24 -34 12Z', white.light) +
      line('M0 -32Q-4 -18 -16 -10M0 -32Q2 -18 0 -8M0 -32Q6 -18 18 -10', cream.deep, 4),
  );
/** "Still hungry, he paints a cake", it says below them. */
export const buns = picture(
  steam(0, -70, 1) +
    bun(-66, -34) +
    bun(66, -34) +
    bun(-22, -42) +
    bun(22, -42) +
    bun(-66, -4) +
    bun(-22, -4) +
    bun(22, -4) +
    bun(66, -4) +
    at(0, 40, page(184, 50)) +
    write(0, 40, '画饼充饥', { size: 38, fill: red.dark }),
);

/**
 * Drawn about its own middle, so that it turns in place. The written line keeps 8 free on the left
 * and 16 on the right: at a width of 74 it goes from -29 to 21. At 24 or less nothing of it would
 * be left.
 */
const shred = (x: number, y: number, turn: number, w = 74): Svg =>
  at(x, y, box(-w / 2, -8, w, 16, white.light, 3) + line(`M${-w / 2 + 8} 0h${w - 24}`, sky.dark, 4), 1, turn);
/** Sums in strips, and an egg that doesn't know either. */
export const nest = picture(
  path('M-92 -4Q-88 58 0 62Q88 58 92 -4Z', wood.dark) +
    at(0, -24, oval(0, 0, 44, 54, cream.dark) + oval(-3, -4, 40, 49, cream.light) + write(0, -8, '=?', { size: 48, fill: red.dark })) +
    [
      [-66, 4, 20],
      [-24, 20, -12],
      [22, 22, 14],
      [66, 2, -24],
      [-44, 38, 8],
      [44, 38, -10],
      [0, 48, 0],
    ]
      .map(([x = 0, y = 0, turn]) => shred(x, y, turn ?? 0))
      .join(''),
);

/**
 * Its inner tip is at (0, 0), so six turns of 60 close the flower. Neighbours overlap: the corner
 * at (24, -34) lies about 35 degrees off the axis, beyond the 30 each petal has to itself. That is
 * why all enlarged blue petals are laid down before the first white one; in turns, a blue rim
 * would cover part of the white petal before it.
 */
const petal = 'M0 0L-24 -34L-12 -44L-28 -62L0 -84L28 -62L12 -44L24 -34Z';
/** All others are red; this one was a maths book. */
export const cutting = picture(
  times(6, (i) => at(0, 0, at(0, 0, path(petal, sky.dark), 1.08), 1, i * 60)) +
    times(6, (i) =>
      at(0, 0, path(petal, white.light) + line('M-14 -34H14M-20 -62H20M0 -20V-74', sky.dark, 3) + dot(0, -54, 7, blue.dark), 1, i * 60),
    ) +
    dot(0, 0, 30, white.light) +
    write(0, 0, '÷', { size: 54, fill: red.dark }),
);

/**
 * The letter has to be drawn about (0, 0) and goes on last, above the guide lines. A cell is 66
 * wide, so centres at 35 and 36 from the middle leave gaps of 4 across and 6 down.
 */
const square = (x: number, y: number, letter: Svg): Svg =>
  at(x, y, box(-33, -33, 66, 66, cream.light) + line('M-33 -33h66v66h-66ZM-33 0h66M0 -33v66', coral.base, 3) + letter);
/**
 * One style for all four signs; at 52 they stay inside a cell of 66.
 */
const traced = { size: 52, fill: walnut.dark };
/** "I'll write it tomorrow", in a neat old hand. */
export const copybook = picture(
  page(160, 164, sand.light) +
    square(-35, -36, write(0, 0, '明', traced)) +
    square(35, -36, write(0, 0, '天', traced)) +
    square(-35, 36, write(0, 0, '再', traced)) +
    square(35, 36, write(0, 0, '写', traced)) +
    path('M80 82L48 82L80 50Z', sand.dark),
);

/**
 * The size scales everything about (x, y), distances between the toes included. At 1.7 and y 28
 * the paw reaches from about -8 to 59, which just clears the label ending at -12 and the cover's
 * lower edge at 74.
 */
const paw = (x: number, y: number, size: number, colour: string): Svg =>
  at(x, y, oval(0, 6, 15, 12, colour) + dot(-17, -6, 6, colour) + dot(-6, -15, 6, colour) + dot(7, -15, 6, colour) + dot(18, -6, 6, colour), size);
/** Without a single tooth mark. */
export const words = picture(
  box(-62, -76, 128, 156, green.deep, 10) +
    box(-66, -78, 128, 152, green.base, 10) +
    box(-66, -78, 20, 152, green.dark, 8) +
    box(-36, -58, 88, 46, white.light, 6) +
    write(8, -35, '生字', { size: 36 }) +
    paw(8, 28, 1.7, white.light),
);

/**
 * Here y is the upper edge. The shift goes 0, 3, 6 and the colour alternates, so the pattern
 * repeats after six sheets. Each is 13 high and the pile steps by 12, so they overlap by 1 and no
 * gap shows.
 */
const sheetOf = (y: number, i: number): Svg =>
  box(-92 + (i % 3) * 3, y, 180, 13, i % 2 ? sand.light : cream.light, 3) + box(-92 + (i % 3) * 3, y + 9, 180, 4, sand.dark, 2);
/**
 * Shared by the four equal lines, which stand 32 apart.
 */
const vow = { size: 27, fill: ink.dark };
/** "I shall never put it off again", a thousand times and more. */
export const bale = picture(
  times(5, (i) => sheetOf(56 + i * 12, i)) +
    box(-88, -104, 176, 166, sand.dark, 6) +
    box(-88, -106, 176, 162, cream.light, 6) +
    write(0, -82, '我再也不拖了', vow) +
    write(0, -50, '我再也不拖了', vow) +
    write(0, -18, '我再也不拖了', vow) +
    write(0, 14, '我再也不拖了', vow) +
    line('M-60 42H60', ink.light, 6) +
    at(62, 44, box(-28, -22, 56, 44, red.base, 8) + write(0, 0, '罚', { size: 36, fill: white.light }), 1, -10),
);

/** Folded from a book report. */
export const hat = picture(
  path('M0 -78L70 50Q0 72 -70 50Z', white.dark) +
    path('M0 -78L50 48Q0 66 -70 50Z', white.light) +
    line('M-14 -34H12M-24 -14H22', sky.dark, 5) +
    write(-6, 22, '读后感', { size: 34, fill: red.dark }) +
    path('M-84 46Q0 84 84 46L78 68Q0 100 -78 68Z', sky.light) +
    line('M-76 58Q0 90 76 58', sky.dark, 4),
);

/**
 * One colour for each slice, clockwise from the top. Its length belongs with the 9 in the slice's
 * angles and in the plan: change them together.
 */
const PIE = [red.base, orange.base, yellow.base, green.base, teal.base, sky.base, blue.base, violet.base, pink.base];
/**
 * Angles start at twelve o'clock and run clockwise, hence sine for x and minus cosine for y, which
 * grows downwards. Slice 0 goes from (0, -54) to about (34.7, -41.4), which is 40 degrees.
 */
const slice = (i: number): Svg => {
  // The end is worked out just like the next slice's start, so neighbours meet without a gap.
  const [from, to] = [(i * 2 * Math.PI) / 9, ((i + 1) * 2 * Math.PI) / 9];
  // The flags 0 and 1 ask for the short arc, clockwise; that holds as long as a slice is less than
  // half the circle. The white disc of 32 later leaves a ring 22 wide.
  return path(`M0 0L${54 * Math.sin(from)} ${-54 * Math.cos(from)}A54 54 0 0 1 ${54 * Math.sin(to)} ${-54 * Math.cos(to)}Z`, PIE[i] ?? '');
};
/** Nine colours, and all of them say the same. */
export const plan = picture(
  page(168, 196, yellow.light) +
    write(0, -70, '寒假计划', { size: 38, fill: red.dark }) +
    at(0, 18, times(9, slice) + dot(0, 0, 32, white.light) + write(0, 0, '玩', { size: 50, fill: red.dark })),
);

/**
 * In the room it starts hidden, 66 below the string of garlic and at the same x.
 */
export const clove = picture(prop('garlic', 44));
/** It stands behind the sill. */
export const snowman = picture(
  cut(
    'M-90 -90H90V52H-90Z',
    dot(0, 66, 62, sky.light) +
      dot(-4, 62, 56, white.light) +
      dot(0, -18, 44, sky.light) +
      dot(-3, -21, 40, white.light) +
      dot(-16, -28, 6, ink.dark) +
      dot(14, -28, 6, ink.dark) +
      path('M-2 -18L34 -8L-2 -6Z', orange.base) +
      line('M-16 2Q0 12 14 2', ink.dark, 5) +
      line('M-40 20Q0 40 40 18', mint.dark, 13) +
      dot(0, 54, 5, grey.dark) +
      dot(0, 76, 5, grey.dark),
  ),
);
