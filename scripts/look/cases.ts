/** Plays a level's own test on a page. */
import { Level } from 'testing/Level';
import { Player } from 'testing/Player';
import { type Case, cases } from './vitest';

const tests = import.meta.glob('/levels/*/*.test.ts');

export const casesOf = async (id: string): Promise<readonly Case[]> => {
  const { length } = cases;
  await tests[`/levels/${id}/${id}.test.ts`]?.();
  return cases.slice(length);
};

/** Plays to the end and a little further, looks after each step, and says how many there were. */
export const play = async (run: () => unknown, look: (steps: number) => unknown): Promise<{ steps: number; failure?: unknown }> => {
  const { step } = Player.prototype;
  let steps = 0;
  Player.prototype.step = async function () {
    await step.call(this);
    await look(++steps);
  };
  try {
    await run();
    await Level.open?.run({ seconds: 1 });
    return { steps };
  } catch (failure) {
    return { steps, failure };
  } finally {
    Player.prototype.step = step;
  }
};
