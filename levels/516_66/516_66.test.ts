import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { NetworkMeme_Config_516_66 as config } from './sayings';

const { wordArr, memeArr } = config;

/** The cells that spell a text, each beside the last, as places in the grid. */
const waysOf = (text: string): number[][] => {
  const letters = [...text];
  const grow = (way: number[]): number[][] => {
    if (way.length === letters.length) return [way];
    const last = way.at(-1) ?? 0;
    return [-8, -1, 1, 8].flatMap((step) => {
      const next = last + step;
      const isBeside = Math.abs(step) === 8 || Math.floor(next / 8) === Math.floor(last / 8);
      return isBeside && !way.includes(next) && letter(next) === letters[way.length] ? grow([...way, next]) : [];
    });
  };
  return wordArr.flatMap((row, y) => [...row].flatMap((one, x) => (one === letters[0] ? grow([8 * y + x]) : [])));
};
const letter = (place: number): string | undefined => wordArr[Math.floor(place / 8)]?.[place % 8];

const trace = async (level: Level, text: string): Promise<void> => {
  const cells = (waysOf(text)[0] ?? []).map((place) => level.at('map/layout').at(place));
  const [first, ...rest] = cells;
  if (first) await level.drag(first, rest.at(-1) ?? first, { via: rest.slice(0, -1), seconds: 0.12 * cells.length });
};

test('eight sayings bring father and son to attention, in any order', async () => {
  const level = await openLevel('516_66');
  await level.run({ seconds: 2.5 });
  for (const i of [2, 3, 0, 5, 1, 6, 7, 4]) {
    await trace(level, memeArr[i] ?? '');
    await level.run({ seconds: 2.4 });
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('each saying can be traced in one way only, and all cells are used', () => {
  const ways = memeArr.map(waysOf);
  expect(ways.map(({ length }) => length)).toEqual(memeArr.map(() => 1));
  expect(new Set(ways.flat(2)).size).toBe(64);
});

test('halves, nonsense and single words win nothing, and time runs out', async () => {
  const level = await openLevel('516_66');
  for (const text of ['多喝', '水热喝多', '东穿不', '你']) await trace(level, text);
  expect(level.texts).toContain('你');
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});
