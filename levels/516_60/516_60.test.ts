import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

type Lane = 'left' | 'right' | null;
const wrong = (step: number): Lane => (SIDES[step] === 'left' ? 'right' : 'left');

/** Goes for what is good, but for some steps. */
const ride = async (level: Level, others: Readonly<Record<number, Lane>> = {}): Promise<unknown> => {
  for (const [step, side] of SIDES.entries()) {
    const way = step in others ? others[step] : side;
    await level.until(() => level.sees('dropNode') || level.result, { within: 20 });
    if (level.result) break;
    if (way) await level.flick('TouchNode', way);
    await level.until(() => !level.sees('dropNode'), { within: 20 });
  }
  await level.until(() => level.result, { within: 30 });
  return level.result;
};

test('whoever gives her the best sees her shoot down the mountain, and him as well', async () => {
  expect(await ride(await openLevel('516_60'))).toBe('won');
});

test.each<[what: string, others: Readonly<Record<number, Lane>>, result: string]>([
  ['one mistake is forgiven', { 5: wrong(5) }, 'won'],
  ['he comes by himself if she waits in the middle', { 7: null }, 'won'],
  ['two are too many', { 0: wrong(0), 6: wrong(6) }, 'lost'],
  ['a large rice bowl slips over her eyes', { 2: wrong(2) }, 'lost'],
  ['the old basin has no bottom any more', { 4: wrong(4) }, 'lost'],
  ['without him it is no fun', { 7: wrong(7) }, 'lost'],
])('%s', async (_, others, result) => {
  expect(await ride(await openLevel('516_60', { player: 'quick' }), others)).toBe(result);
});
