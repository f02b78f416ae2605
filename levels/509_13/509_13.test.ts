/*
 * Plays the level through its drags and judges it by its result, by what appears above the bed,
 * and by how many notes are still active. Each test opens a level of its own, so none depends on
 * another. A winning run spends ten notes, seven before the swipe to the left and three after it.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const NEAR = ['clock', 'crow', 'pumpkin', 'stone', 'bat/before', 'tree', 'crypt'];

test.each<Pace>(['quick', 'slow'])('a %s player carries an office to the bed, and somebody gets up', async (player) => {
  const level = await openLevel('509_13', { player });
  for (const place of NEAR) await level.drag('notes', place);
  await level.swipe('coffin', 'left', { distance: 540 });
  for (const place of ['fence', 'mouse', 'banner']) await level.drag('notes', place);
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('end')]).toEqual(['won', true]);
});

test('who is asleep, and who has written them, takes no note; only the clock can lose it', async () => {
  const level = await openLevel('509_13');
  for (const place of ['coffin', 'boss', 'clock', 'clock']) await level.drag('notes', place);
  // One of ten is gone: the bed and the boss refuse theirs, and the clock takes its first note but
  // not a second.
  expect(level.at('notes').children.filter(({ active }) => active)).toHaveLength(9);
  await level.until(() => level.result, { within: 400 });
  expect(level.result).toBe('lost');
});

test.each(['megaphone', 'boss', 'clock', 'crow'])('the %s held out to the bed wakes nobody, but he has heard it', async (noise) => {
  const level = await openLevel('509_13');
  await level.run({ seconds: 4 });
  await level.drag(noise, 'coffin');
  await level.until('hush', { within: 1 });
  expect(level.at('notes').children.filter(({ active }) => active)).toHaveLength(10);
});

test('a note on his snoring is one for him', async () => {
  const level = await openLevel('509_13');
  await level.drag('notes', 'snoring');
  await level.until('fiveMinutes', { within: 1 });
});

// The pumpkin needs its note first, as the cup belongs to 'pumpkin/after'. An upward drag stops
// the touch in handUp, so x stays near 0.
test('coffee brought to the bed is smelled there, and the picture stays', async () => {
  const level = await openLevel('509_13');
  await level.drag('notes', 'pumpkin');
  await level.run({ seconds: 4 });
  await level.drag('pumpkin/after', 'coffin');
  await level.until('coffin/yawn', { within: 1 });
  expect(level.at('picture').x).toBeCloseTo(0);
});
