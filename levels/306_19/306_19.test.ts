/*
 * Plays the level through taps on named nodes, up to each of its results and one side remark. Most
 * of it rests on two helpers: witness goes from her first line to the first barrier, and findAll
 * takes the finds of one scene. After that a test only has to choose its answers and wait for
 * level.result.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * Returns only once the next question is there. After the mirror scene that means the whole drive
 * to the barrier, hence the longer wait.
 */
const findAll = async (level: Level, ...clues: readonly string[]): Promise<void> => {
  await level.until(clues[0] ?? '', { within: 30 });
  for (const clue of clues) await level.tap(clue);
  await level.until('answers', { within: 40 });
};
const witness = async (level: Level): Promise<void> => {
  await level.until(() => level.texts.includes(lines.start.text));
  await level.tap('mirror');
  await level.until('wig');
  await level.tap('wig');
  // Gives the nest time to fall, as nest_6 is inactive until it has landed.
  await level.run({ seconds: 1 });
  await findAll(level, 'roll_1', 'price_2', 'zebra_3', 'lids_4', 'van_5', 'nest_6');
};
const POLICE = ['belt_7', 'cap_8', 'radio_9', 'trousers_10', 'sole_11'];
const TOLL = ['watch_12', 'measure_13', 'mat_14', 'invoice_15', 'hammer_16'];
/**
 * Both kinds of question use the same two nodes: 0 stops or remembers, 1 drives on or does not.
 * The way to win is therefore YES, NO, YES, NO.
 */
const [YES, NO] = ['answers/0', 'answers/1'];

test.each(['usual', 'quick', 'slow'] as const)('a %s driver stops, remembers nothing, and reports it', async (player) => {
  const level = await openLevel('306_19', { player });
  await witness(level);
  await level.tap(YES);
  await findAll(level, ...POLICE);
  await level.tap(NO);
  await level.until(() => level.texts.includes('停'), { within: 30 });
  await level.tap(YES);
  await findAll(level, ...TOLL);
  await level.tap(NO);
  await level.tap('last/0');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever drives on falls off the end of the road', async () => {
  const level = await openLevel('306_19');
  await witness(level);
  await level.tap(NO);
  await level.until(() => level.texts.includes('病句！此处应有路。'), { within: 20 });
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('whoever remembers is rolled up', async () => {
  const level = await openLevel('306_19');
  await witness(level);
  await level.tap('barrier');
  await findAll(level, ...POLICE);
  await level.tap(YES);
  await level.until(() => level.texts.includes('记性太好，扣十分！'), { within: 20 });
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});

test('whoever suspects the man at the bale hears that his back is no clue', async () => {
  const level = await openLevel('306_19');
  await level.tap('mirror');
  await level.until('wig');
  await level.tap('land/robbery/thief');
  await level.until(() => level.texts.includes('就是他！可惜只见背影！'));
});
