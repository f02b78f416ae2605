/*
 * Plays the taxi level by tapping things by name, lets time run and then compares texts,
 * visibility and result. One full run must win at three player speeds; the other tests stop early
 * to check single finds, hasty taps and late speech.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * Ten numbered finds and the lid, which has no number and adds no speed. Their worths sum to 180,
 * which takes 60 to exactly 240.
 */
const LOAD = ['bag_1', 'charm_3', 'pillow_2', 'dog_4', 'flag_5', 'lid', 'hat_6', 'luggage_7', 'tyre_8', 'case_9', 'dumbbell_10'];

test.each(['quick', 'usual', 'slow'] as const)('the taxi takes off with a %s player', async (player) => {
  const level = await openLevel('316_13', { player });
  expect(level.texts).toContain('当前：60km/h;目标：240km/h');
  for (const name of LOAD) await level.tap(name);
  await level.until(() => level.result);
  expect(level.texts).toContain('当前：240km/h;目标：240km/h');
  expect(level.result).toBe('won');
});

test('whoever sits in it can answer, but only what is heavy makes it faster', async () => {
  const level = await openLevel('316_13');
  for (const name of ['boss', 'pilot', 'meter', 'wing', 'hat_6']) await level.tap(level.place(name));
  await level.run({ seconds: 3 });
  // Only the hat adds speed, 60 + 2. The fare is 8, plus 1 for tapping the meter, plus 88 for the
  // hat.
  expect(level.texts).toEqual(expect.arrayContaining(['当前：62km/h;目标：240km/h', '礼帽', '97']));
  expect(level.result).toBeNull();
});

test('two quick taps on the hat leave the luggage behind it alone', async () => {
  const level = await openLevel('316_13', { player: 'quick' });
  // Taken before the first tap, because the hat leaves this place once it is found.
  const hat = level.place('hat_6');
  await level.tap('hat_6');
  await level.run({ seconds: 0.2 });
  await level.tap(hat);
  await level.run({ seconds: 4 });
  expect(['礼帽', '行李'].map((title) => level.texts.includes(title))).toEqual([true, false]);
});

test('whoever throws fast hears of the last thing last', async () => {
  const level = await openLevel('316_13', { player: 'quick' });
  for (const name of ['hat_6', 'luggage_7', 'tyre_8']) {
    await level.tap(name);
    await level.run({ seconds: 0.3 });
  }
  await level.run({ seconds: 1 });
  expect(level.texts).toContain(lines[8].text);
});

test('the notes are still to be seen when a fast taxi has long lost their sack', async () => {
  const level = await openLevel('316_13');
  for (const name of ['charm_3', 'luggage_7', 'case_9', 'pillow_2']) await level.tap(name);
  // The notes' own flight lasts one second, so this moment falls within it.
  await level.run({ seconds: 0.7 });
  expect([level.sees('pillow_2'), level.sees('notes')]).toEqual([false, true]);
});
