import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

/** Takes what is fresh, but for some steps; the last one wants its clock first. */
const dress = async (level: Level, { wrong = [], clock = true }: { wrong?: readonly number[]; clock?: boolean | 'around' } = {}): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode'), { within: 20 });
    const both = ['item2/icon', 'item1/icon'] as const;
    if (clock && step === steps.length - 1) await level.drag(both[clock === 'around' ? 1 : 0], both[clock === 'around' ? 0 : 1]);
    await level.flick('TouchNode', wrong.includes(step) ? (side === 'left' ? 'right' : 'left') : side);
    await level.until(() => !level.sees('dropNode'), { within: 20 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test('a living person with a heart that ticks is welcome, and so is what he really is', async () => {
  expect(await dress(await openLevel('651_10'))).toBe('won');
});

test('the heart may be put around the clock, too', async () => {
  expect(await dress(await openLevel('651_10'), { clock: 'around' })).toBe('won');
});

test.each([
  ['a coffin on each foot is remembered', { wrong: [5] }],
  ['all that is musty makes no living person', { wrong: steps.map((_, i) => i) }],
  ['an empty heart does not beat', { clock: false }],
  ['a clock in the heart is no use to somebody who goes the other way', { wrong: [6] }],
])('%s', async (_, slips) => {
  expect(await dress(await openLevel('651_10', { player: 'quick' }), slips)).toBe('lost');
});
