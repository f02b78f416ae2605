/** What can be built on a cat. Each stands on (0, 0) and is a little too large for its place. */

import { picture } from 'art';
import { mix, TONES } from 'art/palette';
import { at, box, dot, line, oval, path, type Svg, times } from 'art/svg';
import { write } from 'art/text';
import type { Picture } from 'engine';

const { red, cream, pink, grey, yellow, orange, blue, violet, teal, white, ink, wood, sky, lime, green, walnut, coral } = TONES;

/**
 * The arch only gets halfway to its control point, so the door is 19 high: midway between 14 and
 * 24.
 */
const door = (x: number, c: string): Svg => path(`M${x - 8} 0V-14Q${x} -24 ${x + 8} -14V0Z`, c);
/** They comb. */
export const sails = picture(
  times(4, (i) =>
    at(
      0,
      0,
      box(-3, -46, 6, 46, wood.dark, 3) + box(2, -45, 13, 36, cream.light, 4) + times(5, (k) => line(`M15 ${-42 + k * 8}h7`, pink.dark, 3)),
      1,
      i * 90 + 12,
    ),
  ) + dot(0, 0, 6, yellow.base),
);
/**
 * The sails are missing here because they are a picture of their own. They reach 46 from their
 * hub, so the windmill needs a room of its own in the list below.
 */
const mill: Svg =
  path('M-20 0L-13 -62H13L20 0Z', cream.dark) +
  path('M-20 0L-13 -62H7L11 0Z', cream.light) +
  path('M-18 -60Q0 -92 18 -60Z', red.base) +
  door(0, walnut.base);
const house: Svg =
  box(-28, -44, 56, 44, cream.dark, 4) +
  box(-28, -44, 46, 44, cream.light, 4) +
  path('M-32 -58L-26 -92L-8 -72ZM32 -58L26 -92L8 -72Z', red.dark) +
  path('M-38 -40L0 -80L38 -40Z', red.base) +
  dot(-10, -54, 4, ink.deep) +
  dot(10, -54, 4, ink.deep) +
  box(6, -32, 16, 15, sky.base, 3) +
  door(-10, wood.dark);
/**
 * The roof overlaps the walls by 2, so that no gap shows, and its tip is 28 above them.
 */
const tower = (x: number, h: number): Svg =>
  box(x - 10, -h, 20, h, pink.dark, 2) +
  box(x - 10, -h, 14, h, pink.light, 2) +
  path(`M${x - 14} ${-h + 2}L${x} ${-h - 28}L${x + 14} ${-h + 2}Z`, violet.base);
/**
 * What comes later covers what came before, so the tall tower goes first. Its tip is at 70 + 28 =
 * 98, just where the flagpole starts: whoever changes the 70 must move pole and flag by hand.
 */
const castle: Svg =
  tower(0, 70) +
  line('M0 -98V-116', grey.deep, 4) +
  path('M0 -118H14V-108Q26 -106 26 -100H8Q0 -104 0 -118Z', white.light) +
  path('M0 -118H14V-113H0Z', red.base) +
  tower(-22, 48) +
  tower(22, 48) +
  box(-24, -30, 48, 30, pink.base, 2) +
  door(0, violet.deep);
/**
 * The bands begin 6 and 26 below the top and are 10 high, so h must be more than 36. With 92 they
 * lie at 86 to 76 and at 66 to 56.
 */
const stack = (x: number, h: number, c = red.base): Svg =>
  box(x - 7, -h, 14, h, white.light, 2) + box(x - 7, -h + 6, 14, 10, c) + box(x - 7, -h + 26, 14, 10, c);
const scissors: Svg = line('M-9 -9L9 9M9 -9L-9 9', grey.light, 5) + dot(-10, 11, 5, red.base) + dot(10, 11, 5, red.base);
const factory: Svg =
  stack(18, 92) +
  path('M-32 0V-46L-12 -60V-46L8 -60V-46L30 -60V0Z', grey.deep) +
  path('M-32 0V-46L-12 -60V-46L8 -60V-46L22 -56V0Z', grey.base) +
  at(-6, -24, scissors);
const helicopter: Svg =
  line('M8 -56L38 -66', orange.dark, 9) +
  dot(38, -66, 9, grey.base) +
  path('M-30 -46Q-26 -74 4 -72Q24 -68 20 -46Q8 -32 -14 -34Q-28 -36 -30 -46Z', orange.base) +
  path('M-27 -48Q-24 -66 -6 -66V-48Z', sky.light) +
  line('M-26 -22H14M-16 -34V-22M4 -36V-22', grey.deep, 4) +
  line('M-4 -72V-82', grey.deep, 5);
export const rotor = picture(box(-38, -4, 76, 8, grey.dark, 4));
const ship: Svg =
  box(-14, -52, 34, 26, white.light, 5) +
  box(0, -76, 13, 26, red.base, 3) +
  [-7, 4, 14].map((x) => dot(x, -40, 4, sky.dark)).join('') +
  path('M-36 -28H36Q32 -2 18 4H-18Q-32 -2 -36 -28Z', blue.dark) +
  path('M-36 -28H26Q22 -4 10 2H-18Q-32 -2 -36 -28Z', blue.base) +
  path('M-42 6Q-30 -12 -18 2Q-8 -12 2 2Q12 -12 22 2Q34 -12 42 6Z', orange.base);
const chemical: Svg =
  stack(-24, 74, violet.base) +
  path('M-6 -84H12V-58Q36 -42 34 -16Q32 0 3 0Q-28 0 -28 -16Q-28 -42 -6 -58Z', violet.light) +
  path('M-26 -26Q4 -36 32 -26Q38 0 3 0Q-28 0 -26 -26Z', yellow.base) +
  box(-10, -90, 26, 10, violet.dark, 4) +
  oval(4, -15, 10, 8, lime.light) +
  dot(-8, -36, 5, yellow.light);
/**
 * At 0.4 its chimney of 92 shrinks to 37, so it fits in front of the big one, whose walls are 62
 * high.
 */
const small = at(0, 0, factory, 0.4);
const supers: Svg =
  stack(-24, 104, ink.base) +
  stack(-4, 92, ink.base) +
  stack(16, 108, ink.base) +
  box(-36, -62, 72, 62, ink.dark, 5) +
  box(-36, -62, 58, 62, ink.base, 5) +
  times(4, (i) => box(-30 + i * 14, -54, 9, 12, yellow.base, 2)) +
  box(-38, -12, 78, 9, grey.base, 4) +
  at(2, -12, small);
/**
 * Six rows of windows, 13 apart, end 46 above the ground, and the sign begins at 45. A seventh row
 * would vanish behind it.
 */
const skyscraper: Svg =
  box(-23, -126, 46, 126, teal.deep, 5) +
  box(-23, -126, 36, 126, teal.base, 5) +
  times(6, (i) => box(-18, -118 + i * 13, 27, 7, sky.light, 2)) +
  box(-3, -146, 6, 22, grey.deep, 3) +
  dot(0, -147, 5, red.base) +
  at(0, -28, box(-27, -15, 54, 28, red.dark, 4) + box(-27, -17, 54, 28, red.base, 4) + write(0, -3, '猫景房', { size: 17, fill: yellow.light }));

export interface Building {
  /**
   * The level also finds the button by it, as btn_ and this name, so the two must change together.
   */
  readonly name: string;
  /**
   * This is all the level stores for a place, and 0 means free fur. So it must be above 0 and
   * differ from the others, or another building would pass for the same one built again.
   */
  readonly value: number;
  readonly art: Picture;
  /** Width and height with all that moves on it. */
  readonly room?: readonly [w: number, h: number];
  /** What comes out of it. */
  readonly smoke?: { readonly x: number; readonly y: number; readonly tone: number };
}
const SMOKE = { grey: 0xddd2ea, violet: 0xc9a8ff, black: 0x6a5590 };
/**
 * The position is the building's number: the level looks up by it what was built, and the ending
 * picks its debris and its houses with it, so a new one in between shifts them. Smoke counts
 * upwards, unlike the drawings: the factory's chimney ends at 92 and smokes from 96.
 */
export const itemData: readonly Building[] = [
  { name: 'fengche', value: 10, art: picture(mill), room: [100, 110] },
  { name: 'fangwu', value: 50, art: picture(house) },
  { name: 'chengbao', value: 100, art: picture(castle) },
  { name: 'samllgc', value: 500, art: picture(factory), smoke: { x: 18, y: 96, tone: SMOKE.grey } },
  { name: 'zhishengji', value: 700, art: picture(helicopter), room: [84, 90] },
  { name: 'lunchuan', value: 1000, art: picture(ship), smoke: { x: 7, y: 78, tone: SMOKE.grey } },
  { name: 'huagc', value: 5000, art: picture(chemical), smoke: { x: -24, y: 78, tone: SMOKE.violet } },
  { name: 'supergc', value: 10000, art: picture(supers), smoke: { x: 16, y: 110, tone: SMOKE.black } },
  { name: 'motiandalou', value: 15000, art: picture(skyscraper) },
];

/**
 * Five ovals in steps of 72 degrees make a full turn. Each begins 1 from the middle, and the dot
 * covers that gap.
 */
const petals = (c: string): Svg => times(5, (i) => at(0, 0, oval(0, -7, 4.5, 6, c), 1, i * 72)) + dot(0, 0, 4, yellow.base);
/**
 * The foot is 9 wide and lies 4 below the ground line; bend moves the tip sideways. blade(-9, -7,
 * 18) ends at (-16, -18).
 */
const blade = (x: number, bend: number, h: number): Svg =>
  path(`M${x - 4} 4Q${x + bend * 0.4} ${-h * 0.6} ${x + bend} ${-h}Q${x + 6 + bend * 0.2} ${-h * 0.4} ${x + 5} 4Z`, lime.dark);
/** Grow in her fur. */
export const plants = [pink.base, white.light, yellow.light, coral.base, violet.light].map((c, i) =>
  picture(blade(-9, -7, 18) + blade(8, 7, 16) + line(`M0 4Q3 -12 0 ${-22 - (i % 3) * 5}`, green.dark, 4) + at(0, -25 - (i % 3) * 5, petals(c), 1.25)),
);
export const petal = picture(oval(0, 0, 8, 12, pink.base));
export const dust = picture(dot(0, 0, 20, mix(cream.base, white.light, 0.4)));
