import { Drawing, type Node, type Point, Sprite } from 'engine';
import { seenAt } from './seenAt';

/** Canvas units. What is larger belongs to the room, and doesn't move. */
const [WIDE, HIGH] = [420, 560];

/** These hang before the story, and are no part of it. */
const BEFORE: ReadonlySet<string> = new Set(['dialogs', 'guidehand', 'ui', 'timehintsystem']);
export const isInStory = ({ lineage }: Node): boolean => !lineage.some(({ name }) => BEFORE.has(name));

/** It moves around its own place: far off from that it would jump aside. */
const canGive = (node: Node): boolean => {
  const { x, y, width, height } = node.worldBox();
  const at = node.toWorld();
  const isNear = (place: number, from: number, long: number): boolean => place >= from - long / 4 && place <= from + (long * 5) / 4;
  return width < WIDE && height < HIGH && isNear(at.x, x, width) && isNear(at.y, y, height);
};

/** A sign, a lamp or a bench that a story has drawn by itself, with all that belongs to it. */
export const pieceAt = (root: Node, point: Point): Node | null => {
  const seen = seenAt(root, point, (node) => node.get(Drawing) !== null && isInStory(node));
  const sprite = seen?.get(Sprite);
  if (!seen || sprite?.constructor !== Sprite || sprite.mixes !== 'paint') return null;
  const firm = seen.lineage.findIndex((node) => !canGive(node));
  return seen.lineage[firm - 1] ?? null;
};
