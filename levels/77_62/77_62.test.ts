import { openLevel, playTasks } from 'testing';
import { expect, test } from 'vitest';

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
