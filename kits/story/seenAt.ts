import { Depicted } from 'art/components/Depicted';
import { Figure } from 'art/components/Figure';
import type { Node, Point } from 'engine';

/** What is as large as this is no thing, but the place itself. */
const LARGE = 400;

/** Somebody, or a thing that a finger may mean. */
export const isThing = ({ components, width }: Node): boolean =>
  width < LARGE && components.some((one) => one instanceof Depicted || one instanceof Figure);

/** A wall, a shade or a picture to search: it covers the whole place. */
export const coversPlace = ({ width, height }: Node): boolean => width >= 700 && height >= 900;

type IsOn = (node: Node, point: Point) => boolean;
const isInBox: IsOn = (node, point) => node.holds(point);
/** Hair, hat, arms and hands lie outside the box of a body, and belong to it. */
export const isOnSomebody: IsOn = (node, point) => node.feels(point);

/** The topmost node of this kind that is seen under a point of the canvas, whether it hears touches or not. */
export const seenAt = (node: Node, point: Point, isMeant: (node: Node) => boolean, isOn = isInBox): Node | null => {
  if (!node.active || !node.opacity || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = seenAt(child, point, isMeant, isOn);
    if (found) return found;
  }
  return isMeant(node) && isOn(node, point) ? node : null;
};
