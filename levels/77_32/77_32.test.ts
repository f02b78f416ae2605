import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player sees by their flowers who was never asked', async (player) => {
  const level = await openLevel('77_32', { player });
  const catchAll = async (...names: readonly string[]): Promise<void> => {
    for (const name of names) await level.tap(name);
  };
  const pull = async (to: 'left' | 'right'): Promise<void> => {
    for (const _ of [1, 2, 3]) await level.swipe({ x: to === 'left' ? 1040 : 40, y: 1400 }, to, { distance: 1000 });
    await level.run({ seconds: 0.5 });
  };
  await level.run({ seconds: 1 });
  await catchAll('granny', 'crab_1', 'melon_2');
  await pull('left');
  await catchAll('lamp_3', 'tomato_5', 'toadstool_7', 'greedy');
  await pull('right');
  await catchAll('goose', 'star_4', 'yoyo_8');
  expect(level.result).toBeNull();
  await catchAll('ink_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
