/*
 * Draws what belongs to this level alone: what he is given to wear, the pole with its baskets, the
 * house and the lunch. Small helpers return Svg strings, which are joined with +, sewn to a bone
 * or placed with at, and picture wraps the finished ones for the scene. Whatever comes later in
 * such a sum covers what came before, so the order of the terms is the order of the layers. Inside
 * a drawing y grows downwards, and what stands on (0, 0) has its top at a negative y.
 */
import { picture, thingPicture } from 'art';
import { sewnOn } from 'art/figure/sewn';
import type { Look, Sewn } from 'art/figure/types';
import { glow } from 'art/light';
import { mix, ROLE, SKIN, TONES } from 'art/palette';
import { person } from 'art/people';
import { prop } from 'art/props';
import { at, box, cut, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { TROUPE } from 'art/troupe';

const { white, cream, walnut, wood, red, pink, green, lime, yellow, violet, teal } = TONES;

// what he gets

const wrap = (w: number, h: number, n: number): Svg =>
  box(-w, 0, 2 * w, h, cream.light, 8) +
  times(n, (i) => line(`M${-w} ${6 + (i * h) / n}Q0 ${(i % 2 ? 18 : 4) + (i * h) / n} ${w} ${10 + (i * h) / n}`, cream.deep, 2.6));
/** From neck to ankles; the tie is put on again. */
const bandages: readonly Sewn[] = [
  sewnOn('chest', at(0, -62, wrap(27, 66, 5)) + path('M-7 -58H7L5 -48L11 -16L0 -6L-11 -16L-5 -48Z', red.base)),
  ...(['armL', 'armR'] as const).map((bone) => sewnOn(bone, wrap(11, 34, 3))),
  ...(['foreL', 'foreR'] as const).map((bone) => sewnOn(bone, wrap(9, 30, 3))),
  ...(['legL', 'legR'] as const).map((bone) => sewnOn(bone, wrap(13, 38, 3))),
  ...(['shinL', 'shinR'] as const).map((bone) => sewnOn(bone, wrap(11, 34, 3) + line('M8 30q16 6 12 22', cream.light, 5))),
];
/**
 * Only one cheek is written out; pair adds the other.
 */
const cheeks = pair(dot(31, -23, 13, red.base) + dot(28, -27, 4.6, pink.light));
/** He has used all of it. */
const splashes =
  path('M-49 -58Q-52 -98 0 -101T49 -58Q44 -74 34 -72Q30 -56 25 -72Q10 -80 2 -74Q-3 -54 -9 -74Q-26 -80 -32 -72Q-38 -50 -49 -58Z', green.base) +
  path(
    'M-48 -30Q-20 -36 -14 -22Q-18 -6 -26 -8Q-28 6 -34 -6Q-46 -8 -48 -30ZM48 -34Q24 -34 18 -20Q22 -8 32 -10Q36 4 42 -10Q50 -18 48 -34Z',
    green.base,
  ) +
  path('M-40 -84Q-28 -96 -10 -96Q-26 -90 -34 -78Z', lime.light);
/**
 * Drawn once, with the toe at x 34 and the heel at -22. For the left foot wear.coffins flips it
 * with [-1, 1], which puts the toe at -34.
 */
const clog =
  path('M-14 -10H18L34 0L18 14H-14L-22 2Z', walnut.base) +
  path('M-10 -7H16L28 0L16 4H-10L-16 -1Z', walnut.light) +
  line('M-2 -4V3M-6 -1H2', yellow.base, 3);

/**
 * Without hold, so that no garment can change what he carries; the check on wear refuses one that
 * tries.
 */
type Clothes = Partial<Omit<Look, 'hold'>>;
/**
 * Apart from wear because DRESSED needs it again. A spread replaces dyes as a whole, so DRESSED
 * repeats these colours and changes only the shoes, from ink to white; with the dyes of the
 * trainers alone the blue shirt would lose its colours.
 */
const HAWAII = { main: 'blue', second: 'white', trim: 'white', legs: 'cream', shoes: 'ink' } as const;
/**
 * Each entry holds only what one gift changes in a look. It is checked against Clothes but keeps
 * its exact type, so DRESSED may spread the sewn parts of sunflower and rouge without asking
 * whether they exist.
 */
export const wear = {
  shirt: { outfit: 'seaside', shoes: 'leather', dyes: HAWAII },
  mummy: { sewn: bandages },
  sunflower: { sewn: [sewnOn('chest', at(-15, -44, prop('sunflower', 56)))] },
  wilted: { sewn: [sewnOn('chest', at(-15, -40, prop('wilted-flower', 58)))] },
  wig: { hair: 'quiff', hairColour: 'black' },
  nest: { hair: 'bald', sewn: [sewnOn('fringe', at(0, -108, prop('nest-with-eggs', 104)), true)] },
  rouge: { sewn: [sewnOn('face', cheeks, true)] },
  paint: { sewn: [sewnOn('face', splashes)] },
  straw: { hat: 'straw' },
  trainers: { shoes: 'sneaker', dyes: { shoes: 'white' } },
  coffins: { sewn: [sewnOn('footL', at(0, 0, clog, [-1, 1]), true), sewnOn('footR', clog, true)] },
} as const satisfies Record<string, Clothes>;

/** As alive as he can get. */
export const DRESSED: Partial<Look> = {
  ...wear.shirt,
  ...wear.wig,
  ...wear.straw,
  shoes: 'sneaker',
  dyes: { ...HAWAII, shoes: 'white' },
  sewn: [...wear.sunflower.sewn, ...wear.rouge.sewn],
};

/**
 * The thought cloud as circles of x, y and radius. lunchAhead draws them twice, first all in
 * violet, 3 lower and 6 wider, then all in white, so that the violet shows only as a rim round the
 * whole cloud. The middle one, for example, has radius 126 at y -7 and then 120 at y -10. Drawing
 * each circle with its own rim in one go would leave violet arcs inside the cloud.
 */
const PUFFS = [
  [-150, 0, 74],
  [-84, -74, 86],
  [10, -96, 94],
  [104, -66, 84],
  [158, 6, 72],
  [84, 56, 80],
  [-10, 68, 78],
  [-96, 54, 76],
  [0, -10, 120],
] as const;
/**
 * The guests are whole persons, set so low that lunchAhead has to cut them off at y 62. The table
 * top begins at 56 and covers that edge. Their hats are taken off after the spread, whatever the
 * troupe wears.
 */
const guest = (x: number, who: 'neighbour' | 'guard' | 'heroine', mood: 'happy' | 'love' | 'calm'): Svg =>
  at(x, 214, person({ ...TROUPE[who], hat: null }, { mood, grounded: false }), 0.72);
/** What he is afraid of: lunch with her parents. */
export const lunchAhead = picture(
  PUFFS.map(([x, y, r]) => dot(x, y + 3, r + 6, violet.light)).join('') +
    dot(34, 168, 21, white.light) +
    dot(12, 208, 12, white.light) +
    PUFFS.map(([x, y, r]) => dot(x, y, r, white.light)).join('') +
    cut('M-220 -220H220V62H-220Z', guest(-112, 'neighbour', 'happy') + guest(112, 'guard', 'happy') + guest(0, 'heroine', 'love')) +
    box(-176, 62, 352, 26, wood.dark, 10) +
    box(-176, 56, 352, 22, wood.base, 10) +
    at(-56, 32, prop('steaming-bowl', 66)) +
    at(56, 32, prop('steaming-bowl', 66)),
);

/** The last one. */
export const petal = picture(path('M-4 -40C30 -30 40 6 8 40C-6 24 -36 0 -4 -40Z', red.base) + line('M-2 -26Q16 0 6 28', red.dark, 4));
/** Bandage on its way round him. */
export const loops = picture(
  [-90, -30, 30, 90]
    .map((y, i) => line(`M-96 ${y}Q0 ${y + 44} 96 ${y - 8}`, cream.light, 20) + line(`M-96 ${y + 4}Q0 ${y + 48} 96 ${y - 4 + i}`, cream.deep, 3))
    .join(''),
);

// what comes along the road

/** As white as the pair that he gets. */
export const trainer = picture(
  path('M-92 -62C-84 -74 -56 -74 -42 -58C-32 -48 -20 -50 -10 -66L6 -72C22 -38 48 -20 76 -12C96 -6 102 8 100 26H-96Q-102 -20 -92 -62Z', white.dark) +
    path('M-88 -60C-80 -68 -58 -68 -46 -54C-34 -42 -16 -44 -6 -62L4 -66C20 -34 46 -16 74 -8C90 -4 96 6 94 16H-90Q-96 -20 -88 -60Z', white.light) +
    line('M2 -38L26 -54M18 -22L40 -40M36 -8L56 -26', white.deep, 8) +
    box(-102, 16, 206, 28, white.dark, 13) +
    box(-102, 16, 206, 18, white.light, 9) +
    line('M-92 30H94', red.base, 5),
);

/**
 * Shared by openHeart and heartbeat, so that the outline stays when the clock goes in. Both lay a
 * copy of 0.95 over the dark one, moved by (-3, -4): the right edge goes from 98 to 90.1 but the
 * left only from -98 to -96.1, and the shade lies at the lower right.
 */
const HEART = 'M0 92C-60 50 -98 16 -98 -28C-98 -70 -66 -90 -38 -90C-18 -90 -6 -80 0 -68C6 -80 18 -90 38 -90C66 -90 98 -70 98 -28C98 16 60 50 0 92Z';
/** Something round is missing in it. */
export const openHeart = picture(
  path(HEART, red.dark) +
    at(-3, -4, path(HEART, red.base), 0.95) +
    path('M-72 -48Q-64 -72 -36 -72Q-56 -62 -60 -38Z', pink.light) +
    dot(0, -14, 52, red.deep) +
    dot(0, -10, 47, ROLE.inside),
);
/**
 * The loose clock. heartbeat doesn't use this picture but draws the prop anew at 122 and shrinks
 * it with the heart to 0.48, which leaves about 59.
 */
export const clock = picture(prop('alarm-clock', 112));
/** Ready to be put in: it beats. */
export const heartbeat = picture(
  at(0, 0, path(HEART, red.dark) + at(-3, -4, path(HEART, red.base), 0.95) + at(0, -12, prop('alarm-clock', 122)), 0.48),
);

/**
 * Half the distance between the two baskets. The pole holds the ropes and the insides, baskets
 * only the woven fronts; as two pictures they let a thing lie between them, and they fit only
 * while both use this number.
 */
const SPAN = 176;
/**
 * The same drawing twice, moved but not mirrored.
 */
const hung = (art: Svg): Svg => at(-SPAN, 0, art) + at(SPAN, 0, art);
/** Carried across two shoulders that are none; the baskets hang from it. */
export const pole = picture(
  line('M-262 -2Q0 -34 262 -2', wood.deep, 17) +
    line('M-262 -6Q0 -38 262 -6', wood.base, 10) +
    hung(line('M0 -12L-128 276M0 -12L128 276', wood.dark, 6)) +
    hung(oval(0, 280, 138, 27, walnut.dark) + oval(0, 283, 123, 20, walnut.deep)),
);
/**
 * Serves as the shape and as the cut for the slats. These close in towards the bottom as the
 * basket does: the first runs from x -132 to -108, the last from 138 to 108. The band round the
 * middle starts outside the edge and is trimmed, while the light rim comes after the cut and keeps
 * its full width.
 */
const weave = 'M-138 0Q0 54 138 0L112 62Q0 96 -112 62Z';
export const baskets = picture(
  hung(
    path(weave, wood.base) +
      cut(weave, times(10, (i) => line(`M${-132 + i * 30} -4L${-108 + i * 24} 96`, wood.dark, 5)) + line('M-140 32Q0 84 140 32', wood.dark, 6)) +
      line('M-138 0Q0 54 138 0', wood.light, 13),
  ),
);

// their house

const shutter = (x: number): Svg =>
  at(
    x,
    0,
    box(-66, -86, 132, 172, walnut.dark, 8) +
      pair(box(4, -80, 56, 160, teal.dark, 5) + times(7, (i) => box(10, -72 + i * 22, 44, 12, teal.base, 3))) +
      box(-76, 88, 152, 40, wood.dark, 10) +
      times(6, (i) => at(-60 + i * 24, 82, dot(0, 6, 15, green.base) + dot(0, -6, 11, i % 2 ? pink.base : yellow.base) + dot(0, -6, 4, white.light))),
  );
/** It stands on (0, 0); nobody opens a shutter here, whatever the weather. */
export const front = picture(
  shadow(760, 8, 30) +
    box(-370, -760, 740, 766, cream.base) +
    box(-370, -34, 740, 40, TONES.grey.base) +
    times(12, (i) => box(-360 + ((i * 211) % 700), -600 + ((i * 137) % 520), 44, 14, cream.dark, 6)) +
    pair(box(330, -760, 40, 766, wood.dark)) +
    at(0, -300, shutter(-252) + shutter(252)) +
    path('M-420 -560L-370 -820H370L420 -560Z', red.dark) +
    times(13, (i) => path(`M${-416 + i * 64} -560q32 34 64 0V-640h-64Z`, i % 2 ? red.base : mix(red.base, red.dark, 0.5))) +
    box(-126, -470, 252, 476, walnut.dark, 14),
);
/**
 * The dark doorway behind both doors. On the same origin as front it leaves 20 of the frame at
 * each side and 22 above.
 */
const inside = box(-106, -448, 212, 452, ROLE.inside, 6);
/**
 * The left edge is at 0 and the panels are shares of the width, so the margins stay equal: for 130
 * they begin at 18.2 and are 93.6 wide. In ajar it starts at -24 and ends at 106, flush with the
 * doorway, which leaves a gap of 82 on the left.
 */
const leaf = (w: number): Svg =>
  box(0, -448, w, 452, green.dark, 6) + box(w * 0.14, -420, w * 0.72, 170, green.base, 6) + box(w * 0.14, -220, w * 0.72, 190, green.base, 6);
/** Wide open, and a hand's breadth. */
export const doors = {
  open: picture(
    inside +
      glow(path('M-106 4L-60 -60H60L106 4Z', violet.dark)) +
      at(0, -70, thingPicture('coffin', { look: 'open' }).svg(), 0.62) +
      at(-106, 0, path('M0 -448L-58 -420V26L0 4Z', green.dark) + dot(-44, -200, 8, yellow.base)),
  ),
  ajar: picture(inside + at(-24, 0, leaf(130) + dot(18, -214, 10, yellow.base))),
};
/** Whoever looks closely. */
export const greenHand: Sewn = sewnOn('handR', oval(0, 8, 11, 12, SKIN.zombie, 'opacity=".8"'), true);

// lunch

const CASE = 'M-70 -560H70L128 -430L86 0H-86L-128 -430Z';
/**
 * Twelve checks in three rows of four, the middle row moved by half a step of 32. The sixth, i =
 * 5, lies at x -12 and y -14. The eighth runs from 52 to 68, beyond the pillow's edge at 60, so
 * the cut repeats the rounded outline to trim it.
 */
const check = (a: string, b: string): Svg =>
  box(-60, -44, 120, 88, a, 26) +
  cut(
    'M-60 -20Q-60 -44 -34 -44H34Q60 -44 60 -20V20Q60 44 34 44H-34Q-60 44 -60 20Z',
    times(12, (i) => box(-60 + (i % 4) * 32 + (Math.floor(i / 4) % 2) * 16, -44 + Math.floor(i / 4) * 30, 16, 30, b)),
  );
/** Quilted, with a pillow for the head; (0, 0) is its foot, and whoever uses it turns it to lie. */
export const bed = (tone: 'pink' | 'teal' | 'yellow' | 'violet') => {
  // The dark shade shows only as a rim, because the base one lies over it at 0.9 instead of 0.94.
  // The light one draws the crossed seams, and base returns in the checks of the pillow.
  const { light, base, dark } = TONES[tone];
  return picture(
    path('M-80 -574H80L142 -432L98 8H-98L-142 -432Z', walnut.deep) +
      path('M-76 -572H70L132 -434L90 4H-98L-138 -434Z', walnut.base) +
      at(0, -6, path(CASE, dark), 0.94) +
      at(0, -14, path(CASE, base), 0.9) +
      cut(
        'M-63 -518H63L115 -400L77 -14H-77L-115 -400Z',
        times(7, (i) => line(`M-140 ${-560 + i * 90}L140 ${-420 + i * 90}M140 ${-560 + i * 90}L-140 ${-420 + i * 90}`, light, 5)),
      ) +
      at(0, -440, check(white.light, base)),
  );
};
/**
 * Both the ground and the cut for the checks, which would otherwise stick out where the cover
 * narrows from 106 to 88 at the foot. The white fold is drawn after the cut and reaches 114, so it
 * overlaps the sides. Unlike bed, cover takes no pink.
 */
const COVER = 'M-106 -196Q0 -214 106 -196L88 -8H-88Z';
/** Up to the belly, for whoever lies in it. */
export const cover = (tone: 'teal' | 'yellow' | 'violet') =>
  picture(
    path(COVER, TONES[tone].dark) +
      cut(
        COVER,
        times(12, (i) => box(-112 + (i % 4) * 64 + (Math.floor(i / 4) % 2) * 32, -214 + Math.floor(i / 4) * 72, 32, 72, TONES[tone].light)),
      ) +
      path('M-114 -206Q0 -228 114 -206L108 -158Q0 -178 -108 -158Z', white.light),
  );
/** Boards on the wall, for a family that lies on top of each other. */
export const bunks = picture([-274, 22].map((y) => box(-400, y + 8, 800, 20, walnut.deep) + box(-400, y, 800, 18, wood.base)).join(''));
/**
 * From back to front: shadow, legs, table top, food. The dark oval reaches down to 38 and the
 * light one to 26, so 12 of the dark remain in front as the thickness of the board.
 */
export const lunch = picture(
  shadow(420, 60, 24) +
    pair(box(120, -20, 26, 80, walnut.deep, 8)) +
    oval(0, -14, 214, 52, walnut.dark) +
    oval(0, -24, 214, 50, wood.base) +
    at(-104, -46, prop('steaming-bowl', 104)) +
    at(8, -42, thingPicture('dish', { look: 'dumplings' }).svg(), 0.84) +
    at(120, -44, prop('poultry-leg', 84)),
);
