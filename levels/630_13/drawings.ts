/** Desks for children of eight, and a door. */

import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, shadow } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, sand, cream, wood, teal, red, yellow, violet, ink, orange, coral, sky, pink } = TONES;

/** What the sign on each desk says, 1 to 10. */
const SIGNS = ['惊吓区', '透明区', '算账区', '休息区', '讲话区', '口水区', '无人区', '风景区', '交流区', '学霸区'];
lettering('惊吓透明算账休息讲话口水无人风景交流学霸区');

const desk = (sign: string, c: typeof teal, plate: string, top: typeof wood): Svg =>
  shadow(150) +
  box(-66, -54, 12, 56, c.dark, 4) +
  box(54, -54, 12, 56, c.dark, 4) +
  box(-70, -84, 140, 56, c.base, 6) +
  box(-54, -76, 108, 40, plate, 7) +
  write(0, -55, sign, { size: 31, fill: violet.deep }) +
  path('M-76 -104H76L84 -84H-84Z', top.light) +
  box(-84, -86, 168, 11, top.base, 4);
export const desks = SIGNS.map((sign) => ({
  plain: picture(desk(sign, teal, cream.light, wood)),
  complete: picture(desk(sign, orange, yellow.light, yellow)),
}));

/** What is missing has the shape of a ball. */
export const pane = picture(
  box(-46, -92, 92, 92, wood.base, 7) +
    box(-37, -83, 74, 74, sky.base) +
    dot(0, -46, 23, ink.deep) +
    line('M-16 -62L-34 -78M18 -60L34 -76M-20 -34L-36 -14M20 -32L35 -14M24 -46H37M-24 -46H-37', white.light, 4) +
    box(-52, -6, 104, 9, wood.dark, 4),
);
export const seeds = picture(
  path('M-34 40L-38 -34L-30 -42H30L38 -34L34 40Z', red.base) +
    box(-38, -42, 76, 12, red.dark, 4) +
    oval(0, 4, 26, 24, cream.light) +
    [
      [-8, 0],
      [8, 6],
      [0, -10],
    ]
      .map(([x = 0, y = 0], i) => at(x, y, path('M0 -9Q7 2 0 9Q-7 2 0 -9Z', ink.dark), 1, i * 50 - 40))
      .join(''),
);
export const web = picture(line('M0 0L40 6M0 0L34 26M0 0L10 40M20 3Q20 12 17 13T5 20M33 5Q32 18 28 21T8 33', white.light, 2.6));
export const board = picture(
  glow(write(-92, 0, '家长会', { size: 56, fill: cream.light }) + write(92, 2, '请坐好', { size: 46, fill: yellow.light })),
);
export const shells = picture(path('M0 -9Q7 2 0 9Q-7 2 0 -9Z', ink.base));
export const petal = picture(path('M0 -12Q12 -2 0 12Q-12 -2 0 -12Z', pink.base));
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
