import { game, Node } from 'engine';
import { timers } from 'engine/Timers';
import { tweenOwners } from 'engine/tweens';

/** What there was before a level came. */
export interface Before {
  readonly nodes: ReadonlySet<Node>;
  readonly listeners: number;
}

const nodes = (from: Node = game.root): Node[] => [from, ...from.children.flatMap(nodes)];
const listeners = (): number =>
  [game.events, game.touches.everywhere, ...nodes().map((node) => node.events)].reduce((sum, { size }) => sum + size, 0);

export const remember = (): Before => ({ nodes: new Set(nodes()), listeners: listeners() });

/** What is still to be seen of a closed level. Notices of the game itself float on. */
export const remains = ({ nodes: known }: Before): string[] =>
  nodes().flatMap((node) => (known.has(node) || node.path.startsWith('Canvas/float') ? [] : `the node "${node.path}", even if only for a moment`));

/** What a closed level has left behind. */
export const leftovers = (before: Before): string[] => {
  const more = listeners() - before.listeners;
  return [
    ...nodes().flatMap((node) => (before.nodes.has(node) ? [] : `the node "${node.path}"`)),
    ...tweenOwners().map((owner) => `a tween on ${owner instanceof Node ? `"${owner.path}"` : JSON.stringify(owner)}`),
    ...(timers.size ? [`timers: ${timers.size}`] : []),
    ...(more > 0 ? [`listeners: ${more}`] : []),
  ];
};
