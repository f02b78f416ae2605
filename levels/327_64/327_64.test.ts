/*
 * Plays the level through the test driver, to a win after some stray moves and to a loss by the
 * clock. In between it checks where a drop counts: a drawer pulled to its tile, a tile let go a
 * little above or below a drawer, and one let go beside the abacus.
 */
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

const ALL = Array.from({ length: 15 }, (_, i) => i + 1);

test('fifteen pictures go back into their drawers, and the boy takes them all at once', async () => {
  const level = await openLevel('327_64');
  await level.run({ seconds: 2 });
  await level.tap('idiom1');
  await level.drag('tile4/sprite', 'idiom10');
  await level.drag('tile1/sprite', 'teacher');
  for (const i of ALL) await level.drag(`tile${i}/sprite`, `idiom${i}`);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('an empty drawer that is pulled to its picture has it, whoever stands behind the cabinet', async () => {
  const level = await openLevel('327_64');
  await level.run({ seconds: 2 });
  for (const i of [1, 3, 4]) {
    // The other way round: the empty drawer is dragged, and the tile is what it is dropped on.
    await level.drag(level.at(`idiom${i}/sprite`).toWorld(), `tile${i}/sprite`);
    await level.run({ seconds: 1 });
    expect(level.sees(`idiom${i}/sprite`)).toBe(true);
  }
});

test.each([
  ['on the ledge above a drawer', 90],
  ['just below its words', -107],
])('what is let go %s is for that drawer, whoever stands behind it', async (_, up) => {
  const level = await openLevel('327_64');
  await level.run({ seconds: 2 });
  // Drawers 1 to 5 are the top row of the cabinet, the one nearest to the people behind it.
  for (const i of [1, 2, 3, 4, 5]) {
    const { x, y } = level.at(`idiom${i}`).toWorld();
    // World y grows upwards, so 90 is above the drawer's middle and -107 below it.
    await level.drag(`tile${i}/sprite`, { x, y: y + up });
    await level.run({ seconds: 1 });
    expect(level.sees(`idiom${i}/sprite`)).toBe(true);
  }
});

test('what is let go on a chest is for whoever has it', async () => {
  const level = await openLevel('327_64');
  await level.run({ seconds: 2 });
  const { x, y } = level.at('abacus').toWorld();
  await level.drag('tile6/sprite', { x: x + 96, y: y + 40 });
  // The price tag pops in only when the goods are weighed, so seeing it proves who took the drop.
  await level.until(() => level.sees('price'), { within: 3 });
});

test('nothing is won in wrong drawers, and the clock runs out', async () => {
  const level = await openLevel('327_64');
  await level.drag('tile1/sprite', 'idiom1');
  // Drawer 1 has its own picture by now, so these fourteen find it taken; tile 8 then tries one
  // that is still empty.
  for (const i of ALL.slice(1)) await level.drag(`tile${i}/sprite`, 'idiom1');
  await level.drag('tile8/sprite', 'idiom9');
  await level.until(() => level.result, { within: 320 });
  expect(level.result).toBe('lost');
});
