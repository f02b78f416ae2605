import { type Point, Sprite } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** The finger holds the glass by its handle, below what it looks at. */
const look = async (level: Level, thing: string | Point): Promise<void> => {
  const { x, y } = level.place(thing);
  await level.drag('magnifier/handle', { x: x + 55, y: y - 168 });
  await level.run({ seconds: 0.3 });
};

test.each(['quick', 'usual', 'slow'] as const)('a %s visitor finds out how the South Pole is made', async (player) => {
  const level = await openLevel('306_5', { player });
  await level.run({ seconds: 1.5 });
  await level.tap('hole_5');
  await level.run({ seconds: 1.5 });
  for (const thing of ['penguin_1', 'snowman_2', 'iceberg_3', 'igloo_4', 'sign_10']) {
    await look(level, thing);
    await level.tap(thing);
    await level.run({ seconds: 1.6 });
  }
  // Nothing is left here, and the hall gives a little to show that it goes on.
  await level.until(() => level.at('view/picture').x < -30, { within: 12 });
  await level.swipe({ x: 900, y: 1250 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  for (const thing of ['bear_6', 'aurora_7', 'snow_8', 'board_9']) {
    expect(level.result).toBeNull();
    await look(level, thing);
    await level.tap(thing);
    await level.run({ seconds: 1.6 });
  }
  await level.until(() => level.result, { within: 25 });
  expect(level.result).toBe('won');
});

test('a tap on the ice itself finds nothing, but a hand shows that the glass belongs there', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 3 });
  await level.tap('cold/snowman');
  await level.run({ seconds: 0.3 });
  expect([level.sees('guidehand'), level.texts.includes('雪人')]).toEqual([true, false]);
});

test('the handle tells how hot it is there, and a tap on any part of the glass will do', async () => {
  const level = await openLevel('306_5');
  const filled = (): number => Math.round(level.at('magnifier/thermometer/progress').the(Sprite).fillRange * 100);
  await level.run({ seconds: 1 });
  const seen = [filled()];
  await look(level, { x: 540, y: 1560 });
  seen.push(filled());
  await look(level, 'penguin_1');
  seen.push(filled());
  expect(seen).toEqual([100, 0, 57]);
  const { x, y } = level.place('magnifier');
  await level.tap({ x: x + 55, y: y - 168 });
  await level.run({ seconds: 3 });
  expect(level.texts).toContain('企鹅');
});

test.each([
  ['the chimney', 'igloo', { x: 85, y: 230 }, '冰屋'],
  ['the hat', 'snowman', { x: 0, y: 280 }, '雪人'],
  ['the peak', 'iceberg', { x: -30, y: 268 }, '冰山'],
])('%s belongs to the %s', async (_, ice, { x, y }, title) => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 3 });
  const part = level.at(`cold/${ice}`).toWorld({ x, y });
  await look(level, part);
  await level.tap(part);
  await level.run({ seconds: 3 });
  expect(level.texts).toContain(title);
});

test('what is seen above the found snowman is the iceberg, and the popcorn belongs to the snow down to the bottom of its box', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 3 });
  await look(level, 'snowman_2');
  await level.tap('snowman_2');
  await level.run({ seconds: 3 });
  const fans = level.at('hot').toWorld({ x: -90, y: 112 });
  await look(level, fans);
  await level.tap(fans);
  await level.run({ seconds: 3 });
  await level.swipe({ x: 900, y: 1250 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  const box = level.at('hot').toWorld({ x: 908, y: 45 });
  await look(level, box);
  await level.tap(box);
  await level.run({ seconds: 3 });
  expect(['雪人', '冰山', '雪花'].filter((title) => level.texts.includes(title))).toEqual(['雪人', '冰山', '雪花']);
});

test('whoever looks for the fake in the letters of the sign is shown the snow on it', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 3 });
  const letters = level.at('cold/sign').toWorld({ x: -60, y: 30 });
  await look(level, letters);
  await level.tap(letters);
  await level.run({ seconds: 0.3 });
  expect([level.sees('guidehand'), level.texts.includes('招牌')]).toEqual([true, false]);
});

test('whoever only lets the glass rest on a fake sees that it wants a tap', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 1 });
  await look(level, 'penguin_1');
  expect(level.sees('guidehand')).toBe(false);
  await level.run({ seconds: 2 });
  expect(level.sees('guidehand')).toBe(true);
});

test('whoever has only tapped so far sees that the glass can be moved, and nobody else does', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 3 });
  await level.tap('hole_5');
  await level.run({ seconds: 2 });
  const seen = [level.sees('guidehand')];
  await level.tap('magnifier');
  await level.run({ seconds: 0.3 });
  seen.push(level.sees('guidehand'));
  await look(level, 'snowman_2');
  await level.run({ seconds: 1 });
  seen.push(level.sees('guidehand'));
  expect(seen).toEqual([false, true, false]);
});

test('whoever carries the glass to the edge sees how the hall goes on, unless there is something to find', async () => {
  const level = await openLevel('306_5');
  await level.run({ seconds: 4 });
  await look(level, 'sign_10');
  await level.run({ seconds: 1 });
  expect(level.at('view/picture').x).toBe(0);
  await look(level, 'snowman_2');
  await level.drag('magnifier/handle', { x: 1070, y: 570 });
  await level.run({ seconds: 1 });
  expect(level.at('view/picture').x).toBe(-300);
});
