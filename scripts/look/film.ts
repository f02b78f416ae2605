import { Level } from 'testing/Level';
import { casesOf, play } from './cases';

/** A level's own test, played from one picture to the next. */
export interface Film {
  /** A part of the case's name: else it is the first one. */
  readonly part: string;
  /** Seconds of the game between two pictures. */
  readonly every?: number;
  /** The second of the game at which the pictures begin. */
  readonly from?: number;
  /** Only so many seconds before the end are shown. */
  readonly last?: number;
}

const SECOND = 60;
/** Pictures of a film for which nobody says how often. */
const PICTURES = 12;

const caseOf = async (id: string, part: string): Promise<() => unknown> => {
  const cases = await casesOf(id);
  const found = cases.find(({ name }) => name.includes(part));
  if (!found) throw new Error(`No test of ${id} has "${part}" in its name. It has: ${cases.map(({ name }) => name).join(' | ') || 'none'}`);
  // Where several players do the same, more is to be seen of a slow one.
  const slow = cases.find(({ title, name }) => title === found.title && name.includes('slow') && name.includes(part));
  return (slow ?? found).run;
};

export const film = async (id: string, { part, every, from = 0, last }: Film, shoot: (title: string) => Promise<void>): Promise<void> => {
  const run = await caseOf(id, part);
  const { steps: length } = await play(run, () => {});
  await Level.open?.close();
  // The test then plays with newer modules than those of this page.
  if (!length) throw new Error('Files have changed since this page was opened. Look again.');

  const said = (steps: number): string => `${(steps / SECOND).toFixed(1)} s`;
  const start = Math.max(SECOND / 2, last ? length - last * SECOND : from * SECOND);
  const pause = every ? every * SECOND : (length - start) / (PICTURES - 1);
  let next = start;
  const { steps, failure } = await play(run, async (now) => {
    if (now < next || now > length - pause / 2) return;
    next += pause;
    await shoot(said(now));
  });
  await shoot(said(steps));
  if (failure) throw failure;
};
