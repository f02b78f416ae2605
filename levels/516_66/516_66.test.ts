/*
 * Plays the level with a finger and checks what comes of it. `trace` finds a text in the letter
 * grid and drags over its cells; the tests then read the father's figure, the texts on show or the
 * result. Each test that plays opens its own level, so none leans on another, while the check of
 * the grid needs just the config.
 */
import { Figure } from 'art/components';
import { waysOf } from 'kits/words/waysOf';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { NetworkMeme_Config_516_66 as config } from './sayings';
import { thermos } from './thermos';

const { wordArr, memeArr } = config;

const trace = async (level: Level, text: string): Promise<void> => {
  const cells = (waysOf(wordArr, text)[0] ?? []).map((place) => level.at('map/layout').at(place));
  const [first, ...rest] = cells;
  // A single character has no `rest`, so the drag ends where it began; a text that is not in the
  // grid gives no cells, and so no drag.
  if (first) await level.drag(first, rest.at(-1) ?? first, { via: rest.slice(0, -1), seconds: 0.12 * cells.length });
};

test('eight sayings bring father and son to attention, in any order', async () => {
  const level = await openLevel('516_66');
  await level.run({ seconds: 2.5 });
  for (const i of [2, 3, 0, 5, 1, 6, 7, 4]) {
    await trace(level, memeArr[i] ?? '');
    await level.run({ seconds: 2.4 });
  }
  // His phone is gone, and what he has been told to drink is still there.
  const { hold, look } = level.at('father').the(Figure);
  // Saying 6 emptied `hold`, while saying 3 had set `look.hold` through `wears`. With 3 played
  // first, this shows that 6 leaves it alone.
  expect([hold, look.hold]).toEqual([{}, { R: thermos }]);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('each saying can be traced in one way only, and all cells are used', () => {
  const ways = memeArr.map((text) => waysOf(wordArr, text));
  expect(ways.map(({ length }) => length)).toEqual(memeArr.map(() => 1));
  // The lengths add up to 7 + 10 + 9 + 4 + 8 + 11 + 6 + 9 = 64, so 64 different places also mean
  // that no two sayings share a cell.
  expect(new Set(ways.flat(2)).size).toBe(64);
});

test.each([
  ['beside the last character', '都几点了', '还不起'],
  ['on it', '东西从哪拿的就放', '放回哪去'],
  ['with what was missing before it', '玩手机试试', '再'],
  ['with that, up to where it began', '上辈子欠你们的', '我上'],
])('who lets go on the way can go on %s', async (_where, ...parts) => {
  const level = await openLevel('516_66');
  for (const part of parts) await trace(level, part);
  expect(level.at('dia/actNode/btn_close').isActiveInTree).toBe(true);
  expect(memeArr.some((saying) => level.texts.includes(saying))).toBe(true);
});

// From the second 看 to 家, and past 人 between them.
test.each([
  ['over the cell on its inner side', [6, 14, 15]],
  ['from one cell to the next but one', [6, 15]],
])('a quick thumb may cut a corner %s', async (_how, corner) => {
  const level = await openLevel('516_66');
  const cell = (place: number) => level.at('map/layout').at(place);
  const finger = await level.touch(cell(4));
  // Places count row by row, eight to a row: 7 is 人, and 15, right below it, is 家. Neither corner
  // names 7, yet the whole saying has to appear.
  for (const place of [5, ...corner, 23, 31, 39, 47, 55]) await finger.moveTo(cell(place), { seconds: 0 });
  await finger.lift();
  expect(level.texts).toContain('你看看人家孩子多懂事');
});

test('halves, nonsense and single words win nothing, and time runs out', async () => {
  const level = await openLevel('516_66');
  await trace(level, '多喝热水你');
  expect(level.texts).toContain('多喝热水……你？');
  await trace(level, '冰箱里有剩菜自己多');
  expect(level.texts).toContain('冰箱里有剩菜自己……多？');
  for (const text of ['多喝', '水热喝多', '东穿不', '你']) await trace(level, text);
  expect(level.texts).toContain('你');
  await trace(level, '水热喝多');
  expect(level.texts).toContain('倒着不算！');
  await level.run({ seconds: 2 });
  // It hung upside down when the next words began.
  expect(level.at('parrot').angle).toBe(0);
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
