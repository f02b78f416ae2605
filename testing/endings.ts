import { problems } from 'engine';

/** What is to be done after a test, the newest first. Each tells what it has found wrong. */
export const endings: (() => readonly string[] | Promise<readonly string[]>)[] = [];

/** Does it, and tells all that has gone wrong since the test began. */
export const endTest = async (): Promise<string[]> => {
  const faults: string[] = [];
  for (let end = endings.pop(); end; end = endings.pop()) faults.push(...(await end()));
  return [...problems, ...faults];
};
