/*
 * Plays level 511_2 as a player would, dragging and tapping nodes by their path while game time is
 * run forward in between. Progress is read from how many old men still wait, which drops as soon
 * as a thing is taken and not when its owner has arrived. The pauses matter, because nothing is
 * accepted during a crossing.
 */
import { middle } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Someone on his way has already moved from Peoples to another node and no longer counts.
 */
const waiting = (level: Level): number => level.at('Peoples').children.length;
/** Until the next one holds out his hand. */
const crosses = async (level: Level, left: number): Promise<void> => {
  // The far side is empty before a crossing as well, so waiting for 0 alone would succeed at once.
  // He has to be seen there first, and then be gone.
  await level.until(() => level.at('Node2').children.length === 1, { within: 15 });
  await level.until(() => level.at('Node2').children.length === 0, { within: 15 });
  expect(waiting(level)).toBe(left);
  // Outlasts the 0.4 seconds in which the next one steps forward and the 0.2 after which things
  // are accepted again.
  await level.run({ seconds: 0.6 });
};

test('eight things bring eight old men across, and then the sign turns', async () => {
  const level = await openLevel('511_2');
  await level.run({ seconds: 3.5 });
  // The reeds, number 4, are left out because they must be cut before they can be dragged. The
  // count follows the position in this list and not the name: thing 5 comes at position 4 and
  // leaves 7 - 4 = 3.
  for (const [i, thing] of [0, 1, 2, 3, 5, 6, 7].entries()) {
    await level.drag(`Items/${thing}`, 'group');
    await crosses(level, 7 - i);
  }
  expect(level.at('Items/4').get(StandsOut), 'the reeds are all that is left').toBeTruthy();
  await level.tap('Items/4');
  // Time for the frog, who needs 0.3 and 0.35 seconds to leap out and vanish.
  await level.run({ seconds: 0.8 });
  await level.drag('Items/4', 'group');
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe('won');
});

test('one after the other, nothing for nothing: the boat wins when time is up', async () => {
  const level = await openLevel('511_2');
  for (const place of ['ferry', 'rock', 'Items/2']) await level.drag('Items/1', place);
  await level.drag('Items/4', 'group');
  expect(waiting(level), 'the first touch only cuts the reed').toBe(8);
  await level.drag('Items/1', 'group');
  await level.drag('Items/2', 'group');
  expect(waiting(level), 'one is still on his way').toBe(7);
  await level.until(() => level.result, { within: 320 });
  expect(level.result).toBe('lost');
});

test('the fish may also go into the water, and the mushroom onto its rock', async () => {
  const level = await openLevel('511_2');
  await level.run({ seconds: 3.5 });
  await level.drag('Items/2', 'ferry');
  expect(waiting(level)).toBe(8);
  await level.run({ seconds: 1 });
  await level.drag('Items/2', 'water');
  await crosses(level, 7);
  await level.drag('Items/3', 'rock');
  await crosses(level, 6);
});

test('a thing counts where the finger is, wherever it was taken', async () => {
  const level = await openLevel('511_2');
  await level.run({ seconds: 3.5 });
  const stilts = level.at('Items/0').worldBox();
  const next = level.at('Peoples/sage1').worldBox();
  const foot = { x: stilts.x + stilts.width / 2, y: stilts.y + 12 };
  await level.drag(foot, { x: next.x + next.width / 2, y: next.y + 0.7 * next.height });
  expect(waiting(level)).toBe(7);
});

test('whoever is pulled to a thing has it', async () => {
  const level = await openLevel('511_2');
  await level.run({ seconds: 3.5 });
  await level.drag('Peoples/sage1/body', 'ferry');
  expect(waiting(level)).toBe(8);
  await level.drag('granny', 'Peoples/sage1/body');
  await level.run({ seconds: 0.1 });
  // Checked in the middle of the wobble, while the sign is still tilted.
  expect(level.at('sign').angle, 'she only rows for a ticket').not.toBe(0);
  await level.drag('Peoples/sage1/body', 'Items/1');
  expect(level.sees('Items/1')).toBe(false);
  await crosses(level, 7);
  // The first time he only picks the reed.
  for (const left of [7, 6]) {
    await level.drag('Peoples/sage2/body', 'Items/4');
    expect(waiting(level)).toBe(left);
    await level.run({ seconds: 1 });
  }
});

test('whoever only taps a thing sees a hand drag it', async () => {
  const level = await openLevel('511_2');
  await level.run({ seconds: 3.5 });
  await level.tap('Items/1');
  expect(level.sees('guidehand')).toBe(false);
  await level.run({ seconds: 1.5 });
  expect(level.sees('guidehand')).toBe(true);
});

// The middle value decides whether a crossing is started first; without one, a single second still
// falls within the opening words.
test.each([
  ['speaks', 0, 8],
  ['crosses', 1, 7],
])('what is pulled while somebody %s hangs on the finger, and is given afterwards', async (_, across, left) => {
  const level = await openLevel('511_2');
  await level.run({ seconds: across ? 3.5 : 1 });
  if (across) await level.drag('Items/0', 'group');
  await level.run({ seconds: 0.5 });
  // Not by name: that would wait until it may be touched.
  const finger = await level.touch(middle(level.at('Items/1').worldBox()));
  await finger.moveTo(middle(level.at('Peoples/sage2').worldBox()));
  expect(level.at('draglayer').children.length).toBe(1);
  await finger.lift();
  expect(waiting(level)).toBe(left);
  // No second drag is made: the count has to drop by itself once the others are done.
  await level.until(() => waiting(level) === left - 1, { within: 15 });
});
