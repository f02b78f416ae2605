/*
 * Plays the level through taps and drags and checks how it ends. A label on the door sets the
 * landlord walking, so the order of the steps decides the verdict: usually the wardrobe first,
 * then the messes, then the door.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/**
 * The cabinet is left out, as it takes a label only once the wardrobe is open. With it and the
 * door, these eight use up all ten labels.
 */
const MESSES = ['laundry', 'bucket/rect', 'fridge', 'cables', 'zombie', 'pot', 'sock', 'dishes'];
const label = async (level: Level, places: readonly string[]) => {
  for (const place of places) await level.drag('moveIcon', place);
};

test.each<Pace>(['quick', 'slow'])('a %s player opens a museum, and one sock is sold', async (player) => {
  const level = await openLevel('620', { player });
  await level.tap('wardrobe');
  await label(level, ['cabinet', ...MESSES, 'men']);
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.sees('win')]).toEqual(['won', true]);
});

// The first tap comes while the laundry has no label, so it is refused and costs none. The second
// sends the remaining label to the door by itself.
test('once all is art a tap on the door lets him in, and not before', async () => {
  const level = await openLevel('620');
  await level.tap('wardrobe');
  await label(level, ['cabinet', ...MESSES.slice(1)]);
  await level.tap('men');
  await label(level, MESSES.slice(0, 1));
  await level.tap('men');
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});

test('a shut cabinet is no work of art, and what has no label is to be swept', async () => {
  const level = await openLevel('620');
  await label(level, ['cabinet', ...MESSES, 'men']);
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.sees('fail')]).toEqual(['lost', true]);
});

// The expected side is worked out from where both stand, so the furniture may be moved without
// changing this.
test.each(['zombie', 'cables', 'fridge'])('the landlord stands beside the one thing without a label, and points at it: %s', async (missed) => {
  const level = await openLevel('620');
  await level.tap('wardrobe');
  await label(level, [...['cabinet', ...MESSES].filter((mess) => mess !== missed), 'men']);
  await level.until(() => level.sees('fail'), { within: 25 });
  const [boss, mess] = [level.at('boss'), level.at(missed)];
  expect(Math.abs(boss.x - mess.x)).toBeGreaterThan(100);
  expect(boss.the(Figure).facing).toBe(mess.x < boss.x ? 'left' : 'right');
});

// The messes are counted only after he has walked in, so the laundry labelled behind the door's
// back still wins.
test('a label still counts while he looks round', async () => {
  const level = await openLevel('620');
  await level.tap('wardrobe');
  await label(level, ['cabinet', ...MESSES.slice(1), 'men']);
  await label(level, MESSES.slice(0, 1));
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});

// A drag that starts at the door fetches a label only when no mess is left: the first leaves the
// door shut, the same move later wins.
test('whoever pulls at the door too early has not opened it', async () => {
  const level = await openLevel('620');
  await level.drag('men', 'label5');
  await level.run({ seconds: 3 });
  expect(level.sees('leaf')).toBe(true);
  await level.tap('wardrobe');
  await label(level, ['cabinet', ...MESSES]);
  await level.drag('men', 'label9');
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});
