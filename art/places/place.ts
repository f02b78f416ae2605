/** A place is a painted background and the things in it, which a game may move, open or take. */
import type { Picture } from 'engine';
import { LIGHTS, type Light } from '../light';
import { TONES, type Tone } from '../palette';
import { type Lit, picture, placed, propPicture, thingPicture, usualLook } from '../pictures';
import type { Stand } from '../piece';
import type { PropName } from '../props';
import { find } from '../registry';
import { STAGE } from '../stage';
import { at, box, type Svg } from '../svg';
import type { LookOf, ThingName } from '../things';
import { type Pool, paintedBack, reaches } from './lamplight';

interface Spot {
  x: number;
  /** Foot line, centre or hanging point, as the piece stands. */
  y?: number;
  scale?: number;
  turn?: number;
  flip?: boolean;
  /** Height above its foot line, for what lies on a table. */
  up?: number;
  /** Reach of its own light, for a pumpkin, a candle, a ghost. */
  shine?: number;
  /** Share of the air that lies before it, for what is far away. */
  haze?: number;
  /** It moves on, so that its lamp lights nothing that is painted. */
  goes?: boolean;
  /** Name under which the game finds it. */
  name?: string;
}
/** One thing, in words: `{ is: 'door', x: 200, look: 'open', tone: 'red' }` or `{ prop: 'teddy-bear', x: 90, size: 100 }`. */
export type Item =
  | { [N in ThingName]: Spot & { is: N; look?: LookOf<N>; tone?: Tone; accent?: Tone; w?: number; h?: number } }[ThingName]
  | (Spot & { prop: PropName; size: number })
  /** Any drawing of your own, such as a figure; its foot is at (0, 0). */
  | (Spot & { art: Svg });

/** The same without a place of its own, for builders that choose one. */
export type FreeItem = Item extends infer I ? (I extends Item ? Omit<I, 'x'> & { x?: number } : never) : never;

export interface Spotted {
  readonly x: number;
  readonly y: number;
  readonly scale: number;
}
/** Gives an item the spot that a perspective found for it; without one it keeps its own. */
export const put = (item: FreeItem, spot?: Spotted): Item =>
  ({ x: 0, ...item, ...(spot && { ...spot, scale: spot.scale * (item.scale ?? 1) }) }) as Item;

export interface Thing {
  readonly name: string;
  readonly x: number;
  readonly y: number;
  /** In the light of its place, around (0, 0). */
  readonly picture: Picture;
  /** The words that it was made from. */
  readonly item?: Item;
}
export interface Place {
  readonly w: number;
  readonly light: Light;
  readonly back: Picture;
  /** In the order in which they are drawn. */
  readonly things: readonly Thing[];
  /** From this line down things stand on the ground. */
  readonly ground: number;
  /** The share of lamplight at a spot, for what comes later. */
  readonly lampAt: (x: number, y: number) => number;
}

const DEFAULT_Y = { floor: STAGE.back, door: STAGE.floor, wall: 430, ceiling: 300, flat: STAGE.people } as const;
/** What is no matter of the foot line: walls lie behind all, rugs under all. */
const DEPTH: Record<Exclude<Stand, 'floor'>, number> = { door: 0, wall: 0, ceiling: 0, flat: STAGE.floor };

const poolOf = (item: Item, light: Light): Pool | undefined => {
  const { x, scale = 1, up = 0 } = item;
  if (item.goes) return undefined;
  if (item.shine) return { x, y: (item.y ?? STAGE.back) - up - 60 * scale, r: item.shine * scale, cone: 0 };
  if (!('is' in item)) return undefined;
  const def = find('things', item.is);
  const { lamp } = def;
  if (!lamp?.on.includes(item.look ?? usualLook(def, light))) return undefined;
  return { x, y: (item.y ?? DEFAULT_Y[def.stand]) + lamp.y * scale, r: lamp.r * scale, cone: lamp.cone ? 670 * scale : 0 };
};
const poolsOf = (items: readonly Item[], light: Light): Pool[] =>
  LIGHTS[light].lamps ? items.map((item) => poolOf(item, light)).filter((pool) => pool !== undefined) : [];

/** The foot line of an item, and its depth: things nearer to the viewer have a greater one. */
const standing = (item: Item): { y: number; depth: number } => {
  if ('is' in item) {
    const { stand } = find('things', item.is);
    const y = item.y ?? DEFAULT_Y[stand];
    return { y, depth: stand === 'floor' ? y : DEPTH[stand] };
  }
  const y = item.y ?? ('prop' in item ? STAGE.back : STAGE.people);
  return { y, depth: 'art' in item || y > STAGE.floor ? y : 0 };
};

const pictureOf = (item: Item, light: Lit): Picture => {
  if ('is' in item) return thingPicture(item.is, { ...item, ...light });
  return 'prop' in item ? propPicture(item.prop, item.size, { stands: true, ...light }) : picture(item.art, light);
};

/** Cords go up beyond the picture, so that a tall phone shows no loose end. */
const cords = (items: readonly Item[]): Svg =>
  items
    .map((item) => {
      if (!('is' in item)) return '';
      const { x, y = DEFAULT_Y.ceiling, scale = 1 } = item;
      const cord = (dx: number): Svg => box(x + (dx - 2.5) * scale, STAGE.top, 5 * scale, y - STAGE.top + 2, TONES.grey.deep);
      return (find('things', item.is).cords ?? []).map(cord).join('');
    })
    .join('');

/** Puts things into a background: what hangs on the wall first, then what stands, from back to front. */
export const compose = (w: number, light: Light, back: Svg, items: readonly Item[], ground: number = STAGE.floor, raised = 0): Place => {
  const pools = poolsOf(items, light);
  const lampAt = (x: number, y: number): number => (pools.some((p) => reaches(p, x, y)) ? 0.85 : 0);
  const things = items
    .map((item) => {
      const { y, depth } = standing(item);
      const one = pictureOf(item, { light, lamp: lampAt(item.x, y), shines: !!item.shine, grounded: y >= ground, haze: item.haze });
      const name = item.name ?? ('is' in item ? item.is : 'prop' in item ? item.prop : 'art');
      return { name, x: item.x, y: y - (item.up ?? 0), picture: placed(one, item), item, depth };
    })
    // sorting is stable: of two things on one line, the later one is in front
    .sort((a, b) => a.depth - b.depth);
  return { w, light, back: paintedBack(back + cords(items), w, light, pools, raised), things, ground, lampAt };
};

/** The whole place as one drawing. */
export const drawPlace = (place: Place): Svg => place.back.svg() + place.things.map((t) => at(t.x, t.y, t.picture.svg())).join('');
