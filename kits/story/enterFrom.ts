import { clip, type Node, type Point, playClip } from 'engine';

/** Fades a node in while it comes from so far away to its own place. Called again on the way, it still ends up there. */
export const enterFrom = (node: Node, { x = 0, y = 0 }: Partial<Point> = {}, seconds = 0.5): Promise<void> =>
  playClip(node, clip({ x: { 0: x, [seconds]: 0 }, y: { 0: y, [seconds]: 0 }, opacity: { 0: 0, [seconds]: 1 } }, { onTop: true }));
