/*
 * Plays the level through its touches and reads the meter, the store and what can be seen. Most
 * tests open the level, drum with tickle and then look at the controller. The meter gains 1 with
 * each tickle, loses 1 each second and wins at 150, so the pause between taps decides how a test
 * goes. After a restart the controller has to be fetched again from the root.
 */
import { game } from 'engine';
import { type Level, openLevel } from 'testing';
import { expect, test } from 'vitest';
import { lv516_52_LevelCtrl } from './controller';

const KEY = 'lv516_52_skinDate';

/**
 * The button appears before the opening is over, so a moment more is run before anybody taps.
 */
const open = async (): Promise<Level> => {
  const level = await openLevel('516_52', { player: 'quick' });
  await level.until('punish_btn', { within: 20 });
  await level.run({ seconds: 0.2 });
  return level;
};
const tickle = async (level: Level, taps: number, pause: number): Promise<void> => {
  // The number of taps is only an upper bound: the loop ends as soon as the button has faded out,
  // which happens when the meter is full.
  for (let i = 0; i < taps && level.sees('punish_btn'); i++) {
    await level.tap('punish_btn');
    await level.run({ seconds: pause });
  }
};

test('whoever tickles without a break makes him pay for everybody', async () => {
  const level = await open();
  await tickle(level, 300, 0.1);
  await level.until('continue');
  // The photo takes taps only after a wait of 0.5 seconds that follows its buttons.
  await level.run({ seconds: 0.6 });
  await level.tap('continue');
  await level.until(() => level.result, { within: 15 });
  expect([level.result, level.sees('bill')]).toEqual(['won', true]);
});

test('he gets hold of himself as soon as the hand rests, which is told, and in the end the clock wins', async () => {
  const level = await open();
  const { levelup } = level.root.the(lv516_52_LevelCtrl);
  // A pause of 1.1 seconds is longer than the drain's beat of one second, so each tap is lost
  // again before the next one.
  await tickle(level, 6, 1.1);
  expect([levelup, level.root.the(lv516_52_LevelCtrl).levelup, level.sees('gudiehint')]).toEqual([0, 0, true]);
  await level.until(() => level.result, { within: 310 });
  expect(level.result).toBe('lost');
});

// The resting thumb counts as well where its touch tickles, on the button and on him: 1 + 8 = 9.
// Elsewhere only the eight taps count.
test.each([
  ['punish_btn', 9],
  ['camera', 8],
  ['items/2', 8],
  ['boss', 9],
  ['canvas', 8],
  ['portraits', 8],
])('one thumb drums while the other one rests on "%s"', async (place, count) => {
  const level = await open();
  const before = level.root.the(lv516_52_LevelCtrl).levelup;
  await level.touch(place);
  await tickle(level, 8, 0);
  expect(level.root.the(lv516_52_LevelCtrl).levelup - before).toBe(count);
});

test('a tool that is only put on him tickles him once', async () => {
  const level = await open();
  const { x, y } = level.place('boss');
  const before = level.root.the(lv516_52_LevelCtrl).levelup;
  // The way across him is shorter than a stroke of 240, so the one tickle comes from letting go.
  await level.drag('items/1', { x, y: y - 60 }, { seconds: 0.2 });
  expect(level.root.the(lv516_52_LevelCtrl).levelup - before).toBe(1);
});

test.each(['boss', 'punish_btn'])('whoever rubs "%s" tickles him too, with the tool that is brought along', async (place) => {
  const level = await open();
  const { x, y } = level.place(place);
  // Six points, 180 apart, make 900 units of rubbing, enough for three strokes of 240.
  const sides = [-90, 90, -90, 90, -90, 90].map((by) => ({ x: x + by, y }));
  await level.drag('items/2', place, { via: sides, seconds: 1 });
  expect([level.root.the(lv516_52_LevelCtrl).levelup > 2, level.sees('items/2/xuanzhong')]).toEqual([true, true]);
});

test('a costume comes with a video and stays; what is damaged in the store begins anew', async () => {
  game.store.set(KEY, '[true,"yes"');
  const level = await open();
  expect(game.store.get(KEY)).toBe('[true,false,false]');
  await level.tap('rolesbar/1');
  // The first tap only pays: the video sign goes, but the costume isn't on him before the second
  // tap.
  expect([game.store.get(KEY), level.sees('rolesbar/1/shipin'), level.sees('boss/headgear/jk')]).toEqual(['[true,true,false]', false, false]);
  await level.tap('rolesbar/1');
  expect(level.sees('boss/headgear/jk')).toBe(true);
});

test('a costume that is brought to him is put on, and doesn’t tickle', async () => {
  const level = await open();
  const { x, y } = level.place('boss');
  // It is pulled further than 100 units, so he wears it right after the video, without a second
  // tap.
  await level.drag('rolesbar/1', { x, y: y - 60 }, { seconds: 0.2 });
  expect([level.sees('boss/headgear/jk'), level.root.the(lv516_52_LevelCtrl).levelup]).toEqual([true, 0]);
});

test('whoever takes the photo again knows the rule', async () => {
  const level = await open();
  await tickle(level, 300, 0.1);
  await level.until('restart');
  await level.run({ seconds: 0.6 });
  await level.tap('restart');
  await level.run({ seconds: 1 });
  expect([level.sees('startScene'), level.sees('meter'), level.root.the(lv516_52_LevelCtrl).levelup]).toEqual([false, true, 0]);
});

test('no costume is put on or paid for while he gives in, but for the photo he may change', async () => {
  const level = await open();
  // The place is noted beforehand, because the costumes are hidden when he gives in and the tap
  // shall land where one hung.
  const costume = level.place('rolesbar/1');
  await tickle(level, 300, 0.03);
  await level.tap(costume);
  await level.until('continue');
  await level.run({ seconds: 1.5 });
  expect(game.store.get(KEY)).toBe('[true,false,false]');
  // The first tap pays for the costume, the second one puts it on.
  for (let i = 0; i < 2; i++) {
    await level.tap('rolesbar/1');
    await level.run({ seconds: 0.6 });
  }
  expect(level.sees('loser/headgear/jk')).toBe(true);
});

test('a thumb that drums on when the photo comes doesn’t take it again', async () => {
  const level = await open();
  const thumb = level.place('punish_btn');
  await tickle(level, 300, 0.03);
  // The taps follow each other faster than the 0.4 seconds of rest the photo waits for, so its
  // buttons don't listen yet.
  for (let i = 0; i < 40; i++) {
    await level.tap(thumb);
    await level.run({ seconds: 0.1 });
  }
  expect(level.sees('continue')).toBe(true);
  await level.run({ seconds: 0.6 });
  await level.tap('continue');
  await level.until(() => level.result, { within: 15 });
  expect(level.result).toBe('won');
});
