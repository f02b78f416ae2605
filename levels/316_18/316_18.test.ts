/*
 * Plays the level through as a user would, dragging clocks onto named places or exact points. It
 * checks the win, the loss, what refuses a clock, and which of two neighbours gets one dropped
 * between them.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Ten places for ten clocks; the first test fills them in this order.
 */
const COLD = ['stove', 'roof', 'snowman', 'tree', 'cat', 'pig', 'ice', 'cabbages', 'vendor', 'bed'];

test.each<Pace>(['quick', 'slow'])('a %s player turns winter into summer with ten clocks, and 老钱 wants it back', async (player) => {
  const level = await openLevel('316_18', { player });
  for (const place of COLD) await level.drag('clocks', place);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('what is summer already, and 老钱, take no clock', async () => {
  const level = await openLevel('316_18');
  // What is still cold stirs now and then.
  await level.until(() => COLD.some((place) => level.at(`${place}/before`).scaleX > 1.05), { within: 6 });
  // Only the first drop on the stove uses up a clock. The second finds it warm already, and the
  // other three are refused, so 10 - 1 = 9 remain.
  for (const place of ['oldMan', 'wall', 'stove', 'stove', 'oldMan']) await level.drag('clocks', place);
  expect(level.at('clocks').children.filter(({ active, isMade }) => active && !isMade)).toHaveLength(9);
  // Nobody moves any more, so this waits for the level to be lost by itself.
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('a clock on the walls of the house is for the snow on it, once their neighbours are warm', async () => {
  const level = await openLevel('316_18');
  for (const place of ['stove', 'cat']) await level.drag('clocks', place);
  // The point is given in the house's own coordinates, so it still hits the wall if the house
  // moves.
  await level.drag('clocks', level.at('house').toWorld({ x: -78, y: 66 }));
  await level.run({ seconds: 1 });
  expect(level.at('roof/after').active).toBe(true);
});

test('a clock on the edge of his quilts is for 老钱, and not for the stove beside them', async () => {
  const level = await openLevel('316_18');
  await level.drag('clocks', level.at('oldMan').toWorld({ x: -56, y: 71 }));
  await level.run({ seconds: 1 });
  // The sound belongs to the reaction in which he pulls up his quilts, so it proves who answered.
  expect([level.at('stove/after').active, level.sounds.includes('lv316_scatter')]).toEqual([false, true]);
});
