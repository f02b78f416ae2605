import type { Node } from './Node';

/** Kinds of change that a renderer wants to know of. */
export const CHANGED = { place: 1, tree: 2, look: 4 } as const;

/** Whoever draws the tree is told what has changed; without one, nothing is kept. */
export const watcher: { changed: ((node: Node) => void) | null } = { changed: null };
