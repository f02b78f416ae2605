import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

type Joins = readonly [what: string, onto: string];
const CLOCK_IN: Joins = ['item2/icon', 'item1/icon'];
const HEART_AROUND: Joins = ['item1/icon', 'item2/icon'];

/** Takes what is fresh, but for some steps; the last one wants its clock first. */
const dress = async (level: Level, { wrong = [], joins = CLOCK_IN }: { wrong?: readonly number[]; joins?: Joins | null } = {}): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    await level.until(() => level.sees('dropNode'), { within: 20 });
    if (joins && step === steps.length - 1) await level.drag(...joins);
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
  expect(await dress(await openLevel('651_10'), { joins: HEART_AROUND })).toBe('won');
});

test.each([
  ['a coffin on each foot is remembered', { wrong: [5] }],
  ['all that is musty makes no living person', { wrong: steps.map((_, i) => i) }],
  ['an empty heart does not beat', { joins: null }],
  ['a clock in the heart is no use to somebody who goes the other way', { wrong: [6] }],
])('%s', async (_, slips) => {
  expect(await dress(await openLevel('651_10', { player: 'quick' }), slips)).toBe('lost');
});
