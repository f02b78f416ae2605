/*
 * Plays level 614 by dragging from `target` to named places, then checks the result or the bed
 * that was filled.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const BEDS = ['cart', 'hen', 'sheep', 'pot', 'farmer', 'duck', 'son', 'broom', 'rake', 'swing'];

test.each<Pace>(['quick', 'slow'])('a %s player puts ten piglets to bed, and 大勇 sleeps in the sty', async (player) => {
  const level = await openLevel('614', { player });
  for (const bed of BEDS) await level.drag('target', `point/${bed}`);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// Sty, pond and the second drop on the cart must not end the level, so the wait has to outlast the
// clock.
test('only the clock can lose it', async () => {
  const level = await openLevel('614');
  for (const place of ['sty', 'pond', 'point/cart', 'point/cart']) await level.drag('target', place);
  await level.until(() => level.result, { within: 190 });
  expect(level.result).toBe('lost');
});

// The point is given in the house's own coordinates and turned into world ones; `son` must take it
// without being named.
test('a piglet taken to the house sleeps with the boy on its doorstep', async () => {
  const level = await openLevel('614');
  await level.drag('target', level.at('yard/house').toWorld({ x: 0, y: 210 }));
  await level.run({ seconds: 1 });
  expect(level.at('point/son/after').active).toBe(true);
});
