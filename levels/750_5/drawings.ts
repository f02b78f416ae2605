import { picture } from 'art';
import { glow } from 'art/light';
import { mix, TONES } from 'art/palette';
import { patch } from 'art/places/air';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

const { red, white, orange, sky, grey, ink, yellow, green, walnut, coral, cream, sand } = TONES;

/** Somebody looks out of it, between these two; (0, 0) is the middle. */
export const copterBack = picture(
  box(-8, -150, 16, 62, grey.dark, 5) +
    pair(line('M52 70L72 128', grey.dark, 9) + line('M30 132H118', grey.deep, 12)) +
    dot(0, 0, 106, orange.dark) +
    dot(0, -4, 100, orange.base) +
    dot(0, -8, 80, sky.light),
);
export const copterFront = picture(
  path('M-98 14Q0 52 98 14Q92 104 0 106Q-92 104 -98 14Z', orange.base) +
    path('M-98 14Q0 52 98 14L97 34Q0 74 -97 34Z', orange.light) +
    box(-34, 58, 68, 26, yellow.light, 12) +
    pair(dot(78, 58, 12, white.light)) +
    path('M-62 -44Q-40 -78 -6 -82L-34 8Q-52 4 -66 -4Z', white.light, 'opacity=".35"'),
);
export const blades = picture(oval(0, 0, 190, 10, grey.dark) + oval(0, -3, 190, 6, grey.light) + dot(0, -3, 15, red.base));

/** Whatever hangs on it has its middle at (0, 0). */
export const parachute = picture(
  [-124, -44, 44, 124].map((x) => line(`M${x} -158L${x * 0.42} -40`, white.dark, 4)).join('') +
    path(
      'M-130 -152Q-134 -270 0 -272Q134 -270 130 -152Q108 -172 87 -152Q65 -172 43 -152Q22 -172 0 -152Q-22 -172 -43 -152Q-65 -172 -87 -152Q-108 -172 -130 -152Z',
      red.base,
    ) +
    path('M-43 -152Q-58 -250 0 -272Q58 -250 43 -152Q22 -172 0 -152Q-22 -172 -43 -152Z', white.light) +
    path('M-130 -152Q-134 -240 -60 -262Q-104 -220 -87 -152Q-108 -172 -130 -152Z', white.light) +
    path('M130 -152Q134 -240 60 -262Q104 -220 87 -152Q108 -172 130 -152Z', white.light),
);

/** Of whoever wants something. */
export const thought = picture(
  dot(0, 96, 10, white.light) +
    dot(0, 72, 16, white.light) +
    pair(dot(46, 0, 44, white.light) + dot(28, -30, 40, white.light) + dot(28, 26, 38, white.light)) +
    dot(0, 0, 56, white.light),
);

const coin = (x: number, y: number, r = 19): Svg =>
  dot(x, y + 3, r, orange.dark) + dot(x, y, r, yellow.base) + box(x - 5, y - 5, 10, 10, orange.dark, 2);
export const oneCoin = picture(coin(0, 0));
const leaf = (turn: number, long: number): Svg =>
  at(0, 0, path(`M0 0Q-26 -${long * 0.6} 0 -${long}Q26 -${long * 0.6} 0 0Z`, green.base) + line(`M0 -8V-${long - 12}`, green.dark, 4), 1, turn);
const crown = (x: number, y: number): Svg => at(x, y, [-95, 95, -58, 58, -20, 22].map((turn, i) => leaf(turn, 92 - i * 3)).join(''));
/** In a pot, because one never knows; (0, 0) is the middle of its foot. */
const tree = (lean: number): Svg =>
  shadow(130) +
  line(`M-8 -78Q-22 -126 ${lean * 0.4} -168M8 -78Q22 -126 ${lean * 0.4} -168`, walnut.base, 13) +
  crown(lean, -166) +
  coin(lean - 62, -176) +
  coin(lean + 64, -170) +
  coin(lean + 4, -232) +
  path('M-52 -84H52L40 0H-40Z', coral.base) +
  box(-60, -98, 120, 26, coral.light, 8) +
  box(-24, -58, 48, 36, red.base, 6) +
  coin(0, -40, 13);
export const moneyTree = picture(tree(0));
/** It bends up to something that is worth more than money. */
export const eagerTree = picture(glow(patch(0, -150, 240, 240, yellow.light, 0.8)) + tree(-16));

/** The only one that has a hat. */
export const cap = picture(
  dot(0, -66, 15, white.light) + path('M-46 -8Q-50 -62 0 -64Q50 -62 46 -8Z', sky.base) + box(-52, -18, 104, 24, sky.light, 11),
);

/** Two places side by side. */
export const stone = picture(
  oval(0, 8, 128, 30, grey.deep) + oval(0, 0, 128, 28, mix(grey.base, sand.base, 0.4)) + oval(-24, -6, 80, 13, grey.light),
);
/** Falls from a torch to the right, and shows who is there. */
export const beam = picture(glow(path('M0 0L330 -110V80Z', cream.light, 'opacity=".55"')));

/** What one stands in who has got nothing else: behind and before. (0, 0) is the middle of its foot. */
export const boxFront = picture(
  path('M-120 -116H120L108 0H-108Z', sand.base) +
    path('M-120 -116H120L117 -88H-117Z', sand.light) +
    box(-22, -116, 44, 50, yellow.light) +
    path('M-120 -116L-176 -84L-164 -66L-117 -92ZM120 -116L176 -84L164 -66L117 -92Z', sand.dark) +
    line('M52 -52V-24M44 -42L52 -52L60 -42M80 -52V-24M72 -42L80 -52L88 -42', walnut.base, 6),
);
/** Everything that he may sign, on one long strip. */
export const receipts = picture(
  times(7, (i) => {
    const y = i * 44;
    return (
      box(-56, y, 112, 46, i % 2 ? white.light : cream.light) +
      line(`M-42 ${y + 15}H18M-42 ${y + 29}H4`, grey.base, 5) +
      line(`M20 ${y + 31}q8 -16 13 -2t16 -8`, ink.base, 4)
    );
  }),
);

/** Beside somebody who is cold. */
export const shivers = picture(pair([0, 1].map((i) => line(`M${94 + i * 24} ${-50 + i * 14}q12 14 0 28t0 28t0 28`, sky.base, 7)).join('')));
/** A spot in the snow where it is warm. */
export const warmth = picture(glow(patch(0, 0, 460, 330, orange.light, 0.75)));

const bloom = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    pair(path(`M0 0Q${size * 0.4} ${-size * 0.5} ${size * 0.72} ${-size * 0.16}Q${size * 0.5} ${size * 0.24} 0 0Z`, green.base)) +
      prop('hibiscus', size),
  );
/** Granny's quilt, as it hangs in the air. */
export const bigFlowers = picture(
  path('M-96 -50Q0 -74 96 -50Q108 6 94 58Q62 74 32 60Q0 76 -32 60Q-62 74 -94 58Q-108 6 -96 -50Z', red.deep) +
    path('M-96 -56Q0 -80 96 -56Q108 0 94 50Q62 66 32 52Q0 68 -32 52Q-62 66 -94 50Q-108 0 -96 -56Z', red.base) +
    path('M96 -56Q70 -64 38 -67Q50 -28 99 -14Q100 -36 96 -56Z', white.light) +
    bloom(-50, -14, 62) +
    bloom(24, 14, 74),
);
