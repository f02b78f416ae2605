/*
 * Plays the level by drags and taps, and judges it by its result and by what can be seen. The
 * first test goes through to a win with ten scares for ten ghosts; the others check the
 * loudspeaker's single use, the alarm that loses, the guiding hand, and two scares that overlap.
 * Each test opens its own level, and the timed runs give one scare room to finish before the next
 * move.
 */
import { middle } from 'engine';
import { StandsOut } from 'kits/drag/StandsOut';
import { type Level, openLevel, type Pace } from 'testing';
import { expect, test } from 'vitest';

const ON_PILE = ['teeth', 'dryer', 'robot', 'phone', 'scales', 'torch', 'router'];

/**
 * The lowest ghost makes a lasting target: a scare dropped there takes the topmost one, and ghost0
 * is the last to go.
 */
const scareWith = async (level: Level, thing: string, on = 'ghost0'): Promise<void> => {
  await level.drag(thing, on);
  await level.run({ seconds: 5 });
};

test.each<Pace>(['slow', 'quick'])('a %s player frightens ten ghosts one by one, and she sleeps on', async (player) => {
  const level = await openLevel('516_23', { player });
  // These seven send off ghost9 down to ghost3; trumpet, bill and remote then account for ghost2,
  // ghost1 and ghost0.
  for (const thing of ON_PILE) await scareWith(level, thing);
  await level.tap('trumpet');
  await level.run({ seconds: 6 });
  await level.tap('carpet');
  await level.run({ seconds: 1 });
  await scareWith(level, 'bill');
  // A remote control is brought there, or just pressed.
  await (player === 'quick' ? level.tap('remote') : level.drag('remote', 'Tv'));
  await level.until(() => level.result, { within: 25 });
  expect([level.result, level.sees('first')]).toEqual(['won', true]);
});

test('the loudspeaker wakes up once, whether it is plugged in or tapped', async () => {
  const level = await openLevel('516_23', { player: 'quick' });
  await level.drag('plug', 'trumpet');
  expect(
    level
      .at('trumpet')
      .all(StandsOut)
      .some(({ enabled }) => enabled),
  ).toBe(false);
  await level.run({ seconds: 6 });
  await level.tap(middle(level.at('trumpet').worldBox()));
  await level.run({ seconds: 6 });
  // One scare takes ghost9; a second would have taken ghost8 as well.
  expect([level.sees('ghost9'), level.sees('ghost8')]).toEqual([false, true]);
});

test('what wakes her sends everybody behind the cat, and brings nobody back', async () => {
  const level = await openLevel('516_23', { player: 'quick' });
  await scareWith(level, 'dryer');
  await level.drag('alarm', 'ghost3');
  await level.run({ seconds: 1 });
  expect([level.sees('ghost9'), level.sees('news')]).toEqual([false, false]);
  await level.until(() => level.result, { within: 15 });
  expect([level.result, level.sees('risen')]).toEqual(['lost', true]);
});

test.each(['robot', 'torch', 'phone'])('a tap on the %s shows whom it is for', async (thing) => {
  const level = await openLevel('516_23');
  await scareWith(level, 'dryer');
  // The opening guide has to be gone by now, or the hand seen after the tap would prove nothing.
  expect(level.sees('guidehand')).toBe(false);
  await level.tap(thing);
  expect(level.sees('guidehand')).toBe(true);
});

test('whoever uses two things at once frightens two of them, each with her own', async () => {
  const level = await openLevel('516_23', { player: 'quick' });
  await level.drag('dryer', 'ghost3');
  await level.drag('robot', 'ghost3');
  // The count goes up before a scare first waits, so the second thing already finds ghost8: the
  // dryer gives face 0, the robot face 3.
  expect([level.sees('ghost9/whole/face/0'), level.sees('ghost8/whole/face/3')]).toEqual([true, true]);
});
