import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** Each trial and who is the false one then. */
const TRIALS: readonly (readonly [begin: (level: Level) => Promise<void>, impostor: 0 | 1])[] = [
  [(level) => level.drag('cooler', 'airconditioner'), 0],
  [(level) => level.drag('ticket', 'left'), 1],
  [(level) => level.drag('tea', 'right'), 0],
  [(level) => level.drag('bill', 'left'), 0],
  [(level) => level.drag('phone', 'right'), 1],
  [(level) => level.drag('brush', 'left'), 0],
  [(level) => level.tap('right/sleeve'), 1],
  [(level) => level.tap('left/hem'), 1],
];
const accuse = async (level: Level, side: number): Promise<void> => {
  await level.until('btns', { within: 12 });
  await level.tap(`btns/${side}`);
};

test.each<Pace>(['quick', 'slow'])('a %s player sends eight false princesses away', async (player) => {
  const level = await openLevel('516_50', { player });
  await level.until(() => !level.at('role').active, { within: 8 });
  for (const [i, [begin, impostor]] of TRIALS.entries()) {
    await level.until('right');
    await begin(level);
    await accuse(level, impostor);
    await level.until(() => level.texts.includes(`${i + 1}/8`), { within: 8 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('one wrong verdict sends the real one home, and the boss pays for tea', async () => {
  const level = await openLevel('516_50');
  for (const [i, [begin, impostor]] of [...TRIALS].reverse().entries()) {
    await level.until('right');
    await begin(level);
    await accuse(level, i === 2 ? 1 - impostor : impostor);
  }
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.sees('prison/2/wrong'), level.sees('prison/3/right')]).toEqual(['lost', true, true]);
});
