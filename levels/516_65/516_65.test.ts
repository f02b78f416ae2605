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

test('whoever stays down until Friday is over finds out who else has', async () => {
  expect(await sink(await openLevel('516_65'))).toBe('won');
});

test.each([
  ['one bubble', 0, 'none'],
  ['a ball that is all air', 4, 'wrong'],
  ['a boss on the phone', 7, 'wrong'],
] as const)('%s, and she works on Saturday', async (_, step, way) => {
  expect(await sink(await openLevel('516_65', { player: 'quick' }), step, way)).toBe('lost');
});
