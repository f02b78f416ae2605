import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const MOVES = [
  ['guonvshi', 0],
  ['hainvshi', 1],
  ['xunvshi', 6],
  ['xianvshi', 7],
  ['yinvshi', 3],
  ['fangnvshi', 4],
  ['bainvshi', 2],
] as const;

test.each<Pace>(['slow', 'quick'])('a %s player finds out what each lady is called, and one of them needs a mask', async (player) => {
  const level = await openLevel('327_49', { player });
  await level.run({ seconds: 4 });
  await level.drag('xianvshi', 'seat/7');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('没戴面罩，我可不挪窝！');
  await level.drag('mask', 'yinvshi');
  for (const [i, [lady, seat]] of MOVES.entries()) {
    // The name tag beside a seat means the seat.
    await level.drag(lady, i % 2 ? `nameTag/${seat}` : `seat/${seat}`);
  }
  await level.until(() => level.result, { within: 60 });
  // The boss speaks last, however quick the last two were.
  const closing = '327_49_9';
  expect([level.result, level.sounds.filter((clip) => /^327_49_\d+$/.test(clip)).at(-1)]).toEqual(['won', closing]);
});
