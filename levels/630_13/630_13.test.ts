/*
 * Plays the whole level through the real drags, once slowly and once quickly, and expects it to be
 * won.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Every move swaps two parents. The start order forms circles of five, three and two, which need 4
 * + 2 + 1 moves; the last swap in each circle seats two, so `jingxiaqu`, `toumingqu` and
 * `meicunzai` are never dragged.
 */
const MOVES = [
  ['xiuxiqu', 4],
  ['jaioliuqu', 9],
  ['xuebaqu', 10],
  ['koushuiqu', 6],
  ['fengjingqu', 8],
  ['bisuqu', 3],
  ['xuesuqu', 5],
] as const;

test.each<Pace>(['slow', 'quick'])('a %s player seats ten parents with seven moves, and the children come for them', async (player) => {
  const level = await openLevel('630_13', { player });
  await level.run({ seconds: 3 });
  for (const [who, desk] of MOVES) {
    await level.drag(`${who}/held`, `desks/${desk}`);
    await level.run({ seconds: 1 });
  }
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});
