import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

const tapAll = async (level: Level, names: readonly string[]): Promise<void> => {
  for (const name of names) await level.tap(name);
};

test.each(['quick', 'usual', 'slow'] as const)('a %s viewer finds all ten animals', async (player) => {
  const level = await openLevel('306_20', { player });
  await tapAll(level, ['bear_1', 'dress_2', 'tie_3', 'bag_4', 'quiff_5']);
  await level.run({ seconds: 1 });
  await tapAll(level, ['btn_1', 'collar_6']);
  await tapAll(level, ['bow_7', 'btn_2', 'slippers_9', 'hat_8']);
  expect(level.result).toBeNull();
  await level.tap('pattern_10');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
