/*
 * Checks what a rewarded video does when its reward comes late, after the player has closed a
 * popup, gone to the list or entered another level. The platform's video call is replaced by one
 * that merely keeps the reward, and a test pays it out with "watched" at the moment it wants to
 * examine. What is then checked is the stored progress or gold, and what the screen shows.
 */
import { ListenerManager, ListenerType, Platforms_Android } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { afterEach, expect, test, vi } from 'vitest';

/**
 * All three levels share this scene, so the tests tell them apart by the number in the title, not
 * by their nodes.
 */
const goose = { scene, sounds };
const GAME = 'Canvas/game';

/** A video ends when the test says so. */
const open = async (): Promise<{ guest: Guest; watched: () => Promise<void> }> => {
  const rewards: (() => void)[] = [];
  vi.spyOn(Platforms_Android.prototype, 'showRewardedVideo').mockImplementation((reward) => void rewards.push(reward));
  // Levels 1 to 23 are open and 24 to 30 locked, none of them passed. Index 23 in the tests below
  // is therefore level 24, the first locked one.
  const levelDate = JSON.stringify([Array.from({ length: 30 }, (_, i) => ({ id: i + 1, pass: false, unlock: i < 23 }))]);
  const guest = openShell({ stored: { levelDate }, plays: { '544_1': goose, '110_1': goose, '652': goose } });
  await guest.enter('544_1');
  const watched = async (): Promise<void> => {
    // Taking the rewards out of the list first keeps a second call from paying them again; a video
    // asked for by a reward waits for the next call.
    for (const reward of rewards.splice(0)) reward();
    await guest.run({ seconds: 1 });
  };
  return { guest, watched };
};
const toList = async (guest: Guest): Promise<void> => {
  await guest.tap(`${GAME}/top/bar/title/exit`);
  await guest.run({ seconds: 0.5 });
  await guest.tap(`${GAME}/exitLayer/panel/exit`);
  await guest.until('Canvas/level');
  await guest.run({ seconds: 1 });
};
const progress = ({ stored }: Guest) => JSON.parse(stored.levelDate ?? '[]')[0];
const passed = (guest: Guest): number[] => progress(guest).flatMap(({ id, pass }: { id: number; pass: boolean }) => (pass ? id : []));

// The spy sits on the prototype that the tests share; left in place, it could carry its count of
// calls into the next test.
afterEach(() => vi.restoreAllMocks());

test('a skip wins the level that it was bought for, wherever the player is', async () => {
  const { guest, watched } = await open();
  await guest.tap(`${GAME}/top/bar/title/jump`);
  await toList(guest);
  await guest.enter('110_1');
  await watched();
  // Level 1 is passed because the skip was bought there, while the player stays in level 23 and
  // sees no result for a level that he has left.
  expect([passed(guest), guest.sees(`${GAME}/resultLayer`), guest.texts.includes('第23关')]).toEqual([[1], false, true]);
});

test('who loses, skips and goes elsewhere stays there, and the next level is open', async () => {
  const { guest, watched } = await open();
  await toList(guest);
  await guest.enter('110_1');
  await guest.drag(`${GAME}/levelContent/900_lv_1/table/stone`, `${GAME}/levelContent/900_lv_1/goose`);
  await guest.until(`${GAME}/failLayer`);
  await guest.run({ seconds: 1 });
  await guest.tap(`${GAME}/failLayer/panel/skip`);
  await guest.tap(`${GAME}/failLayer/panel/back`);
  await guest.until('Canvas/level');
  await guest.enter('544_1');
  await watched();
  // The title still says level 1, so the late reward has not pulled the player along; it has just
  // unlocked level 24.
  expect([guest.texts.includes('第1关'), progress(guest)[23].unlock]).toEqual([true, true]);
});

test('who skips a level that he has lost plays the next one, which stays open', async () => {
  const { guest, watched } = await open();
  await toList(guest);
  await guest.enter('110_1');
  // Calls up the loss directly, without the losing move. Unlike in the test before, the player
  // stays here until the reward comes, so it may take him on to level 24.
  ListenerManager.getInstance().trigger(ListenerType.FAIL_LAYER);
  await guest.run({ seconds: 1 });
  await guest.tap(`${GAME}/failLayer/panel/skip`);
  await watched();
  expect([guest.texts.includes('第24关'), progress(guest)[23].unlock]).toEqual([true, true]);
});

test('who takes the plain reward before the video has ended still gets the rest of five', async () => {
  const { guest, watched } = await open();
  await guest.drag(`${GAME}/levelContent/900_lv_1/table/bread`, `${GAME}/levelContent/900_lv_1/goose`);
  await guest.tap(`${GAME}/resultLayer/panel/body/video`);
  await guest.tap(`${GAME}/resultLayer/panel/body/normal`);
  const gold = (): number => JSON.parse(guest.stored.Find ?? '{}').gold;
  expect(gold()).toBe(100);
  await watched();
  // The plain 100 were paid already, so the video adds 400 to make five times the reward, not
  // another 500.
  expect(gold()).toBe(500);
});

test('the level waits for a video until the player is back, and seconds that come late take "time is up" away again', async () => {
  const { guest, watched } = await open();
  await guest.run({ seconds: 290 });
  await guest.tap(`${GAME}/top/addtime`);
  await guest.run({ seconds: 30 });
  expect(guest.find(`${GAME}/timeoverLayer`)).toBeNull();
  // Any touch counts as being back: it ends the break that held the clock with about 10 seconds
  // left, and these now run out.
  await guest.tap({ x: 540, y: 1500 });
  await guest.until(`${GAME}/timeoverLayer`);
  await watched();
  // The clock stood at zero, 180 seconds were bought, and "watched" has let one of them pass.
  expect([guest.find(`${GAME}/timeoverLayer`), guest.texts.find((text) => text.startsWith('时间'))]).toEqual([null, '时间:179s']);
});

test('who taps twice is asked to watch one video, and the level waits for it', async () => {
  const { guest } = await open();
  const button = guest.place(`${GAME}/top/addtime`);
  await guest.tap(button);
  await guest.tap(button);
  const time = (): string | undefined => guest.texts.find((text) => text.startsWith('时间'));
  const before = time();
  await guest.run({ seconds: 20 });
  // One request despite two taps, and the same time on the clock after 20 seconds.
  expect([vi.mocked(Platforms_Android.prototype.showRewardedVideo).mock.calls.length, time()]).toEqual([1, before]);
});

test('a level is unlocked on the list too when its popup has been closed', async () => {
  const { guest, watched } = await open();
  await toList(guest);
  await guest.tapLevel('652');
  await guest.until('Canvas/level/tempUnlockLayer');
  await guest.run({ seconds: 0.5 });
  await guest.tap('Canvas/level/tempUnlockLayer/panel/video');
  // The popup that asked for the video is gone before the reward is paid, so the unlocking must
  // not depend on it.
  await guest.tap('Canvas/level/tempUnlockLayer/panel/close');
  await guest.run({ seconds: 1 });
  await watched();
  await guest.tapLevel('652');
  await guest.until(() => guest.level, { within: 2 });
});
