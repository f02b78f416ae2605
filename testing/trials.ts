import type { Level } from './Level';

/** What puts two suspects to the test, and who of them gives himself away: 0 is on the left. */
export type Trial = readonly [begin: (level: Level) => Promise<void>, guilty: 0 | 1];

/** Plays a level with two suspects, with one wrong verdict or none, and tells how it ends. */
export const playTrials = async (level: Level, trials: readonly Trial[], { mistake = -1 } = {}): Promise<Level['result']> => {
  // What is tried before the opening counts for nothing.
  await level.run({ seconds: 0.5 });
  for (const [i, [begin, guilty]] of trials.entries()) {
    await level.until('right', { within: 10 });
    await begin(level);
    await level.until('btns', { within: 12 });
    await level.tap(`btns/${i === mistake ? 1 - guilty : guilty}`);
    await level.until(() => level.texts.includes(`${i + 1}/${trials.length}`), { within: 8 });
  }
  await level.until(() => level.result, { within: 25 });
  return level.result;
};
