import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

const SIDES = steps.map(({ side }) => side);

test('a nobody gets noodles, and company', async () => {
  expect(await playBoards(await openLevel('630_18'), SIDES)).toBe('won');
});

test.each([
  ['jade that tinkles', { 6: 'wrong' }],
  ['a face that everybody knows', { 4: 'none' }],
  ['all that glitters', SIDES.map(() => 'wrong' as const)],
] as const)('%s ends in the palace', async (_, slips) => {
  expect(await playBoards(await openLevel('630_18', { player: 'quick' }), SIDES, slips)).toBe('lost');
});
