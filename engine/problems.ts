/** What went wrong since the last look: the game goes on, the console and the tests are told. */
export const problems: string[] = [];

/** Runs a hook, a timer or a handler; its error is reported with the place where it happened and stops nothing else. */
export const guarded = (where: unknown, what: string, run: () => unknown): void => {
  try {
    const result = run();
    if (result instanceof Promise) result.catch((error) => report(where, what, error));
  } catch (error) {
    report(where, what, error);
  }
};

export const report = (where: unknown, what: string, error: unknown): void => {
  const place = where === undefined || where === null ? 'game' : String(where);
  problems.push(`${place}: ${what}: ${error instanceof Error ? error.message : String(error)}`);
  if (problems.length > 200) problems.shift();
  console.error(`${place}: ${what}`, error);
};
