/*
 * Drags coins to all four places and expects a win.
 */
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';
import { sounds } from './sounds';

const open = () => openScene(scene, { sounds });

test('a coin for each place wins', async () => {
  const level = await open();
  // Granny comes first and refuses hers, so the three coins still suffice for the three other
  // places.
  for (const place of ['granny', 'sofa', 'lamp', 'corner']) {
    await level.drag('coins', place);
    await level.run({ seconds: 2 });
  }
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});
