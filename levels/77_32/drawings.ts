/** A golden wedding: a table without end, and everything red that can pass for a flower. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, dot, land, line, oval, path, rolling, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { yellow, red, wood, white, cream, sand, grey, green, lime, mint, sky, coral, pink, walnut, ink } = TONES;

/** The lane repeats itself after a screen, the table after half of one. */
export const LANE = 720;
/**
 * Every pattern along the cloth and the gutter has a step that divides 360: 30, 90, 120 or 180.
 * Copies laid 360 apart therefore continue each other. Long boxes are 2 wider than that, so
 * neighbours overlap instead of leaving a seam.
 */
export const TABLE = 360;

/**
 * The edge takes the same height, n and phase as the fill, or it would leave the crest; it runs 4
 * units lower to lie on the fill.
 */
const field = (y: number, high: number, n: number, phase: number, c: string, edge: string): Svg =>
  path(land(LANE, y, high, n, phase, 700), c) + line(rolling(LANE, y + 4, high, n, phase), edge, 7);
/**
 * Fill and edge, from the farthest terrace to the nearest, each painted over the one before. Row k
 * starts at -400 + 48k and is 46 - 4k high: the first at -400 with 46, the last at -64 with 18.
 */
const TERRACES = [
  [mint.light, white.light],
  [mint.base, mint.light],
  [lime.light, cream.light],
  [lime.base, lime.light],
  [yellow.light, cream.light],
  [lime.base, lime.light],
  [green.base, lime.base],
  [green.base, lime.base],
] as const;

/**
 * Drawn around the middle of its foot, so x and y say where it stands. The roof is there twice,
 * and the larger one below shows as a rim.
 */
const cottage = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    box(-62, -70, 124, 74, white.base) +
      path('M-84 -66Q-60 -74 -40 -112H40Q60 -74 84 -66Z', grey.deep) +
      path('M-76 -70Q-54 -78 -36 -108H36Q54 -78 76 -70Z', grey.dark) +
      box(-16, -46, 32, 50, walnut.base, 3) +
      box(-50, -46, 24, 22, wood.dark, 3) +
      box(26, -46, 24, 22, wood.dark, 3) +
      box(-15, -40, 30, 17, red.base),
    size,
  );
/**
 * Stands on its origin, like the cottage. Blossoms turn by 2.4 radians from one to the next, and
 * the root in the radius spreads them evenly over the crown: number 0 is in the middle, number 4
 * at 30, number 15 at about 58. All four rows of the crown have three numbers, so the defaults are
 * not used.
 */
const tree = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    line('M0 0Q-6 -60 4 -96M0 -50L-30 -84M2 -56L34 -92', walnut.base, 13) +
      [
        [-46, -108, 40],
        [0, -146, 54],
        [48, -112, 42],
        [4, -100, 44],
      ]
        .map(([cx = 0, cy = 0, r = 0], i) => dot(cx, cy, r, i % 2 ? pink.light : pink.base))
        .join('') +
      times(16, (i) =>
        dot(60 * Math.cos(i * 2.4) * Math.sqrt(i / 16), -118 + 60 * Math.sin(i * 2.4) * Math.sqrt(i / 16), 6, i % 3 ? white.light : pink.dark),
      ),
    size,
  );

/** Terraces up to the sky, with a cottage here and blossoms there. */
export const lane = [0, 1].map((i) =>
  flat(
    `<linearGradient id="noon" x2="0" y2="1"><stop stop-color="${sky.base}"/><stop offset="1" stop-color="${sky.light}"/></linearGradient>` +
      box(0, -960, LANE + 2, 640, 'url(#noon)') +
      box(0, -321, LANE + 2, 300, sky.light) +
      oval(170 + i * 260, -520, 90, 22, white.light) +
      oval(230 + i * 260, -538, 60, 22, white.light) +
      TERRACES.map(([c, edge], k) => field(-400 + k * 48, 46 - k * 4, 1 + (k % 2), k * 1.7, c, edge)).join('') +
      (i ? cottage(180, -196, 0.9) + tree(520, -130, 1.1) : cottage(560, -250, 0.7) + tree(120, -140, 1.2)),
  ),
);

/** Cloth, a bamboo gutter full of water, and the ground before it. */
export const table = flat(
  box(0, 30, TABLE + 2, 60, red.dark) +
    box(0, 30, TABLE + 2, 6, red.light) +
    box(0, 80, TABLE + 2, 12, yellow.base) +
    box(0, 90, TABLE + 2, 178, red.base) +
    times(4, (i) => path(`M${i * 90 + 20} 92h26l8 176h-42Z`, red.dark, 'opacity=".5"')) +
    times(2, (i) =>
      at(90 + i * 180, 168, dot(0, 0, 40, yellow.base) + dot(0, 0, 34, red.dark) + write(0, 0, '囍', { size: 44, fill: yellow.light })),
    ) +
    box(0, 256, TABLE + 2, 14, yellow.base) +
    times(12, (i) => box(i * 30 + 8, 268, 14, 18, yellow.dark, 4)),
);
/**
 * Lies over the upper part of the cloth, from 38 to 84. Posts stand at 0, 120 and 240; the one at
 * 360 is the first of the next copy.
 */
export const gutter = flat(
  box(0, 38, TABLE + 2, 40, wood.dark) +
    box(0, 42, TABLE + 2, 28, sky.base) +
    times(4, (i) => line(`M${20 + i * 90} ${50 + (i % 2) * 10}h40`, sky.light, 4)) +
    box(0, 70, TABLE + 2, 12, wood.base) +
    times(3, (i) => box(i * 120, 68, 8, 16, wood.dark, 3)),
);
/**
 * One source for stones and blossoms, and each call takes the next number. The 70 stones draw four
 * numbers each before the first blossom does, so one stone more would move all the blossoms.
 */
const cobbles = chance(5);
export const ground = flat(
  box(0, 250, LANE + 2, 1000, sand.base) +
    times(70, () => oval(20 + cobbles() * 680, 300 + cobbles() * 620, 24 + cobbles() * 18, 9 + cobbles() * 6, sand.dark, 'opacity=".45"')) +
    times(26, () => dot(20 + cobbles() * 680, 300 + cobbles() * 200, 5, pink.base)),
);
/**
 * The food is painted last, so it lies on the bowl and not behind it.
 */
const bowl = (food: Svg): Svg => oval(0, 8, 46, 12, white.dark) + path('M-46 4Q0 36 46 4Z', white.base) + food;
/** They float past, and come again. */
export const dishes = picture(
  ['curry-rice', 'shrimp', 'dumpling', 'poultry-leg', 'steaming-bowl', 'moon-cake']
    .map((name, i) => at(60 + i * 120, 48, bowl(at(0, -14, prop(name as 'dumpling', 52)))))
    .join(''),
);
/**
 * The cord sags by 30 in its first half, and T mirrors that curve for the second. It is back at 0
 * at both ends, so copies one lane apart join.
 */
export const lanterns = flat(
  line(`M0 0Q${LANE / 4} 60 ${LANE / 2} 0T${LANE} 0`, walnut.base, 5) +
    times(6, (i) => {
      // From 60 to 660. The next copy begins at 720 + 60, which keeps the step of 120 across the
      // seam.
      const x = 60 + i * 120;
      const y = 30 * Math.sin((x / LANE) * 4 * Math.PI) * (x < LANE / 2 ? 1 : 1) + 6;
      return at(
        x,
        y,
        line('M0 -6V10', walnut.dark, 4) +
          oval(0, 34, 30, 26, red.dark) +
          oval(-2, 33, 26, 25, red.base) +
          oval(-6, 32, 10, 23, red.light) +
          box(-14, 6, 28, 7, yellow.base, 3) +
          box(-14, 55, 28, 7, yellow.base, 3) +
          line('M-6 62v16M0 62v20M6 62v16', yellow.dark, 3),
      );
    }),
);
/**
 * The darker box reaches 6 units below the face and shows as the thickness of the board. The same
 * sign hangs over the table and, larger, on the poster.
 */
export const sign = picture(
  box(-112, -32, 224, 66, yellow.dark, 14) +
    box(-112, -36, 224, 64, yellow.base, 14) +
    box(-104, -29, 208, 50, red.dark, 10) +
    write(0, -4, '金婚大喜', { size: 42, fill: yellow.light }),
);

/**
 * Eight dots in a ring, 45 degrees apart. With r = 20 their centres are about 15 apart and each
 * has a radius of 11.2, so they overlap and leave no gaps. The rosette lays a ring of 17 over one
 * of 20, which leaves a dark rim of almost 5.
 */
const petals = (r: number, c: string): Svg => times(8, (i) => dot(r * Math.cos((i * Math.PI) / 4), r * Math.sin((i * Math.PI) / 4), r * 0.56, c));
/** Whoever was asked wears one: silk, with a ribbon. */
export const rosette = picture(
  path('M-15 14L-20 62L-8 54L0 62V14Z', red.dark) +
    path('M2 14V62L10 54L21 62L15 14Z', red.base) +
    petals(20, red.dark) +
    petals(17, red.base) +
    dot(0, 0, 13, coral.base) +
    dot(0, 0, 7, yellow.base),
);

/** Whoever was not has pinned on what was at hand. */
export const crab = picture(prop('crab', 72));
export const melon = picture(prop('watermelon', 72, 8) + dot(26, -20, 10, lime.light, 'opacity="0"'));
/**
 * What is left on the boy's chest once the melon is hidden: green peel with a thinner white layer
 * inside, open at the top.
 */
export const rind = picture(path('M-30 -6Q0 34 30 -6L24 -8Q0 20 -24 -8Z', green.base) + path('M-26 -8Q0 22 26 -8L22 -9Q0 14 -22 -9Z', white.light));
export const lamp = picture(
  box(-26, -30, 52, 60, ink.dark, 12) +
    dot(0, 0, 25, red.deep) +
    dot(0, 0, 21, red.base) +
    dot(-6, -7, 8, red.light) +
    line('M-14 12h28M-18 2h36M-14 -8h28', red.dark, 3),
);
// The characters of both stars and of the sponger's slip, handed over before any of them is
// written.
lettering('特价售完蹭');
/**
 * Twelve spikes, 30 degrees apart, reach from 24 to 42. Their roots vanish under the disc of 32,
 * and the disc of 28 on top leaves a rim of 4.
 */
const star = (words: string, c: string, rim: string): Svg =>
  times(12, (i) => at(0, 0, path('M-9 -24L0 -42L9 -24Z', rim), 1, i * 30)) +
  dot(0, 0, 32, rim) +
  dot(0, 0, 28, c) +
  write(0, 0, words, { size: 25, fill: white.light });
export const sale = picture(star('特价', red.base, yellow.base));
/**
 * Same shape and size as the sale star, and shown at the same place, so only word and colour seem
 * to change when the two are swapped.
 */
export const sold = picture(star('售完', grey.dark, grey.light));
export const tomato = picture(prop('tomato', 66) + line('M-40 -22L-26 -12M26 14L40 24', wood.dark, 5));
/**
 * The inner `at` moves a petal 14 away from the heart, the outer one turns it by 72 degrees for
 * each of the five. They have no fill, so the clothes show through as they would under a pen.
 */
const ruled =
  line('M0 4V40M0 24Q14 14 20 26M0 34Q-14 24 -20 36', red.base, 4) +
  times(5, (i) => at(0, -10, at(0, -14, oval(0, 0, 8, 12, 'none', `stroke="${red.base}" stroke-width="4"`)), 1, i * 72)) +
  dot(0, -10, 5, red.base);
/**
 * The added stroke goes 10 down and 22 up again: a tick at the upper right of the flower.
 */
export const drawn = picture(ruled + line('M22 -30l8 10l16 -22', red.dark, 6));
/** As red as what she has drawn with it. */
export const pen = picture(
  at(
    0,
    0,
    path('M-8 12L0 30L8 12Z', yellow.base) +
      dot(0, 27, 3, ink.base) +
      box(-8, -28, 16, 42, red.base, 6) +
      box(-8, -8, 16, 5, yellow.base) +
      box(2, -26, 4, 18, red.dark, 2),
    1,
    40,
  ),
);
/** On a slip of its own: her skirt is as red as her ink. */
export const grade = picture(
  box(-30, -25, 60, 56, white.light, 6) + write(0, -2, '99', { size: 40, fill: red.dark }) + line('M-20 18H20M-18 25H18', red.dark, 4),
);
/**
 * Serves twice, as the flower and as the second one that pops up 54 to its left when spot 7 is
 * found.
 */
export const toadstool = picture(prop('mushroom', 70));
/**
 * The string belongs to the picture, so it travels with the disc when the controller moves the
 * sprite.
 */
export const yoyo = picture(
  line('M0 -44V0', white.dark, 4) + dot(0, 0, 30, red.dark) + dot(0, -2, 27, red.base) + dot(0, -2, 15, red.light) + dot(0, -2, 7, white.light),
);

/**
 * Two characters of 27 just fill the width of 54; a single one, as in the only call, may be 46
 * high.
 */
const slip = (words: string, c: string, fill: string): Svg =>
  box(-27, -34, 54, 70, c, 4) + box(-27, -37, 54, 68, c, 4) + write(0, -3, words, { size: words.length > 1 ? 27 : 46, fill });
export const sponger = picture(slip('蹭', red.base, yellow.light));
/**
 * Counterpart of the slip above: on the poster the same guests wear this one, also at a height of
 * 112.
 */
export const honoured = picture(
  box(-42, -24, 84, 52, yellow.dark, 6) + box(-42, -27, 84, 50, yellow.light, 6) + write(0, -3, '上座', { size: 36, fill: red.dark }),
);
/** At the end of a long arm; they point to the right. */
export const chopsticks = picture(
  line('M-10 0L-170 54M-4 -14L-166 34', red.dark, 9) + at(-190, 44, dot(0, 0, 26, sand.light) + box(-600, -21, 590, 42, ink.base, 14)),
);
/**
 * Bare drawing, not yet a picture, because the gift and the heap both build it into their own.
 */
const envelope = box(-26, -36, 52, 74, red.dark, 6) + box(-26, -39, 52, 72, red.base, 6) + dot(0, -8, 13, yellow.base);
/** Fat, and held out. */
export const gift: Held = { art: at(16, 16, envelope, 0.36), size: 88, grip: [16, 26] };
/**
 * The back row comes first, so the front row covers its lower ends. The angles look random but are
 * fixed: in the back row i = 0, 1, 2 give -35, 12 and -11 degrees.
 */
export const heap = picture(
  times(11, (i) => at(-190 + i * 38, -30 - (i % 3) * 16, envelope, 0.9, ((i * 47) % 70) - 35)) +
    times(9, (i) => at(-160 + i * 40, 4, envelope, 1, ((i * 61) % 80) - 40)),
);
