/** The South Pole as the tickets promise it: all of it is blue, white and plaster. */

import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, sky, blue, green, ink, orange, red, yellow, pink, walnut, mint } = TONES;

/** Its own weight pulls each ball a little flat. */
export const BALLS = [
  [-52, 74, 60],
  [-146, 58, 47],
  [-220, 43, 36],
] as const;
/**
 * Up is minus here, as in any SVG, and what stands has its foot at 0. The arms come first so that
 * the middle ball, 58 to each side, hides where they start at 50. The balls overlap from the
 * ground up: the lowest reaches -112, the next begins at -99. Face, scarf and hat have fixed
 * places and don't follow if BALLS changes.
 */
export const snowman = picture(
  shadow(150) +
    line('M-50 -150L-100 -188M-88 -180l-4 -20M50 -150L102 -176', walnut.base, 9) +
    BALLS.map(([y, w, h]) => oval(0, y, w, h, sky.light) + oval(-8, y - 6, w * 0.84, h * 0.8, white.light)).join('') +
    pair(dot(14, -228, 5.5, ink.deep)) +
    path('M-2 -220L38 -212L0 -208Z', orange.base) +
    line('M-14 -200q14 8 28 0', ink.deep, 4) +
    box(-46, -186, 92, 20, red.base, 10) +
    path('M20 -174L48 -170L44 -122L18 -126Z', red.dark) +
    [-146, -118].map((y) => dot(0, y, 6, ink.base)).join('') +
    path('M-34 -250H34L26 -292H-26Z', blue.base) +
    box(-42, -258, 84, 14, blue.dark, 7),
);
/**
 * The `t` repeats the bend mirrored, so each strand is an S of 72.
 */
export const steam = picture([-34, 0, 34].map((x) => line(`M${x} 0q-14 -18 0 -36t0 -36`, white.light, 9, 'opacity=".85"')).join(''));

/**
 * The lighter facets reuse corners of the outline, such as the peak at -30, -268; a corner moved
 * in one path has to move in the others. The hall's area for it reaches 288 above the foot, just
 * past that peak.
 */
export const iceberg = picture(
  path('M-176 0L-138 -124L-96 -104L-30 -268L34 -196L76 -222L172 0Z', sky.base) +
    path('M-30 -268L34 -196L18 -96L60 0H-118L-138 -124L-96 -104Z', sky.light) +
    path('M-30 -268L-6 -150L-50 -74L-96 -104Z', white.light) +
    path('M76 -222L98 -110L60 0H172Z', sky.dark, 'opacity=".6"') +
    line('M18 -96L-40 -40M98 -110L130 -40', white.light, 5),
);
/** It flutters, as at every air outlet. */
export const ribbon = picture(
  [-12, 0, 12].map((x, i) => line(`M${x} 0q26 ${10 + i * 8} 50 0t46 ${4 - i * 8}`, [red, pink, yellow][i]?.base ?? '', 7)).join(''),
);

const dome = 'M-150 0V-50Q-146 -186 0 -190Q146 -186 150 -50V0Z';
/**
 * The rows shorten by the square of their index, to 146, 132 and 90 on each side, and so stay
 * inside the curve of the dome.
 */
const blocks = [-56, -106, -152].map((y, i) => line(`M${-146 + i * i * 14} ${y}H${146 - i * i * 14}`, sky.base, 5)).join('');
/**
 * The chimney goes first and the dome hides its foot; the door goes last and cuts the rows. The
 * upright joints take turns: even ones fill -106 to -152, odd ones -56 to -102, so they don't line
 * up from row to row.
 */
export const igloo = picture(
  shadow(300) +
    box(62, -232, 46, 80, sky.base, 8) +
    box(56, -240, 58, 18, white.light, 8) +
    path(dome, sky.light) +
    path('M-138 -20V-50Q-134 -174 -10 -180Q-90 -150 -96 -20Z', white.light) +
    blocks +
    times(6, (i) => line(`M${-118 + i * 47} ${i % 2 ? -56 : -106}v-46`, sky.base, 5)) +
    path('M-72 0V-60Q-70 -118 0 -120Q70 -118 72 -60V0Z', sky.base) +
    path('M-54 0V-56Q-52 -100 0 -102Q52 -100 54 -56V0Z', blue.deep),
);

/**
 * Its origin is its middle, so the hall needs no offset for its fake. The water is smaller than
 * the rim and sits 6 lower: both end at 44 below, but 12 of the rim shows at the far side, which
 * gives the hole its depth.
 */
export const iceHole = picture(
  path('M-128 0Q-120 -50 -60 -48L-20 -62L40 -54Q124 -50 130 -6Q124 50 50 54L-30 60Q-122 54 -128 0Z', white.light) +
    oval(0, 0, 106, 44, sky.dark) +
    oval(0, 6, 100, 38, blue.deep) +
    line('M-130 8L-160 20M126 -20L158 -34', sky.base, 6),
);
/** Whose bubbles are red? */
export const redBubbles = picture(
  [
    [-46, 4, 12],
    [-14, 16, 8],
    [22, -4, 14],
    [54, 12, 9],
    [2, -14, 7],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, red.base) + dot(x - r * 0.3, y - r * 0.3, r * 0.35, red.light))
    .join(''),
);
/** The float is a fish ball. */
export const rod = picture(
  line('M-104 70L70 -112', walnut.dark, 10) + line('M70 -112L76 2', white.light, 3) + dot(76, 10, 15, white.light) + dot(72, 5, 5, white.base),
);

export const curlyTail = picture(line('M0 0q20 -26 28 -4t-18 6 16 -30', pink.base, 10));

const curtain = (tone: string, d: string): Svg => path(d, tone, 'opacity=".75"');
export const aurora = picture(
  curtain(mint.base, 'M-190 -60Q-130 -100 -70 -62T40 -66L36 62Q-10 30 -70 66T-186 60Z') +
    curtain(pink.base, 'M10 -62Q70 -96 120 -60T196 -66L190 58Q150 84 100 50T16 62Z') +
    times(11, (i) => line(`M${-176 + i * 35} ${-56 + (i % 3) * 8}v${80 + (i % 2) * 20}`, white.light, 7, 'opacity=".35"')),
);
export const pegs = picture(
  [-168, -86, -6, 34, 104, 176].map((x) => box(x - 6, -76, 12, 32, orange.base, 5) + box(x - 6, -76, 12, 9, orange.light, 4)).join(''),
);

export const cloud = picture(
  [-70, -24, 30, 76].map((x, i) => dot(x, i % 2 ? -12 : 0, [34, 46, 50, 32][i] ?? 0, white.light)).join('') + box(-100, -6, 204, 38, white.light, 19),
);
/**
 * Each stroke runs through the middle, so three of them, turned by 0, 60 and 120, make six arms.
 */
export const flake = picture(times(3, (i) => at(0, 0, line('M-13 0H13', white.light, 6), 1, i * 60)));

/**
 * The number stands 36 right of the middle to leave room for the minus, a picture of its own
 * because it has to go away alone. The hall puts that at -78, 172 from the board's foot, level
 * with the writing.
 */
export const board = picture(
  shadow(90) +
    box(-8, -120, 16, 122, sky.dark, 6) +
    box(-124, -232, 248, 124, sky.dark, 20) +
    box(-114, -224, 228, 106, white.light, 14) +
    write(36, -172, '40°C', { size: 60, fill: blue.dark }),
);
/**
 * Four legs, at -18, -6, 6 and 18, hang from the bar and give it away.
 */
export const minus = picture(box(-27, -7, 54, 14, blue.dark, 7) + times(4, (i) => line(`M${-18 + i * 12} 7v9`, blue.dark, 5)));

/** The whole truth needs a wider sign. */
const sign = (more: Svg): Svg =>
  box(-156, -92, 312, 184, blue.dark, 22) +
  box(-146, -84, 292, 166, blue.base, 16) +
  write(-30, -26, '南极', { size: 104, fill: white.light }) +
  more;
export const poleSign = picture(line('M-100 -84V-150M100 -84V-150', sky.dark, 10) + sign(''));
export const roadSign = picture(line('M-100 -84V-150M100 -84V-150', sky.dark, 10) + sign(write(84, 54, '路8号', { size: 42, fill: yellow.light })));
export const newsSign = picture(
  box(-190, -74, 380, 148, white.light, 24) + box(-180, -64, 360, 128, blue.base, 18) + write(0, 0, '南极路8号', { size: 74, fill: white.light }),
);
/**
 * Lies 92 right of the sign's middle and 56 below it in the hall, almost on the point where
 * roadSign has its extra words; made smaller, it may let them show.
 */
export const snowHeap = picture(path('M-74 30Q-78 -6 -44 -8Q-30 -42 6 -30Q44 -46 54 -10Q82 -4 76 30Z', white.light) + oval(-6, 20, 50, 9, sky.light));

/**
 * Grows from 0, 0 to the right and is turned about that point, so the five leaves of palmLeaves
 * meet under its brown dot. With angles of 20 to 150 they hang down.
 */
const frond = (turn: number, long: number): Svg =>
  at(
    0,
    0,
    path(`M0 0Q${long * 0.5} -34 ${long} 20Q${long * 0.5} 16 0 0Z`, green.base) + line(`M6 0Q${long * 0.5} -16 ${long - 8} 16`, green.dark, 4),
    1,
    turn,
  );
/** What the painter of the hall has overlooked. */
export const palmLeaves = picture([20, 50, 84, 118, 150].map((turn, i) => frond(turn, 150 + (i % 2) * 40)).join('') + dot(0, 0, 17, walnut.base));

export const exit = picture(
  box(-66, -216, 132, 216, sky.dark, 12) +
    box(-54, -204, 108, 204, sky.light, 8) +
    dot(36, -98, 9, blue.dark) +
    box(-60, -262, 120, 42, green.base, 10) +
    write(0, -241, '出口', { size: 34, fill: white.light }),
);
export const iceSofa = picture(
  path('M-150 0L-142 -190L-118 -210H122L146 -186L150 0Z', sky.base) +
    path('M-118 -210H122L100 -184H-96Z', white.light) +
    path('M-142 -190L-118 -210L-96 -184V0H-150Z', sky.light) +
    line('M-40 -130l26 -30M-26 -110l40 -46M60 -60l26 -30', white.light, 7),
);
export const sweat = picture(pair(path('M44 -6q-13 20 0 26 13 -6 0 -26Z', sky.dark) + dot(41, 12, 3, white.light)));
/** He is going to vanish in the fog. */
export const smokeBomb = picture(
  line('M14 -44Q22 -74 46 -70', walnut.base, 7) +
    dot(48, -71, 10, yellow.base) +
    dot(48, -71, 5, red.base) +
    dot(0, 0, 50, sky.light) +
    dot(-8, -8, 40, white.light),
);
