/*
 * Plays the dumpling level through its buttons, once to the win at two speeds and once to each way
 * of losing at the second guest.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The honest button for each guest, in the order of the queue.
 */
const HONEST = [2, 1, 0, 2, 2, 1, 2, 1];

test.each<Pace>(['quick', 'slow'])('eight honest answers feed everybody, and a %s player has time enough', async (player) => {
  const level = await openLevel('544_1', { player });
  for (const [served, button] of HONEST.entries()) {
    await level.until('answernode', { within: 12 });
    // Counts those already served: `0 / 8` before the first tap.
    expect(level.texts).toContain(`${served} / 8`);
    await level.tap(`answernode/${button}`);
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.texts).toContain('8 / 8');
  expect(level.result).toBe('won');
});

// The second honest answer is 1, which leaves 0 and 2 as the wrong ones.
test.each([0, 2])('pretty answer %i of the second guest unmasks a cat', async (button) => {
  const level = await openLevel('544_1');
  await level.tap('answernode/2');
  await level.tap(`answernode/${button}`);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
  expect(level.sounds).toContain('544_1_djs');
});
