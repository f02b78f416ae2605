import { Drawing, type Node, type Point } from 'engine';
import { pieceAt } from 'kits/story/pieceAt';
import { isOnSomebody, isThing, seenAt } from 'kits/story/seenAt';
import { LevelTargetItem } from './LevelTargetItem';

/** In canvas units: half of the screen. A place as wide as this is a wall or a floor, and gives nowhere. */
const WALL = 540;

/** The place that a drawing belongs to. */
const placeOf = (node: Node): Node | null => {
  const place = node.get(Drawing) && node.lineage.find((one) => one.get(LevelTargetItem));
  return place && place.worldBox().width < WALL ? place : null;
};

/** What a tap there means: somebody, a thing, or else a place for drops or a piece of the scene that a story has drawn by itself. What hangs on the finger is none of them. */
export const thingAt = (root: Node, point: Point, carried?: Node): Node | null => {
  const isLeft = (node: Node): boolean => !carried || !node.lineage.includes(carried);
  const seen = seenAt(root, point, (node) => (isThing(node) || placeOf(node) !== null) && isLeft(node), isOnSomebody);
  if (!seen) return pieceAt(root, point);
  return isThing(seen) ? seen : placeOf(seen);
};
