/*
 * Plays the whole level through simulated taps, drags and swipes and checks how it ends. Most
 * tests first let sortLuggage bring the pair to the last board, with or without a mistake, and
 * then try one way of handling the kettle (item1) and the empty pool (item2). Winning takes both:
 * every board right, and hot water in the pool. On the last board the pair's side has to be
 * 'right'.
 */
import { Label } from 'engine';
import { Pair } from 'kits/swap/Pair';
import { type Level, type Options, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * In the order in which the boards come, as sortLuggage waits for one after the other. The last
 * one is the empty pool.
 */
const HIS = ['草帽', '花衬衫', '冰西瓜', '人字拖', '冲浪板', '游泳圈', '小螃蟹', '空池子'];

/** Sees to it that he stands below what is for the beach, but for one mistake. */
const sortLuggage = async (level: Level, mistake?: string | 'all'): Promise<void> => {
  const name = (side: 1 | 2): string => level.at(`dropNode/item${side}/lbl`).the(Label).text;
  await level.until('guidehand');
  await level.tap('TouchNode');
  for (const his of HIS) {
    await level.until(() => name(1) === his || name(2) === his, { within: 30 });
    const isHeLeft = level.at('rolesNode/role').x < level.at('rolesNode/role1').x;
    // The left half says whether he stands below his own thing, the right half whether he should
    // stand wrong here. A swipe is needed when they agree: he is wrong and should be right, or the
    // reverse.
    if ((isHeLeft === (name(1) === his)) === (mistake === 'all' || his === mistake)) await level.flick('TouchNode', 'right');
  }
};
const end = async (level: Level): Promise<unknown> => {
  await level.until(() => level.result, { within: 60 });
  return level.result;
};

test.each(['quick', 'slow'] satisfies Options['player'][])('a %s player sorts the luggage and warms the pool', async (player) => {
  const level = await openLevel('110_5', { player });
  await sortLuggage(level);
  await level.drag('dropNode/item1/icon', 'dropNode/item2');
  expect(await end(level)).toBe('won');
});

// Each drop on her swaps the pair once: the pool brings 'left', the kettle 'right' again, without
// which the last drag couldn't win.
test('the pool may come to the kettle, and both can be handed down like all luggage', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level);
  for (const [thing, side] of [
    ['item2', 'left'],
    ['item1', 'right'],
  ] as const) {
    await level.drag(`dropNode/${thing}/icon`, 'rolesNode/role1/mother');
    await level.run({ seconds: 1 });
    expect(level.at('rolesNode').the(Pair).side).toBe(side);
  }
  await level.drag('dropNode/item2/icon', 'dropNode/item1');
  expect(await end(level)).toBe('won');
});

test.each([
  ['item1', 'belowCase'],
  ['item2', 'belowStove'],
])('%s let go on the belt right below the other one is for that, and nobody changes places', async (thing, below) => {
  const level = await openLevel('110_5');
  await sortLuggage(level);
  await level.run({ seconds: 2 });
  await level.drag(`dropNode/${thing}/icon`, `dropNode/${below}`);
  expect(await end(level)).toBe('won');
});

// In 0.12 seconds a drag could pass for a swipe; the controller's isThrown takes it for a throw as
// long as the side is 'right'.
test.each([
  ['item1', 'item2'],
  ['item2', 'item1'],
])('%s thrown to %s in no time is there, if both stand right', async (thing, other) => {
  const level = await openLevel('110_5');
  await sortLuggage(level);
  await level.run({ seconds: 3 });
  await level.drag(`dropNode/${thing}/icon`, `dropNode/${other}/icon`, { seconds: 0.12 });
  expect(await end(level)).toBe('won');
});

// The mistake on the last board leaves them standing wrong. Once the pool is hot it no longer
// takes touches for itself, so the swipe across it swaps them.
test('the kettle can be taken by its name, and they can still change places by a swipe across the hot pool', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, '空池子');
  await level.run({ seconds: 2 });
  await level.drag(level.place('dropNode/item1/lbl'), 'dropNode/item2/icon');
  await level.flick(level.place('dropNode/item2/icon'), 'left');
  expect(await end(level)).toBe('won');
});

test.each([
  ['item1', 'minder', 'usual'],
  ['item2', 'minder', 'usual'],
  ['item1', 'minder', 'quick'],
  ['item1', 'rolesNode/role1/mother', 'quick'],
  ['item2', 'rolesNode/role/father', 'quick'],
] as const)('%s offered to %s, who takes none of it or stands below it, lets nobody change places (%s)', async (thing, who, player) => {
  const level = await openLevel('110_5', { player });
  await sortLuggage(level);
  await level.run({ seconds: 2 });
  await level.drag(`dropNode/${thing}/icon`, who);
  await level.run({ seconds: 1 });
  expect(level.at('rolesNode').the(Pair).side).toBe('right');
});

// From the pool, on the right, a move to the right leads away from the kettle; 220 is well over
// the 40 of a mere tap.
test('a swipe that begins on the empty pool and leads away from the kettle lets them change places', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, '空池子');
  await level.run({ seconds: 2 });
  await level.swipe('dropNode/item2/icon', 'right', { distance: 220, seconds: 0.15 });
  await level.run({ seconds: 1 });
  expect(level.at('rolesNode').the(Pair).side).toBe('right');
});

test('whoever has changed their places is not shown how to change them back', async () => {
  const level = await openLevel('110_5');
  await level.until('guidehand');
  await level.tap('TouchNode');
  expect(level.sees('guidehand')).toBe(true);
  await level.flick('TouchNode', 'right');
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(false);
  await level.tap('TouchNode');
  expect(level.sees('guidehand')).toBe(false);
});

// Two swipes, but touchedDuring only tells whether there was one. If both counted, the second
// would undo the first.
test('a swipe while the child still speaks counts afterwards, once', async () => {
  const level = await openLevel('110_5');
  for (let i = 0; i < 2; i++) {
    await level.run({ seconds: 0.6 });
    await level.flick('TouchNode', 'right');
  }
  await level.until(() => level.at('rolesNode').the(Pair).side === 'right', { within: 5 });
  await level.run({ seconds: 1 });
  expect([level.at('rolesNode').the(Pair).side, level.sees('guidehand')]).toEqual(['right', false]);
});

// Heating it while they stand wrong halts the belt for three seconds and brings up the hand; the
// swap then lets everything go on, faster.
test('whoever heats the pool before he stands below it is shown what is missing, and has time for it', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, '空池子');
  await level.run({ seconds: 8 });
  await level.drag('dropNode/item1/icon', 'dropNode/item2');
  await level.run({ seconds: 3 });
  expect(level.sees('guidehand')).toBe(true);
  await level.flick('TouchNode', 'right');
  expect(await end(level)).toBe('won');
});

// The pool does get hot here, so the loss comes from the one board alone.
test('one wrong board is remembered', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, '人字拖');
  await level.drag('dropNode/item1/icon', 'dropNode/item2');
  expect(await end(level)).toBe('lost');
  expect(level.sounds).toContain('110_5_2');
});

// They stand wrong when the swipe begins, so it isn't taken for a throw: it swaps them, and the
// kettle stays full. Now they stand right, and only the hot water is lacking.
test('without hot water there are no holidays, and a swipe that begins on the kettle while they stand wrong brings none', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, '空池子');
  await level.swipe('dropNode/item1/icon', 'right', { distance: 220, seconds: 0.15 });
  expect(level.at('rolesNode').the(Pair).side).toBe('right');
  expect(await end(level)).toBe('lost');
  expect(level.sounds).not.toContain('110_5_2');
});

test('each of them can get all that is meant for the other one', async () => {
  const level = await openLevel('110_5');
  await sortLuggage(level, 'all');
  expect(await end(level)).toBe('lost');
});
