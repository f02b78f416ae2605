import type { Node } from 'engine';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

/** The lens hangs above the finger, and what lies under it counts. Where that is nothing at all, whatever the finger itself points at was meant. */
export const pointedAt: Hit = (magnifier, target, finger) => HITS.boxes(magnifier, target) || (isInside(target, finger) && !seesAnything(magnifier));

const seesAnything = (magnifier: Node): boolean =>
  (magnifier.lineage.at(-1)?.all(LevelTargetItem) ?? []).some(({ node }) => node.isActiveInTree && HITS.boxes(magnifier, node));
