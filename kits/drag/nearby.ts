import type { Node, Point } from 'engine';
import { isThing, seenAt } from 'kits/story/seenAt';
import { sizeOf } from './hits';

/** Canvas units: a thumb that comes down so near beside a thing means it, where only the ground would feel it. */
const NEAR = 36;

/** How often each was told to feel more; those can be touched now. */
const feelers = new Map<Node, number>();
const known = new WeakSet<Node>();

/** From a point of the canvas to the rectangle of a node. */
const gapTo = (node: Node, at: Point): number => {
  const { x, y, width, height } = node.rect;
  const local = node.toLocal(at);
  const { a, b } = node.worldMatrix();
  return Math.hypot(a, b) * Math.hypot(Math.max(x - local.x, 0, local.x - x - width), Math.max(y - local.y, 0, local.y - y - height));
};
const isNearest = (node: Node, at: Point): boolean => {
  const gap = gapTo(node, at);
  return gap < NEAR && ![...feelers.keys()].some((other) => other !== node && other.isActiveInTree && gapTo(other, at) < gap);
};
/** Something else is seen there, and is no table on which the thing lies. */
const isOnAnother = (node: Node, at: Point): boolean => {
  const seen = seenAt(node.lineage.at(-1) ?? node, at, isThing);
  return !!seen && !seen.lineage.includes(node) && sizeOf(seen) <= sizeOf(node) + 1;
};

const isMeant = (node: Node, at: Point): boolean => isNearest(node, at) && !isOnAnother(node, at);

/** From now on a thing feels a finger right beside it, too, unless another one lies nearer. What comes back ends that. */
export const feelNearby = (node: Node): (() => void) => {
  if (!node.width || !node.height) return () => {};
  feelers.set(node, (feelers.get(node) ?? 0) + 1);
  if (!known.has(node)) {
    known.add(node);
    const { reach } = node;
    node.reach = (local) => (reach?.(local) ?? false) || (feelers.has(node) && isMeant(node, node.toWorld(local)));
  }
  return () => {
    const left = (feelers.get(node) ?? 1) - 1;
    if (left) feelers.set(node, left);
    else feelers.delete(node);
  };
};
