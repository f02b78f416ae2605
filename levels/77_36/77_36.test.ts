import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player looks through all bags, and finds no book', async (player) => {
  const level = await openLevel('77_36', { player });
  const take = async (...names: readonly string[]): Promise<void> => {
    for (const name of names) await level.tap(name);
  };
  const pull = async (to: 'left' | 'right'): Promise<void> => {
    for (const _ of [1, 2, 3]) await level.swipe({ x: to === 'left' ? 1040 : 40, y: 1400 }, to, { distance: 1000 });
    await level.run({ seconds: 0.5 });
  };
  await level.run({ seconds: 1 });
  await take('goose_1');
  expect(level.sees('father_3')).toBe(false);
  await take('button');
  await level.run({ seconds: 1 });
  await take('dog_2', 'father_3', 'button');
  await pull('left');
  await take('air', 'computer_5', 'hen_6', 'grill_8', 'undead');
  await pull('right');
  await take('nobody', 'pot_4');
  expect(level.result).toBeNull();
  await take('song_7');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
