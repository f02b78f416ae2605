/*
 * Answers by button number and checks the win as well as the loss.
 */
import { type Level, openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';
import { sounds } from './sounds';

const open = () => openScene(scene, { sounds });
const answer = async (level: Level, button: number): Promise<void> => {
  await level.until('answers');
  // Taps that come too early count as impatience when the buttons appear, so the tap comes half a
  // second later.
  await level.run({ seconds: 0.5 });
  await level.tap(`answers/${button}`);
};

test('good answers win', async () => {
  const level = await open();
  await answer(level, 2);
  await answer(level, 0);
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('the truth loses', async () => {
  const level = await open();
  // Button 1 is wrong at the first question already, so the second is never asked.
  await answer(level, 1);
  await level.until(() => level.result);
  expect(level.result).toBe('lost');
});
