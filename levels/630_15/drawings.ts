/** A rock above the clouds, and all that can be made of bamboo. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, chance, clip, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';

const { white, grey, sand, cream, wood, walnut, sky, teal, green, lime, orange, red, yellow, violet } = TONES;

/**
 * Every cane takes its colours from here, so a change recolours the seats, the spouts, the stilts
 * and the bamboo in the basket alike.
 */
export const stem = {
  light: mix(lime.light, yellow.light, 0.3),
  base: mix(lime.base, green.base, 0.25),
  dark: mix(lime.dark, green.dark, 0.4),
  deep: green.deep,
};
export const leaf: Svg = path('M0 0Q22 -14 46 -2Q22 10 0 0Z', green.base) + line('M4 0L34 -2', green.dark, 2.4);
/**
 * Each leaf has its root at (0, 0), so turning it fans it out from the one point (x, y): two to
 * the right, two to the left.
 */
export const leaves = (x: number, y: number, s = 1): Svg =>
  at(x, y, at(0, 0, leaf, 1, -38) + at(0, 0, leaf, 0.9, 12) + at(0, 0, leaf, 0.9, 200) + at(0, 0, leaf, 0.8, 250), s);

/** Stands on (0, 0). */
export const cane = (h: number, w = 16): Svg =>
  box(-w / 2, -h, w, h, stem.base, w / 3) +
  box(-w / 2 + 2, -h + 2, w / 4, h - 4, stem.light, 2) +
  times(Math.max(1, h / 36), (i) => box(-w / 2 - 1.5, -h + 20 + i * 36, w + 3, 5, stem.dark, 2.5));
/**
 * Centred on x = 0. The factor 0.96 lets neighbours overlap a little, so no gap shows: three canes
 * of width 16 stand at -15.36, 0 and 15.36.
 */
export const canes = (n: number, h: number, w = 16): Svg => times(n, (i) => at((i - (n - 1) / 2) * w * 0.96, 0, cane(h, w)));
/**
 * A cane grows upwards from its foot. Turned by 90 it runs to the right instead, so starting at
 * -length / 2 centres it on 0.
 */
const lying = (length: number, w = 16): Svg => at(-length / 2, 0, cane(length, w), 1, 90);
/**
 * x is the middle and y the centre line. The light strip covers only the upper half, and the dark
 * one shows below it.
 */
export const rope = (x: number, y: number, w: number): Svg => box(x - w / 2, y - 4, w, 8, sand.dark, 4) + box(x - w / 2, y - 4, w, 4, sand.light, 2);

/**
 * The foot is at 84 and the cane is 168 high, so the picture is centred on the cane and turns
 * about its middle.
 */
export const bamboo = picture(at(0, 84, cane(168, 21) + leaves(4, -150, 0.9) + leaves(-4, -104, 0.6)));

const weave: Svg = times(2, (row) => times(9, (i) => box(-142 + i * 32, 24 + row * 24, 25, 13, row % 2 ? wood.light : sand.base, 5)));
/**
 * Used as the filling and again as the clip for the weave. The slats begin at x = -142, but the
 * basket narrows to 132 at y = 62, so the lower row would stick out without the clip.
 */
const BASKET = 'M-152 0Q0 46 152 0L132 62Q0 100 -132 62Z';
/**
 * A picture of its own, because the scene draws it before the bamboos and `basketFront` after
 * them, which makes them stand inside.
 */
export const basketBack = picture(oval(0, 0, 150, 26, walnut.dark));
export const basketFront = picture(
  shadow(280, 70) +
    path(BASKET, wood.dark) +
    clip(path(BASKET, '#000'), weave) +
    line('M-152 0Q0 46 152 0', wood.dark, 15) +
    line('M-152 -3Q0 42 152 -3', sand.light, 6),
);

// what stands around the two
export const stone = picture(
  shadow(110) +
    path('M-46 2Q-50 -24 -26 -40L0 -94L18 -46Q50 -28 46 2Z', grey.dark) +
    path('M-40 -2Q-42 -22 -22 -36L-1 -84L4 -38Q-4 -14 -8 -2Z', grey.base),
);
const leg = (x: number, h: number): Svg => at(x, 2, cane(h, 14));
/** Whatever has one is for sitting on. */
const cushion = (y: number, w: number): Svg => box(-w / 2, y - 12, w, 26, red.dark, 12) + box(-w / 2, y - 14, w, 20, red.base, 10);
/**
 * The canes of the back are 84, 76 and 68 high from the middle outwards. The shortest still end at
 * y = -122, above the rope at -112. The cushion comes last and hides the joints below it.
 */
export const stool = picture(
  shadow(110) +
    times(5, (i) => at((i - 2) * 19, -54, cane(84 - Math.abs(i - 2) * 8, 14))) +
    rope(0, -112, 98) +
    leg(-38, 62) +
    leg(38, 62) +
    at(0, -26, lying(76, 10)) +
    at(0, -56, lying(108, 15)) +
    cushion(-74, 94),
);
/**
 * Built like the stool, with seven canes falling from 130 to 76. The five lying ones are 14 thick
 * but only 8 apart, so they overlap into a closed seat front.
 */
export const throne = picture(
  shadow(130) +
    times(7, (i) => at((i - 3) * 15, -70, cane(130 - Math.abs(i - 3) * 18, 15))) +
    leaves(0, -204, 0.9) +
    pair(leaves(48, -148, 0.7)) +
    rope(0, -118, 108) +
    leg(-46, 112) +
    leg(46, 112) +
    times(5, (i) => at(0, -52 - i * 8, lying(96, 14))) +
    leg(-30, 50) +
    leg(30, 50) +
    oval(0, -126, 34, 30, red.dark) +
    oval(0, -129, 32, 28, red.base) +
    cushion(-86, 88) +
    pair(at(50, -108, lying(34, 17))),
);

const dish: Svg = path('M-44 -40H44Q42 -6 18 2H-18Q-42 -6 -44 -40Z', walnut.base) + path('M-38 -34H-4Q-20 -10 -8 0H-18Q-36 -8 -38 -34Z', wood.base);
/**
 * Goes on after `dish`, whose straight upper edge at y = -40 it covers. The colour alone tells a
 * dry dish from a full one.
 */
const inDish = (colour: string): Svg => oval(0, -40, 45, 12, walnut.dark) + oval(0, -38, 38, 8, colour);
const splash = (x: number, y: number): Svg => line(`M${x} ${y}q-8 -10 -16 -6M${x} ${y}q8 -10 16 -6`, white.light, 4);
export const dry = picture(
  shadow(100) +
    dish +
    inDish(mix(walnut.dark, sand.dark, 0.3)) +
    line('M-14 -36l8 -8 6 8 10 -6', walnut.dark, 3) +
    line('M12 -30L4 -18L14 -8', walnut.dark, 3),
);
/**
 * The second cane starts on the upright one at (18 + 30, -96) and is turned by -104, so its open
 * end comes out near (-22, -79). The falling water in `drips` begins at x = -22, y = -76, and has
 * to move along with it.
 */
const spout: Svg = at(48, 0, cane(108, 16)) + at(18, -96, at(30, 0, cane(72, 18), 1, -104)) + leaves(50, -108, 0.6);
export const drips = picture(
  shadow(120) + spout + line('M-22 -76V-44', sky.base, 9) + line('M-22 -76V-50', white.light, 3) + dish + inDish(sky.base) + splash(-22, -40),
);
const fish = (x: number, y: number, turn: number, s = 0.5): Svg =>
  at(
    x,
    y,
    path('M-52 -22Q-30 -8 -24 0Q-30 10 -52 22Q-44 0 -52 -22Z', red.base) +
      oval(0, 0, 34, 21, orange.base) +
      path('M-8 -18Q4 -36 18 -18Z', red.base) +
      dot(18, -4, 6, white.light) +
      dot(19, -4, 3.4, violet.deep),
    s,
    turn,
  );
/**
 * The dish at 1.4 has its surface at y = -56 and is drawn after the canes and the jets, so it
 * hides their lower ends at -30 and -40.
 */
export const fountain = picture(
  shadow(150) +
    times(5, (i) => at((i - 2) * 17, -30, cane(150 - Math.abs(i - 2) * 36, 16))) +
    pair(line('M4 -182Q40 -210 50 -150L56 -40M20 -146Q34 -156 38 -40', sky.base, 9) + line('M4 -182Q40 -210 50 -150', white.light, 3)) +
    fish(-58, -172, -40) +
    fish(62, -206, 30) +
    at(0, 0, dish + inDish(sky.base), 1.4) +
    rope(0, -104, 92),
);

/** Two poles with a rest for each foot; the pet stands on it. */
const poles = (h: number): Svg => pair(at(16, 2, cane(h, 11))) + at(0, -h + 4, lying(92, 14));
/** What is laid up there has a long way to go. */
const egg: Svg =
  path('M-40 6Q-44 -8 -22 -8Q-6 -18 12 -10Q42 -12 40 4Q44 18 16 16Q-2 24 -18 16Q-38 18 -40 6Z', white.light) +
  oval(0, 2, 15, 10, orange.base) +
  oval(-3, -1, 8, 4, yellow.light) +
  path('M24 -6L30 -20L37 -12L44 -22L50 -8Q46 8 34 6Z', cream.dark);
/**
 * The foot rest lies at -h + 4, here y = -92. The egg belongs to the short pair only.
 */
export const stilts = picture(shadow(80) + poles(96) + at(0, 14, egg));
export const highStilts = picture(shadow(80) + poles(1100));

// the place
const pad = (x: number, y: number, w: number): Svg =>
  oval(x, y + 6, w, w * 0.32, teal.dark) +
  oval(x - 4, y - 3, w * 0.94, w * 0.27, teal.base) +
  oval(x - w * 0.3, y - 8, w * 0.5, w * 0.12, mix(teal.base, lime.base, 0.4));
/**
 * The pads come last, because they cover the ends of the trunk and of both branches.
 */
export const pine = picture(
  line('M40 0Q-10 -70 20 -140T-30 -270', walnut.dark, 26) +
    line('M34 0Q-14 -70 15 -140T-34 -270', walnut.base, 14) +
    line('M18 -140Q60 -170 90 -168M-4 -206Q-50 -220 -70 -214', walnut.dark, 12) +
    pad(92, -176, 70) +
    pad(-70, -222, 66) +
    pad(-24, -286, 84),
);
/**
 * Eleven dots, 84 apart, from x = -420 to 420. Each draws two random numbers, first for its height
 * and then for its radius, so one more draw in between would change every dot after it.
 */
const puff = (seed: number, y: number, r: number, colour: string): Svg => {
  const random = chance(seed);
  return times(11, (i) => dot(-420 + i * 84, y + random() * 24, r * (0.7 + random() * 0.5), colour));
};
/**
 * The rows go from the farthest to the nearest, and the box closes everything below the last one.
 */
export const clouds = picture(
  puff(3, 40, 78, mix(violet.light, white.light, 0.55)) +
    puff(5, 92, 84, mix(sky.light, white.light, 0.7)) +
    puff(8, 140, 80, white.light) +
    box(-440, 130, 880, 220, white.light),
);
/**
 * Serves as the filling and as the clip. The light oval is 560 wide to either side, the rock only
 * 470.
 */
const TOP = 'M-470 210Q-330 96 -190 110Q0 84 200 108Q340 92 470 210V960H-470Z';
export const rock = picture(
  path(TOP, mix(sand.base, violet.light, 0.3)) +
    clip(
      path(TOP, '#000'),
      oval(0, 420, 560, 290, mix(sand.light, cream.base, 0.4)) +
        line('M-330 190L-250 220L-262 258M250 170L318 208L300 250M-300 520L-240 560M230 600L300 570', mix(sand.dark, violet.base, 0.3), 6),
    ),
);
/** Measured by somebody who trusts nobody. */
export const border = picture(
  line('M0 0Q8 90 0 180T0 330', sand.deep, 9, 'stroke-dasharray="4 22"') +
    times(4, (i) => at(0, 12 + i * 100, box(-6, -36, 12, 40, wood.dark, 4) + path('M6 -34H36L28 -24L36 -14H6Z', i % 2 ? red.base : orange.base))),
);
/**
 * The top goes on last and covers the straight upper edges of both sides.
 */
export const pillar = picture(
  shadow(210, 0) +
    path('M-74 -118Q-96 -40 -92 4Q0 20 92 4Q98 -50 72 -118Z', grey.dark) +
    path('M-70 -112Q-88 -40 -82 0Q-40 8 -18 8Q-34 -60 -18 -112Z', grey.base) +
    oval(0, -118, 76, 18, grey.light),
);
