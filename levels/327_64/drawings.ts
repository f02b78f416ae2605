/** An old pharmacy on a rainy afternoon, in the light of one lamp. */
import { picture } from 'art';
import { glow } from 'art/light';
import { ROLE, SKIN, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { walnut, wood, yellow, orange, pink, white, red, sand, sky, ink, green, grey, violet, coral } = TONES;

/** Of a drawer's opening. */
export const [W, H] = [132, 100];

/**
 * Stands on y = 0 with its lid reaching up to -64, so the wall can set it on a board by the
 * board's own y. There the colour is picked by (i + k) % 4, which moves on by one with each shelf,
 * so no jar stands right above one of its own colour.
 */
const jar = (x: number, c: string): Svg =>
  at(x, 0, box(-22, -52, 44, 52, c, 10) + box(-18, -64, 36, 14, walnut.deep, 4) + box(-14, -36, 28, 18, white.light, 3));
/** Rain at the window, and jars up to the ceiling. */
export const wall = picture(
  box(-380, -960, 760, 1000, orange.deep) +
    times(7, (i) => box(-380 + i * 120, -960, 6, 1000, walnut.base)) +
    [-790, -640, -490, -366]
      .map(
        (y, k) =>
          box(-380, y, 760, 12, walnut.deep) +
          at(
            0,
            y,
            times(9, (i) => jar(-320 + i * 80, [green.dark, red.dark, sand.deep, sky.deep][(i + k) % 4] ?? '')),
          ),
      )
      .join('') +
    glow(dot(40, -470, 250, yellow.base, 'opacity=".16"') + dot(40, -470, 170, yellow.light, 'opacity=".2"')),
);

/**
 * The thin grey line is a cobweb in the upper left corner: two arcs and a thread across them, all
 * measured from the corner at (-66, -50). With its frame a hole is 140 × 108, so the cabinet's
 * steps of 142 and 149 leave 2 between columns and 41 between rows. Hole 7 lands in column 2, row
 * 1, at (0, 126).
 */
const hole = (x: number, y: number): Svg =>
  at(
    x,
    y,
    box(-W / 2 - 4, -H / 2 - 4, W + 8, H + 8, walnut.deep, 14) +
      box(-W / 2, -H / 2, W, H, ROLE.inside, 12) +
      line(
        `M${-W / 2 + 4} ${-H / 2 + 34}Q${-W / 2 + 20} ${-H / 2 + 24} ${-W / 2 + 36} ${-H / 2 + 4}M${-W / 2 + 4} ${-H / 2 + 18}Q${-W / 2 + 12} ${-H / 2 + 14} ${-W / 2 + 18} ${-H / 2 + 4}M${-W / 2} ${-H / 2}L${-W / 2 + 30} ${-H / 2 + 30}`,
        grey.deep,
        2.5,
      ),
  );
/** Its places are those of the sayings: 5 × 3, the first at (-284, -23). */
export const cabinet = picture(
  box(-380, -94, 760, 480, walnut.base) +
    box(-380, -106, 760, 22, wood.base, 6) +
    box(-380, -88, 760, 8, walnut.dark) +
    times(15, (i) => hole(-284 + (i % 5) * 142, -23 + Math.floor(i / 5) * 149)),
);
/**
 * 36 high with its shadow, which fits the 41 between two rows of holes.
 */
export const plate = picture(
  box(-63, -16, 126, 34, yellow.deep, 8) + box(-63, -18, 126, 33, yellow.base, 8) + box(-59, -15, 118, 5, yellow.light, 3),
);
export const counter = picture(box(-380, 0, 760, 900, wood.dark) + box(-380, 0, 760, 12, wood.light));
/**
 * The sheet is 132 × 100, just like the opening, but written out in numbers: if W and H change,
 * this must follow by hand. The darker one behind sticks out by 2 on the right and 4 below.
 */
export const square = picture(box(-66, -50, 134, 104, pink.dark, 8) + box(-66, -50, 132, 100, pink.light, 8));
/**
 * Reaches 6 beyond the opening where the frame has 4, so 2 of it shine past the wood.
 */
export const shine = flat(box(-W / 2 - 6, -H / 2 - 6, W + 12, H + 12, yellow.light, 16));

/** What has become of a picture that was in the wrong drawer. */
export const puff = flat(
  [
    [-44, 8, 40],
    [44, 10, 38],
    [-20, -26, 42],
    [28, -22, 40],
    [0, 22, 44],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, yellow.light) + dot(x - 8, y - 8, r * 0.6, white.light, 'opacity=".6"'))
    .join(''),
);
/**
 * The sign reads 'occupied'. The stick is painted before the board, which hides its upper end.
 */
export const taken = picture(
  dot(0, 34, 12, sand.light) +
    line('M0 30V0', wood.dark, 6) +
    box(-36, -30, 72, 38, white.light, 6) +
    write(0, -11, '有人', { size: 30, fill: red.dark }),
);

/** His essay, as a cold compress; each saying is a line of it. */
export const paper = picture(box(-44, -30, 88, 60, white.dark, 4) + box(-44, -32, 88, 58, white.light, 4));
/**
 * A single dash and no part of the paper, since the lines pop in one at a time, one for each
 * match.
 */
export const stroke = picture(box(-11, -3, 22, 6, ink.base, 3));
export const price = picture(
  line('M0 30V60', wood.dark, 6) + box(-44, -30, 88, 62, white.light, 8) + write(0, 1, '¥88', { size: 38, fill: red.base }),
);
/**
 * Spreading the string gives one character per step, so the words run downwards, at y = -60, -22,
 * 16 and 54.
 */
export const recipe = picture(
  box(-60, -86, 120, 172, white.dark, 6) +
    box(-60, -88, 116, 168, white.light, 6) +
    times(4, (i) => write(0, -60 + i * 38, [...'一天一句'][i] ?? '', { size: 36, fill: red.dark })),
);
export const redPen = picture(line('M-34 34L26 -26', red.base, 12) + path('M-34 34l-12 14l18 -6Z', ink.deep) + line('M26 -26l8 -8', white.light, 12));
/** Its tip is his mouth, at (0, 0). */
export const mouthful = flat(
  path('M0 0Q60 -120 40 -330L150 -330Q130 -60 0 0Z', violet.base) +
    box(-216, -880, 692, 586, violet.dark, 56) +
    box(-216, -886, 692, 584, violet.base, 56),
);
/**
 * Side is -1 or 1 and mirrors the cheek, with centres at -54 and 54. The highlight's -12 is not
 * mirrored, so it sits at -69 and 45, and the light comes from the left on both.
 */
const cheek = (side: number): Svg =>
  dot(side * 54, 0, 33, SKIN.fair) + oval(side * 57, 4, 19, 16, coral.light) + oval(side * 57 - 12, -14, 8, 5, white.light, 'opacity=".6"');
/** Whoever has eaten fifteen at once. */
export const cheeks = picture(cheek(-1) + cheek(1));
