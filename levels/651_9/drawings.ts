/*
 * Draws the pictures of this level from SVG paths and small shapes: the cart and its loads, the
 * thief's things, the pig, the spoken numbers and a few details. Shapes are joined as strings, and
 * what comes later in a string lies on top, so the order of the terms matters. Helpers return such
 * strings, and picture turns the finished ones into what a sprite shows. In these drawings y grows
 * downwards, so heights above the ground are negative.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, box, chance, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { lettering, write } from 'art/text';

const { wood, walnut, ink, yellow, orange, green, lime, white, red, sand, pink, violet } = TONES;

/** Of the cart's bed, over the ground. */
const BED = -92;

/**
 * Math.sign moves the inner ovals towards the middle of the cart: for 114 they lie at 110 and 109,
 * for -114 at -110 and -109. This makes each wheel look turned outwards.
 */
const wheel = (x: number): Svg =>
  oval(x, -42, 20, 44, walnut.deep) + oval(x - Math.sign(x) * 4, -42, 15, 36, wood.dark) + oval(x - Math.sign(x) * 5, -42, 6, 13, yellow.dark);

/** A handcart from the front; (0, 0) lies on the ground below its middle. */
export const cartBack = picture(shadow(270) + path(`M-108 ${BED - 10}H108L100 ${BED + 10}H-100Z`, walnut.dark));
/**
 * The wheels come first, so that the boards cover their inner edges. The front board hangs from
 * BED, -92, down to -32.
 */
export const cartFront = picture(
  wheel(-114) +
    wheel(114) +
    path(`M-116 ${BED}H116L98 -32H-98Z`, wood.base) +
    path(`M-118 ${BED - 6}H118L114 ${BED + 10}H-114Z`, wood.light) +
    line('M-106 -62H106', wood.dark, 4) +
    pair(line(`M56 ${BED + 10}L50 -34`, wood.dark, 5)) +
    box(-46, -74, 92, 34, yellow.light, 6) +
    write(0, -57, '一粒不少', { size: 21, fill: walnut.deep }),
);

/**
 * n is both the number of grains and what chance is started with.
 */
const grains = (n: number, w: number, h: number): Svg => {
  const random = chance(n);
  return times(n, () => {
    // Kept because it sets the height and also narrows the spread, as the heap does. With w 190
    // and h 180, a grain at up 0 lies within 95 of the middle, and one at 0.5 lies 90 high and
    // within 47.5.
    const up = random();
    return at((random() - 0.5) * w * (1 - up), -up * h, oval(0, 0, 6, 3, random() > 0.5 ? yellow.light : orange.base), 1, random() * 180);
  });
};
/** A mountain of rice, as high as an old man; its foot is at (0, 0). */
export const heap = picture(
  path('M-112 6C-100 -40 -84 -96 -56 -140C-36 -178 -16 -196 4 -198C30 -196 44 -168 62 -136C84 -96 100 -44 112 6Z', yellow.base) +
    path('M4 -198C30 -196 44 -168 62 -136C84 -96 100 -44 112 6H30C40 -60 34 -140 4 -198Z', yellow.dark) +
    path('M-60 -130C-40 -170 -20 -190 0 -194C-14 -160 -30 -130 -48 -112Z', yellow.light) +
    grains(46, 190, 180),
);

/** With what peeps out of it; its foot is at (0, 0). */
const crate = (greens: Svg): Svg =>
  greens +
  box(-36, -52, 72, 52, wood.dark, 5) +
  box(-36, -52, 72, 14, wood.light, 4) +
  box(-36, -34, 72, 14, wood.light, 4) +
  box(-36, -16, 72, 14, wood.base, 4);
/**
 * Four carrots at x -24, -8, 8 and 24. Their lower ends reach below the rim at -52, where the
 * boards drawn after them hide the cut.
 */
export const carrots = picture(
  crate(
    times(4, (i) =>
      at(-24 + i * 16, -50, path('M-9 6Q-11 -12 0 -16Q11 -12 9 6Z', orange.base) + line('M0 -14L-7 -30M0 -14V-32M0 -14L8 -29', green.base, 5)),
    ),
  ),
);
/**
 * Each head is three circles, the lighter ones smaller and shifted up and to the left, which makes
 * the light fall from there.
 */
export const cabbages = picture(
  crate([-20, 20].map((x) => dot(x, -54, 20, lime.dark) + dot(x - 3, -57, 16, lime.base) + dot(x - 5, -60, 8, lime.light)).join('')),
);

/** What a thief wears: tied round its eyes, and over its shoulder. */
export const eyeMask = picture(
  line('M18 0L34 -8M18 2L34 8', ink.deep, 6) +
    path('M-24 -9Q0 -14 22 -9Q26 0 20 9Q8 12 0 4Q-8 12 -20 9Q-28 0 -24 -9Z', ink.deep) +
    pair(dot(10, -1, 5, white.light) + dot(9, -1, 2.4, ink.deep)),
);
export const loot = picture(
  path('M-20 20Q-30 -4 -8 -16H8Q30 -4 20 20Q0 28 -20 20Z', sand.dark) +
    path('M-12 -12L-16 -26L-4 -22L4 -28L14 -22L10 -12Z', sand.base) +
    line('M-12 -14H12', red.base, 5),
);

/** 哼哼 has eaten, and rules: 200 wide, with his foot at (0, 0). */
const crown =
  times(5, (i) => {
    // Runs from -38 to 38 degrees in steps of 19, so the five leaves fan out evenly around the
    // upright one in the middle.
    const lean = (i - 2) * 19;
    return at(
      (i - 2) * 13,
      0,
      path('M-9 2Q-17 -26 0 -52Q17 -26 9 2Z', i % 2 ? green.dark : green.base) + line('M0 -2V-38', lime.base, 4),
      i === 2 ? 1.15 : 1,
      lean,
    );
  }) +
  box(-40, -8, 80, 17, orange.base, 8) +
  times(4, (i) => dot(-27 + i * 18, 0, 5, orange.light));
const bib =
  path('M-38 0Q0 16 38 0Q50 44 0 58Q-50 44 -38 0Z', white.light) +
  path('M-38 0Q0 16 38 0L40 9Q0 26 -40 9Z', red.base) +
  write(0, 36, '饭', { size: 28, fill: red.dark });
/**
 * Only the right one; pair in face adds the left.
 */
const ear = path('M22 -42Q34 -74 60 -66Q66 -36 48 -20Z', pink.dark) + path('M32 -44Q40 -62 54 -58Q56 -42 46 -30Z', pink.base);
/**
 * The ears come first, so that the head covers their roots. The yellow grains come last and are
 * turned by 0, 50, 100 and 150 degrees, so that they look scattered.
 */
const face =
  pair(ear) +
  oval(0, 0, 66, 56, pink.base) +
  oval(-8, -14, 46, 32, pink.light, 'opacity=".45"') +
  pair(line('M18 -12Q28 -24 38 -12', ink.deep, 6) + oval(46, 12, 12, 8, pink.dark, 'opacity=".6"')) +
  oval(0, 12, 27, 19, pink.dark) +
  oval(0, 10, 24, 16, pink.light) +
  pair(oval(9, 10, 5, 7, pink.deep)) +
  line('M-16 38Q0 48 16 38', pink.deep, 5) +
  [
    [-34, 30],
    [30, 34],
    [4, -4],
    [-20, 44],
  ]
    .map(([x = 0, y = 0], i) => at(x, y, oval(0, 0, 6, 3, yellow.light), 1, i * 50))
    .join('');
/**
 * Built from the ground up: body and belly, arms and feet, then bib, face and crown. The face
 * reaches up to -228, so the crown at -222 must be drawn after it to sit on the forehead.
 */
export const king = picture(
  path('M-74 -6C-116 -40 -100 -140 0 -140C100 -140 116 -40 74 -6Q0 14 -74 -6Z', pink.base) +
    oval(0, -54, 70, 52, pink.light) +
    pair(
      path('M70 -92Q104 -70 66 -48Q50 -44 46 -54Q48 -62 62 -64Q70 -76 56 -86Z', pink.dark) +
        oval(66, -4, 30, 21, pink.dark) +
        oval(68, -6, 17, 12, pink.light) +
        line('M68 -16V3', pink.dark, 4),
    ) +
    at(0, -124, bib, 1.05) +
    at(0, -172, face) +
    at(0, -222, crown, 1.05),
);

/** Counted aloud. */
lettering('123789');
/**
 * Each digit used below must be in the text given to lettering above: 9997 to 9999 and 1 to 3 need
 * just 1, 2, 3, 7, 8 and 9.
 */
const counted = (text: string): Svg => write(0, 0, text, { size: 36, fill: '#ffffff', rim: ink.deep, rimWidth: 9 });
/**
 * The keys become node names in the cart, and the place in a list is the turn at which a number is
 * spoken. Three of them fill the loop of 3 seconds.
 */
export const counts = {
  high: [counted('9997'), counted('9998'), counted('9999')].map((one) => picture(one)),
  low: [counted('1'), counted('2'), counted('3')].map((one) => picture(one)),
};

/** On their way south, far away. */
export const geese = picture(
  times(7, (i) => at((i - 3) * 42, Math.abs(i - 3) * 17, line('M-15 -7Q-6 -11 0 0Q6 -11 15 -7', violet.deep, 5), 1 - Math.abs(i - 3) * 0.06)),
);

/** All that is left of a harvest, between two fingers. */
export const grain = picture(at(0, 0, oval(0, 0, 17, 9, yellow.dark) + oval(-3, -3, 11, 4, yellow.light), 1, -40));
/** A single grain on a flat leaf, for a guest: it is what one sees first. */
const KERNEL = 'M-25 0Q-12 -12 6 -10Q20 -8 25 0Q20 8 6 10Q-12 12 -25 0Z';
export const serving = picture(
  path('M-38 -4Q-18 -16 0 -12Q20 -18 38 -4Q0 12 -38 -4Z', lime.base) +
    at(0, -22, line(KERNEL, walnut.dark, 7) + path(KERNEL, yellow.light) + line('M-14 1Q2 -3 16 1', orange.base, 3), 1, -20),
);
