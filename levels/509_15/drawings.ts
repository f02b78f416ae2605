/** Ten slips of paper, and who has to do what they say. */
import { picture } from 'art';
import type { Held } from 'art/figure';
import { glow } from 'art/light';
import { mix, ROLE, TONES } from 'art/palette';
import { prop } from 'art/props';
import { at, box, dot, line, oval, pair, path, type Svg, shadow, times } from 'art/svg';
import { write } from 'art/text';

/**
 * Shades run from light over base and dark to deep, and what comes later in a picture covers what
 * comes earlier. Up is minus here, as SVG has it, while in the scene up is plus: y - 10 lifts an
 * egg out of its pan, and so does a clip that goes to y 74.
 */
const { white, grey, wood, walnut, yellow, red, sand, ink, sky, blue, teal, green, lime, coral, pink, orange } = TONES;

/**
 * The folded corner shares the points (30, 24) and (16, 30) with the sheet, so both paths must
 * change together. At 59 wide a slip leaves a gap to its neighbour, since the scene sets them 70
 * apart.
 */
export const slip = picture(
  path('M-29 -28L27 -30L30 24L16 30L-27 28Z', white.light) +
    path('M30 24L16 30L17 18Z', grey.base) +
    write(0, -6, '家务', { size: 24, fill: red.dark }) +
    line('M-17 14H8', grey.base, 4),
);

/**
 * The white cloth has the same lower edge as the teal one but starts further in at the top, which
 * leaves a teal border along the upper side.
 */
export const deckchair = picture(
  shadow(230) +
    line('M-92 -150L84 0M-84 0L68 -84', wood.dark, 13) +
    path('M-112 -158L-76 -170Q-40 -48 84 -58L88 -30Q-80 -14 -112 -158Z', teal.dark) +
    path('M-112 -158L-94 -164Q-58 -34 86 -44L88 -30Q-80 -14 -112 -158Z', white.light),
);
export const radio = picture(at(0, -22, prop('radio', 62)));

// The octopus. The water is at y 0.
const head: Svg =
  path('M-60 6C-74 -44 -66 -134 0 -134C66 -134 74 -44 60 6Q0 24 -60 6Z', coral.dark) +
  path('M-60 6C-74 -44 -66 -134 -2 -134C50 -134 58 -44 40 4Q-10 18 -60 6Z', coral.base) +
  oval(-28, -104, 15, 9, coral.light) +
  pair(oval(38, -30, 12, 8, pink.dark));
/**
 * Six half waves of w / 3 reach from -w to w: for 120 they are 40 wide and end at x 120. Each t
 * mirrors the bend before it, so crests and troughs take turns around y 10.
 */
const ripples = (w: number): Svg => line(`M${-w} 10q${w / 6} -10 ${w / 3} 0t${w / 3} 0t${w / 3} 0t${w / 3} 0t${w / 3} 0t${w / 3} 0`, white.light, 7);
/**
 * A dark stroke 19 wide lies under a lighter one of 12 that starts 3 higher, so the shade shows
 * below. The bend is a little beyond px and near the shoulder's height: the arm first goes
 * outward, then turns up to its end.
 */
const arm = (x: number, y: number, px: number, py: number): Svg =>
  line(`M${x} ${y}Q${px * 1.06} ${y - 4} ${px} ${py}`, coral.dark, 19) + line(`M${x} ${y - 3}Q${px * 1.04} ${y - 8} ${px} ${py}`, coral.base, 12);
/**
 * The arms come before the head, which hides where they begin, and the ripples come last, so that
 * the water covers the lower edge.
 */
export const dozing = picture(
  arm(-40, 2, -104, -34) +
    arm(40, 2, 104, -26) +
    head +
    pair(line('M12 -54Q24 -44 36 -54', ink.deep, 6)) +
    oval(0, -24, 8, 7, ink.deep) +
    ripples(120),
);
/** Where its pans are. */
const PANS = [
  [-158, -28],
  [-166, -98],
  [-136, -166],
  [-74, -214],
  [74, -214],
  [136, -166],
  [166, -98],
  [158, -28],
] as const;
const pan: Svg = oval(0, 0, 38, 14, ink.deep) + oval(0, -4, 34, 10, ink.base);
const egg: Svg =
  path('M-27 2Q-30 -9 -12 -9Q4 -15 22 -7Q31 2 14 7Q-10 12 -27 2Z', white.light) + oval(0, -3, 11, 7, yellow.dark) + oval(-1, -5, 9, 5, yellow.base);
const toque: Svg =
  path('M-44 -122C-74 -132 -68 -172 -40 -168C-32 -196 32 -196 40 -168C68 -172 74 -132 44 -122Z', white.light) +
  path('M-46 -132Q0 -144 46 -132L48 -108Q0 -122 -48 -108Z', white.base);
/**
 * The first four arms go left, the others right: for i = 2 the arm runs from (-38, -8) to (-136,
 * -166). The pans follow in a second pass, so that no arm lies across one. Without join the arrays
 * would put commas into the drawing.
 */
export const cook = picture(
  PANS.map(([x, y], i) => arm((i < 4 ? -1 : 1) * (46 - (i % 4) * 4), -2 - (i % 4) * 3, x, y)).join('') +
    PANS.map(([x, y]) => at(x, y, pan)).join('') +
    head +
    pair(oval(22, -58, 14, 18, white.light) + dot(19, -55, 8, ink.deep) + dot(16, -59, 3, white.light)) +
    path('M-18 -32Q0 -24 18 -32Q14 -8 0 -8Q-14 -8 -18 -32Z', red.deep) +
    toque +
    ripples(120),
);
/**
 * Even pans are in the first picture and odd ones in the second, four eggs in each, so that
 * neighbours can be tossed in turn. The places are those of the cook's pans: both pictures have to
 * be shown at the cook's own origin.
 */
export const eggs = [0, 1].map((odd) => picture(PANS.map(([x, y], i) => (i % 2 === odd ? at(x, y - 10, egg) : '')).join('')));

/** It has whiskers. */
const crest = 'M-104 8C-100 -60 -74 -106 -18 -110C40 -112 64 -74 48 -50C36 -34 16 -44 20 -60C-6 -48 10 -6 104 8Z';
export const wave = picture(
  path(crest, sky.dark) +
    path('M-92 8C-84 -50 -62 -90 -18 -96C-40 -62 -28 -14 40 8Z', sky.base) +
    line('M-82 -62Q-56 -112 -14 -110T50 -62', white.light, 13) +
    dot(54, -70, 9, white.light) +
    dot(68, -54, 6, white.light) +
    line('M-44 -26L-78 -36M-44 -18L-80 -16M8 -26L42 -36M8 -18L44 -16', ink.deep, 4) +
    oval(-18, -26, 11, 8, ink.deep) +
    ripples(110),
);
/**
 * The water alone, laid over the seal before and after its slip, so that it is in the sea both
 * times.
 */
export const surf = picture(ripples(90));
export const floatingBin = picture(at(0, -46, prop('ring-buoy', 96), [1, 0.4]) + at(0, -82, prop('wastebasket', 84)) + ripples(64));
/**
 * The bags get smaller along their way, 1, 0.86 and 0.7, as if they flew off. The rows are plain
 * number arrays, so the zeros only matter to a type checker that takes an element for possibly
 * undefined: each row gives all three numbers.
 */
export const flyingBags = picture(
  [
    [0, 0, 1],
    [62, -44, 0.86],
    [120, -20, 0.7],
  ]
    .map(([x = 0, y = 0, size]) =>
      at(x, y, path('M-24 20Q-30 -8 -7 -16L-12 -27H12L7 -16Q30 -8 24 20Q0 27 -24 20Z', ink.base) + line('M-9 -15H9', red.base, 6), size),
    )
    .join(''),
);

/** Somebody in there takes pictures. */
const stripes = (top: number): Svg => times(6, (i) => path(`M${-72 + i * 24} 0V${top}H${-48 + i * 24}V0Z`, i % 2 ? white.light : orange.base));
/**
 * Its lower edge at -180 overlaps the walls, which reach up to -186. Both tents use it in the same
 * place, so nothing moves when one fades into the other.
 */
const roof: Svg =
  path('M-86 -196L0 -262L86 -196L78 -180H-78Z', orange.dark) +
  path('M-86 -196L0 -262L16 -180H-78Z', orange.base) +
  line('M0 -262V-286', wood.dark, 6) +
  path('M0 -288L34 -278L0 -266Z', teal.base);
/**
 * Six stripes of 24 go from -72 to 72, the same 144 as the dark inside of the open tent, which
 * stands right behind this one.
 */
export const tentShut = picture(shadow(170) + stripes(-186) + line('M0 -176V-4', orange.deep, 5) + dot(7, -96, 6, yellow.base) + roof);
export const tentOpen = picture(
  shadow(170) +
    box(-72, -186, 144, 186, ROLE.inside) +
    path('M-72 -186H-20Q-34 -90 -54 0H-72ZM72 -186H20Q34 -90 54 0H72Z', orange.base) +
    path('M-72 -186H-52Q-60 -90 -64 0H-72ZM72 -186H52Q60 -90 64 0H72Z', white.light) +
    roof,
);
/**
 * Eight rays at 45 degrees each close the circle.
 */
export const flash = picture(times(8, (i) => at(0, 0, path('M-7 -22L0 -62L7 -22Z', yellow.base), 1, i * 45)) + dot(0, 0, 20, white.light));

/**
 * The collar is at y 0, so it hangs down from wherever it is put: at 0.8 on the selfie line, at 2
 * on the wet one.
 */
const shirt = (colour: string): Svg => path('M-5 0L-13 4L-10 11L-6 9V22H6V9L10 11L13 4L5 0Q0 4 -5 0Z', colour);
/** The washing dries on it; any longer, and the telephone at its end would be beyond the picture. */
export const selfieLine: Held = {
  art:
    line('M2 16H44', grey.dark, 2.4) +
    box(41, 6, 12, 20, ink.deep, 2.4) +
    box(42.6, 8, 8.8, 16, sky.light, 1) +
    at(16, 17, shirt(sky.base), 0.8) +
    at(31, 17, shirt(coral.base), 0.8),
  size: 104,
  grip: [4, 16],
};

// On the sand.
const tower = (x: number, w: number, h: number, colour: string, dark: string): Svg =>
  box(x - w / 2, -h, w, h, dark, 4) +
  box(x - w / 2, -h, w * 0.6, h, colour, 4) +
  times(3, (i) => box(x - w / 2 + (i * w) / 2.6, -h - 9, w / 4.6, 12, colour, 2));
/**
 * The middle tower comes after the side ones and overlaps each by 4, so no gap shows between them.
 */
export const castle = picture(
  shadow(150) +
    tower(-46, 40, 60, sand.dark, wood.base) +
    tower(46, 40, 60, sand.dark, wood.base) +
    tower(0, 60, 84, sand.dark, wood.base) +
    path('M-12 0V-22Q0 -38 12 -22V0Z', ROLE.inside),
);
/**
 * Here y is the foot of the towel. Of the 18 that it is high, the lighter box covers the upper 12
 * and leaves a dark fold below.
 */
const towel = (x: number, y: number, w: number, colour: string, dark: string): Svg =>
  box(x - w / 2, y - 17, w, 18, dark, 8) + box(x - w / 2, y - 17, w, 12, colour, 7) + box(x - w / 2 + 7, y - 12, w - 14, 3, white.light, 2);
const CLOTH = [
  [coral.base, coral.dark],
  [sky.base, sky.dark],
  [yellow.base, yellow.dark],
  [teal.base, teal.dark],
  [pink.base, pink.dark],
] as const;
/**
 * Steps of 18 are just the height of a towel, so the pile has no gaps. The first colour is chosen
 * by from, to keep neighbouring piles from matching row by row.
 */
const pile = (x: number, w: number, n: number, from: number): Svg =>
  times(n, (i) => {
    // The remainder runs from 0 to 4: a pile with from 2 goes yellow, teal, pink, coral, sky. The
    // fallback is there for the type, as the index stays in range.
    const [colour, dark] = CLOTH[(i + from) % 5] ?? CLOTH[0];
    return towel(x, -i * 18, w, colour, dark);
  });
/**
 * The seventh towel of the middle pile has its foot at -108 and its top at -125, and the pole
 * starts at -126. One towel more or less means moving pole and flag by 18.
 */
export const towelCastle = picture(
  shadow(180) +
    pile(-54, 54, 5, 0) +
    pile(54, 54, 5, 2) +
    pile(0, 70, 7, 1) +
    line('M0 -126V-176', wood.dark, 6) +
    path('M2 -176L44 -162L2 -148Z', red.base),
);
export const shells = picture([-34, 0, 32].map((x, i) => at(x, -12 - (i % 2) * 6, prop('spiral-shell', 34), 1, i * 30)).join(''));
/**
 * Drawn standing on y 0 and looking right.
 */
const gullArt: Svg =
  line('M-8 -16V0M8 -16V0', orange.base, 5) +
  path('M-46 -40Q-20 -16 16 -18Q40 -22 36 -62Q34 -88 12 -88Q-8 -86 -8 -62Q-24 -54 -46 -40Z', white.light) +
  path('M-54 -44Q-24 -62 8 -50Q2 -26 -22 -26Q-40 -28 -54 -44Z', grey.dark) +
  path('M34 -74L58 -66L34 -60Z', orange.base) +
  dot(20, -72, 4.5, ink.deep);
/** It asks for more than he gives. */
export const fishStall = picture(
  shadow(130) +
    box(-50, -44, 100, 44, wood.dark, 5) +
    box(-50, -44, 100, 20, wood.base, 5) +
    [-26, 4, 32].map((x) => at(x, -52, prop('fish', 44), 1, -60)).join('') +
    at(-8, -66, gullArt, [-0.9, 0.9]) +
    box(-36, -34, 72, 30, white.light, 5) +
    write(0, -18, '三块', { size: 25, fill: red.dark }),
);
/**
 * Each line is 9 higher than the last and 10 shorter at either end: the first goes from -120 to
 * 120, the fifth from -80 to 80 at y -36. That makes the sand seem to recede.
 */
export const swept = picture(
  times(5, (i) => line(`M${-120 + i * 10} ${-i * 9}Q0 ${-14 - i * 9} ${120 - i * 10} ${-i * 9}`, i % 2 ? sand.light : white.light, 6)),
);

const sock = (colour: string): Svg => path('M-8 0H8V22L22 32Q22 42 8 40L-8 30Z', colour);
/**
 * The line sags to about y 7 in the middle, so the middle shirt hangs at 6 and the pieces beside
 * it at 2.
 */
export const wetWash = picture(
  line('M-46 -2Q0 16 46 -2', white.dark, 5) + at(-30, 2, shirt(sky.base), 2) + at(8, 6, shirt(coral.base), 2) + at(38, 2, sock(yellow.base)),
);
/**
 * Ten drops fan out from -100 to 98 degrees, which leaves the side towards the ground free.
 */
export const drops = picture(times(10, (i) => at(0, 0, path('M0 -106Q9 -88 0 -82Q-9 -88 0 -106Z', blue.base), 1, -100 + i * 22)));
export const crab = picture(at(0, -34, prop('crab', 88)));
/**
 * The uncut piece is drawn last and covers the end of the row of slices, so it seems to be next
 * under the blade.
 */
export const board = picture(
  shadow(130) +
    box(-62, -34, 124, 30, wood.dark, 8) +
    box(-62, -34, 124, 20, wood.base, 8) +
    times(7, (i) => dot(-46 + i * 15, -34, 13, green.dark) + dot(-46 + i * 15, -35, 9, lime.light)) +
    line('M34 -38L60 -38', green.dark, 24),
);
/** All that nobody wanted. */
export const leftovers = picture(
  path('M-70 0Q-62 -50 -34 -56Q-22 -96 8 -92Q36 -86 40 -52Q66 -44 70 0Z', wood.base) +
    at(-30, -34, prop('shrimp', 46)) +
    at(24, -34, prop('broccoli', 44)) +
    at(0, -72, prop('poultry-leg', 54)) +
    at(-4, -24, prop('carrot', 40)),
);
/**
 * The brim is 140 wide, as is the face node that takes over its place when the hat is pulled off.
 */
export const hat = picture(
  oval(0, 0, 70, 18, yellow.dark) +
    oval(0, -4, 68, 15, yellow.base) +
    path('M-38 -6Q-40 -52 0 -54Q40 -52 38 -6Q0 6 -38 -6Z', yellow.light) +
    path('M-39 -18Q0 -6 39 -18L38 -6Q0 6 -38 -6Z', red.base),
);
export const beachTowel = picture(
  path('M-76 -22L64 -28L84 2L-66 8Z', sky.base) + path('M-50 -23L-34 -24L-22 7L-40 7ZM20 -26L36 -27L52 4L36 4Z', white.light),
);
export const phone = picture(at(0, -44, prop('telephone', 82)));
/** Somebody else does his homework. */
export const idea = picture(
  dot(-58, 92, 9, white.light) +
    dot(-46, 74, 14, white.light) +
    [
      [-56, 0, 50],
      [0, -26, 60],
      [56, -4, 50],
      [4, 24, 56],
    ]
      .map(([x = 0, y = 0, r = 0]) => dot(x, y, r, white.light))
      .join('') +
    at(-52, 0, prop('memo', 78)) +
    write(38, 2, '代写', { size: 36, fill: red.dark }),
);
export const bell = picture(at(0, 0, prop('bell', 92)));

/** What is left of a cook. */
export const spent = picture(
  [-170, -110, 110, 170].map((x) => arm(x / 3, -30, x, 34)).join('') +
    at(0, 0, head, [1.24, 0.84]) +
    at(0, -10, pair(line('M14 -44L34 -30M34 -44L14 -30', ink.deep, 7))) +
    line('M-14 -14Q0 -24 14 -14', ink.deep, 6) +
    at(30, -8, toque, 0.9, 18),
);
/**
 * The same towels as in the castle, four to the pile and drawn at 0.3. The grip is near the foot
 * of the pile, so the hands carry it from below.
 */
export const freshTowels: Held = { art: at(16, 26, pile(0, 96, 4, 0), 0.3), size: 130, grip: [16, 24] };
export const pans = picture(
  [-70, 0, 66].map((x, i) => at(x, -8 - (i % 2) * 8, pan, 1, i * 12 - 10)).join('') + line('M84 -8L124 -16', walnut.dark, 9),
);
/**
 * The legs begin at -60, behind the frame that ends at -54, so their tops are hidden. The slate is
 * 7 smaller than the frame on each side.
 */
export const easel = picture(
  shadow(110) +
    line('M-34 -60L-46 0M34 -60L46 0', wood.dark, 8) +
    box(-50, -138, 100, 84, wood.base, 6) +
    box(-43, -131, 86, 70, green.deep, 4) +
    write(0, -96, '作业', { size: 34, fill: white.light }),
);
/** Goes on behind the controls, in the colour in which the sand above ends. */
export const [lowerBeach, eveningBeach] = ['#fec563', mix(orange.light, orange.base, 0.5)].map((colour) =>
  picture(glow(box(-360, 0, 720, 300, colour))),
);
