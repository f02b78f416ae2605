import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/** The finger holds the glass by its handle, below what it looks at. */
const look = async (level: Level, thing: string): Promise<void> => {
  const { x, y } = level.place(thing);
  await level.drag('glass/handle', { x, y: y - 237 });
  await level.run({ seconds: 0.3 });
};
const strike = async (level: Level, thing: string): Promise<void> => {
  await level.drag('hammer', thing);
  await level.run({ seconds: 0.8 });
};

test.each(['quick', 'usual', 'slow'] as const)('a %s viewer finds out all ten frauds', async (player) => {
  const level = await openLevel('306_1', { player });
  // She has to be seen through first; then a blow will do as well.
  await strike(level, 'lady');
  expect(level.texts).not.toContain('奶奶，给我留一口');
  await look(level, 'bath_7');
  await strike(level, 'lady');
  expect(level.texts).toContain('奶奶，给我留一口');
  // A tap would do for these two; whoever uses the tools means the same.
  await strike(level, 'bat_1');
  await look(level, 'writing_2');
  await level.tap(level.place('writing_2'));
  await strike(level, 'coffin');
  // Whoever sleeps there gives it away as his cable does.
  await level.tap(level.place('sleeper'));
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  for (const [broken, thing] of [
    ['wall', 'drum_4'],
    ['jar', 'torch_6'],
  ] as const) {
    await strike(level, broken);
    await level.tap(thing);
  }
  await level.tap('hand_3');
  for (const thing of ['clock_9', 'mic_10', 'ladder_8']) {
    expect(level.result).toBeNull();
    await look(level, thing);
    await level.tap(thing);
  }
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('won');
});

test('a blow on the clock leaves the wall beside it whole', async () => {
  const level = await openLevel('306_1');
  await level.swipe({ x: 900, y: 1500 }, 'left', { distance: 800 });
  await level.run({ seconds: 1.5 });
  const { x, y } = level.place('night/clock');
  await level.drag('hammer', { x: x - 60, y });
  await level.run({ seconds: 0.8 });
  expect(level.at('drummer').active).toBe(false);
  await strike(level, 'wall');
  expect(level.at('drummer').active).toBe(true);
});
