/*
 * Plays level 516_33 by drags, taps and waiting, and checks who is left, how it ended and what can
 * still be seen. Each test opens a level of its own through begin, and left reads the ladies by
 * their place among the children of Actors. The expected numbers follow from the clears in
 * clues.ts, so a change there has to be carried over here.
 */
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const begin = async (player: Pace = 'usual'): Promise<Level> => {
  const level = await openLevel('516_33', { player });
  await level.run({ seconds: 3 });
  return level;
};
const REAL = 14;
/**
 * A place in the list counts as the lady's number, so the children have to stand in the order
 * lady0 to lady17. Leaving fades a lady out before she is hidden; either is enough for her to
 * count as gone.
 */
const left = (level: Level): number[] => level.at('Actors').children.flatMap((one, i) => (one.active && one.opacity > 0 ? i : []));

test.each<Pace>(['quick', 'slow'])('a %s player finds the one who can resist nothing', async (player) => {
  const level = await begin(player);
  const steps: readonly (() => Promise<void>)[] = [
    () => level.drag('0', 'Actors'),
    () => level.tap('7'),
    () => level.drag('1', 'Actors'),
    () => level.drag('2', 'Actors'),
    () => level.drag('3', 'bonfire'),
    () => level.drag('4', 'Actors'),
    () => level.drag('9', 'floor'),
    () => level.drag('5', 'Actors'),
    () => level.tap(`lady${REAL}/shoe`),
  ];
  for (const step of steps) {
    await step();
    await level.run({ seconds: 5 });
  }
  await level.until(() => level.result, { within: 20 });
  expect([level.result, left(level)]).toEqual(['won', [REAL]]);
});

test('with only the wand left to be carried, a hand shows what wants a tap', async () => {
  const level = await begin();
  for (const [thing, place] of [
    ['0', 'Actors'],
    ['1', 'Actors'],
    ['2', 'Actors'],
    ['3', 'bonfire'],
    ['4', 'Actors'],
    ['9', 'floor'],
    ['5', 'Actors'],
  ] as const) {
    await level.drag(thing, place);
    await level.run({ seconds: 5 });
  }
  // The controller asks for the hand after 4 s, and 6 leave it room. The hat is looked for before
  // the slippers, so it is the hat that is tapped next.
  await level.until(() => level.root.the(Guide).hand.node.active, { within: 6 });
  await level.tap('7');
  await level.run({ seconds: 6 });
  // The hat clears 16, 17 and 13; 0 and 9 would need the slippers.
  expect(left(level)).toEqual([0, 9, REAL]);
});

test('a tap on a face is none on the slippers behind it', async () => {
  const level = await begin();
  const { x, y } = level.place(`lady${REAL}/body`);
  await level.tap({ x, y: y + 60 });
  await level.run({ seconds: 4 });
  expect(left(level).length).toBe(18);
});

test('there is no book before the hammer, and one more spell loses', async () => {
  const level = await begin();
  expect(level.sees('5')).toBe(false);
  await level.tap('7');
  await level.run({ seconds: 6 });
  expect(left(level)).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 14, 15]);
  await level.drag('8', 'Actors');
  await level.until(() => level.result, { within: 12 });
  expect(level.result).toBe('lost');
});

test.each([
  ['role', 300],
  ['girl', 247],
] as const)('eggs before the face of "%s" are not for the ladies behind', async (who, y) => {
  const level = await begin();
  // The height is measured from the figure itself and turned into a place in the world, so the
  // test holds wherever the figure stands.
  await level.drag('2', level.at(who).toWorld({ x: 0, y }));
  await level.run({ seconds: 6 });
  expect([left(level).length, level.sees('2')]).toEqual([18, true]);
});

test('a wand that is brought to the trapdoor is not waved at the ladies', async () => {
  const level = await begin();
  const { x, y } = level.place('8');
  const hole = level.place('hole');
  await level.drag({ x, y: y - 100 }, { x: hole.x, y: hole.y + 40 });
  await level.run({ seconds: 8 });
  expect([level.result, level.sees('8')]).toEqual([null, true]);
});

test('where nobody sits any more there is nobody to be enchanted', async () => {
  const level = await begin();
  // Read before the hat is tapped, as 16 is among the three who leave because of it.
  const bare = level.place('lady16/body');
  await level.tap('7');
  for (const clue of ['1', '2']) {
    await level.run({ seconds: 6 });
    await level.drag(clue, 'Actors');
  }
  await level.run({ seconds: 6 });
  await level.drag('8', bare);
  await level.run({ seconds: 4 });
  expect([level.result, level.sees('8')]).toEqual([null, true]);
});

test("whoever taps the hat while they still munch needn't come again, and the eggs from before are not forgotten", async () => {
  const level = await begin();
  for (const clue of ['1', '2']) {
    await level.drag(clue, 'Actors');
    await level.run({ seconds: 0.5 });
  }
  await level.tap('7');
  await level.run({ seconds: 15 });
  // Nine of eighteen: 2, 3, 6 for the first clue, 5, 7, 10 for the second, 16, 17, 13 for the hat.
  expect(left(level)).toEqual([0, 1, 4, 8, 9, 11, 12, 14, 15]);
});
