import { Component } from '../Component';
import type { Node } from '../Node';
import { TOUCH_EVENTS, type Touch } from '../Touches';

const keep = (touch: Touch): void => {
  touch.rest();
  touch.stop();
};

/** No finger reaches what lies below the node. A thumb that holds the phone may rest on it, while another finger taps its buttons. */
export const keepTouches = (node: Node, owner: Component): void => {
  for (const type of TOUCH_EVENTS) node.on(type, keep, owner);
};

/** Keeps fingers away from what lies below it, for as long as it is shown. */
export class Cover extends Component {
  override load(): void {
    keepTouches(this.node, this);
  }
}
