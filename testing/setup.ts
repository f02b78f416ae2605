/** What holds for every test: it begins with an empty game, and ends without errors and leftovers. */
import { game, problems } from 'engine';
import { afterEach, beforeEach, expect } from 'vitest';
import { endings } from './endings';

beforeEach(() => game.reset());
afterEach(async () => {
  const faults: string[] = [];
  for (let end = endings.pop(); end; end = endings.pop()) faults.push(...(await end()));
  expect([...problems, ...faults]).toEqual([]);
});
