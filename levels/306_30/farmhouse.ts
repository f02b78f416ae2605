/** Granny's house in deep snow: stove, brick bed and window, and whatever hides something. */

import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { face } from 'art/people';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, cut, dot, line, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import { SCHOOLGIRL } from './schoolgirl';

const { red, coral, sand, wood, walnut, white, sky, blue, yellow, orange, grey, cream, ink } = TONES;

const bricks = (x: number, y: number, w: number, h: number, step = 30): Svg =>
  line(
    times(Math.floor(h / step), (i) => `M${x} ${y + (i + 1) * step}h${w}`) +
      times(Math.floor(h / step) * Math.floor(w / 64), (i) => {
        const [column, row] = [i % Math.floor(w / 64), Math.floor(i / Math.floor(w / 64))];
        return `M${x + 32 + column * 64 + (row % 2) * 30} ${y + row * step}v${step}`;
      }),
    coral.dark,
    4,
  );

/** Its top is at y 0; it goes on beyond the right edge. */
export const bed = picture(
  box(-270, 20, 560, 170, coral.base, 8) +
    bricks(-266, 30, 552, 150) +
    box(-280, -22, 580, 30, red.light, 12) +
    box(-280, -6, 580, 36, red.base, 10) +
    times(9, (i) => at(-246 + i * 62, 12, dot(0, 0, 9, yellow.base) + dot(0, 0, 4, red.dark))) +
    box(-280, 28, 580, 13, wood.dark, 5),
);

/** Its top is at y 0, and the fire burns behind a door. */
export const stove = picture(
  box(-92, 8, 184, 176, coral.light, 10) +
    bricks(-90, 16, 180, 168) +
    box(-102, -8, 204, 26, wood.base, 8) +
    box(-64, 38, 128, 122, ink.deep, 16) +
    glow(
      path('M-54 152Q-62 108 -36 92Q-34 112 -22 114Q-22 76 4 62Q2 92 18 104Q26 96 26 84Q58 108 52 152Z', orange.dark) +
        path('M-32 152Q-36 122 -16 114Q-8 124 0 96Q22 116 26 152Z', yellow.base),
    ),
);
export const hatch = picture(
  box(-70, -66, 140, 132, ink.deep, 16) +
    box(-66, -66, 132, 124, grey.dark, 14) +
    times(3, (i) => box(-42, -40 + i * 22, 84, 9, orange.base, 4)) +
    box(-12, 30, 50, 13, yellow.base, 6),
);

const pane = 'M-126 -116H126V116H-126Z';
const random = chance(5);
/** Snow up to the sill. */
export const view = flat(
  box(-138, -128, 276, 256, wood.dark, 12) +
    cut(
      pane,
      box(-126, -116, 252, 232, blue.dark) +
        times(26, () => dot(-120 + random() * 240, -110 + random() * 170, 3 + random() * 4, sky.light)) +
        path('M-130 76Q-60 40 0 66T130 52V130H-130Z', white.light),
    ),
);
export const frame = picture(
  path('M-140 -130H140V130H-140ZM-120 -110V110H-6V-110ZM6 -110V110H120V-110Z', wood.base, 'fill-rule="evenodd"') +
    box(-152, 122, 304, 20, wood.light, 8),
);
export const frost = flat(
  box(-58, -112, 116, 224, sky.light, 0, 'opacity=".93"') +
    times(5, (i) =>
      at(
        -34 + (i % 2) * 62,
        -82 + i * 42,
        line(
          times(6, (k) => `M0 0L${26 * Math.cos((k * Math.PI) / 3)} ${26 * Math.sin((k * Math.PI) / 3)}`),
          white.light,
          6,
        ),
      ),
    ) +
    path('M-10 -44L26 26H-46Z', sky.base, 'opacity=".7"'),
);
/** A carp for luck, as it should be. */
export const luck = picture(box(-24, -24, 48, 48, red.base, 4, 'transform="rotate(45)"') + write(0, 0, '福', { size: 38, fill: yellow.light }));

/** The wall has kept its colour where something has hung for thirty years. */
export const trace = flat(box(-74, -86, 148, 172, white.light, 6, 'opacity=".3"') + dot(0, -70, 6, ink.base));
/** 美玲 at eight: somebody has looked like this before. */
export const photo = picture(
  box(-78, -90, 156, 180, walnut.dark, 10) +
    box(-72, -86, 144, 168, wood.base, 8) +
    box(-58, -72, 116, 140, sand.light, 4) +
    cut('M-58 -72H58V68H-58Z', at(0, 4, face(SCHOOLGIRL, 'shy', 112))) +
    box(-50, 44, 100, 30, cream.light, 5) +
    write(0, 59, '美玲八岁', { size: 23 }),
);

export const beam = picture(box(-370, -20, 740, 40, walnut.dark) + box(-370, -20, 740, 26, walnut.base));
export const rope = picture(line('M0 0V-70', red.dark, 8));
export const garlic = picture(times(4, (i) => at(i % 2 ? 13 : -11, 30 + i * 26, prop('garlic', 46))) + line('M0 0V30', sand.dark, 7));

/** All is dark but what her torch falls on. */
export const night = flat(
  path('M-400 -900H400V900H-400ZM-8 262L-212 -30A150 150 0 1 1 68 -118ZM154 88A98 98 0 1 1 153 88Z', '#1d1147', 'fill-rule="evenodd" opacity=".6"'),
);

/** It grows while one looks for homework. */
export const knitting = picture(
  path('M-50 -30H50L58 66Q30 76 0 68Q-30 60 -58 68Z', red.base) +
    times(4, (i) => line(`M-48 ${-14 + i * 20}l12 10l12 -10l12 10l12 -10l12 10l12 -10l12 10l12 -10`, red.light, 5)) +
    line('M-92 -66L56 -26M92 -66L-56 -26', grey.light, 9) +
    dot(-92, -66, 10, yellow.base) +
    dot(92, -66, 10, yellow.base),
);
