/*
 * Draws the snowman in his stages of melting, and the tourist he becomes. Small functions return
 * pieces of SVG, which are joined as strings, so whatever comes later in a sum lies on top of what
 * came before. Sizes are measured from his seat at (0, 0), and y grows downwards, so his head has
 * a negative y. Only at the end does `picture` turn the joined pieces into something a sprite can
 * show.
 */
import { picture } from 'art';
import { TONES } from 'art/palette';
import { at, clip, dot, line, oval, path, type Svg, times } from 'art/svg';

const { white, sky, ink, orange, yellow, red, walnut, blue } = TONES;

/** A straw hat, around the top of a head. */
const hat = at(
  0,
  -8,
  oval(0, 0, 58, 13, yellow.dark) +
    path('M-32 -2C-32 -36 -20 -44 0 -44C20 -44 32 -36 32 -2Q0 8 -32 -2Z', yellow.base) +
    path('M-33 -14Q0 -4 33 -14L32 -2Q0 8 -32 -2Z', red.base),
);
const coal = (x: number, y: number, r = 7): Svg => dot(x, y, r, ink.deep) + dot(x - r * 0.3, y - r * 0.35, r * 0.34, white.light);
const carrot = path('M-5 -8Q30 -6 44 4Q24 12 -5 9Q-10 0 -5 -8Z', orange.base) + line('M8 -6l2 7M20 -3l1 6', orange.dark, 3);
const brow = (x: number, y: number, tilt: number): Svg => at(x, y, line('M-9 0Q0 -5 9 0', ink.deep, 6), 1, tilt);
/**
 * The shadow at the lower right is measured in parts of `r`, so it fits a ball of whatever size.
 * With r = 40 around (0, 0) it runs from (8, 36) to (38, -8) and curves back inside.
 */
const ball = (x: number, y: number, r: number): Svg =>
  dot(x, y, r, white.light) +
  path(
    `M${x + r * 0.2} ${y + r * 0.9}A${r} ${r} 0 0 0 ${x + r * 0.95} ${y - r * 0.2}Q${x + r * 0.7} ${y + r * 0.6} ${x + r * 0.2} ${y + r * 0.9}Z`,
    sky.light,
  );
/**
 * `side` mirrors the arm, and `up` is how far its tip rises above the shoulder; below zero the arm
 * hangs. `twig(-1, 48, -60, -14)` goes from (-48, -60) to (-90, -46). The fingers start about two
 * thirds along, so their height takes the same share of `up`.
 */
const twig = (side: 1 | -1, x: number, y: number, up: number): Svg =>
  line(
    `M${side * x} ${y}L${side * (x + 42)} ${y - up}M${side * (x + 28)} ${y - up * 0.68}l${side * 16} ${up > 0 ? 8 : -10}M${side * (x + 30)} ${y - up * 0.72}l${side * 2} ${-16}`,
    walnut.dark,
    7,
  );
const drops = (...spots: (readonly [number, number])[]): Svg =>
  spots.map(([x, y]) => path(`M${x} ${y - 14}Q${x + 9} ${y} ${x} ${y + 5}Q${x - 9} ${y} ${x} ${y - 14}Z`, sky.base)).join('');
/**
 * `w` is half the width. The loose end starts at 0.3 of it but keeps its own length.
 */
const scarf = (y: number, w: number): Svg =>
  path(`M${-w} ${y - 8}Q0 ${y + 10} ${w} ${y - 8}L${w - 2} ${y + 8}Q0 ${y + 26} ${2 - w} ${y + 8}Z`, blue.base) +
  path(`M${w * 0.3} ${y + 10}l26 4l-2 38l-22 -2Z`, blue.dark);
/**
 * `w` is half the width; the height stays the same, so a wider puddle is only flatter.
 */
const puddle = (w: number): Svg =>
  path(
    `M${-w} 0Q${-w * 1.04} -20 ${-w * 0.6} -20Q0 -34 ${w * 0.62} -20Q${w * 1.04} -20 ${w} 0Q${w * 0.6} 16 0 13Q${-w * 0.6} 16 ${-w} 0Z`,
    sky.base,
  ) + path(`M${-w * 0.8} -4Q${-w * 0.7} -14 ${-w * 0.4} -14Q0 -24 ${w * 0.4} -15Q0 -8 ${-w * 0.8} -4Z`, sky.light);

/** A head 76 wide around (0, 0), with an eyebrow that knows better. */
const head = (smile: Svg): Svg => ball(0, 0, 40) + coal(-15, -8) + coal(13, -8) + brow(-16, -24, -6) + brow(15, -28, 14) + at(0, 4, carrot) + smile;
/**
 * The middle is pulled down to 30, below both ends, which makes a smile. `OOPS` is pulled up to 14
 * instead and droops.
 */
const SMIRK = line('M-20 18Q-4 30 14 20', ink.deep, 6);
const OOPS = line('M-14 24Q0 14 14 24', ink.deep, 6);

/**
 * The order matters: the balls cover the shoulders of the twigs, the scarf hides the neck, and the
 * hat goes over the head. The three coals sit at -88, -62 and -36.
 */
const whole = (smile: Svg): Svg =>
  twig(-1, 42, -110, 22) +
  twig(1, 42, -110, 46) +
  ball(0, -50, 62) +
  ball(0, -118, 47) +
  times(3, (i) => coal(0, -88 + i * 26, 6)) +
  at(0, -184, head(smile)) +
  scarf(-150, 36) +
  at(0, -216, hat);

/** What is left of him, from nothing much to more than there ever was. He sits at (0, 0). */
const states = {
  puddle:
    puddle(88) +
    at(-52, -14, hat, 0.9, -14) +
    coal(-8, -12, 8) +
    coal(18, -6, 8) +
    brow(-9, -27, -12) +
    brow(20, -21, 18) +
    at(34, -34, carrot, 1, -12),
  heap:
    puddle(90) +
    path('M-74 -2C-72 -40 -44 -50 -30 -84C-16 -106 22 -102 34 -72C44 -48 72 -44 76 -2Q0 14 -74 -2Z', white.light) +
    path('M30 -76C44 -48 72 -44 76 -2Q50 6 26 6C50 -20 44 -50 30 -76Z', sky.light) +
    coal(-16, -60) +
    coal(22, -34) +
    brow(-18, -76, -10) +
    brow(24, -50, 18) +
    at(4, -30, carrot, 1, 34) +
    line('M-28 -22Q-10 -34 6 -18', ink.deep, 6) +
    at(-6, -92, hat, 1, -24) +
    drops([-56, -12], [58, -24]),
  ball:
    puddle(84) +
    twig(-1, 48, -60, -14) +
    twig(1, 48, -62, 30) +
    ball(0, -56, 60) +
    coal(-18, -70) +
    coal(17, -66) +
    brow(-19, -87, -6) +
    brow(19, -88, 14) +
    at(0, -52, carrot) +
    at(0, -48, OOPS) +
    at(0, -106, hat, 1.05, -8) +
    drops([-46, -18], [50, -30]),
  sits:
    twig(-1, 48, -70, 10) +
    twig(1, 48, -70, 34) +
    ball(0, -52, 62) +
    times(2, (i) => coal(0, -66 + i * 28, 6)) +
    at(0, -130, head(OOPS), 1.1) +
    scarf(-94, 40) +
    at(0, -166, hat, 1.1) +
    drops([-50, -28], [44, -96]),
  whole: whole(SMIRK),
} as const;

/** Larger than ever, with sunglasses, and on skis. */
const shades = path('M-38 -18H38V-10Q36 6 20 6Q6 6 4 -8H-4Q-6 6 -20 6Q-36 6 -38 -10Z', ink.deep) + line('M-28 -12l10 12M12 -12l10 12', ink.light, 4);
/**
 * The skis come first, so he stands on them. The glasses are placed at -188 to cover the eyes,
 * which lie at -192, and are scaled together with him.
 */
export const skier = picture(
  [-1, 1]
    .map(
      (s) =>
        path(`M${s * 40 - 14} -10H${s * 40 + 14}L${s * 62 + 22} 64Q${s * 64} 92 ${s * 62 - 22} 64Z`, s < 0 ? red.base : red.dark) +
        line(`M${s * 42} -4L${s * 60} 66`, red.light, 5),
    )
    .join('') + at(0, 0, whole(SMIRK) + at(0, -188, shades), 1.3),
);
/**
 * One outline for both uses in `hole`: as the dark rim, and, slightly smaller, as the shape that
 * cuts out the view. There its colour doesn't matter.
 */
const melted = (colour: string): Svg => path('M-38 -6Q-42 -32 -16 -36Q4 -46 24 -33Q44 -22 38 2Q44 26 18 34Q2 44 -18 34Q-42 26 -38 -6Z', colour);
/** The whole of Egypt can be seen through him, and he says that he sweats: it runs down his face as well. */
export const hole = picture(
  melted(sky.dark) +
    at(3, 3, clip(melted('#000'), dot(0, 0, 50, sky.light) + path('M-50 10H50V50H-50Z', yellow.base)), 0.9) +
    (
      [
        [-40, -104],
        [24, -70],
        [-22, -84],
        [-48, -66],
        [-50, -14],
        [52, 4],
        [-26, 50],
        [4, 60],
        [32, 48],
      ] as const
    )
      .map(([x, y]) => at(x, y, drops([0, 0]), 1.6))
      .join(''),
);

/**
 * Each key of `states` becomes the name of a look. The keys are plain strings to the compiler from
 * here on, so it won't notice a misspelt one.
 */
export const snowman = Object.fromEntries(Object.entries(states).map(([name, art]) => [name, picture(art)]));
/** The same, when he has nothing to do. */
export const tourist = picture(whole(SMIRK) + at(0, -188, shades));
