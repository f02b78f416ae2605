import { type Box, holds, meets, type Node, type Point, toPolygon } from 'engine';
import { coversPlace, isThing, seenAt } from 'kits/story/seenAt';
import { boxOf, outlineOf, sizeOf } from './hits';

/** Canvas units: a thumb that comes down or lets go so near beside a thing means it, where only the ground would feel it. */
const NEAR = 36;

/** The same for what touches it, though the finger and its middle are beside it. */
const OVERLAPS = 80;
/** Most things are further off, and nothing is drawn so small. */
const FAR = 5 * NEAR;

/** How often each was told to feel more; as long as that isn't over it can be touched. */
const feelers = new WeakMap<Node, number>();
/** A thing in a scene that is still to come gets its size when it is shown. */
const feelsMore = (node: Node): boolean => !!feelers.get(node) && node.width > 0 && node.height > 0;
const feelersIn = (node: Node): Node[] => (node.active ? [...(feelsMore(node) ? [node] : []), ...node.children.flatMap(feelersIn)] : []);

/** From a point to a rectangle. */
const offBy = ({ x, y, width, height }: Box, at: Point): number =>
  Math.hypot(Math.max(x - at.x, 0, at.x - x - width), Math.max(y - at.y, 0, at.y - y - height));
/** The same on the canvas. */
const gapTo = (node: Node, at: Point): number => {
  const { a, b } = node.worldMatrix();
  return Math.hypot(a, b) * offBy(node.rect, node.toLocal(at));
};
/** A street, a hill, a tongue: longer than any screen, so that things can only lie on it. */
const isLand = ({ width }: Node): boolean => width >= 1440;
/** The picture on which it lies may feel taps as well, and is no neighbour; nor is one behind a shelf from which things are pulled. Beside what is only tapped one pulls the picture. */
const isBehind = (node: Node, other: Node): boolean =>
  ((coversPlace(other) || isLand(other)) && node.events.has('touchMove')) || node.lineage.includes(other);
const isNearest = (node: Node, at: Point): boolean => {
  const gap = gapTo(node, at);
  return gap < NEAR && !feelersIn(node.lineage.at(-1) ?? node).some((other) => gapTo(other, at) < gap && !isBehind(node, other));
};
/** Something else is seen there, and is no table on which the thing lies. What hangs on the finger doesn't count. */
const isOnAnother = (node: Node, at: Point, carried?: Node): boolean => {
  const seen = seenAt(node.lineage.at(-1) ?? node, at, (one) => isThing(one) && !(carried && one.lineage.includes(carried)));
  return !!seen && !seen.lineage.includes(node) && sizeOf(seen) <= sizeOf(node) + 1;
};

/** Asked for each thing at each touch, and more often: what can be told at once comes first. */
const isMeant = (node: Node, local: Point): boolean => {
  const off = offBy(node.rect, local);
  if (!off || off > FAR || !feelsMore(node)) return false;
  const at = node.toWorld(local);
  return isNearest(node, at) && !isOnAnother(node, at);
};

/** From now on a thing feels a finger right beside it, too, unless another one lies nearer. What comes back ends that. */
export const feelNearby = (node: Node): (() => void) => {
  if (!feelers.has(node)) {
    const { reach } = node;
    node.reach = (local) => (reach?.(local) ?? false) || isMeant(node, local);
  }
  const change = (by: number): unknown => feelers.set(node, (feelers.get(node) ?? 0) + by);
  change(1);
  let isOver = false;
  return () => {
    if (!isOver) change(-1);
    isOver = true;
  };
};

/** A finger on one of these means the node, too: what it wears, or lies in, reaches beyond it. */
export const feelOn = (node: Node, parts: readonly Node[]): void => {
  const { reach } = node;
  const isOn = (part: Node, at: Point): boolean => part.isActiveInTree && (part.width ? part.holds(at) : holds(part.worldBox(), at));
  node.reach = (local) => (reach?.(local) ?? false) || parts.some((part) => isOn(part, node.toWorld(local)));
};

/** From a point to where a place takes drops, on the canvas. */
const gapToPlace = (place: Node, at: Point): number => {
  const outline = outlineOf(place);
  if (!outline) return offBy(boxOf(place), at);
  const { a, b } = outline.node.worldMatrix();
  return Math.hypot(a, b) * toPolygon(outline.node.toLocal(at), outline.corners);
};

/** The place that is meant where something is let go right beside it: the nearest one. What lies half on it may hang a little further off. */
export const placeBeside = (places: readonly Node[], at: Point, carried: Node): Node | null => {
  const thing = carried.worldBox();
  const [nearest] = places
    .map((place) => ({ place, off: gapToPlace(place, at) }))
    .filter(({ place, off }) => off < (meets(thing, boxOf(place)) ? OVERLAPS : NEAR))
    .sort((a, b) => a.off - b.off);
  return nearest && !isOnAnother(nearest.place, at, carried) ? nearest.place : null;
};
