import { Figure } from 'art/components/Figure';
import { Component, type Node, TOUCH_EVENTS } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Slots } from './Slots';

/** A swipe that begins on it pulls that view. */
export const pullsWith = (one: Node, view: Node): void => {
  one.follows = (touch, kind) => view.follows?.(touch, kind);
};

/** Whoever stands before a wide picture doesn't hold it, and neither does the bar below it: a swipe that begins there pulls it, too. */
export class PullsThrough extends Component {
  override update(): void {
    const { node } = this;
    const layers = node.parent?.children ?? [];
    for (const one of layers.slice(layers.indexOf(node) + 1)) {
      // Who has no answer of his own lets all touches through to the picture.
      const hears = TOUCH_EVENTS.some((type) => one.events.has(type));
      if (hears && !one.follows && (one.get(Figure) || one.get(Slots)) && !one.get(Draggable)) pullsWith(one, node);
    }
  }
}
