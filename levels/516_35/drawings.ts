/** A larder in which a mouse teaches cats. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow } from 'art/svg';
import { write } from 'art/text';

const { white, cream, wood, walnut, sand, red, coral, grey, pink, ink, violet, blue, yellow } = TONES;

const plate = (name: Svg): Svg =>
  shadow(150) +
  box(-66, -54, 12, 56, walnut.dark, 4) +
  box(54, -54, 12, 56, walnut.dark, 4) +
  box(-70, -84, 140, 72, walnut.base, 6) +
  path('M-76 -104H76L84 -84H-84Z', wood.light) +
  box(-84, -86, 168, 11, wood.base, 4) +
  // Whole, down to the last stroke: one stroke is what all is about.
  box(-62, -71, 124, 54, white.light, 7) +
  name;
const style = { size: 45, fill: ink.deep };
export const desks = [
  write(0, -44, '大咪', style),
  write(0, -44, '帅帅', style),
  write(0, -44, '元宝', style),
  write(0, -44, '年糕', style),
  write(0, -44, '忙忙', style),
  write(0, -44, '馋馋', style),
].map((name) => picture(plate(name)));

/** Eight rows fit on it, below a heading. */
export const sheet = picture(
  box(-164, -262, 328, 530, sand.dark, 12) +
    box(-164, -268, 328, 530, cream.light, 12) +
    box(-164, -268, 328, 52, red.base, 12) +
    write(0, -242, '点名册', { size: 36, fill: cream.light }) +
    Array.from({ length: 7 }, (_, i) => line(`M-146 ${-146 + i * 58}H146`, sand.base, 2.5)).join(''),
);
export const tickBox = picture(box(-21, -21, 42, 42, grey.base, 7) + box(-17, -17, 34, 34, white.light, 5));
export const tick = picture(line('M-17 0L-4 15L22 -20', red.base, 9));

/** It comes from below the picture, beside the boxes. */
export const arm = picture(line('M24 44Q62 84 66 170V980', grey.base, 34));
/** The chalk's tip is the middle. */
export const paw = picture(
  at(0, 0, line('M0 0L20 36', red.base, 11) + line('M0 0L4 8', red.light, 9)) +
    dot(26, 44, 23, grey.base) +
    dot(10, 40, 10, grey.light) +
    dot(16, 54, 10, grey.light) +
    dot(34, 28, 10, grey.light),
);
export const start = picture(box(-74, -31, 148, 62, violet.deep, 31) + write(0, 0, '点个名', { size: 36, fill: cream.light }));
export const slide = picture(box(-116, -29, 232, 58, violet.deep, 29) + write(0, 0, '错字往左划', { size: 34, fill: cream.light }));

export const board = picture(glow(write(0, 0, '第一课 老鼠不好吃', { size: 38, fill: cream.light })));
export const boardLater = picture(glow(write(0, 0, '明天，全体到齐！', { size: 40, fill: yellow.light })));

/** Round ears before the pigtails, and a tail. */
const ear = (x: number): Svg => dot(x, -112, 34, grey.dark) + dot(x, -110, 29, grey.base) + dot(x, -107, 19, pink.base);
export const mouse = [
  { bone: 'head' as const, art: ear(-44) + ear(44), isHigh: true },
  { bone: 'skirt' as const, art: line('M20 20C70 30 60 -30 96 -34C120 -36 116 -10 100 -14', pink.dark, 8) },
];

/** Strings with what mice dream of. */
const sausage = (x: number, y: number, turn = 0): Svg => at(x, y, box(-27, -11, 54, 22, red.dark, 11) + box(-22, -8, 38, 7, coral.light, 3), 1, turn);
export const sausages = picture([-108, -54, 0, 54, 108].map((x, i) => sausage(x, i % 2 ? 4 : -2, i % 2 ? 8 : -8)).join(''));
export const strings = picture(line('M0 -90V-8', sand.dark, 4) + sausage(0, 4, 80) + sausage(-4, 58, 96) + sausage(2, 112, 84));
export const beam = picture(box(-420, -16, 840, 34, walnut.dark, 4) + box(-420, -16, 840, 9, wood.base, 4));
export const sunbeam = picture(glow(path('M-120 -700L40 -700L420 640L-60 640Z', yellow.light, 'opacity=".16"')));

/** The fish bone on a sleeper's nose, and the mug in which one can flow. */
export const fishbone = {
  bone: 'face' as const,
  art: at(0, -34, line('M-24 0H20M-10 -9V9M0 -9V9M10 -7V7', white.light, 5) + path('M20 0L34 -10V10Z', white.light) + dot(-28, 0, 8, white.light)),
  isHigh: true,
};
export const tub = picture(
  path('M-84 -78H84C82 -34 52 0 0 0C-52 0 -82 -34 -84 -78Z', blue.base) +
    path('M-84 -78H84L82 -60H-82Z', white.light) +
    oval(0, -26, 30, 14, white.light),
);
export const tailUp = picture(line('M0 0C10 -40 -26 -50 -10 -92', TONES.orange.base, 17) + dot(-10, -94, 9, cream.light));

/** Of a cat that has turned its back on the lesson. */
export const earsBehind = picture(pair(path('M15 -120L45 -166L60 -96Q38 -110 15 -120Z', TONES.orange.dark)));
/** As large as a telephone receiver, which it is to her. */
export const receiver: Held = { art: at(16, 16, prop('banana', 32)), size: 112, grip: [17, 17], turn: -20 };
/** No needle, but syrup, which is worse. */
export const syrup: Held = {
  art:
    line('M16 31V16', white.dark, 3.4) +
    oval(16, 9, 10.5, 8.5, white.dark) +
    oval(16, 8.4, 9, 7, TONES.green.dark) +
    oval(15, 7.4, 7, 5, TONES.green.base) +
    path('M22 12q3 7 0 9.5q-3.4 -2 0 -9.5Z', TONES.green.base),
  size: 116,
  grip: [16, 26],
};
