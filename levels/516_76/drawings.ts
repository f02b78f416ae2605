import { picture } from 'art';
import { TONES } from 'art/palette';
import { box, dot, line, pair, path, times } from 'art/svg';
import { write } from 'art/text';

const { white, blue, sky, ink, yellow, red, grey } = TONES;

/** The office: broad enough for a board with news of the boss. (0, 0) is its door. */
export const tower = picture(
  box(-206, -176, 412, 180, blue.dark, 10) +
    box(-206, -176, 404, 176, blue.base, 10) +
    times(22, (i) => box(-194 + (i % 11) * 36, i < 11 ? -160 : -34, 25, i < 11 ? 16 : 20, (i * 3) % 4 ? sky.light : yellow.light, 3)) +
    box(-50, -38, 100, 42, blue.dark, 6) +
    box(-38, -30, 76, 34, ink.deep, 4) +
    box(-34, -26, 32, 30, sky.base, 2) +
    box(2, -26, 32, 30, sky.base, 2),
);

/** Granted, by the highest authority. */
export const stamp = picture(
  box(-84, -84, 168, 168, red.base, 22) + box(-70, -70, 140, 140, white.light, 14) + write(0, 2, '准', { size: 118, fill: red.base }),
);

const crayon = line(
  'M-168 -10C-170 -66 -60 -72 10 -70C110 -68 176 -50 172 -6C168 46 60 56 -20 54C-110 52 -176 40 -166 -22C-158 -50 -110 -66 -60 -74',
  red.base,
  9,
);
/** How a child signs. */
export const circle = picture(crayon);
/** The request, behind an aeroplane, with a crayon circle around it. */
export const granted = picture(
  line('M200 0Q240 -14 280 -6M200 -46L250 -10M200 46L250 -4', grey.dark, 4) +
    path('M-210 -54Q-120 -78 0 -58T200 -56V52Q100 76 0 56T-210 58L-186 2Z', white.dark) +
    path('M-210 -60Q-120 -84 0 -64T200 -62V46Q100 70 0 50T-210 52L-186 -4Z', white.light) +
    write(0, -5, '带薪休假', { size: 72, fill: ink.base }) +
    crayon,
);

/** What both halves make. */
export const board = picture(
  box(-8, -40, 16, 60, TONES.wood.dark) +
    box(-128, -112, 256, 80, TONES.wood.dark, 16) +
    box(-128, -118, 256, 78, TONES.wood.light, 16) +
    write(0, -78, '带薪休假', { size: 54, fill: red.dark }),
);

export const plus = picture(dot(0, 4, 58, yellow.deep) + dot(0, 0, 58, yellow.base) + line('M-30 0H30M0 -30V30', white.light, 20));

/** Overtime: so much of it that it rolls out on the road. (0, 0) is the hand that has it. */
export const roster = picture(
  path('M-34 -10H34V120Q36 142 70 142H120V152H20Q-34 152 -34 110Z', white.dark) +
    box(-34, -14, 68, 134, white.light, 4) +
    box(-34, -14, 68, 16, blue.base, 4) +
    times(15, (i) => box(-27 + (i % 3) * 19, 10 + Math.floor(i / 3) * 20, 15, 15, i % 4 ? red.base : red.light, 3)),
);

/** As red as its gate, and pulled much too tight. (0, 0) is his throat. */
export const tie = picture(
  path('M-9 16H9L22 78L0 100L-22 78Z', red.base) +
    path('M-14 44L14 32L17 48L-17 62ZM-19 72L20 56L22 72L-14 88Z', red.dark) +
    path('M-17 -2H17L10 20H-10Z', red.dark),
);
/** Nobody goes to a meeting in that. (0, 0) is his throat again. */
export const lapels = picture(
  path('M-58 10Q-30 -6 -16 0L0 48L16 0Q30 -6 58 10L62 72H-62Z', white.light) +
    pair(path('M14 -4Q30 -6 36 4Q30 40 2 70L-8 58Q12 30 14 -4Z', sky.base)) +
    box(-62, 68, 124, 15, sky.deep, 6) +
    pair(path('M4 75L30 60V90Z', sky.dark)) +
    dot(0, 75, 9, sky.light),
);
