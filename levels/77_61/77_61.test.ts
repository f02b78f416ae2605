/*
 * Plays level 77_61 with scripted fingers. One test pays for the ten places in turn and expects
 * the win; the others start afresh and check which gestures bring money, which do not, and how
 * long a new name stays readable. A place counts as famous once its after node is seen.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const PLACES = Array.from({ length: 10 }, (_, i) => `checknode/${i + 1}`);

test.each<Pace>(['usual', 'quick'])('a %s player makes ten places famous, and 大勇 needs a ticket', async (player) => {
  const level = await openLevel('77_61', { player });
  for (const place of PLACES) {
    const { x, y, width, height } = level.at(`${place}/before`).worldBox();
    // The drop lands at 0.85 of the height, counted from the box's y: a box with y 100 and height
    // 200 is hit at 270.
    await level.drag(level.place('purse'), { x: x + width / 2, y: y + 0.85 * height });
    await level.run({ seconds: 3 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('money comes wherever a finger asks for it, and a tap buys nothing', async () => {
  const level = await openLevel('77_61');
  await level.tap(level.place('checknode/3'));
  await level.run({ seconds: 1 });
  expect(level.sees('checknode/3/before')).toBe(true);
  await level.drag(level.place('father'), 'checknode/3');
  await level.drag(level.place('checknode/4'), 'checknode/3');
  await level.drag(level.place('purse'), 'neighbour');
  await level.drag(level.place('purse'), 'gate');
  await level.run({ seconds: 2 });
  // Comparing the whole list also proves that the pull from place 4 to place 3 paid only where it
  // ended.
  expect(PLACES.filter((place) => level.sees(`${place}/after`))).toEqual(['checknode/3']);
});

test('there is time to look at a place and then to read what it is called now', async () => {
  const level = await openLevel('77_61');
  await level.run({ seconds: 4 });
  await level.drag(level.place('purse'), 'checknode/4');
  // The neighbour's lines last 3 seconds, so after 2.5 the new name should still stand there.
  await level.run({ seconds: 2.5 });
  expect(level.texts.join()).toContain('许愿');
});

test.each<[string, string, (level: Level, place: string) => Promise<void>]>([
  ['pulled to the money gets some', 'checknode/2', (level, place) => level.drag(level.place(place), 'purse')],
  ['held by a finger gets what has come to it', 'checknode/9', (level, place) => level.hold(level.place(place), { seconds: 1 })],
])('a place that is %s', async (_, place, does) => {
  const level = await openLevel('77_61');
  await level.run({ seconds: 4 });
  await does(level, place);
  await level.run({ seconds: 2 });
  expect(PLACES.filter((one) => level.sees(`${one}/after`))).toEqual([place]);
});
