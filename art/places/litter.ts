/** What lies on a road: seen from above, around (0, 0), 100 to 200 wide. It goes by below the runners, and makes their pace felt at the viewer's feet. */
import { mix, type Ramp, TONES } from '../palette';
import { at, dot, line, oval, path, type Svg, times } from '../svg';
import { starDust } from './heaven';
import type { Side } from './roadsides';
import { afloat } from './sea';

const { lime, green, sand, grey, white, red, pink, yellow, orange, sky, ink, violet, walnut, wood } = TONES;

/**
 * Takes a whole ramp, so that the vein can be darker than the leaf in whatever tone is chosen.
 */
const leaf = ({ base, dark }: Ramp): Svg => path('M-28 0Q-8 -24 28 0Q-8 24 -28 0Z', base) + line('M-30 0H20', dark, 4);
const petal = ({ base, light }: Ramp): Svg => path('M-16 0Q-14 -18 4 -16Q22 -12 18 4Q8 16 -6 12Q-16 10 -16 0Z', base) + oval(2, -4, 9, 6, light);
/** Some of them, blown together. */
const strewn = (one: (i: number) => Svg): Svg =>
  times(5, (i) => at([-86, -34, 16, 60, 92][i] ?? 0, [10, -44, 30, -26, 40][i] ?? 0, one(i), 0.8 + (i % 3) * 0.25, i * 67));
/**
 * The darker oval lies 4 units lower and shows as a rim beneath the stone. The radius shrinks from
 * 22 to 18 over the five, and `strewn` then scales them: the third is 20 * 1.3 = 26 wide to each
 * side.
 */
const pebbles = ({ base, dark }: Ramp): Svg => strewn((i) => oval(0, 4, 22 - i, 16, dark) + oval(0, 0, 22 - i, 14, base));
const cracks = (colour: string): Svg => line('M-90 -10L-40 12L-6 -18L40 8L96 -22M-6 -18L8 -64M40 8L56 52', colour, 8);
const puddle = ({ light, base }: Ramp): Svg =>
  path('M-96 6Q-90 -44 -30 -36Q20 -62 66 -32Q110 -18 92 20Q60 52 6 42Q-70 54 -96 6Z', base) + oval(-24, -10, 40, 12, light);
/**
 * The heel is below the sole, so a foot points up the picture, towards smaller y.
 */
const foot = (colour: string): Svg => oval(0, 0, 15, 26, colour) + oval(2, 34, 11, 10, colour);
/**
 * The right foot is 88 units ahead of the left, and the two are turned 8 degrees in opposite
 * directions, which makes a stride and not a pair standing still.
 */
const steps = (colour: string): Svg => at(-34, 44, foot(colour), 1, 8) + at(34, -44, foot(colour), 1, -8);
/** Has fallen from a cart. */
const ear: Svg = line('M-34 6Q0 -10 34 0', yellow.dark, 6) + times(4, (i) => oval(-6 + i * 12, i % 2 ? 6 : -10, 9, 5, yellow.base));
/** From a pencil. */
const shaving: Svg =
  path('M-26 0Q-20 -24 6 -22Q30 -18 26 4Q18 -8 4 -8Q-10 -8 -8 6Q-20 12 -26 0Z', wood.light) + line('M-26 0Q-20 -24 6 -22Q30 -18 26 4', red.base, 5);
/**
 * The larger disc leaves a rim 12 units wide, and the five slots are 22 apart, from -44 to 44.
 */
const cover: Svg = dot(0, 0, 76, grey.deep) + dot(0, 0, 64, grey.dark) + times(5, (i) => line(`M${-44 + i * 22} -34V34`, grey.deep, 8));
const arrow: Svg = path('M-18 90V-10H-52L0 -90L52 -10H18V90Z', white.light);

/**
 * The drawings are made once, when the module loads, so the helpers above must be defined before
 * this table. It is partial: a side without an entry gives undefined, and whoever looks one up has
 * to allow for that. Chance plays no part in the drawings made here, so they are the same each
 * time.
 */
export const LITTER: Partial<Readonly<Record<Side, readonly Svg[]>>> = {
  country: [strewn((i) => leaf(i % 2 ? green : orange)), pebbles(sand), strewn((i) => leaf(i % 2 ? lime : yellow))],
  paddy: [strewn(() => ear), pebbles(wood), strewn((i) => (i % 2 ? leaf(yellow) : ear))],
  meadow: [strewn((i) => petal(i % 2 ? pink : yellow)), strewn(() => leaf(green)), strewn((i) => petal(i % 2 ? white : red))],
  city: [cover, arrow, puddle(sky)],
  desert: [cracks(sand.dark), pebbles(sand), cracks(mix(sand.dark, walnut.base, 0.3))],
  desk: [at(0, 0, line('M-70 0L-20 50L80 -60', red.base, 16)), strewn(() => shaving), at(0, 0, line('M-50 -50L50 50M50 -50L-50 50', red.base, 16))],
  sea: afloat,
  snow: [steps(mix(sky.light, sky.base, 0.6)), pebbles({ ...white, base: white.light, dark: sky.base })],
  haunted: [puddle(violet), cracks(ink.deep), steps(lime.dark)],
  stars: starDust,
  market: [puddle(violet), strewn((i) => leaf(i % 2 ? red : yellow)), cover],
  palace: [strewn((i) => petal(i % 2 ? red : pink)), strewn((i) => petal(i % 2 ? yellow : red))],
};
