/*
 * Plays level 306_20 through its public surface: it taps nodes by name or by place, lets time run,
 * and reads the counter, the positions and the result. The tests open a level of their own each
 * time, so no state passes between them. Many waits are needed because finds, flights to the row
 * and changes of dress take time.
 */
import { Figure } from 'art/components';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const tapAll = async (level: Level, names: readonly string[]): Promise<void> => {
  for (const name of names) await level.tap(name);
};

test.each(['quick', 'usual', 'slow'] as const)('a %s viewer finds all ten animals', async (player) => {
  const level = await openLevel('306_20', { player });
  await tapAll(level, ['bear_1', 'dress_2', 'tie_3', 'bag_4', 'quiff_5']);
  await level.run({ seconds: 1 });
  // btn_1 works once tie_3 and quiff_5 are gone, btn_2 once bag_4 and collar_6 are. The next looks
  // hold the remaining animals, so this order cannot be shuffled freely.
  await tapAll(level, ['btn_1', 'collar_6']);
  await tapAll(level, ['bow_7', 'btn_2', 'slippers_9', 'hat_8']);
  expect(level.result).toBeNull();
  await level.tap('pattern_10');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever is the sixth takes the sixth place', async () => {
  const level = await openLevel('306_20', { player: 'quick' });
  await tapAll(level, ['bear_1', 'dress_2', 'tie_3', 'bag_4']);
  await level.run({ seconds: 1.5 });
  await level.tap('quiff_5');
  await level.run({ seconds: 3 });
  await level.tap('btn_1');
  await level.run({ seconds: 0.5 });
  await level.tap('bow_7');
  await level.run({ seconds: 2.5 });
  // bow_7 has the number 7 but is the sixth to be found, so its icon must stand at the sixth
  // place.
  expect([level.texts.includes('6/10'), Math.round(level.place('icon_7').x)]).toEqual([true, 142]);
});

test('whoever is tapped while the fifth one flies and the row turns is found only then', async () => {
  const level = await openLevel('306_20', { player: 'quick' });
  await tapAll(level, ['bear_1', 'dress_2', 'tie_3', 'bag_4']);
  await level.run({ seconds: 1.5 });
  const collar = level.place('collar_6');
  await level.tap('quiff_5');
  await level.tap(collar);
  await level.run({ seconds: 0.8 });
  expect(level.texts).toContain('5/10');
  await level.until(() => level.texts.includes('6/10'));
});

test('the row can be pulled along, and turns back for whoever is found next', async () => {
  const level = await openLevel('306_20');
  const home = level.place('icon_1').x;
  const { x, y } = level.place('icon_4');
  // A pull of 300 to the left is more than PULL, so the row turns by one page and icon_6 comes to
  // stand where icon_1 was. Finding the first animal then turns it back.
  await level.drag({ x, y }, { x: x - 300, y });
  await level.run({ seconds: 1 });
  expect(level.place('icon_6').x).toBeCloseTo(home, 0);
  await level.tap('bear_1');
  await level.run({ seconds: 3 });
  expect(level.place('icon_1').x).toBeCloseTo(home, 0);
});

test.each([0, 55])('whoever taps his face, %i above the chin, takes neither his tie nor his hair', async (above) => {
  const level = await openLevel('306_20');
  await level.tap('bear_1');
  await level.run({ seconds: 3 });
  const model = level.at('tailcoat');
  const { x, y } = model.the(Figure).placeOf('face');
  await level.tap(model.toWorld({ x, y: y + above }));
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('1/10');
});
