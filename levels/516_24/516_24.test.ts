/*
 * Plays the level through simulated drags: to its win, to each weak spot that loses it, and to the
 * end of its time. Shared helpers open the level, use both tools and then spend the packets one by
 * one; the tools come first because door and gap refuse money until then. Every test opens a level
 * of its own, so no purchase carries over.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const GOOD = ['stove', 'door', 'gap', 'pane', 'cat', 'mouse', 'carpet', 'pot'];
/**
 * The index picks the packet, so the list needs eight places: the level decides only once its
 * whole stack is spent.
 */
const spend = async (level: Level, places: readonly string[]) => {
  for (const [i, place] of places.entries()) {
    await level.drag(`packet${i}`, place);
    await level.run({ seconds: 3.4 });
  }
  await level.until(() => level.result, { within: 30 });
};
const open = async (player: Pace = 'usual') => {
  const level = await openLevel('516_24', { player });
  await level.run({ seconds: 4 });
  return level;
};
/**
 * The hammer gets more time than the plank, since strike() unlocks the gap only after the mallet
 * has played its blows.
 */
const tools = async (level: Level) => {
  await level.drag('plank', 'door/rect');
  await level.run({ seconds: 1 });
  await level.drag('hammer', 'gap/rect');
  await level.run({ seconds: 3 });
};

test.each<Pace>(['usual', 'quick'])('a %s player keeps the beast out, and has nothing left to give it', async (player) => {
  const level = await open(player);
  await tools(level);
  await spend(level, GOOD);
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test.each([
  ['the window, whatever else is weak', ['pane', 'stove'], 'atWindow'],
  ['the door', ['door'], 'atDoor'],
  ['the hole that was not mended', ['gap'], 'inGap'],
  ['the mouse hole', ['mouse'], 'underground'],
  ['a hole of its own', ['carpet'], 'underground'],
  ['the chimney', ['stove'], 'inStove'],
  ['the order for supper', ['pot'], 'courier'],
])('it comes through %s', async (_, missing, guest) => {
  const level = await open('quick');
  await tools(level);
  // Useless purchases fill up the eight: without pane and stove six places remain, and girl and
  // sweets follow. The window still decides there, as it stands first in checks.
  await spend(level, [...GOOD.filter((place) => !missing.includes(place)), ...['girl', 'sweets'].slice(0, missing.length)]);
  expect([level.result, level.sees(guest), level.sees('beast')]).toEqual(['lost', true, false]);
});

test('door and board take no money before they are ready for it', async () => {
  const level = await open();
  for (const place of ['door', 'gap']) await level.drag('packet0', place);
  await level.run({ seconds: 2 });
  expect(level.sees('packet0')).toBe(true);
});

test('an envelope let go on the sill is for the cat once the window has had its own', async () => {
  const level = await open();
  await level.drag('packet0', 'pane');
  await level.run({ seconds: 3 });
  await level.drag('packet1', { x: 200, y: 935 });
  await level.run({ seconds: 3 });
  expect(level.sees('cat/after')).toBe(true);
});

test('an envelope that comes while the hammer still strikes is spent on the hole', async () => {
  const level = await open('quick');
  // No time is run between the two drags, so the packet arrives before the gap is unlocked.
  await level.drag('hammer', 'gap/rect');
  await level.drag('packet0', 'gap');
  await level.run({ seconds: 3 });
  expect(level.sees('patch')).toBe(true);
});

test.each([
  ['an envelope let go on the floor beside her', 'packet0', { x: 480, y: 520 }, 'girl', 'girl/price'],
  ['her being pulled to the money', { x: 580, y: 700 }, 'packet3', 'girl', 'girl/price'],
  ['an envelope let go over the pot', 'packet0', { x: 670, y: 968 }, 'sweets', 'sweets/after'],
])('%s buys nothing that keeps no beast out', async (_, what, to, place, bought) => {
  const level = await open();
  await level.drag(what, to);
  await level.run({ seconds: 3 });
  expect(level.sees(bought)).toBe(false);
  // The same packet can be dragged again because the first drop did not spend it.
  await level.drag('packet0', place);
  await level.run({ seconds: 3 });
  expect(level.sees(bought)).toBe(true);
});

test('nobody is proud of a door when the time is up', async () => {
  const level = await open();
  await tools(level);
  await level.drag('packet0', 'door');
  await level.run({ seconds: 4 });
  const girl = level.at('girl').the(Figure);
  expect(girl.mood).toBe('smug');
  // One packet spent leaves the stack unfinished, so only the clock can end this level.
  await level.until(() => level.result, { within: 200 });
  expect([level.result, girl.mood]).toEqual(['lost', 'scared']);
});
