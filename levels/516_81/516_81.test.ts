/*
 * Plays the level from its opening to check how the dog's bite decides the end. run drives up to
 * the last plate and stops as soon as the dog can be dragged; the tests differ in what happens
 * then, and finish drives on to the result.
 */
import { Draggable } from 'kits/drag/Draggable';
import { type Drive, drive, type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * By the signs in the answer alone, 999 comes down to 370. A bite leaves 190 only from 217 or
 * less, so the catches have to take off another 153.
 */
const SPORT = ['dj-1', 'dj-3', 'dj-5'];
/**
 * One side for each of the seven plates, as in the answer.
 */
const BEST = ['left', 'left', 'right', 'left', 'right', 'left', 'left'] as const;

/** Up to the last plate, where a dog wakes. */
const run = async (plan: Partial<Drive> = {}): Promise<Level> => {
  const level = await openLevel('516_81');
  await level.until(() => level.texts.includes('按住月亮，左右拖'), { within: 40 });
  // plan is spread last, so that a test can override these settings or add misses.
  await drive(level, { catches: SPORT, gates: BEST, until: () => level.at('Specialitem').get(Draggable)?.enabled, within: 200, ...plan });
  return level;
};
const finish = async (level: Level, gates: Drive['gates'] = BEST): Promise<string | null> => {
  await drive(level, { catches: [], gates, until: () => level.result, within: 60 });
  return level.result;
};

test('a dog bites, the Moon goes home, and the Sun has eaten well, too', async () => {
  const level = await run({ misses: 3 });
  await level.drag('Specialitem', 'map/role/rect');
  expect(level.texts).toContain('当前体重：190斤');
  // The array is filled from left to right: the sounds are read after finish, when the Sun has
  // spoken.
  expect([await finish(level), level.sounds.includes(lines.stuck.clip)]).toEqual(['won', true]);
});

test('who takes the dog late has time to go back to the Moon', async () => {
  const level = await run();
  await level.run({ seconds: 5.6 });
  await level.drag('Specialitem', 'map/role/rect');
  await level.run({ seconds: 0.8 });
  expect(await finish(level)).toBe('won');
});

test.each([0, 1])('who still holds the Moon can take him to the dog, also after %i taps on the dog', async (taps) => {
  const level = await run();
  await level.run({ seconds: 0.5 });
  if (taps) await level.tap('Specialitem');
  const finger = await level.touch('map/role');
  await finger.moveTo(level.place('Specialitem'));
  await finger.lift();
  await level.run({ seconds: 0.5 });
  expect([level.sees('Specialitem'), level.texts.includes('当前体重：190斤')]).toEqual([false, true]);
  expect(await finish(level)).toBe('won');
});

test('the last gate waits as long as the dog is held', async () => {
  const level = await run();
  const finger = await level.touch('Specialitem');
  await finger.moveTo({ x: 540, y: 1200 });
  const { y } = level.at('map/plate');
  await level.run({ seconds: 20 });
  expect(level.at('map/plate').y).toBe(y);
  await finger.lift();
});

// Weight is not all: isWon wants 100 or less and isSpecial as well.
test('without the dog he is too much for any door', async () => {
  expect(await finish(await run())).toBe('lost');
});
