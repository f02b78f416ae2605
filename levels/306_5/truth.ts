/** The same things as the glass shows them. All of it is hot, and most of it can be eaten. */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { BALLS } from './ice';

const { white, cream, sand, red, orange, yellow, ink, grey, pink, green, coral, walnut, wood, lime, mint, sky } = TONES;

/**
 * x is the distance from the middle of the face; only one cheek is written, and pair supplies the
 * other.
 */
const blush = (x: number): Svg => pair(oval(x, 12, 8, 5, pink.base, 'opacity=".8"'));
/**
 * w is half the width; the top lies at -1.12 h and the bottom at h. Seven folds fan out from one
 * point near the top: the first ends at -0.75 w, the fourth runs straight down, the last ends at
 * 0.75 w. Eyes and mouth move with w and h but keep their size, so a small bun has a large face.
 */
const bun = (w: number, h: number): Svg =>
  path(
    `M${-w} ${h * 0.5}C${-w} ${-h * 0.9} ${-w * 0.3} ${-h} 0 ${-h * 1.12}C${w * 0.3} ${-h} ${w} ${-h * 0.9} ${w} ${h * 0.5}Q${w * 0.8} ${h} 0 ${h}T${-w} ${h * 0.5}Z`,
    cream.light,
  ) +
  times(7, (i) => line(`M0 ${-h * 1.04}Q${(i - 3) * w * 0.22} ${-h * 0.8} ${(i - 3) * w * 0.25} ${-h * 0.42}`, sand.dark, 4)) +
  pair(dot(w * 0.32, h * 0.14, 6, ink.deep)) +
  line(`M-10 ${h * 0.36}q10 10 20 0`, red.dark, 5) +
  at(0, h * 0.1, blush(w * 0.58));
/**
 * Each entry of BALLS gives a height, a half width and a size, so a change in ice.ts moves the
 * buns, too. Where two overlap, the later entry is in front.
 */
export const buns = picture(BALLS.map(([y, w, h]) => at(0, y, bun(w, h))).join(''));

/**
 * The grey box juts out 2 units at the sides and 5 below the white one, which makes the edge. One
 * blade is drawn and turned by 0, 90, 180 and 270 degrees about the hub at y -2; the face goes on
 * last, or the blades would cover it.
 */
const cooler = (face: Svg): Svg =>
  box(-38, -33, 76, 66, grey.dark, 8) +
  box(-36, -33, 72, 61, white.light, 7) +
  dot(0, -2, 26, ink.base) +
  times(4, (i) => at(0, -2, path('M0 0Q16 -4 20 -14Q4 -20 0 0Z', grey.light), 1, i * 90)) +
  face;
/**
 * Just one cooler wears this face: the middle one in the row of three, at x 0, y -107. The drop
 * stands outside pair, so it runs down one side only.
 */
const hot =
  pair(dot(10, -6, 8, white.light) + dot(9, -5, 4, ink.deep)) + oval(0, 12, 7, 6, red.base) + path('M30 -34q-9 15 0 19 9 -4 0 -19Z', sky.dark);
/** The backs of nine, piled up like a mountain. */
export const coolers = picture(
  [2, 3, 4].map((n, row) => times(n, (i) => at((i - (n - 1) / 2) * 80, -178 + row * 71, cooler(row === 1 && i === 1 ? hot : '')))).join('') +
    times(3, (i) => line(`M${-56 + i * 56} -222q-12 -14 0 -28t0 -28`, red.base, 8)),
);

/**
 * It stands on y 0 and is closed along the ground, so the oven can be placed by its foot.
 */
const dome = 'M-150 0V-50Q-146 -186 0 -190Q146 -186 150 -50V0Z';
/**
 * The chimney comes first, so that the dome hides its foot. The rows of bricks shrink by the
 * square of their number, to half widths of 146, 132 and 90, because the dome closes in faster
 * towards the top. Upright joints alternate between the upper and the lower course. The mouth
 * covers whatever joints run behind it, and the red inside it leaves a yellow rim.
 */
export const oven = picture(
  box(62, -232, 46, 80, walnut.base, 8) +
    path(dome, coral.dark) +
    [-56, -106, -152].map((y, i) => line(`M${-146 + i * i * 14} ${y}H${146 - i * i * 14}`, coral.light, 5)).join('') +
    times(6, (i) => line(`M${-118 + i * 47} ${i % 2 ? -56 : -106}v-46`, coral.light, 5)) +
    path('M-80 0V-66Q-78 -132 0 -134Q78 -132 80 -66V0Z', yellow.base) +
    path('M-68 0V-62Q-66 -118 0 -120Q66 -118 68 -62V0Z', red.deep),
);
/**
 * The three are turned by 0, 30 and 60 degrees so they don't look alike. The box comes after them
 * and hides what reaches below its rim at y 14.
 */
export const potatoes = picture(
  [-44, 0, 44].map((x, i) => at(x, 4, prop('roasted-sweet-potato', 52), 1, i * 30)).join('') +
    box(-96, 18, 192, 92, wood.dark, 8) +
    box(-102, 14, 204, 22, wood.base, 8),
);

/**
 * The left half of the pot. T mirrors the control point before it, so (46, -22) becomes (-46, 22)
 * and the edge bends into an S. The grey divider in hotpot repeats this curve, drawn 2 units
 * longer at both ends to hide the seam: change both together. Peppers stay right of it, the pale
 * balls left.
 */
const half = 'M-94 0Q-94 -46 0 -46Q46 -22 0 0T0 46Q-94 46 -94 0Z';
/** Two flavours, seen from above. */
export const hotpot = picture(
  oval(0, 6, 118, 60, grey.deep) +
    oval(0, 0, 118, 58, grey.light) +
    oval(0, 0, 104, 50, red.base) +
    path(half, cream.base) +
    line('M0 -48Q46 -22 0 0T0 48', grey.light, 8) +
    [
      [52, -24, 30],
      [74, 8, 24],
      [38, 26, 26],
    ]
      .map(([x = 0, y = 0, size = 0]) => at(x, y, prop('hot-pepper', size)))
      .join('') +
    [
      [-58, -16],
      [-34, 18],
      [-70, 12],
    ]
      .map(([x = 0, y = 0]) => dot(x, y, 13, white.light) + dot(x - 4, y - 4, 4, white.base))
      .join('') +
    line('M-30 -26q10 8 20 0', green.base, 7) +
    [14, 60, 84].map((x, i) => dot(x, i * 9 - 10, 6, red.light)).join(''),
);

/** Out of the bathroom, with ears sewn on. */
export const mat = picture(
  pair(dot(52, -176, 24, white.light) + dot(52, -176, 12, pink.base)) +
    path(
      'M0 -196C54 -196 86 -160 84 -110L98 -34Q88 -20 78 -32Q68 -16 58 -30L48 -100Q44 -148 0 -150Q-44 -148 -48 -100L-58 -30Q-68 -16 -78 -32Q-88 -20 -98 -34L-84 -110C-86 -160 -54 -196 0 -196Z',
      white.light,
    ) +
    times(9, (i) => line(`M${-64 + i * 16} ${-172 - (i % 2) * 8 + Math.abs(i - 4) * 7}q6 6 12 0`, white.dark, 5)),
);

/**
 * The box is passed twice: once as the shape to clip to, once as the cloth itself. Flowers stand
 * three to a row, 62 apart, and every other row is shifted by 30. The sixth therefore lands at x +
 * 180, past the edge of a cover 176 wide, and the clip trims it like printed cloth. Five petals,
 * 72 degrees apart, make a full turn.
 */
const cover = (x: number, w: number, tone: { light: string; base: string; dark: string }): Svg =>
  clip(
    box(x, -62, w, 136, tone.base, 8),
    box(x, -62, w, 136, tone.base, 8) +
      times(8, (i) =>
        at(
          x + 26 + (i % 3) * 62 + (Math.floor(i / 3) % 2) * 30,
          -34 + Math.floor(i / 3) * 48,
          times(5, (k) => at(0, 0, dot(0, -13, 10, tone.light), 1, k * 72)) + dot(0, 0, 8, yellow.base),
        ),
      ),
  );
/**
 * The line sags from y -70 at its ends to -57 in the middle, half the way to its control point.
 * The covers start at -62 and are drawn after it, so it vanishes behind them where it hangs lower.
 */
export const covers = picture(line('M-230 -70Q0 -44 230 -70', ink.light, 5) + cover(-186, 180, mint) + cover(16, 176, pink));

export const popcorn = picture(dot(-7, 3, 9, cream.light) + dot(7, 4, 9, yellow.light) + dot(0, -7, 10, white.light) + dot(1, 2, 4, yellow.dark));
/** It jumps out of a machine, not out of a cloud. */
export const popper = picture(
  path('M-62 -6H62L50 82H-50Z', red.base) +
    [-36, 0, 36].map((x) => path(`M${x - 9} -6H${x + 9}L${x * 0.82 + 7} 82H${x * 0.82 - 7}Z`, cream.light)).join('') +
    [-48, -24, 0, 24, 48].map((x, i) => dot(x, -12 - (i % 2) * 10, 17, i % 2 ? yellow.light : cream.light)).join(''),
);

/**
 * Legs come first, so the body covers their upper ends. The body is laid from the tail forwards
 * and the head follows, so each piece overlaps the one behind it. The eyes are written out one by
 * one because the head lies left of x 0, where a mirrored pair wouldn't fit.
 */
export const caterpillar = picture(
  times(4, (i) => line(`M${-24 + i * 17} 8v13`, green.dark, 6)) +
    [28, 10, -8].map((x, i) => dot(x, i % 2 ? -4 : 0, 15, i % 2 ? green.base : lime.base)).join('') +
    dot(-30, -6, 20, lime.base) +
    line('M-38 -22l-8 -14M-24 -24l4 -14', green.dark, 4) +
    dot(-46, -38, 4, red.base) +
    dot(-19, -40, 4, red.base) +
    dot(-38, -8, 6, white.light) +
    dot(-24, -8, 6, white.light) +
    dot(-39, -7, 3.2, ink.deep) +
    dot(-25, -7, 3.2, ink.deep) +
    line('M-37 3q6 6 12 0', ink.deep, 3.5),
);
export const plainBoard = picture(
  box(-8, -120, 16, 122, orange.dark, 6) +
    box(-124, -232, 248, 124, orange.dark, 20) +
    box(-114, -224, 228, 106, cream.light, 14) +
    write(36, -172, '40°C', { size: 60, fill: red.base }),
);

/** Over whoever has the night shift. */
export const penguinSuit = picture(
  path('M-54 0C-78 -60 -66 -132 -44 -150Q0 -120 44 -150C66 -132 78 -60 54 0Q0 16 -54 0Z', ink.base) +
    path('M0 -122C30 -128 44 -92 44 -60C44 -30 32 -10 0 -4C-32 -10 -44 -30 -44 -60C-44 -92 -30 -128 0 -122Z', white.light) +
    pair(path('M8 6Q4 -12 20 -14H38Q54 -4 48 6Z', orange.base)) +
    box(-4, -112, 8, 106, grey.light, 4) +
    box(-7, -78, 14, 18, yellow.base, 4),
);
/** Its upper half is pushed up. */
export const penguinHood = picture(
  path('M-52 4Q-62 -70 0 -74Q62 -70 52 4Q40 -22 0 -24T-52 4Z', ink.base) +
    pair(dot(20, -46, 11, white.light) + dot(18, -45, 6, ink.deep)) +
    path('M-16 -34Q0 -46 16 -34Q8 -14 0 -12Q-8 -14 -16 -34Z', orange.base),
);

/** What the glass has melted ends in drops. */
export const melted = picture(
  times(16, (i) => {
    // Sixteen steps of 22.5 degrees close the circle. a is where an arc starts, b lies half a step
    // on and is where it is pulled outwards.
    const [a, b] = [(i * Math.PI) / 8, ((i + 0.5) * Math.PI) / 8];
    // Each arc ends where the next begins, so there are no gaps. The first runs from (98, 0) by
    // way of (105.9, 21.1) to (90.5, 37.5). Its ends lie at radius 98 and its middle at about 102,
    // which gives the wavy rim; with another number of arcs both angles have to change as well.
    return line(
      `M${Math.cos(a) * 98} ${Math.sin(a) * 98}Q${Math.cos(b) * 108} ${Math.sin(b) * 108} ${Math.cos(a + Math.PI / 8) * 98} ${Math.sin(a + Math.PI / 8) * 98}`,
      white.light,
      13,
    );
  }),
);
