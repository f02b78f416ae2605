/*
 * Plays level 516_57 with a simulated finger and checks how it ends. The tests wait for the prompt
 * to hold the teacher before they touch anything; study then drives a whole game, while the others
 * move, tap or hold by hand and read weightcount from the runner.
 */
import { LevelCtrl_CounterRunner } from 'kits/runner/CounterRunner';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * The plan is spread last, so it replaces the defaults: without one books are caught and blue
 * gates taken, with catches: ['shouji'] phones are.
 */
const study = async (plan: Partial<Drive>): Promise<Level> => {
  const level = await openLevel('516_57');
  await level.until(() => level.texts.includes('按住老师，左右拖'), { within: 30 });
  await drive(level, { catches: ['shu'], gates: 'blue', until: () => level.result, within: 290, ...plan });
  return level;
};

test('whoever reads all books becomes the first of her class', async () => {
  expect((await study({})).result).toBe('won');
});

// x 85 lies between the lanes. The count has to rise above 250 from books that merely touch the
// car, without the error sound.
test('between two lanes no phone meets her, and a book that touches her car is hers', async () => {
  const level = await openLevel('516_57');
  await level.until(() => level.texts.includes('按住老师，左右拖'), { within: 30 });
  const finger = await level.touch('map/role');
  await finger.moveTo(level.at('map').toWorld({ x: 85, y: -300 }), { seconds: 0.1 });
  await level.run({ seconds: 20 });
  expect(level.root.the(LevelCtrl_CounterRunner).weightcount).toBeGreaterThan(250);
  expect(level.sounds).not.toContain('lv_106_err');
});

test('whoever only taps is told once more that she wants holding', async () => {
  const level = await openLevel('516_57');
  const isTold = (): boolean => level.texts.includes('按住老师，左右拖');
  const hold = async (seconds: number): Promise<boolean> => {
    const finger = await level.touch('map/role');
    await level.run({ seconds });
    await finger.lift();
    return isTold();
  };
  // The holds have to run one after the other: a short one leaves the prompt standing, 0.6 clears
  // it, and a short one after that doesn't bring it back.
  await level.until(isTold, { within: 30 });
  expect([await hold(0.1), await hold(0.6), await hold(0.1)]).toEqual([true, false, false]);
});

test('nothing comes before somebody has learnt to hold her', async () => {
  const level = await openLevel('516_57');
  await level.until(() => level.texts.includes('按住老师，左右拖'), { within: 30 });
  // Twenty taps with 2 seconds after each make 40 seconds in which the count must stay at 250.
  for (let i = 0; i < 20; i += 1) {
    await level.tap('map/role');
    await level.run({ seconds: 2 });
  }
  expect([level.result, level.root.the(LevelCtrl_CounterRunner).weightcount]).toEqual([null, 250]);
  // This finger is not lifted, so now the run starts and the count has to change.
  await level.touch('map/role');
  await level.until(() => level.root.the(LevelCtrl_CounterRunner).weightcount !== 250, { within: 60 });
});

test('a single phone is one too many at the start', async () => {
  const level = await study({ catches: ['shouji'] });
  expect([level.result, level.sounds.includes(lines.share.clip)]).toEqual(['lost', true]);
});
