import type { Component, Node, Touch } from 'engine';
import { TOUCH_EVENTS } from 'engine/Node';

const keep = (touch: Touch): void => touch.stop();

/** Touches on this node don't rise to the level: a tap on the panel is no move in the play. */
export const keepTouches = (node: Node, owner: Component): void => {
  for (const type of TOUCH_EVENTS) node.on(type, keep, owner);
};
