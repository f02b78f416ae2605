import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const exam = async (level: Level): Promise<void> => {
  await level.drag('exam', 'right');
  await level.until('paper/card');
  await level.tap('paper/card');
};
/** Each trial and who only pretends. */
const TRIALS: readonly (readonly [begin: (level: Level) => Promise<void>, awake: 0 | 1])[] = [
  [(level) => level.drag('camera', 'right'), 1],
  [(level) => level.drag('receiver', 'left'), 1],
  [(level) => level.drag('soup', 'left'), 1],
  [(level) => level.drag('blanket', 'right'), 1],
  [(level) => level.drag('book', 'left'), 1],
  [exam, 0],
  [(level) => level.tap('hand/rect'), 0],
  [(level) => level.tap('broadcast'), 0],
];
const accuse = async (level: Level, side: number): Promise<void> => {
  await level.until('btns', { within: 12 });
  await level.tap(`btns/${side}`);
};

test.each<Pace>(['quick', 'slow'])('a %s player finds who is awake eight times', async (player) => {
  const level = await openLevel('516_49', { player });
  await level.until(() => !level.at('role4').active, { within: 8 });
  for (const [i, [begin, awake]] of TRIALS.entries()) {
    await level.until('right');
    await begin(level);
    await accuse(level, awake);
    await level.until(() => level.texts.includes(`${i + 1}/8`), { within: 8 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('whoever wakes a bear finds the honey gone', async () => {
  const level = await openLevel('516_49');
  for (const [i, [begin, awake]] of [...TRIALS].reverse().entries()) {
    await level.until('right');
    await begin(level);
    await accuse(level, i === 2 ? 1 - awake : awake);
  }
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.sees('prison/2/wrong'), level.sees('prison/3/right')]).toEqual(['lost', true, true]);
});
