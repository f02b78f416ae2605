/*
 * Plays both trials with the right accusations and expects a win.
 */
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';

/**
 * Accuses by index, 0 for left and 1 for right, and then waits for the right girl before the next
 * step.
 */
const judge = async (level: Level, button: string): Promise<void> => {
  await level.until('btns');
  await level.run({ seconds: 0.5 });
  await level.tap(`btns/${button}`);
  await level.until('right');
};

test('both trials unmask a cat', async () => {
  const level = await openScene(scene);
  await level.until('right');
  // The trial with the heads is answered with 0 and the one with the fish with 1, as in roledata.
  await level.tap('right/head');
  await judge(level, '0');
  await level.drag('fish', 'left');
  await level.until('question/letter');
  await level.run({ seconds: 0.5 });
  await level.tap('question/letter');
  await judge(level, '1');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});
