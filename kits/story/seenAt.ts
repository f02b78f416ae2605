import { Depicted } from 'art/components/Depicted';
import { Figure } from 'art/components/Figure';
import type { Node, Point } from 'engine';

/** What is as large as this is no thing, but the place itself. */
const LARGE = 400;

/** Somebody, or a thing that a finger may mean. */
export const isThing = ({ components, width }: Node): boolean =>
  width < LARGE && components.some((one) => one instanceof Depicted || one instanceof Figure);

/** The topmost node of this kind that is seen under a point of the canvas, whether it hears touches or not. */
export const seenAt = (node: Node, point: Point, isMeant: (node: Node) => boolean): Node | null => {
  if (!node.active || !node.opacity || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = seenAt(child, point, isMeant);
    if (found) return found;
  }
  return isMeant(node) && node.holds(point) ? node : null;
};
