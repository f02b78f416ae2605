import { openLevel, type Pace, playTrials, type Trial } from 'testing';
import { expect, test } from 'vitest';

/** Each trial and who is the fox then. */
const TRIALS: readonly Trial[] = [
  [(level) => level.drag('torch', 'right'), 1],
  [(level) => level.drag('drumstick', 'left'), 1],
  [(level) => level.drag('exam', 'left'), 1],
  [(level) => level.drag('radio', 'right'), 1],
  [(level) => level.drag('map', 'right'), 0],
  [(level) => level.tap('stool/phone'), 0],
  [(level) => level.tap('left/trousers'), 1],
  [(level) => level.tap('right/cap'), 0],
  [(level) => level.tap('left/elbow'), 1],
];

test.each<Pace>(['quick', 'slow'])('a %s player finds the fox nine times', async (player) => {
  // When all else has been tried, a tap anywhere on one of them asks for his hands.
  const trials = TRIALS.with(-1, [(level) => level.tap('left'), 1]);
  expect(await playTrials(await openLevel('516_48', { player }), trials)).toBe('won');
});

test.each([3, 8])('one wrong verdict, after %i others, sends the real father away, and the family finds out at the end', async (mistake) => {
  const level = await openLevel('516_48');
  const result = await playTrials(level, [...TRIALS].reverse(), { mistake });
  const tails = Array.from({ length: 9 }, (_, i) => level.sees(`prison/${i}/right`));
  expect([result, level.texts.includes('9/9'), tails.indexOf(false), tails.lastIndexOf(false)]).toEqual(['lost', true, mistake, mistake]);
  // Only the fox who goes along, and the father who is still in the wood.
  expect([level.sees('left'), level.sees('right'), level.sees('forgotten')]).toEqual([false, false, true]);
});

test('whoever leads a father to the phone has it ring', async () => {
  const level = await openLevel('516_48');
  await level.run({ seconds: 4 });
  await level.drag('left', 'stool/phone');
  await level.until('btns');
  expect(level.sees('stool/ringing')).toBe(true);
});
