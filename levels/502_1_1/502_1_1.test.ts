/*
 * Plays the level as a player would, by waiting for names, tapping and dragging, and then looks at
 * the result, at what is visible or at the texts. The helpers build on one another: meetBride goes
 * through meetTwo, and both search with findAll. Each stops at a question without answering it, so
 * that a test can choose the way from there.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Taps in the order given. Just the first name is waited for, so the others must be ready to be
 * tapped once it is there and those before them are done.
 */
const findAll = async (level: Level, ...names: readonly string[]): Promise<void> => {
  await level.until(names[0] ?? '', { within: 40 });
  for (const name of names) await level.tap(name);
};
/**
 * The search comes in two batches because the second visitor's things need a wait of their own. It
 * ends with letsIn open: choice 1 leads on to the bride, choice 0 loses.
 */
const meetTwo = async (level: Level): Promise<void> => {
  await level.until('guidehand');
  await level.tap('down');
  await findAll(level, 'shoes_1', 'pass_4', 'passbox', 'finger_2', 'shadow_3', 'lamp_5');
  await findAll(level, 'listens_10', 'stool_6', 'flask_7', 'seeds_8', 'notes_9', 'notesbox');
  await level.until('letsIn', { within: 20 });
};
/**
 * Answers letsIn with 1, finds the bride's six and leaves goesAlong open.
 */
const meetBride = async (level: Level): Promise<void> => {
  await meetTwo(level);
  await level.tap('letsIn/1');
  await findAll(level, 'mask_11', 'gown_12', 'photo_14', 'photobox', 'candles_13', 'pillow_15');
  await level.until('goesAlong', { within: 20 });
};

// Choice 0 at goesAlong does not win yet; the question at the eyes has to be answered as well.
test('whoever listens to nobody and knows what day it is eats noodles on the roof', async () => {
  const level = await openLevel('502_1_1');
  await meetBride(level);
  await level.tap('goesAlong/0');
  await level.until('eyes', { within: 30 });
  await level.tap('eyes/0');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever has forgotten the day gets it in icing', async () => {
  const level = await openLevel('502_1_1', { player: 'quick' });
  await meetBride(level);
  await level.tap('goesAlong/1');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});

test('whoever lets the neighbour in never gets out', async () => {
  const level = await openLevel('502_1_1', { player: 'slow' });
  await meetTwo(level);
  await level.tap('letsIn/0');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});

// The first row taps leaf1, the second drags the other leaf onto the button; equal names mean a
// tap. The button is checked unlit beforehand, so a tap on hall/self alone can't account for the
// light.
test.each([
  ['leaf1', 'leaf1'],
  ['other', 'down'],
])('whoever pushes at the doors, from %s to %s, has the lift come', async (from, to) => {
  const level = await openLevel('502_1_1');
  await level.until('guidehand');
  await level.tap('hall/self');
  await level.run({ seconds: 1 });
  expect(level.sees('down/lit')).toBe(false);
  await (from === to ? level.tap(from) : level.drag(`hall/${from}`, to));
  await level.run({ seconds: 0.5 });
  expect(level.sees('down/lit')).toBe(true);
});

// Either figure will do as the one that is dragged, and the find shows in the texts.
test.each(['he', 'guest'])('whoever pulls %s to the button that the ghost asks for has found it', async (who) => {
  const level = await openLevel('502_1_1', { player: 'quick' });
  await level.until('guidehand');
  await level.tap('down');
  await level.until('finger_2', { within: 40 });
  await level.run({ seconds: 3 });
  await level.drag(`ghost/${who}`, 'finger_2');
  await level.run({ seconds: 2 });
  expect(level.texts).toContain('手指');
});

// The drag stands in for tapping letsIn/0 and has to end the same way.
test('whoever pulls the neighbour to him has let her in', async () => {
  const level = await openLevel('502_1_1', { player: 'quick' });
  await meetTwo(level);
  await level.drag('gossip/guest', 'gossip/he');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});
