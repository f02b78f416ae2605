/*
 * Plays the level through the test driver, once to 'won' and once to 'lost'. The winning run first
 * makes three moves that match nothing, then brings each tile and its window together by drag, by
 * taps or by pulling the window; the losing run sends each tile one window on and waits for the
 * clock.
 */
import { middle } from 'engine';
import { openLevel } from 'testing';
import { expect, test } from 'vitest';

const ALL = Array.from({ length: 9 }, (_, i) => i + 1);

test('nine sayings are carried home, and somebody sits in the wrong bath', async () => {
  const level = await openLevel('327_63');
  await level.run({ seconds: 2 });
  await level.tap('idiom4');
  await level.drag('tile3/sprite', 'idiom5');
  await level.drag('tile8/sprite', 'muddle');
  await level.run({ seconds: 1.4 });
  for (const i of ALL) {
    // A dark window may as well be pulled to whom it belongs to.
    if (i === 7) await level.drag(middle(level.at('idiom7').worldBox()), 'tile7/sprite');
    else if (i === 6) {
      // Nor need anybody drag: a tap on each says the same.
      await level.tap('tile6/sprite');
      await level.run({ seconds: 0.5 });
      await level.tap('idiom6');
    } else await level.drag(`tile${i}/sprite`, `idiom${i}`);
    await level.run({ seconds: 0.7 });
  }
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test('whoever sends them to the neighbours runs out of time', async () => {
  const level = await openLevel('327_63');
  // Tile 1 goes to window 2 and tile 9 back to window 1, so none meets its own.
  for (const i of ALL) await level.drag(`tile${i}/sprite`, `idiom${(i % 9) + 1}`);
  await level.until(() => level.result, { within: 320 });
  expect(level.result).toBe('lost');
});
