import { Figure } from 'art/components/Figure';
import { type Box, Component, Drawing, game, holds, insidePolygon, meets, middle, type Node, type Point } from 'engine';
import { isOnSomebody, seenAt } from 'kits/story/seenAt';
import { LevelTargetItem } from './LevelTargetItem';

/** A target that is no rectangle: these are the corners of its outline, on its own node. */
export class Outline extends Component {
  corners: readonly Point[] = [];
}

/** The part of a thing or target that counts: a child "rect", or all of it. */
export const areaOf = (node: Node): Node => node.get(LevelTargetItem)?.rect ?? node.child('rect') ?? node;

const NOWHERE: Box = { x: Number.MAX_VALUE, y: Number.MAX_VALUE, width: 0, height: 0 };
/** Where a place takes drops: where its measured area is, or all that is seen of it. */
export const boxOf = (target: Node): Box => (areaOf(target) === target ? target.seenBox() : areaOf(target).worldBox()) ?? NOWHERE;

export const outlineOf = (target: Node): Outline | null => target.get(Outline) ?? areaOf(target).get(Outline);

export const isInside = (target: Node, point: Point): boolean => {
  const outline = outlineOf(target);
  return outline ? insidePolygon(outline.node.toLocal(point), outline.corners) : holds(boxOf(target), point);
};

/** Is a point on the arm, the hand or the bun of somebody who takes things? Only where no measured area says otherwise. */
export const isOnLimb = (target: Node, point: Point): boolean =>
  areaOf(target) === target &&
  !target.get(Outline) &&
  target.all(Figure).some(({ node }) => node.isActiveInTree && node.reach?.(node.toLocal(point)));

/** Does one of these things stand before somebody's arm, hand or bun there? */
export const isHiddenBy = (things: readonly Node[], target: Node, point: Point): boolean => {
  const all = [target, ...things];
  const isMeant = (node: Node): boolean => (node.get(Drawing) ?? node.get(Figure)) !== null && node.lineage.some((one) => all.includes(one));
  return !!seenAt(game.root, point, isMeant, isOnSomebody)?.lineage.some((one) => things.includes(one));
};

/** Grows by one with each doubling, so that places of about one size stay in their order. */
export const sizeOf = (target: Node): number => {
  const { width, height } = boxOf(target);
  return Math.round(Math.log2(width * height + 1));
};

/** Which of these places is seen at a point of the canvas. */
export const inFront = (places: readonly Node[], point: Point): Node | null => {
  const placeOf = ({ lineage }: Node): Node | undefined => lineage.find((one) => places.includes(one));
  const drawn = seenAt(game.root, point, (node) => node.get(Drawing) !== null && placeOf(node) !== undefined);
  return (drawn && placeOf(drawn)) ?? null;
};

const isOnScreen = (box: Box): boolean => meets(box, { x: 0, y: 0, ...game.screen });

export type Hit = (thing: Node, target: Node, finger: Point) => boolean;

const on: Hit = (thing, target, finger) =>
  isInside(target, middle(areaOf(thing).worldBox())) || isInside(target, finger) || holds(areaOf(thing).worldBox(), middle(boxOf(target)));

/** When is a thing on its target? */
export const HITS = {
  /** The finger or the thing's middle is on it, or the thing covers its middle: what is small under a thumb can be hit as well as what is large. Right beside it counts, too. */
  on,
  /** The same, but not beside it: for what may lose the level. */
  itself: on,
  /** As soon as the one touches the other; what has touched it from the start has to be "on" it. Nobody means a place that lies beyond the edge of a wide picture. */
  boxes: (thing, target) => isOnScreen(boxOf(target)) && meets(areaOf(thing).worldBox(), boxOf(target)),
  /** The thing's own place lies in the target. */
  anchor: (thing, target) => isInside(target, thing.toWorld()),
  /** Its middle does: for people, whose place is below their feet. */
  middle: (thing, target) => isInside(target, middle(areaOf(thing).worldBox())),
  finger: (_, target, finger) => isInside(target, finger),
} as const satisfies Record<string, Hit>;
