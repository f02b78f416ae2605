import type { Level } from './Level';

/** A clue; with the picture that it opens, if it is first shown close up. */
type Clue = string | readonly [clue: string, closeUp: string];

const look = async (level: Level, clue: Clue): Promise<void> => {
  if (typeof clue === 'string') {
    await level.tap(clue);
    return;
  }
  const [thing, closeUp] = clue;
  await level.tap(thing);
  await level.until(closeUp);
  await level.tap(closeUp);
};
const cast = async (level: Level, ...numbers: readonly number[]): Promise<void> => {
  for (const no of numbers) await level.drag(`touxiang_${100 + no}`, `renying_${no}`);
};

type Clues = readonly (readonly Clue[])[];
const find = async (level: Level, clues: readonly Clue[] = []): Promise<void> => {
  for (const clue of clues) await look(level, clue);
};

/** Plays a level of three scenes with two tasks each, by the clues of each scene in any order, until all are there in the last one. */
export const playToLastScene = async (level: Level, clues: Clues): Promise<void> => {
  await cast(level, 1, 2, 3);
  await find(level, clues[0]);
  await level.until('btn1', { within: 20 });
  await level.tap('btn1');
  await level.until('task1', { within: 20 });
  await cast(level, 5, 4);
  await find(level, clues[1]);
  await level.until('task2', { within: 20 });
  await cast(level, 6, 7);
};

/** Plays it to its end, gives the last question this answer, or brings the bill to the phone, and tells how it ends. */
export const playTasks = async (level: Level, clues: Clues, answer: 'btn1' | 'btn2' | 'phone' | 'bill'): Promise<Level['result']> => {
  await playToLastScene(level, clues);
  await level.drag('hammer', 'hammerTarget');
  // What stood behind it comes to light.
  await level.run({ seconds: 1 });
  await find(level, clues[2]);
  await level.until('btn2', { within: 20 });
  if (answer === 'bill') {
    await level.drag('paper', 'phone');
    await level.until('answer');
    await level.tap('answer');
  } else await look(level, answer === 'phone' ? ['phone', 'answer'] : answer);
  await level.until(() => level.result, { within: 30 });
  return level.result;
};
