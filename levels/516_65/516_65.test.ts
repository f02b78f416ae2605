/*
 * Plays the level through: the right sides to the end, one bad move at three different steps, and
 * taps on the watchers. The first two tests take SIDES from the steps and follow when those are
 * reordered; the last one spells out its two sides by hand.
 */
import { middle } from 'engine';
import { LaneHero } from 'kits/swap/LaneHero';
import { openLevel, playBoards } from 'testing';
import { expect, test } from 'vitest';
import { SIDES } from './steps';

test('whoever stays down until Friday is over finds out who else has', async () => {
  expect(await playBoards(await openLevel('516_65'), SIDES)).toBe('won');
});

test.each([
  ['one bubble', 0, 'none'],
  ['a ball that is all air', 4, 'wrong'],
  ['a boss on the phone', 7, 'wrong'],
] as const)('%s, and she works on Saturday', async (_, step, way) => {
  // Overrides a single step, counted from 0: `{ 4: 'wrong' }` spoils the fifth board and leaves
  // the others to SIDES.
  expect(await playBoards(await openLevel('516_65', { player: 'quick' }), SIDES, { [step]: way })).toBe('lost');
});

test('whoever pokes those who watch, once she stands below the right thing, leaves her there', async () => {
  const level = await openLevel('516_65', { player: 'quick' });
  for (const [watcher, side] of [
    ['boss', 'right'],
    ['eyes1', 'left'],
  ] as const) {
    await level.until('dropNode');
    await level.flick('TouchNode', side);
    await level.run({ seconds: 0.6 });
    level.at(watcher).active = true;
    await level.tap(middle(level.at(watcher).worldBox()));
    expect(level.at('role').the(LaneHero).lane).toBe(side);
    // This board has to be gone first, or the next flick would land on it again.
    await level.until(() => !level.sees('dropNode'), { within: 20 });
  }
});
