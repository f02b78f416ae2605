/** A very long beard, and armour of bamboo. */

import { picture } from 'art';
import type { Look, Sewn } from 'art/figure/types';
import { TONES } from 'art/palette';
import { at, box, line, oval, path, type Svg, times } from 'art/svg';
import { cane, canes, leaf, leaves, rope, stem } from './drawings';

const { white, grey, sky, green, orange, red, yellow } = TONES;

const beard: Svg =
  path('M-46 -30Q-52 60 -38 130Q-30 176 -8 196Q0 176 10 200Q34 170 40 126Q52 60 46 -30Q36 -14 20 -18Q0 -24 -20 -18Q-36 -14 -46 -30Z', white.dark) +
  path('M-44 -24Q-48 60 -34 126Q-26 168 -10 186Q-16 90 -8 -16Q-32 -8 -44 -24Z', white.light) +
  line('M-24 0Q-30 80 -18 150M4 0Q6 90 0 170M26 0Q30 80 20 150', grey.light, 4);
/** Seven years old, and all of them white. */
export const SAGE: Partial<Look> = { hairColour: 'white', brows: 'bushy', beard: 'sage', sewn: [{ bone: 'face', art: beard }] };

/**
 * Canes and two ropes for one limb: with length 36 and n 3 the ropes lie at about 13 and 28, each
 * 3 × 13 = 39 wide.
 */
const around = (length: number, n: number, w = 13): Svg =>
  at(0, length, canes(n, length - 8, w)) + rope(0, length * 0.36, n * w) + rope(0, length * 0.78, n * w);
/**
 * Grows upwards from the bone, hence the minus signs. The number of canes is rounded: half 50
 * gives 100 / 15, so 7 canes.
 */
const plate = (top: number, half: number): Svg =>
  at(0, -2, canes(Math.round((half * 2) / 15), top, 15)) + rope(0, -top * 0.72, half * 2) + rope(0, -top * 0.2, half * 2);
/**
 * The squared distance from the middle makes the arch: the middle cane is set at -84.8 and is 34
 * long, the outer two are set at -74 and are 21.4 long.
 */
const helmet: Svg =
  path('M-66 -70Q-52 -122 0 -128Q52 -122 66 -70Q0 -88 -66 -70Z', stem.dark) +
  times(7, (i) => at((i - 3) * 16, -74 - (9 - (i - 3) ** 2) * 1.2, cane(34 - (i - 3) ** 2 * 1.4, 15))) +
  leaves(0, -134, 0.9);

export interface Chest {
  readonly top: number;
  readonly half: number;
}
const sewn = (bone: Sewn['bone'], art: Svg, isHigh = false): Sewn => ({ bone, art, isHigh });
const limbs = (arm: number, shin: number): Sewn[] => [
  ...(['armL', 'armR', 'foreL', 'foreR'] as const).map((bone) => sewn(bone, around(arm, 3), true)),
  ...(['shinL', 'shinR'] as const).map((bone) => sewn(bone, around(shin, 3), true)),
];
export const breastplate = ({ top, half }: Chest): Sewn[] => [sewn('chest', plate(top, half))];
/** What fighters fight with. */
const sponge: Svg = at(
  0,
  0,
  box(-46, -26, 92, 52, yellow.dark, 14) +
    box(-46, -28, 92, 36, yellow.base, 14) +
    [-28, -4, 24].map((x, i) => oval(x, -14 + i * 6, 8, 6, orange.base)).join('') +
    box(-46, 12, 92, 16, green.base, 7),
  1.1,
);
const brush: Svg = at(
  0,
  0,
  box(-8, -20, 16, 110, red.base, 8) + box(-38, -54, 76, 30, red.base, 12) + times(7, (i) => box(-35 + i * 10.4, -86, 8, 36, sky.light, 3)),
  1.1,
);
export const tools = { sponge: picture(sponge), brush: picture(brush) };
/**
 * The drawing is already scaled by 1.1, so in the hand it ends up at 1.1 × 0.78, about 0.86.
 */
export const armed = (tool: 'sponge' | 'brush'): Sewn => sewn('thingR', at(0, 0, tool === 'sponge' ? sponge : brush, 0.78), true);
/**
 * Eight pieces: the breastplate follows the wearer's measures, while the limbs have fixed lengths
 * of 36 and 40.
 */
export const plates = (chest: Chest): Sewn[] => [...breastplate(chest), ...limbs(36, 40), sewn('fringe', helmet, true)];
/**
 * Seven leaves fan out from -132 to -48 degrees, the middle one 14.4 higher than the outer two. It
 * goes on the same bone as the helmet.
 */
export const crown: Sewn = sewn(
  'fringe',
  times(7, (i) => at((i - 3) * 16, -84 - (9 - (i - 3) ** 2) * 1.6, at(0, 0, leaf, 0.9, -90 + (i - 3) * 14))),
  true,
);
