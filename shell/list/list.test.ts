/*
 * Plays through the level list in a whole shell: each test opens one with a chosen store, taps its
 * way in from the start screen, lets time run and then looks at texts, nodes or what was stored.
 * Together they cover the page the list opens at, turning and resizing, the ways past a locked
 * level or a lack of energy, levels in rehearsal and icons that arrive late.
 */
import { game, problems, Sprite } from 'engine';
import { levels } from 'levels';
import { registerLevels } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { openShell } from 'testing/Shell';
import { expect, test, vi } from 'vitest';

const UNLOCK = 'Canvas/level/tempUnlockLayer/panel';
/**
 * Both levels play the same borrowed scene, so "900_lv_1" is the name to expect after entering
 * either of them.
 */
const plays = { '544_1': { scene, sounds }, '110_3': { scene, sounds } };

/** The first levels are won. */
const won = (count: number): Record<string, string> => ({
  levelDate: JSON.stringify([Array.from({ length: count + 1 }, (_, i) => ({ id: i + 1, pass: i < count, unlock: true }))]),
});

// The list opens one level before the first that is still to be won. With 4 to a page, 4 wins give
// index 3 on page 1, and 5 wins give index 4 on page 2. Beyond a height of 2160 a page holds 6: 6
// wins give index 5, still page 1, and 7 give index 6 on page 2. With no wins the index is held at
// 0.
test.each([
  [1920, 0, '1/36'],
  [1920, 4, '1/36'],
  [1920, 5, '2/36'],
  [2160, 6, '2/36'],
  [2161, 6, '1/24'],
  [2340, 7, '2/24'],
  [2340, 142, '24/24'],
])('on a canvas %i high, with %i levels won, it opens at page %s', async (height, count, page) => {
  const guest = openShell({ height, stored: won(count), plays: {} });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toContain(page);
});

// With 40 wins the list opens at index 39, on page 10 of 4 cells, which begins with number 37.
// Growing to 6 cells a page, refit keeps that first index, 36, and finds it on page 7, again in
// the first place.
test('the same levels stay in the window when it grows', async () => {
  const guest = openShell({ stored: won(40), plays: {} });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toEqual(expect.arrayContaining(['10/36', '37']));
  game.resize(2300);
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toEqual(expect.arrayContaining(['7/24', '37']));
});

test('swipes and arrows turn the pages, to the ends and no further', async () => {
  const guest = openShell({ stored: won(142) });
  await guest.tap('Canvas/PreStartUI/start');
  // With 142 wins the list is already on the last page, numbers 141 to 144, so the right arrow has
  // nowhere to go.
  await guest.tap('Canvas/level/foot/bar/right');
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toEqual(expect.arrayContaining(['36/36', '143']));
  await guest.swipe('Canvas/level/view', 'right');
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toEqual(expect.arrayContaining(['35/36', '137', '140']));
  // The swipe sets out from the cells, and must not count as a tap that opens a level.
  expect(game.root.at('Canvas/game').active).toBe(false);
});

test('a thumb that rests on a level keeps nobody from turning the page', async () => {
  const guest = openShell();
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.5 });
  // This touch starts and is not ended, so it still rests on its cell while the swipe is made
  // elsewhere.
  game.touches.put('start', guest.place('Canvas/level/view/content/1/110_5'), 9);
  await guest.run({ seconds: 1 });
  await guest.swipe('Canvas/level/view/content/1/850_1', 'left');
  await guest.run({ seconds: 0.5 });
  expect(guest.texts).toContain('2/36');
});

// The columns are the button, the gold at the start and the gold left after playing; null means
// the purchase is refused, here for want of a single coin.
test.each([
  ['gold', 100, 0],
  ['video', 0, 0],
  ['gold', 99, null],
])('a locked level opens for "%s" with %i gold', async (button, gold, left) => {
  const guest = openShell({ plays, stored: { Find: JSON.stringify({ gold }) } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('110_3');
  await guest.tap(`${UNLOCK}/${button}`);
  await guest.run({ seconds: 0.7 });
  expect(guest.texts).toContain(left === null ? '金币不足' : '解锁成功');
  // Level 110_3 is the seventh of the first mode, hence index 6 in the store.
  expect(JSON.parse(guest.stored.levelDate ?? '')[0][6].unlock).toBe(left !== null);
  if (left === null) return;
  await guest.run({ seconds: 1 });
  await guest.enter('110_3');
  expect([guest.level?.name, JSON.parse(guest.stored.Find ?? '').gold]).toEqual(['900_lv_1', left]);
});

test('whoever has too little energy for a level gets some, and then gets in', async () => {
  const lastAddEnergyTime = new Date('2026-03-02T10:00').getTime();
  const guest = openShell({ plays, stored: { Find: JSON.stringify({ energy: 2, lastAddEnergyTime }) } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('544_1');
  // The first tap on the level finds less energy than its entry asks for and brings up this layer
  // instead of the game. The second, after the video, gets in.
  await guest.tap('Canvas/addEnergyLayer/panel/video');
  await guest.tap('Canvas/addEnergyLayer/panel/close');
  await guest.run({ seconds: 0.5 });
  await guest.enter('544_1');
  expect([guest.level?.name, JSON.parse(guest.stored.Find ?? '').energy]).toEqual(['900_lv_1', 17]);
});

test('three videos open all levels for a day', async () => {
  const guest = openShell({ plays });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('110_3');
  for (const count of [1, 2]) {
    await guest.tap(`${UNLOCK}/watch`);
    await guest.run({ seconds: 0.1 });
    expect(guest.texts).toContain(`开始欣赏(${count}/3)`);
  }
  // The third video opens the levels and closes the popup, so there is no count left to look for.
  await guest.tap(`${UNLOCK}/watch`);
  await guest.run({ seconds: 1 });
  await guest.enter('110_3');
  expect(guest.level?.name).toBe('900_lv_1');
});

test('a level in rehearsal says so and stays closed', async () => {
  const guest = openShell({ plays });
  await guest.tap('Canvas/PreStartUI/start');
  // This level is not among the plays. The cell checks that before it looks at the lock, so a
  // notice appears and no offer to unlock.
  await guest.tapLevel('516_75');
  await guest.run({ seconds: 0.5 });
  expect([guest.texts.includes('这一关还在排练，敬请期待'), guest.sees('Canvas/level')]).toEqual([true, true]);
});

test('icons that could not be fetched come when the net is back', async () => {
  const guest = openShell({ plays: {} });
  let isOnline = false;
  const fetchIcon = levels.icons?.['850_1'];
  // The flag is read at each call, so the same loader fails at first and delivers once the net is
  // back.
  const icons = { '850_1': async () => (isOnline && fetchIcon ? fetchIcon() : Promise.reject(new Error('offline'))) };
  registerLevels({ ...levels, icons });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.5 });
  // Empties the shared list in place, dropping whatever the offline phase has left in it.
  problems.length = 0;
  isOnline = true;
  game.events.emit('online');
  await vi.waitFor(() => expect(guest.at('Canvas/level/view/content/1/850_1/icon').the(Sprite).picture).not.toBeNull());
});
