/*
 * Plays the level through the test harness: bowls are dragged from the stack onto things, then the
 * result, the guide hand or the number of bowls left is looked at. Each test opens a level of its
 * own, so none depends on another. A bowl counts as spent when its node is no longer active, so 9
 * active children mean one payment.
 */
import { game } from 'engine';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

// Six things pay first and four after the swipe, 6 + 4 = 10 bowls. Those four stand further right,
// at x 330 to 654.
test.each<Pace>(['quick', 'slow'])('a %s player pays for ten bowls with a ship', async (player) => {
  const level = await openLevel('509_2', { player });
  for (const thing of ['cannon', 'wheel', 'flag', 'ghost', 'chest', 'parrot']) await level.drag('bills', thing);
  await level.swipe('chest', 'left', { distance: 560 });
  for (const thing of ['ropes', 'pirate', 'anchor', 'map']) await level.drag('bills', thing);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

// The cook and the captain refuse, and the second bowl for the cannon finds it paid, so 10 - 1 = 9
// are left.
test('nobody else takes an empty bowl, and only the clock can lose it', async () => {
  const level = await openLevel('509_2');
  for (const thing of ['cook', 'captain', 'cannon', 'cannon']) await level.drag('bills', thing);
  expect(level.at('bills').children.filter(({ active }) => active)).toHaveLength(9);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

// The goal is a node's name or a point, and the second column is there for the title. Waiting for
// the hand first matters: without it, the false of the last row could mean that it had not come
// yet.
test.each([
  ['chest', 'the cook', 'cook', true],
  ['parrot', 'the cook right beside it', { x: 120, y: 1150 }, true],
  ['chest', 'the left, and the picture with it', { x: 120, y: 504 }, false],
])('who pulls the %s to %s is shown that a bowl goes to it, or is left alone', async (thing, _, goal, isShown) => {
  const level = await openLevel('509_2');
  await level.until('guidehand');
  await level.drag(thing, goal);
  await level.run({ seconds: 0.5 });
  expect(level.sees('guidehand')).toBe(isShown);
});

// The finger starts 10 below the upper edge of the pile and lets go 40 below the lower edge of the
// wheel.
test('a finger right above the pile has a bowl, and one let go right below a thing pays there', async () => {
  const level = await openLevel('509_2');
  const pile = level.at('pile').worldBox();
  const wheel = level.at('wheel').seenBox() ?? pile;
  await level.drag({ x: pile.x + pile.width / 2, y: pile.y + pile.height - 10 }, { x: wheel.x + wheel.width / 2, y: wheel.y - 40 });
  await level.run({ seconds: 0.5 });
  expect(level.at('bills').children.filter(({ active }) => active)).toHaveLength(9);
});

// The pirate stands at x 424, near the edge. Nine bowls show that he was paid, and his place left
// of 90% of the width shows that he is in view.
test('whoever gives a bowl to a finger at the edge of the screen sees whose it is', async () => {
  const level = await openLevel('509_2');
  const pirate = level.at('pirate');
  const { width } = game.screen;
  await level.drag('bills', { x: width - 10, y: pirate.toWorld().y + 200 });
  await level.run({ seconds: 1 });
  expect([level.at('bills').children.filter(({ active }) => active).length, pirate.toWorld().x < width * 0.9]).toEqual([9, true]);
});
