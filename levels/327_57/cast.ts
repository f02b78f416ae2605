import type { Look } from 'art/figure';
import { TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, times } from 'art/svg';
import { write } from 'art/text';
import { inCostume } from 'art/troupe';

const { white, coral, pink, ink, sky, green, yellow, orange, red, lime } = TONES;

export const onFace = (art: string) => ({ bone: 'face', art, isHigh: true }) as const;
const crown = onFace(write(0, -92, '王', { size: 40, fill: ink.dark }));
const napkin = {
  bone: 'chest',
  art: path('M-40 -66Q0 -50 40 -66L50 16Q0 44 -50 16Z', white.light) + times(3, (i) => line(`M${-30 + i * 30} -52V20`, coral.base, 5)),
} as const;

/** The king of the forest, with his watch. */
export const TIGER: Partial<Look> = {
  outfit: 'fur',
  skin: 'cat',
  hair: 'hood',
  hairColour: '#ff8a2a',
  dyes: { main: 'orange' },
  extras: ['catEars', 'whiskers', 'watch'],
  sewn: [napkin, crown],
};
export const tiger: Look = inCostume('boss', 'fur', TIGER);
/** Something in or around his face comes on top. */
export const tasting = (...art: readonly string[]): Partial<Look> => ({ sewn: [napkin, crown, ...art.map(onFace)] });

/** They come out of the hat on their own. */
const ears = pair(
  path('M10 -150C-2 -210 8 -262 28 -262S52 -210 36 -146Z', white.light) + path('M18 -160C12 -206 18 -244 28 -244S40 -206 32 -158Z', pink.base),
);
export const doctor: Look = inCostume('teacher', 'doctor', { hat: 'rabbit' });
export const cook: Look = inCostume('charmer', 'cook', { sewn: [{ bone: 'face', art: ears }] });

/** One tongue of fire past his right cheek, the smaller the hotter. */
const flame = (size: number, colour: string): string =>
  at(
    (1 - size) * 112,
    (1 - size) * -6,
    path(
      'M4 -14C40 -20 68 -24 94 -34C100 -64 82 -92 106 -134C108 -100 126 -92 134 -74C138 -98 150 -114 168 -122C162 -92 186 -66 178 -24C170 18 130 36 92 28C56 20 30 10 4 6Z',
      colour,
    ),
    size,
  );
export const effects = {
  icicles:
    pair(times(4, (i) => path(`M${42 + i * 14} -24L${48 + i * 14} ${22 - i * 5}L${54 + i * 14} -24Z`, sky.light))) +
    path('M-12 -28L-5 10L2 -28Z', sky.light),
  hearts: [
    [-96, -80],
    [98, -104],
    [104, -40],
  ]
    .map(([x = 0, y = 0]) =>
      path(`M${x} ${y + 20}C${x - 40} ${y - 6} ${x - 16} ${y - 26} ${x} ${y - 8}C${x + 16} ${y - 26} ${x + 40} ${y - 6} ${x} ${y + 20}Z`, pink.dark),
    )
    .join(''),
  /** Eyes and mouth are one line. */
  sour:
    box(-52, -72, 104, 36, '#ffb45e', 16) +
    pair(line('M10 -54L40 -66M10 -54L40 -42', ink.dark, 7)) +
    oval(0, -8, 34, 14, '#ffb45e') +
    line('M-22 -8Q-12 -16 0 -8T22 -8', ink.dark, 6),
  tear: path('M38 -40Q54 -8 38 -2Q22 -8 38 -40Z', sky.dark),
  /** He drinks a whole vase, and its flowers tickle his cheeks. */
  vase:
    pair(
      line('M10 -10Q44 2 70 -22', green.dark, 8) +
        times(5, (i) => at(74, -34, dot(0, -17, 13, coral.base), 1, i * 72)) +
        dot(74, -34, 11, yellow.base),
    ) + at(0, 70, prop('amphora', 168)),
  fumes: [-104, -78, 82, 108].map((x, i) => line(`M${x} ${-10 - (i % 2) * 20}q16 -18 0 -36t0 -36`, i % 2 ? lime.base : green.base, 9)).join(''),
  /** Out of both corners of his mouth, and up to the lanterns. */
  fire: pair(flame(1, red.base) + flame(0.76, orange.base) + flame(0.5, yellow.base)) + oval(0, -6, 20, 14, yellow.light),
  foam: [
    [-84, 0, 20],
    [-108, -50, 14],
    [92, -20, 24],
    [116, -80, 15],
    [-70, -120, 12],
    [78, -128, 18],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, sky.light) + dot(x - r / 3, y - r / 3, r / 4, white.light))
    .join(''),
  grass: times(9, (i) =>
    path(
      `M${-30 + i * 6} -8Q${-74 + i * 17} 12 ${-92 + i * 23} ${34 + (i % 3) * 12}Q${-60 + i * 17} 20 ${-24 + i * 6} -6Z`,
      i % 2 ? green.base : green.dark,
    ),
  ),
  /** The cook's own, between his teeth. */
  shoe: at(4, 32, prop('running-shoe', 170), 1, -14),
} as const;
