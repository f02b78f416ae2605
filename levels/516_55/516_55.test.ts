/*
 * Plays the level through to its end with the sides taken from steps, and checks that right
 * choices win and slips lose.
 */
import { Figure } from 'art/components';
import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

const SIDES = steps.map(({ side }) => side);

test('with suit, rays and moustache she is asked for a rise herself', async () => {
  expect(await playBoards(await openLevel('516_55'), SIDES)).toBe('won');
});

test('in curlers she gets more work', async () => {
  const level = await openLevel('516_55', { player: 'quick' });
  expect(await playBoards(level, SIDES, { 5: 'wrong' })).toBe('lost');
  // A lost ending shows a clone of the chair under "1/role", so the curlers are looked for there.
  expect(level.at('1/role/chair/seat/hero').the(Figure).look.extras).toContain('curlers');
});

test.each(['wrong', 'none'] as const)('whoever picks nothing but %s gets to the end, with a small disgrace at each board', async (slip) => {
  expect(await playBoards(await openLevel('516_55'), SIDES, slip)).toBe('lost');
});
