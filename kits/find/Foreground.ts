import { Figure } from 'art/components/Figure';
import { Component, type Node } from 'engine';
import { Draggable } from 'kits/drag/Draggable';

/** A swipe that begins on it pulls that view. */
export const pullsWith = (one: Node, view: Node): void => {
  one.follows = (touch, kind) => view.follows?.(touch, kind);
};

/** Whoever stands before a wide picture doesn't hold it: a swipe that begins on somebody there pulls it, too. */
export class Foreground extends Component {
  override start(): void {
    const { node } = this;
    const layers = node.parent?.children ?? [];
    for (const one of layers.slice(layers.indexOf(node) + 1)) if (one.get(Figure) && !one.get(Draggable)) pullsWith(one, node);
  }
}
