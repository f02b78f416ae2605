/*
 * Plays the level from outside, with taps and drags by node path, and checks how it ends. A whole
 * run is `feed`, `flee` and `play` in that order: each begins by reading the note of its place,
 * and the wait in `read` also bridges the change of place after the step before. The number given
 * to `play` decides the outcome: one tap on next loses, two win with `dance`, three with `he`. The
 * other tests stay at the pool. Each test opens a level of its own, so nothing is carried over.
 */
import { Guide } from 'kits/story/Guide';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * Closes the sheet before it returns. The page number becomes part of a path: 2 must bring up
 * `rules/sheet/panel/page2`.
 */
const read = async (level: Level, note: string, page: number): Promise<void> => {
  await level.until(() => level.sees(note), { within: 20 });
  await level.run({ seconds: 1 });
  await level.tap(note);
  await level.run({ seconds: 1 });
  expect(level.sees(`rules/sheet/panel/page${page}`)).toBe(true);
  await level.tap('rules/sheet/panel/close');
  await level.run({ seconds: 1 });
};
/**
 * With `answers` the lid is tapped early and a button is chosen; without, the scanner is used
 * while the buttons are up, and the lid waits until after the scan. Returns right after the last
 * drag, without waiting for its effect.
 */
const feed = async (level: Level, answers = true): Promise<void> => {
  await read(level, 'pool/rule', 1);
  await level.tap('pool/time');
  await level.run({ seconds: 1 });
  await level.tap('time_pop');
  await level.run({ seconds: 2 });
  if (answers) await level.tap('pool/lid');
  // Whoever holds it hears that.
  await level.tap('pool/spoon');
  // Checked before the shrimp's wrong try, which plays the same sound and would hide a silent
  // spoon.
  expect(level.sounds).toContain('327_36_scan');
  // Too early: first come those who can be seen.
  await level.drag('pool/scan', 'pool/seal_3');
  await level.drag('pool/fish', 'pool/seal_1');
  await level.drag('pool/carrot', 'pool/seal_2');
  await level.until(() => level.sees('btns'), { within: 20 });
  // Whoever scans instead has decided as well.
  if (answers) {
    await level.tap('btns/1');
    // Whoever can't be seen can't be fed, and the scanner hops.
    const scanner = level.at('pool/scan');
    // The height at rest is copied, while `scanner` stays live for the comparison below.
    // `showNext` picks the first step with something left, so a hop here also shows that fish and
    // carrot are gone.
    const { y } = scanner;
    await level.drag('pool/shrimp', 'pool/seal_3');
    await level.until(() => scanner.y > y + 5, { within: 2 });
  }
  await level.drag('pool/scan', 'pool/seal_3');
  await level.run({ seconds: 2 });
  if (!answers) {
    // Nobody has looked into the basin yet.
    const basin = level.at('pool/basin');
    const { y } = basin;
    await level.tap('pool/spoon');
    await level.until(() => basin.y > y + 5, { within: 2 });
    await level.tap('pool/lid');
    await level.run({ seconds: 1 });
  }
  await level.drag('pool/shrimp', 'pool/seal_3');
};
const flee = async (level: Level): Promise<void> => {
  await read(level, 'bay/buoy/rule', 2);
  await level.drag('bay/money', 'bay/seal_event');
  await level.drag('bay/guitar', 'bay/seal_2');
  await level.drag('bay/coin', 'bay/seal_1');
  // This seal starts inactive in the bay, so the scanner has no target until it appears.
  await level.until(() => level.sees('bay/seal_3'), { within: 20 });
  await level.run({ seconds: 3 });
  await level.drag('bay/scan', 'bay/seal_3');
  await level.until(() => level.sees('btns'), { within: 20 });
  await level.tap('btns/0');
};
const play = async (level: Level, song: number): Promise<void> => {
  await read(level, 'stage/rule', 3);
  // She stands behind the curtain, and takes nothing without a song.
  await level.drag('stage/flower', 'stage/female');
  await level.tap('stage/open');
  await level.run({ seconds: 3 });
  await level.tap('jukebox');
  // Counts taps, not cards: 0 would leave the jukebox as it opens.
  for (let i = 0; i < song; i++) {
    await level.run({ seconds: 1 });
    await level.tap('juke_pop/panel/next');
  }
  await level.run({ seconds: 1 });
  // Beside the box, and so quickly again that it isn't meant for the button there.
  const beside = level.place('btns/0');
  await level.tap(beside);
  await level.tap(beside);
  await level.run({ seconds: 1 });
};

test('whoever keeps the rules sees the mermaid off on a bicycle', async () => {
  const level = await openLevel('327_36');
  await feed(level);
  await flee(level);
  await play(level, 3);
  await level.drag('stage/flower', 'stage/female');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('he')]).toEqual(['won', true]);
});

test('with a speaker she dances off, and somebody is saved who would rather sleep', async () => {
  const level = await openLevel('327_36');
  await feed(level, false);
  await flee(level);
  await play(level, 2);
  await level.drag('stage/flower', 'stage/female');
  await level.run({ seconds: 2 });
  // After two taps the flower must survive its drag; only then is the box tried.
  expect(level.sees('stage/flower')).toBe(true);
  await level.drag('stage/box', 'stage/female');
  await level.until('stage/seal');
  await level.until(() => level.result, { within: 30 });
  expect([level.result, level.sees('dance')]).toEqual(['won', true]);
});

// The first entry fills `%s`, the second breaks the rule. Compared with `feed`, one row leaves out
// the clock, the other gives seal 1 what seal 2 should get.
test.each([
  ['food before midnight', (level: Level) => level.drag('pool/fish', 'pool/seal_1')],
  [
    'a carrot for the wrong one',
    async (level: Level) => {
      await level.tap('pool/time');
      await level.run({ seconds: 8 });
      await level.drag('pool/carrot', 'pool/seal_1');
    },
  ],
])('%s means overtime', async (_, breakRule) => {
  const level = await openLevel('327_36');
  await read(level, 'pool/rule', 1);
  await breakRule(level);
  await level.until(() => level.result, { within: 20 });
  expect([level.result, level.sees('fail')]).toEqual(['lost', true]);
});

test('what is let go on the ground before the wrong seal costs nothing', async () => {
  const level = await openLevel('327_36');
  await read(level, 'pool/rule', 1);
  const { x, y } = level.place('pool/carrot');
  await level.drag('pool/carrot', { x: x - 90, y: y + 95 });
  await level.run({ seconds: 2 });
  expect(level.sees('pool/carrot')).toBe(true);
});

test('before midnight no hand feeds anybody, and no food comes to a seal that is pulled to it', async () => {
  const level = await openLevel('327_36');
  await read(level, 'pool/rule', 1);
  await level.tap('pool/fish');
  const { hand } = level.root.the(Guide);
  await level.until(() => hand.node.active, { within: 2 });
  // `toBe` wants the very same node: the hand must take the scanner although the fish was tapped.
  expect(hand.takes).toBe(level.at('pool/scan'));
  await level.drag(level.place('pool/seal_1'), 'pool/fish');
  await level.run({ seconds: 2 });
  expect(level.sees('pool/fish')).toBe(true);
});

test('the DJ wakes all seals', async () => {
  const level = await openLevel('327_36');
  await feed(level);
  await flee(level);
  await play(level, 1);
  await level.until(() => level.result, { within: 20 });
  expect(level.result).toBe('lost');
});
