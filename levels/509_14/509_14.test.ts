/*
 * Plays the level by drags: four notes for the dog, the key for the box, the packet for the dog,
 * and then five more notes around the house. The order matters, since the others take nothing
 * before the dog has had his packet. Each test opens a fresh level, which is why several repeat
 * that beginning before they come to their own question.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['quick', 'slow'])('a %s player sends the dog to work, and spends what he earns', async (player) => {
  const level = await openLevel('509_14', { player });
  for (let i = 0; i < 4; i++) await level.drag('notes', 'dog');
  await level.drag('key', 'box');
  await level.drag('packet', 'dog');
  for (const place of ['kennel', 'father', 'mother', 'bowl', 'sign']) await level.drag('notes', place);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('before the dog is served nobody else takes money, and only the clock can lose', async () => {
  const level = await openLevel('509_14');
  for (const place of ['father', 'mother', 'kennel', 'bowl', 'sign', 'box']) await level.drag('notes', place);
  // Six offers, and the four notes of the beginning are all still there.
  expect(level.at('notes').children.filter(({ active }) => active)).toHaveLength(4);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test('who lies on the box is part of it, and snores only until it is open', async () => {
  const level = await openLevel('509_14');
  await level.drag('notes', 'box');
  await level.drag('key', 'cat');
  await level.run({ seconds: 1 });
  await level.drag('notes', 'box');
  // The first note finds the box shut and brings the one snore. The key dropped on the cat opens
  // the box, so the second note must not add another.
  expect(level.sounds.filter((sound) => sound === 'lv509_14_snore')).toHaveLength(1);
  expect(level.sees('packet')).toBe(true);
});

test('after his pay day nobody asks her to serve the dog first', async () => {
  const level = await openLevel('509_14');
  for (let i = 0; i < 4; i++) await level.drag('notes', 'dog');
  await level.drag('key', 'box');
  await level.drag('packet', 'dog');
  for (let i = 0; i < 2; i++) await level.drag('notes', 'mother');
  await level.run({ seconds: 1 });
  // Four of the five notes that follow the packet: she takes one, and the second offer costs
  // nothing.
  expect(level.at('notes').children.filter(({ active }) => active)).toHaveLength(4);
  expect(level.texts).not.toContain('先别管我，狗要迟到了！');
});

test('what the dog or the cat is given on pay day is for the kennel and for the table', async () => {
  const level = await openLevel('509_14');
  for (let i = 0; i < 4; i++) await level.drag('notes', 'dog');
  await level.drag('key', 'box');
  await level.drag('packet', 'dog');
  // The winning run with cat and pass in place of kennel and bowl; five notes must still be
  // enough.
  for (const somebody of ['cat', 'pass', 'father', 'mother', 'sign']) await level.drag('notes', somebody);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('whoever would feed the dog when there is no money left sees the key hop', async () => {
  const level = await openLevel('509_14');
  for (let i = 0; i < 4; i++) await level.drag('notes', 'dog');
  await level.run({ seconds: 5 });
  // Copied as a number before the drag, since the hop can only be measured against where the key
  // lay at rest.
  const { y } = level.at('key');
  await level.drag('bowl', 'dog');
  await level.run({ seconds: 0.1 });
  expect(level.at('key').y).toBeGreaterThan(y + 10);
});

test('whoever offers the last note to somebody who has had his share sees the sign move', async () => {
  const level = await openLevel('509_14');
  for (let i = 0; i < 4; i++) await level.drag('notes', 'dog');
  await level.drag('key', 'box');
  await level.drag('packet', 'dog');
  for (const place of ['kennel', 'father', 'mother', 'bowl']) await level.drag('notes', place);
  await level.run({ seconds: 3 });
  await level.drag('notes', 'mother');
  const sign = level.at('sign');
  // A place that wobbles is stretched unevenly, so its two scales differ for a moment. The sign is
  // the one still without a note; the father has had his, and his scales must stay equal.
  await level.until(() => sign.scaleX !== sign.scaleY, { within: 1.2 });
  expect(level.at('father').scaleX).toBe(level.at('father').scaleY);
});
