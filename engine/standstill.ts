import type { Node } from './Node';

/** What stands still, by the popup that lies over it; the newest one lies over all others. */
const covered = new Map<Node, Node>();

/** As long as `popup` is shown, nothing moves, counts or ends in a node and all below it. The popup itself may be part of that, and goes on. */
export const standStill = (node: Node, popup: Node): void => {
  covered.delete(popup);
  covered.set(popup, node);
};

/** Everything moves again: a new game has no popups. */
export const uncoverAll = (): void => covered.clear();

/** Forgets popups that have gone; true when the last one has. */
export const goOn = (): boolean => {
  const before = covered.size;
  for (const popup of covered.keys()) if (!popup.isActiveInTree) covered.delete(popup);
  return before > covered.size && !covered.size;
};

export const standsStill = (node: Node): boolean => {
  let isStill = false;
  for (const [popup, still] of covered) if (popup.isActiveInTree && isIn(still, node)) isStill = !isIn(popup, node);
  return isStill;
};

const isIn = (top: Node, node: Node): boolean => {
  for (let at: Node | null = node; at; at = at.parent) if (at === top) return true;
  return false;
};
