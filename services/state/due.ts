import { GameData, KEY } from './GameData';
import { fieldsOf } from './records';
import { keep, storedJson, wholeNumber } from './stored';

export interface Reward {
  readonly gold: number;
  readonly keys: number;
}

/** More than this nobody has ever left lying about. */
const MOST = 10_000;
const amount = (value: unknown): number => Math.min(MOST, wholeNumber(value) ?? 0);

const due = (): Reward => {
  const { gold, keys } = fieldsOf(storedJson(KEY.due));
  return { gold: amount(gold), keys: amount(keys) };
};

/** The player has earned this, but not taken it yet: it stays his, whatever happens to the page. */
export const owe = ({ gold = 0, keys = 0 }: Partial<Reward>): void => {
  const before = due();
  keep(KEY.due, { gold: Math.max(0, before.gold + gold), keys: Math.max(0, before.keys + keys) });
};

export const isDue = ({ gold, keys }: Reward): boolean => {
  const all = due();
  return all.gold >= gold && all.keys >= keys;
};

/** It is taken, or was turned down. */
export const settle = ({ gold = 0, keys = 0 }: Partial<Reward>): void => owe({ gold: -gold, keys: -keys });

/** Pays what nobody has taken; null if there is nothing. */
export const payDue = (): Reward | null => {
  const reward = due();
  if (!reward.gold && !reward.keys) return null;
  settle(reward);
  GameData.addGold(reward.gold);
  GameData.addKey(reward.keys);
  GameData.storage();
  return reward;
};
