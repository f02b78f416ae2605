import type { Node } from 'engine';
import { HITS, type Hit, isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

/** The lens hangs above the finger, and what lies under it counts. Where that is nothing, or nothing that still hides something, whatever the finger itself points at was meant. */
export const pointedAt: Hit = (magnifier, target, finger) => HITS.boxes(magnifier, target) || (isInside(target, finger) && !seesSecret(magnifier));

const seesSecret = (magnifier: Node): boolean =>
  (magnifier.lineage.at(-1)?.all(LevelTargetItem) ?? []).some(
    ({ node, interactable }) => interactable && node.isActiveInTree && HITS.boxes(magnifier, node),
  );
