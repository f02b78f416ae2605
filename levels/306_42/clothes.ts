/** Fifteen things out of one basket. Green thread is the zombie's, pale blue the ghost's, and orange the dinosaur's. */

import { picture } from 'art';
import { type Ramp, TONES } from 'art/palette';
import { thingPicture } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, cut, dot, line, mirrored, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Each tone is a ramp: the things below take single shades such as `.base` or `.dark` out of it,
 * and only `towelled` is handed a whole one.
 */
const { white, grey, ink, green, lime, orange, yellow, sky, red, walnut, teal, cream } = TONES;

/**
 * Dashes of 9 with gaps of 8, so one stitch takes 17 units: a seam of 80, as on the briefcase,
 * shows five of them.
 */
const thread = (d: string): Svg => line(d, lime.base, 4, 'stroke-dasharray="9 8"');

/**
 * What comes later lies on top, so the thread runs over the stripes. Each stripe climbs 14 units
 * to the right: the first goes from y 44 to y 30.
 */
export const tie = picture(
  path('M-15 0H15L11 20H-11Z', red.dark) +
    path('M-12 18H12L22 104L0 130L-22 104Z', red.base) +
    [44, 70, 96].map((y) => line(`M-15 ${y}L15 ${y - 14}`, red.light, 6)).join('') +
    thread('M-8 24L-16 100'),
);
/**
 * Only one side of the jacket, with every x above 0. It starts at x 6 and ends at x 4, which
 * leaves a narrow gap down the middle once `pair` has added the other side.
 */
const half = 'M6 0L40 -2Q74 4 80 40L88 118L58 124L50 74L54 158L30 146L16 162L4 150Z';
/**
 * Buttons and the green patch stay outside `pair`, because they are wanted once and not on both
 * sides.
 */
export const jacket = picture(
  pair(path(half, ink.dark) + path('M6 0L30 -1L14 54L4 62Z', ink.base) + thread('M58 12L68 100') + thread('M40 78L42 140')) +
    dot(0, 92, 5, lime.base) +
    dot(0, 118, 5, lime.base) +
    path('M-44 100l14 -8l6 16l-16 6Z', lime.dark),
);
/** It has been in his pocket for as long as he remembers. */
export const leave = picture(
  box(-36, -44, 74, 84, white.deep, 5) +
    box(-38, -46, 74, 84, white.light, 5) +
    write(-1, -24, '假条', { size: 30, fill: ink.base }) +
    write(-1, 12, '未批', { size: 30, fill: red.base }),
);
/**
 * Kept as plain Svg and not yet a picture, so that `liveLunch` can use it as well. There it is
 * drawn last and hides where the chicken ends.
 */
const shut = at(0, 46, thingPicture('briefcase').svg(), 0.86) + thread('M-40 34H40');
export const briefcase = picture(shut);
/** There was chicken in his lunch box, and it looks out. */
export const liveLunch = picture(
  times(3, (i) => dot(-14 + i * 14, i % 2 ? -82 : -76, 10, red.base)) +
    path('M-40 -16Q-44 -74 0 -76Q44 -74 40 -16Z', white.light) +
    dot(-16, -54, 8, ink.deep) +
    dot(16, -54, 8, ink.deep) +
    dot(-18, -57, 3, white.light) +
    dot(14, -57, 3, white.light) +
    path('M-13 -46H13L0 -26Z', orange.base) +
    shut,
);
/**
 * The pale slip is smaller than the dark one below it, which leaves a rim of 3 units at the sides.
 * The three characters stand 32 apart. In the ending the zombie has the same picture on his
 * forehead.
 */
export const talisman = picture(
  box(-27, -62, 54, 124, yellow.dark, 4) +
    box(-24, -60, 48, 118, yellow.base, 3) +
    write(0, -36, '工', { size: 30, fill: red.dark }) +
    write(0, -4, '作', { size: 30, fill: red.dark }) +
    write(0, 28, '证', { size: 30, fill: red.dark }),
);
/**
 * Each row is x, y and turn. The turns go from -16 to 18, so the fingers fan out. The zeros are
 * never used, as no row is short; they only keep the types content.
 */
const fingers = [
  [-24, -40, -16],
  [-8, -50, -5],
  [9, -49, 6],
  [25, -38, 18],
]
  .map(([x = 0, y = 0, turn = 0]) => at(x, y, box(-8, -18, 16, 46, lime.base, 8), 1, turn))
  .join('');
/**
 * Palm and fingers have one colour and no outline, so they melt into one shape where they overlap.
 * The cuff comes after the palm, to cover its lower edge, and the seam after the cuff.
 */
export const hand = picture(
  fingers +
    at(-34, -2, box(-7, -26, 15, 42, lime.base, 7), 1, -52) +
    path('M-30 -26Q0 -40 32 -26L28 20Q0 34 -26 20Z', lime.base) +
    box(-22, 14, 46, 26, ink.dark, 6) +
    thread('M-18 28H20'),
);

/**
 * The point is 26 above its place and the foot 4 below it. `hood` and `tail` draw their spikes
 * first, so that the foot vanishes behind the green.
 */
const spike = (x: number, y: number, turn: number): Svg => at(x, y, path('M-13 4L0 -26L13 4Z', orange.base), 1, turn);
/**
 * Two outlines in one path: with `evenodd` the inner one stays open, and the face of whoever wears
 * the hood looks out. The six teeth are 16 wide and 17 apart, from x -46 to x 55, along the upper
 * rim of that opening.
 */
export const hood = picture(
  spike(-30, -96, -22) +
    spike(0, -104, 0) +
    spike(30, -96, 22) +
    path(
      `${mirrored('M0 -104C56 -104 82 -62 78 -8Q74 34 54 44L50 0')}M0 -52C34 -52 52 -32 50 0H-50C-52 -32 -34 -52 0 -52Z`,
      green.base,
      'fill-rule="evenodd"',
    ) +
    [-34, 34].map((x) => dot(x, -76, 17, white.light) + dot(x + 3, -74, 9, ink.deep)).join('') +
    times(6, (i) => path(`M${-46 + i * 17} -44l8 15l8 -15Z`, white.light)),
);
/**
 * The tail runs to the left from its root near x 0, over the feet of the spikes. The peg comes
 * last, as it has to grip the root from outside.
 */
export const tail = picture(
  [
    [-26, -12, -30],
    [-62, -8, -20],
    [-98, -22, -44],
  ]
    .map(([x = 0, y = 0, turn = 0]) => spike(x, y, turn))
    .join('') +
    path('M10 -24C-30 -10 -70 0 -124 -58C-118 14 -60 44 14 28Z', green.dark) +
    path('M8 -18C-30 -4 -70 4 -114 -42C-104 12 -56 36 12 22Z', green.base) +
    // A clothes peg, plain to see: he says that he was born with it.
    path('M-16 -20L62 -36V-18L-16 -2Z', red.dark) +
    path('M-16 26L62 42V24L-16 8Z', red.base) +
    line('M14 -20V26', white.base, 9),
);
/**
 * Plain Svg again, since it is needed once for `oneClaw` and twice for `claws`.
 */
const claw: Svg =
  path('M-28 -22Q0 -38 28 -22L32 16Q0 34 -32 16Z', green.base) +
  [-20, 0, 20].map((x) => at(x, 20, path('M-9 -4H9L2 24Z', orange.base))).join('') +
  box(-26, -34, 52, 14, orange.dark, 6);
/**
 * This one hangs on each of the dinosaur's hands, as `clawL` and `clawR`, when he gets his eighth
 * thing.
 */
export const oneClaw = picture(claw);
/**
 * The opposite turns of 8 let the nails of the two point away from each other.
 */
export const claws = picture(at(-30, 0, claw, 0.92, 8) + at(32, -6, claw, 0.92, -8));
export const teeth = picture(at(0, 44, thingPicture('windUpTeeth').svg(), 0.9));
/**
 * Sheets, writing and scribbles share one `at`, so they tilt together by 5 degrees. The lower
 * sheet is shifted by 4 and shows only at the right and at the bottom.
 */
export const homework = picture(
  at(
    0,
    0,
    box(-44, -56, 92, 116, white.dark, 5) +
      box(-48, -60, 92, 116, white.light, 5) +
      write(-2, -38, '作业', { size: 26, fill: ink.base }) +
      line('M-34 -14H30M-34 6H10', orange.base, 8) +
      line('M-30 30q12 -18 24 0t24 0t16 -8', orange.dark, 7),
    1,
    -5,
  ),
);

const ghostly = sky.light;
/**
 * Starts and ends on x 0, so both halves meet without a gap. `sheet` needs the same outline twice,
 * to fill it and to cut with it.
 */
const SHEET = `${mirrored('M0 -150C56 -150 76 -106 78 -54C82 10 92 60 100 116L76 100L54 122L30 104L0 124')}`;
/**
 * The white shape is wider than the sheet and is cut to its outline; its curved right side leaves
 * a strip of blue as shade.
 */
export const sheet = picture(
  path(SHEET, sky.base) +
    cut(SHEET, path('M-100 -160H60Q40 -20 70 130H-100Z', white.light)) +
    oval(-24, -78, 13, 19, ink.deep) +
    line('M16 -78q12 -10 24 0', ink.deep, 8) +
    oval(4, -38, 9, 12, ink.deep),
);
/**
 * Three folds from the bottom up, each over the one before. The eyes reach from y -22 to y -2, so
 * they begin just where the top fold ends.
 */
export const folded = picture(
  box(-56, -14, 112, 46, sky.base, 12) +
    box(-56, -34, 112, 40, white.light, 12) +
    box(-48, -52, 96, 30, sky.light, 12) +
    oval(-16, -12, 7, 10, ink.deep) +
    oval(14, -12, 7, 10, ink.deep),
);
/**
 * The glow goes first, or it would lie like a haze over the lamp itself.
 */
export const lamp = picture(
  dot(0, -16, 60, yellow.light, 'opacity=".35"') +
    path('M-44 2Q-44 -56 0 -56T44 2Z', sky.base) +
    dot(-18, -24, 8, white.light) +
    dot(16, -34, 7, white.light) +
    dot(20, -10, 6, white.light) +
    box(-17, 0, 34, 42, cream.light, 10) +
    line('M-8 16q8 8 16 0', walnut.base, 4),
);
/**
 * Drawn around its own middle and no wider than 64, so two of them that stand 68 apart don't
 * touch.
 */
const slipper = (x: number): Svg =>
  at(
    x,
    0,
    path('M-28 14Q-32 -20 0 -22Q32 -20 28 14Q0 26 -28 14Z', sky.dark) +
      path('M-26 4Q-26 -20 0 -22Q26 -20 26 4Q0 -8 -26 4Z', sky.light) +
      dot(0, -16, 8, white.light),
  );
export const slippers = picture(slipper(-34) + slipper(34));
/**
 * The frame covers the upper end of the handle and leaves a rim of 9 around the glass. There is
 * nobody in it, only two streaks of light.
 */
export const mirror = picture(
  box(-8, 16, 16, 56, sky.dark, 8) +
    oval(0, -18, 42, 48, sky.dark) +
    oval(0, -18, 33, 39, ghostly) +
    line('M-16 -30L4 -46M-14 -10L18 -36', white.light, 7),
);
/**
 * The band sags only half as far as its control point: from y 2 to y 10 in the middle, not to y
 * 18.
 */
export const teddy = picture(prop('teddy-bear', 120) + line('M-26 2Q0 18 26 2', sky.base, 9));

/**
 * `w` is half the width at the waist and `h` the length down from y 0. The hem flares by 1.16:
 * with `w` 58 the towel is 116 wide above and about 135 below. The light layer is narrower and 4
 * shorter, so that the dark one remains as a shadow. The stripes keep 26 and 46 from the hem
 * whatever the length is, so `h` has to stay well above that.
 */
const towelled = ({ light, base, dark }: Ramp, w: number, h: number): Svg =>
  path(`M${-w} 0Q0 14 ${w} 0L${w * 1.16} ${h}Q0 ${h + 16} ${-w * 1.16} ${h}Z`, dark) +
  path(`M${-w} 0Q0 14 ${w} 0L${w * 1.06} ${h - 4}Q0 ${h + 10} ${-w * 1.12} ${h - 4}Z`, light) +
  line(`M${-w * 1.04} ${h - 26}Q0 ${h - 12} ${w * 1.02} ${h - 26}M${-w * 1.02} ${h - 46}Q0 ${h - 32} ${w} ${h - 46}`, base, 9) +
  path(`M${w * 0.3} 4L${w * 0.62} 2L${w * 0.7} 40L${w * 0.4} 44Z`, base);
/**
 * The boy's is shorter, as he is. The ghost's hangs at a fixed height instead of on a chest,
 * because his figure is hidden until he has his sheet.
 */
export const towels = { zombie: picture(towelled(lime, 58, 170)), ghost: picture(towelled(sky, 62, 170)), boy: picture(towelled(orange, 54, 112)) };
/**
 * About 11 wide and 24 high; the tip is 16 above the given point.
 */
const drip = (x: number, y: number): Svg => path(`M${x} ${y - 16}Q${x + 11} ${y + 2} ${x} ${y + 8}Q${x - 11} ${y + 2} ${x} ${y - 16}Z`, sky.dark);
/** One sees only where he drips. */
export const drops = picture(
  [
    [-62, -60],
    [64, -50],
    [-52, -126],
    [56, -136],
    [-24, -190],
    [30, -184],
    [4, -214],
    [-78, 8],
    [80, 14],
  ]
    .map(([x = 0, y = 0]) => drip(x, y))
    .join(''),
);
/** Nothing but a knot at the end of his sleeve. */
export const knot = picture(
  path('M-20 -20Q0 -34 20 -20Q30 6 14 20Q-2 28 -16 20Q-30 4 -20 -20Z', white.light) +
    line('M-14 -8Q2 2 16 -10M-10 8Q2 14 12 6', white.deep, 4) +
    path('M10 14L34 30L14 36Z', white.dark),
);
/** It holds him up by the shoulders; seen from the ground. */
export const rack = picture(
  line('M-112 0V-560', teal.dark, 17) +
    line('M-115 0V-560', teal.base, 8) +
    line('M-124 -546H128', teal.dark, 17) +
    line('M-122 -549H126', teal.base, 8) +
    line('M20 -546Q30 -500 8 -470V-300', grey.dark, 9) +
    line('M-104 -232Q0 -340 112 -232', walnut.base, 17),
);
/**
 * Three overlapping circles without an outline make one cloud. It appears for a moment once the
 * dinosaur has all of his five things.
 */
export const roar = picture(
  dot(-20, 0, 26, white.light) + dot(14, -8, 32, white.light) + dot(42, 4, 20, white.light) + write(10, 0, '嗷', { size: 40, fill: orange.dark }),
);
