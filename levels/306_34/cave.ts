/** A cave high above the clouds that is somebody's living room. */

import { picture } from 'art';
import { rays } from 'art/components/ui/Rays';
import { TONES } from 'art/palette';
import { picture as flat } from 'art/pictures';
import { prop } from 'art/props';
import { at, box, chance, dot, line, oval, pair, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';

const { violet, grey, white, red, yellow, green, lime, wood, walnut, sand, coral, ink } = TONES;

/**
 * Stones and sand share this one source. Each of the 26 stones draws three times, for x, y and
 * size, before the light patches of sand draw twice each, so one more draw in between changes
 * everything painted after it.
 */
const random = chance(11);
/**
 * Six corners around x and y, with `r` as half the width. It is flatter than wide: r = 40 gives 80
 * across, from 24 above the middle to 20 below.
 */
const stone = (x: number, y: number, r: number, colour: string): Svg =>
  path(
    `M${x - r} ${y}L${x - r * 0.5} ${y - r * 0.6}L${x + r * 0.6} ${y - r * 0.5}L${x + r} ${y + r * 0.1}L${x + r * 0.4} ${y + r * 0.5}L${x - r * 0.6} ${y + r * 0.5}Z`,
    colour,
  );
/**
 * Hangs from the top edge, `w` to either side, and narrows from y = -520 on. The tip lies at -500
 * + `long`, so 90 ends at -410. Its colour is darker than the wall, which sets it off.
 */
const tooth = (x: number, long: number, w: number): Svg =>
  path(
    `M${x - w} -900V-520Q${x - w * 0.3} ${-500 + long * 0.4} ${x} ${-500 + long}Q${x + w * 0.3} ${-500 + long * 0.4} ${x + w} -520V-900Z`,
    violet.base,
  );

/**
 * Painted from back to front: wall, stones, teeth, the lamp's cord, then the floor, which covers
 * whatever stones reach below its edge. Six stones make a row, so 26 fill four rows and leave two
 * for a fifth, and as six is even, each column keeps one colour. The defaults in the destructuring
 * only satisfy the type checker, as each tooth has all three numbers.
 */
export const cave = flat(
  box(-364, -900, 728, 1800, violet.light) +
    times(26, (i) =>
      stone(-340 + (i % 6) * 136 + random() * 60, -430 + Math.floor(i / 6) * 130 + random() * 50, 34 + random() * 22, i % 2 ? '#c6a6f4' : '#dcc4fb'),
    ) +
    [
      [-350, 90, 60],
      [-90, 40, 44],
      [110, 46, 40],
      [350, 100, 66],
    ]
      .map(([x = 0, long = 0, w = 0]) => tooth(x, long, w))
      .join('') +
    // The lamp hangs on it.
    line('M0 -900V-564', wood.deep, 9) +
    path('M-364 130Q-200 112 0 126T364 122V900H-364Z', sand.dark) +
    path('M-364 142Q-200 124 0 138T364 134V900H-364Z', sand.base) +
    times(12, (i) => oval(-330 + (i % 4) * 210 + random() * 60, 210 + Math.floor(i / 4) * 90 + random() * 40, 34, 9, sand.light)),
);

/**
 * The control point lies at 44, but a quadratic curve goes only half as far, so the rope sags by
 * 22 in the middle.
 */
export const rope = flat(line('M-210 0Q0 44 210 0', wood.dark, 6));

/** Somebody has been at this wall lately. */
export const patch = picture(
  path('M-74 -52L-30 -70L36 -64L72 -30L66 40L24 66L-46 60L-76 16Z', grey.dark) +
    path('M-68 -48L-28 -64L34 -58L66 -28L60 38L22 60L-44 54L-70 14Z', white.dark) +
    line('M-40 -20l30 8M10 -34l28 12M-30 24l36 -6M20 20l26 8', grey.dark, 5) +
    at(44, 44, path('M-34 -14L22 -20L30 8Z', grey.base) + line('M-34 -12L-60 4', wood.dark, 13), 1, 24),
);

/**
 * The frame steps inwards by 8 and then by 12, which leaves a field of 160 by 128. `art` comes
 * last and isn't cut, so whatever is larger than the field lies over the frame.
 */
const gilt = (art: Svg): Svg =>
  box(-100, -84, 200, 168, yellow.dark, 14) + box(-92, -76, 184, 152, yellow.base, 10) + box(-80, -64, 160, 128, red.dark, 6) + art;
/**
 * Everything is measured from the middle of the head in parts of `r`; only the stroke of the mouth
 * stays 4 wide. The horns come first so that the hair covers their roots, the shoulders last so
 * that they cover the chin. The eyes sit at 0.1 and 0.62 of `r`, both right of the middle, with
 * the pupils further right still: that makes the sideways look. `hair` colours the clothes too.
 */
const portrait = (x: number, y: number, r: number, hair: string): Svg =>
  at(
    x,
    y,
    path(
      `M${-r * 0.8} ${-r * 0.6}L${-r * 0.7} ${-r * 1.5}L${-r * 0.2} ${-r * 0.8}ZM${r * 0.8} ${-r * 0.6}L${r * 0.7} ${-r * 1.5}L${r * 0.2} ${-r * 0.8}Z`,
      yellow.base,
    ) +
      dot(0, 0, r, hair) +
      oval(0, r * 0.14, r * 0.86, r * 0.84, lime.base) +
      dot(r * 0.1, 0, r * 0.28, white.light) +
      dot(r * 0.62, 0, r * 0.26, white.light) +
      dot(r * 0.24, 0, r * 0.14, ink.deep) +
      dot(r * 0.74, 0, r * 0.13, ink.deep) +
      line(`M${-r * 0.1} ${r * 0.5}h${r * 0.6}`, green.deep, 4) +
      path(`M${-r} ${r * 1.7}Q${-r} ${r * 0.8} 0 ${r * 0.9}Q${r} ${r * 0.8} ${r} ${r * 1.7}Z`, hair),
  );
/** All of them look to the side. */
export const family = picture(gilt(portrait(-46, 4, 27, walnut.dark) + portrait(44, -2, 29, ink.dark) + portrait(0, 26, 21, ink.deep)));

/**
 * Each entry is x, y and a turn in degrees around the foot of the spike. At 0 it points up, a
 * negative turn leans it to the left, and 180 points it down, as on the underside of `coil`. The
 * tip is 24 away from that point, or 48 at size 2.
 */
const spikes = (list: readonly (readonly [number, number, number])[], colour: string, size = 1): Svg =>
  list.map(([x, y, turn]) => at(x, y, path('M-11 4L0 -24L11 4Z', colour), size, turn)).join('');
/** From the back of somebody to the left. */
export const tail = picture(
  spikes(
    [
      [-24, -22, -20],
      [-58, -16, -14],
      [-92, -26, -36],
      [-114, -54, -66],
    ],
    red.base,
  ) +
    line('M10 -6C-40 4 -90 6 -112 -34', green.dark, 32) +
    line('M10 -8C-40 1 -88 3 -110 -36', green.base, 25) +
    path('M-132 -30L-118 -84L-92 -42Z', red.base),
);
/**
 * One side only, with the root at 0, 0 and the tip up to the right. `wings` moves it 12 outwards
 * before pairing it, which leaves room for the back between the two. The bones are drawn over the
 * skin, and the first of them follows its upper edge.
 */
const wing =
  path('M0 0C24 -70 90 -116 168 -112C146 -84 148 -60 160 -34C130 -46 112 -34 108 -4C84 -22 60 -14 54 18C40 2 16 0 0 20Z', coral.dark) +
  line('M0 6C26 -62 92 -108 166 -110M30 -38L158 -36M22 -22L106 -6M12 -4L54 16', green.dark, 9);
export const wings = picture(pair(at(12, 0, wing)));

/** It would not fit in. */
export const tip = picture(
  spikes(
    [
      [-30, 0, -60],
      [-44, 24, -80],
    ],
    red.base,
  ) +
    line('M0 0Q-40 -6 -34 40', green.dark, 24) +
    line('M0 -2Q-38 -8 -35 38', green.base, 18) +
    path('M-50 34L-36 74L-20 36Z', red.base),
);
/**
 * The deep rim keeps the white letters readable on the light violet wall. Once the coins on
 * father's lap are found, a tap on the wardrobe brings this up.
 */
export const hush = picture(write(0, 0, '嘘！', { size: 44, fill: white.light, rim: violet.deep, rimWidth: 10 }));

/**
 * Kept as plain drawing, not as a picture, because it is used twice: alone, for a dog whose horns
 * move separately, and shrunk onto a face below. The band is drawn over the horns' roots and ends
 * 25 to either side.
 */
const rubberHorns = pair(path('M7 -33C9 -50 18 -58 30 -64C35 -48 31 -36 23 -27Z', red.base)) + line('M-25 -29Q0 -42 25 -29', ink.base, 3);
/** On a rubber band: around the middle of a dog's head. He believes that he is one of them. */
export const horns = picture(rubberHorns);
/**
 * Face and horns in one picture, for where they needn't move apart. The horns come second, or the
 * head would cover them.
 */
export const guardDragon = picture(at(0, 3, prop('dog-face', 52)) + at(0, 4, rubberHorns, 0.54));

/** Her tail goes all around it. */
export const coil = picture(
  spikes(
    [
      [-322, -40, -80],
      [-280, 16, -140],
      [-196, 62, -160],
      [-90, 84, -172],
      [20, 90, 180],
      [130, 80, 170],
      [226, 48, 155],
    ],
    red.base,
    2,
  ) +
    line('M300 -70C270 20 60 54 -120 34C-240 20 -320 -20 -306 -90', green.dark, 74) +
    line('M300 -74C270 12 60 46 -120 26C-238 12 -314 -24 -302 -92', green.base, 60) +
    line('M286 -60C250 2 60 30 -110 12', lime.base, 12) +
    path('M-350 -80L-308 -190L-252 -86Z', red.base),
);
/** Gold shines on everything. */
export const gala = flat(
  box(-364, -900, 728, 1800, red.base) + at(0, -60, rays(900, yellow.base, 16, 0.5)) + path('M-364 250Q0 200 364 250V900H-364Z', red.dark),
);
