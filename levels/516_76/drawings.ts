import { TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { box, dot, line, times } from 'art/svg';
import { write } from 'art/text';

const { white, blue, sky, ink, yellow, red, grey, orange } = TONES;

/** The office, shortly before nine. (0, 0) is its door. */
export const tower = picture(
  box(-92, -176, 184, 180, blue.dark, 6) +
    box(-92, -176, 150, 180, blue.base, 6) +
    times(5, (row) => times(6, (i) => box(-80 + i * 28, -112 + row * 22, 18, 12, (i * 3 + row * 5) % 4 ? sky.light : yellow.light, 2))) +
    box(-52, -206, 104, 84, blue.deep, 8) +
    dot(0, -164, 33, white.light) +
    line('M0 -164L-20 -164M0 -164L-4 -190', ink.deep, 5) +
    dot(0, -164, 4, red.base) +
    box(-34, -26, 68, 30, ink.deep, 4) +
    box(-30, -22, 28, 26, sky.base, 2) +
    box(2, -22, 28, 26, sky.base, 2),
);

/** Granted, by the highest authority. */
export const stamp = picture(
  box(-84, -84, 168, 168, red.base, 22) + box(-70, -70, 140, 140, white.light, 14) + write(0, 2, '准', { size: 118, fill: red.base }),
);

/** The request, with a crayon circle and a small hand. */
export const form = picture(
  box(-106, -70, 212, 140, white.dark, 6) +
    box(-106, -74, 212, 138, white.light, 6) +
    write(0, -44, '带薪休假', { size: 36, fill: ink.base }) +
    times(3, (i) => line(`M-86 ${-10 + i * 20}h${90 - i * 14}`, grey.light, 6)) +
    line('M14 24C10 -10 70 -24 84 8C92 40 40 62 20 42C8 26 40 -12 78 -4', red.base, 8) +
    dot(-58, 44, 12, orange.base) +
    [-76, -68, -58, -48, -40].map((x, i) => line(`M${-58 + (x + 58) * 0.5} 38L${x} ${24 + Math.abs(i - 2) * 4}`, orange.base, 7)).join(''),
);

/** What both halves make. */
export const board = picture(
  box(-8, -40, 16, 60, TONES.wood.dark) +
    box(-128, -112, 256, 80, TONES.wood.dark, 16) +
    box(-128, -118, 256, 78, TONES.wood.light, 16) +
    write(0, -78, '带薪休假', { size: 54, fill: red.dark }),
);
