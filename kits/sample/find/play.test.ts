/*
 * Plays the scene from start to win by taps alone.
 */
import { openScene } from 'testing';
import { expect, test } from 'vitest';
import { scene } from './scene';

test('whoever looks behind everything finds all four', async () => {
  const level = await openScene(scene);
  // The ring is tapped while its popup is open, and the coin only after the three taps that its
  // plant asks for.
  for (const thing of ['photo', 'ring_2', 'photobox/panel/close', 'curtain', 'key_1', 'chest', 'bone_3', 'plant', 'plant', 'plant', 'coin_4']) {
    await level.tap(thing);
    await level.run({ seconds: 0.5 });
  }
  await level.until(() => level.result);
  expect(level.result).toBe('won');
});
