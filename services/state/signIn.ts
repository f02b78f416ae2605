import { game } from 'engine';
import { GameData, KEY } from './GameData';
import { keep, storedNumber } from './stored';

export interface SignInReward {
  /** 0 is gold, 1 are free hints. */
  readonly type: 0 | 1;
  readonly num: number;
  readonly tip: string;
}

/** One row for each claim; the series runs once. */
export const signInRewards: readonly SignInReward[] = [
  { type: 0, num: 50, tip: '签到成功，获得50金币' },
  { type: 1, num: 1, tip: '签到成功，获得1次提示' },
  { type: 0, num: 100, tip: '签到成功，获得100金币' },
  { type: 1, num: 3, tip: '签到成功，获得3次' },
  { type: 0, num: 200, tip: '签到成功，获得200金币' },
  { type: 1, num: 5, tip: '签到成功，获得5次' },
  { type: 0, num: 500, tip: '签到成功，获得500金币' },
];

const today = (): { year: number; month: number; day: number } => {
  const date = new Date(game.now());
  return { year: date.getFullYear(), month: date.getMonth(), day: date.getDate() };
};

export const hasSignedInToday = (): boolean => {
  const { year, month, day } = today();
  const { localData } = GameData;
  return localData.year === year && localData.month === month && localData.day === day;
};

/** Claims so far. */
export const signInDays = (): number => Math.min(storedNumber(KEY.signInDays) ?? 0, signInRewards.length);

export const canSignIn = (): boolean => signInDays() < signInRewards.length && !hasSignedInToday();

const claim = (rows: readonly number[]): readonly SignInReward[] => {
  const rewards = rows.flatMap((row) => signInRewards[row] ?? []);
  if (!rewards.length) return rewards;
  for (const { type, num } of rewards) {
    if (type === 0) GameData.addGold(num);
    else GameData.addfreehint(num);
  }
  Object.assign(GameData.localData, today());
  keep(KEY.signInDays, signInDays() + rewards.length);
  GameData.storage();
  return rewards;
};

/** Gives today's reward; nothing if it is taken. */
export const signIn = (): readonly SignInReward[] => (canSignIn() ? claim([signInDays()]) : []);

/** After a video: the next day's reward, with today's if that is still to be had. */
export const signInAhead = (): readonly SignInReward[] => claim(canSignIn() ? [signInDays() + 1, signInDays()] : [signInDays()]);
