import { combine, type Matrix, type Point, unapply } from '../geometry';
import type { Node } from '../Node';
import { Drawing } from './Drawing';
import { Sprite } from './Sprite';

/** Canvas units: so near beside what is drawn a finger still means it, and not what looks out from behind. */
const SLACK = 14;
/** What is so many times as large lies behind as the ground for a small thing, not beside it. */
const LARGER = 2;

const isSeen = (node: Node): boolean => node.active && node.opacity > 0;
const scaleOf = ({ a, b, c, d }: Matrix): number => Math.sqrt(Math.abs(a * d - b * c)) || 1;
const areaOf = (node: Node): number => node.width * node.height * scaleOf(node.worldMatrix()) ** 2;

/** Is this the empty corner of a picture? Who has given a node a size of its own has marked a place, and all of that is felt. */
const isEmptyAt = (node: Node, point: Point): boolean => {
  const sprite = node.get(Sprite);
  if (!sprite || sprite.keepsSize || !node.holds(point)) return false;
  const shown = node.all(Drawing).filter(({ node: one }) => one.isActiveInTree);
  return !shown.some((one) => one.isSeenAt(one.node.toLocal(point), SLACK / scaleOf(one.node.worldMatrix())));
};

/** The next drawing behind a node that shows something at a point. */
class Behind {
  private hasPassed = false;
  constructor(
    private readonly before: Node,
    private readonly point: Point,
  ) {}

  in(node: Node, outer: Matrix): Node | null {
    if (!isSeen(node)) return null;
    if (node === this.before) {
      this.hasPassed = true;
      return null;
    }
    const m = combine(outer, node.localMatrix());
    const local = unapply(m, this.point);
    if (node.clips?.(local) === false) return null;
    for (const child of node.drawOrder.toReversed()) {
      const found = this.in(child, m);
      if (found) return found;
    }
    return this.hasPassed && node.get(Drawing)?.isSeenAt(local, 0) ? node : null;
  }
}

/** What a finger means that comes down in the empty corner of one thing, right on another one that is seen there: two that lie across each other are taken where they are seen. */
export const seenInstead = (root: Node, felt: Node, point: Point): Node => {
  if (!isEmptyAt(felt, point)) return felt;
  const seen = new Behind(felt, point).in(root, { a: 1, b: 0, c: 0, d: 1, e: 0, f: 0 });
  const owner = seen?.lineage.find((node) => node.takesTouches);
  return owner && !felt.lineage.includes(owner) && areaOf(owner) <= LARGER * areaOf(felt) ? owner : felt;
};
