/*
 * Plays level 516_21 from outside with drags, taps and the passing of time, then checks the texts,
 * movements and results that follow. Each test opens a level of its own, so their order doesn't
 * matter.
 */
import { findNode } from 'kits/story/findNode';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const read = (level: Level, words: string) => level.until(() => level.texts.includes(words));
/**
 * Some things carry a `rect` child that marks where to aim; for the others their own position has
 * to do.
 */
const place = (level: Level, thing: number) => (findNode(level.root, `${thing}`).child('rect') ?? findNode(level.root, `${thing}`)).toWorld();

test.each<Pace>(['quick', 'slow'])('a %s player mends everything, once the aerial is out of the window', async (player) => {
  const level = await openLevel('516_21', { player });
  // Places 7 and 3 come too early here, with the aerial still indoors, and get their notes in the
  // second loop.
  for (const thing of [7, 3, 1]) await level.drag('target', place(level, thing));
  await read(level, '坐下去，终于不弹起来了！');
  // A drop far from anything must not keep him from being dragged to the window afterwards.
  await level.drag('nan', { x: 900, y: 900 });
  await level.drag('nan', 'window');
  for (const thing of [2, 3, 4, 5, 6, 7, 8, 9]) await level.drag('target', place(level, thing));
  await level.run({ seconds: 5 });
  // Nine places are done by now, and waiting longer must not win: the tenth is still needed.
  expect(level.result).toBeNull();
  await level.drag('target', place(level, 10));
  await read(level, '画面清楚吧？全靠我举着！');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('only the clock can lose it', async () => {
  const level = await openLevel('516_21');
  await level.until(() => level.result, { within: 190 });
  expect(level.result).toBe('lost');
});

test('whoever wants better reception may take him by his wire hangers', async () => {
  const level = await openLevel('516_21');
  await level.run({ seconds: 4 });
  // The point is in his own coordinates, well away from his origin, so this grabs him by an outer
  // part.
  await level.drag(level.at('nan').toWorld({ x: 150, y: 290 }), 'window');
  await level.until('outside');
});

test.each(['7', 'allBars', 'reception'])('whoever taps %s, where no money helps as yet, sees who has to go first', async (what) => {
  const level = await openLevel('516_21');
  await level.run({ seconds: 4 });
  // Height of the father and of one note, to tell which of the two hops as a hint.
  const heights = () => ['nan', 'target/note9'].map((one) => level.at(one).toWorld().y);
  const [father = 0, note = 0] = heights();
  await level.tap(what === '7' ? place(level, 7) : what);
  // He has to rise by more than 20 within the time given, while the note stays where it was.
  await level.until(() => (heights()[0] ?? 0) > father + 20, { within: 1 });
  expect(heights()[1]).toBeCloseTo(note);
});

test.each([
  ['target', 7],
  ['target', 3],
  ['nan', 6],
])('whoever brings %s to place %i in vain sees where reception is better', async (what, thing) => {
  const level = await openLevel('516_21');
  await level.run({ seconds: 4 });
  await level.drag(what, place(level, thing));
  const bars = level.at('allBars');
  // The bars are stretched just for a moment, so the test waits to catch them wider than tall.
  await level.until(() => bars.scaleX > bars.scaleY + 0.1, { within: 2 });
});

test('a note let go on the bars before the window is for the window', async () => {
  const level = await openLevel('516_21');
  await level.run({ seconds: 4 });
  await level.drag('target', level.at('allBars').toWorld({ x: 0, y: 50 }));
  await read(level, '下雨天看电视，不用打伞了！');
});
