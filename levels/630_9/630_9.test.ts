/*
 * Plays level 630_9 from outside, by dragging, tapping and letting time run, and then checks the
 * result or what can be seen. Each test opens a level of its own, so none depends on another. They
 * cover the way to win, the shining things that lose, and moves that must do no harm.
 */
import { Sprite } from 'engine';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

// Both paces have to win, so the level may not depend on how fast the pieces follow each other.
test.each<Pace>(['slow', 'quick'])('a %s player builds a wall that goes home', async (player) => {
  const level = await openLevel('630_9', { player });
  for (const piece of ['painting', 'plank', 'floor', 'broom', 'ceiling', 'manq', 'tape']) {
    await level.drag(`clickable_${piece}`, 'dropZone');
    await level.run({ seconds: 0.2 });
  }
  // The helmet has its use only after the cabinet door, so the door comes first.
  await level.tap('clickable_door');
  await level.run({ seconds: 1 });
  // Both targets count for the helmet, and each pace tries one of them.
  await level.drag('helmet', player === 'slow' ? 'head' : 'dropZone');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each(['clickable_remote', 'clickable_knife', 'caidao1'])('%s shines, and 钱总 turns round', async (shining) => {
  const level = await openLevel('630_9', { player: 'quick' });
  // One harmless piece goes first, so the loss comes from the shining thing that follows.
  await level.drag('clickable_plank', 'dropZone');
  await level.run({ seconds: 0.2 });
  await level.drag(shining, 'dropZone');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});

test('nothing shines that hides him', async () => {
  // Collects the parents of the glints, so a failure names the things that shone.
  const level = await openLevel('630_9', { player: 'quick' });
  const shining = new Set<string>();
  // Sixty looks, 0.2 seconds apart, watch twelve seconds in which nobody touches anything.
  for (let i = 0; i < 60; i++) {
    await level.run({ seconds: 0.2 });
    for (const { node } of level.at('props').all(Sprite)) if (node.name === 'glint') shining.add(node.parent?.name ?? '');
  }
  expect([...shining]).toEqual([]);
});

test('a cabinet that is tapped while he still speaks opens right after', async () => {
  const level = await openLevel('630_9', { player: 'quick' });
  await level.drag('clickable_plank', 'dropZone');
  await level.tap('clickable_door');
  // The tap has to be remembered: nothing opens at once, but five seconds later it has.
  expect(level.sees('opened')).toBe(false);
  await level.run({ seconds: 5 });
  expect(level.sees('opened')).toBe(true);
});

test('whoever pulls him to a thing has it brought, unless it shines', async () => {
  const level = await openLevel('630_9', { player: 'quick' });
  await level.run({ seconds: 2 });
  // The remote has to stay where it is, while the plank is taken from its place, and neither ends
  // the game.
  for (const thing of ['clickable_remote', 'clickable_plank']) {
    await level.drag(level.place('dropZone'), `props/${thing}`);
    await level.run({ seconds: 1.5 });
  }
  expect([level.sees('props/clickable_remote'), level.sees('props/clickable_plank'), level.result]).toEqual([true, false, null]);
});

test.each([
  ['on its shelf, right above his head', 'caidao1', 0, 22],
  ['to the floor beside him', 'lane', -210, 90],
])('a cup that is only moved %s gives nobody away', async (_, from, dx, dy) => {
  const level = await openLevel('630_9', { player: 'quick' });
  await level.run({ seconds: 2 });
  // The drop point is measured from the named node, as it stands after two seconds. The first row
  // lifts the cup 22 from its own place; the second lays it 210 to the left of the lane.
  const { x, y } = level.at(from).toWorld();
  await level.drag('caidao1', { x: x + dx, y: y + dy });
  await level.run({ seconds: 8 });
  expect(level.result).toBeNull();
});

test('what is laid down at his feet hides him, also while 钱总 stands there', async () => {
  const level = await openLevel('630_9', { player: 'quick' });
  await level.run({ seconds: 2 });
  const { x, y } = level.at('lane').toWorld();
  await level.drag('clickable_floor', { x, y: y - 50 });
  await level.run({ seconds: 1 });
  expect(level.sees('wallNode/floor')).toBe(true);
});
