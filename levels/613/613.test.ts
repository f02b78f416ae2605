/*
 * Plays level 613 through: once solved at two paces, once left alone until it is lost.
 */
import { openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

test.each<Pace>(['usual', 'quick'])('a %s boy loses ten pages, and the dog finds them', async (player) => {
  const level = await openLevel('613', { player });
  await level.run({ seconds: 1 });
  // Place 1 is still under the quilt, so the page must not vanish there.
  await level.drag('target/page9', '1');
  await level.run({ seconds: 1 });
  expect(level.sees('target/page9')).toBe(true);
  await level.tap('quilt');
  // Held on purpose: the door must be gone before the finger lifts.
  const finger = await level.touch('door');
  await finger.moveTo('dog');
  expect(level.at('door').opacity).toBe(0);
  await finger.lift();
  await level.run({ seconds: 1 });
  // i = 0 puts page9 on 6, i = 9 puts page0 on 10.
  for (const [i, place] of [6, 5, 1, 2, 3, 4, 7, 8, 9, 10].entries()) {
    await level.drag(`target/page${9 - i}`, `${place}`);
    await level.run({ seconds: 2 });
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever keeps his pages has to hand them in', async () => {
  const level = await openLevel('613');
  await level.until(() => level.result, { within: 200 });
  expect(level.result).toBe('lost');
  expect(level.sees('ashore')).toBe(true);
});
