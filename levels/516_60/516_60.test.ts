/*
 * Plays the level through with the right side for each board, then again with slips, and compares
 * how it ends.
 */
import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

test('whoever gives her the best sees her shoot down the mountain, and him as well', async () => {
  expect(await playBoards(await openLevel('516_60'), SIDES)).toBe('won');
});

// Slips are keyed by board, counted from 0, so 7 is the eighth. One at 5 is forgiven, but one at
// 2, 4 or 7 loses alone.
test.each([
  ['one mistake is forgiven', { 5: 'wrong' }, 'won'],
  ['he comes by himself if she waits in the middle', { 7: 'none' }, 'won'],
  ['two are too many', { 0: 'wrong', 6: 'wrong' }, 'lost'],
  ['a large rice bowl slips over her eyes', { 2: 'wrong' }, 'lost'],
  ['the old basin has no bottom any more', { 4: 'wrong' }, 'lost'],
  ['without him it is no fun', { 7: 'wrong' }, 'lost'],
] as const)('%s', async (_, slips, result) => {
  expect(await playBoards(await openLevel('516_60', { player: 'quick' }), SIDES, slips)).toBe(result);
});
