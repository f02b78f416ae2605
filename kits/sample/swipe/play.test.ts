/*
 * Plays the run once with both swipes right and once without any.
 */
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';

const open = () => openScene(scene);

test('dress and flowers win', async () => {
  const level = await open();
  await level.run({ seconds: 1 });
  await level.flick('TouchNode', 'right');
  // The sound marks the point from which the second swipe is prepared; the flick to the left
  // follows 1.2 seconds later.
  await level.until(() => level.sounds.includes('lv306_16_2'));
  await level.run({ seconds: 1.2 });
  await level.flick('TouchNode', 'left');
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});

test('whoever takes nothing loses', async () => {
  const level = await open();
  // Nobody swipes here, and the loss has to come within the limit of 20.
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});
