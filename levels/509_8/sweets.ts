/** Two jars of sweets, and what hangs on them. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { type Ramp, TONES } from 'art/palette';
import { at, box, dot, line, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

const { white, wood, walnut, yellow, red, ink, sky, blue, orange, pink } = TONES;

/**
 * The path is the right twist of the paper only, and pair adds the left one. The upper disc is
 * smaller and shifted by -2, so the dark one shows 5 wide at the right but only 1 at the left. The
 * word goes on last, and may be empty.
 */
const wrapped = (c: Ramp, word: Svg): Svg =>
  pair(path('M22 0L48 -20Q42 -4 50 4Q42 8 46 22L22 4Z', c.dark) + line('M28 -1L42 -10M28 2L41 12', c.light, 3)) +
  dot(0, 0, 31, c.dark) +
  dot(-2, -2, 28, c.base) +
  word;
/**
 * Sweet and lid take the same ramp, so that the colour tells which jar a sweet belongs to.
 */
const brown: Ramp = { light: orange.light, base: wood.dark, dark: walnut.base, deep: walnut.deep };
const silver: Ramp = { light: white.light, base: sky.dark, dark: blue.dark, deep: blue.deep };
/** What is eaten with it gets younger. */
export const pastSweet = picture(wrapped(brown, write(0, -1, '前', { size: 38, fill: white.light })));
/** And with this one it gets older. */
export const futureSweet = picture(wrapped(silver, write(0, -1, '后', { size: 38, fill: white.light })));

/**
 * Only the glass. The scene puts the sweets over it and the lid over them, so they seem to lie
 * inside.
 */
export const jarBack = picture(
  glow(
    path('M-82 0Q-92 -4 -92 -22V-118Q-92 -140 -72 -146H72Q92 -140 92 -118V-22Q92 -4 82 0Z', white.light, 'opacity=".38"') +
      box(-78, -158, 156, 16, white.light, 8, 'opacity=".7"'),
  ),
);
/**
 * The lid spans -180 to -128 and so hides the neck of the glass, which ends at -142.
 */
const lid = (c: Ramp, words: Svg): Svg =>
  glow(line('M-78 -30V-96', white.light, 8, 'opacity=".6"')) + box(-86, -178, 172, 50, c.deep, 12) + box(-86, -180, 172, 44, c.dark, 12) + words;
export const pastJar = picture(lid(brown, write(0, -157, '从前', { size: 40, fill: yellow.light })));
export const futureJar = picture(lid(silver, write(0, -157, '以后', { size: 40, fill: white.light })));

/** Sugar hearts; whoever mixes up the jars loses one. */
const heart = 'M0 22C-34 -2 -30 -26 -13 -26Q-3 -26 0 -15Q3 -26 13 -26C30 -26 34 -2 0 22Z';
/**
 * The fill has the same outline. It covers the inner half of the stroke, and 2.5 of the 5 stay
 * visible as a white rim.
 */
export const heartShape = picture(path(heart, ink.dark, `stroke="${white.light}" stroke-width="5"`));
export const heartFill = picture(path(heart, red.base) + glow(dot(-12, -14, 5, pink.light)));

/** 钱总 on the line. */
export const post = picture(
  shadow(60) + box(-13, -150, 26, 152, wood.dark, 6) + box(-13, -150, 16, 152, wood.base, 6) + box(-44, -160, 88, 14, walnut.base, 5),
);
export const telephone = picture(
  path('M-44 0L-34 -44H34L44 0Q44 10 34 10H-34Q-44 10 -44 0Z', red.dark) +
    path('M-42 -3L-33 -42H30L38 -3Q38 5 30 5H-34Q-42 5 -42 -3Z', red.base) +
    path('M-56 -40Q-58 -66 -34 -68H34Q58 -66 56 -40H30Q30 -50 20 -50H-20Q-30 -50 -30 -40Z', red.dark) +
    path('M-54 -44Q-54 -66 -34 -66H34Q52 -66 52 -46H32Q30 -54 20 -54H-20Q-30 -54 -32 -44Z', red.light) +
    box(-42, -34, 84, 32, white.light, 4) +
    write(0, -18, '别给妈妈', { size: 20, fill: red.dark }),
);
/**
 * Apart from the telephone, because it is shown and hidden by itself, and a sweet held into it
 * does not touch the set.
 */
export const ringing = picture(pair(line('M62 -50q10 -14 2 -30M76 -42q16 -22 4 -48', yellow.base, 6)));

/**
 * The bristles start at 6 and the wood reaches down to 10, so their upper ends vanish behind it.
 */
export const brush = picture(
  times(7, (i) => line(`M${-36 + i * 12} 6V24`, white.dark, 7)) + box(-46, -16, 92, 26, yellow.dark, 11) + box(-46, -17, 92, 20, yellow.base, 10),
);
/** To taste. */
export const sample: Held = { art: at(16, 16, wrapped(silver, ''), 0.3), size: 84, grip: [16, 22] };
