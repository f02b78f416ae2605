/*
 * Plays the level from outside, with drags, taps and waits, and checks what the screen and the
 * result show. Most tests first hang lantern 1 in tree 0, so that somebody is there to react, and
 * then try one way of hanging or mistaking lantern 2, 3 or 4.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { Lantern } from './Lantern';

/** As the clues say, tree by tree. */
const TREES = [
  [1, 2, 3, 4],
  [0, 1, 2, 3, 4],
  [5, 6, 0, 3, 1, 2],
];
/**
 * With a different place it makes a wrong drop on purpose; without one the lantern goes to its own
 * place.
 */
const hang = async (level: Level, tree: number, id: number, place = id) => {
  await level.until(`dragIcons/icon_${id}`, { within: 20 });
  await level.drag(`dragIcons/icon_${id}`, `content/${tree}/icon_${place}/none`);
  // Longer than the 0.9 seconds a refused lantern needs to get back to the tray, so the next step
  // finds it there.
  await level.run({ seconds: 1 });
};
/**
 * The end is exclusive: from 0 to 1 hangs tree 0 only.
 */
const hangTrees = async (level: Level, from: number, to = TREES.length) => {
  for (let tree = from; tree < to; tree++) for (const id of TREES[tree] ?? []) await hang(level, tree, id);
};

test('three families are hung as the clues say, and the smallest uncle has to pay', async () => {
  const level = await openLevel('327_51', { player: 'slow' });
  await hang(level, 0, 1);
  await hang(level, 0, 4, 2);
  expect(level.sees('content/0/icon_2/none')).toBe(true);
  for (const id of [2, 3, 4]) await hang(level, 0, id);
  await hangTrees(level, 1);
  await level.until(() => level.result, { within: 60 });
  expect(level.result).toBe('won');
});

// The first two rows end on something that refuses the lantern, which is then brought from the
// tray to its free place beside it. The third runs backwards, from the place to the tray.
test.each([
  ['a lantern to a relative', 'dragIcons/icon_2', 'content/0/icon_1/lit/lantern', 2],
  ['a child to the heart of its parents', 'dragIcons/icon_3', 'content/0/line_1', 3],
  ['a place to its lantern', 'content/0/icon_2/none', 'dragIcons/icon_2', 2],
])('whoever drags %s hangs it up', async (_, from, to, id) => {
  const level = await openLevel('327_51', { player: 'slow' });
  await hang(level, 0, 1);
  await level.until('dragIcons/icon_2', { within: 20 });
  await level.run({ seconds: 2 });
  await level.drag(from, to);
  await level.until(() => !level.sees(`content/0/icon_${id}/none`), { within: 5 });
});

// The puzzled look lasts only 0.9 seconds, so the test watches for it instead of looking once
// after a fixed wait.
test('whoever is offered somebody else as a relative is puzzled', async () => {
  const level = await openLevel('327_51', { player: 'slow' });
  await hang(level, 0, 1);
  await level.until('dragIcons/icon_4', { within: 20 });
  await level.run({ seconds: 2 });
  const father = level.at('content/0/icon_1/lit/lantern').the(Lantern);
  await level.drag('dragIcons/icon_4', 'content/0/icon_1/lit/lantern');
  await level.until(() => father.mood === 'puzzled', { within: 1 });
});

test('a tap on a lantern and one on its place hang it up, and one on a wrong place puzzles its relatives', async () => {
  const level = await openLevel('327_51', { player: 'slow' });
  await hang(level, 0, 1);
  await level.until('dragIcons/icon_2', { within: 20 });
  await level.run({ seconds: 2 });
  await level.tap('dragIcons/icon_2');
  await level.run({ seconds: 0.5 });
  // The wrong place does not undo the choice of lantern 2, so the tap on place 2 below needs no
  // second tap on the lantern.
  await level.tap('content/0/icon_3/none');
  await level.until(() => level.at('content/0/icon_1/lit/lantern').the(Lantern).mood === 'puzzled', { within: 1 });
  await level.tap('content/0/icon_2/none');
  await level.until(() => !level.sees('content/0/icon_2/none'), { within: 5 });
});

// Progress outlives the closed level as a count of finished trees: 1 after the first visit. A
// count that has reached the number of trees starts again at 0.
test('whoever comes back goes on at the same tree, and after a win at the first', async () => {
  const first = await openLevel('327_51', { player: 'quick' });
  await hangTrees(first, 0, 1);
  await first.until('content/1');
  await first.close();
  const second = await openLevel('327_51', { player: 'quick' });
  await hangTrees(second, 1);
  await second.until(() => second.result, { within: 60 });
  await second.close();
  const third = await openLevel('327_51');
  await third.until('content/0');
});
