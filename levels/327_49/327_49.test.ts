/*
 * Plays the dragon boat level through the test driver: once to the end at each of two paces, once
 * by carrying name tags to ladies, and once with a thumb that lands just beside its target.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

/** On her bench, or on the tag beside it. */
const MOVES = [
  ['guonvshi', 'nameTag/0/label'],
  ['hainvshi', 'seat/1'],
  ['xunvshi', 'seat/6'],
  ['xianvshi', 'nameTag/7/label'],
  ['yinvshi', 'seat/3'],
  ['fangnvshi', 'seat/4'],
  ['bainvshi', 'seat/2'],
] as const;

test.each<Pace>(['slow', 'quick'])('a %s player finds out what each lady is called, and one of them needs a mask', async (player) => {
  const level = await openLevel('327_49', { player });
  await level.run({ seconds: 4 });
  // Seat 7 is still held by yinvshi, so the drop is refused and she complains instead of changing
  // places.
  await level.drag('xianvshi', 'seat/7');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('没面罩，\n不挪窝！');
  await level.drag('mask', 'yinvshi');
  // Seven moves settle eight ladies. Each swap sends the displaced lady to seat 5, and the last
  // one sends yunvshi there, where she belongs.
  for (const [lady, place] of MOVES) await level.drag(lady, place);
  await level.until(() => level.result, { within: 60 });
  // The boss speaks last, however quick the last two were.
  const closing = '327_49_9';
  // The pattern takes numbered clips only, which leaves out effects such as the drum.
  expect([level.result, level.sounds.filter((clip) => /^327_49_\d+$/.test(clip)).at(-1)]).toEqual(['won', closing]);
});

test('a name tag calls whoever it is given to, unless its own seat is taken', async () => {
  const level = await openLevel('327_49', { player: 'quick' });
  await level.run({ seconds: 4 });
  await level.drag('nameTag/7', 'xianvshi');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('没面罩，\n不挪窝！');
  await level.drag('nameTag/0', 'guonvshi');
  await level.until(() => level.sees('nameTag/0/completed'), { within: 3 });
  // Tag 0 seated its lady; tag 7 stays open because yinvshi was never given the mask.
  expect([level.sees('seat/0/lady/guonvshi'), level.sees('nameTag/7/completed')]).toEqual([true, false]);
});

test('a thumb right beside the lady who sways by the rope means her', async () => {
  const level = await openLevel('327_49');
  await level.run({ seconds: 4 });
  // Twelve units left of her box, at half its height.
  const { x, y, height } = level.at('hainvshi').worldBox();
  await level.drag({ x: x - 12, y: y + height / 2 }, 'nameTag/1/label');
  await level.until(() => level.sees('nameTag/1/completed'), { within: 3 });
});
