import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

/** Takes what is heavy, up to a step in which she does something else. */
const sink = async (level: Level, slip = SIDES.length, way: 'wrong' | 'none' = 'wrong'): Promise<unknown> => {
  for (const [step, side] of SIDES.entries()) {
    await level.until(() => level.sees('dropNode') || level.result, { within: 30 });
    if (level.result) break;
    const other = side === 'left' ? 'right' : 'left';
    if (step !== slip) await level.flick('TouchNode', side);
    else if (way === 'wrong') await level.flick('TouchNode', other);
    await level.until(() => !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 30 });
  return level.result;
};

test('whoever holds on to all that is heavy stays down until he is gone', async () => {
  expect(await sink(await openLevel('516_68'))).toBe('won');
});

test.each([
  ['an empty hand', 0, 'none'],
  ['baking powder', 1, 'wrong'],
  ['hot pepper at the very end', 8, 'wrong'],
] as const)('%s makes a dumpling float, and floating ones are eaten', async (_, step, way) => {
  expect(await sink(await openLevel('516_68', { player: 'quick' }), step, way)).toBe('lost');
});
