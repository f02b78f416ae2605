/** A hot spring on a winter's night, and the basket in which all clothes have ended up. */

import { picture } from 'art';
import { ROLE, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { at, box, chance, dot, line, oval, path, type Svg, times } from 'art/svg';

const { violet, blue, white, sky, teal, green, grey, ink, yellow, red, wood, walnut, orange } = TONES;

/**
 * One source for all that is scattered here, used up in order. The argument of `night` is worked
 * out first, so `garden` takes 18 numbers for its nine patches of snow, then 102 for 34 stars, and
 * `deep` goes on from there. One more call moves whatever comes after it.
 */
const random = chance(23);
/**
 * All is measured in `r`, so a rock keeps its shape at any size. With 44 it is 88 wide at the
 * foot, and the snow rises to 29 above `y`, a little over the stone's 26.
 */
const rock = (x: number, y: number, r: number): Svg =>
  path(
    `M${x - r} ${y + r * 0.5}Q${x - r * 1.1} ${y - r * 0.5} ${x - r * 0.2} ${y - r * 0.6}Q${x + r} ${y - r * 0.6} ${x + r} ${y + r * 0.5}Z`,
    ink.dark,
  ) +
  path(
    `M${x - r * 0.9} ${y - r * 0.06}Q${x - r * 0.8} ${y - r * 0.6} ${x - r * 0.1} ${y - r * 0.66}Q${x + r * 0.7} ${y - r * 0.66} ${x + r * 0.9} ${y}Q${x} ${y - r * 0.3} ${x - r * 0.9} ${y - r * 0.06}Z`,
    white.base,
  );
/**
 * It rises 104 from its foot, and `size` stretches it from there: at 1.8 it is about 187 high.
 */
const wisp = (x: number, y: number, size: number): Svg => at(x, y, line('M0 0q-22 -26 0 -52t0 -52', white.light, 18, 'opacity=".3"'), size);
/**
 * The mountains come after the stars and the moon, hide the low ones and cut off the moon's lower
 * edge. They end flat at y 0, so `low`, which is drawn over them, has to reach higher than that.
 */
const night = (low: Svg): Svg =>
  box(-364, -900, 728, 1800, blue.deep) +
  times(34, () => dot(-350 + random() * 700, -860 + random() * 640, 2 + random() * 4, white.light)) +
  dot(-214, -330, 52, yellow.light) +
  path('M-364 -190L-230 -330L-120 -210L20 -350L170 -200L290 -300L364 -230V0H-364Z', violet.dark) +
  path('M-270 -288L-230 -330L-192 -288L-214 -276L-234 -292L-250 -276ZM-26 -304L20 -350L66 -304L40 -290L20 -306L0 -288Z', white.base) +
  low;

/**
 * The cords have to fit what scene.tsx hangs on them. The board of the hat is at 330 and its top,
 * at scale 1.1, 88 higher: 418, just past the cords' end at 412. The rocks further out stand
 * lower, from -133 in the middle to -105 at the edge, and so follow the rim of the pool.
 */
export const garden = flat(
  night(
    // Lanterns and hooks hang on them.
    [-304, 304].map((x) => line(`M${x} -900V-462`, ink.base, 6)).join('') +
      [-176, 164].map((x) => line(`M${x} -900V-412`, wood.deep, 6)).join('') +
      path('M-364 -150Q0 -200 364 -150V900H-364Z', white.dark) +
      oval(0, -74, 350, 88, teal.dark) +
      oval(0, -66, 336, 78, teal.base) +
      oval(-60, -84, 200, 26, teal.light, 'opacity=".5"') +
      [-330, -262, -186, 190, 266, 334].map((x, i) => rock(x, -140 + Math.abs(i - 2.5) * 14, 44)).join('') +
      [-250, -90, 70, 230].map((x, i) => wisp(x, -90, 1.1 + (i % 2) * 0.3)).join('') +
      path('M-364 0Q0 34 364 0V900H-364Z', white.dark) +
      path('M-364 24Q0 58 364 24V900H-364Z', grey.light) +
      times(9, (i) => oval(-310 + (i % 3) * 280 + random() * 80, 130 + Math.floor(i / 3) * 120 + random() * 40, 44, 9, white.base)),
  ),
);
/** He has the whole pool to himself. */
export const deep = flat(
  night(
    path('M-364 -40Q0 -90 364 -40V900H-364Z', teal.dark) +
      oval(0, 20, 330, 60, teal.base) +
      [-250, -100, 90, 250].map((x) => wisp(x, -30, 1.8)).join(''),
  ),
);
/**
 * There is no night behind this one: it is laid over somebody, who seems to stand in the water.
 */
export const surface = flat(
  path('M-364 30Q-270 0 -180 24T0 24T180 24T364 20V900H-364Z', teal.base) +
    path('M-364 54Q-270 24 -180 48T0 48T180 48T364 44V900H-364Z', teal.dark, 'opacity=".6"') +
    oval(0, 34, 210, 22, white.light, 'opacity=".5"'),
);

/**
 * In the scene it hangs at 376 with scale 1.15, so its own cord reaches up to 468 and overlaps the
 * end of the garden's cord at 462.
 */
export const lantern = picture(
  line('M0 -80V-46', ink.base, 5) +
    box(-30, -46, 60, 12, ink.dark, 5) +
    path('M-34 -36H34Q50 0 34 40H-34Q-50 0 -34 -36Z', orange.light) +
    line('M-40 -12H40M-40 14H40', orange.dark, 4) +
    box(-30, 38, 60, 12, ink.dark, 5),
);

/** Three hooks are empty, and one is not. */
export const hat = picture(
  box(-290, -78, 340, 20, wood.dark, 9) +
    box(-290, -80, 340, 14, wood.base, 7) +
    [-250, -170, -90, 0].map((x) => line(`M${x} -62v20q0 12 14 10`, wood.deep, 8)).join('') +
    path('M-42 8Q-42 -44 0 -44T42 8Z', ink.deep) +
    box(-46, 0, 92, 18, ink.dark, 8) +
    oval(-78, 4, 36, 13, ink.deep) +
    oval(78, 4, 36, 13, ink.deep) +
    dot(0, -14, 10, green.base) +
    dot(0, -14, 4, white.light),
);
/**
 * The half clear oval comes last and lies over the chin, so that the head seems to rise out of the
 * water.
 */
export const monkey = picture(
  dot(-48, 0, 18, walnut.dark) +
    dot(48, 0, 18, walnut.dark) +
    dot(0, 0, 50, walnut.dark) +
    dot(0, -2, 46, walnut.base) +
    path('M-34 6Q-36 -24 -14 -24Q0 -24 0 -14Q0 -24 14 -24Q36 -24 34 6Q30 36 0 36T-34 6Z', red.light) +
    line('M-22 -4q7 6 14 0M8 -4q7 6 14 0', ink.deep, 5) +
    line('M-10 18q10 8 20 0', ink.deep, 5) +
    box(-34, -66, 68, 24, white.light, 8) +
    box(-34, -50, 68, 8, sky.base, 4) +
    oval(0, 44, 66, 14, teal.light, 'opacity=".8"'),
);
/**
 * Used at two sizes, afloat in the garden and twice as large before the catcher. The dark shapes
 * show as an edge around the yellow ones.
 */
export const duck = picture(
  path('M-62 -34Q-78 -60 -60 -66Q-44 -52 -24 -52H16Q58 -44 56 -14Q50 10 0 10T-62 -34Z', yellow.dark) +
    path('M-58 -36Q-72 -58 -58 -62Q-42 -48 -24 -48H16Q52 -42 51 -16Q44 2 0 2T-58 -36Z', yellow.base) +
    dot(24, -78, 35, yellow.dark) +
    dot(23, -81, 33, yellow.base) +
    path('M50 -84Q80 -90 84 -76Q78 -62 52 -66Z', orange.base) +
    dot(30, -90, 10, white.light) +
    dot(32, -90, 6, ink.deep) +
    path('M-22 -28Q4 -42 20 -22Q0 -8 -22 -28Z', yellow.dark),
);

/**
 * Strips of 56 at steps of 60 leave gaps of 4. A `shift` of 30 is half a step and puts the joints
 * of one row over the strips of the next.
 */
const weave = (y: number, shift: number): Svg => times(13, (i) => box(-376 + i * 60 + shift, y, 56, 22, i % 2 ? wood.base : wood.light, 8));
/**
 * The inside is a picture apart from `front`, so that something can be drawn between the two.
 */
export const back = flat(
  box(-364, -170, 728, 600, walnut.dark) + box(-364, -182, 728, 22, wood.dark, 10) + box(-364, -160, 728, 70, ROLE.inside, 0, 'opacity=".35"'),
);
/**
 * Four rows, 26 apart, with every second one shifted. The rim comes after them and covers the top
 * of the first; the dark band lets the weave behind it shine through faintly.
 */
export const front = flat(
  box(-364, -46, 728, 500, wood.dark) +
    [0, 1, 2, 3].map((i) => weave(-40 + i * 26, i % 2 ? 30 : 0)).join('') +
    box(-364, -54, 728, 18, walnut.base, 9) +
    box(-364, -2, 728, 44, walnut.deep, 0, 'opacity=".82"'),
);
/** Where three stand who would rather be elsewhere. */
export const bank = flat(path('M-364 20Q-200 -26 0 0T364 -8V700H-364Z', white.dark) + path('M-364 44Q-200 -2 0 24T364 16V700H-364Z', grey.light));
