/*
 * Hands one shared event to the handlers of a node and then of its ancestors. `stopped` is read
 * between nodes, so the remaining handlers of the same node still hear it.
 */
import type { Node } from './Node';

/** An event that rises from its source to the root. */
export interface Bubble<T = unknown> {
  readonly type: string;
  readonly data: T;
  readonly source: Node;
  current: Node;
  stopped: boolean;
  readonly stop: () => void;
}

export const rise = <T>(source: Node, type: string, data: T): void => {
  const event: Bubble<T> = { type, data, source, current: source, stopped: false, stop: () => Object.assign(event, { stopped: true }) };
  // `lineage` is a fresh array: a handler that moves nodes doesn't change the way.
  for (const at of source.lineage) {
    event.current = at;
    at.events.emit(type, event);
    if (event.stopped) return;
  }
};
