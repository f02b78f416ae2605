import { type Node, stopTweens, tween } from 'engine';

/** How a panel comes and goes: it hops up, drops in from above, or fades. */
export type Entrance = 'scale' | 'move' | 'fade';

interface Rest {
  readonly y: number;
  readonly scale: number;
}
/** Where a panel stands when it is open; one that is called back on its way out must not end up elsewhere. */
const rests = new WeakMap<Node, Rest>();
const restOf = (node: Node): Rest => {
  const rest = rests.get(node) ?? { y: node.y, scale: node.scale };
  rests.set(node, rest);
  return rest;
};

const AWAY = { scale: { scale: 0.3 }, move: { y: 1300 }, fade: {} } as const;
const MOTION = 'entrance';

const placesOf = (node: Node, how: Entrance) => {
  const { y, scale } = restOf(node);
  const away = { y, scale, ...AWAY[how] };
  return { here: { y, scale, opacity: 255 }, away: { ...away, scale: away.scale * scale, opacity: how === 'move' ? 255 : 0 } };
};

export const enter = (node: Node, how: Entrance = 'scale'): Promise<void> => {
  const { here, away } = placesOf(node, how);
  stopTweens(node, MOTION);
  Object.assign(node, away);
  return tween(node)
    .tag(MOTION)
    .parallel(
      (t) => t.to(0.35, { y: here.y, scale: here.scale }, 'backOut'),
      (t) => t.to(0.15, { opacity: here.opacity }),
    ).done;
};

export const leave = (node: Node, how: Entrance = 'scale'): Promise<void> => {
  const { away } = placesOf(node, how);
  stopTweens(node, MOTION);
  return tween(node).tag(MOTION).to(0.2, away, 'quadIn').done;
};
