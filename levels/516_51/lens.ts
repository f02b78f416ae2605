import { HITS, type Hit, isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

/** What still hides something is meant where the middle of the lens lies on it, or else the finger below. */
const CLOSEST: readonly Hit[] = [HITS.middle, HITS.finger];

/** The lens hangs above the finger. Where neither points at a secret, it is enough that the lens touches one. */
export const pointedAt: Hit = (magnifier, target, finger) => {
  const items = magnifier.lineage.at(-1)?.all(LevelTargetItem) ?? [];
  const secrets = items.filter(({ node, interactable }) => interactable && node.isActiveInTree);
  const closest = CLOSEST.find((hits) => secrets.some(({ node }) => hits(magnifier, node, finger)));
  return closest ? closest(magnifier, target, finger) : HITS.boxes(magnifier, target) || isInside(target, finger);
};
