import { game } from 'engine';
import { LevelConfig } from 'services/catalogue/LevelConfig';
import { isBuilt } from 'services/catalogue/levels';
import { GameGlobal } from 'services/GameGlobal';
import { isDue, owe, type Reward, settle } from './due';
import { GameData, KEY } from './GameData';
import type { HintProgress, LevelProgress } from './records';
import { keep, storedNumber } from './stored';

export interface Win {
  /** Never won before. */
  isFirst: boolean;
  /** How many levels have been won for the first time until now. */
  clears: number;
  reward: Reward;
}

/** What one level costs. */
export const LEVEL_PRICE = 100;
/** So many videos open a whole mode for a day. */
export const MODE_VIDEOS = 3;

const currentMode = (type = GameData.leveltype): LevelProgress[] => GameData.levelData[type] ?? [];

export const clearsSoFar = (): number => storedNumber(KEY.clears) ?? 0;

const openLevel = (index: number, type = GameData.leveltype): void => {
  const level = currentMode(type)[index];
  if (level) level.unlock = true;
};
/** The place of the first level from here on that can be played; -1 if there is none. Some between may be in rehearsal. */
export const nextBuilt = (from: number): number =>
  (LevelConfig[GameData.leveltype] ?? []).findIndex(({ localRes }, index) => index >= from && isBuilt(localRes));

/** Opens the road from here on, up to the first level that can be played: those in rehearsal stop nobody, and are open once they are ready. */
const openRoad = (from: number): void => {
  const end = Math.max(from, nextBuilt(from));
  for (let index = from; index <= end; index++) openLevel(index);
};

/** The road is open at its beginning and behind each level that is won, also where a level has come out of rehearsal since. */
export const leadOn = (): void => {
  openRoad(0);
  for (const [index, { pass }] of currentMode().entries()) if (pass) openRoad(index + 1);
  GameData.saveProgress();
};

/** The newest first win, and whose it is. */
let first: { level: LevelProgress; win: Win } | null = null;

/**
 * Writes down that a level is won, by its number on the list, and opens the next one. Its reward is due until `pay` or `settle`.
 * Who begins anew before he has seen his first win still has it before him.
 */
export const recordWin = (number = GameData.currectlevel): Win => {
  const won = currentMode()[number - 1];
  if (first && first.level === won && isDue(first.win.reward)) return first.win;
  const isFirst = won?.pass === false && !GameGlobal.currLevelIsPopularLevel;
  // A level that was reached by skipping is open as well, once it is won.
  if (won) Object.assign(won, { pass: true, unlock: true });
  openRoad(number);
  GameData.saveProgress();
  const clears = clearsSoFar() + (isFirst ? 1 : 0);
  if (isFirst) keep(KEY.clears, clears);
  const reward = isFirst ? { gold: 100, keys: clears <= 3 ? clears : 1 } : { gold: 20, keys: 0 };
  owe(reward);
  const win = { isFirst, clears, reward };
  first = isFirst && won ? { level: won, win } : null;
  return win;
};

/** A watched video pays the gold five times. */
export const pay = (reward: Reward, times: 1 | 5): void => {
  settle(reward);
  GameData.addGold(reward.gold * times);
  GameData.addKey(reward.keys);
  GameData.storage();
};

/** The other four shares, when the first one is settled. */
export const payLate = ({ gold }: Reward): void => {
  GameData.addGold(gold * 4);
  GameData.storage();
};

export const isUnlocked = (index: number): boolean =>
  currentMode()[index]?.unlock === true || GameData.tempUnlockData.some((entry) => entry.leveltype === GameData.leveltype);

/** Opens what follows a level, by its number on the list, without a win. */
export const unlockNext = (number: number): void => {
  openRoad(number);
  GameData.saveProgress();
};

export const unlockLevel = (index: number, type = GameData.leveltype): void => {
  openLevel(index, type);
  GameData.saveProgress();
};

/** False if there is too little gold. */
export const buyLevel = (index: number): boolean => {
  if (GameData.localData.gold < LEVEL_PRICE) return false;
  GameData.addGold(-LEVEL_PRICE);
  GameData.storage();
  unlockLevel(index);
  return true;
};

/** Counts a watched video; the last one opens the whole mode for a day. */
export const countModeVideo = (): { watched: number; isOpen: boolean } => {
  const { leveltype, tempUnlockCount, tempUnlockData } = GameData;
  const watched = (tempUnlockCount[leveltype] ?? 0) + 1;
  const isOpen = watched >= MODE_VIDEOS;
  tempUnlockCount[leveltype] = isOpen ? 0 : watched;
  if (isOpen) {
    tempUnlockData.push({ leveltype, unlockTime: game.now() });
    keep(KEY.unlocks, tempUnlockData);
  }
  return { watched, isOpen };
};

/** Which helps of the current level are paid for. */
export const boughtHints = (): HintProgress | undefined =>
  GameGlobal.currLevelIsPopularLevel
    ? GameData.popularHintData[GameGlobal.currPopularLevelIndex]
    : GameData.hintData[GameData.leveltype]?.[GameData.currectlevel - 1];

export const saveBoughtHints = (): void => {
  if (GameGlobal.currLevelIsPopularLevel) keep(KEY.bonusHints, GameData.popularHintData);
  else keep(KEY.hints, GameData.hintData);
};

/** True only once on this device. */
export const isFirstVisit = (): boolean => {
  if (game.store.get(KEY.visited) !== '') return false;
  game.store.set(KEY.visited, '1');
  return true;
};
