/*
 * Plays the level through: the listed sides win, and each set of slips loses.
 */
import { meets } from 'engine';
import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

const SIDES = steps.map(({ side }) => side);

test('a nobody gets noodles, and company', async () => {
  const level = await openLevel('630_18');
  expect(await playBoards(level, SIDES)).toBe('won');
  expect(meets(level.at('follower').worldBox(), level.at('role/hero').worldBox()), 'the basket went through her').toBe(false);
});

// Slips are keyed by step, counted from 0: { 6: 'wrong' } spoils the seventh alone, while the
// array spoils them all.
test.each([
  ['jade that tinkles', { 6: 'wrong' }],
  ['a face that everybody knows', { 4: 'none' }],
  ['all that glitters', SIDES.map(() => 'wrong' as const)],
] as const)('%s ends in the palace', async (_, slips) => {
  expect(await playBoards(await openLevel('630_18', { player: 'quick' }), SIDES, slips)).toBe('lost');
});
