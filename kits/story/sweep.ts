import { around, type Box, joined, Mask, type Node, tween } from 'engine';

const SECONDS = 0.5;

/** What is to be seen of a node from one x of the canvas to another. */
const show = (node: Node, { y, height }: Box, from: number, to: number): void => {
  const box = around([node.toLocal({ x: from, y }), node.toLocal({ x: to, y: y + height })]);
  node.the(Mask).clear().rectangle(box.x, box.y, box.width, box.height);
};

/** An edge goes over both from left to right: behind it lies the new one, before it still the old one. Settles when nothing is to be seen of the old one. */
export const sweep = async (old: Node, next: Node): Promise<void> => {
  next.active = true;
  const both = joined(old.worldBox(), next.worldBox());
  const masks = [old, next].map((node) => node.attach(Mask, { by: 'forms' }));
  const pass = (k: number): void => {
    const edge = both.x + k * both.width;
    show(next, both, both.x, edge);
    show(old, both, edge, both.x + both.width);
  };
  pass(0);
  // Either of them may be hidden on the way.
  await tween(old.parent ?? old).run(SECONDS, pass).done;
  for (const mask of masks) mask.remove();
};
