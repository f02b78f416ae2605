/*
 * Plays the level by dragging over the places that waysOf finds for the question and the answer,
 * and checks wins, losses and unfinished words. The ways come from the same config the level uses,
 * so the tests follow a changed board.
 */
import { waysOf } from 'kits/words/waysOf';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { ANSWER, NetworkMeme_Config_327_67 as config, QUESTION } from './sayings';

const questions = waysOf(config.wordArr, QUESTION);
const [answer = []] = waysOf(config.wordArr, ANSWER);

/**
 * One drag through all cells of the way, 0.12 seconds for each. A single cell is dragged onto
 * itself, and an empty way does nothing.
 */
const trace = async (level: Level, way: readonly number[]): Promise<void> => {
  const cells = way.map((place) => level.at('map/layout').at(place));
  const [first, ...rest] = cells;
  if (first) await level.drag(first, rest.at(-1) ?? first, { via: rest.slice(0, -1), seconds: 0.12 * cells.length });
};

test('twelve questions pass twelve countries, and the answer ends the journey', async () => {
  const level = await openLevel('327_67');
  await level.run({ seconds: 2 });
  const barks: boolean[] = [];
  for (const way of questions) {
    await trace(level, way);
    // Longer than the one second travel() waits before it changes the scenery.
    await level.run({ seconds: 1.7 });
    barks.push(level.texts.includes('汪汪汪汪汪'));
  }
  // Counted from 0: the dog is first heard after the seventh question.
  expect(barks.indexOf(true)).toBe(6);
  await trace(level, answer);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('no way blocks another, and all slabs are used', () => {
  expect([questions.length, waysOf(config.wordArr, ANSWER).length]).toEqual([12, 1]);
  expect(new Set([...questions, answer].flat()).size).toBe(64);
});

test('who has the answer first still has to ask, and halves get nobody there', async () => {
  const level = await openLevel('327_67');
  await trace(level, answer);
  // Three characters are never a whole question, so none of these counts as found.
  for (const way of questions) await trace(level, way.slice(0, 3));
  await trace(level, questions[0]?.slice(1) ?? []);
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});

test('the answer found first skips no country', async () => {
  const level = await openLevel('327_67');
  for (const way of [answer, ...questions.slice(0, 2)]) await trace(level, way);
  await level.run({ seconds: 2 });
  // Three finds but two countries, since travel() counts only the questions.
  expect(level.sees('board2')).toBe(true);
});

// From 2 the third character is touched again, from 3 the finger starts right after it.
test.each([2, 3])('who lets go half-way can go on from character %i', async (next) => {
  const level = await openLevel('327_67');
  const [way = []] = questions;
  await trace(level, way.slice(0, 3));
  expect(level.texts).toContain('我们到……');
  await trace(level, way.slice(next));
  expect(level.texts).toContain('确 定');
});
