/*
 * Draws the flooded pool and what belongs to it: water, foam, two boards and a floating bun. Each
 * picture is a string of SVG shapes joined in painting order, so whatever comes later covers what
 * came before. The bun comes as a back and a front, which leaves room for something between them.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { box, dot, line, oval, pair, path, times } from 'art/svg';
import { write } from 'art/text';

const { white, teal, yellow, red, cream, sand, ink, pink } = TONES;

/** It goes on below the edge of the screen. */
export const water = picture(
  path('M-380 -130Q0 -190 380 -130V900H-380Z', white.light) +
    path('M-380 -100Q0 -160 380 -100V900H-380Z', teal.dark) +
    path('M-380 -84Q0 -144 380 -84V900H-380Z', teal.base) +
    times(22, (i) => line(`M${-330 + ((i * 211) % 640)} ${-60 + i * 40}q18 -12 36 0t36 0`, white.light, 7, 'opacity=".7"')),
);
/** Around what floats. */
export const foam = picture(
  [-210, -140, -66, 10, 84, 150, 214].map((x, i) => oval(x, (i % 2) * 6, 56, 22, white.light)).join('') + oval(0, 16, 250, 14, teal.light),
);
/**
 * The yellow box is 10 units smaller on each side than the red one, which leaves an even red rim.
 */
export const price = picture(
  box(-104, -74, 208, 148, red.base, 24) +
    box(-94, -64, 188, 128, yellow.light, 16) +
    write(0, -24, '泳票', { size: 64 }) +
    write(0, 34, '88元', { size: 52, fill: red.base }),
);

/**
 * The frame isn't filled, so the white box shows through inside and around it.
 */
export const soldOut = picture(
  box(-92, -36, 184, 72, white.light, 10) +
    box(-86, -30, 172, 60, 'none', 8, `stroke="${red.base}" stroke-width="7"`) +
    write(0, 0, '卖光了', { size: 46, fill: red.base }),
);

/** Steamed buns float. */
export const ring = picture(oval(0, -40, 96, 38, sand.dark));
/**
 * The folds follow the sagging front edge: the outermost starts at x -66, y -29, the middle one at
 * x 0, y -14.
 */
export const ringFront = picture(
  path('M-98 -44Q-60 -8 0 -8T98 -44Q112 40 0 42T-98 -44Z', cream.light) +
    times(7, (i) => line(`M${-66 + i * 22} ${-14 + Math.abs(i - 3) * -5}v10`, sand.dark, 5)) +
    pair(dot(26, 12, 6, ink.deep) + oval(46, 20, 9, 5, pink.base)) +
    line('M-10 20q10 10 20 0', red.dark, 5),
);
