/*
 * Plays whole rounds through the shell as a guest would, by taps, drags and simulated seconds, and
 * checks texts, visible nodes and stored values. open starts a shell in which a few levels share
 * one small play; win and lose then bring it to the matching popup by a single drag. state and
 * progress read back what has been saved. The tests cover rewards, the way to the next level,
 * levels in rehearsal, the clock, hints and hidden gestures.
 */
import { game } from 'engine';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { describe, expect, test } from 'vitest';

const goose = { scene, sounds };
const LEVEL = 'Canvas/game/levelContent/900_lv_1';
const RESULT = 'Canvas/game/resultLayer/panel/body';

/**
 * Whatever a test passes in around comes last, so its plays replace the whole default list instead
 * of adding to it.
 */
const open = (around: Parameters<typeof openShell>[0] = {}): Guest =>
  openShell({ plays: { '544_1': goose, '516_75': goose, '110_5': goose, '850_1': goose }, ...around });

/**
 * The play is decided by one drag: bread on the goose wins, a stone loses. The extra second gives
 * the popup time to come in before its buttons are tapped.
 */
const win = async (guest: Guest): Promise<void> => {
  await guest.drag(`${LEVEL}/table/bread`, `${LEVEL}/goose`);
  await guest.until('Canvas/game/resultLayer');
  await guest.run({ seconds: 1 });
};
const lose = async (guest: Guest): Promise<void> => {
  await guest.drag(`${LEVEL}/table/stone`, `${LEVEL}/goose`);
  await guest.until('Canvas/game/failLayer');
  await guest.run({ seconds: 1 });
};
/**
 * Nothing saved yet reads as an empty object, so a test can compare single fields without a check
 * of its own.
 */
const state = ({ stored }: Guest) => JSON.parse(stored.Find ?? '{}');
/**
 * Takes the first list of the saved progress, whose entries carry id, pass and unlock.
 */
const progress = ({ stored }: Guest) => JSON.parse(stored.levelDate ?? '[]')[0];

test('from the first tap to the second level', async () => {
  const guest = open();
  await guest.enter('544_1');
  expect(guest.texts).toContain('时间:299s');
  await win(guest);
  expect([guest.texts.includes('首通奖励'), guest.texts.includes('这娃到底随谁'), guest.stored.Lv_COMP_TIME]).toEqual([true, true, '1']);
  // Passing the first level must also unlock the second, which itself stays unpassed.
  expect(progress(guest).slice(0, 2)).toEqual([
    { id: 1, pass: true, unlock: true },
    { id: 2, pass: false, unlock: true },
  ]);
  await guest.tap(`${RESULT}/normal`);
  await guest.until('Canvas/game/boxLayer');
  expect(state(guest)).toMatchObject({ gold: 100, energy: 50, key: 1 });
  await guest.tap('Canvas/game/boxLayer/panel/continue');
  await guest.enter('516_75');
  await win(guest);
  await guest.tap(`${RESULT}/video`);
  await guest.until('Canvas/game/boxLayer');
  // The video pays 500 gold, five times the 100 of the first win, on top of what was there; the
  // keys rise from 1 to 3.
  expect(state(guest)).toMatchObject({ gold: 600, key: 3 });
});

describe('after a level', () => {
  test('a second win pays less, and leads on without its reward', async () => {
    // The first level is stored as passed, so this win is a repeated one and the popup has a next
    // button.
    const guest = open({ stored: { levelDate: '[[{"id":1,"pass":true,"unlock":true}]]' } });
    await guest.enter('544_1');
    await win(guest);
    expect(guest.texts).toContain('+20');
    await guest.tap('Canvas/game/resultLayer/panel/next');
    await guest.until(() => guest.level && guest.texts.includes('第2关'));
    // The offered 20 gold must not arrive, because going on turns the reward down.
    expect([guest.sees('Canvas/game/resultLayer'), state(guest).gold]).toEqual([false, 0]);
  });

  // Each row names a button of the lost popup and a text that proves where it led.
  test.each([
    ['reset', () => 'the same level', '第1关'],
    ['skip', () => 'the next level', '第2关'],
    ['back', () => 'the level list', '1/36'],
  ])('a lost one leads on by "%s"', async (button, _, text) => {
    const guest = open();
    await guest.enter('544_1');
    await lose(guest);
    await guest.tap(`Canvas/game/failLayer/panel/${button}`);
    await guest.run({ seconds: 1 });
    expect([guest.texts.includes(text), guest.find('Canvas/game/failLayer')]).toEqual([true, null]);
  });

  test('the next one is still in rehearsal', async () => {
    // Only the first level can be played here, so skipping it has to end at the list with a
    // notice.
    const guest = open({ plays: { '544_1': goose } });
    await guest.enter('544_1');
    await lose(guest);
    await guest.tap('Canvas/game/failLayer/panel/skip');
    await guest.run({ seconds: 0.5 });
    expect(guest.texts).toEqual(expect.arrayContaining(['这一关还在排练，敬请期待', '1/36']));
  });
});

test('behind the last play that is ready, the troupe takes a bow once, and all can be played again', async () => {
  const guest = open({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  await win(guest);
  expect(guest.texts).toContain('下一场，还在排练');
  await guest.tap(`${RESULT}/normal`);
  await guest.tap('Canvas/game/boxLayer/panel/continue');
  // The first time, the curtain call comes after the box and has to be closed before the level can
  // be entered again.
  await guest.tap('Canvas/curtainCall/panel/close');
  await guest.run({ seconds: 0.5 });
  await guest.enter('544_1');
  await win(guest);
  await guest.tap('Canvas/game/resultLayer/panel/next');
  await guest.run({ seconds: 0.5 });
  // The second win leads to the notice and the level list, without another curtain call.
  expect([guest.texts.includes('这一关还在排练，敬请期待'), guest.sees('Canvas/level'), guest.find('Canvas/curtainCall')]).toEqual([
    true,
    true,
    null,
  ]);
});

test('the clock of a level without a panel rests during a break, and gives its time back', async () => {
  const guest = open();
  await guest.enter('544_1');
  await guest.tap('Canvas/game/top/bar/title/exit');
  await guest.run({ seconds: 60 });
  await guest.tap('Canvas/game/exitLayer/panel/close');
  // 60 seconds of break and 290 of play would together outlast the 299 on the clock. That 6 to 9
  // seconds are left shows that the break was not counted.
  await guest.run({ seconds: 290 });
  expect(guest.texts.find((text) => text.startsWith('时间'))).toMatch(/:[6-9]s/);
  await guest.until('Canvas/game/timeoverLayer');
  await guest.tap('Canvas/game/timeoverLayer/panel/reset');
  await guest.run({ seconds: 2 });
  expect(guest.texts.find((text) => text.startsWith('时间'))).toMatch(/:29[6-9]s/);
});

test('who begins anew while the tick of his first win shows still gets to see it with the next one', async () => {
  const guest = open();
  await guest.enter('544_1');
  await guest.drag(`${LEVEL}/table/bread`, `${LEVEL}/goose`);
  // Waits only until the win is saved, not for the result popup as win does, so the restart falls
  // in between.
  await guest.until(() => progress(guest)[0].pass);
  await guest.tap('Canvas/game/top/restart');
  await guest.run({ seconds: 2 });
  await win(guest);
  // The restarted level still counts as a first win, yet the number of completed levels stays at
  // 1.
  expect([guest.texts.includes('首通奖励'), guest.stored.Lv_COMP_TIME]).toEqual([true, '1']);
});

test('a free hint pays for one level only', async () => {
  const guest = open();
  await guest.enter('544_1');
  await guest.tap('Canvas/game/bottom/hint');
  await guest.run({ seconds: 1 });
  // The first hint uses up the free one, so the stored count drops to 0.
  expect([guest.texts.some((text) => text.startsWith('1. ')), guest.stored.hintfreecount]).toEqual([true, '0']);
  await guest.tap('Canvas/game/titleLayer/panel/ok');
  await guest.run({ seconds: 1 });
  await guest.tap('Canvas/game/bottom/hint');
  await guest.until('Canvas/game/titleLayer');
  // Asking again in the same level opens the hint although no free one is left.
  expect([guest.stored.hintfreecount, game.root.at('Canvas/game').active]).toEqual(['0', true]);
});

test('levels in rehearsal are passed by, and those that are ready later open by themselves', async () => {
  const guest = open({ plays: { '544_1': goose, '110_1': goose }, stored: { Lv_COMP_TIME: '5' } });
  await guest.enter('544_1');
  await win(guest);
  await guest.tap(`${RESULT}/normal`);
  await guest.tap('Canvas/game/boxLayer/panel/continue');
  await guest.run({ seconds: 1 });
  // Another playable level is still waiting, so the troupe must not bow yet.
  expect(guest.find('Canvas/curtainCall')).toBeNull();
  await guest.enter('110_1');
  await win(guest);
  await guest.tap(`${RESULT}/normal`);
  await guest.tap('Canvas/game/boxLayer/panel/continue');
  await guest.until('Canvas/curtainCall');
  // The second shell starts from the saved data of the first, with one more level ready than
  // before.
  const later = open({ stored: guest.stored, plays: { '544_1': goose, '110_1': goose, '516_65': goose } });
  await later.enter('516_65');
  expect(later.texts).toContain('第20关');
});

test('hidden gestures work on every screen, and buttons below them too', async () => {
  const guest = open({ player: 'quick' });
  await guest.enter('544_1');
  await lose(guest);
  // The corners are tapped as points on the screen while the lost popup is open.
  for (const corner of ['leftup', 'rightup', 'leftdown', 'rightdown']) await guest.tap(game.root.at(`Canvas/secrets/tools/${corner}`).toWorld());
  expect(guest.sees('Canvas/secrets/tools/secret')).toBe(true);
  await guest.run({ seconds: 3 });
  expect(guest.sees('Canvas/secrets/tools/secret')).toBe(false);
  // More than enough, as counting begins anew every three seconds.
  for (let i = 0; i < 9; i++) await guest.swipe('Canvas/game/failLayer/panel', 'up');
  expect(guest.find('Canvas/game/failLayer/eff')).not.toBeNull();
  // After the gestures, a button of the popup must still react to a plain tap.
  await guest.tap('Canvas/game/failLayer/panel/reset');
  await guest.until(() => guest.level);
});
