/** A hut where somebody gives extra lessons. */

import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { white, grey, sand, cream, wood, walnut, sky, teal, green, lime, orange, red, yellow, violet, blue, ink, coral } = TONES;

// what grows on the blackboard
lettering('0123456789+−×÷=');
/**
 * Returns bare art; sums turns it into a picture later. The sums use no characters but those in
 * the lettering call above, with '−' and not a hyphen.
 */
const chalk = (words: string): Svg => glow(write(0, 0, words, { size: 43, fill: cream.light }));
/** The heading, and then sums without an end. */
export const sums = [
  glow(write(0, 0, '今晚就写一点点', { size: 50, fill: yellow.light })),
  ...['27×38+56÷7−9=', '99×99−1+88×6=', '7×7×7×7−1='].map(chalk),
].map((art) => picture(art));

/** Light falls from her eyes on all of them. */
export const stare = picture(
  glow(path('M-80 0L-520 690H420L80 0Z', yellow.light, 'opacity=".34"') + path('M-56 0L-330 690H260L56 0Z', yellow.light, 'opacity=".3"')),
);
export const alert = picture(glow(path('M-20 -96H20L12 -30H-12Z', red.base) + dot(0, -6, 15, red.base)));

// the window
const NIGHT = mix(violet.deep, blue.dark, 0.5);
/**
 * At the same scale it is 3 units wider on each side than the hole in the frame, so no gap shows
 * at the edges. The hill comes last and covers the foot of the sky.
 */
export const outside = picture(
  glow(
    box(-95, -125, 190, 250, NIGHT) +
      dot(38, -66, 40, yellow.light) +
      dot(26, -76, 8, yellow.base, 'opacity=".5"') +
      [
        [-70, -96],
        [-40, -40],
        [-78, -10],
        [76, -4],
      ]
        .map(([x = 0, y = 0]) => dot(x, y, 3, white.light))
        .join('') +
      path('M-95 60Q-20 20 95 70V125H-95Z', mix(teal.deep, violet.deep, 0.4)),
  ),
);
/**
 * The even-odd rule makes the inner outline a hole, 184 by 244, just the size of the sash's pane.
 */
export const frame = picture(
  path('M-112 -140H112V140H-112ZM-92 -122V122H92V-122Z', wood.dark, 'fill-rule="evenodd"') +
    box(-124, 122, 248, 24, wood.base, 6) +
    box(-124, 122, 248, 9, wood.light, 4),
);
export const sash = picture(
  box(-92, -122, 184, 244, sky.light, 0, 'opacity=".28"') +
    line('M-86 -116H86V116H-86ZM0 -116V116M-86 0H86', wood.base, 13) +
    path('M-70 -30L-30 -96H-8L-60 -12Z', white.light, 'opacity=".3"') +
    box(-28, 96, 56, 14, yellow.base, 6),
);
/** Somebody has breathed on the pane. */
export const sadBreath = picture(
  glow(dot(0, 0, 58, white.light, 'opacity=".75"') + pair(dot(18, -12, 6, violet.base)) + line('M-22 26Q0 4 22 26', violet.base, 6)),
);

// what ties them
/** Metres of it, around two legs and a table's. */
export const strip = picture(
  path('M60 40Q120 74 180 34T300 20V62Q240 60 190 84T60 84Z', white.light) +
    [110, 160, 210, 256]
      .map((x, i) => at(x, [62, 62, 50, 42][i] ?? 50, oval(0, 0, 9, 12, 'none', `stroke="${red.base}" stroke-width="6"`)))
      .join('') +
    [0, 1, 2]
      .map((i) =>
        at(
          0,
          i * 30,
          path('M-92 -14Q0 16 92 -14V18Q0 48 -92 18Z', i % 2 ? cream.base : white.light) +
            write(0, 17, ['1+1=3', '2+2=5', '3+3=?'][i] ?? '', { size: 25, fill: i % 2 ? red.base : blue.base }),
        ),
      )
      .join(''),
);
/**
 * Strewn by remainders, not by chance, so it looks the same each time: i = 3 gives x 201 % 190 -
 * 95 = -84, y -14 - 7 = -21 and a turn of 120. Every third one is coral.
 */
export const zeros = picture(
  shadow(220) +
    times(15, (i) =>
      at(
        ((i * 67) % 190) - 95,
        -14 - ((i * 29) % 40),
        oval(0, 0, 12, 15, 'none', `stroke="${i % 3 ? red.base : coral.dark}" stroke-width="7"`),
        1,
        i * 40,
      ),
    ),
);
/**
 * One bent wire around its own middle, then moved and turned. In the chain below two rows of seven
 * cross: at i = 3 both stand at 0, 0, where the lock hides the crossing.
 */
const clipArt = (x: number, y: number, turn: number): Svg =>
  at(x, y, line('M-16 -7H12Q20 -7 20 0T12 7H-14Q-22 7 -22 -1T-14 -12H8', white.dark, 5), 1, turn);
/** Whoever has taught for long has many of them. */
export const chain = picture(
  [-1, 1].map((side) => times(7, (i) => clipArt(side * (96 - i * 32), (i - 3) * 15, side * 24))).join('') +
    dot(0, 0, 24, yellow.dark) +
    dot(0, -2, 20, yellow.base) +
    box(-4, -8, 8, 17, ink.deep, 3),
);
export const paperClip = picture(clipArt(0, 0, 30));

// things
export const seed = picture(
  path('M-34 30Q-44 -14 -24 -30H24Q44 -14 34 30Q0 40 -34 30Z', sand.base) +
    path('M-24 -30Q-34 -46 -22 -48Q0 -38 22 -48Q34 -46 24 -30Z', sand.dark) +
    box(-27, -35, 54, 9, red.base, 4) +
    write(0, 6, '鸟食', { size: 27, fill: walnut.dark }),
);
/**
 * The handle starts at -40 and covers the end of the blade, which reaches -34.
 */
export const cutter = picture(
  at(
    0,
    0,
    path('M-70 -10L-34 -12V12H-58Z', white.dark) +
      box(-40, -15, 104, 30, orange.base, 12) +
      box(-20, -6, 60, 12, ink.dark, 6) +
      box(-4, -12, 20, 14, yellow.light, 5),
    1,
    0,
  ),
);
export const armband = picture(box(-22, -12, 44, 24, red.base, 6) + write(0, 0, '班长', { size: 18, fill: yellow.light }));
/** Whoever wears a hat and a tie in the moonlight is no scarecrow. */
export const headmaster = picture(
  path('M-13 -46H13L8 -32L17 8L0 24L-17 8L-8 -32Z', red.base) +
    path('M-13 -46H13L8 -32H-8Z', red.dark) +
    box(-52, 22, 104, 50, red.dark, 10) +
    box(-52, 18, 104, 50, yellow.light, 10) +
    write(0, 43, '校长', { size: 42, fill: red.dark }),
);
/**
 * The same ring twice, broad and then narrow and one unit higher, which leaves a darker rim.
 * Without a fill the middle stays open.
 */
export const halo = picture(
  glow(
    oval(0, 0, 40, 12, 'none', `stroke="${yellow.base}" stroke-width="9"`) + oval(0, -1, 40, 12, 'none', `stroke="${yellow.light}" stroke-width="4"`),
  ),
);

/**
 * Centred on 0, 0, so that writing can be placed from the middle. The darker sheet behind sticks
 * out by 5 to the right and 7 below.
 */
const sheetOf = (w: number, h: number): Svg => box(-w / 2 + 5, -h / 2 + 7, w, h, sand.dark, 8) + box(-w / 2, -h / 2, w, h, cream.light, 8);
/**
 * The flap's upper corners are those of a sheet of 104 by 92; change both together.
 */
export const folded = picture(sheetOf(104, 92) + path('M-52 -46H52L0 -4Z', cream.dark) + write(0, 22, '规则', { size: 37, fill: red.dark }));
/**
 * The controller keeps each of them: moving under her eyes, using the pliers while a crow is
 * hungry or putting a charm on her loses, and the lighter is refused until the window is open.
 */
const RULES = ['一、老师回头，谁都别动。', '二、班长没吃饱，别动钳子。', '三、想放鞭炮，先开窗。', '四、别拿符咒对付老师。'];
// Has each character of RULES once, so a reworded rule needs this list looked over.
lettering('一二三四、老师回头，谁都别动。班长没吃饱钳子想放鞭炮先开窗拿符咒对付');
/**
 * The lines stand at -70, -2, 66 and 134. A fifth would come to 202, with the sheet ending at 210.
 */
export const rules = picture(
  sheetOf(600, 420) +
    write(0, -150, '规则', { size: 56, fill: red.dark }) +
    RULES.map((words, i) => write(0, -70 + i * 68, words, { size: 39, fill: violet.deep })).join(''),
);
export const looking = picture(
  box(-206, -31, 412, 62, violet.deep, 31) +
    write(-8, 0, '在场景内找到规则纸条', { size: 33, fill: cream.light }) +
    path('M178 -14L198 0L178 14Z', yellow.base),
);

export const whiteBeard = picture(
  path('M-52 -20Q-58 60 -46 130Q-34 190 0 206Q34 190 46 130Q58 60 52 -20Q36 4 20 -2Q0 -8 -20 -2Q-36 4 -52 -20Z', white.base) +
    line('M-26 14Q-32 90 -18 160M2 10V176M28 14Q32 90 20 156', grey.light, 5),
);
/**
 * Floors are stacked upwards, 26 each, so nine reach -234. The remainder shifts them by -10, 0,
 * 10, -5, 5 and then again from -10.
 */
export const tower = picture(
  times(9, (i) =>
    at(
      ((i * 7) % 5) * 5 - 10,
      -i * 26,
      box(-62, -26, 124, 26, [blue, red, yellow, green][i % 4]?.base ?? blue.base, 5) + box(-56, -19, 112, 12, white.light, 2),
    ),
  ),
);
/**
 * The red band comes last and hides where handle and bristles overlap, from 100 to 110.
 */
export const broom = picture(
  at(
    0,
    0,
    box(-190, -7, 300, 14, wood.dark, 7) +
      path('M-190 -7L-226 0L-190 7Z', red.base) +
      box(-190, -7, 26, 14, white.light) +
      path('M100 -16L220 -48Q240 0 220 48L100 16Z', yellow.dark) +
      path('M100 -12L214 -40Q220 -16 222 -2L100 4Z', yellow.base) +
      box(96, -20, 18, 40, red.base, 6),
  ),
);
export const leafOf = picture(sheetOf(60, 78) + line('M-18 -20H18M-18 -4H14M-18 12H18', blue.base, 5) + line('M2 18L20 34M20 18L2 34', red.base, 6));
export const glowGreen = picture(glow(oval(0, 0, 130, 70, lime.base, 'opacity=".25"')));
export const spark = picture(glow(path('M0 -20L5 -5L20 0L5 5L0 20L-5 5L-20 0L-5 -5Z', yellow.light)));
