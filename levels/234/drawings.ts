/*
 * Draws the pictures for level 234 by joining strings of SVG. Small helpers return fragments, and
 * the exported constants wrap the joined result with picture or flat. Pieces are painted in the
 * order they are joined, so a later one covers an earlier one, and reordering a sum changes what
 * is seen. As y grows downward, things that stand on the ground are drawn from y = 0 into negative
 * values.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { blue, sky, white, wood, walnut, cream, sand, red, yellow, ink, pink, orange, coral, lime, violet, grey } = TONES;

/**
 * Here y is the top of the board; the darker front edge begins 40 below it.
 */
const shelf = (y: number): Svg => box(-380, y, 760, 40, wood.base) + box(-380, y + 40, 760, 16, walnut.base);
/**
 * Raises the prop by half its size so that it stands on the given y: a toy of 130 on the shelf at
 * -470 is placed at -535.
 */
const toy = (x: number, y: number, name: Parameters<typeof prop>[0], size: number): Svg => at(x, y - size / 2, prop(name, size));
/** A toy shop in the evening. */
export const shop = flat(
  `<radialGradient id="lamp" cx=".5" cy=".42" r=".7"><stop stop-color="${yellow.light}"/><stop offset=".5" stop-color="${orange.base}"/><stop offset="1" stop-color="${walnut.dark}"/></radialGradient>` +
    box(-380, -900, 760, 1800, 'url(#lamp)') +
    shelf(-470) +
    toy(-280, -470, 'teddy-bear', 130) +
    toy(280, -470, 'nesting-dolls', 130),
);
/** Whoever stands behind it is seen from the shoulders up. */
export const counter = flat(
  box(-380, 356, 760, 600, walnut.base) +
    times(7, (i) => line(`M${-340 + i * 112} 380V900`, walnut.dark, 4)) +
    shelf(300) +
    toy(-300, 300, 'locomotive', 110) +
    toy(302, 300, 'kite', 110),
);

/**
 * Radius shared by the glass and the outline in shine, so that the two stay matched. The snow
 * hills reach out to 340 at the sides, which is why globe clips them to a circle of R - 8 = 322.
 */
const R = 330;
/** The air in it: one sees through, as far as the face outside. */
export const globe = flat(
  `<radialGradient id="glass" cx=".42" cy=".34" r=".75"><stop stop-color="${sky.light}" stop-opacity=".28"/><stop offset=".7" stop-color="${blue.base}" stop-opacity=".62"/><stop offset="1" stop-color="${blue.deep}" stop-opacity=".92"/></radialGradient>` +
    dot(0, 0, R, 'url(#glass)') +
    `<clipPath id="ball">${dot(0, 0, R - 8, white.light)}</clipPath><g clip-path="url(#ball)">` +
    path('M-340 6Q-200 -30 -60 -4Q90 26 340 -16V340H-340Z', sky.light) +
    path('M-340 86Q-120 50 40 86Q180 112 340 72V340H-340Z', white.light) +
    oval(30, 196, 190, 44, sky.base, 'opacity=".5"') +
    '</g>',
);
/**
 * Kept apart from globe so that it can lie over whatever is inside; the ring has no fill and
 * leaves the view open.
 */
export const shine = flat(
  `${line('M-262 -150Q-210 -262 -92 -300', white.light, 22, 'opacity=".75"') + line('M-286 -80Q-282 -100 -276 -116', white.light, 20, 'opacity=".75"')}<circle r="${R}" fill="none" stroke="${white.light}" stroke-opacity=".55" stroke-width="7"/>`,
);
/**
 * The lowest band begins with the same curve that closes the red body, so no gap shows between
 * them.
 */
export const foot = picture(
  path('M-190 -34Q0 34 190 -34L236 62Q0 104 -236 62Z', red.dark) +
    path('M-190 -34Q0 34 190 -34L202 -8Q0 58 -202 -8Z', yellow.dark) +
    path('M-236 62Q0 104 236 62V84Q0 128 -236 84Z', red.deep),
);
/**
 * Both sides of the tag use this label and the same string, so they keep one outline when one is
 * swapped for the other.
 */
const label = box(-104, -46, 208, 92, cream.light, 14) + dot(-84, 0, 9, walnut.base);
export const tag = picture(line('M-84 -4Q-110 -60 -60 -86', wood.dark, 5) + label);
export const tagBack = picture(
  line('M-84 -4Q-110 -60 -60 -86', wood.dark, 5) +
    label +
    write(-6, 0, '非卖品', { size: 41, fill: red.base }) +
    at(78, 0, path('M0 20Q-30 -4 -16 -18Q-4 -24 0 -10Q4 -24 16 -18Q30 -4 0 20Z', red.base)),
);
export const finger = picture(
  box(-38, -20, 76, 260, '#ffd3ae', 38) + path('M-24 6Q0 -22 24 6Q22 30 0 30Q-22 30 -24 6Z', pink.light) + box(-52, 190, 104, 90, orange.base, 20),
);
/**
 * The torn edge is 13 teeth, 20 wide and 41.5 apart: the first begins at -270, the last at 228,
 * within the strip's right end at 270.
 */
export const strip = picture(box(-270, -28, 540, 56, cream.light, 6) + times(13, (i) => path(`M${-270 + i * 41.5} 28l10 8l10 -8Z`, cream.light)));
export const breath = flat(oval(0, 0, 62, 46, white.light, 'opacity=".5"') + oval(0, 0, 40, 28, white.light, 'opacity=".5"'));

export const palace = picture(
  at(0, -92, prop('castle', 190)) +
    path('M-26 0L-12 -44H12L26 0Z', red.base) +
    pair(box(38, -62, 14, 62, yellow.light, 4)) +
    at(0, -46, prop('mouse-face', 44)),
);
/**
 * Takes the y of its floor and builds 66 upward, so storeys stack in steps of -66.
 */
const storey = (y: number): Svg =>
  box(-58, y - 66, 116, 66, cream.light) + box(-42, y - 52, 32, 34, yellow.base, 4) + box(12, y - 52, 32, 34, yellow.base, 4);
/**
 * Three storeys reach up to -198. The roof starts at -196 and is painted later, so the small
 * overlap hides the joint.
 */
export const tallHouse = picture(
  storey(0) +
    storey(-66) +
    storey(-132) +
    path('M-76 -196L0 -258L76 -196Z', red.base) +
    at(60, -250, dot(0, 0, 34, lime.dark) + dot(-20, 14, 24, lime.base)) +
    line('M58 -220V-170', walnut.base, 10) +
    box(-14, -40, 28, 40, walnut.dark, 4),
);
export const smallHouse = picture(
  storey(0) + path('M-76 -62L0 -116L76 -62Z', red.base) + box(-14, -38, 28, 38, walnut.dark, 4) + dot(0, -82, 15, white.light),
);
export const mat = picture(path('M-62 0L-46 -26H62L46 0Z', sand.dark) + times(6, (i) => line(`M${-44 + i * 18} -4l14 -18`, sand.deep, 3)));
export const bed = picture(
  // Without a curtain behind it the pillow would be snow.
  box(-62, -104, 124, 70, pink.base) +
    pair(box(58, -112, 9, 112, yellow.dark)) +
    box(-66, -44, 132, 34, violet.base, 8) +
    path('M-14 -44H4Q-4 -26 4 -10H-14Z', white.dark) +
    box(-60, -64, 52, 27, white.light, 11) +
    path('M-74 -112H74L66 -88Q50 -74 33 -88Q16 -74 0 -88Q-16 -74 -33 -88Q-50 -74 -66 -88Z', red.base) +
    box(-70, -14, 140, 14, walnut.base),
);
/**
 * The tub is painted after the face and covers its lower part, so the sow seems to sit inside. The
 * foam comes last and alternates between -54 and -62 to look uneven.
 */
export const sowBath = picture(
  at(0, -78, prop('pig-face', 92)) +
    at(-20, -86, dot(0, 0, 13, lime.light) + dot(0, 0, 8, lime.base)) +
    at(20, -86, dot(0, 0, 13, lime.light) + dot(0, 0, 8, lime.base)) +
    path('M-40 -112Q-36 -150 0 -150Q36 -150 40 -112Z', sky.base) +
    path('M-78 -50H78L62 -4Q0 8 -62 -4Z', white.dark) +
    oval(0, -50, 78, 15, white.light) +
    times(6, (i) => dot(-56 + i * 22, -54 - (i % 2) * 8, 11, white.light)),
);
/**
 * The heart has the colour of the gaps between the boards, so it looks cut through. Colours are
 * parameters because the plain and the golden hut share this shape.
 */
const hut = (boards: string, gap: string, roof: string): Svg =>
  box(-36, -96, 72, 96, boards, 4) +
  times(4, (i) => line(`M${-22 + i * 15} -92V-4`, gap, 3)) +
  path('M-46 -92L0 -126L46 -92Z', roof) +
  at(0, -64, path('M0 12Q-18 -2 -9 -11Q-2 -14 0 -6Q2 -14 9 -11Q18 -2 0 12Z', gap));
/**
 * The last argument tilts the whole hut by 5 degrees; the golden one stands straight.
 */
export const outhouse = picture(at(0, 0, hut(wood.base, walnut.dark, walnut.base), 1, -5));
/**
 * The two sparkles come from an array, and join('') is needed because adding the array itself to a
 * string would put a comma between them.
 */
export const goldenOuthouse = picture(
  hut(yellow.base, yellow.deep, yellow.dark) +
    [-52, 50].map((x) => at(x, -96, path('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', white.light))).join('') +
    path('M-30 0L-44 22H44L30 0Z', red.base) +
    at(56, -22, prop('mouse-face', 42)) +
    at(56, -46, prop('top-hat', 30)),
);
export const warm = picture(
  oval(0, -2, 80, 17, orange.light) +
    oval(0, -3, 60, 11, yellow.light) +
    at(-34, -64, prop('palm-tree', 116)) +
    at(34, -42, prop('snowman-without-snow', 80)) +
    path('M18 -24H50L46 -10H38L34 -17L30 -10H22Z', red.base),
);
/**
 * The head with its hat points towards positive x, since Cockroach_234 takes angle 0 as running to
 * the right. A picture facing another way would seem to run sideways.
 */
export const roach = picture(at(0, 0, prop('cockroach', 76), 1, 90) + at(44, 0, prop('top-hat', 44), 1, 180));
export const richRoach = picture(
  at(0, 0, prop('cockroach', 76), 1, 90) +
    at(34, 0, prop('top-hat', 48), 1, 90) +
    at(-8, 38, prop('luggage', 40), 1, 90) +
    box(16, -16, 9, 32, ink.deep, 4),
);
/** What 老钱 has saved for a house of their own. It says so: beside the tag, a bare number would be one more price. */
lettering('0189.');
/**
 * The sum is part of the drawing, so each amount needs a picture of its own. The two below use
 * just the characters given to lettering above.
 */
const book = (sum: string): Svg =>
  box(-42, -28, 84, 82, coral.dark, 6) +
  box(-42, -28, 84, 36, red.dark, 6) +
  write(0, -10, '存款', { size: 28, fill: white.light }) +
  box(-36, 10, 72, 38, cream.light, 3) +
  write(0, 29, sum, { size: 31, fill: red.dark });
export const saved = picture(book('9.8'));
export const enough = picture(book('10.8'));
export const cork = picture(box(-16, -26, 32, 40, wood.base, 7) + line('M-16 -14h32', wood.dark, 3));
export const sleepy = picture(at(0, 0, prop('zzz', 46)));
export const begs = picture(path('M-22 -8H22Q20 16 0 16Q-20 16 -22 -8Z', blue.base) + oval(0, -8, 22, 7, grey.deep));
/**
 * The trail of two small dots goes to the side opposite to the sign: time passes -1 and gets them
 * at x = 44 and 34, money passes 1 and gets them at -44 and -34. Seven dots in steps of 0.9
 * radians end at 5.4, short of a full turn of about 6.28, and form the cloudy rim; the dot of 42
 * fills the middle.
 */
const thought = (of: Svg, side: 1 | -1): Svg =>
  dot(side * -44, 66, 8, white.light) +
  dot(side * -34, 50, 13, white.light) +
  times(7, (i) => dot(Math.cos(i * 0.9) * 38, Math.sin(i * 0.9) * 30, 28, white.light)) +
  dot(0, 0, 42, white.light) +
  of;
export const wishes = {
  time: flat(thought(prop('alarm-clock', 84), -1)),
  money: flat(thought(prop('coin', 78), 1)),
} as const;
/** Under a shoe; (0, 0) is the ankle. */
export const skate = picture(
  box(-20, -12, 30, 12, red.base, 5) + line('M-8 20V32M24 20V32', grey.dark, 6) + line('M-22 34H36Q44 34 44 26', grey.base, 8),
);
