import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** Each trial and who is the fox then. */
const TRIALS: readonly (readonly [begin: (level: Level) => Promise<void>, fox: 0 | 1])[] = [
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
const accuse = async (level: Level, side: number): Promise<void> => {
  await level.until('btns', { within: 8 });
  await level.tap(`btns/${side}`);
};

test.each<Pace>(['quick', 'slow'])('a %s player finds the fox nine times', async (player) => {
  const level = await openLevel('516_48', { player });
  for (const [i, [begin, fox]] of TRIALS.entries()) {
    await level.until('right');
    await begin(level);
    await accuse(level, fox);
    await level.until(() => level.texts.includes(`${i + 1}/9`), { within: 8 });
  }
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});

test('one wrong verdict sends the real father away, and the family finds out at the end', async () => {
  const level = await openLevel('516_48');
  for (const [i, [begin, fox]] of [...TRIALS].reverse().entries()) {
    await begin(level);
    await accuse(level, i === 3 ? 1 - fox : fox);
  }
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.texts.includes('9/9'), level.sees('prison/3/right'), level.sees('prison/4/right')]).toEqual([
    'lost',
    true,
    false,
    true,
  ]);
});
