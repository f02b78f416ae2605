import type { Node, Point } from 'engine';
import { isThing, seenAt } from 'kits/story/seenAt';
import { sizeOf } from './hits';

/** Canvas units: a thumb that comes down so near beside a thing means it, where only the ground would feel it. */
const NEAR = 36;

/** Most things are further off, and nothing is drawn so small. */
const FAR = 5 * NEAR;

/** How often each was told to feel more; as long as that isn't over it can be touched. */
const feelers = new WeakMap<Node, number>();
const feelersIn = (node: Node): Node[] => (node.active ? [...(feelers.get(node) ? [node] : []), ...node.children.flatMap(feelersIn)] : []);

/** From a point of a node's own space to its rectangle. */
const offBy = ({ rect: { x, y, width, height } }: Node, at: Point): number =>
  Math.hypot(Math.max(x - at.x, 0, at.x - x - width), Math.max(y - at.y, 0, at.y - y - height));
/** The same on the canvas. */
const gapTo = (node: Node, at: Point): number => {
  const { a, b } = node.worldMatrix();
  return Math.hypot(a, b) * offBy(node, node.toLocal(at));
};
const isNearest = (node: Node, at: Point): boolean => {
  const gap = gapTo(node, at);
  // The picture on which it lies may feel taps as well, and is no neighbour.
  return gap < NEAR && !feelersIn(node.lineage.at(-1) ?? node).some((other) => gapTo(other, at) < gap && !node.lineage.includes(other));
};
/** Something else is seen there, and is no table on which the thing lies. */
const isOnAnother = (node: Node, at: Point): boolean => {
  const seen = seenAt(node.lineage.at(-1) ?? node, at, isThing);
  return !!seen && !seen.lineage.includes(node) && sizeOf(seen) <= sizeOf(node) + 1;
};

/** Asked for each thing at each touch, and more often: what can be told at once comes first. */
const isMeant = (node: Node, local: Point): boolean => {
  const off = offBy(node, local);
  if (!off || off > FAR || !feelers.get(node)) return false;
  const at = node.toWorld(local);
  return isNearest(node, at) && !isOnAnother(node, at);
};

/** From now on a thing feels a finger right beside it, too, unless another one lies nearer. What comes back ends that. */
export const feelNearby = (node: Node): (() => void) => {
  if (!node.width || !node.height) return () => {};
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
