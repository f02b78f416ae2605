/*
 * Plays the level from outside, by taps, drags and waiting, and judges it by its texts, its result
 * and whether a clue counts as found. Each test opens a level of its own and first taps the leaf
 * for the look at the empty landing; the visitors come after that. The helper search then handles
 * one visit up to the two answers, of which the first keeps the door shut and the second opens it.
 */
import { SpotCom } from 'kits/find/entities';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Each row starts with the scene, followed by its clues in the order of tapping. That order is not
 * the numbers': prints_3 comes last, as it lies beyond the round at first.
 */
const CLUES = [
  ['female', 'ear_1', 'lash_2', 'ketchup_4', 'strap_5', 'prints_3'],
  ['male', 'wrench_6', 'badge_7', 'glove_8', 'wool_9'],
  ['old', 'otherEar_10', 'teeth_11', 'rod_12', 'napkin_13'],
] as const;

/** Through the peephole, and around with it until everything has been seen. */
const search = async (level: Level, [scene, ...clues]: readonly string[]): Promise<void> => {
  await level.until('leaf', { within: 30 });
  await level.tap('leaf');
  await level.until(`${scene}/round`, { within: 10 });
  for (const clue of clues) {
    await look(level, clue);
    await level.tap(clue);
  }
  // The answers are offered once the search is over, so a clue missing from the row would let this
  // wait run out.
  await level.until('answers', { within: 30 });
};
const look = async (level: Level, clue: string): Promise<void> => {
  // Distance from 540, the middle across. A clue at 1100 gives -560, beyond 480, so the finger
  // drags from 540 to 140; one at 1000 gives -460 and is left where it is.
  const by = 540 - level.place(clue).x;
  if (Math.abs(by) > 480) await level.drag({ x: 540, y: 1100 }, { x: 540 + Math.sign(by) * 400, y: 1100 });
};

test.each(['usual', 'quick', 'slow'] as const)('a %s player sends the cat away three times', async (player) => {
  const level = await openLevel('306_16', { player });
  await level.until(() => level.texts.includes('谁呀？是送吃的吗？'));
  await level.tap('leaf');
  await level.until('tail');
  for (const visit of CLUES) {
    await search(level, visit);
    await level.tap('answers/0');
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever opens is licked', async () => {
  const level = await openLevel('306_16');
  await level.tap('leaf');
  await search(level, CLUES[0]);
  await level.tap('answers/1');
  await level.until(() => level.texts.includes('原来，外卖是我！'), { within: 20 });
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('an answer that is carried to the visitor is given', async () => {
  const level = await openLevel('306_16');
  await level.tap('leaf');
  await search(level, CLUES[0]);
  await level.drag('answers/0', 'female/round');
  await level.until(() => level.texts.includes('我不在家！'), { within: 10 });
});

test('what is tapped while the visitor still greets is found when she has finished', async () => {
  const level = await openLevel('306_16', { player: 'quick' });
  await level.until(() => level.texts.includes('谁呀？是送吃的吗？'));
  await level.tap('leaf');
  await level.until('tail');
  await level.until('leaf', { within: 30 });
  await level.tap('leaf');
  await level.until('female/round');
  await level.run({ seconds: 0.5 });
  await level.tap(level.place('ear_1'));
  await level.tap(level.place('lash_2'));
  const isFound = () => level.at('ear_1').the(SpotCom).isFind;
  // The greeting still runs, so the tap is held back and must not count yet.
  expect(isFound()).toBe(false);
  await level.until(isFound, { within: 8 });
  // One excuse after the other, and each can be read.
  for (const excuse of ['天冷，我多戴了一副！', '睫毛膏涂歪了！']) {
    await level.until(() => level.texts.includes(excuse), { within: 4 });
    // The excuse must still be there after 0.8 seconds, or the next one has pushed it aside too
    // early.
    await level.run({ seconds: 0.8 });
    expect(level.texts).toContain(excuse);
  }
});

test('whoever has found all but what lies beyond the round is told again how to look there', async () => {
  const level = await openLevel('306_16');
  await level.tap('leaf');
  await level.until('tail');
  await level.until('leaf', { within: 30 });
  await level.tap('leaf');
  const isTold = () => level.texts.includes('拖动猫眼可查看更多范围');
  await level.until(isTold, { within: 20 });
  for (const clue of ['ear_1', 'lash_2', 'ketchup_4', 'strap_5']) await level.tap(clue);
  // The first telling has to vanish before the second is awaited, or the old text would satisfy
  // that wait at once.
  await level.until(() => !isTold());
  await level.until(isTold, { within: 10 });
});
