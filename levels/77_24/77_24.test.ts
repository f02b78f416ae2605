import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const FIRST = ['baton_1', 'triangle_2', 'horn_3', 'trumpet_4'];
const RIGHT = ['drum_7', 'flute_8', 'cymbals_9', 'violin_10'];

test.each<Pace>(['usual', 'quick', 'slow'])('a %s player eats up the orchestra, and her nose finds one', async (player) => {
  const level = await openLevel('77_24', { player });
  const eat = async (names: readonly string[]): Promise<void> => {
    for (const name of names) await level.tap(name);
    await level.run({ seconds: 0.5 });
  };
  const pull = async (to: 'left' | 'right'): Promise<void> => {
    for (const _ of [1, 2]) await level.swipe({ x: 540, y: 560 }, to, { distance: 1000 });
    await level.run({ seconds: 0.5 });
  };
  await level.run({ seconds: 1 });
  await eat(FIRST);
  await pull('left');
  await eat(RIGHT);
  expect(level.texts).toContain('8/10');
  await level.tap('help');
  await level.run({ seconds: 1 });
  expect(level.texts).toContain('9/10');
  await pull('right');
  await level.tap('piano_6');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});
