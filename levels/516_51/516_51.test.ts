/*
 * Plays level 516_51 from outside, with taps and drags, and checks what is seen, heard and won. A
 * finger moves the lens `target`, which hangs above it, so the tests tell apart aiming with the
 * lens and touching with the finger itself. Whether a secret is found is read from its
 * `LevelTargetItem`, which is then no longer interactable. Each test opens a level of its own and
 * shares no state with the others.
 */
import { middle } from 'engine';
import { boxOf } from 'kits/drag/hits';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { findNode } from 'kits/story/findNode';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** The lens is so far above the finger. */
const LENS = 136;
/**
 * Brings the lens over the things one after the other, in the order given.
 */
const look = async (level: Level, ...things: readonly number[]): Promise<void> => {
  for (const thing of things) {
    const { x, y } = middle(boxOf(findNode(level.root, `${thing}`)));
    // y grows upwards, so the finger goes 136 below the middle of the thing: for a middle at 500
    // it is dragged to 364, and the lens is at 500.
    await level.drag('target', { x, y: y - LENS });
    await level.run({ seconds: 0.1 });
  }
};
/**
 * The taps are awaited one by one, so a later one meets whatever the earlier one has opened.
 */
const open = async (level: Level, ...things: readonly string[]): Promise<void> => {
  for (const thing of things) await level.tap(findNode(level.root, thing));
};
const read = (level: Level, words: string) => level.until(() => level.texts.includes(words), { within: 20 });

// Each row pairs a pace with one way of letting him in: a tap on the button, the button dragged to
// the door, or a tap on the door itself.
test.each<[Pace, (level: Level) => Promise<unknown>]>([
  ['quick', (level) => open(level, 'opendoorBtn')],
  ['usual', (level) => level.drag('opendoorBtn', findNode(level.root, 'door'))],
  ['slow', (level) => open(level, 'door')],
])('a %s player finds all ten secrets, and 豆豆 comes in to punish', async (player, letsIn) => {
  const level = await openLevel('516_51', { player });
  // The first look opens what is shut, as a tap does.
  await open(level, '9');
  // Number 10 is looked at twice: this look opens it, and the one a second later finds what is
  // inside.
  await look(level, 8, 10);
  await level.run({ seconds: 1 });
  await look(level, 10);
  await read(level, '四十二？那是我的鞋码！');
  await look(level, 1, 2, 3, 4, 5, 6, 7, 8, 9);
  await letsIn(level);
  await read(level, '检讨！\n爸八百字，\n妈一千！');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('whoever opens the door too early finds everything covered up again', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  // Not while they are still hiding it all.
  expect(level.sees('opendoorBtn')).toBe(false);
  // Number 10 is opened but left out of the looks that follow, so the search stays unfinished.
  await open(level, 'window', '9', '10');
  await look(level, 1, 2, 3, 4, 5, 6, 7, 8, 9);
  // The door itself opens only when all is found.
  await open(level, 'door');
  await level.run({ seconds: 1 });
  // The button is still there a second later, which shows that the tap on the door has let nobody
  // in.
  expect(level.sees('opendoorBtn')).toBe(true);
  await open(level, 'opendoorBtn');
  await read(level, '书都拿反了\n……可惜\n没证据。');
  // Three of the disguises are checked by name, so that the loss is known to come from the
  // covering up.
  expect([level.sees('home/1/upsideDown'), level.sees('home/5/rules'), level.sees('home/9/drumming')]).toEqual([true, true, true]);
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

// The numbers are the thing and an offset from its origin, right and up, in its own measure.
test.each([
  ['the hearts above the book', 1, 40, 85],
  ['the outer leaves', 2, 82, 90],
  ['the feet themselves', 9, 0, 146],
])('%s give it away as well', async (_, thing, right, up) => {
  const level = await openLevel('516_51', { player: 'quick' });
  // The feet lie under something that has to be opened first; for the other two rows the tap makes
  // no difference to the aim.
  await open(level, '9');
  await level.run({ seconds: 0.7 });
  const { x, y } = findNode(level.root, `home/${thing}`).toWorld({ x: right, y: up });
  await level.drag('target', { x, y: y - LENS });
  expect(findNode(level.root, `home/${thing}`).the(LevelTargetItem).interactable).toBe(false);
});

// No `LENS` is subtracted here: the finger goes to the thing itself, and that has to count too.
test('whoever lays the finger itself on the salad, as the hand shows it, finds what is in there', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await level.drag('target', 'home/4');
  expect(findNode(level.root, 'home/4').the(LevelTargetItem).interactable).toBe(false);
});

// Two things compete for this drag, one under the finger and one at the rim of the lens, and the
// finger must win.
test('a finger on the leaves finds the sweets, though the rim of the lens touches the television', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await level.drag('target', findNode(level.root, 'home/2').toWorld({ x: 10, y: 150 }));
  expect(findNode(level.root, 'home/2').the(LevelTargetItem).interactable).toBe(false);
});

test("a finger on the cream of the dog's hat finds the cake, though the lens hangs beside the lamp's pole", async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await level.drag('target', findNode(level.root, 'home/3').toWorld({ x: 0, y: 155 }));
  expect(findNode(level.root, 'home/3').the(LevelTargetItem).interactable).toBe(false);
});

test('a secret that is out no longer stands between the finger and the next one', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await look(level, 6);
  // The second gives the found secret time to get out of the way before the next drag.
  await level.run({ seconds: 1 });
  // On the highest leaves the lens already hangs over the television.
  const { x, y } = findNode(level.root, 'home/2').toWorld({ x: -30, y: 170 });
  await level.drag('target', { x, y });
  expect(findNode(level.root, 'home/2').the(LevelTargetItem).interactable).toBe(false);
});

test('a finger on the end of the folded blanket opens it, though the rim of the lens touches the lamp', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await level.drag('target', findNode(level.root, 'home/9').toWorld({ x: 52, y: 28 }));
  await level.run({ seconds: 1 });
  // Both must hold: the blanket is lifted, and the lamp beside it has stayed as it was.
  expect([level.sees('home/9/lifted'), level.sees('home/7/lamp')]).toEqual([true, true]);
});

test.each(['door', 'knocks'])('whoever holds a magnifier to the %s hears him knock, and finds no crumb', async (where) => {
  const level = await openLevel('516_51', { player: 'quick' });
  await level.drag('target', `home/${where}`);
  await level.run({ seconds: 0.5 });
  // Counts the knocks, so a third one would fail the test as surely as silence.
  expect([level.sounds.filter((name) => name === 'lv516_51_knock').length, level.sees('crumb')]).toEqual([2, false]);
});

test('the report hides half of the room, and a tap beside it puts it away', async () => {
  const level = await openLevel('516_51', { player: 'quick' });
  await open(level, '10');
  await look(level, 10);
  await level.until('paper');
  await level.run({ seconds: 0.5 });
  // This point has to lie outside the report, since the test is about a tap beside it.
  await level.tap({ x: 900, y: 1800 });
  await level.run({ seconds: 0.5 });
  expect(level.sees('paper')).toBe(false);
});
