/*
 * Plays level 509_9 from outside, by dragging things to names or to points on the stage and then
 * looking at the result or at what has become visible. One test wins at two paces, one runs out of
 * time, and the others check who gets a note or a hat where several things stand close together.
 */
import { middle } from 'engine';
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<[Pace, string, string]>([
  ['quick', 'balloons', 'airmail'],
  ['slow', 'airmail', 'balloons'],
])('a %s player turns a courtyard into a palace, and takes the %s to the %s', async (player, light, heavy) => {
  const level = await openLevel('509_9', { player });
  // Six notes here, then one each for rubbish, basin, cat and door: exactly the ten there are.
  for (const place of ['path', 'sign', 'cart', 'wall', 'pothole', 'parcel']) await level.drag('notes', place);
  await level.drag('hat', 'guard');
  await level.drag('notes', 'rubbish');
  await level.drag(light, heavy);
  await level.drag('notes', 'basin');
  // Right into his face.
  await level.drag('paint', { x: 886, y: 1000 });
  for (const place of ['cat', 'door']) await level.drag('notes', place);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('ten notes alone are not enough, and then only the clock is left', async () => {
  const level = await openLevel('509_9');
  // Guard and father want tools, not money, and the path is paid for after its first note. These
  // four drags cost one note, which leaves nine for the nine places below.
  for (const place of ['guard', 'father', 'path', 'path']) await level.drag('notes', place);
  for (const place of ['sign', 'cart', 'wall', 'pothole', 'parcel', 'rubbish', 'basin', 'cat', 'door']) await level.drag('notes', place);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('a note on the gate buys its sign, and one on the cat beside it the lion', async () => {
  const level = await openLevel('509_9');
  await level.drag('notes', { x: 640, y: 1180 });
  const isNew = () => ['sign', 'cat'].map((name) => level.at(name).at('after').active);
  expect(isNew()).toEqual([true, false]);
  await level.drag('notes', 'cat');
  expect(isNew()).toEqual([true, true]);
});

test('what is painted on the courtyard takes a note wherever it is seen, and the basin also in the face of who sits in it, but not of who stands below it', async () => {
  const level = await openLevel('509_9');
  const left = () => level.at('notes').children.filter(({ active }) => active).length;
  await level.drag('notes', { x: 770, y: 560 });
  expect(left()).toBe(10);
  const [lowerPath, bareWall] = [
    { x: 476, y: 518 },
    { x: 150, y: 1180 },
  ];
  // Each of these three points must cost one note, 10 - 3 = 7. The last is the face into which the
  // first test drops the paint.
  for (const place of [lowerPath, bareWall, { x: 886, y: 1000 }]) await level.drag('notes', place);
  expect(left()).toBe(7);
});

test('whoever takes the guard to the hat has it put on him, though he walks on meanwhile', async () => {
  const level = await openLevel('509_9');
  await level.drag('notes', 'parcel');
  await level.until('hat');
  // The starting point is worked out once, before the drag, while the guard keeps walking during
  // its 0.8 seconds.
  await level.drag(middle(level.at('walker/guard').worldBox()), 'hat', { seconds: 0.8 });
  await level.until('propeller', { within: 3 });
});
