/*
 * Plays the level from start to end through a driver and checks the result for good, careless and
 * wrong choices.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const CROPS = ['hlb', 'baicai', 'shuidao'];
/**
 * The left or right choice at each of the four gates, in the order they come.
 */
const BEST = ['right', 'left', 'left', 'right'] as const;

/**
 * The plan is spread last, so a test names just what differs from the best run.
 */
const harvest = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('651_9');
  await level.until(() => level.texts.includes('按住爷爷，左右拖'), { within: 30 });
  await drive(level, { catches: CROPS, gates: BEST, until: () => level.result, within: 200, ...plan });
  return level;
};

test('a harvest of 750 jin is enough for one pig', async () => {
  const level = await harvest({});
  // That is 130 above the goal of 750, which leaves room for lost crops.
  expect(level.root.the(LevelCtrl_CounterRunner).weightcount).toBe(880);
  expect(level.result).toBe('won');
});

test('three crops may get away', async () => {
  expect((await harvest({ misses: 3 })).result).toBe('won');
});

test('half of it given away is too little for the village', async () => {
  // Only the third choice differs from the best run.
  const level = await harvest({ gates: ['right', 'left', 'right', 'right'] });
  expect([level.result, level.sounds.includes(lines.little.clip)]).toEqual(['lost', true]);
});

test('whoever has enough without any meat gets the pig all the same', async () => {
  const level = await harvest({ gates: ['right', 'left', 'left', null] });
  expect([level.result, level.sees('meat')]).toEqual(['won', true]);
});
