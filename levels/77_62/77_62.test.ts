import { type Level, openLevel, tapAll } from 'testing';
import { expect, test } from 'vitest';

/** A clue, and what it opens. */
const look = async (level: Level, clue: string, closeUp: string): Promise<void> => {
  await level.tap(clue);
  await level.until(closeUp);
  await level.tap(closeUp);
};
const cast = async (level: Level, ...numbers: readonly number[]): Promise<void> => {
  for (const no of numbers) await level.drag(`touxiang_${100 + no}`, `renying_${no}`);
};

const playThrough = async (level: Level): Promise<void> => {
  await cast(level, 1, 2, 3);
  await tapAll(level, 'ladle_1', 'car_2');
  await look(level, 'bottle_3', 'label');
  await look(level, 'pillow_4', 'recorder');
  await look(level, 'timetable_5', 'plan');
  await level.until('btn1', { within: 20 });
  await level.tap('btn1');
  await level.until('task1', { within: 20 });
  await cast(level, 5, 4);
  await look(level, 'sums_6', 'sums');
  await tapAll(level, 'toast_7', 'lunch_8', 'dog_9', 'painting', 'hole_10');
  await level.until('task2', { within: 20 });
  await cast(level, 6, 7);
  await level.drag('hammer', 'hammerTarget');
  await level.until('coupon_11');
  await level.run({ seconds: 0.5 });
  await look(level, 'coupon_11', 'coupon');
  await tapAll(level, 'ducks_12', 'plates_13', 'camera_14', 'trophy_15');
  await level.until('btn2', { within: 20 });
};

test.each(['usual', 'quick', 'slow'] as const)('a %s player asks the question back', async (player) => {
  const level = await openLevel('77_62', { player });
  await playThrough(level);
  await look(level, 'phone', 'answer');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each(['btn1', 'btn2'])('%s makes one of them cry', async (answer) => {
  const level = await openLevel('77_62', { player: 'quick' });
  await playThrough(level);
  await level.tap(answer);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});
