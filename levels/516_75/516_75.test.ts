import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

const RED = { catches: ['dj-1', 'dj-3'], gates: 'red' } as const;
const BLUE = { catches: ['dj-2', 'dj-4'], gates: 'blue' } as const;

/** Four waves and four plates, and the last snack of the fifth wave. */
const SECONDS = 4 * (12 + 4.5) + 15;
const raise = async (plan: Omit<Drive, 'until'>): Promise<Level> => {
  const level = await openLevel('516_75');
  let steps = 0;
  await drive(level, { ...plan, until: () => ++steps > SECONDS * 60 });
  return level;
};

test.each([
  ['nothing but red', RED, '妖气：920'],
  ['nothing but blue', BLUE, '仙气：-920'],
  ['all but one snack', { ...RED, misses: 1 }, '妖气：900'],
])('%s, and peace between the old people: won', async (_, plan, counter) => {
  const level = await raise(plan);
  expect(level.texts).toContain(counter);
  await level.tap('map/plate/item1');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('two snacks are missed: lost', async () => {
  const level = await raise({ ...RED, misses: 2 });
  await level.tap('map/plate/item2');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});

test.each([
  [RED, lines.onlyGranny],
  [BLUE, lines.onlyGrandpa],
])('whoever chooses one of them to the end loses', async (plan, verdict) => {
  const level = await openLevel('516_75');
  await drive(level, { ...plan, until: () => level.result });
  expect(level.result).toBe('lost');
  expect(level.sounds).toContain(verdict.clip);
});
