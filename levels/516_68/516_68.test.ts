/*
 * Plays the level through by SIDES to a win, then replaces the answer of a single step to get a
 * loss.
 */
import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

test('whoever holds on to all that is heavy stays down until he is gone', async () => {
  expect(await playBoards(await openLevel('516_68'), SIDES)).toBe('won');
});

// Steps count from 0, so 8 is the ninth and last choice.
test.each([
  ['an empty hand', 0, 'none'],
  ['baking powder', 1, 'wrong'],
  ['hot pepper at the very end', 8, 'wrong'],
] as const)('%s makes a dumpling float, and floating ones are eaten', async (_, step, way) => {
  expect(await playBoards(await openLevel('516_68', { player: 'quick' }), SIDES, { [step]: way })).toBe('lost');
});
