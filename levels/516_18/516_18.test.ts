/*
 * Plays the level from outside, by dragging notes onto places and then looking at texts, faces and
 * what is still to be seen. One test goes all the way to the win at two paces; the others check
 * notes that are refused or dropped in odd places, and faces at awkward moments. Each opens a
 * level of its own, so nothing carries over between them.
 */
import { Figure } from 'art/components';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * Hands out a row of notes in order; their names count from 1, so places[0] receives the note
 * ending in _1.
 */
const spend = async (level: Level, notes: string, places: readonly string[]) => {
  await level.until(notes, { within: 30 });
  for (const [i, place] of places.entries()) {
    await level.drag(`${notes}_${i + 1}`, place);
    // Gives each note time to arrive before the next is taken.
    await level.run({ seconds: 1.5 });
  }
};
const LEFT = ['charmer', 'charmer', 'charmer', 'father', 'charmer'];
const GRANNY = Array.from({ length: 5 }, () => 'stand');

test.each<Pace>(['usual', 'quick'])('a %s player pays for both sides, and the dog for the last word', async (player) => {
  const level = await openLevel('516_18', { player });
  await spend(level, 'qians2', GRANNY);
  await spend(level, 'qians', LEFT);
  await spend(level, 'earned', ['mother', 'house', 'table', 'dog', 'mother']);
  await level.until('hound', { within: 30 });
  await level.drag('hound', 'washer');
  await level.run({ seconds: 2 });
  await level.drag('hound', 'adviser');
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test.each([
  ['qians2_1', 'house', lines.first],
  ['qians_1', 'stand', lines.mine],
] as const)('%s is not for %s, and its owner says why', async (note, place, line) => {
  const level = await openLevel('516_18');
  await level.until(note, { within: 20 });
  await level.drag(note, place);
  await level.until(() => level.texts.includes(line.text), { within: 2 });
  await level.run({ seconds: 3 });
  // Still there after three seconds: the note was refused, not spent.
  expect(level.sees(note)).toBe(true);
});

test('a banknote let go on the towers is put into the company, and a second one on father into nothing', async () => {
  const level = await openLevel('516_18');
  await level.until('qians_1', { within: 20 });
  const { x, y } = level.place('bj2');
  await level.drag('qians_1', { x, y: y + 100 });
  await level.until(() => level.texts.includes(lines.double.text), { within: 2 });
  for (const note of ['qians_2', 'qians_3']) {
    await level.run({ seconds: 3 });
    await level.drag(note, 'father');
  }
  await level.run({ seconds: 3 });
  // Father has taken the first of the two, so it is gone; the other came back.
  expect([level.sees('qians_2'), level.sees('qians_3')]).toEqual([false, true]);
});

/** All that somebody's face says within a second. */
const facesOf = async (level: Level, who: string): Promise<ReadonlySet<string>> => {
  // Ten looks, a tenth of a second apart, are collected, so a smile that has passed by the end of
  // the second still counts.
  const faces = new Set<string>();
  for (let i = 0; i < 10; i++) {
    await level.run({ seconds: 0.1 });
    faces.add(level.at(who).the(Figure).face);
  }
  return faces;
};

test('father does not smile at what goes well on the other half while his company leaves', async () => {
  const level = await openLevel('516_18');
  await spend(level, 'qians', LEFT);
  await level.until(() => level.texts.includes(lines.leaves.text), { within: 10 });
  // The good news for the other half has to come right after the line about leaving, or the clash
  // of moods would not arise.
  await level.drag('qians2_1', 'stand');
  const faces = await facesOf(level, 'father');
  // Filtering the moods, instead of asking yes or no, makes a failure name the smile that was
  // seen.
  expect(['happy', 'laughing', 'love'].filter((mood) => faces.has(mood))).toEqual([]);
});

test('mother asks for the last note when it is taken to the house once more', async () => {
  const level = await openLevel('516_18');
  await spend(level, 'qians2', GRANNY);
  await spend(level, 'earned', ['mother', 'house', 'table', 'dog']);
  await level.run({ seconds: 3 });
  // The house has had its note as the second of four, so this one is left for mother.
  await level.drag('earned_5', 'house');
  expect(await facesOf(level, 'mother')).not.toContain('puzzled');
});
