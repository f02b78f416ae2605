import { pictureNamed } from 'art/pictures';
import type * as kit from 'art/places';
import { STAGE } from 'art/stage';
import { type Markup, type NodeFields, type NodeMarkup, nodeMarkup, partMarkup, Sprite } from 'engine';
import { Figure } from './Figure';
import { inDrawing, onStage, Place } from './Place';
import { Prop } from './Prop';
import { Thing } from './Thing';
import { OnTrack } from './Track';

export type Around = NodeFields & { children?: Markup };

/** How somebody or something in the place stands in the drawing of it; null for what is no part of the drawing. */
const itemOf = ({ node, parts }: NodeMarkup, i: number): kit.Item | null => {
  const [own] = parts;
  const { x = 0, y, scale = 1 } = node as NodeFields;
  const spot = { name: `#${i}`, scale, x: inDrawing({ x, y: 0 }).x, ...(y !== undefined && { y: inDrawing({ x, y }).y }) };
  const words = { ...own?.fields, ...spot, goes: parts.some(({ part }) => part === OnTrack) };
  if (own?.part === Thing) return { ...words, is: own.fields.of } as kit.Item;
  if (own?.part === Prop) return { size: 80, ...words, prop: own.fields.of } as kit.Item;
  return own?.part === Figure ? { ...words, art: '' } : null;
};

/** A thing of the kit's as a node. */
export const itemMarkup = (item: kit.FreeItem, place: NodeFields, children?: Markup): Markup => {
  const { scale = 1, turn = 0, flip } = item;
  const fields = { scaleX: flip ? -scale : scale, scaleY: scale, angle: -turn, ...place, shine: item.shine, haze: item.haze, children };
  if ('prop' in item) return partMarkup(Prop, { ...fields, of: item.prop, size: item.size });
  if (!('is' in item)) return null;
  const { is: of, look, tone, accent, w, h } = item;
  return partMarkup(Thing, { ...fields, of, look, tone, accent, w, h });
};

/** What the drawing brings along by itself: doors, windows, trees. */
const markupOf = ({ item, name, picture, ...spot }: kit.Thing): Markup => {
  const place = { name, ...onStage(spot) };
  return (item && itemMarkup(item, place)) || <Sprite {...place} picture={picture} />;
};

/** No graphics chip takes a picture of any width. */
const tiles = ({ back, w }: kit.Place): Markup =>
  Array.from({ length: Math.ceil(w / STAGE.w) }, (_, i) => {
    const frame = { ...back.frame, x: i * STAGE.w, w: Math.min(STAGE.w, w - i * STAGE.w) };
    return <Sprite name="back" {...onStage({ x: 0, y: 0 })} picture={pictureNamed(`${back.name} ${i}`, back.svg, frame)} />;
  });

/** The second door is "door2". */
const numbering = (taken: readonly unknown[]): ((name: string) => string) => {
  const names = new Set(taken);
  return (name) => {
    let free = name;
    for (let i = 2; name && names.has(free); i++) free = `${name}${i}`;
    names.add(free);
    return free;
  };
};
const kindOf = ({ parts }: NodeMarkup): string => {
  const { of, who } = parts[0]?.fields ?? {};
  return [of, who].find((word) => typeof word === 'string') ?? '';
};

/**
 * A place with what stands in it, each on a node of its own; who has no name is called by what it is. Things, props and figures go from back to front by their foot lines;
 * those without `y` take their usual one. All other nodes lie in front of them; `ground` lies below all.
 */
export const staged = (node: NodeFields, children: Markup, paint: (items: readonly kit.Item[]) => kit.Place, ground?: Markup): Markup => {
  const inside = nodeMarkup({}, [], children);
  const items = inside.children.map(itemOf);
  const place = paint(items.filter((item) => item !== null));
  const freeName = numbering(inside.children.map((one) => one.node.name));
  const markup = (thing: kit.Thing): Markup => {
    const own = inside.children[items.findIndex((item) => item?.name === thing.name)];
    if (!own) return markupOf({ ...thing, name: freeName(thing.name) });
    return { ...own, node: { ...own.node, ...onStage(thing), name: own.node.name ?? freeName(kindOf(own)) } };
  };
  return (
    <node {...node}>
      <Place drawn={place} />
      {inside.parts}
      {tiles(place)}
      {ground}
      {place.things.map(markup)}
      {inside.children.filter((_, i) => !items[i])}
    </node>
  );
};
