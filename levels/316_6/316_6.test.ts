/*
 * Plays the level through its taps alone: once to the win at three speeds of player, and once with
 * taps that should not count.
 */
import { findNode } from 'kits/story/findNode';
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * A slash leads into a case: the third find is tapped on its last cabbage.
 */
const CASES = ['gymnast_1', 'washing_2', 'cabbages_3/cabbage2', 'hotpot_4', 'call_5', 'doorway_6', 'parlour_7', 'feet_8'];

test.each(['quick', 'usual', 'slow'] as const)('eight passengers are found by a %s player', async (player) => {
  const level = await openLevel('316_6', { player });
  for (const name of CASES) await level.tap(level.place(name));
  expect(level.result).toBeNull();
  const clock = () => level.texts.find((text) => text.startsWith('时间'));
  const left = clock();
  await level.run({ seconds: 3 });
  // With everything found, the time has to stand still while the ending plays.
  expect(clock()).toBe(left);
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('whoever behaves is no find, but answers; and a find counts once', async () => {
  const level = await openLevel('316_6');
  for (const name of ['guard', 'teacher', 'pane', 'hotpot_4', 'hotpot_4']) await level.tap(findNode(level.root, name));
  await level.run({ seconds: 5 });
  expect(level.texts).toEqual(expect.arrayContaining(['火锅专列']));
  // Eight titles start as question marks; the hotpot, tapped twice, uncovers just one.
  expect(level.texts.filter((text) => text === '?')).toHaveLength(7);
});
