import { type Node, type Point, tween } from 'engine';

/** Fades a node in while it comes from so far away to its own place. */
export const enterFrom = (node: Node, { x = 0, y = 0 }: Partial<Point> = {}, seconds = 0.5): Promise<void> => {
  node.active = true;
  const { position } = node;
  node.position = { x: position.x + x, y: position.y + y };
  node.opacity = 0;
  return tween(node).to(seconds, { ...position, opacity: 255 }).done;
};
