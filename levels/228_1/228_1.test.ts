/*
 * Plays the level through its real controls, by dragging, swiping and tapping, and looks at what
 * is then visible. Pieces and gaps are named by number, which `item` and `put` turn into node
 * names. Time passes only where a test runs the level, so the waits have to cover the animations
 * that keep the input closed.
 */
import { GuideHand } from 'art/components/ui/GuideHand';
import { Sprite } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lines } from './lines';

/**
 * The last two digits tell the list: 101 leaves 1 and is "item_role_101", 110 leaves 10 and is
 * "item_prop_110".
 */
const item = (id: number) => `item_${id % 100 < 10 ? 'role' : 'prop'}_${id}`;
/** Lifts pieces out of their lists, one after the other. */
const put = async (level: Level, ...ids: readonly number[]) => {
  // One after the other, as a piece is refused until those it depends on are in place.
  for (const id of ids) {
    await level.drag(item(id), `place${id}`);
    await level.run({ seconds: 1 });
  }
};
/**
 * Long enough for a finished picture: 0.5 seconds to appear, 1.2 for the word, 0.8 and 2.8 for the
 * singing and 0.5 to turn the page make 5.8.
 */
const sing = (level: Level) => level.run({ seconds: 6 });

// The whole way to the end, with the pieces in an order in which none is refused.
test('a song is put together again', async () => {
  const level = await openLevel('228_1');
  await level.run({ seconds: 2 });
  await put(level, 100, 101, 110);
  // She says what she wants, and only then he cries for help, however quickly the last piece comes.
  await level.until(() => level.texts.includes(lines.remote.text), { within: 4 });
  // Completes the first picture while the two are still talking. The controller waits for them
  // before it sings.
  await put(level, 111);
  await level.until(() => level.texts.includes(lines.falls.text), { within: 4 });
  await level.run({ seconds: 2 });
  await sing(level);
  expect(level.at('line/word_2').the(Sprite).picture).not.toBeNull();
  await put(level, 200);
  // Given to her they are right, too, and not only in their gaps.
  for (const id of [210, 211]) {
    // Dropped on her instead of "place210" and "place211", which goes through the `isFor` of the
    // pieces.
    await level.drag(item(id), 'gossip');
    await level.run({ seconds: 1 });
  }
  await sing(level);
  await put(level, 300);
  // The song itself lacks it, and takes it.
  await level.drag(item(310), 'line/word_1');
  await sing(level);
  await put(level, 400, 410, 411, 412, 413);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('a piece waits for those before it, and only an upward pull lifts it', async () => {
  const level = await openLevel('228_1');
  await level.run({ seconds: 1 });
  // The ghost comes first here: whoever sits down afterwards faints at once.
  await put(level, 110);
  // With the second inside `put` these are 5: the hand takes 1.8 and the remote control flies for
  // 2, and only then do the other pieces appear in the lists.
  await level.run({ seconds: 4 });
  await put(level, 111);
  // A hand shows who has to come first.
  await level.until('guidehand', { within: 2 });
  // Piece 110 has ended the opening guide, so the hand is free to point at what 111 lacks.
  expect(level.at('guidehand').the(GuideHand).takes?.name).toBe(item(100));
  await put(level, 100);
  // A sideways pull scrolls the list and must leave the piece in it.
  await level.swipe(item(410), 'left', { distance: 200 });
  await level.run({ seconds: 2 });
  expect([level.sees('popcorn'), level.at(item(111)).active, level.at(item(410)).active]).toEqual([false, true, true]);
  // 100 is in place and 101 is not, so he is there and the dog isn't yet.
  expect([level.sees('qiange_xiadao'), level.sees('dog')]).toEqual([true, false]);
  await level.swipe(item(310), 'right', { distance: 500 });
  await put(level, 101, 111);
  await level.run({ seconds: 2 });
  expect(level.sees('scene1/comp')).toBe(true);
});

// 211 comes before 210 here. The second picture needs both, so the first of them may show its
// effect but not finish the picture.
test('whoever is muted before she has found something louder is muted all the same', async () => {
  const level = await openLevel('228_1');
  await put(level, 110);
  await level.run({ seconds: 5 });
  await level.swipe('pages', 'left', { distance: 600 });
  await level.run({ seconds: 1 });
  await put(level, 200, 211);
  expect([level.sees('mute'), level.sees('scene2/comp')]).toEqual([true, false]);
  await put(level, 210);
  await level.run({ seconds: 1 });
  expect(level.sees('scene2/comp')).toBe(true);
});

test('a question mark, also in the song, brings what it lacks into sight', async () => {
  const level = await openLevel('228_1');
  await put(level, 110);
  await level.run({ seconds: 5 });
  const end = level.at('layout_propList').worldBox();
  // Counts a piece as visible when its middle lies within the frame of the list, so one cut off by
  // less than half still passes.
  const isInSight = (id: number) => {
    const { x, width } = level.at(item(id)).worldBox();
    const middle = x + width / 2;
    return middle > end.x && middle < end.x + end.width;
  };
  // Three swipes lead from the first picture to the fourth.
  for (let page = 1; page < 4; page++) {
    await level.swipe('pages', 'left', { distance: 600 });
    await level.run({ seconds: 1 });
  }
  expect(isInSight(413)).toBe(false);
  await level.tap('place413');
  await level.run({ seconds: 1 });
  expect([isInSight(413), isInSight(111)]).toEqual([true, false]);
  // Pulls the list away again, so that the tap on the song has to bring the piece back by itself.
  await level.swipe(item(411), 'right', { distance: 600 });
  await level.run({ seconds: 2 });
  expect(isInSight(413)).toBe(false);
  await level.tap('line/word_1');
  await level.run({ seconds: 1 });
  expect(isInSight(413)).toBe(true);
});

// Nothing has been put in place, so the later pieces are still hidden and the second picture can't
// be filled. Each of these tries has to turn back to the first unfinished one.
test.each([
  ['a piece tapped', (level: Level) => level.tap(item(100))],
  ['a piece on a wrong gap', (level: Level) => level.drag(item(100), 'place200')],
  ['a question mark tapped', (level: Level) => level.tap('place200')],
  ['the song tapped', (level: Level) => level.tap('line/word_1')],
])('%s in a picture that has no pieces yet leads back to the first one', async (_, tries) => {
  const level = await openLevel('228_1');
  await level.run({ seconds: 1 });
  await level.swipe('pages', 'left', { distance: 600 });
  await level.run({ seconds: 1 });
  // Makes sure that the page did turn, or the last check would hold without any return.
  expect(level.sees('place200')).toBe(true);
  await tries(level);
  await level.run({ seconds: 2 });
  expect([level.sees('place100'), level.sees('place200')]).toEqual([true, false]);
});

// Nobody touches anything, so only the clock can end the level.
test('who sings too slowly runs out of time', async () => {
  const level = await openLevel('228_1');
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
