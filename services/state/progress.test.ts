/*
 * Follows what wins, purchases, watched videos and sign-ins leave behind in `GameData` and the
 * store. Where a test calls `restart`, the state is read anew, so what it expects afterwards must
 * have been saved. Levels are named in two ways: `recordWin` takes the number on the list, from 1,
 * while `isUnlocked` and `buyLevel` take the place, from 0.
 */
import { game } from 'engine';
import { LevelConfig } from 'services/catalogue/LevelConfig';
import { registerLevels } from 'services/catalogue/levels';
import { beforeEach, describe, expect, test } from 'vitest';
import { GameData, KEY } from './GameData';
import { buyLevel, clearsSoFar, countModeVideo, isUnlocked, leadOn, pay, recordWin } from './progress';
import { canSignIn, signIn, signInAhead, signInDays } from './signIn';

const DAY = 24 * 60 * 60 * 1000;
let now = 0;

/** As after closing the game and opening it again. */
const restart = (): void => {
  GameData.onInit();
  GameData.reconcile();
};

beforeEach(() => {
  // One minute before midnight, local time, so that two minutes are enough to reach the next
  // calendar day.
  now = new Date(2026, 4, 20, 23, 59).getTime();
  game.reset({ now: () => now });
  restart();
});

describe('a win', () => {
  const win = (level: number) => {
    GameData.currectlevel = level;
    return recordWin();
  };

  test('is a first clear once only, also after a restart', () => {
    expect(win(1)).toEqual({ isFirst: true, clears: 1, reward: { gold: 100, keys: 1 } });
    // The records are new objects now, so the remembered first win no longer matches, and the kept
    // `pass` makes the next win a repeated one.
    restart();
    expect(win(1)).toEqual({ isFirst: false, clears: 1, reward: { gold: 20, keys: 0 } });
    // The first three clears give as many keys as there are clears, later ones give 1.
    expect([2, 3, 4].map((level) => win(level).reward.keys)).toEqual([2, 3, 1]);
    expect(clearsSoFar()).toBe(4);
  });

  test('opens the next level, and itself where it was reached by skipping', () => {
    win(9);
    restart();
    // Places 8 and 9 are levels 9 and 10; level 8, which was skipped, stays closed.
    expect([7, 8, 9, 142].map(isUnlocked)).toEqual([false, true, true, false]);
    // Nothing follows the last level, and opening the place behind it must not lengthen the list.
    win(143);
    expect(GameData.levelData[0]).toHaveLength(143);
  });

  test('pays five times the gold for a video, never more keys', () => {
    pay(win(1).reward, 5);
    // The first reward is settled by now, so this win counts as a repeated one: 5 times 100 and 20
    // make 520. Were it still due, `recordWin` would hand out the first win again.
    pay(win(1).reward, 1);
    restart();
    expect(GameData.localData).toMatchObject({ gold: 520, key: 1 });
  });
});

test('levels in rehearsal stop nobody, and are open once they are ready', () => {
  /** These can be played, by their numbers on the list. */
  const build = (...numbers: number[]): void => {
    const ids = numbers.map((number) => LevelConfig[0]?.[number - 1]?.localRes ?? '');
    // The loaders may reject, since no level is loaded here; being registered is what counts.
    registerLevels({ titles: {}, scenes: Object.fromEntries(ids.map((id) => [id, () => Promise.reject()])) });
  };
  const areOpen = (...numbers: number[]) => numbers.map((number) => isUnlocked(number - 1));
  build(10, 14);
  // The next level that can be played is 14, so the road opens from 11 up to it and ends before
  // 15.
  recordWin(10);
  expect(areOpen(11, 13, 14, 15)).toEqual([true, true, true, false]);
  // No playable level follows 14, so just the one behind it opens.
  recordWin(14);
  expect(areOpen(15, 16)).toEqual([true, false]);
  restart();
  build(10, 14, 17, 20);
  // Level 17 has become playable since, so the road behind the won 14 now reaches as far as that.
  leadOn();
  expect(areOpen(16, 17, 18)).toEqual([true, true, false]);
});

test('a level costs a hundred gold', () => {
  GameData.addGold(199);
  // The first purchase leaves 99, one too few for the second.
  expect([buyLevel(20), buyLevel(21)]).toEqual([true, false]);
  restart();
  expect([GameData.localData.gold, isUnlocked(20), isUnlocked(21)]).toEqual([99, true, false]);
});

test('three videos open the whole mode until the first start after a day', () => {
  expect([countModeVideo(), countModeVideo(), countModeVideo()].map((video) => video.isOpen)).toEqual([false, false, true]);
  expect(isUnlocked(142)).toBe(true);
  // The day is checked when `reconcile` reads the entries, so it takes the restart to close the
  // mode again.
  now += DAY + 1;
  restart();
  expect([isUnlocked(142), countModeVideo().watched]).toEqual([false, 1]);
});

describe('signing in', () => {
  test('works once a calendar day and goes on where it stopped', () => {
    expect(signIn()).toMatchObject([{ type: 0, num: 50 }]);
    expect(signIn()).toEqual([]);
    now += 2 * 60 * 1000;
    restart();
    expect(signIn()).toMatchObject([{ type: 1, num: 1 }]);
    // Days left out cost nothing: the count stays at 2, and the third day is open.
    now += 9 * DAY;
    expect([canSignIn(), signInDays()]).toEqual([true, 2]);
    expect([GameData.localData.gold, GameData.hintfreecount]).toEqual([50, 2]);
  });

  test('ahead gives the next day, with today if that is open, and ends with the seventh', () => {
    // The reward of the next day comes first, then the one of today.
    expect(signInAhead().map((reward) => reward.num)).toEqual([1, 50]);
    expect(signInAhead().map((reward) => reward.num)).toEqual([100]);
    game.store.set(KEY.signInDays, '6');
    now += DAY;
    // With six days done the seventh is today's, and there is no day after it to add.
    expect(signInAhead().map((reward) => reward.num)).toEqual([500]);
    expect([signInDays(), signInAhead(), canSignIn()]).toEqual([7, [], false]);
  });

  test.each(['-1', 'x', '99', '{}'])('a damaged count "%s" stops nothing', (text) => {
    game.store.set(KEY.signInDays, text);
    expect(signInDays()).toBe(text === '99' ? 7 : 0);
  });
});
