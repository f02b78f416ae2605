/*
 * Plays level 77_63 through the testing harness with drags, taps and waits, and checks what is
 * then on the screen, in the queue or among the sounds. The helper open lets the first four
 * seconds pass; trick drags one prop and waits until the place it was for is gone. Tricks have to
 * follow one another, as the level lets nothing be picked up while somebody is on the way in.
 */
import { meets } from 'engine';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const trick = async (level: Level, prop: number): Promise<void> => {
  const place = level.at('playerparent').children[0];
  if (!place) throw new Error('Nobody is left');
  await level.drag(`prop_${prop}`, prop === 7 ? 'people' : place);
  // The node was kept before the drag, as children[0] would be the next person by now.
  await level.until(() => !place.isAlive, { within: 20 });
  // The others move up after the place is destroyed, and until they stand no drag counts.
  await level.run({ seconds: 0.8 });
};
const open = async (player: Pace): Promise<Level> => {
  const level = await openLevel('77_63', { player });
  await level.run({ seconds: 4 });
  return level;
};

test.each<Pace>(['usual', 'quick'])('a %s player brings ten old people past a young man', async (player) => {
  const level = await open(player);
  for (const prop of [0, 1, 2, 3, 4, 5, 6]) await trick(level, prop);
  // Prop 7 is inactive until this tap uncovers it.
  await level.tap('clicknode');
  await level.run({ seconds: 1 });
  for (const prop of [7, 8, 9]) await trick(level, prop);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('whoever is not first waits, and he takes nothing but dumplings, which may be found while he speaks', async () => {
  const level = await openLevel('77_63', { player: 'quick' });
  await level.run({ seconds: 1 });
  await level.tap(level.place('clicknode'));
  await level.run({ seconds: 3 });
  expect(level.sees('prop_7')).toBe(true);
  await level.drag('prop_2', 'playerparent/2');
  await level.run({ seconds: 1.5 });
  await level.drag('prop_2', 'people');
  await level.run({ seconds: 1.5 });
  expect([level.at('playerparent').children.length, level.sees('prop_2')]).toEqual([10, true]);
});

test('a man says it in a voice of his own', async () => {
  const level = await open('quick');
  await trick(level, 9);
  await trick(level, 2);
  // Prop 9 goes to person 0, whose clip keeps its plain name; prop 2 then goes to person 1 and
  // gets the suffix.
  expect(level.sounds.filter((clip) => /^77_63_(3|10)(_grandpa)?$/.test(clip))).toEqual(['77_63_10', '77_63_3_grandpa']);
});

test('whoever takes him the whole steamer need not open it first', async () => {
  const level = await open('quick');
  await level.drag('clicknode', 'people');
  await level.until(() => level.at('playerparent').children.length === 9, { within: 20 });
  expect([level.sees('clicknode'), level.sees('prop_7')]).toEqual([false, false]);
});

test('the cat after the fish runs behind nothing', async () => {
  const level = await open('quick');
  // Not awaited, as the cat has to be caught in the middle of its run.
  void level.drag('prop_5', 'playerparent/0');
  await level.until(() => level.sees('cat'), { within: 5 });
  await level.run({ seconds: 0.4 });
  const cat = level.at('cat').seenBox();
  const before = ['prop_0', 'prop_1', 'prop_3'].filter((prop) => {
    const box = level.at(prop).seenBox();
    return cat && box && meets(cat, box);
  });
  expect([!!cat, before]).toEqual([true, []]);
});
