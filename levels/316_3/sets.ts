/** Five painted canvases, and the films that are shot before them. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, clip, dot, line, oval, pair, path, type Svg, times } from 'art/svg';

/**
 * Families of shades; the drawings below take light, base, dark or deep from them.
 */
const { white, wood, walnut, yellow, red, sky, lime, green, pink, orange, teal, violet } = TONES;

/**
 * Width, upper edge and lower edge of a canvas. In SVG y grows downwards, so everything painted
 * stands on 0 and rises into negative numbers; x runs from -360 to 360.
 */
const [W, TOP, FLOOR] = [720, -1080, 0];
/**
 * Fills the whole canvas and must come first in each painting, since later shapes cover it.
 */
const ground = (fill: string): Svg => box(-W / 2, TOP, W, FLOOR - TOP, fill);
/**
 * Twelve wedges, 30 degrees apart, make the full circle. Each is 120 wide at a length of 900,
 * under 8 degrees, so the ground shows between them. They run past the canvas and rely on being
 * clipped.
 */
const rays = (x: number, y: number, fill: string): Svg => times(12, (i) => at(x, y, path('M0 0L-60 -900H60Z', fill), 1, i * 30));

/**
 * The wall's bricks come in two rows of eight, the second 70 lower and 40 to the right: brick 9
 * lies at x = -356 + 92 + 40 = -224 and y = -90.
 */
const frontier: Svg =
  ground(orange.base) +
  rays(0, -330, mix(orange.base, yellow.base, 0.5)) +
  dot(0, -330, 130, yellow.light) +
  path('M-360 -250L-220 -400L-90 -260L60 -420L220 -270L360 -380V0H-360Z', violet.base) +
  box(-360, -190, 720, 200, walnut.light) +
  times(9, (i) => box(-352 + i * 82, -236, 48, 60, walnut.light, 4)) +
  times(16, (i) => box(-356 + (i % 8) * 92 + (i > 7 ? 40 : 0), -160 + (i > 7 ? 70 : 0), 60, 34, walnut.base, 5)) +
  pair(line('M300 -200V-560', wood.deep, 12) + path('M300 -556Q230 -590 180 -540Q240 -520 300 -450Z', red.base));
/**
 * Roof, wall and gate are laid over each other in that order. The studs of one door leaf fill
 * three columns and four rows, from x = 36 to 116 and y = -330 to -120, inside the gate that ends
 * at 150.
 */
const courtyard: Svg =
  ground(teal.light) +
  oval(-230, -760, 90, 30, white.light) +
  path('M-360 -440Q-340 -560 -250 -560H250Q340 -560 360 -440Z', teal.deep) +
  times(13, (i) => line(`M${-318 + i * 53} -446V-548`, teal.dark, 12)) +
  box(-360, -440, 720, 440, red.base) +
  box(-150, -380, 300, 380, red.deep, 10) +
  pair(times(12, (i) => dot(36 + (i % 3) * 40, -330 + Math.floor(i / 3) * 70, 11, yellow.base))) +
  pair(line('M258 -440V-400', yellow.dark, 7) + oval(258, -350, 46, 50, orange.base) + line('M258 -300V-262', yellow.base, 9));
/**
 * Stands on the floor at x and is h high without its roof, which adds 130 and juts out 16 on
 * either side. The window hangs from the top, so it moves up with the height.
 */
const tower = (x: number, h: number): Svg =>
  box(x - 46, -h, 92, h, pink.light) +
  path(`M${x - 62} ${-h}L${x} ${-h - 130}L${x + 62} ${-h}Z`, violet.base) +
  box(x - 14, -h + 40, 28, 52, violet.deep, 14);
/**
 * The towers are painted before the wall, which hides their feet. Above its 310 the outer ones
 * still show 120 and the middle one 250.
 */
const castle: Svg =
  ground(sky.base) +
  rays(0, -420, mix(sky.base, sky.light, 0.5)) +
  tower(-240, 430) +
  tower(240, 430) +
  tower(0, 560) +
  box(-290, -310, 580, 310, mix(pink.light, pink.base, 0.4)) +
  times(8, (i) => box(-284 + i * 74, -340, 44, 44, mix(pink.light, pink.base, 0.4), 4)) +
  pair(times(6, (i) => at(350 - i * 44, -30 - (i % 2) * 46, dot(0, 0, 40, green.base) + dot(-4, -6, 15, red.base) + dot(-4, -6, 6, red.light))));
/**
 * The hills reach out to 460 on both sides, beyond the canvas, so that the clipped edge cuts
 * through a slope instead of showing its foot. The snow follows the hills because it lies on them.
 */
const hills: Svg =
  ground(yellow.light) +
  rays(0, -300, mix(yellow.light, orange.light, 0.5)) +
  path('M-460 0Q-300 -640 -180 -600Q-40 -560 60 0Z', mix(lime.dark, teal.base, 0.4)) +
  path('M-60 0Q80 -560 200 -580Q330 -560 460 0Z', lime.dark) +
  path('M-280 -470Q-220 -560 -180 -600Q-120 -580 -90 -490Q-150 -520 -180 -470Q-230 -520 -280 -470Z', white.light) +
  path('M120 -480Q160 -560 200 -580Q260 -570 290 -480Q240 -520 210 -460Q170 -510 120 -480Z', white.light);
/**
 * Heights inside the path are fractions of h while the widths are fixed, so a smaller h gives a
 * squatter flame on the same 160 of floor.
 */
const flameOf = (x: number, h: number, c: string): Svg =>
  at(x, 0, path(`M-80 0Q-110 ${-h * 0.5} -20 ${-h}Q-20 ${-h * 0.7} 20 ${-h * 0.62}Q30 ${-h * 0.8} 24 ${-h * 0.92}Q110 ${-h * 0.4} 80 0Z`, c));
/**
 * Flames 160 wide stand 150 apart and so overlap into one fire. The outer tongues alternate
 * between 420 and 310, the middle ones between 290 and 220, and the yellow cores are all 160. Each
 * flame is painted from red to yellow, for the smaller one has to lie on top.
 */
const fire: Svg =
  ground(violet.dark) +
  path('M-360 -300L-230 -560L-80 -330L70 -640L240 -340L360 -500V0H-360Z', red.deep) +
  [-300, -150, 0, 150, 300]
    .map((x, i) => flameOf(x, 420 - (i % 2) * 110, red.base) + flameOf(x + 10, 290 - (i % 2) * 70, orange.base) + flameOf(x + 4, 160, yellow.base))
    .join('');

/** The edge of the canvas, and the boards of the studio before it. */
const studio: Svg =
  box(-360, 0, 720, 800, walnut.base) +
  times(6, (i) => line(`M-360 ${22 + i * i * 14}H360`, walnut.dark, 5)) +
  box(-360, -14, 720, 24, wood.deep) +
  pair(box(336, TOP, 24, FLOOR - TOP + 10, wood.dark) + box(340, TOP, 6, FLOOR - TOP, wood.light));
/**
 * Only the painting is clipped; the studio is added outside, as its boards lie below 0 and would
 * be cut away. The order must match ACTORS, since Films picks a canvas by index.
 */
export const sets = [frontier, courtyard, castle, hills, fire].map((art) =>
  picture(clip(box(-W / 2, TOP, W, FLOOR - TOP, white.base), art) + studio),
);
