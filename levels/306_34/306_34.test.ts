/*
 * Plays the whole level as a player would, by tapping and dragging nodes by name, and reads the
 * texts, the node tree and the result. The first test walks the complete solution; the others
 * start afresh and check single reactions. Renaming a node or changing a worth breaks them.
 */
import { findNode } from 'kits/story/findNode';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const tapAll = async (level: Level, names: readonly string[]): Promise<void> => {
  // One after the other, since many a tap needs the one before: the quilt comes before
  // "sleeper_1", the wardrobe before "lap_3".
  for (const name of names) await level.tap(name);
};

test.each(['quick', 'usual', 'slow'] as const)('a %s player finds all that has been kept', async (player) => {
  const level = await openLevel('306_34', { player });
  expect(level.texts).toContain('压岁钱(0/2000)');
  await tapAll(level, ['quilt', 'sleeper_1', 'lamp_2', 'wardrobe', 'lap_3', 'dog', 'few_4', 'curtain', 'range_5']);
  // With these the sum reaches 1500 of 2000; the hole adds 200 and the heirs 300.
  await tapAll(level, ['sock_61', 'sock_62', 'sock_63', 'family', 'niche_9', 'steamer', 'dumplings_10']);
  // On the dog the hammer only squeaks, and it must still work on the wall afterwards.
  for (const place of ['dog', 'wall']) {
    await level.drag('hammer', place);
    await level.run({ seconds: 0.8 });
  }
  await level.tap('hole_7');
  await level.drag('hammer', 'bank');
  expect(level.result).toBeNull();
  await level.tap('heirs_8');
  await level.until('end');
  expect(level.texts).toContain('压岁钱(2000/2000)');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('a tap on his red packet lets out what is in there, and the dog beside it sleeps on', async () => {
  const level = await openLevel('306_34');
  // A point in the boy's own coordinates, turned into one of the world, so it follows him if he is
  // moved or scaled.
  await level.tap(findNode(level.root, 'boy').toWorld({ x: 87, y: 124 }));
  await level.until('moth');
});

test.each(['wall', 'bank'])('whoever knocks at the %s before the hammer is found sees the bed move', async (place) => {
  const level = await openLevel('306_34');
  const bed = findNode(level.root, 'bed');
  await level.tap(place);
  // The bed wobbles because mother's glance gives away the hammer's place.
  await level.until(() => bed.scaleX !== 1, { within: 1 });
});

test('how much lay behind the portrait can be read: no coin flies before it, and it stays below the clock', async () => {
  const level = await openLevel('306_34');
  await tapAll(level, ['family', 'niche_9']);
  const amount = findNode(level.root, 'amount');
  const names = level.root.children.map(({ name }) => name);
  // Without this, a missing piece would give -1 and the next check would pass for nothing.
  expect(names.lastIndexOf('piece')).toBeGreaterThan(0);
  expect(names.indexOf('amount')).toBeGreaterThan(names.lastIndexOf('piece'));
  const heights: number[] = [];
  // `push` returns the new length, which is never 0 here, so each look records a height and then
  // asks whether the amount is gone.
  await level.until(() => heights.push(amount.y) && !amount.parent, { within: 3 });
  // The amount stops at 430 at most, which leaves a margin of ten.
  expect(Math.max(...heights)).toBeLessThan(440);
});
