/** What lies along a road. */
import type { Light } from '../light';
import { mix, TONES, type Tone } from '../palette';
import { dot, line, type Svg } from '../svg';
import { hallEnd } from './aisle';
import { DEEP as AVENUE, palaceRoofs, palaceWalls } from './avenue';
import { desk } from './desk';
import { DEEP as HALL, hallway, motif, type Point } from './hallway';
import { milkyWay } from './heaven';
import { bats, hotel } from './hotel';
import { marketNight } from './market';
import { officeWalls, DEEP as STOREY, tile } from './office';
import { paddy } from './paddy';
import type { FreeItem } from './place';
import { sea } from './sea';
import { hills, peaks, skyline, woods } from './sky';

/** Where road and sky meet. */
export const HORIZON = 400;
/** Further away nothing is to be seen, unless walls end sooner. */
export const DEEP = 8;

export interface SidePlan {
  readonly ground: readonly [string, string];
  readonly road: string;
  readonly edge: readonly [string, string];
  readonly beyond: (light: Light) => Svg;
  /** What lines the road, in turn; drawn at distance. */
  readonly row: readonly FreeItem[];
  /** The lane in which it stands. */
  readonly aside?: number;
  /** What closes the road in, and the distance at which it ends. */
  readonly walls?: (point: Point) => Svg;
  readonly deep?: number;
  /** What the ground is made of: the shade on it has this colour. */
  readonly shade?: Tone;
  /** What is painted on the road or woven into it, again and again: flat, and upwards from (0, 0). */
  readonly motif?: Svg;
}
const { lime, green, sand, grey, white, red, walnut } = TONES;

export const SIDES = {
  country: {
    ground: [lime.base, mix(lime.base, lime.light, 0.45)],
    road: TONES.cream.dark,
    edge: [white.light, red.base],
    beyond: () => hills(720, HORIZON + 6, 120, 380, TONES.mint.base, 2) + woods(720, HORIZON + 6, 26, green.base, 3),
    row: [
      { is: 'tree', scale: 1.5 },
      { is: 'bush', look: 'flowering', scale: 1.5 },
      { is: 'tree', look: 'fruit', scale: 1.4 },
      { is: 'cottage', scale: 1.9 },
    ],
  },
  paddy,
  desk,
  sea,
  /** Mown grass between flowers, high up in the mountains. */
  meadow: {
    shade: 'green',
    ground: [mix(lime.base, green.base, 0.45), mix(lime.base, green.light, 0.5)],
    road: mix(lime.light, lime.base, 0.25),
    edge: [TONES.pink.light, white.light],
    beyond: () =>
      peaks(720, HORIZON + 6, 190, 330, mix(TONES.violet.light, TONES.sky.light, 0.5), mix(TONES.violet.base, TONES.sky.base, 0.55), '#ffffff', 5) +
      woods(720, HORIZON + 8, 22, green.dark, 2),
    row: [
      { is: 'pine', scale: 1.5 },
      { is: 'bush', look: 'flowering', scale: 1.5 },
      { is: 'tree', look: 'fruit', scale: 1.3 },
      { prop: 'rock', size: 120 },
      { is: 'pine', scale: 1.2 },
    ],
  },
  city: {
    shade: 'violet',
    ground: [white.dark, white.base],
    road: mix(grey.dark, grey.base, 0.25),
    edge: [white.light, TONES.yellow.base],
    beyond: (light) => skyline(720, HORIZON + 6, 260, light, mix(TONES.sky.base, TONES.violet.base, 0.3), 4),
    row: [
      { is: 'streetLamp', scale: 1.3 },
      { is: 'tree', scale: 1.4 },
      { is: 'cottage', accent: 'blue', scale: 1.9 },
      { is: 'tree', tone: 'lime', scale: 1.4 },
    ],
  },
  desert: {
    shade: 'sand',
    ground: [sand.base, sand.light],
    road: mix(sand.dark, sand.base, 0.2),
    edge: [white.light, TONES.orange.base],
    beyond: () => hills(720, HORIZON + 6, 90, 300, sand.dark, 2),
    row: [
      { prop: 'cactus', size: 200 },
      { prop: 'rock', size: 130 },
      { is: 'palmTree', scale: 1.4 },
    ],
  },
  snow: {
    shade: 'sky',
    ground: [mix(TONES.sky.light, white.light, 0.5), white.light],
    road: TONES.sky.light,
    edge: [TONES.sky.base, white.light],
    beyond: () => peaks(720, HORIZON + 6, 240, 340, TONES.sky.light, TONES.sky.base, '#ffffff', 3),
    row: [
      { is: 'pine', look: 'snowy', scale: 1.5 },
      { prop: 'snowman', size: 240 },
      { is: 'cottage', scale: 1.9 },
    ],
  },
  /** Down between firs, in the tracks of others. */
  piste: {
    shade: 'sky',
    ground: [mix(TONES.sky.light, white.light, 0.55), white.light],
    road: mix(TONES.sky.light, white.light, 0.8),
    edge: [red.base, white.light],
    beyond: () => peaks(720, HORIZON + 6, 300, 420, TONES.sky.light, TONES.sky.base, '#ffffff', 5),
    row: [
      { is: 'pine', look: 'snowy', scale: 1.7 },
      { is: 'pine', look: 'snowy', scale: 1.2 },
      { prop: 'snowman', size: 220 },
      { is: 'pine', look: 'snowy', scale: 1.5 },
      { prop: 'rock', size: 110 },
    ],
    motif:
      line('M-150 0q22 -35 0 -70t0 -70M-116 0q22 -35 0 -70t0 -70', TONES.sky.base, 7, 'opacity=".8"') +
      line('M96 0q-22 -35 0 -70t0 -70M130 0q-22 -35 0 -70t0 -70', TONES.sky.base, 7, 'opacity=".8"'),
  },
  /** Up the aisle between candles, with the lights off. */
  wedding: {
    shade: 'ink',
    ground: [mix(TONES.violet.deep, TONES.ink.dark, 0.3), mix(TONES.violet.deep, TONES.violet.dark, 0.3)],
    road: mix(TONES.pink.dark, TONES.pink.deep, 0.5),
    edge: [TONES.yellow.base, TONES.yellow.light],
    beyond: () => hallEnd(HORIZON + 8),
    row: [
      { is: 'flowerPot', scale: 0.9 },
      { prop: 'candle', size: 120 },
      { prop: 'bouquet', size: 110 },
    ],
    motif: [-150, -40, 60, 170].map((x, i) => dot(x, -20 - ((i * 53) % 110), 13, i % 2 ? TONES.pink.light : TONES.pink.base)).join(''),
  },
  /** Down the corridor of an office, to the boss's door. */
  office: {
    shade: 'blue',
    ground: [mix(TONES.sky.light, white.light, 0.3), mix(TONES.sky.light, white.dark, 0.5)],
    road: mix(TONES.blue.base, TONES.sky.base, 0.45),
    edge: [TONES.yellow.base, TONES.yellow.light],
    beyond: () => '',
    row: [
      { prop: 'potted-plant', size: 170 },
      { prop: 'file-cabinet', size: 190 },
    ],
    aside: 1.86,
    walls: officeWalls,
    deep: STOREY,
    motif: tile,
  },
  haunted: {
    shade: 'ink',
    ground: [green.deep, mix(green.deep, green.dark, 0.35)],
    road: mix(grey.dark, TONES.ink.base, 0.5),
    edge: [TONES.violet.base, TONES.ink.dark],
    beyond: () => hills(720, HORIZON + 6, 90, 340, TONES.ink.base, 2),
    row: [
      { is: 'tree', look: 'bare', scale: 1.6 },
      { is: 'grave', scale: 1.4 },
      { prop: 'jack-o-lantern', size: 170 },
    ],
  },
  /** A corridor at home; the road is its carpet. */
  hallway: {
    shade: 'walnut',
    ground: [walnut.base, mix(walnut.base, walnut.light, 0.35)],
    road: red.dark,
    edge: [TONES.yellow.dark, TONES.yellow.base],
    beyond: () => '',
    row: [
      { is: 'floorLamp', scale: 1.1 },
      { prop: 'potted-plant', size: 150 },
    ],
    aside: 1.8,
    walls: hallway,
    deep: HALL,
    motif,
  },
  /** A corridor in a haunted hotel; the road is its carpet. */
  hotel: {
    shade: 'violet',
    ground: [walnut.deep, mix(walnut.deep, walnut.dark, 0.5)],
    road: red.base,
    edge: [TONES.yellow.dark, TONES.yellow.base],
    beyond: () => '',
    row: [{ is: 'ancestor' }, { is: 'ancestor', look: 'sir' }, { is: 'ancestor', look: 'uncle' }],
    aside: 2,
    walls: hotel,
    deep: HALL,
    motif: bats,
  },
  /** The Milky Way, a road of star dust. Light it as by day: it brings its own night. */
  stars: {
    shade: 'violet',
    ground: [mix(TONES.violet.deep, TONES.ink.deep, 0.3), TONES.violet.deep],
    road: mix(TONES.violet.base, TONES.violet.dark, 0.3),
    edge: [TONES.yellow.light, TONES.pink.base],
    beyond: () => milkyWay(720, HORIZON),
    row: [
      { prop: 'ringed-planet', size: 210 },
      { prop: 'glowing-star', size: 130 },
      { prop: 'comet', size: 170 },
      { prop: 'star', size: 110 },
    ],
  },
  /** A night market: stalls and lanterns. Light it as by day: it brings its own night. */
  market: {
    shade: 'walnut',
    ground: [mix(TONES.violet.deep, walnut.dark, 0.55), mix(TONES.violet.dark, walnut.dark, 0.6)],
    road: mix(TONES.violet.dark, TONES.orange.dark, 0.42),
    edge: [TONES.yellow.base, TONES.red.base],
    beyond: () => marketNight(720, HORIZON),
    row: [
      { is: 'stall', scale: 1.1 },
      { is: 'stall', scale: 1.1, tone: 'red' },
      { prop: 'red-paper-lantern', size: 170 },
      { is: 'stall', scale: 1.1, tone: 'yellow' },
    ],
  },
  /** Between the red walls of a palace. */
  palace: {
    shade: 'red',
    ground: [grey.light, mix(grey.light, grey.base, 0.3)],
    road: TONES.cream.base,
    edge: [TONES.yellow.dark, red.dark],
    beyond: () => palaceRoofs(720, HORIZON + 8),
    row: [
      { is: 'stoneLion', scale: 1.1 },
      { is: 'pine', scale: 0.9 },
      { is: 'bush', look: 'flowering', scale: 1.1 },
    ],
    aside: 2.04,
    walls: palaceWalls,
    deep: AVENUE,
  },
} as const satisfies Record<string, SidePlan>;

export type Side = keyof typeof SIDES;
