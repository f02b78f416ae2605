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
  await tapAll(level, 'laces_1', 'runners_2');
  await look(level, 'purse_3', 'purse');
  await look(level, 'battery_4', 'battery');
  await look(level, 'plan_5', 'plan');
  await level.until('btn1', { within: 20 });
  await level.tap('btn1');
  await level.until('task1', { within: 20 });
  await cast(level, 5, 4);
  await look(level, 'letter_6', 'letter');
  await tapAll(level, 'curtain_7', 'bed_8', 'watch_9', 'painting');
  await look(level, 'hole_10', 'nextdoor');
  await level.until('task2', { within: 20 });
  await cast(level, 6, 7);
  await level.drag('hammer', 'hammerTarget');
  await level.until('savings_11');
  await level.run({ seconds: 0.5 });
  await look(level, 'savings_11', 'savings');
  await tapAll(level, 'sign_12', 'plates_13', 'camera_14', 'hen_15');
  await level.until('btn2', { within: 20 });
};

test.each(['usual', 'quick', 'slow'] as const)('a %s player hears who has paid long ago', async (player) => {
  const level = await openLevel('316_12', { player });
  await playThrough(level);
  await look(level, 'phone', 'answer');
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('won');
});

test.each(['btn1', 'btn2'])('%s is the wrong answer', async (answer) => {
  const level = await openLevel('316_12', { player: 'quick' });
  await playThrough(level);
  await level.tap(answer);
  await level.until(() => level.result, { within: 30 });
  expect(level.result).toBe('lost');
});
