/*
 * Plays the level from its first choice to a result, by taps and by drags. The long runs search
 * all three stages before the second choice; the quick ones stop at the first choice. The last two
 * guard the guiding hand and the threshold for drags.
 */
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';

/**
 * One row per searched scene, in tapping order. A box follows the find that opens it, as ticketbox
 * follows ticket_2, so coffin_12 is left until last.
 */
const STAGES = [
  ['photos_1', 'ticket_2', 'ticketbox', 'bow_3', 'notice_4', 'prints_5'],
  ['flippers_6', 'badge_7', 'badgebox', 'snorkel_8', 'salad_9', 'alarm_10'],
  ['face_11', 'arms_13', 'patch_14', 'slip_15', 'coffin_12', 'coffinbox'],
];
const lookAround = async (level: Level): Promise<void> => {
  await level.tap('goes/1');
  for (const stage of STAGES) {
    // The first find of a row stands for its whole scene: once it is there, the others are tapped
    // without waiting.
    await level.until(stage[0] ?? '', { within: 40 });
    for (const name of stage) await level.tap(name);
  }
  await level.until('trusts', { within: 40 });
};

// Answer 1 wins, however it is given. Sending the seller to the island counts as trusting the
// zombie, so that drag wins too.
test.each([
  ['the zombie, and stays on the pier', (level: Level) => level.tap('trusts/1'), 'won'],
  ['the zombie, and is taken to him', (level: Level) => level.drag('doubt/her', 'doubt/zombie'), 'won'],
  ['the zombie, and sends the seller there alone', (level: Level) => level.drag('doubt/seller', 'doubt/island/body/shell'), 'won'],
  ['the seller, and hugs a palm', (level: Level) => level.tap('trusts/0'), 'lost'],
] as const)('whoever has seen all believes %s', async (_, answer, result) => {
  const level = await openLevel('306_35');
  await lookAround(level);
  await answer(level);
  await level.until(() => level.result, { within: 40 });
  expect(level.result).toBe(result);
});

test.each([
  ['goes at once', (level: Level) => level.tap('goes/0')],
  ['takes her there', (level: Level) => level.drag('offer/her', 'offer/island/body/shell')],
])('whoever %s goes down with the island', async (_, go) => {
  const level = await openLevel('306_35', { player: 'quick' });
  await level.until('goes', { within: 10 });
  await go(level);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});

// Six samples, a second apart, must all lie more than 100 to the right of the losing answer, so
// the hand may not pass over it even on its way.
test('whoever does as the hand shows has not lost with the first tap', async () => {
  const level = await openLevel('306_35', { player: 'quick' });
  const tips: number[] = [];
  for (let second = 0; second < 6; second++) {
    await level.run({ seconds: 1 });
    tips.push(level.place('guidehand').x);
  }
  expect(Math.min(...tips)).toBeGreaterThan(level.place('goes/0').x + 100);
});

test('whoever only tugs at her has not sent her to the island behind her', async () => {
  const level = await openLevel('306_35', { player: 'quick' });
  await level.until('goes', { within: 10 });
  const { x, y } = level.place('offer/her');
  // The swipe is 170 long and a person counts as taken only beyond 220, so it must not answer,
  // even if it ends over the island.
  await level.swipe({ x, y: y + 200 }, 'up', { distance: 170 });
  // Leaves a wrongly accepted answer time to take the choice away before it is looked for.
  await level.run({ seconds: 3 });
  expect(level.sees('goes')).toBe(true);
});
