/** Plays levels on a real screen, as their own tests do. */
import { game } from 'engine';
import { FONT } from 'engine/font';
import { openScreen } from 'engine/render';
import { endTest } from 'testing/endings';
import { Level } from 'testing/Level';
import { casesOf, play } from '../scripts/look/cases';
import type { Case } from '../scripts/look/vitest';

/** Steps of the game between two frames that are drawn. */
const PAUSE = 5 * 60;

const screen = await openScreen(document.getElementById('stage') as HTMLElement);
await document.fonts.load(`32px ${FONT}`);

/** Different stories come first, then the same ones with other players. */
const sorted = (cases: readonly Case[]): Case[] => {
  const isFirst = ({ title }: Case, i: number): boolean => cases.findIndex((other) => other.title === title) === i;
  return [...cases.filter(isFirst), ...cases.filter((one, i) => !isFirst(one, i))];
};

/** Plays until the level has been won and lost, as far as its test does both, and tells what was wrong. */
export const faults = async (id: string): Promise<string[]> => {
  const found: string[] = [];
  const results = new Set<unknown>();
  for (const { name, run } of sorted(await casesOf(id))) {
    if (results.has('won') && results.has('lost')) break;
    game.reset();
    const { failure } = await play(run, (steps) => steps % PAUSE === 1 && screen.shoot());
    await screen.shoot();
    results.add(Level.open?.result);
    const wrong = [...(failure ? [failure] : []), ...(await endTest())];
    found.push(...wrong.map((fault) => `${name}: ${fault}`));
  }
  return results.has('won') ? found : [...found, 'Nobody wins it'];
};
