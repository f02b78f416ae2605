import { RandomUtils } from 'services';

/** The same entries in a new order; all orders are equally likely. */
export const shuffled = <T>(list: readonly T[]): T[] => {
  const all = list.slice();
  for (let i = all.length - 1; i > 0; i--) {
    const other = RandomUtils.getRandomInt(0, i);
    [all[i], all[other]] = [all[other] as T, all[i] as T];
  }
  return all;
};

/** From how many there are of each type to the types, one after the other: [2, 0, 1] gives [0, 0, 2]. */
export const typesOf = (counts: readonly number[]): number[] => counts.flatMap((count, type) => Array<number>(count).fill(type));
