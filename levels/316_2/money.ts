/** 老钱's money, each in its hiding place. */

import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { bundle, coin, drop, note } from 'art/things/home-parts';

const { coral, white, grey, sky, violet, wood, ink, yellow } = TONES;

/** A bundle that stands, with a white band around it. */
const upright = (art: Svg = ''): Svg =>
  box(-66, -40, 132, 84, coral.dark, 8) +
  box(-66, -44, 132, 82, coral.base, 8) +
  box(-58, -36, 116, 66, coral.light, 5) +
  dot(-46, -3, 9, coral.dark) +
  dot(46, -3, 9, coral.dark) +
  box(-33, -46, 66, 92, white.base, 5) +
  art;

/** 250: somebody has drawn a face on the band, just where one's own was. */
export const fool = picture(
  upright(
    line('M-20 -24q8 -8 14 0M6 -24q8 -8 14 0', ink.dark, 5) +
      dot(-12, -8, 6, ink.dark) +
      dot(12, -8, 6, ink.dark) +
      path('M-22 8H22Q20 34 0 34T-22 8Z', ink.dark) +
      path('M-8 20H12Q14 40 2 40T-8 20Z', TONES.red.base),
  ),
);

/** Four coins beside the mug. */
export const change = picture(coin(-24, -13, 15) + coin(32, -13, 15) + coin(56, -11, 12) + coin(-4, -10, 12));

/** 120: the patient must not be moved. */
export const patient = picture(
  box(-44, -34, 88, 34, white.dark, 6) +
    box(-44, -34, 24, 18, white.light, 8) +
    bundle(4, -12, 66) +
    at(14, -34, prop('adhesive-bandage', 30), 1, 16) +
    box(-26, -16, 70, 20, sky.base, 6) +
    box(-26, -16, 70, 6, sky.light, 3),
);

/** 50, at the very end of the roll. */
export const strip = picture(
  path('M-22 0H22V150Q22 176 -6 186L-60 204Q-84 212 -108 206L-112 174Q-86 180 -64 170L-34 158Q-22 152 -22 136Z', white.light) +
    path('M-22 0H-12V140Q-12 156 -30 162L-60 174Q-84 186 -112 178L-112 174Q-86 180 -64 170L-34 158Q-22 152 -22 136Z', white.dark) +
    line('M-16 40H16M-16 84H16M-16 126H14', white.deep, 2.5, 'stroke-dasharray="5 6"'),
);
export const fifty = picture(note(0, -8, 92, -9) + at(0, 0, line('M-60 -4v20', white.dark, 3)));

/** What a sock says that has been kept for this. */
export const whiff = picture(times(3, (i) => line(`M${i * 22 - 22} ${i % 2 ? -10 : 0}q-10 -12 0 -24t0 -24`, TONES.lime.dark, 7, 'opacity=".8"')));
export const sock = picture(
  path('M-20 8H22L20 66Q20 74 28 78L52 88Q62 94 58 106Q54 114 44 112L-4 104Q-26 98 -24 78Z', TONES.green.dark) +
    path('M-20 8H12L10 66Q10 78 20 82L46 94Q54 98 50 106L-2 98Q-20 92 -20 76Z', TONES.green.base) +
    box(-22, 2, 46, 14, TONES.lime.light, 6) +
    line('M-10 40h14M-8 54h10', TONES.lime.light, 4),
);
/** A square toe. */
export const ten = picture(path('M22 76L58 80L56 108L18 104Z', coral.base) + line('M26 82L54 85M25 90l28 3', coral.light, 3));
export const peg = picture(path('M-9 -4h6l3 30 3 -30h6l-2 40h-14Z', wood.base) + box(-8, 8, 16, 6, grey.dark, 2));

export const six = picture(times(6, (i) => coin(-50 + i * 20, (i - 2.5) ** 2 * 4 - 14, 12)));

/** It sits too low, and looks the other way. */
const rubber =
  path('M-40 -30Q-52 -46 -44 -52Q-30 -46 -20 -44H10Q40 -40 38 -18Q36 0 0 0T-40 -30Z', yellow.dark) +
  path('M-40 -32Q-52 -48 -44 -54Q-30 -48 -20 -46H10Q38 -42 34 -22Q30 -8 0 -8T-40 -32Z', yellow.base) +
  dot(14, -58, 25, yellow.dark) +
  dot(13, -61, 24, yellow.base) +
  path('M-14 -30Q2 -40 16 -26Q4 -14 -14 -30Z', yellow.dark) +
  path('M32 -62Q54 -66 58 -56Q54 -46 34 -50Z', TONES.orange.base) +
  dot(16, -68, 8, white.light) +
  dot(12, -69, 4.5, ink.dark);
export const duck = picture(rubber);
export const duckIcon = picture(at(-4, 24, rubber, 0.56));

/** 260: hung up to dry, where it was washed. */
export const laundered = picture(
  line('M-62 -14Q0 8 62 -14', grey.light, 5) +
    [-34, 0, 34].map((x, i) => at(x, 14 + (i === 1 ? 6 : 0), note(0, 10, 44, 90) + box(-4, -18, 8, 16, wood.base, 2))).join('') +
    [-20, 18].map((x) => drop(x, 60, 5)).join(''),
);

const shade =
  line('M0 -120V92Q0 110 16 110T30 92', violet.deep, 9) +
  path('M-86 -72Q-80 -142 0 -142T86 -72Q70 -88 54 -72Q40 -88 27 -72Q14 -88 0 -72Q-14 -88 -27 -72Q-40 -88 -54 -72Q-70 -88 -86 -72Z', violet.base) +
  path('M-27 -72Q-22 -130 0 -142Q22 -130 27 -72Q14 -88 0 -72Q-14 -88 -27 -72Z', violet.light) +
  line('M0 -142v-14', violet.deep, 8);
/** 200: it keeps dry while he does not. Its handle sticks out below the curtain. */
export const sheltered = picture(shade + bundle(0, 0, 104) + bundle(2, -22, 100));
export const shower = picture(
  line('M-60 -10V-40H20', grey.dark, 9) +
    path('M-10 -40H54L44 -20H0Z', grey.base) +
    times(4, (i) => drop(4 + i * 12, 12 + (i % 2) * 26, 5, sky.dark)),
);

/** 300, and some plaster. */
export const rubble = picture(
  times(5, (i) =>
    at(
      -72 + i * 36,
      -((i * 7) % 16),
      path('M-20 4l6 -24 22 -6 14 16 -4 14Z', TONES.mint.deep) + path('M-20 0l6 -24 22 -6 14 16 -4 14Z', TONES.mint.base),
    ),
  ),
);

/** 88, below a mountain of air. One of the shirts has a curious pattern. */
export const washing = picture(
  path('M-74 0Q-92 -40 -58 -54Q-64 -96 -20 -98Q0 -128 30 -104Q70 -102 62 -62Q92 -44 74 0Z', sky.base) +
    path('M-58 -54Q-64 -96 -20 -98Q-4 -70 -22 -44Q-42 -34 -58 -54Z', yellow.base) +
    path('M-20 -98Q0 -128 30 -104Q40 -86 22 -72Q-4 -70 -20 -98Z', violet.light) +
    path('M22 -72Q50 -84 62 -62Q80 -40 60 -26Q30 -22 18 -44Z', coral.base) +
    note(44, -48, 34, -18) +
    path('M-74 0Q-84 -30 -60 -40Q-30 -44 -26 0Z', TONES.pink.light) +
    path('M-30 0Q-34 -40 8 -42Q40 -34 34 0Z', white.base) +
    line('M-10 -34q12 10 26 0', white.dark, 5) +
    oval(0, -2, 70, 6, ROLE.shade, 'opacity=".15"'),
);
export const lucky = picture(bundle(0, 0, 74));
