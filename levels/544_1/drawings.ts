import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { wood, walnut, red, yellow, cream, white, sand, ink, blue, grey } = TONES;

export const sign = picture(
  pair(line('M110 -600V-30', walnut.deep, 6)) +
    box(-152, -32, 304, 76, ROLE.shade, 15, 'opacity=".25"') +
    box(-152, -39, 304, 76, wood.deep, 15) +
    box(-145, -33, 290, 63, red.base, 10) +
    box(-145, -33, 290, 13, red.light, 7, 'opacity=".5"') +
    write(0, -1, '大实话饺子馆', { size: 45, fill: yellow.light, rim: red.deep, rimWidth: 8 }),
);

/** Everything costs nothing any more. */
const price = (x: number, name: Svg, cost: Svg, turn: number): Svg =>
  at(
    x,
    0,
    line('M0 -26V0', walnut.dark, 3) +
      box(-43, -2, 86, 62, sand.dark, 6) +
      box(-43, -2, 86, 57, cream.light, 6) +
      name +
      cost +
      line('M-34 46L36 34', red.base, 6),
    1,
    turn,
  );
export const prices = picture(
  price(-100, write(0, 15, '饺子', { size: 25 }), write(0, 39, '18元', { size: 23, fill: grey.deep }), -2) +
    price(0, write(0, 15, '面汤', { size: 25 }), write(0, 39, '6元', { size: 23, fill: grey.deep }), 1) +
    price(100, write(0, 15, '大蒜', { size: 25 }), write(0, 39, '1元', { size: 23, fill: grey.deep }), -1),
);

/** A hole in the wall, with the warm kitchen behind it. */
export const hatch = picture(
  box(-170, -250, 340, 260, wood.deep, 10) +
    clip(box(-156, -236, 312, 246, red.deep, 4), box(-156, -236, 312, 246, walnut.dark) + oval(-60, -110, 150, 130, walnut.base)) +
    box(-150, -196, 300, 10, walnut.deep, 2) +
    times(4, (i) => at(36 + i * 30, -196, box(-12, -26, 24, 26, i % 2 ? blue.dark : white.deep, 5) + box(-12, -20, 24, 4, white.light))) +
    box(-170, -250, 340, 14, wood.dark, 7),
);

const paw = (x: number, y: number): Svg =>
  at(
    x,
    y,
    oval(0, 12, 22, 17, white.light) +
      [
        [-26, -8],
        [-9, -20],
        [10, -20],
        [27, -8],
      ]
        .map(([a = 0, b = 0]) => oval(a, b, 7.5, 10, white.light))
        .join(''),
    1,
    -12,
  );
/** Somebody with flour on his hands has gone through in a hurry. */
export const noren = picture(
  box(-160, -8, 320, 10, walnut.dark, 5) +
    times(4, (i) => path(`M${-156 + i * 78} 0h77q4 84 -2 172h-73q-6 -88 -2 -172Z`, i % 2 ? blue.deep : blue.dark)) +
    write(-117, 74, '饺', { size: 62, fill: white.light }) +
    write(-39, 74, '子', { size: 62, fill: white.light }) +
    paw(40, 112),
);

const dumpling = (x: number): Svg =>
  at(
    x,
    0,
    path('M-13 8q-2 -18 13 -20t13 20q-13 5 -26 0Z', sand.dark) +
      path('M-12 6q0 -15 12 -17 10 2 9 15 -10 5 -21 2Z', cream.light) +
      line('M-6 -5l2 4M0 -8l1 5', sand.deep, 2.4),
  );
/** It never gets emptier. */
export const tray = picture(
  box(-120, -2, 240, 26, ROLE.shade, 10, 'opacity=".25"') +
    times(8, (i) => dumpling(-94 + i * 27)) +
    box(-120, 4, 240, 16, wood.dark, 6) +
    box(-120, 4, 240, 9, wood.light, 5) +
    pair(dot(108, 10, 3, wood.deep)),
);
export const tag = picture(box(-58, -24, 116, 50, ink.deep, 14) + box(-58, -27, 116, 48, ink.dark, 14));
