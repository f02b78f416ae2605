/*
 * Plays the level with drags and flicks and checks whether it ends as won or lost. The helper
 * dress goes through the steps in order, and most tests only tell it what differs: how heart and
 * clock come together, or which steps are swiped the wrong way. The last test swipes for itself,
 * because it needs a flick at the heart before the clock is in it.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { steps } from './steps';

type Joins = (level: Level) => Promise<unknown>;
const clockIn: Joins = (level) => level.drag('item2/icon', 'item1/icon');
const heartAround: Joins = (level) => level.drag('item1/icon', 'item2/icon');
const clockFlicked: Joins = (level) => level.flick('item2/icon', 'left');
const heartFlicked: Joins = (level) => level.flick('item1/icon', 'right');
const clockInAndWait: Joins = async (level) => {
  // Six is still less than the 8 that the controller gives the joined heart when he stands on the
  // other side.
  await clockIn(level);
  await level.run({ seconds: 6 });
};

/** Takes what is fresh, but for some steps; the last one wants its clock first. */
const dress = async (level: Level, { wrong = [], joins = clockIn }: { wrong?: readonly number[]; joins?: Joins | null } = {}): Promise<unknown> => {
  for (const [step, { side }] of steps.entries()) {
    // Waiting for the board to come and then to go keeps two flicks from landing on the same one.
    await level.until(() => level.sees('dropNode'), { within: 20 });
    // With null nothing is joined, and the last flick goes to an empty heart.
    if (joins && step === steps.length - 1) await joins(level);
    // Steps count from 0, so wrong: [5] turns the sixth swipe round.
    await level.flick('TouchNode', wrong.includes(step) ? (side === 'left' ? 'right' : 'left') : side);
    await level.until(() => !level.sees('dropNode'), { within: 20 });
  }
  await level.until(() => level.result, { within: 40 });
  return level.result;
};

test('a living person with a heart that ticks is welcome, and so is what he really is', async () => {
  expect(await dress(await openLevel('651_10'))).toBe('won');
});

test.each([
  ['put around the clock', heartAround],
  ['given a clock that is only flicked at it', clockFlicked],
  ['flicked at the clock', heartFlicked],
  ['fetched a while after the clock is in it', clockInAndWait],
])('the heart may be %s, too', async (_, joins) => {
  expect(await dress(await openLevel('651_10'), { joins })).toBe('won');
});

test.each([
  ['a coffin on each foot is remembered', { wrong: [5] }],
  ['all that is musty makes no living person', { wrong: steps.map((_, i) => i) }],
  ['an empty heart does not beat', { joins: null }],
  ['a clock in the heart is no use to somebody who goes the other way', { wrong: [6] }],
])('%s', async (_, slips) => {
  expect(await dress(await openLevel('651_10', { player: 'quick' }), slips)).toBe('lost');
});

test('whoever only swipes at the empty heart is shown what it lacks, in time to bring it', async () => {
  const level = await openLevel('651_10');
  // The last step is left out here; it is played below with the flick first and the clock after
  // it.
  for (const { side } of steps.slice(0, -1)) {
    await level.until(() => level.sees('dropNode'), { within: 20 });
    await level.flick('TouchNode', side);
    await level.until(() => !level.sees('dropNode'), { within: 20 });
  }
  await level.until(() => level.sees('dropNode'), { within: 20 });
  await level.flick('TouchNode', 'left');
  // The controller asks for the hand after 5 on this board, so 7 leaves some room.
  await level.until('guidehand', { within: 7 });
  await clockIn(level);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});
