/*
 * Plays level 651_7 by dragging things as a player would, and checks the win, the loss, the
 * harmless drops and the guiding hand.
 */
import { GuideHand } from 'art/components/ui/GuideHand';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const give = async (level: Level, ...things: string[]): Promise<void> => {
  for (const thing of things) {
    await level.drag(thing, 'granny');
    // Nine seconds let her finish blowing, since what is brought to her meanwhile is not used at
    // once.
    await level.run({ seconds: 9 });
  }
};
/**
 * Exactly the seven good breaths that a win needs; 4 and 7 are left out because they stick.
 */
const GOOD = ['items/0', 'items/1', 'items/2', 'items/3', 'items/5', 'items/6', 'hooks/8'];

test.each<Pace>(['usual', 'quick'])('seven good breaths of a %s player, and 阿强 has a lodger', async (player) => {
  const level = await openLevel('651_7', { player });
  await level.until('airtube');
  await give(level, ...GOOD);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('whoever blows at the cockroach himself means her breath, but sweets are safe there', async () => {
  const level = await openLevel('651_7');
  await level.until('airtube');
  for (const thing of ['hooks/8', 'items/4']) {
    await level.drag(thing, 'bug');
    await level.run({ seconds: 9 });
  }
  // The thing from the hook is used up, the sweet is still there, and nothing is decided.
  expect([level.sees('hooks/8'), level.sees('items/4'), level.result]).toEqual([false, true, null]);
});

// Two good breaths move the cockroach by 48; the sticky one must still bring him back to -80.
test('what she gets while she blows she uses afterwards; what sticks to her teeth loses, however far he has been blown', async () => {
  const level = await openLevel('651_7');
  await level.drag('items/1', 'granny');
  await level.drag(level.place('items/2'), 'granny');
  await level.run({ seconds: 3 });
  expect(level.sees('items/2')).toBe(true);
  await level.run({ seconds: 12 });
  expect([level.result, level.sees('items/2')]).toEqual([null, false]);
  await level.drag('items/4', 'charmer');
  await level.run({ seconds: 2 });
  await give(level, 'hooks/7');
  await level.until(() => level.result);
  expect([level.result, level.root.at('airtube/bug').x]).toEqual(['lost', -80]);
});

// A tapped good thing is shown itself; for the sticky 4 the hand takes 0 instead.
test.each([
  ['items/5', '5'],
  ['items/4', '0'],
])('whoever only taps %s sees a hand drag something that helps', async (thing, shown) => {
  const level = await openLevel('651_7');
  await level.run({ seconds: 8 });
  await level.tap(thing);
  await level.run({ seconds: 1.5 });
  expect([level.sees('guidehand'), level.root.all(GuideHand)[0]?.takes?.name]).toEqual([true, shown]);
});
