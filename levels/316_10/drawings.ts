/** A playground on a fresh morning. */
import { picture } from 'art';
import { glow } from 'art/light';
import { TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { yellow, red, ink, white, cream, sand, grey, walnut, wood, teal, orange, pink, sky, blue } = TONES;

/** Fresh lines, for people who have to stand somewhere. */
export const ground = picture(
  box(-400, 0, 800, 1400, orange.light) +
    box(-400, 0, 800, 12, cream.light) +
    times(2, (row) => times(4, (i) => oval(-255 + i * 170, 190 + row * 235, 74, 20, cream.light, 'opacity=".75"'))) +
    line('M-400 226H400M-400 462H400', cream.light, 7, 'opacity=".6"'),
  { shines: false },
);
/** Where they have to look. */
export const nappies = picture(
  shadow(96) +
    box(-48, -76, 96, 76, sky.base, 10) +
    box(-48, -76, 96, 16, sky.light, 8) +
    box(-42, -54, 84, 44, white.light, 8) +
    write(0, -32, '尿布', { size: 38, fill: ink.dark }),
);
/**
 * The pickets stand 58 apart, from -380 to 374. Both rails come after them and so run across their
 * fronts.
 */
export const fence = picture(
  times(14, (i) => at(-380 + i * 58, 0, path('M-17 0V-66L0 -84L17 -66V0Z', white.light))) +
    box(-400, -50, 800, 12, white.base) +
    box(-400, -22, 800, 12, white.base),
);
/**
 * Five rungs climb from -26 to -154 in steps of 32. The lighter red lies over the darker and
 * leaves its lower edge showing.
 */
export const slide = picture(
  shadow(180) +
    line('M-70 0V-190M-20 0V-190', grey.base, 11) +
    times(5, (i) => line(`M-70 ${-26 - i * 32}H-20`, grey.light, 8)) +
    path('M-78 -200H-6L112 -14H160V8H96L-30 -178H-78Z', red.base) +
    path('M-78 -200H-6L112 -14H160V-6H104L-16 -188H-78Z', red.light) +
    line('M-76 -200v-46h60v46', yellow.base, 10),
);
/** A very long beard, and nobody finds it strange. */
export const beard = picture(
  path('M-44 -20Q-50 30 -30 60Q-16 96 -4 60Q8 92 20 56Q48 30 42 -20Z', white.light) + path('M-44 -20Q-50 30 -30 60Q-20 30 -18 -10Z', white.base),
);
/**
 * i * i * 5 gives 0, 5, 20 and 45, so the lace drops faster towards the side, as the brim does.
 */
export const bonnet = picture(
  path('M-56 24Q-72 -60 0 -66Q72 -60 56 24Q50 -24 0 -26Q-50 -24 -56 24Z', pink.light) +
    pair(times(4, (i) => dot(12 + i * 15, -56 + i * i * 5, 11, white.light))) +
    path('M-50 30l-14 26 24 -8ZM-50 30l14 26 -24 -2Z', pink.base),
);
/**
 * The sole comes last and covers the lower edge of the upper.
 */
export const slipper = picture(
  path('M-30 0Q-34 -24 -6 -24Q30 -22 32 0Z', blue.base) +
    line('M-22 -20v18M-6 -24v22M10 -22v20M-30 -10H28', cream.light, 3) +
    box(-32, -3, 66, 8, walnut.base, 4),
);

/**
 * Eight rays, 45 degrees apart, close the circle; the white dot of radius 24 hides where they
 * begin.
 */
export const flash = picture(glow(times(8, (i) => at(0, 0, path('M-5 -24L0 -58L5 -24Z', yellow.light), 1, i * 45)) + dot(0, 0, 24, white.light)));
/**
 * The origin is the end in his hand. The phone is centred on x 64, and recruit.tsx puts the flash
 * at 64 as well, so the two have to move together.
 */
export const stick = picture(
  line('M0 0L58 -96', ink.dark, 7) +
    at(
      64,
      -116,
      box(-30, -46, 60, 88, ink.deep, 10) +
        glow(box(-24, -38, 48, 70, sky.light, 5)) +
        dot(0, -8, 15, yellow.light) +
        line('M-8 6Q0 14 8 6', red.base, 4),
      1,
      14,
    ),
);
/**
 * The grey hem repeats the lower curve of the white cloth; change both paths or the hem comes
 * loose.
 */
export const flag = picture(
  line('M0 0V-190', wood.dark, 9) +
    path('M4 -188Q44 -206 78 -186T148 -190V-100Q112 -84 78 -100T4 -96Z', white.light) +
    path('M4 -110Q44 -122 78 -106T148 -108V-100Q112 -84 78 -100T4 -96Z', grey.light),
);
/**
 * The hanging strip is drawn first, so that the roll covers its upper end.
 */
export const roll = picture(
  path('M30 -10Q46 40 26 92H64Q80 40 62 -10Z', white.light) +
    line('M29 40h40M27 72h40', white.dark, 3) +
    oval(0, 0, 64, 40, white.light) +
    oval(-24, 0, 30, 38, white.base) +
    oval(-24, 0, 12, 16, sand.dark),
);
/**
 * The blue underside shares its corners at -70 and 70 with the white shape.
 */
export const pillow = picture(
  path('M-70 20Q-80 -24 -60 -26Q0 -36 60 -26Q80 -24 70 20Q0 30 -70 20Z', white.light) + path('M-70 20Q0 30 70 20L68 8Q0 18 -70 8Z', sky.light),
);
/**
 * Each letter is larger, higher and further right than the one before.
 */
export const zzz = picture(
  write(0, 0, 'z', { size: 54, fill: blue.dark }) +
    write(34, -36, 'z', { size: 72, fill: blue.dark }) +
    write(82, -84, 'Z', { size: 92, fill: blue.dark }),
);
/**
 * At scale 1.66 in the ending the left splash reaches -194 * 1.66, about -322, which still fits a
 * poster that ends at -350.
 */
export const puddle = picture(
  oval(0, 0, 150, 34, yellow.base) +
    oval(0, -3, 138, 27, yellow.light) +
    oval(160, 14, 26, 8, yellow.base) +
    oval(-176, 6, 18, 6, yellow.base) +
    oval(-50, -12, 50, 6, white.light),
);
/**
 * This stays bare markup, not a picture, because the ending sews it onto a figure's look.
 */
export const onHead =
  path('M-50 -26H50Q46 22 0 30Q-46 22 -50 -26Z', white.light) + box(-52, -32, 104, 16, sky.light, 7) + pair(dot(38, -24, 7, pink.base));
/**
 * i % 2 lowers the second and fourth drop by 14, so they don't fall in a row.
 */
export const drips = picture(glow(times(4, (i) => path(`M${-24 + i * 16} ${(i % 2) * 14}q-9 16 0 22q9 -6 0 -22Z`, yellow.base))));
/**
 * Four scallops of 28 fit the upper tier's 112 exactly; six of 27 make 162 and overhang the lower
 * one by 2.
 */
export const cake = picture(
  shadow(150) +
    box(-80, -70, 160, 70, pink.base, 12) +
    box(-56, -124, 112, 58, pink.light, 12) +
    times(6, (i): Svg => path(`M${-80 + i * 27} -70q13 34 27 0Z`, white.light)) +
    times(4, (i): Svg => path(`M${-56 + i * 28} -124q14 28 28 0Z`, white.light)) +
    times(5, (i) => dot(-44 + i * 22, -132, 10, red.base)) +
    oval(0, 0, 100, 10, teal.light),
);

export const pit = picture(
  oval(0, 0, 176, 44, wood.dark) + oval(0, -4, 164, 36, sand.light) + oval(70, -8, 60, 18, sand.base) + path('M20 -10Q50 -46 84 -14Z', sand.light),
);
/**
 * The front edge of the pit once more, as wide as the pit itself. The scene draws it after the
 * bear and the dog, so they seem to be inside.
 */
export const rim = picture(path('M-176 0Q-170 44 0 46T176 0Q172 26 0 32T-176 0Z', wood.light));
