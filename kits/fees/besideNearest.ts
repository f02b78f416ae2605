import { middle, type Node, type Point } from 'engine';
import { areaOf, boxOf, type Hit } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

/** Canvas units: so far beside a thing what is as large as a bill still lies half on it. */
const BESIDE = 60;

const gapTo = (place: Node, { x, y }: Point): number => {
  const box = boxOf(place);
  return Math.hypot(Math.max(box.x - x, 0, x - box.x - box.width), Math.max(box.y - y, 0, y - box.y - box.height));
};

/** What is let go covers several places at once: the one that is nearest to its middle is meant. */
export const besideNearest: Hit = (thing, place) => {
  const at = middle(areaOf(thing).worldBox());
  const gap = gapTo(place, at);
  const all = place.lineage.at(-1)?.all(LevelTargetItem) ?? [];
  return gap < BESIDE && !all.some(({ node }) => node.isActiveInTree && gapTo(node, at) < gap);
};
