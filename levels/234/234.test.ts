/*
 * Plays level 234 through its public surface: the tests drag clocks and coins by name, let time
 * run, and read sounds, texts and visible nodes. Most start from begin, which brings the level to
 * the point where money is available.
 */
import { Drawing, middle } from 'engine';
import { seenAt } from 'kits/story/seenAt';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * Takers of coins, in order: coin6 goes to mouseHole and coin0 to cockroach. With granny, house
 * and mat, which take clocks, that makes ten.
 */
const GIFTS = ['mouseHole', 'bowl', 'sow', 'fire', 'outhouse', 'grandpa', 'cockroach'];
/**
 * Grandpa has to come first, because granny accepts a clock only after his refusal. The same
 * clock2 serves for both drags, as he does not keep it.
 */
const begin = async (): Promise<Level> => {
  const level = await openLevel('234');
  await level.drag('clock2', 'grandpa');
  await level.run({ seconds: 1 });
  await level.drag('clock2', 'granny');
  await level.run({ seconds: 1 });
  return level;
};

test('he refuses one hour, and ten gifts win', async () => {
  const level = await begin();
  expect(level.sounds).toContain(lines.refused.clip);
  await level.drag('clock1', 'house');
  await level.drag('clock0', 'mat');
  for (const [i, place] of GIFTS.entries()) await level.drag(`coin${6 - i}`, place);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('she sends one to him first, and there is no money before she has time', async () => {
  const level = await openLevel('234');
  await level.drag('clock2', 'granny');
  await level.run({ seconds: 1 });
  expect([level.sounds.includes(lines.himFirst.clip), level.sees('coin6'), level.sees('granny/after')]).toEqual([true, false, false]);
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(true);
});

test('gifts in quick succession all count, and a coin is nothing for a house', async () => {
  const level = await begin();
  // Whoever runs about there takes what falls on him.
  level.at('run').active = false;
  // The house turns the coin away, so coin6 is still there for the sow.
  await level.drag('coin6', 'house');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain(lines.needsTime.text);
  await level.drag('coin6', 'sow');
  await level.drag('coin5', 'fire');
  expect([level.sees('house/after'), level.texts.includes('¥99')]).toEqual([false, true]);
});

// Looks up what is drawn at the middle of each dish and expects that dish in its lineage, so a
// figure painted in front would fail the test.
test('nobody stands before the feast', async () => {
  const level = await begin();
  level.at('run').active = false;
  await level.drag('coin6', 'bowl');
  await level.drag('coin5', 'grandpa');
  await level.run({ seconds: 1 });
  const dishes = level.at('bowl/after').children.slice(1);
  const farm = level.at('gameNode');
  const seen = dishes.map((dish) => seenAt(farm, middle(dish.worldBox()), (node) => node.get(Drawing) !== null)?.lineage.includes(dish));
  expect(seen).toEqual([true, true, true]);
});
