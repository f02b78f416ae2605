/** Desks for children of eight, and a door. */

import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, line, path, type Svg, shadow } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, sand, cream, wood, teal, red, yellow, violet, ink, orange, coral, sky, pink, grey } = TONES;

/** What the sign on each desk says, 1 to 10. */
const SIGNS = ['惊吓区', '透明区', '算账区', '休息区', '讲话区', '口水区', '无人区', '风景区', '交流区', '学霸区'];
// Each character of `SIGNS` once; 区 stands only at the end, though all ten signs finish with it.
// The signs reach `write` through a variable, unlike the other captions here, so keep this list in
// step when a sign changes.
lettering('惊吓透明算账休息讲话口水无人风景交流学霸区');

/**
 * The parts are joined in painting order, later ones covering earlier ones: legs, front, plate,
 * sign, then the top and its edge. Here y grows downwards and the feet end near 0, so a desk
 * stands on its origin.
 */
const desk = (sign: string, c: typeof teal, plate: string, top: typeof wood): Svg =>
  shadow(150) +
  box(-66, -54, 12, 56, c.dark, 4) +
  box(54, -54, 12, 56, c.dark, 4) +
  box(-70, -84, 140, 56, c.base, 6) +
  box(-54, -76, 108, 40, plate, 7) +
  write(0, -55, sign, { size: 31, fill: violet.deep }) +
  path('M-76 -104H76L84 -84H-84Z', top.light) +
  box(-84, -86, 168, 11, top.base, 4);
/**
 * Index 0 is desk 1, so the order has to match `DESKS`: `desks[3]` reads 休息区 and belongs to desk
 * 4, where `xiuxiqu` fits. Both pictures share one shape and differ only in colour, so nothing
 * jumps when one replaces the other.
 */
export const desks = SIGNS.map((sign) => ({
  plain: picture(desk(sign, teal, cream.light, wood)),
  complete: picture(desk(sign, orange, yellow.light, yellow)),
}));

/**
 * The rim of the hole: sixteen points, 22.5 degrees apart, on radii of 31 and 24 in turn. Point 0
 * is `0.0 -31.0`, straight up, and point 1 is `9.2 -22.2`. The result lacks the leading `M` and
 * the closing `Z`, which `pane` adds.
 */
const jags = Array.from({ length: 16 }, (_, i) => {
  const [r, a] = [i % 2 ? 24 : 31, (i * Math.PI) / 8];
  return `${(Math.sin(a) * r).toFixed(1)} ${(-Math.cos(a) * r).toFixed(1)}`;
}).join('L');
/**
 * The white sliver shares the left edge of the blue triangle but ends at 4 instead of 12, so it
 * covers only part of it as a gleam.
 */
const shard = (x: number, turn: number): Svg => at(x, 2, path('M-11 6L2 -14L12 6Z', sky.light) + path('M-11 6L2 -14L4 6Z', white.light), 1, turn);
/** A ball has gone through it: the glass lies before it. */
export const pane = picture(
  box(-50, -100, 100, 100, wood.base, 7) +
    box(-41, -91, 82, 82, sky.base) +
    at(0, -50, path(`M${jags}Z`, ink.deep, `stroke="${white.light}" stroke-width="4" stroke-linejoin="round"`)) +
    line('M-20 -70L-38 -88M22 -68L38 -88M-22 -34L-38 -14M22 -34L38 -14M30 -52L40 -56M-30 -48L-40 -44', white.light, 3.4) +
    box(-56, -6, 112, 9, wood.dark, 4) +
    shard(-34, -20) +
    shard(-6, 14) +
    shard(26, 40),
);
/** Whoever holds it looks to the left, and what he holds with him. */
const turned = (y: number, words: Svg): Svg => at(0, y, words, [-1, 1]);
/** Below, a fist hides it. */
export const seeds = picture(
  [-22, -6, 10, 24]
    .map((x, i) => at(x, -48, path('M0 -13Q10 3 0 13Q-10 3 0 -13Z', ink.dark) + line('M0 -8V6', white.light, 2), 1, i * 24 - 34))
    .join('') +
    path('M-38 50L-42 -38H42L38 50Z', red.base) +
    box(-42, -42, 84, 10, red.dark, 4) +
    box(-36, -26, 72, 36, cream.light, 6) +
    turned(-8, write(0, 0, '瓜子', { size: 34, fill: red.dark })),
);
/**
 * Only the caption goes through `turned`; strap, card and stripes are symmetrical about x = 0 and
 * look the same mirrored.
 */
export const pass = picture(
  line('M-26 -42Q0 -92 26 -42', red.base, 6) +
    box(-42, -44, 84, 96, white.base, 8) +
    box(-42, -44, 84, 40, sky.dark, 8) +
    turned(-23, write(0, 0, '工牌', { size: 35, fill: white.light })) +
    line('M-28 10H28M-28 24H28', grey.base, 6),
);
/**
 * All threads start at (0, 0), so the web stays fixed to its corner however it is scaled.
 */
export const web = picture(line('M0 0L40 6M0 0L34 26M0 0L10 40M20 3Q20 12 17 13T5 20M33 5Q32 18 28 21T8 33', white.light, 2.6));
export const board = picture(
  glow(write(-92, 0, '家长会', { size: 56, fill: cream.light }) + write(92, 2, '请坐好', { size: 46, fill: yellow.light })),
);
/**
 * Like the petal it is drawn around (0, 0), so it spins about its own middle.
 */
export const shells = picture(path('M0 -9Q7 2 0 9Q-7 2 0 -9Z', ink.base));
export const petal = picture(path('M0 -12Q12 -2 0 12Q-12 -2 0 -12Z', pink.base));
/**
 * The radius is half the height of 62, which makes the ends fully round.
 */
export const hint = picture(box(-206, -31, 412, 62, violet.deep, 31) + write(0, 0, '拖动家长到自己的座位', { size: 33, fill: cream.light }));
/** Seen from outside: the lit room is framed by a dark wall. (0, 0) is the middle of the screen. */
export const doorway = picture(
  path('M-440 -1000H440V1000H-440ZM-318 -470V-10H318V-470Z', mix(violet.dark, coral.dark, 0.35), 'fill-rule="evenodd"') +
    path('M-340 -492H340V12H-340ZM-318 -470V-10H318V-470Z', wood.base, 'fill-rule="evenodd"') +
    box(-352, -16, 704, 30, wood.light, 6) +
    box(-440, 330, 880, 700, mix(violet.dark, sand.dark, 0.4)) +
    box(-150, -592, 300, 76, red.base, 12) +
    write(0, -554, '放学接家长', { size: 46, fill: cream.light }),
);
