import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['quick', 'slow'])('a %s player pays for ten bowls with a ship', async (player) => {
  const level = await openLevel('509_2', { player });
  for (const thing of ['cannon', 'wheel', 'flag', 'ghost', 'chest', 'parrot']) await level.drag('bills', thing);
  await level.swipe('chest', 'left', { distance: 560 });
  for (const thing of ['ropes', 'pirate', 'anchor', 'map']) await level.drag('bills', thing);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('nobody else takes an empty bowl, and only the clock can lose it', async () => {
  const level = await openLevel('509_2');
  for (const thing of ['cook', 'captain', 'cannon', 'cannon']) await level.drag('bills', thing);
  expect(level.at('bills').children.filter(({ active }) => active)).toHaveLength(9);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});
