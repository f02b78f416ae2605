/** Two disciples, and what each of them has got so far. */
import type { Node } from 'engine';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';

export const [LEFT, RIGHT] = [0, 1] as const;
/** Each of the four things of a side gets one before any of them gets a second. */
const THINGS = 4;

export const given = (level: Node, side: number): number =>
  level
    .all(LevelTargetItem)
    .filter(({ id }) => id === side)
    .reduce((sum, { statelv }) => sum + statelv, 0);

export const takesOne = (target: Node): boolean => {
  const { id, statelv } = target.the(LevelTargetItem);
  return statelv === Math.floor(given(target.lineage.at(-1) ?? target, id) / THINGS);
};
