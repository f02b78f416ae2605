/*
 * Checks the packing of bit fields and the questions about single bits, sign bit included.
 */
import { expect, test } from 'vitest';
import { BitTool } from './BitTool';

const { getBitValue, setBitValue, isAllOne, isAllZero, hasOne, hasZero, getOneIndex, getZeroIndex } = BitTool;

test('several numbers share one, and none disturbs the others', () => {
  // 3 moved up by 3 bits is 24; 0b1010 is cut to its lower three bits, 010, before it goes in.
  expect([setBitValue(0, 3, 2, 3), getBitValue(24, 3, 2), setBitValue(0b111111, 1, 3, 0b1010)]).toEqual([24, 3, 0b110101]);
  expect([getBitValue(-1, 31), getBitValue(setBitValue(0, 0, 32, -5), 0, 32)]).toEqual([1, -5]);
});

// Each row holds the value, four answers about bits 1 and 2, then the lowest set and lowest clear
// bit.
test.each([
  [0b0110, true, false, true, false, 1, 0],
  [0b0010, false, false, true, true, 1, 0],
  [0b1001, false, true, false, true, 0, 1],
  [-(2 ** 31), false, true, false, true, 31, 0],
])('of %i, bits 1 and 2', (value, ...answers) => {
  expect([isAllOne, isAllZero, hasOne, hasZero].map((ask) => ask(value, 1, 2))).toEqual(answers.slice(0, 4));
  expect([getOneIndex(value), getZeroIndex(value)]).toEqual(answers.slice(4));
});
