/** A fairground contest: all that is blown through, hung up and won. */
import { picture } from 'art';
import { SKIN, TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { box, dot, line, oval, pair, path, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Draws the stage set and the props as strings of SVG shapes, laid around an origin of their own
 * that the scene places, scales and turns them by. Heights grow downwards here, as SVG has it, but
 * upwards in the scene. Within a string the later shape covers the earlier, so shadows have to
 * come before what casts them. Two builders share one name: that from `art/pictures` goes by
 * `flat` and gets the glass, the air and the glow. `glass` outlines both halves of the tube, so a
 * change to it moves them together.
 */
const { red, coral, yellow, white, walnut, wood, sky, orange, pink, cream, teal, grey, lime } = TONES;

/** It goes on below the controls. */
export const table = picture(
  path('M-380 -8H380V310H-380Z', coral.light) +
    path('M-380 -8H380V8H-380Z', white.light, 'opacity=".35"') +
    times(9, (i) => path(`M${-360 + i * 86} 8L${-392 + i * 94} 300h20L${-348 + i * 86} 8Z`, coral.base, 'opacity=".3"')) +
    box(-380, 300, 760, 600, red.base) +
    times(10, (i) => path(`M${-380 + i * 76} 298h76q0 44 -38 44t-38 -44Z`, i % 2 ? yellow.base : yellow.light)) +
    times(6, (i) => path(`M${-330 + i * 130} 352q10 200 -8 540h34q12 -260 -6 -540Z`, red.dark, 'opacity=".5"')),
);
/**
 * On the table thing 1 hangs limp like this, and beside her it is a round balloon prop. The knot
 * comes last, to hide where the string leaves the rubber.
 */
export const limp = picture(
  line('M40 22Q66 34 50 52T84 62', grey.dark, 5) +
    path('M-58 -6C-62 -38 -24 -46 0 -34C24 -24 44 -8 46 14C48 26 36 30 26 24C2 30 -54 34 -58 -6Z', red.dark) +
    path('M-54 -8C-56 -34 -24 -42 -2 -30C18 -20 34 -6 34 12C8 22 -50 28 -54 -8Z', red.base) +
    line('M-34 -10Q-22 -2 -8 -8M-20 8Q-4 12 10 4', red.deep, 5) +
    path('M40 12L58 16L46 32Z', red.dark),
);

/** Of the booth; tall phones see it. */
export const gable = picture(
  path('M-380 0L0 -190L380 0Z', orange.dark) +
    path('M-330 0L0 -164L330 0Z', red.base) +
    path('M-230 0L0 -114L230 0Z', yellow.base) +
    path('M-180 0L0 -90L180 0Z', red.dark) +
    times(9, (i) => dot(-320 + i * 80, -12, 8, yellow.light)),
);

// what is blown through
const glass = 'M-206 -17H-150Q-142 -66 -112 -66H126Q156 -66 164 -17H220V17H164Q156 66 126 66H-112Q-142 66 -150 17H-206Z';
/**
 * The tube is cut in two, so that the cockroach and the puffs of air can be drawn between its back
 * and its front. The two washes add up: 0.38 and then 0.2 let 0.62 × 0.8, about half, of the
 * background through.
 */
export const tubeBack = flat(path(glass, sky.light, 'opacity=".38"') + path(glass, sky.base, 'opacity=".2"'));
/**
 * Strokes the same outline that the back fills, or rim and glass would part. The mouthpieces,
 * centred at -190 and 204, reach from -203 to -177 and from 191 to 217, 3 short of the glass at
 * either end. Their height of 50 hides the neck of 34 with 8 to spare above and below.
 */
export const tubeFront = flat(
  line(glass, white.light, 6, 'opacity=".85"') +
    line('M-106 -50H84M102 -50H118', white.light, 9, 'opacity=".8"') +
    line('M-98 52H56', white.light, 5, 'opacity=".45"') +
    [-190, 204].map((x) => box(x - 13, -25, 26, 50, orange.dark, 9) + box(x - 13, -25, 26, 24, orange.light, 9)).join(''),
);
/**
 * Half its height is 62, and the wall of the tube stands at 66, so at full size it clears the
 * glass by 4.
 */
export const bulge = flat(oval(0, 0, 34, 62, white.light, 'opacity=".7"') + oval(-6, -10, 18, 36, white.light, 'opacity=".8"'));
/**
 * The curls sit at the right ends, so this wind blows to the right. For his breath the scene
 * mirrors it.
 */
export const wind = flat(
  line('M-90 -26Q-40 -40 0 -26T80 -26q22 -4 16 -18', white.light, 9, 'opacity=".9"') +
    line('M-104 2Q-50 -12 0 2T104 2', white.light, 9, 'opacity=".9"') +
    line('M-90 30Q-40 16 0 30T70 30q20 2 14 14', white.light, 9, 'opacity=".9"'),
);

/**
 * The deep orange box ends at 48 and the yellow one over it at 40, which leaves a rim of 8 as the
 * thickness of the board. The ropes come first and run down to -30, so the board hides their last
 * 10.
 */
export const sign = picture(
  line('M-130 -64V-30M130 -64V-30', yellow.dark, 6) +
    box(-190, -36, 380, 84, orange.deep, 20) +
    box(-190, -40, 380, 80, yellow.base, 20) +
    box(-178, -29, 356, 58, red.dark, 12) +
    write(0, 0, '吹王争霸赛', { size: 46, fill: yellow.light }),
);
/**
 * Lies under `lit` at the same spot, so a bulb is switched by showing the other picture over this
 * one.
 */
export const bulb = picture(dot(0, 0, 15, grey.deep) + dot(-1, -1, 12, grey.dark));
/**
 * Its body has the radius 15 of `bulb` and covers it fully. The halo has 32, and as the scene sets
 * the bulbs 54 apart, the halos of two lit neighbours overlap by 10.
 */
export const lit = flat(
  dot(0, 0, 32, yellow.light, 'opacity=".35"') + dot(0, 0, 15, orange.base) + dot(-1, -1, 13, yellow.light) + dot(-4, -5, 4, '#ffffff'),
);

/** Whatever sticks to a tooth sticks to everything. */
const syrup = (d: string, width: number) => line(d, orange.base, width) + line(d, yellow.light, width * 0.35);
export const hook = picture(line('M0 -6V44', grey.dark, 5));
/**
 * One path with three strands, drawn twice by `syrup`: orange at 7 wide, then a yellow gleam at
 * 2.45 along its middle. The drops hang at the ends of the first two strands and have to move
 * along with them.
 */
export const threads = picture(
  syrup('M-16 -44Q-22 -20 -10 10M4 -44Q6 -14 0 26M18 -44Q22 -24 14 0', 7) + dot(0, 30, 7, orange.base) + dot(-10, 13, 6, orange.base),
);
/**
 * Two drips run out of the lump, to 92 and to 70. The mouth bends upwards in the middle, which
 * turns its corners down, and it goes on last or the syrup would bury it.
 */
export const gag = picture(
  path('M-52 -12Q-50 -46 -6 -42Q44 -48 50 -10Q58 18 30 30Q26 70 18 30Q8 36 0 32Q-4 92 -14 32Q-50 30 -52 -12Z', orange.base) +
    path('M-40 -14Q-34 -34 -8 -32Q20 -34 26 -26Q-10 -26 -28 -6Q-38 4 -40 -14Z', yellow.light) +
    line('M-18 4Q0 -8 22 4', orange.deep, 7),
);

/**
 * Drawn around the origin, so it swells evenly on the spot when the reactions scale it: up to 1.2
 * for a breath, down to 0.5 once the air is out.
 */
export const cheek = picture(dot(0, 0, 44, SKIN.fair) + oval(4, 4, 27, 24, coral.light) + oval(-14, -18, 11, 7, white.light, 'opacity=".6"'));
/**
 * Three puffs to either side, growing and thinning on their way out: at 30, 64 and 98 from the
 * middle they have the radii 15, 23 and 31 and the opacities 0.95, 0.75 and 0.55.
 */
export const steam = flat(
  [-1, 1]
    .map((side) => [0, 1, 2].map((i) => dot(side * (30 + i * 34), -i * 20, 15 + i * 8, white.light, `opacity="${0.95 - i * 0.2}"`)).join(''))
    .join(''),
);
/** Of garlic: it goes before her breath, through the tube. */
export const reek = flat(
  [0, 1, 2, 3].map((i) => dot(i * 42, (i % 2) * 26 - 10, 24 + (i % 3) * 7, i % 2 ? lime.light : lime.base, 'opacity=".55"')).join(''),
);
/**
 * Both boxes start at the same corner, and the upper one is 4 smaller each way, so the dark edge
 * shows at the right and at the bottom.
 */
export const card = picture(box(-26, -38, 52, 76, orange.dark, 7) + box(-26, -38, 48, 72, yellow.base, 7));

// where he lives from now on
export const penthouse = picture(
  path('M-118 44C-150 -40 -128 -128 -40 -150C40 -176 132 -150 138 -84C142 -40 112 -24 84 -30C112 0 108 30 96 44Z', walnut.dark) +
    path('M-104 30C-130 -40 -108 -114 -36 -134C30 -152 104 -136 118 -92C60 -128 -20 -116 -50 -70C-70 -40 -70 0 -60 30Z', walnut.base) +
    path('M-46 30V-44Q-46 -92 4 -92T54 -44V30Z', orange.dark) +
    path('M-36 24V-42Q-36 -80 4 -80T44 -42V24Z', yellow.light) +
    line('M70 36V-8', wood.dark, 8) +
    box(56, -36, 40, 32, red.base, 8) +
    box(64, -26, 24, 6, red.deep, 3) +
    box(92, -50, 5, 24, white.base) +
    path('M97 -50h18v12h-18Z', yellow.base),
);
/**
 * The flowers come after the sill and overlap it by 3. The test on `x` picks the colour by
 * position: 0 counts as false, so the middle one is teal and those at -30 and 30 are pink.
 */
export const curtains = picture(
  pair(path('M2 -78Q40 -78 40 -42V22H26Q28 -30 2 -66Z', coral.base)) +
    pair(line('M14 -70Q32 -48 32 14', coral.dark, 4)) +
    box(-52, 18, 104, 14, wood.light, 6) +
    [-30, 0, 30].map((x) => dot(x, 12, 9, x ? pink.base : teal.base) + dot(x, 12, 4, yellow.light)).join(''),
);
/**
 * In the ending the scales around it multiply, 2.5 × 0.8 × 0.6 = 1.2, so the board of 192 comes
 * out about 230 wide.
 */
export const rent = picture(
  box(-96, -34, 192, 68, walnut.dark, 10) + box(-96, -38, 192, 66, cream.light, 10) + write(0, -4, '小强公寓', { size: 42, fill: red.dark }),
);
/**
 * The light half covers 7 of the 12 and leaves 5 as the shaded side.
 */
export const peg = picture(box(-6, -12, 12, 26, orange.dark, 4) + box(-6, -12, 7, 26, orange.light, 4));
/** The wind has turned it inside out. */
export const umbrella = picture(
  line('M0 -6V34Q0 44 -10 42', white.light, 6) +
    path('M-46 -40Q-34 -4 0 -2Q34 -4 46 -40Q36 -32 26 -34Q14 -22 0 -26Q-14 -22 -26 -34Q-36 -32 -46 -40Z', yellow.base) +
    path('M-26 -34Q-18 -8 0 -2Q18 -8 26 -34Q14 -22 0 -26Q-14 -22 -26 -34Z', red.base) +
    line('M0 -26V-44', white.light, 5),
);
