/*
 * Plays level 77_62 to its end with each kind of player, once by way of the phone, which wins, and
 * once for each button, which loses. The last test goes step by step to the question and taps a
 * parent there instead.
 */
import { openLevel, playTasks } from 'testing';
import { expect, test } from 'vitest';

/**
 * One list for each task. A pair names the clue and then the close-up it opens, as the
 * controller's closeUps has it.
 */
const CLUES = [
  ['ladle_1', 'car_2', ['bottle_3', 'label'], ['pillow_4', 'recorder'], ['timetable_5', 'plan']],
  [['sums_6', 'sums'], 'toast_7', 'lunch_8', 'dog_9', 'painting', 'hole_10'],
  [['coupon_11', 'coupon'], 'ducks_12', 'plates_13', 'camera_14', 'trophy_15'],
] as const;

test.each(['usual', 'quick', 'slow'] as const)('a %s player asks the question back', async (player) => {
  expect(await playTasks(await openLevel('77_62', { player }), CLUES, 'phone')).toBe('won');
});

test.each(['btn1', 'btn2'] as const)('%s makes one of them cry', async (answer) => {
  expect(await playTasks(await openLevel('77_62', { player: 'quick' }), CLUES, answer)).toBe('lost');
});

test('whoever taps a parent in place of an answer sees where it is given', async () => {
  const level = await openLevel('77_62', { player: 'quick' });
  for (const no of [1, 2, 3]) await level.drag(`touxiang_10${no}`, `renying_${no}`);
  for (const clue of ['ladle_1', 'car_2']) await level.tap(clue);
  for (const [clue, closeUp] of [
    ['bottle_3', 'label'],
    ['pillow_4', 'recorder'],
    // The question mark from which the timetable hangs.
    ['balloon_5', 'plan'],
  ] as const) {
    await level.tap(clue);
    await level.until(closeUp);
    // The open close-up is tapped as well before the next clue is tried.
    await level.tap(closeUp);
  }
  await level.until('btn1', { within: 20 });
  await level.run({ seconds: 1 });
  await level.tap('father1');
  // It beats by itself now and then, and only gives way like jelly when it is meant.
  await level.until(() => Math.abs(level.at('btn1').scaleX - level.at('btn1').scaleY) > 0.02, { within: 0.5 });
});
