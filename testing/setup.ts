/** What holds for every test: it begins with an empty game, and ends without errors and leftovers. */
import { game } from 'engine';
import { afterEach, beforeEach, expect } from 'vitest';
import { endTest } from './endings';

beforeEach(() => game.reset());
afterEach(async () => expect(await endTest()).toEqual([]));
