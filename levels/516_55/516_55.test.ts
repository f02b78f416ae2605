import { Figure } from 'art/components';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

/** Takes what a boss would take, but for one step. */
const roll = async (level: Level, { mistake = -1 } = {}): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode') && level.at('dropNode').scale < 0.95, { within: 30 });
    const isLeft = (side === 'left') !== (step === mistake);
    await level.flick('TouchNode', isLeft ? 'left' : 'right');
    await level.until(() => !level.sees('dropNode'), { within: 30 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test('with suit, rays and moustache she is asked for a rise herself', async () => {
  expect(await roll(await openLevel('516_55'))).toBe('won');
});

test('in curlers she gets more work', async () => {
  const level = await openLevel('516_55', { player: 'quick' });
  expect(await roll(level, { mistake: 5 })).toBe('lost');
  expect(level.at('1/role/chair/seat/hero').the(Figure).look.extras).toContain('curlers');
});
