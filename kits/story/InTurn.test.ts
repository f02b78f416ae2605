/*
 * Checks how InTurn goes on past the end of a row of two: places 2 and 3 become 0 and 1, or both
 * 1.
 */
import { expect, test } from 'vitest';
import { InTurn, onceThrough } from './InTurn';

test.each([
  ['begins anew', ['no', 'never'], 'no never no never'],
  ['stays with its last entry', onceThrough('no', 'never'), 'no never never never'],
])('a row %s', (_, row, told) => {
  const answers = new InTurn({ sheep: row });
  expect([1, 2, 3, 4].map(() => answers.next('sheep')).join(' ')).toBe(told);
});
