/*
 * Plays the whole level through three times and checks final count, result and closing sound.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * One choice for each entry of `plates`, in order; null takes neither side.
 */
const BEST = ['right', 'left', 'left', 'right', null] as const;

/**
 * `plan` is spread last, so a case can replace the gates given here.
 */
const fish = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('516_58');
  await level.until(() => level.texts.includes('按住小满，左右拖'), { within: 30 });
  await drive(level, { catches: ['pinzi'], gates: BEST, until: () => level.result, within: 200, ...plan });
  return level;
};

// The cases differ only at the last gate, which is met with 470: 470 - 100 = 370 still reaches
// 360, while 470 / 2 = 235 does not.
test.each([
  ['every bottle, and the free way at the end', {}, 470, 'won'],
  ['the smaller loss at the end', { gates: ['right', 'left', 'left', 'right', 'left'] }, 370, 'won'],
  ['the larger one', { gates: ['right', 'left', 'left', 'right', 'right'] }, 235, 'lost'],
] as const)('%s', async (_, plan, count, result) => {
  const level = await fish(plan);
  expect([level.root.the(LevelCtrl_CounterRunner).weightcount, level.result]).toEqual([count, result]);
  expect(level.sounds).toContain(result === 'won' ? lines.sail.clip : lines.coconut.clip);
});
