import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

test('whoever stays down until Friday is over finds out who else has', async () => {
  expect(await playBoards(await openLevel('516_65'), SIDES)).toBe('won');
});

test.each([
  ['one bubble', 0, 'none'],
  ['a ball that is all air', 4, 'wrong'],
  ['a boss on the phone', 7, 'wrong'],
] as const)('%s, and she works on Saturday', async (_, step, way) => {
  expect(await playBoards(await openLevel('516_65', { player: 'quick' }), SIDES, { [step]: way })).toBe('lost');
});
