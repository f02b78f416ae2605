import { game } from 'engine';
import { Level } from 'testing/Level';
import { Finger } from 'testing/Player';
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
  /** Instead of all that: what follows each touch, and all that is said without one. */
  readonly answers?: boolean;
}

const SECOND = 60;
/** Pictures of a film for which nobody says how often. */
const PICTURES = 12;
/** Seconds after a touch, or a new line, at which its answer is to be seen. */
const ANSWERS = [0.6, 1.7];
/** In every so many steps somebody reads what is written. */
const READS = 6;
/** Without numbers, which count on by themselves. */
const textsNow = (): string[] => Level.open?.texts.map((text) => text.replace(/\d/g, '')) ?? [];

const caseOf = async (id: string, part: string): Promise<() => unknown> => {
  const cases = await casesOf(id);
  const found = cases.find(({ name }) => name.includes(part));
  if (!found) throw new Error(`No test of ${id} has "${part}" in its name. It has: ${cases.map(({ name }) => name).join(' | ') || 'none'}`);
  // Where several players do the same, more is to be seen of a slow one.
  const slow = cases.find(({ title, name }) => title === found.title && name.includes('slow') && name.includes(part));
  return (slow ?? found).run;
};

const said = (steps: number): string => `${(steps / SECOND).toFixed(1)} s`;

const filmAnswers = async (run: () => unknown, shoot: (title: string) => Promise<void>): Promise<void> => {
  const { lift } = Finger.prototype;
  let due: number[] = [];
  let known: string[] = [];
  const watch = (): void => {
    due = ANSWERS.map((after) => game.time + after);
  };
  Finger.prototype.lift = async function () {
    await lift.call(this);
    watch();
  };
  const { steps, failure } = await play(run, async (now) => {
    if (now % READS === 0) {
      const texts = textsNow();
      if (!due.length && texts.some((text) => !known.includes(text))) watch();
      known = texts;
    }
    if (game.time < (due[0] ?? Number.POSITIVE_INFINITY)) return;
    due.shift();
    await shoot(said(now));
  });
  Finger.prototype.lift = lift;
  await shoot(said(steps));
  if (failure) throw failure;
};

export const film = async (id: string, { part, every, from = 0, last, answers }: Film, shoot: (title: string) => Promise<void>): Promise<void> => {
  const run = await caseOf(id, part);
  if (answers) return filmAnswers(run, shoot);
  const { steps: length } = await play(run, () => {});
  await Level.open?.close();
  // The test then plays with newer modules than those of this page.
  if (!length) throw new Error('Files have changed since this page was opened. Look again.');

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
