/*
 * Plays the level through its scene as a player would, by taps, swipes and drags on named nodes.
 * One test finds all the hoards at three paces; the others each try one side path. Most wait for
 * the count first, since the opening holds input until it ends.
 */
import { findNode } from 'kits/story/findNode';
import { type Level, lookAtEnd, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** Covers come before what they hide. */
const LEFT = ['curtain', 'shelter_8', 'duck_6', 'basket_10', 'sock_5', 'toiletPaper', 'fifty_4'];
/**
 * The mug's coins lie open, so no cover comes before mug_2.
 */
const RIGHT = ['washer', 'laundry_7', 'cabinet', 'patient_3', 'mirror', 'fool_1', 'mug_2'];

const tapAll = async (level: Level, names: readonly string[]): Promise<void> => {
  for (const name of names) await level.tap(findNode(level.root, name));
};

test.each(['quick', 'usual', 'slow'] as const)('a %s player finds all the money', async (player) => {
  const level = await openLevel('316_2', { player });
  await level.until('count');
  await tapAll(level, LEFT);
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1 });
  await tapAll(level, RIGHT);
  // Nine hoards make 988 of 1288; the 300 behind the wall must still be missing here.
  expect(level.result).toBeNull();
  // The cat is no target, so this miss must leave the hammer usable for the wall.
  await level.drag(findNode(level.root, 'hammer'), findNode(level.root, 'cat'));
  await level.drag(findNode(level.root, 'hammer'), findNode(level.root, 'wall'));
  await tapAll(level, ['packet_9']);
  await level.until(() => level.result);
  expect([level.result, level.texts.includes('(1288/1288)')]).toEqual(['won', true]);
});

test('a hammer opens the padlock, even after the wall, and a hand pulls the shower curtain aside', async () => {
  const level = await openLevel('316_2');
  await level.swipe('curtain', 'left', { distance: 200 });
  await level.until('shelter_8');
  await lookAtEnd(level, 'right');
  await level.drag('hammer', 'wall');
  await level.until('packet_9');
  // The first blow empties the hammer's list of targets, yet the padlock must still give way.
  await level.drag('hammer', 'cabinet');
  await level.until('patient_3');
});

test('the cat takes away what looks like one more coin', async () => {
  const level = await openLevel('316_2');
  await level.until('count');
  await lookAtEnd(level, 'right');
  await level.tap('button');
  await level.until(() => level.sounds.includes('lv316_2_cat'));
});

test('whoever taps the hammer, and then the wall, sees a hand take it there', async () => {
  const level = await openLevel('316_2');
  await level.until('count');
  await lookAtEnd(level, 'right');
  for (const one of ['hammer', 'wall']) await level.tap(one);
  await level.run({ seconds: 1 });
  expect(level.sees('guidehand')).toBe(true);
});
