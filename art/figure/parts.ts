/** What all makers of parts share: their brief, the order of drawing, and what extras add. */
import { CLOTH, type Colour, HAIR } from '../palette';
import { at } from '../svg';
import type { Aside } from './aside';
import type { Body } from './body';
import { EXTRAS, type Extra, type ExtraName } from './extras';
import { faceMap } from './eyes';
import type { Paint } from './garments';
import type { Outfit } from './outfits';
import type { Puppet } from './puppet';
import type { BoneName, Held, Look, Part, Side } from './types';

/** `side` is turned to the right of the picture. */
export type View = 'front' | 'side' | 'back';
/** What parts are made from. */
export interface Maker {
  look: Look;
  o: Outfit;
  b: Body;
  c: Paint;
  view: View | 'profile';
}
export const asideOf = (view: Maker['view']): Aside | null => (view === 'side' || view === 'profile' ? view : null);

/** Draw order, low first. A pose may lift an arm before the face or put it behind the body; see show.ts. */
export const LAYER = {
  hair: 0,
  cape: 4,
  behind: 6,
  legs: 12,
  tucked: 20,
  pelvis: 22,
  skirt: 24,
  torso: 30,
  arms: 40,
  /** Before the arms, and the fingers before it. */
  held: 45,
  fingers: 45.5,
  head: 60,
  face: 70,
  fringe: 80,
  front: 90,
} as const;

export const part = (key: string, bone: BoneName, layer: number, svg: string, more?: Partial<Part>): Part => ({
  key,
  bone,
  layer,
  svg,
  ...more,
});

/** Seen from behind, the right hand is on the other side of the picture. */
export const heldBy = ({ look, view }: Pick<Puppet, 'look' | 'view'>, side: Side): Held | undefined =>
  look.hold?.[view !== 'back' ? side : side === 'L' ? 'R' : 'L'];

/** A colour by its name in the palette, or as it is. */
export const named = (table: Readonly<Record<string, string>>, colour: string): string => table[colour] ?? colour;
export const dyed = (colour: Colour): string => named(CLOTH, colour);

export const hairColourOf = (look: Look): string => named(HAIR, look.hairColour ?? (look.age === 'old' ? 'grey' : 'black'));

const extrasOf = ({ extras = [] }: Look): Extra[] => extras.flatMap((name): Extra | [] => (name in EXTRAS ? EXTRAS[name as ExtraName] : []));
export const hasSnout = (look: Look): boolean => extrasOf(look).some((extra) => extra.isNose);
export const worn = (look: Look, c: Paint, where: Extra['where']): string =>
  extrasOf(look)
    .filter((extra) => extra.where === where)
    .map((extra) => extra.art(faceMap(look), c))
    .join('');

/** A thing around the point that is gripped. */
export function thingArt(t?: Held): string {
  if (!t) return '';
  const [gx, gy] = t.grip ?? [16, 16];
  const k = t.size / 32;
  return at(0, 0, at(-gx * k, -gy * k, t.art, k), 1, t.turn ?? 0);
}
