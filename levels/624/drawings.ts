/** A tower without a staircase, and what lies about below it. */
import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { strip } from 'art/strip';
import { at, box, chance, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { GINGER, ropeArt } from './ropes';

const { sky, blue, grey, ink, violet, yellow, green, lime, orange, red, walnut, wood, white, sand, teal, coral, pink } = TONES;

const stones = (w: number, from: number, to: number): Svg => {
  const random = chance(624);
  return times(46, () => {
    const [x, y, long] = [(random() - 0.5) * (w - 70), from + random() * (to - from), 26 + random() * 26];
    return box(x - long / 2, y, long, 17, random() > 0.5 ? mix(grey.base, grey.light, 0.55) : mix(grey.base, grey.dark, 0.28), 6);
  });
};
/** She has jumped out of it. Its sill is at (0, 0). */
const hatch: Svg =
  path('M-66 0V-92Q-66 -158 0 -158T66 -92V0Z', grey.deep) +
  path('M-54 0V-90Q-54 -146 0 -146T54 -90V0Z', ink.deep) +
  path('M-54 0V-90Q-54 -128 -30 -140Q-20 -60 -46 0ZM54 0V-90Q54 -128 30 -140Q20 -60 46 0Z', coral.base) +
  oval(0, -52, 20, 26, yellow.light, 'opacity=".3"');
const sill: Svg = box(-84, -8, 168, 26, grey.deep, 8) + box(-84, -10, 168, 18, grey.light, 7);

/** Its foot is at (0, 0), 300 wide; her window lies 720 above it, and 75 to the left. */
export const tower = picture(
  shadow(360) +
    path('M-152 0L-140 -930H140L152 0Q0 16 -152 0Z', grey.dark) +
    path('M-148 -2L-136 -930H100L110 6Q-30 10 -148 -2Z', grey.base) +
    stones(290, -900, -30) +
    path('M-176 -950H176L160 -900H-160Z', grey.dark) +
    times(5, (i) => box(-176 + i * 76, -990, 48, 46, grey.base, 5)) +
    path('M-190 -990L0 -1230L190 -990Q0 -960 -190 -990Z', violet.dark) +
    path('M-184 -992L0 -1222L40 -980Q-80 -972 -184 -992Z', violet.base) +
    at(-75, -720, hatch + sill),
);

const leaf = (x: number, y: number, turn: number, c: string): Svg =>
  at(x, y, path('M0 -24C16 -18 24 0 14 14L0 22L-14 14C-24 0 -16 -18 0 -24Z', c) + line('M0 -14V16', green.deep, 2.4), 1, turn);
/** Nobody has ever cut it: 170 wide, its foot at (0, 0). */
export const ivy = picture(
  (() => {
    const random = chance(77);
    const leaves = times(74, (i) => {
      const y = -8 - (i / 74) * 292;
      return leaf((random() - 0.5) * (176 - i * 0.4), y, random() * 120 - 60, [green.base, green.dark, lime.dark, green.light][i % 4] ?? green.base);
    });
    return path('M-92 4Q-104 -180 -70 -290Q0 -330 70 -290Q104 -180 92 4Z', green.deep) + leaves;
  })(),
);
/** It shines through the ivy. */
export const up = picture(glow(dot(0, 0, 34, yellow.light, 'opacity=".35"') + dot(0, 0, 21, ink.deep) + path('M0 -12L12 8H-12Z', yellow.base)));

export const branch = picture(
  line('M150 26Q60 10 -74 16', walnut.dark, 25) +
    line('M150 22Q60 6 -74 12', walnut.base, 17) +
    line('M30 8Q0 40 -40 46', walnut.base, 9) +
    leaf(-76, 20, -70, green.base) +
    leaf(-44, 50, -110, lime.dark) +
    leaf(-60, -2, -40, green.light),
);
/** Still warm. */
export const dent = picture(
  line('M-44 4Q0 24 44 4', walnut.deep, 9) + line('M-16 -14q6 -8 0 -16M8 -14q6 -8 0 -16', white.light, 4.5, 'opacity=".8"'),
);

const peg = (x: number): Svg => box(x - 5, -12, 11, 30, wood.dark, 4) + box(x - 5, -12, 6, 30, wood.light, 3);
/** Apart from its post: a thumb between the two means what hangs there. */
export const washing = picture(line('M-96 -16Q20 22 120 -4', sand.light, 5));
export const post = picture(box(-104, -40, 17, 480, walnut.dark, 7) + box(-104, -40, 8, 480, walnut.base, 5));
export const pegs = picture(peg(-36) + peg(36));
/** As they hang, the seat to the back. */
export const hung = picture(
  path('M-42 0H42L46 54L40 158H10L0 70L-10 158H-40L-46 54Z', red.dark) +
    path('M-38 2H30L32 50L4 60L-12 152H-35L-41 54Z', red.base) +
    box(-44, -3, 88, 16, white.light, 6) +
    box(-43, 146, 36, 17, white.light, 6) +
    box(7, 146, 36, 17, white.light, 6) +
    path('M-16 26H16V50H-16Z', red.deep) +
    dot(-9, 38, 4, white.light) +
    dot(9, 38, 4, white.light),
);
/** It goes on and on, down the hill; from his chin. */
export const beard = picture(
  strip(70, 210, {
    tone: white,
    waves: 5,
    round: 20,
    print: (_, h) =>
      times(4, (i) => line(`M${-26 + i * 17} 0${times(6, (k) => `q${k % 2 ? -10 : 10} ${h / 12} 0 ${h / 6}`)}`, i % 2 ? grey.light : white.dark, 5)),
    more: (_, h) => at(0, h - 26, pair(path('M0 0Q16 -20 32 -13Q36 0 32 13Q16 18 0 0Z', red.base)) + dot(0, 0, 8, red.dark)),
  }),
);
/** From her needles, to be continued. */
export const scarf = picture(at(0, 0, ropeArt('scarf', 190)));
/** Out of the top bag, and down to the grass. */
export const bill = picture(at(0, 0, ropeArt('bill', 208)));
const bag = (w: number, h: number, c: typeof red): Svg =>
  line(`M${-w * 0.24} ${-h}q0 -26 ${w * 0.24} -26t${w * 0.24} 26`, c.deep, 6) +
  box(-w / 2, -h, w, h, c.dark, 6) +
  box(-w / 2, -h, w * 0.74, h - 3, c.base, 6) +
  dot(-w * 0.12, -h * 0.5, w * 0.13, c.light);
export const bags = picture(shadow(120) + at(0, 0, bag(104, 78, teal)) + at(-6, -74, bag(84, 62, pink)) + at(4, -134, bag(62, 48, yellow)));
export const fallen = picture(
  shadow(170) + at(-6, 0, bag(104, 78, teal)) + at(70, -26, bag(84, 62, pink), 1, 84) + at(-66, -18, bag(62, 48, yellow), 1, -74),
);
/** Out of the bin hangs what is left of her. */
export const lock = picture(line('M0 0Q-20 10 -14 34T-26 62', GINGER.dark, 17) + line('M0 0Q-20 10 -14 34T-26 60', GINGER.base, 11));
export const plait = picture(at(0, 0, ropeArt('plait', 120)));

/** What curls out from behind the tower and rises and falls; its root is at (0, 0). */
const spike = (x: number, y: number, turn: number): Svg => at(x, y, path('M-13 4L0 -22L13 4Z', orange.base), 1, turn);
export const tail = picture(
  spike(40, -24, -6) +
    spike(78, -16, 16) +
    spike(112, 2, 34) +
    line('M0 12Q70 -8 116 26T150 -14', green.dark, 35) +
    path('M-10 -16Q70 -28 120 12Q138 24 144 -22L164 -34Q168 30 136 44Q110 50 76 24Q40 6 -10 34Z', green.base) +
    path('M138 -20L150 -62L176 -26Q160 -14 138 -20Z', orange.base),
);
/** From hand to hand and under her feet; it turns around its middle. */
export const skipped = picture(
  line('M-78 0C-108 210 108 210 78 0', blue.deep, 11) + line('M-78 0C-108 210 108 210 78 0', blue.base, 7) + pair(box(69, -22, 18, 30, red.base, 7)),
);
/** She doesn't lose a minute. */
export const begun = picture(at(0, 0, ropeArt('scarf', 42)));
/** It grows and shrinks at his nose. */
export const snore = picture(dot(0, 0, 30, sky.dark, 'opacity=".35"') + dot(-2, -2, 26, sky.light, 'opacity=".6"') + dot(-10, -11, 6, white.light));
/** Out of the lift, over the grass. */
export const beam = picture(
  glow(path('M-66 0H66L150 110Q0 170 -150 110Z', yellow.light, 'opacity=".6"') + path('M-60 0V-250H60V0Z', yellow.light, 'opacity=".35"')),
);
