/*
 * Plays the whole level with a scripted driver and checks how it ends, for a good, a careless and
 * an idle player.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * Waits for the instruction to appear before it drives. The plan is spread last, so a test names
 * only what differs from a perfect run.
 */
const undress = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('516_53');
  await level.until(() => level.texts.includes('按住爸爸，左右拖'), { within: 30 });
  await drive(level, { catches: ['ningm', 'yaling'], gates: ['right', 'right', 'right', 'right'], until: () => level.result, within: 250, ...plan });
  return level;
};
const weight = (level: Level): number => level.root.the(LevelCtrl_CounterRunner).weightcount;

// The exact weight pins the sum of all catches and gates, so a change to either shows here.
test('all that is hot, and always right: in a shirt he fits through the gate', async () => {
  const level = await undress({});
  expect([weight(level), level.result]).toEqual([77.5, 'won']);
  // Nothing has drawn him back through the post.
  expect(level.at('map/role').x).toBeGreaterThan(0);
});

test('whoever misses some of it still gets there', async () => {
  expect((await undress({ misses: 3 })).result).toBe('won');
});

// null stands for a gate where nothing is chosen.
test('whoever lets go does as his mother says, and is luggage', async () => {
  const level = await undress({ gates: [null, null, null, null] });
  expect([level.result, level.sounds.includes(lines.luggage.clip)]).toEqual(['lost', true]);
});
