import { HITS, type Hit, isInside } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

/** What still hides something is meant where the middle of the lens lies on it, or else the finger below. */
const CLOSEST: readonly Hit[] = [HITS.middle, HITS.finger];

/** The lens hangs above the finger. Where neither points at a secret, it is enough that the lens touches one, unless the finger is on what is still shut: that comes first. */
export const pointedAt: Hit = (magnifier, target, finger) => {
  const items = magnifier.lineage.at(-1)?.all(LevelTargetItem) ?? [];
  const hidden = items.filter(({ node, takes }) => takes > 0 && node.isActiveInTree);
  const secrets = hidden.filter(({ interactable }) => interactable);
  const closest = CLOSEST.find((hits) => secrets.some(({ node }) => hits(magnifier, node, finger)));
  if (closest) return closest(magnifier, target, finger);
  if (hidden.some(({ node }) => isInside(node, finger))) return isInside(target, finger);
  return HITS.boxes(magnifier, target) || isInside(target, finger);
};
