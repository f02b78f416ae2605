/*
 * Plays level 651_6 from outside, with drags and taps, and checks what is seen and how it ends.
 * `appraise` takes the level through a range of steps, so that a test can get to the moment it is
 * about. The rest tries the hammer and the taps on guests at the times when they mean something
 * different.
 */
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * This list and the next are read by step: step 0 drags the glass to the left, step 1 the dryer to
 * the right. Both must keep to the order of `STEPS`.
 */
const TOOLS = ['glass', 'dryer', 'brush', 'glass', 'spoon', 'glass', 'brush', 'hammer'];
const FAKES = [0, 1, 0, 0, 1, 0, 1, 0];
const SIDES = ['left', 'right'];

/**
 * `to` is not played itself, so 0 to 7 stops before the last step. With `isWrong` the swindle is
 * still revealed, but the other guest is accused.
 */
const appraise = async (level: Level, from: number, to: number, isWrong = false): Promise<void> => {
  for (let i = from; i < to; i++) {
    const fake = FAKES[i] ?? 0;
    // The buttons are awaited anew in each step, as the guests have to leave and enter in between.
    await level.until('btns');
    await level.drag(TOOLS[i] ?? '', SIDES[fake] ?? '');
    await level.run({ seconds: 1 });
    await level.tap(`btns/${isWrong ? 1 - fake : fake}`);
  }
};

test.each<Pace>(['usual', 'slow'])('a %s player finds eight swindlers, and nobody has seen the cake', async (player) => {
  const level = await openLevel('651_6', { player });
  await appraise(level, 0, 8);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever accuses an honest guest may go on, and has lost in the end', async () => {
  const level = await openLevel('651_6');
  await appraise(level, 0, 1, true);
  await appraise(level, 1, 7);
  // A wrong verdict is only remembered at first; the level is lost after the eighth step.
  expect(level.result).toBe(null);
  await appraise(level, 7, 8);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test.each(['role1Node', 'left'])('a tap on %s accuses the guest as soon as his swindle has been seen, and not before', async (place) => {
  const level = await openLevel('651_6');
  await level.until('btns');
  await level.tap(place);
  await level.run({ seconds: 1 });
  // The first tap only makes the buttons beat. Once the glass has revealed the swindle, the same
  // tap counts as pressing button 0.
  expect(level.sees('btns')).toBe(true);
  await level.drag('glass', 'left');
  await level.run({ seconds: 1 });
  await level.tap(place);
  await level.run({ seconds: 1 });
  expect(level.sees('btns')).toBe(false);
});

test('a hammer is the end of any gift but the last', async () => {
  const level = await openLevel('651_6');
  await level.until('btns');
  await level.drag('brush', 'left');
  await level.run({ seconds: 1 });
  // Step 0 wants the glass, so a hammer smashes even the fake.
  await level.drag('hammer', 'left');
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('whoever pulls a gift to the hammer has it brought only in the last step', async () => {
  const level = await openLevel('651_6');
  const pull = async (): Promise<void> => {
    const finger = await level.touch(level.place('left'));
    await finger.moveTo(level.place('hammer'));
    await finger.lift();
    await level.run({ seconds: 3 });
  };
  await level.until('btns');
  await pull();
  expect([level.sees('btns'), level.sees('left/shards')]).toEqual([true, false]);
  await appraise(level, 0, 7);
  await level.until('btns');
  await pull();
  // The last fake is on the left, and here the hammer reveals it instead of breaking it.
  expect(level.sees('left/7/is')).toBe(true);
});

test('a hammer for the swindle of somebody who still speaks spares the next gift', async () => {
  const level = await openLevel('651_6');
  await appraise(level, 0, 1);
  // The guest is still giving his excuse; the hammer must be forgotten before the next gifts
  // arrive.
  const finger = await level.touch(level.place('hammer'));
  await finger.moveTo(level.place('left'));
  await finger.lift();
  await level.run({ seconds: 8 });
  expect([level.result, level.sees('btns')]).toEqual([null, true]);
});

test.each([
  ['past the honest pig to the other one', ['right', 'left'], null],
  ['to the honest pig', ['right'], 'lost'],
] as const)('in the last step the hammer may go %s', async (_, way, result) => {
  const level = await openLevel('651_6');
  await appraise(level, 0, 7);
  await level.until('btns');
  const finger = await level.touch(level.place('hammer'));
  // The finger stays down between gifts: the honest one on the right is only hit if the hammer is
  // let go there.
  for (const gift of way) await finger.moveTo(level.place(gift));
  await finger.lift();
  await level.run({ seconds: 8 });
  expect(level.result).toBe(result);
});
