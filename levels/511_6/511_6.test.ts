/*
 * Plays level 511_6 by taps, drags and waiting, and checks the result, her face and which controls
 * are on the screen. The table of whole games goes through apply, while the other tests open the
 * level themselves, because they look at it in the middle of a turn.
 */
import { middle } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** Answers the first question and then one card for each turn. */
const apply = async (cards: readonly number[], answer = 1): Promise<Level> => {
  const level = await openLevel('511_6');
  await level.tap(`btns/${answer}`);
  for (const card of cards) {
    await level.until('cards', { within: 20 });
    await level.tap(`cards/${card}`);
    await level.tap('selectbtn');
    // Without this wait the next round would find the old cards still there and tap one of them.
    await level.until(() => !level.sees('cards'), { within: 20 });
  }
  await level.until(() => level.result, { within: 40 });
  return level;
};

// The numbers are positions, and their worth changes by turn as in levelData: 1, 0, 2, 0 is GOOD
// four times, 1, 0, 2, 1 ends with a BAD one, 2, 1 is BAD twice, and 0 in the first turn is
// TERRIBLE.
test.each([
  ['the four cards that she likes', [1, 0, 2, 0], 1, 'won'],
  ['one bad card is forgiven, even the last one', [1, 0, 2, 1], 0, 'won'],
  ['the second bad card is one too many', [2, 1], 1, 'lost'],
  ['a terrible card ends it at once', [0], 1, 'lost'],
] as const)('%s', async (_, cards, answer, result) => {
  expect((await apply(cards, answer)).result).toBe(result);
});

test('a card that is only tapped decides nothing, and her face tells what she thinks of it', async () => {
  const level = await openLevel('511_6');
  await level.tap('btns/1');
  await level.until('cards', { within: 20 });
  for (const [card, face] of [
    [0, 'furious'],
    [2, 'displeased'],
    [1, 'pleased'],
  ] as const) {
    await level.tap(`cards/${card}`);
    // The name of the face is compared too, so that a failure tells which card it was.
    expect([face, level.sees(`face/${face}`), level.result]).toEqual([face, true, null]);
  }
  await level.tap('people');
  expect(level.sees('face/down')).toBe(true);
  await level.run({ seconds: 1 });
  expect(level.sees('face/pleased')).toBe(true);
});

test('whoever reaches for a card at once is asked at once, and two quick taps answer nothing yet', async () => {
  const level = await openLevel('511_6');
  await level.run({ seconds: 0.5 });
  // Measured once, so both taps hit the same spot even if something else has appeared there by the
  // second.
  const card = middle(level.at('cards/0').worldBox());
  await level.tap(card);
  await level.tap(card);
  await level.run({ seconds: 1.5 });
  expect(level.sees('btns/0')).toBe(true);
});

test('an answer, a card that she smiles at and the button can be brought to her; a card that she hates stays', async () => {
  const level = await openLevel('511_6');
  await level.until('btns/1', { within: 20 });
  await level.run({ seconds: 1 });
  await level.drag('btns/1', 'face');
  await level.until('cards', { within: 20 });
  // In the first turn card 0 is TERRIBLE, so even a second drag must not hand it in; card 1 is
  // GOOD and goes at its second.
  for (const _ of [1, 2]) await level.drag('cards/0', 'face');
  expect(level.sees('selectbtn')).toBe(true);
  await level.drag('cards/1', 'face');
  expect(level.sees('selectbtn')).toBe(true);
  await level.drag('cards/1', 'face');
  expect(level.sees('selectbtn')).toBe(false);
  await level.until(() => !level.sees('cards'), { within: 20 });
  await level.until('cards', { within: 20 });
  await level.tap('cards/0');
  await level.drag('selectbtn', 'face');
  expect(level.sees('selectbtn')).toBe(false);
});
