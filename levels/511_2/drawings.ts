/** An ink painting in which somebody has set up a ferry. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Only some of the tones are taken here; pink is picked from TONES further down, beside the fish
 * that is painted with it.
 */
const { white, grey, ink, cream, sand, wood, walnut, red, orange, yellow, sky } = TONES;

/**
 * The blank sheet, halfway between the two light tones. It is more than a backdrop: the mist
 * before the peaks is painted with it, washes are mixed from it, and the seal's characters use it,
 * so that they look left open in the red.
 */
const PAPER = mix(cream.light, white.light, 0.5);
/**
 * Ink thinned with paper: the larger k, the darker the stroke. The peaks stay pale at 0.13 to
 * 0.24, while the pine goes up to 0.72 and so seems nearer. For the middle peak, 0.24 becomes 0.4
 * at its dark top and 0.34 in its dry strokes.
 */
const wash = (k: number): string => mix(PAPER, ink.deep, k);

/** A peak as one stroke of a wet brush: dark at the top, dry towards the valley. */
const peak = (x: number, y: number, w: number, h: number, k: number): Svg =>
  at(
    x,
    y,
    path(
      `M${-w} 0Q${-w * 0.62} ${-h * 0.34} ${-w * 0.34} ${-h * 0.62}Q${-w * 0.1} ${-h * 1.06} ${w * 0.1} ${-h}Q${w * 0.3} ${-h * 0.7} ${w * 0.5} ${-h * 0.5}Q${w * 0.8} ${-h * 0.2} ${w} 0Z`,
      wash(k),
    ) +
      path(
        `M${-w * 0.34} ${-h * 0.62}Q${-w * 0.1} ${-h * 1.06} ${w * 0.1} ${-h}Q${w * 0.12} ${-h * 0.7} ${-w * 0.06} ${-h * 0.52}Q${-w * 0.16} ${-h * 0.44} ${-w * 0.34} ${-h * 0.62}Z`,
        wash(k + 0.16),
      ) +
      line(
        `M${w * 0.16} ${-h * 0.8}Q${w * 0.2} ${-h * 0.5} ${w * 0.44} ${-h * 0.3}M${-w * 0.3} ${-h * 0.46}Q${-w * 0.36} ${-h * 0.3} ${-w * 0.6} ${-h * 0.14}`,
        wash(k + 0.1),
        5,
      ),
  );
/**
 * The foot of the trunk is at (0, 0), and since y points down, the tree grows towards negative y;
 * at size 0.9 the trunk is 108 tall. Each cushion of needles is two ovals, the paler one smaller
 * and shifted up and left, which leaves a dark rim below. The pairs are complete, so the defaults
 * of 0 never apply.
 */
const pine = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    line('M0 0Q-8 -40 10 -70Q20 -92 4 -120', wash(0.72), 10) +
      [
        [-26, -62],
        [38, -84],
        [-20, -112],
        [24, -132],
      ]
        .map(([a = 0, b = 0]) => oval(a, b, 42, 13, wash(0.58)) + oval(a - 4, b - 5, 32, 8, wash(0.44)))
        .join(''),
    size,
  );
/**
 * One wave around x that reaches w to either side: ripple(-60, -92, 60) runs from -120 to 0. The
 * first half arches up; T mirrors its control point for the second half, which dips by as much
 * without numbers of its own.
 */
const ripple = (x: number, y: number, w: number): Svg => line(`M${-w + x} ${y}Q${x - w / 2} ${y - 9} ${x} ${y}T${x + w} ${y}`, wash(0.24), 4);

/** Water lies between y 170 and -90; y points down here. */
export const painting = picture(
  box(-380, -900, 760, 1800, PAPER) +
    dot(196, -420, 62, red.base) +
    dot(186, -432, 40, red.light, 'opacity=".35"') +
    peak(-250, -190, 230, 330, 0.16) +
    peak(250, -190, 260, 240, 0.13) +
    peak(20, -190, 210, 250, 0.24) +
    [-120, -40, 60].map((x, i) => oval(x * 2.4, -214 + i * 9, 190, 20, PAPER, 'opacity=".8"')).join('') +
    path('M-380 -262Q-200 -286 0 -270T380 -284V-150Q200 -126 20 -146T-380 -146Z', wash(0.36)) +
    path('M-380 -256Q-200 -278 0 -262T380 -276V-196Q160 -178 0 -190T-380 -186Z', wash(0.22)) +
    pine(338, -206, 0.9) +
    path('M-380 -150Q-180 -134 20 -148T380 -152V110H-380Z', mix(PAPER, sky.dark, 0.3)) +
    path('M-380 -150Q-180 -134 20 -148T380 -152V-128Q200 -112 20 -128T-380 -126Z', mix(PAPER, sky.deep, 0.46)) +
    [
      [-60, -92, 60],
      [130, -66, 44],
      [250, -20, 56],
      [20, -24, 70],
      [-180, 36, 60],
      [180, 44, 66],
      [-20, 62, 40],
    ]
      .map(([x = 0, y = 0, w = 0]) => ripple(x, y, w))
      .join('') +
    path('M-380 74Q-230 52 -60 82T380 70V920H-380Z', wash(0.3)) +
    path('M-380 90Q-230 68 -60 98T380 86V920H-380Z', mix(PAPER, sand.base, 0.34)) +
    line('M-330 190q50 -14 96 2M-40 250q40 -12 86 0M-300 400q44 -14 90 0M30 560q60 -14 110 2', wash(0.16), 6) +
    at(
      -310,
      150,
      times(4, (i) => line(`M${i * 12 - 20} 0q${i * 6 - 12} -20 ${i * 10 - 16} -38`, wash(0.5), 5)),
    ),
);
/** The painter's; people stand in front of it. */
export const seal = picture(
  box(-22, -37, 44, 74, red.dark, 7) + write(0, -17, '八', { size: 27, fill: PAPER }) + write(0, 17, '仙', { size: 27, fill: PAPER }),
);
/**
 * The upper edge is some 33 above the origin. With the rock at y -6 in the scene, that edge comes
 * to about 27, and the mushroom is put at (200, 20), just under it, so the two have to be moved
 * together.
 */
export const rock = picture(
  path('M-74 16Q-64 -28 -28 -26Q2 -44 32 -20Q68 -16 72 16Q-4 32 -74 16Z', wash(0.6)) +
    path('M-64 8Q-54 -22 -26 -20Q2 -36 26 -16Q10 0 -64 8Z', wash(0.42)),
);

/**
 * The foot is at (0, 0), and the cord at the end of the arm stops at (80, -286). The scene puts
 * the pole at (-344, 54), so the cord ends at (-264, 340), exactly where the sign node hangs.
 * Whoever moves the pole or changes the arm has to move the sign too.
 */
export const pole = picture(
  line('M0 0V-330M-6 -318H92', walnut.dark, 13) + line('M-3 0V-330', walnut.base, 5) + line('M80 -312V-286', cream.deep, 4),
);
/**
 * Both sides of the sign share this board, so only the words change when price and free are
 * swapped in mid-turn. The cord comes first, and its lower end vanishes behind the wood; the deep
 * box lies 4 lower and shows as the thickness of the board.
 */
const board = (words: Svg): Svg =>
  line('M0 -8V20', cream.deep, 4) +
  box(-76, 14, 152, 112, wood.deep, 12) +
  box(-76, 10, 152, 110, wood.base, 12) +
  box(-66, 20, 132, 90, cream.light, 7) +
  words;
/** They hang down from a string at (0, 0). */
export const price = picture(board(write(0, 46, '船票', { size: 42, fill: ink.deep }) + write(0, 87, '一块', { size: 42, fill: red.dark })));
/**
 * Four characters need a smaller size than the two on the price: at 42 they would be about 168
 * wide, more than the panel's 132, and at 31 they take about 124.
 */
export const free = picture(board(write(0, 46, '六十以上', { size: 31, fill: ink.deep }) + write(0, 87, '免费', { size: 44, fill: red.dark })));
/** The same side, as large as the joke. */
export const poster = picture(
  line('M-250 -140V-420M250 -140V-420', cream.deep, 9) +
    box(-336, -148, 672, 270, wood.deep, 26) +
    box(-336, -158, 672, 268, wood.base, 26) +
    box(-312, -134, 624, 220, cream.light, 16) +
    write(0, -78, '六十岁以上', { size: 84, fill: ink.deep }) +
    write(0, 22, '免费', { size: 112, fill: red.dark }),
);

/** Three metres of leg, with rests for the feet at (0, 0). */
export const longStilts = picture(
  pair(
    box(20, -110, 15, 340, wood.dark, 7) + box(20, -110, 7, 340, wood.light, 3) + box(8, 0, 38, 16, red.dark, 6) + box(19, -70, 17, 30, red.base, 5),
  ),
);

/**
 * The legs come before the bucket, whose wall and rim cover what lies behind them. The stripes are
 * 29 apart at the top but 24 at the bottom, because the bucket narrows: with 29 there too, the
 * last one would end at 40, past the wall at 38.
 */
export const wingBucket = picture(
  shadow(110) +
    [-30, 2, 32].map((x, i) => at(x, -98 - (i % 2) * 14, prop('poultry-leg', 74), 1, -70 + i * 30)).join('') +
    path('M-50 -92H50L38 0Q0 8 -38 0Z', red.dark) +
    path('M-50 -92H50L46 -62H-46Z', white.base) +
    times(3, (i) => path(`M${-38 + i * 29} -92H${-22 + i * 29}L${-18 + i * 24} 2H${-29 + i * 24}Z`, white.light)) +
    box(-54, -98, 108, 13, red.base, 6),
);
/** Two of them on his back, with all their joints. */
export const friedWings = picture(
  pair(
    line('M30 10L104 -62', orange.deep, 66) +
      line('M104 -62L186 -18', orange.deep, 52) +
      path('M164 -34L222 44Q232 66 208 56L160 8Z', orange.deep) +
      line('M30 6L100 -64', orange.base, 48) +
      line('M104 -64L182 -22', orange.base, 36) +
      line('M44 -18L88 -62M116 -70L160 -46', orange.light, 9) +
      [
        [56, 6],
        [78, -30],
        [120, -46],
        [150, -26],
        [186, 4],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 5, orange.dark))
        .join(''),
  ),
);
const { pink } = TONES;
/**
 * Plain markup instead of a picture, since two pictures are built from it: the ride, which adds
 * the cushion, and the bucket, which shrinks and turns it. Tail and back fin come first, under the
 * body; the paler body shape is shallower than the dark one, which leaves a dark belly.
 */
const fishArt: Svg =
  path('M70 10Q130 -50 150 -30Q138 12 152 60Q126 74 70 34Z', pink.deep) +
  path('M-10 -30Q20 -70 60 -52L50 -18Z', pink.deep) +
  path('M-120 24Q-96 -42 -10 -44Q66 -40 92 22Q60 78 -14 80Q-92 76 -120 24Z', pink.dark) +
  path('M-116 20Q-92 -36 -10 -38Q60 -34 86 16Q40 44 -20 44Q-84 42 -116 20Z', pink.base) +
  path('M-54 -30Q-36 20 -52 70Q-34 78 -20 79Q-4 20 -26 -38Q-42 -37 -54 -30Z', white.light) +
  path('M26 -34Q40 10 22 74Q36 70 48 64Q62 10 44 -28Z', white.light) +
  path('M-8 26Q30 22 34 48Q10 58 -12 46Z', pink.deep) +
  dot(-82, 6, 15, white.light) +
  dot(-85, 7, 8, ink.deep) +
  line('M-116 34Q-102 46 -88 38', pink.deep, 6);
/** With a cushion: whoever rides sits some 50 above its middle. */
export const fish = picture(fishArt + box(-34, -56, 74, 22, yellow.dark, 11) + box(-34, -60, 74, 20, yellow.base, 10));
/**
 * The fish is drawn after the handle and before the wall, so it is in front of the one and inside
 * the other. Turned by 66 degrees it looks upwards: its eye comes some 50 above the rim, and the
 * tail is hidden behind the wall.
 */
export const fishBucket = picture(
  shadow(120) +
    line('M-46 -70Q0 -150 46 -70', grey.deep, 6) +
    at(2, -92, fishArt, 0.54, 66) +
    path('M-52 -74H52L40 0Q0 8 -40 0Z', sky.deep) +
    path('M-52 -74H10L6 4Q-20 5 -40 0Z', sky.dark) +
    box(-56, -80, 112, 13, sky.base, 6),
);

/** For the audience, seen from behind; its upper edge lies at (0, 0). */
export const bench = picture(
  [-170, 0, 170].map((x) => box(x - 9, -6, 18, 210, walnut.dark, 6)).join('') +
    times(3, (i) => box(-216, i * 38, 432, 30, wood.dark, 8) + box(-216, i * 38, 432, 23, i % 2 ? wood.base : mix(wood.base, wood.light, 0.4), 8)),
);
