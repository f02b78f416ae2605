/*
 * Plays the level from outside, once to a win at two paces and once to a loss by waiting.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['quick', 'slow'])('a %s player saves ten fees, and lands among cabbages', async (player) => {
  const level = await openLevel('509_1', { player });
  for (const thing of ['hen', 'dog', 'granny', 'melon', 'pig']) await level.drag('bills', thing);
  // The picture is 660 units further left after this, as far as the controller's arrow moves it.
  await level.swipe('dog', 'left', { distance: 660 });
  for (const thing of ['three', 'suitcase']) await level.drag('bills', thing);
  await level.swipe('suitcase', 'left', { distance: 480 });
  for (const thing of ['mother', 'oxygen']) await level.drag('bills', thing);
  // The clerk is the tenth to pay, and the stall has to be opened before he can be reached.
  await level.tap('stall');
  await level.run({ seconds: 1 });
  await level.drag('bills', 'clerk');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('only the clock can lose it', async () => {
  const level = await openLevel('509_1');
  // Three drags fall far short of ten payments, and none of them may end the level by itself.
  for (const thing of ['payer', 'dog', 'dog']) await level.drag('bills', thing);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});
