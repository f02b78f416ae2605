import type { Node } from 'engine';

/** Puts words on whatever can show some: a label, a button, a bubble, or the first such thing below. */
export const write = (node: Node, words: string): void => {
  const nodes = [node, ...node.children];
  for (const field of ['caption', 'text']) {
    const component = nodes.flatMap((one) => one.components).find((one) => field in one);
    if (component) {
      Object.assign(component, { [field]: words });
      return;
    }
  }
  throw new Error(`${node.path} has nowhere to write`);
};
