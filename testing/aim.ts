/** Where a finger can touch a node, and why it can't. */
import { type Box, game, meets, middle, type Node, type Point } from 'engine';

/** A finger that begins nearer to the rim than this belongs to the phone. */
const RIM = 8;

export class Unreachable extends Error {
  override name = 'Unreachable';
}

const screen = (): Box => ({ x: 0, y: 0, width: game.screen.width, height: game.screen.height });
const isOnScreen = ({ x, y }: Point): boolean => x >= RIM && y >= RIM && x <= game.screen.width - RIM && y <= game.screen.height - RIM;
const said = ({ x, y }: Point): string => `(${Math.round(x)}, ${Math.round(y)})`;

/** Its path as a level's test writes it. */
export const pathOf = (node: Node): string =>
  node.isRoot ? 'the root' : node.path.replace(/^Canvas\/game\/levelContent\/[^/]+\/?/, '') || 'the level';

/** What keeps a node off the stage; null if it is there, though perhaps not to be seen. */
export const whyAbsent = (node: Node): string | null => {
  if (!node.isAlive) return 'it was destroyed';
  const off = node.lineage.find((one) => !one.active);
  if (off) return off === node ? 'it is hidden' : `"${pathOf(off)}" around it is hidden`;
  if (!node.isActiveInTree) return 'it is not in the tree';
  return meets(node.worldBox(), screen()) ? null : `it lies outside the screen at ${said(centre(node))}`;
};

export const whyUnseen = (node: Node): string | null => {
  const faint = node.lineage.find((one) => !one.opacity || !one.scaleX || !one.scaleY);
  if (!faint) return whyAbsent(node);
  return whyAbsent(node) ?? `${faint === node ? 'it' : `"${pathOf(faint)}" around it`} has ${faint.opacity ? 'scale' : 'opacity'} 0`;
};

/** The middle of what is to be seen of a node. */
export const centre = (node: Node): Point => {
  const { x, y, width, height } = node.rect;
  return width && height ? node.toWorld({ x: x + width / 2, y: y + height / 2 }) : middle(node.worldBox());
};

/** Points all over a node, from its middle outwards. */
const pointsOn = (node: Node): Point[] => {
  const { x, y, width, height } = node.rect;
  if (!width || !height) return [centre(node)];
  const shares = [0.5, 0.3, 0.7, 0.1, 0.9];
  const spots = shares.flatMap((across) => shares.map((up) => ({ across, up })));
  const off = ({ across, up }: (typeof spots)[number]): number => Math.hypot(across - 0.5, up - 0.5);
  return spots.sort((a, b) => off(a) - off(b)).map(({ across, up }) => node.toWorld({ x: x + across * width, y: y + up * height }));
};

/** The canvas hears every touch that nobody else takes. */
const isNobody = (taker: Node | null): boolean => !taker?.parent || taker.parent.isRoot;

/** A point where a finger reaches the node, something in it, or whatever around it handles its touches. */
export const touchPoint = (node: Node): Point => {
  const fail = (why: string): never => {
    throw new Unreachable(`Nobody can touch "${pathOf(node)}": ${why}`);
  };
  const absent = whyAbsent(node);
  if (absent) return fail(absent);
  if (game.touches.ignoresTaps) return fail('something new has just come');
  const points = pointsOn(node).filter(isOnScreen);
  if (!points.length) return fail(`too little of it is on the screen, its middle is at ${said(centre(node))}`);
  const takers = points.map((point) => game.touches.under(point));
  const at = takers.findIndex((taker) => taker && !isNobody(taker) && (taker.lineage.includes(node) || node.lineage.includes(taker)));
  const point = points[at];
  if (point) return game.touches.ignoresTapAt(point) ? fail('something new has just come there') : point;
  const other = takers.find((taker) => !isNobody(taker));
  return fail(other ? `the finger meets "${pathOf(other)}"` : 'nothing there listens to touches');
};

const names = (nodes: readonly Node[]): string => nodes.map((node) => node.name || '(no name)').join(', ') || 'nothing';
const below = (node: Node): Node[] => node.children.flatMap((child) => [child, ...below(child)]);

/** For a path that leads nowhere: how far it leads, and where its last name stands instead. */
export const whyMissing = (path: string, from: Node): string => {
  const steps = path.split('/');
  let reached = from;
  while (steps[0] !== undefined && reached.child(steps[0])) reached = reached.at(steps.shift() as string);
  const same = below(from).filter((node) => node.name === steps.at(-1));
  const elsewhere = same.length ? ` Perhaps you mean ${same.map((node) => `"${pathOf(node)}"`).join(' or ')}.` : '';
  return `There is no "${path}": ${reached === from ? pathOf(reached) : `"${pathOf(reached)}"`} has ${names(reached.children)}.${elsewhere}`;
};
