import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { at, box, dot, line, oval, pair, path, type Svg, times } from 'art/svg';

const { yellow, orange, violet, ink, white, cream, sky, blue, pink, grey, red, sand, walnut } = TONES;

/** From the chin to the middle of a face. */
const FACE = -46;
/** What is lit, and how large he is, from full moon to the last crescent. */
const PHASES = [
  [1, 176],
  [0.86, 166],
  [0.7, 154],
  [0.5, 142],
  [0.36, 132],
  [0.24, 122],
  [0.13, 112],
] as const;

const lit = (share: number, r: number, fill: string): Svg =>
  path(`M0 ${-r}A${r} ${r} 0 0 0 0 ${r}A${Math.abs(2 * share - 1) * r} ${r} 0 0 ${share > 0.5 ? 0 : 1} 0 ${-r}Z`, fill);
const craters = [
  [-112, 30, 20],
  [-92, -72, 15],
  [88, 66, 24],
  [104, -46, 14],
  [-50, 112, 17],
] as const;
/** Behind somebody's head: whoever has that on is the Moon. */
const disc = ([share, r]: (typeof PHASES)[number]): Svg =>
  at(
    0,
    FACE,
    glow(
      dot(0, 0, r, mix(violet.dark, blue.dark, 0.4), 'opacity=".82"') +
        lit(share, r, yellow.base) +
        lit(share, r * 0.94, yellow.light) +
        craters
          .filter(([x]) => x < (2 * share - 1) * r * 0.7)
          .map(([x, y, size]) => dot((x * r) / 176, (y * r) / 176, (size * r) / 176, yellow.base))
          .join(''),
    ),
  );
/** What he has on as the Moon, from 0, when he is full, to 6. */
export const moon = (phase: number) => ({ sewn: [{ bone: 'fringe', art: disc(PHASES[phase] ?? PHASES[0]) }] }) as const;

const ray = (turn: number, long: number): Svg =>
  at(0, 0, path(`M-26 -150Q0 -${170 + long} 26 -150Z`, turn % 60 ? orange.base : yellow.base), 1, turn);
const sun = glow(
  times(12, (i) => ray(i * 30, i % 2 ? 40 : 64)) +
    dot(0, 0, 164, orange.base) +
    dot(0, 0, 154, yellow.base) +
    dot(0, 0, 128, yellow.light, 'opacity=".6"'),
);
/** Whoever has that on is the Sun. */
export const SUN = { sewn: [{ bone: 'fringe', art: at(0, FACE, sun) }] } as const;
/** As much of him as a door can't hide. */
export const sunrise = picture(sun);

/** So much shines around a full moon. */
export const halo = picture(glow(patch(0, 0, 300, 300, yellow.light, 0.6)));
/** Soft, and high enough to sleep on. (0, 0) is the middle of its upper side. */
const puff = (fill: string, shade: string): Svg =>
  pair(dot(66, 26, 34, shade) + dot(30, 34, 38, shade)) + pair(dot(62, 16, 32, fill) + dot(26, 18, 38, fill)) + box(-90, 14, 180, 34, fill, 17);
export const cloud = picture(puff(white.light, sky.light));
export const greyCloud = picture(at(0, 0, puff(grey.light, grey.base), 2.6));

/** Heaven's door: what is behind whoever stands in it, and what is before him. (0, 0) is the middle of its sill. */
const post =
  box(150, -470, 54, 476, orange.dark, 8) +
  box(150, -470, 40, 476, yellow.base, 8) +
  box(158, -460, 10, 456, yellow.light, 5) +
  box(138, -18, 78, 32, orange.base, 8);
const arch =
  path('M-204 -440V-500Q-204 -680 0 -690Q204 -680 204 -500V-440H150V-490Q150 -620 0 -630Q-150 -620 -150 -490V-440Z', yellow.dark) +
  path('M-196 -440V-500Q-196 -670 0 -680Q196 -670 196 -500V-440H162V-494Q162 -634 0 -642Q-162 -634 -162 -494V-440Z', yellow.base) +
  dot(0, -676, 36, orange.base) +
  dot(0, -680, 27, yellow.light);
export const doorFrame = picture(pair(post) + arch);
export const doorway = picture(
  glow(path('M-160 0V-500Q-160 -640 0 -640Q160 -640 160 -500V0Z', orange.light) + patch(0, -260, 190, 330, yellow.light, 0.95)),
);
/** Both leaves shut, with the morning in every chink. */
export const doorLeaves = picture(
  path('M-160 0V-500Q-160 -640 0 -640Q160 -640 160 -500V0Z', orange.dark) +
    pair(
      path('M6 0V-634Q154 -626 154 -500V0Z', mix(orange.base, pink.base, 0.3)) +
        box(30, -470, 94, 180, mix(orange.dark, pink.dark, 0.3), 12) +
        box(30, -250, 94, 200, mix(orange.dark, pink.dark, 0.3), 12) +
        dot(26, -270, 13, yellow.light),
    ) +
    glow(line('M0 -628V0', yellow.light, 9) + line('M-154 -4H154', yellow.light, 9)),
);

/** Night on the left, day on the right, and clouds for a floor. (0, 0) is the middle of the screen. */
const stars = (n: number): Svg => times(n, (i) => dot(-350 + ((i * 97) % 700), -880 + ((i * 173) % 1100), 2 + (i % 4), cream.light));
const floor = (fill: string, shade: string): Svg =>
  times(6, (i) => dot(-340 + i * 136, 306 + (i % 2) * 22, 96, shade)) +
  times(7, (i) => dot(-380 + i * 126, 350 + (i % 3) * 14, 92, fill)) +
  box(-360, 350, 720, 560, fill);
export const heaven = picture(
  glow(box(-360, -900, 720, 1300, mix(violet.deep, ink.deep, 0.2)) + patch(0, 0, 460, 560, pink.dark, 0.6) + stars(60)) +
    floor(mix(violet.light, white.light, 0.3), violet.base),
);
export const halfDay = picture(
  glow(
    box(-360, -900, 720, 1300, mix(violet.deep, ink.deep, 0.2)) +
      stars(60) +
      box(0, -900, 360, 1300, sky.base) +
      patch(190, -60, 420, 620, yellow.light, 0.7) +
      at(220, -470, puff(white.light, sky.light), 1.1) +
      at(120, -640, puff(white.light, sky.light), 0.7),
  ) + floor(mix(sky.light, sky.base, 0.35), mix(sky.base, blue.light, 0.3)),
);

/** Pulls his face, and everything else, through a hole that is too small. */
export const strain = picture(
  pair([0, 1, 2].map((i) => line(`M${214 + i * 6} ${-70 + i * 62}l40 ${-22 + i * 20}`, i % 2 ? red.light : white.light, 9)).join('')),
);

/** A dog who will not let go; (0, 0) is between his teeth. */
export const biter = picture(
  line('M112 128Q158 122 150 78', sand.dark, 16) +
    line('M62 66L36 108M92 148L78 198', sand.dark, 24) +
    line('M54 34Q86 84 90 142', sand.base, 70) +
    line('M78 74Q92 104 92 126', walnut.light, 40) +
    line('M74 76L60 126M106 146L116 192', sand.base, 24) +
    dot(60, 128, 14, cream.light) +
    dot(36, 110, 14, cream.light) +
    dot(78, 200, 14, cream.light) +
    dot(116, 194, 14, cream.light) +
    dot(40, 6, 46, sand.base) +
    path('M44 -38Q74 -46 96 -12Q104 22 84 30Q62 24 56 -8Z', walnut.base) +
    oval(4, 8, 30, 22, cream.light) +
    dot(-14, -10, 11, ink.deep) +
    path('M-24 8L-18 20L-10 9L-3 21L5 10L12 20L18 9Z', white.light) +
    line('M-24 8H20', ink.deep, 4) +
    line('M26 -20L42 -10L26 -2', ink.deep, 6),
);
