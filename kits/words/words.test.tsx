/*
 * Plays the small word scene with simulated fingers and judges it by the state of its cells. Cells
 * are counted from 0 to 8 in reading order, as WordGrid lays them out. `trace` moves a finger over
 * such places, and `taken` then reads the whole grid back as one string, so an expectation can be
 * held against the grid drawn above the first test.
 */
import type { Node, Point } from 'engine';
import { game, middle } from 'engine';
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { Element_NetworkMeme } from './Element_NetworkMeme';
import { joinSounds } from './joinSounds';
import { scene } from './words.scene';

/**
 * Two joining sounds are enough, since the longest saying has two characters. The voices are
 * numbered from 1, one for each entry of `memeArr`, and share the prefix that the scene sets as
 * `clips`.
 */
const sounds = {
  ...joinSounds('words_', 'pick', 2),
  ...Object.fromEntries([1, 2, 3].map((i) => [`words_${i}`, { voice: '我们', by: 'girl' as const }])),
};

const cell = (level: Level, place: number): Node => level.at('map/layout').at(place);
const taken = (level: Level): string =>
  level
    .at('map/layout')
    .all(Element_NetworkMeme)
    .map((one) => one.getState())
    .join('');
/**
 * The last place is where the finger lifts, and those before it are passed on the way; with no
 * further place it ends where it began.
 */
const trace = (level: Level, from: number, ...rest: readonly number[]): Promise<void> => {
  const stops = rest.map((place) => cell(level, place));
  return level.drag(cell(level, from), stops.at(-1) ?? cell(level, from), { via: stops.slice(0, -1) });
};

// 我们我
// 到了们
// 们我到
test('what is found stays taken, a saying counts as often as it is listed, and then it is won in two seconds', async () => {
  const level = await openScene(scene, { sounds });
  await trace(level, 0, 1);
  expect([taken(level), level.texts.includes('我们')]).toEqual(['110000000', true]);
  await trace(level, 2, 5);
  await trace(level, 7, 6);
  // 7 and 6 spell 我们 for a third time, but it is listed twice, so both stay 0.
  expect(taken(level)).toBe('111001000');
  await trace(level, 3, 4);
  const end = game.time;
  await level.until(() => level.result);
  expect([level.result, game.time - end > 1.9]).toEqual(['won', true]);
});

test('a way never goes across a corner, never over a cell twice, and goes on where the finger comes back to it', async () => {
  const level = await openScene(scene, { sounds, player: 'slow' });
  // Going back to 0 shortens the way, and it ends as 0, 1, 2. That spells 我们我, which is not
  // listed.
  await trace(level, 0, 1, 0, 1, 2);
  expect(taken(level)).toBe('000000000');
  const finger = await level.touch(cell(level, 0));
  const jump = (place: number): Promise<void> => finger.moveTo(cell(level, place), { seconds: 0 });
  // From 0, place 4 lies across a corner and 2 is two cells away, so neither joins until 1 has.
  await jump(4);
  await jump(2);
  expect(taken(level)).toBe('100000000');
  await jump(1);
  expect(taken(level)).toBe('110000000');
  await finger.lift();
  expect(taken(level)).toBe('110000000');
  const other = await level.touch(cell(level, 2));
  await other.moveTo(cell(level, 4), { seconds: 0 });
  await other.lift();
  expect(level.texts).toContain('斜着不算！');
});

test('a saying can be tapped one character after the other, and a trace that begins beside a tap is a new one', async () => {
  const level = await openScene(scene, { sounds });
  // Also after a false start.
  for (const place of [1, 0, 1]) await level.tap(cell(level, place));
  expect(taken(level)).toBe('110000000');
  // 8 is dropped because 3 is not beside it; 3 and 4 are found, and the lone tap on 2 leaves its
  // state at 0.
  for (const place of [8, 3, 4, 2]) await level.tap(cell(level, place));
  expect(taken(level)).toBe('110110000');
  await trace(level, 2, 5);
  expect(taken(level)).toBe('111111000');
});

test('a quick thumb is followed cell by cell, however slowly the game draws', async () => {
  const level = await openScene(scene, { sounds });
  const finger = await level.touch(cell(level, 3));
  // Both moves arrive before the next step. If only the latest counted, 5 would not be beside 3
  // and the way would stop there.
  game.touches.put('move', middle(cell(level, 4).worldBox()), 1);
  game.touches.put('move', middle(cell(level, 5).worldBox()), 1);
  await level.step();
  expect(taken(level)).toBe('000111000');
  await finger.lift();
  expect(taken(level)).toBe('000000000');
  // Their hop was cut short, and they are as large as before.
  await level.run({ seconds: 1 });
  expect(cell(level, 5).at('bg').scale).toBe(1);
});

test('whoever waits sees where the next saying begins, and has time to look', async () => {
  const level = await openScene(scene, { sounds });
  await trace(level, 0, 1);
  await level.run({ seconds: 1 });
  const seconds = Array.from({ length: 9 }, () => 0);
  for (let i = 0; i < 400; i++) {
    await level.run({ seconds: 0.05 });
    // `beckons` keeps the label at 1.4 for 0.6 seconds, so a single turn of it passes the half
    // second asked for below.
    for (const [place, before] of seconds.entries()) if (cell(level, place).at('lbl').scale > 1.1) seconds[place] = before + 0.05;
  }
  // With 0 and 1 gone, 我们 can begin at 2 or 7, and 到了 at 3. The other 到, at 8, has no 了 beside it.
  expect(seconds.flatMap((long, place) => (long > 0.5 ? place : []))).toEqual([2, 3, 7]);
});

test('a way may begin and end on the frame', async () => {
  const level = await openScene(scene, { sounds });
  const beside = (place: number, by: number): Point => ({
    ...middle(cell(level, place).worldBox()),
    x: middle(cell(level, place).worldBox()).x + by,
  });
  // A cell measures 82 after SCALE, so 80 to the left of its middle is well past its edge at 41.
  await level.drag(beside(0, -80), beside(1, 0));
  expect(taken(level)).toBe('110000000');
});
