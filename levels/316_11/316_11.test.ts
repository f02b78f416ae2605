/*
 * Drags leaves onto the places of a poor home and reads the counter to see which of them have
 * paid.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

test('ten leaves make a palace of a bed sheet', async () => {
  const level = await openLevel('316_11', { player: 'usual' });
  for (const place of ['cat_4', 'dishes_6', 'table_5', 'husband', 'wife', 'door_2', 'cabinet_3', 'coins_8', 'floor_7', 'wall_1']) {
    await level.drag('money', place);
    await level.run({ seconds: 1 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

// The count of 1 after two drags shows that the parents' leaf bought nothing. The second leaf on
// cat_4 finds it filled and goes to floor_7.
test('a leaf on the listeners comes back, and one on what is new already buys the floor below it', async () => {
  const level = await openLevel('316_11');
  await level.drag('money', 'parents');
  await level.drag('money', 'cat_4');
  await level.run({ seconds: 2 });
  expect(level.texts).toContain('(1/10)');
  await level.drag('money', 'cat_4');
  await level.run({ seconds: 2 });
  expect(level.texts).toContain('(2/10)');
  expect(level.sees('floor_7/after')).toBe(true);
});

// Both start outside the heap: one in the crown, one in the air.
test.each(['tree/crown', 'leaf1'])('a leaf from %s pays as well', async (leaf) => {
  const level = await openLevel('316_11');
  // By then some sail down.
  await level.run({ seconds: 2.5 });
  await level.drag(leaf, 'cat_4');
  await level.run({ seconds: 2 });
  expect(level.texts).toContain('(1/10)');
});

test('what a leaf can still buy stirs now and then', async () => {
  const level = await openLevel('316_11');
  const sheet = level.at('wall_1/before');
  const { x } = sheet.worldBox();
  // Nothing is dragged here, so the edge of the sheet moves by its own stirring.
  await level.until(() => sheet.worldBox().x !== x, { within: 10 });
});
