/** A hut on the highest peak. The storm has just taken the door. */
import { picture } from 'art';
import { HANDS } from 'art/figure/limbs';
import type { Held } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, SKIN, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, clip, dot, line, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { white, ink, wood, walnut, green, mint, lime, sky, blue, violet, yellow, red, grey, orange } = TONES;

/** Northern lights over the only path up here; 290 by 480 around (0, 0). */
export const night = flat(
  box(-145, -240, 290, 480, ink.deep) +
    box(-145, -240, 290, 300, mix(ink.deep, blue.deep, 0.55)) +
    times(18, (i) => dot(-136 + ((i * 71) % 272), -232 + ((i * 47) % 250), 2 + (i % 2), white.light)) +
    path('M-145 -150Q-70 -226 0 -160T145 -190V-96Q70 -70 0 -100T-145 -70Z', green.base, 'opacity=".55"') +
    path('M-145 -128Q-60 -190 10 -130T145 -150V-112Q70 -92 0 -118T-145 -92Z', lime.light, 'opacity=".6"') +
    path('M-145 -60Q-60 -110 30 -66T145 -96V-60Q60 -36 0 -60T-145 -36Z', mint.base, 'opacity=".35"') +
    path('M-145 80L-90 -10L-50 40L10 -50L70 44L110 0L145 60V240H-145Z', mix(blue.deep, violet.deep, 0.4)) +
    path('M-90 -10L-108 20L-88 14L-74 22ZM10 -50L-14 -8L8 -16L26 -4L34 -18Z', white.light) +
    path('M-145 120Q-40 60 40 96T145 100V240H-145Z', sky.light) +
    path('M-30 240Q-20 170 30 140T20 92H34Q60 130 30 166T70 240Z', mix(sky.light, sky.base, 0.7)),
);
/** What is left of the doorway; 250 by 440 are free. */
export const frame = picture(
  box(-152, -246, 27, 472, walnut.dark, 6) +
    box(125, -246, 27, 472, walnut.dark, 6) +
    box(-164, -262, 328, 42, walnut.dark, 8) +
    box(-160, -260, 320, 26, walnut.base, 8) +
    path('M-168 -258Q-130 -286 -80 -272T20 -276T110 -270T168 -258Q140 -238 100 -250T20 -246T-60 -248T-168 -258Z', white.light) +
    [-118, 118].map((x) => line(`M${x} -222v20`, white.light, 9)).join('') +
    box(-152, 218, 304, 18, walnut.base, 5) +
    path('M-124 220Q-60 196 10 212T124 216V226H-124Z', white.light),
);
/** Next door: 220 by 200 around (0, 0). */
const HATCH = 'M-100 96V-40Q-100 -96 0 -96T100 -40V96Z';
export const cave = picture(
  path('M-116 100V-44Q-116 -114 0 -114T116 -44V100Z', walnut.dark) +
    path(HATCH, sky.dark) +
    clip(
      path(HATCH, '#000'),
      times(7, (i) => path(`M${-110 + i * 34} -110h26l-13 ${50 + (i % 3) * 22}Z`, sky.light)),
    ),
);
export const sill = picture(box(-124, -8, 248, 24, walnut.base, 8) + path('M-118 -8Q-60 -22 0 -10T118 -8V0H-118Z', white.light));
/** So stiff that he can't peel a banana. */
export const cold = picture([-72, 72].map((x) => times(4, (i) => box(x - 20 + i * 11, -12, 9, 22, sky.base, 4))).join(''));

export const shelf = picture(
  box(-62, 0, 124, 16, wood.dark, 5) + box(-62, 0, 124, 10, wood.base, 5) + line('M-40 16l8 18M40 16l-8 18', wood.deep, 8),
);
/** Long, woollen and never washed. */
const leg = (x: number): Svg =>
  at(
    x,
    0,
    line('M0 -60V-12Q0 4 22 4', green.dark, 30) +
      line('M-1 -58V-12Q0 2 20 2', green.base, 23) +
      box(-16, -74, 32, 18, yellow.base, 6) +
      line('M-11 -40h22M-11 -26h22', yellow.light, 6),
  );
export const worn = picture(leg(-20) + leg(22));
/** What was in them, with cold toes. */
const shin = (x: number): Svg =>
  at(
    x,
    0,
    line('M0 -84V-10Q0 5 14 5', mix(SKIN.fair, red.base, 0.16), 19) +
      line('M-1 -84V-11Q-1 3 14 3', SKIN.fair, 15) +
      line('M22 0q-5 1 -5 5', mix(SKIN.fair, red.base, 0.3), 2),
  );
export const shins = picture(shin(-20) + shin(22));

/** His hat, on its way to the roof. */
export const flying = picture(
  path('M-62 0Q-60 -72 0 -74T62 0Z', sky.base) +
    box(-70, -14, 140, 30, sky.dark, 14) +
    times(6, (i) => line(`M${-50 + i * 20} -8v18`, sky.base, 5)) +
    dot(0, -82, 18, sky.light),
);

export const price = picture(
  glow(box(-78, -54, 156, 108, yellow.light, 10)) +
    box(-78, -54, 156, 108, 'none', 10, `stroke="${red.base}" stroke-width="9"`) +
    write(-32, 2, '门', { size: 78, fill: ink.deep }) +
    write(40, 4, '八折', { size: 32, fill: red.base }),
);
export const flakes = picture(dot(0, 0, 9, white.light));
/** It has frozen stiff, like all else; above the brow. */
export const frosted: Svg = at(
  0,
  -104,
  path('M-50 6Q-54 -16 -34 -22Q-22 -42 0 -36Q24 -46 36 -22Q56 -16 50 6Q38 -4 26 2T0 -2T-26 2T-50 6Z', white.light) +
    line('M-40 2v13M-14 0v9M14 0v14M40 2v10', white.light, 8),
);
export const icicle: Svg = path('M-6 -32H6L0 2Z', sky.light);
export const fallen = picture(
  path('M-120 10Q-100 -30 -50 -26Q-20 -52 20 -34Q70 -44 90 -14Q124 -8 120 10Z', white.light) + path('M-90 10Q-60 -8 0 0T96 10Z', grey.light),
);

/** Hers: thin where it is far away, and 100 long before it reaches for something. */
export const sleeve = picture(path('M-9 0H9L25 100H-25Z', orange.base) + path('M-9 0H-4L-13 100H-25Z', orange.dark));
export const hand = picture(at(0, -42, HANDS.open(SKIN.fair), 2.3) + box(-30, -72, 60, 28, orange.dark, 11));

/** All his money: in both arms a bag of the usual size would disappear behind his hands. */
export const purse: Held = { art: at(16, 16, prop('money-bag', 32)), size: 104, grip: [16, 19] };

/** As large as the telephone that stood there, from the shelf up. */
export const offHook = picture(
  path('M-24 -54H24L40 -6Q41 0 34 0H-34Q-41 0 -40 -6Z', red.dark) +
    path('M-22 -51H22L35 -8H-35Z', red.base) +
    pair(box(10, -64, 9, 14, red.dark, 3)) +
    dot(0, -27, 16, white.light) +
    dot(0, -27, 6, red.dark),
);
/** It hangs over the edge of the shelf. */
export const cord = picture(line('M0 0q16 8 2 16t2 16t2 16', red.dark, 5));
