/** What is dirty, broken or alive in the flat. */
import { ROLE, TONES } from 'art/palette';
import { face, person } from 'art/people';
import { picture } from 'art/pictures';
import { at, box, chance, clip, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import type { Spray } from 'engine';

const { grey, ink, sand, walnut, white, wood, cream, mint, sky } = TONES;

/** Somewhere within a width and a height, the same each time. */
const scatter = (seed: number, n: number, w: number, h: number, draw: (x: number, y: number, k: number) => Svg): Svg => {
  const random = chance(seed);
  return times(n, () => draw((random() - 0.5) * w, (random() - 0.5) * h, random()));
};

export const PANE = { w: 320, h: 370 } as const;

/** Three years of dust on a window, and what a neighbour has written into it. */
export const grime = picture(
  clip(
    box(-PANE.w / 2, -PANE.h / 2, PANE.w, PANE.h, '#fff', 6),
    box(-PANE.w / 2, -PANE.h / 2, PANE.w, PANE.h, sand.deep) +
      scatter(3, 26, PANE.w, PANE.h, (x, y, k) => oval(x, y, 30 + 40 * k, 18 + 26 * k, k > 0.5 ? walnut.light : sand.dark, 'opacity=".5"')) +
      scatter(8, 12, PANE.w, PANE.h * 0.7, (x, y, k) => line(`M${x} ${y}q4 30 0 ${50 + 60 * k}`, walnut.base, 7 + 5 * k, 'opacity=".45"')) +
      scatter(5, 40, PANE.w, PANE.h, (x, y, k) => dot(x, y, 2 + 5 * k, walnut.dark, 'opacity=".55"')) +
      at(-4, -30, write(0, 0, '求擦', { size: 92, fill: cream.base }), 1, -7) +
      line('M-66 44q70 22 128 -6', cream.base, 9),
  ),
);

const fluff = (c: string, r: number, dy = 0): Svg =>
  times(9, (i) => dot(Math.cos((i * 2 * Math.PI) / 9) * r * 0.72, Math.sin((i * 2 * Math.PI) / 9) * r * 0.62 + dy, r * 0.42, c)) +
  oval(0, dy, r * 0.95, r * 0.8, c);

/** A ball of dust that has lived here for long. */
export const dustBall = picture(
  oval(0, 34, 44, 8, ROLE.shade, 'opacity=".2"') +
    fluff(grey.dark, 46, 4) +
    fluff(grey.base, 43) +
    line('M-30 -20q8 -12 20 -12M18 22q12 -2 16 -12', grey.light, 5) +
    dot(-14, -4, 11, white.light) +
    dot(15, -4, 11, white.light) +
    dot(-12, -2, 5, ink.deep) +
    dot(17, -2, 5, ink.deep) +
    path('M-6 16q7 -8 14 0q-7 8 -14 0Z', ink.deep),
);

/** Fresh plaster over a crack, from its lower end at (0, 0) upwards. */
export const patch = picture(
  path('M-22 8Q-36 -20 -25 -52Q-38 -84 -24 -112Q-32 -146 -16 -170Q4 -186 22 -172Q36 -148 25 -118Q38 -86 27 -54Q36 -20 22 6Q0 20 -22 8Z', mint.light) +
    line('M-14 -2q16 8 30 -6M-16 -52q18 10 34 -4M-14 -100q16 8 30 -4M-8 -146q12 6 24 -4', white.light, 5),
);
export const crack = picture(line('M0 0l-8 -34 16 -26 -18 -32 14 -30 -10 -26 8 -22M8 -60l26 -12M-10 -92l-24 -8M4 -122l22 -10', sand.deep, 7));

/** The owner of the flat, if one looks closely. */
export const portrait = picture(
  box(-66, -78, 132, 164, ROLE.shade, 10, 'opacity=".2"') +
    box(-66, -84, 132, 164, wood.dark, 10) +
    box(-60, -84, 120, 158, wood.light, 8) +
    clip(
      box(-48, -72, 96, 134, '#fff', 4),
      box(-48, -72, 96, 134, mint.light) + at(0, 210, person('guard', { mood: 'smug', pose: 'salute', grounded: false }), 0.78),
    ) +
    path('M-40 -66l26 0 -22 60h-4Z', white.light, 'opacity=".35"'),
);

/** Held by its handle; the soap comes out at the left. */
export const foam = picture(
  scatter(4, 9, 90, 34, (x, y, k) => dot(x, y, 9 + 9 * k, white.light) + dot(x - 3, y - 3, 3, sky.light)) +
    dot(-30, 6, 12, white.light) +
    dot(26, 8, 14, white.light),
);
export const bubble = picture(
  `${dot(0, 0, 14, sky.light, 'opacity=".55"')}<circle r="13" fill="none" stroke="${white.light}" stroke-width="3"/>${dot(-5, -5, 3.4, white.light)}`,
);

export const thread = picture(line('M0 0V-700', white.light, 3));
export const soap: Spray = { amount: 16, streams: true, life: [0.6, 1.2], speed: [40, 160], pull: 60, size: [16, 34], picture: bubble };

const star = picture(path('M0 -16Q2 -2 16 0Q2 2 0 16Q-2 2 -16 0Q-2 -2 0 -16Z', white.light));
/** What is clean sparkles. */
export const shine: Spray = {
  amount: 14,
  life: [0.5, 1.6],
  speed: [0, 20],
  area: [PANE.w / 2, PANE.h / 2],
  size: [26, 60],
  spin: [-60, 60],
  picture: star,
};

/** Granny in the lift, with room for the floor above her. */
export const cabin = picture(
  box(-68, -82, 136, 160, ROLE.barEdge, 18) +
    clip(
      box(-58, -40, 116, 108, '#fff', 10),
      box(-58, -40, 116, 108, sand.base) + box(-58, -40, 58, 108, sand.light) + at(0, 26, face('granny', 'smug', 88)),
    ),
);
