import { Depicted } from 'art/components/Depicted';
import { Figure } from 'art/components/Figure';
import { faceOf } from 'art/components/ui/faces';
import { holds, type Node, type Point } from 'engine';

/** What is as large as this is no thing, but the place itself. */
const LARGE = 400;

/** Somebody, or a thing that a finger may mean. */
export const isThing = ({ components, width }: Node): boolean =>
  width < LARGE && components.some((one) => one instanceof Depicted || one instanceof Figure);

type IsOn = (node: Node, point: Point) => boolean;
const isInBox: IsOn = (node, point) => node.holds(point);
/** Hair and hats, as shares of a face: so far they stand out to each side, and so high above it. */
const [BESIDE, ABOVE] = [0.35, 0.8];
const isOnHair = (figure: Figure, point: Point): boolean => {
  const { x, y, width, height } = faceOf(figure);
  return holds({ x: x - BESIDE * width, y, width: (1 + 2 * BESIDE) * width, height: (1 + ABOVE) * height }, point);
};
/** Outstretched arms lie outside the box of a body, and belong to it. */
export const isInReach: IsOn = (node, point) => node.holds(point) || !!node.reach?.(node.toLocal(point));
/** So do hair and hat. */
export const isOnSomebody: IsOn = (node, point) => {
  const figure = node.get(Figure);
  return isInReach(node, point) || (figure !== null && isOnHair(figure, point));
};

/** The topmost node of this kind that is seen under a point of the canvas, whether it hears touches or not. */
export const seenAt = (node: Node, point: Point, isMeant: (node: Node) => boolean, isOn = isInBox): Node | null => {
  if (!node.active || !node.opacity || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = seenAt(child, point, isMeant, isOn);
    if (found) return found;
  }
  return isMeant(node) && isOn(node, point) ? node : null;
};
