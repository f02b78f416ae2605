import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

/** Takes what nobody looks at, but for one step. */
const sneak = async (level: Level, slip = -1, way: 'wrong' | 'none' = 'wrong'): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode'), { within: 30 });
    const other = side === 'left' ? 'right' : 'left';
    if (step !== slip) await level.flick('TouchNode', side);
    else if (way === 'wrong') await level.flick('TouchNode', other);
    await level.until(() => !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test('a nobody gets noodles, and company', async () => {
  expect(await sneak(await openLevel('630_18'))).toBe('won');
});

test.each([
  ['a golden robe', 0, 'wrong'],
  ['jade that tinkles', 6, 'wrong'],
  ['a face that everybody knows', 4, 'none'],
] as const)('%s ends in the palace', async (_, step, way) => {
  expect(await sneak(await openLevel('630_18', { player: 'quick' }), step, way)).toBe('lost');
});
