/*
 * Plays level 623 through to a win, to each loss and through three useless drags. Coins go one
 * after another from qian to the named places. The hammer has to open the hole before it can be
 * paid for, and guizimen is tapped before water.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const OPENINGS = ['hole', 'window', 'door', 'floor'];
const pay = async (level: Level, places: readonly string[]) => {
  for (const place of places) await level.drag('qian', place);
};

test.each<Pace>(['quick', 'slow'])('a %s player shuts all five ways in, and she can not sleep', async (player) => {
  const level = await openLevel('623', { player });
  await level.drag('chuizi', 'crack');
  await level.until('hole');
  await pay(level, [...OPENINGS, 'cake']);
  await level.tap('guizimen');
  await pay(level, ['water', 'pyjamas', 'pillow']);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test.each([
  ['hole', 'scare'],
  ['window', 'scare'],
  ['water', 'thirst'],
  ['door', 'scare'],
  ['floor', 'scare'],
])('without the %s they are all in her bed', async (open, end) => {
  const level = await openLevel('623');
  await level.drag('chuizi', 'crack');
  await level.until('hole');
  if (open !== 'water') await level.tap('guizimen');
  // Leaving out window gives hole, door, floor and water. With the four extras that makes eight
  // coins, as many as in the winning run: tele gets the one that was saved.
  const rest = [...OPENINGS, ...(open === 'water' ? [] : ['water'])].filter((one) => one !== open);
  await pay(level, [...rest, 'cake', 'pyjamas', 'pillow', 'tele']);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('star')]).toEqual(['lost', end === 'scare']);
});

test('a coin opens no wall, a hammer shuts no door, and what is shut takes nothing', async () => {
  const level = await openLevel('623');
  await level.drag('qian', 'crack');
  await level.drag('qian', 'guizimen');
  await level.drag('chuizi', 'door');
  // Nothing is expected to happen, so there is nothing to wait for; the second gives a wrong
  // reaction time to show.
  await level.run({ seconds: 1 });
  expect([level.sees('chuizi'), level.sees('coin0'), level.sees('hole')]).toEqual([true, true, false]);
});
