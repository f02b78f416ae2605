import { game, type Node, type Point } from 'engine';

/** Does a finger there touch this node, something on it, or the ground around it? What lies over all that, such as a popup, is something else. */
export const isTouched = (node: Node, point: Point): boolean => {
  const touched = game.touches.under(point);
  return !touched || touched.lineage.includes(node) || node.lineage.includes(touched);
};
