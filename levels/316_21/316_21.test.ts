/*
 * Plays the costume level through the test kit: the winning answers, the losing ones, dragging
 * instead of tapping, and the guiding hand at the end.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * Waits for the choices before each tap, because the controller hides the same `btn` after an
 * answer and shows it again for the next question.
 */
const answer = async (level: Level, ...answers: readonly number[]): Promise<void> => {
  for (const one of answers) {
    await level.until('btn', { within: 15 });
    await level.tap(`btn/${one}`);
  }
};

test.each<Pace>(['quick', 'slow'])('a %s player dresses a ghost, and pulls her clothes through a door', async (player) => {
  const level = await openLevel('316_21', { player });
  // Blue dress, white stockings, blue coat, no change, and off to work.
  await answer(level, 0, 0, 0, 1, 0);
  await level.until('grip', { within: 15 });
  await level.drag('grip', 'heap');
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// Each list stops at the answer that loses: 0, 1, 1 is a blue dress, black stockings and a checked
// coat.
test.each([
  ['a coat that does not match', [0, 1, 1]],
  ['another coat that does not match', [1, 0, 0]],
  ['one more change', [1, 0, 1, 0]],
  ['staying here', [0, 1, 0, 1, 1]],
])('%s loses', async (_, answers) => {
  const level = await openLevel('316_21');
  await answer(level, ...answers);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('she can be taken to what she shall wear', async () => {
  const level = await openLevel('316_21');
  await level.until('btn', { within: 15 });
  await level.drag('ghost', 'right0');
  await level.until('female/inner/jk', { within: 5 });
  await answer(level, 0);
  // By a stocking, too.
  await level.until('btn', { within: 15 });
  // The dress was answer 1, so right2 is the coat that matches it.
  await level.drag('female/stockings/white', 'right2');
  await level.until('female/outer/jk', { within: 5 });
});

test('the hand at her clothes stays until they are pulled', async () => {
  const level = await openLevel('316_21');
  await answer(level, 0, 0, 0, 1, 0);
  await level.until('guidehand', { within: 15 });
  // The duck has nothing to do with the pull, so the hand has to outlast this tap.
  await level.tap('duck');
  await level.run({ seconds: 1 });
  await level.until('guidehand', { within: 3 });
});
