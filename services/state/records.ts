import { LevelConfig, PopularLevelConfig } from 'services/catalogue/LevelConfig';
import { storedJson, wholeNumber } from './stored';

export interface LevelProgress {
  /** The level's number in its mode. */
  id: number;
  pass: boolean;
  unlock: boolean;
}

/** Which helps have been paid for. */
export interface HintProgress {
  hint: boolean;
  hint1: boolean;
  answer: boolean;
}

/** All levels of a mode are open for a day. */
export interface TempUnlockEntry {
  leveltype: number;
  /** Milliseconds since 1970. */
  unlockTime: number;
}

/** So many levels are open from the beginning. */
export const OPEN_AT_FIRST = 6;
const DAY = 24 * 60 * 60 * 1000;

type Fields = Readonly<Record<string, unknown>>;
/** Makes a record of what is stored (undefined: nothing yet), its place and the record before it. */
type Reader<T> = (stored: unknown, index: number, before: T | undefined) => T;

export const fieldsOf = (value: unknown): Fields => (typeof value === 'object' && value !== null ? (value as Fields) : {});
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);

/** What is stored, continued to the given length. */
const records = <T>(stored: unknown, length: number, read: Reader<T>): T[] => {
  const known = listOf(stored);
  const list: T[] = [];
  for (let i = 0; i < Math.max(known.length, length); i++) list.push(read(known[i], i, list.at(-1)));
  return list;
};

const recordsOfModes = <T>(key: string, read: Reader<T>): T[][] =>
  records(storedJson(key), LevelConfig.length, (mode, i) => records(mode, LevelConfig[i]?.length ?? 0, read));

const readProgress: Reader<LevelProgress> = (stored, index, before) => {
  const { pass, unlock } = fieldsOf(stored);
  // A record that can't be read any more was open if the level before it was won.
  const isOpen = index < OPEN_AT_FIRST || pass === true || (stored !== undefined && before?.pass === true);
  return { id: index + 1, pass: pass === true, unlock: typeof unlock === 'boolean' ? unlock : isOpen };
};

const readHints: Reader<HintProgress> = (stored) => {
  const { hint, hint1, answer } = fieldsOf(stored);
  return { hint: hint === true, hint1: hint1 === true, answer: answer === true };
};

export const storedProgress = (key: string): LevelProgress[][] => recordsOfModes(key, readProgress);
export const storedHints = (key: string): HintProgress[][] => recordsOfModes(key, readHints);
export const storedBonusHints = (key: string): HintProgress[] => records(storedJson(key), PopularLevelConfig.length, readHints);

/** Only what still holds. */
export const storedUnlocks = (key: string, now: number): TempUnlockEntry[] =>
  listOf(storedJson(key)).flatMap((stored) => {
    const leveltype = wholeNumber(fieldsOf(stored).leveltype);
    const unlockTime = wholeNumber(fieldsOf(stored).unlockTime);
    return leveltype === null || unlockTime === null || now - unlockTime > DAY ? [] : [{ leveltype, unlockTime }];
  });
