/** Two ways in which this can end: the cactus has won, or all are in one jumper. */
import { picture } from 'art';
import { type Ramp, ROLE, TONES } from 'art/palette';
import { at, box, line, oval, path, type Svg, times } from 'art/svg';
import { lettering, write } from 'art/text';
import { needles } from './things';
import { knit, rib } from './wool';

const { white, red, cream, orange, teal, blue, yellow, green, pink, violet } = TONES;

/**
 * Five threads, 28 apart, from -56 to 56. The sign of x picks the side they point to: from -300
 * they run out to -334, from 300 to 334.
 */
const fringe = (x: number): Svg => times(5, (i) => line(`M${x} ${-56 + i * 28}h${x < 0 ? -34 : 34}`, yellow.base, 9));
/** A scarf, as wide as the picture. */
export const warm = picture(
  fringe(-300) +
    fringe(300) +
    knit('M-304 -80Q-150 -60 0 -76Q150 -92 304 -72V76Q150 56 0 72Q-150 88 -304 68Z', red, { ...red, base: red.dark }, 36) +
    write(0, -2, '不冷！', { size: 132, fill: white.light, rim: red.deep, rimWidth: 16 }),
);
/** What is left when somebody has thousands of needles himself. */
const rag = (a: Ramp, b: Ramp): Svg =>
  line('M-40 60q-14 26 6 40t-8 36M38 66q20 18 2 40', a.dark, 6) +
  knit('M-88 -60L-40 -74Q0 -50 40 -74L92 -58L112 0L78 18L66 -8L70 40L44 30L30 66L8 40L-16 70L-34 34L-66 48L-62 -8L-80 14L-112 -4Z', a, b, 18) +
  path('M-36 -24L-12 -34L-2 -8L-24 4ZM18 0L44 -12L40 18Z', ROLE.inside, 'opacity=".75"');
/**
 * The ending takes them by index: the first two fly left and right of the cactus, the third lies
 * on the floor.
 */
export const rags = [picture(rag(orange, cream)), picture(rag(violet, yellow)), picture(rag(teal, cream))] as const;
/**
 * The loose thread runs from the lower right corner to 250, which in the ending is just where the
 * third rag lies.
 */
export const work = picture(needles(knit('M-60 -44H60V70H14L0 26L-14 70H-60Z', green, cream, 16) + line('M60 60Q130 150 250 60', green.dark, 6)));

/**
 * Here x is the middle of the collar, 64 to either side, while its upper rim is 22 above y.
 */
const collar = (x: number, y: number, c: Ramp): Svg => rib(x - 64, y - 22, 128, 46, c);
/**
 * Its hem may end plainly at 700: in the scene the front piece is wider, hangs lower and covers
 * it.
 */
const BACK = 'M-350 700V60Q-340 -40 -250 -40H250Q340 -40 350 60V700Z';
/**
 * Each collar shares its x with a head of the back row, and its height fits the chin there: the
 * piece hangs at 110, so a collar at -36 has its rim at 110 + 36 + 22 = 168, and the chin at 150
 * sits 18 below it.
 */
export const back = picture(
  knit(BACK, red, cream, 44) + collar(-228, -36, blue) + collar(-76, -46, yellow) + collar(76, -46, green) + collar(228, -36, orange),
);
/** One collar is still free. */
export const front = picture(
  knit('M-356 560V40Q-300 0 -200 0H200Q300 0 356 40V560Z', cream, red, 44) +
    collar(-236, 6, teal) +
    collar(-80, -2, pink) +
    collar(80, -2, violet) +
    oval(236, 0, 56, 18, ROLE.inside) +
    rib(172, 2, 128, 40, yellow) +
    at(
      236,
      96,
      line('M0 -54V-30', white.dark, 6) +
        box(-62, -32, 124, 72, yellow.dark, 12) +
        box(-62, -36, 124, 70, yellow.light, 12) +
        write(0, 0, lettering('你的'), { size: 50, fill: red.dark }),
      1,
      5,
    ),
);
