/*
 * Plays the level with a driver that follows a plan of things to catch and gates to take, then
 * checks the counter, the result and the sounds. raise stops before the last offer is decided, so
 * each test can choose for itself.
 */
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lv516_76_LevelCtrl as LevelCtrl } from './controller';
import { lines } from './lines';

const RED = { catches: ['dj-1', 'dj-3'], gates: 'red' } as const;
const BLUE = { catches: ['dj-2', 'dj-4'], gates: 'blue' } as const;

/** Five waves and five plates, and the last thing of the sixth wave. */
const SECONDS = 5 * (10 + 4.5) + 13;
const raise = async (plan: Omit<Drive, 'until'>): Promise<Level> => {
  const level = await openLevel('516_76');
  let steps = 0;
  // SECONDS is 5 * 14.5 + 13 = 85.5, so at 60 steps a second the drive ends once it has counted
  // past 5130.
  await drive(level, { ...plan, until: () => ++steps > SECONDS * 60 });
  return level;
};

// Three misses cost 3 * 20, and 1000 - 60 = 940 is exactly the goal.
test.each([
  ['a demon', RED, '妖气：1000'],
  ['an immortal', BLUE, '仙气：-1000'],
  ['a demon who has missed three things', { ...RED, misses: 3 }, '妖气：940'],
])('%s grants a paid holiday', async (_, plan, counter) => {
  const level = await raise(plan);
  expect(level.texts).toContain(counter);
  await level.tap('map/plate/item2');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

// A fourth miss leaves 920 at best, below the goal of 940.
test('a boss who has missed four things is too weak, and need not grow up to hear it', async () => {
  const level = await openLevel('516_76');
  await drive(level, { ...RED, misses: 4, until: () => level.result, within: 40 });
  expect(level.result).toBe('lost');
  expect(level.sounds).toContain(lines.neither.clip);
});

test.each([
  ['red', lines.onlyPay],
  ['blue', lines.onlyLeave],
] as const)('half of an offer is worth nothing, and nobody is told that he was too weak: %s', async (gates, line) => {
  // With a full score the loss can only come from the choice.
  const level = await raise(RED);
  await drive(level, { catches: [], gates, until: () => level.result });
  expect(level.result).toBe('lost');
  for (const { clip } of [line, lines.stranger]) expect(level.sounds).toContain(clip);
});

test('who has begun with red gets what is red where it touches him, and is spared what is blue there', async () => {
  const level = await openLevel('516_76');
  const controller = level.at('map').parent?.the(LevelCtrl);
  // Without a controller this fills a throwaway object, and the counter check below fails instead.
  Object.assign(controller ?? {}, { weightcount: 100, poslist: [0] });
  const finger = await level.touch('map/role');
  await finger.moveTo({ x: 540 + 1.5 * 110, y: finger.point.y });
  await level.run({ seconds: 13 });
  expect(level.texts).toContain('妖气：200');
});
