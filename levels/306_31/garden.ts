/** Tools, neighbours, and what is left of the flowers. */

import { picture } from 'art';
import type { Held } from 'art/figure/types';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { walnut, green, lime, ink, white, red, yellow, violet, orange, sky, teal, wood, blue, sand, cream } = TONES;

/** One of forty. */
export const stalk = picture(
  line('M0 0Q-6 -40 2 -62', green.dark, 9) +
    path('M-8 -58L-4 -70L2 -62L8 -72L12 -58Z', green.base) +
    path('M0 -20Q-30 -20 -34 -42Q-8 -44 0 -20Z', green.base) +
    oval(0, 2, 24, 8, walnut.base),
);
/**
 * Stands on y 0. Handle and spout come before the body, which hides where the spout joins, and the
 * rim comes last, over the ends of the handle.
 */
export const can = picture(
  shadow(120) +
    line('M-40 -96Q0 -150 44 -92', teal.dark, 13) +
    path('M44 -62L104 -112L112 -100L48 -26Z', teal.dark) +
    path('M92 -130L126 -96L112 -88L86 -116Z', teal.base) +
    path('M-54 -96H54L48 0H-48Z', teal.base) +
    path('M-54 -96H-20L-24 0H-48Z', teal.light) +
    oval(0, -96, 54, 13, teal.deep),
);
/**
 * Scattered by remainders instead of chance, so it looks the same each time. Drop 4 has 332 % 260
 * = 72 and 188 % 190 = 188, and so starts at (-58, -218). All start between x -130 and 129 and
 * between y -219 and -30.
 */
export const rain = picture(times(14, (i) => line(`M${-130 + ((i * 83) % 260)} ${-30 - ((i * 47) % 190)}l-8 34`, sky.dark, 9)));
/**
 * The earth is drawn after the dark opening, so that it seems to well out of the sack, and the
 * three crumbs lie on top of it.
 */
export const soilSack = picture(
  shadow(130) +
    path('M-60 -104Q-76 -40 -58 -4Q0 12 58 -4Q76 -40 60 -104Z', sand.base) +
    path('M-60 -104Q-76 -40 -58 -4Q-40 2 -26 3Q-46 -50 -34 -104Z', sand.light) +
    oval(0, -104, 62, 22, sand.dark) +
    path('M-52 -104Q-30 -150 6 -142Q40 -146 52 -104Q0 -84 -52 -104Z', walnut.base) +
    [-20, 10, 28].map((x, i) => dot(x, -118 + i * 5, 6, walnut.light)).join('') +
    write(4, -48, '土', { size: 56, fill: walnut.dark }),
);
/**
 * Each is 22 further right, 24 higher and 0.16 smaller than the one before: sizes 1, 0.84 and
 * 0.68.
 */
const zs: Svg = [0, 1, 2].map((i) => at(52 + i * 22, -92 - i * 24, line('M-8 -9H8L-8 9H8', ink.light, 6), 1 - i * 0.16)).join('');
/**
 * Only the eye is handed in, so the sleeping and the waking one share a body and nothing jumps
 * when they are exchanged. The tail comes first, behind the body; the eye comes last, or the dark
 * head would cover it.
 */
const skunk = (eye: Svg): Svg =>
  shadow(150) +
  path('M30 -10C96 4 116 -44 84 -80C60 -104 20 -92 22 -60C48 -66 60 -30 30 -10Z', ink.deep) +
  line('M40 -14C84 -14 96 -48 76 -70', white.light, 13) +
  path('M-74 0C-92 -40 -40 -76 10 -62C52 -50 60 -14 44 0Z', ink.dark) +
  line('M-46 -42Q0 -66 42 -28', white.light, 12) +
  oval(-56, -24, 36, 28, ink.dark) +
  path('M-70 -48Q-56 -56 -44 -44L-56 -14Q-64 -26 -70 -48Z', white.light) +
  dot(-90, -18, 7, ink.deep) +
  eye;
export const asleep = picture(skunk(line('M-76 -26q8 7 15 0', white.light, 4)) + zs);
/**
 * The pupil sits 2 left of the white's middle, so it looks the way its nose points.
 */
export const awake = picture(skunk(dot(-68, -28, 9, white.light) + dot(-70, -27, 4, ink.deep)));
/**
 * Every puff has a lighter one inside, moved up and left by a fifth of its radius. For 60 that is
 * a disc of 36 moved by 12 each way, which stays within the edge. The zeros are only there for the
 * type, as each row has three numbers.
 */
export const stench = picture(
  [
    [-70, 10, 60],
    [0, -34, 76],
    [70, 6, 62],
    [-16, 40, 62],
  ]
    .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, lime.base, 'opacity=".9"') + dot(x - r * 0.2, y - r * 0.2, r * 0.6, lime.light, 'opacity=".8"'))
    .join('') + line('M-40 0q14 -14 28 0t28 0 28 0', green.dark, 9),
);
/**
 * Seven steps of 0.9 make 5.4 of the 6.28 in a full turn, so the gap at the end is about as wide
 * as the others. The big disc comes last and closes the middle.
 */
export const dust = picture(
  times(7, (i) => dot(Math.cos(i * 0.9) * 150, Math.sin(i * 0.9) * 70, 62, i % 2 ? sand.light : cream.light)) + dot(0, 0, 96, cream.light),
);

/**
 * The foot is at y 0. Nothing measures the words, so the caller has to pick a board wide enough:
 * five signs at 29 take about 145 of the 170 inside a board of 178. Their middle, -80, is that of
 * the light field.
 */
const post = (words: string, w: number): Svg =>
  box(-6, -60, 12, 62, walnut.base, 4) +
  box(-w / 2, -104, w, 54, wood.dark, 8) +
  box(-w / 2 + 4, -102, w - 8, 44, wood.light, 6) +
  write(0, -80, words, { size: 29 });
/** Whoever can read is spared a lot. */
export const forbids = picture(post(lettering('花园不吃饭'), 178));
export const tomorrow = picture(post(lettering('明天种'), 130));
export const later = picture(post(lettering('后天种'), 130));

/** It goes to the same hairdresser as its owner. */
export const hedge = picture(
  shadow(230) +
    path('M-104 0C-124 -60 -110 -140 -60 -160C-30 -190 40 -190 66 -158C112 -140 124 -56 104 0Z', violet.dark) +
    times(
      24,
      (i) =>
        dot(-78 + (i % 6) * 31, -26 - Math.floor(i / 6) * 40, 20, i % 2 ? violet.base : violet.light) +
        dot(-78 + (i % 6) * 31, -26 - Math.floor(i / 6) * 40, 8, violet.dark),
    ) +
    pair(dot(108, -64, 13, yellow.base)),
);
/**
 * Two rows of five, 59 apart, from x -118 to 118. The first five stand behind; the others are
 * drawn later and 34 lower, so their tops cover the lower rims of the back row by about 8.
 */
export const coinBed = picture(
  box(-150, -46, 300, 60, walnut.base, 20) +
    times(10, (i) =>
      at(
        -118 + (i % 5) * 59,
        i < 5 ? -42 : -8,
        line('M0 0V-24', green.base, 7) +
          dot(0, -40, 21, yellow.dark) +
          dot(-2, -42, 17, yellow.base) +
          write(0, -42, '¥', { size: 26, fill: orange.dark }),
      ),
    ),
);
/**
 * The furrows lie at y -30, -16 and -2 and stop 20 short of either end.
 */
export const bareBed = picture(box(-130, -40, 260, 52, walnut.dark, 20) + times(3, (i) => line(`M-110 ${-30 + i * 14}H110`, walnut.light, 5)));

/**
 * Whole rings, with radii from 420 down to 250. They step by 34 but are 35 thick, so no sky shows
 * between them. In the ending the meadow is drawn later and hides their lower half; without it
 * they would be seen as circles.
 */
export const rainbow = flat(
  [red, orange, yellow, green, blue, violet].map((tone, i) => dot(0, 0, 420 - i * 34, 'none', `stroke="${tone.light}" stroke-width="35"`)).join(''),
);
/** Some of it is already inside. */
export const bitten = picture(
  path('M-76 -26Q-92 60 0 74Q92 60 76 -26Q62 -6 46 -20Q34 4 16 -12Q0 8 -16 -12Q-34 4 -46 -20Q-62 -6 -76 -26Z', green.dark) +
    path('M-68 -12Q-78 56 0 66Q78 56 68 -12Q58 4 44 -8Q32 14 16 0Q0 18 -16 0Q-32 14 -44 -8Q-58 4 -68 -12Z', lime.base) +
    path('M-68 -12Q-78 56 0 66Q-44 40 -44 -8Q-58 4 -68 -12Z', lime.light) +
    line('M0 62Q-22 34 -12 8M4 62Q26 36 24 10M10 62Q50 48 54 6', white.light, 6) +
    box(-44, 30, 88, 36, red.base, 8) +
    write(0, 46, '奖品', { size: 30, fill: white.light }),
);
/** The prize, as long as it is there. */
export const cabbage: Held = {
  art: at(
    16,
    16,
    path('M-66 -20Q-98 -62 -52 -72Q-34 -106 0 -92Q34 -106 52 -72Q98 -62 66 -20Z', green.dark) +
      path('M-76 -46Q-92 60 0 74Q92 60 76 -46Q54 -70 40 -52Q20 -80 0 -56Q-20 -80 -40 -52Q-54 -70 -76 -46Z', lime.base) +
      path('M-76 -46Q-92 60 0 74Q-46 40 -40 -52Q-54 -70 -76 -46Z', lime.light) +
      line('M0 62Q-30 14 -18 -34M4 62Q34 14 22 -34M0 60V-40', white.light, 6) +
      // No words: she turns round with it.
      path('M-74 24Q0 44 74 24L68 46Q0 64 -68 46Z', red.base) +
      path('M0 40L-40 18V62ZM0 40L40 18V62Z', red.dark) +
      dot(0, 40, 10, red.base),
    0.18,
  ),
  size: 130,
  grip: [16, 26],
};
/**
 * The second half of each wisp mirrors the first, so it swings left, then right, and ends 64 above
 * its foot.
 */
export const steam = picture([-40, 0, 40].map((x) => line(`M${x} 0q-12 -16 0 -32t0 -32`, white.light, 9)).join(''));
/** Garden or not. */
export const drool = picture(
  path('M-34 0Q-44 34 -32 52Q-20 34 -26 0ZM20 0Q8 50 24 74Q40 50 30 0Z', sky.base) + path('M24 40q-8 14 0 22 8 -8 0 -22Z', white.light),
);
/**
 * Twelve petals at 30 degrees each; the even number keeps two of the same red from meeting where
 * the ring closes. They reach in to 23 from the middle, and the yellow disc of 36 covers those
 * ends.
 */
export const prize = picture(
  path('M-20 20L-34 84L-14 70L0 86L14 70L34 84L20 20Z', red.dark) +
    times(12, (i) => at(0, 0, oval(0, -40, 13, 17, i % 2 ? red.base : red.light), 1, i * 30)) +
    dot(0, 0, 36, yellow.base) +
    write(0, 0, '一等', { size: 32, fill: red.dark }),
);
/**
 * The white face is set 2 below the top but 10 above the bottom, so the dark card shows as a
 * thicker lower edge.
 */
export const minusCard = picture(
  box(-88, -52, 176, 104, ink.base, 12) +
    box(-82, -50, 164, 92, white.light, 8) +
    write(0, -24, '会动', { size: 34 }) +
    write(0, 16, '-100', { size: 44, fill: red.base }),
);
/** Bare earth, and he sits in the middle of it. */
export const plot = picture(
  oval(0, 0, 420, 78, walnut.dark) +
    oval(0, -5, 412, 72, walnut.base) +
    times(4, (i) => line(`M${-340 + Math.abs(i - 1.5) * 60} ${-46 + i * 28}H${340 - Math.abs(i - 1.5) * 60}`, walnut.dark, 8)),
);
/**
 * Sixteen tufts of two blades, 44 apart. The outer ones stand lower to follow the curve of the
 * hill: the first starts at y -182.5, the middle ones at -245.5.
 */
export const meadow = picture(
  oval(0, 0, 620, 330, lime.base) +
    times(16, (i) =>
      line(`M${-330 + i * 44} ${-250 + Math.abs(i - 7.5) * 9}l-6 -18M${-322 + i * 44} ${-250 + Math.abs(i - 7.5) * 9}l6 -20`, green.base, 6),
    ),
);
