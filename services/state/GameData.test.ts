/*
 * Checks what `GameData` makes of whole, damaged and absent records, how energy grows with time
 * and how seconds are written. `start` puts raw texts into the store and then runs `onInit` and
 * `reconcile` in the order the game needs, as the first replaces all fields and the second fills
 * in the records. The tests then compare the state in memory with what was written back.
 */
import { game, storeOn } from 'engine';
import { beforeEach, describe, expect, test } from 'vitest';
import { GameData, KEY } from './GameData';

const NOON = new Date(2026, 4, 20, 12).getTime();
/**
 * Stands still during a test; time that has gone by is made by setting the kept timestamps back.
 */
let now = NOON;

const start = (kept: Record<string, string> = {}): void => {
  for (const [key, text] of Object.entries(kept)) game.store.set(key, text);
  GameData.onInit();
  GameData.reconcile();
};
const kept = (key: string) => JSON.parse(game.store.get(key));
/**
 * Looks at mode 0 alone, and gives the numbers of the levels, which count from 1.
 */
const passed = (): number[] => (GameData.levelData[0] ?? []).filter((level) => level.pass).map((level) => level.id);
const open = (): number[] => (GameData.levelData[0] ?? []).filter((level) => level.unlock).map((level) => level.id);

beforeEach(() => {
  now = NOON;
  game.reset({ now: () => now });
});

test('a new player has six open levels and one free hint, and all of it is kept', () => {
  start();
  // A start writes the other records back, but not the state: that waits for `storage`.
  expect(game.store.get(KEY.state)).toBe('');
  expect([game.store.get(KEY.freeHints), game.store.get(KEY.bonusHints), game.store.get(KEY.unlocks)]).toEqual(['1', '[]', '[]']);
  expect(kept(KEY.progress)[0]).toHaveLength(143);
  expect(game.store.get(KEY.progress)).toMatch(/^\[\[\{"id":1,"pass":false,"unlock":true\},/);
  expect(game.store.get(KEY.hints)).toMatch(/^\[\[\{"hint":false,"hint1":false,"answer":false\},/);
  expect(open()).toEqual([1, 2, 3, 4, 5, 6]);
  GameData.storage();
  expect(game.store.get(KEY.state)).toBe(
    '{"musicSwitch":true,"effectSwitch":true,"gold":0,"energy":30,"key":0,"key1":0,"fragment":0,"lastAddEnergyTime":0,"year":0,"month":0,"day":0}',
  );
});

describe('what is kept', () => {
  // Each field is judged by itself. A value of another kind is passed over, so "250" leaves gold
  // at 0; 1e999 is read as Infinity, which is no whole number, so energy falls back to 30; 2.5
  // keys become 2. Of a text that breaks off, the fields before the break count.
  test.each([
    ['a whole record', '{"gold":250,"energy":7,"musicSwitch":false}', { gold: 250, energy: 7, musicSwitch: false }],
    ['fields of another kind', '{"gold":"250","energy":null,"key":2,"musicSwitch":0}', { gold: 0, energy: 30, key: 2, musicSwitch: true }],
    ['amounts that can not be', '{"gold":-5,"energy":1e999,"key":2.5,"fragment":4}', { gold: 0, energy: 30, key: 2, fragment: 4 }],
    ['a text that breaks off', '{"gold":250,"key":2,"ener', { gold: 250, key: 2, energy: 30 }],
    ['a foreign text', 'hello', { gold: 0, energy: 30 }],
    ['another shape', '[null]', { gold: 0, energy: 30 }],
    ['nothing', 'null', { gold: 0, energy: 30 }],
  ])('state: %s', (_, text, expected) => {
    start({ [KEY.state]: text });
    expect(GameData.localData).toMatchObject(expected);
    expect(Object.keys(GameData.localData)).toHaveLength(11);
  });

  // The id is 1 wherever this is used, yet levels 1, 2, 3 are expected below: the place in the
  // list decides the number, not the id that was kept.
  const won = '{"id":1,"pass":true,"unlock":true}';
  // Damage costs no more than the record it hits: with a 7 in the seventh place that win is lost,
  // but level 8 keeps its own.
  test.each([
    ['a shorter catalogue', `[[${won},${won},${won}]]`, [1, 2, 3], [1, 2, 3, 4, 5, 6]],
    ['a record that is no record', `[[${won},${won},${won},${won},${won},${won},7,${won}]]`, [1, 2, 3, 4, 5, 6, 8], [1, 2, 3, 4, 5, 6, 7, 8]],
    ['a text that breaks off', `[[${won},${won},{"id":3,"pass":tr`, [1, 2], [1, 2, 3, 4, 5, 6]],
    ['another shape', '{"a":1}', [], [1, 2, 3, 4, 5, 6]],
    ['modes of another shape', '["x"]', [], [1, 2, 3, 4, 5, 6]],
    ['a foreign text', '<html>', [], [1, 2, 3, 4, 5, 6]],
  ])('progress: %s', (_, text, expectedPassed, expectedOpen) => {
    start({ [KEY.progress]: text });
    expect([passed(), open()]).toEqual([expectedPassed, expectedOpen]);
    // The mended list has been written back, so the next start reads a whole one.
    expect(kept(KEY.progress)).toEqual(GameData.levelData);
    expect(GameData.levelData[0]).toHaveLength(143);
  });

  test('a longer catalogue opens nothing by itself', () => {
    start({ [KEY.progress]: `[[${Array(100).fill(won)}]]` });
    // Level 101 stays closed though 100 is won: reading the records does not open what follows a
    // win, that is the work of `leadOn` in progress.ts.
    expect(open()).toHaveLength(100);
  });

  // Zero is a proper count and must not turn into the 1 of a new player; texts that are no count
  // do, and the store is corrected along with it.
  test.each([
    ['0', 0],
    ['12', 12],
    ['many', 1],
    ['-3', 1],
    ['NaN', 1],
    ['null', 1],
  ])('free hints: "%s" are %i', (text, expected) => {
    start({ [KEY.freeHints]: text });
    expect([GameData.hintfreecount, game.store.get(KEY.freeHints)]).toEqual([expected, String(expected)]);
  });

  test('bought hints survive beside damaged ones', () => {
    // The number 1 does not pass for true, and the null in the middle becomes an empty record, so
    // that the third one keeps its place.
    start({ [KEY.hints]: '[[{"hint":true,"hint1":1},null,{"answer":true}]]', [KEY.bonusHints]: 'x' });
    expect(GameData.hintData[0]?.slice(0, 3)).toEqual([
      { hint: true, hint1: false, answer: false },
      { hint: false, hint1: false, answer: false },
      { hint: false, hint1: false, answer: true },
    ]);
    expect(GameData.popularHintData).toEqual([]);
  });

  test('an open mode stays open for a day', () => {
    const hour = 60 * 60 * 1000;
    // One entry within the day, one an hour past it, one without a time and one that is no entry:
    // the first alone may stay.
    const unlocks = [{ leveltype: 0, unlockTime: NOON - 23 * hour }, { leveltype: 1, unlockTime: NOON - 25 * hour }, { leveltype: 'x' }, 5];
    start({ [KEY.unlocks]: JSON.stringify(unlocks) });
    expect(GameData.tempUnlockData).toEqual([unlocks[0]]);
  });

  test('a store that refuses everything stops nothing', () => {
    const refuse = () => {
      throw new Error('blocked');
    };
    // Reading and writing both throw, so the game has to go on from memory: 1 free hint and 2 more
    // make 3.
    game.reset({ store: storeOn({ getItem: refuse, setItem: refuse }) });
    start();
    GameData.addfreehint(2);
    expect([GameData.hintfreecount, open().length]).toEqual([3, 6]);
  });
});

describe('energy', () => {
  const after = (energy: number, seconds: number): unknown[] => {
    start();
    // Has to follow `start`, which would overwrite both fields. Negative seconds put the timestamp
    // into the future, as after a clock that was set back.
    Object.assign(GameData.localData, { energy, lastAddEnergyTime: now - seconds * 1000 });
    const text = GameData.getEnergyRecoveryTime();
    return [GameData.localData.energy, text, (now - GameData.localData.lastAddEnergyTime) / 1000];
  };

  // 250 seconds hold two periods of 100, so 10 becomes 12, and the 50 left over count towards the
  // next point. At 49 one point fills it up, and the rest is dropped. Five seconds into the future
  // lengthen the wait to 105, "01:45"; beyond 100 the count begins again from now.
  test.each([
    ['comes back with time', 10, 250, [12, '00:50', 50]],
    ['stops at fifty', 49, 250, [50, '', 0]],
    ['stays above fifty', 60, 250, [60, '', 0]],
    ['waits for the last second', 49, 99.5, [49, '00:01', 99.5]],
    ['waits a little longer after the clock was set back a little', 10, -5, [10, '01:45', -5]],
    ['waits one period after the clock was set back a year', 10, -365 * 86400, [10, '01:40', 0]],
  ])('%s', (_, energy, seconds, expected) => {
    expect(after(energy, seconds)).toEqual(expected);
  });

  test('a new player starts with fifty, saved point by point', () => {
    start();
    expect(GameData.getEnergyRecoveryTime()).toBe('');
    // The count starts at 0, so 20 points from 30 to 50 move it by 20 times 100000 milliseconds.
    // Memory then goes on to the present time, but the last save was made before that.
    expect(kept(KEY.state)).toMatchObject({ energy: 50, lastAddEnergyTime: 2000000 });
  });
});

// Minutes run on past 59, as there is no place for hours.
test.each([
  [0, '00:00'],
  [59, '00:59'],
  [100, '01:40'],
  [3599, '59:59'],
  [6000, '100:00'],
])('%i seconds read %s', (seconds, text) => {
  expect(GameData.Format_Time_mmss(seconds)).toBe(text);
});
