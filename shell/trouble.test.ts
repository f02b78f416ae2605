/*
 * Puts the whole shell through mishaps: broken saves, stray fingers, double taps, slow or lost
 * levels, late reports and a second window. Most tests enter a level that serves the small goose
 * fixture, win it with `win`, and then compare what is seen with what was stored. Saves are
 * carried from one guest to the next through `stored`, as when the game is closed and opened
 * again.
 */
import { game, Label } from 'engine';
import { type LevelBundle, ListenerManager, ListenerType } from 'services';
import { KEY } from 'services/state/GameData';
import { catchUp } from 'shell/catchUp';
import { stepBack } from 'shell/stepBack';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell, TEXTS } from 'testing/Shell';
import { expect, test } from 'vitest';

const goose = { scene, sounds };
/**
 * The fixture's root keeps this name whichever number of the list it is served under, such as
 * 544_1 or 110_5.
 */
const LEVEL = 'Canvas/game/levelContent/900_lv_1';

/**
 * Counts active levels only, so that a second one standing beside the first is noticed.
 */
const levels = (): number => game.root.at('Canvas/game/levelContent').children.filter((one) => one.active).length;
const title = (): string => game.root.at('Canvas/game/titleLabel').the(Label).text;
/**
 * Feeding the bread to the goose wins the fixture. The extra second lets the result popup settle
 * before a test taps on it.
 */
const win = async (guest: Guest): Promise<void> => {
  await guest.drag(`${LEVEL}/table/bread`, `${LEVEL}/goose`);
  await guest.until('Canvas/game/resultLayer');
  await guest.run({ seconds: 1 });
};

// Broken JSON, the wrong shape, a negative number and plain length are put under all keys at once.
// The gold must come out as exactly 100, the reward of a first win, so nothing of the bad text may
// leak into the sum.
test.each(['', '{', 'null', '[[[]]]', '{"gold":{}}', '-1', 'x'.repeat(5000)])('"%.20s" under every key keeps nobody from playing', async (text) => {
  const guest = openShell({ plays: { '544_1': goose }, stored: Object.fromEntries(Object.values(KEY).map((key) => [key, text])) });
  await guest.enter('544_1');
  await win(guest);
  await guest.tap('Canvas/game/resultLayer/panel/body/normal');
  await guest.run({ seconds: 1 });
  expect(JSON.parse(guest.stored.Find ?? '')).toMatchObject({ gold: 100 });
});

test('whoever closes the game finds everything as it was', async () => {
  const first = openShell({ plays: { '544_1': goose } });
  await first.enter('544_1');
  await win(first);
  const second = openShell({ plays: { '544_1': goose }, stored: first.stored });
  await second.enter('544_1');
  await win(second);
  await second.tap('Canvas/game/resultLayer/panel/body/normal');
  const third = openShell({ stored: second.stored });
  await third.run({ seconds: 1 });
  // The first guest leaves without tapping a reward, yet its 100 are kept; the second win of the
  // same level adds 20, which makes 120. The count of completed levels stays at 1, because a
  // repeat does not raise it.
  expect([third.texts.includes('120'), third.stored.Lv_COMP_TIME]).toEqual([true, '1']);
});

test.each([
  ['the closed curtain', 0],
  ['bare ground', 1.5],
])('a thumb that rests on %s keeps nobody from playing, nor does it on a popup', async (_, seconds) => {
  const guest = openShell({ plays: { '544_1': goose } });
  // This touch starts and has no end, so the finger stays down while the other taps and the drag
  // go on.
  const rest = (): void => game.touches.put('start', { x: 10, y: 900 }, 9);
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('544_1');
  await guest.run({ seconds });
  rest();
  await guest.run({ seconds: 2 });
  await win(guest);
  rest();
  await guest.tap('Canvas/game/resultLayer/panel/body/normal');
  await guest.until('Canvas/game/boxLayer');
});

test("the phone's way back asks before it leaves a level, and leaves the game from the start screen only", async () => {
  const guest = openShell({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  // Gives what `stepBack` returned, followed by whether the pause layer, the list and the start
  // screen are seen.
  const back = async (): Promise<unknown[]> => {
    const isInside = stepBack();
    await guest.run({ seconds: 1 });
    return [isInside, ...['game/exitLayer', 'level', 'PreStartUI'].map((path) => guest.sees(`Canvas/${path}`))];
  };
  // Inside a level the steps open the pause layer, close it and open it again; none of them leaves
  // the level. Only the layer's own exit button does that.
  expect([await back(), await back(), await back()]).toEqual([
    [true, true, false, false],
    [true, false, false, false],
    [true, true, false, false],
  ]);
  await guest.tap('Canvas/game/exitLayer/panel/exit');
  await guest.run({ seconds: 1 });
  // From the list one step leads to the start screen. There the next one returns false, the sign
  // that nothing is left to close.
  expect([await back(), await back()]).toEqual([
    [true, false, false, true],
    [false, false, false, true],
  ]);
});

test.each([
  ['the unlock popup', 'Canvas/level', 'Canvas/level/tempUnlockLayer'],
  ['the settings', 'Canvas/PreStartUI', 'Canvas/settingLayer'],
])('the way back closes %s, and no more than that', async (_, screen, popup) => {
  const guest = openShell();
  if (screen === 'Canvas/level') {
    await guest.tap('Canvas/PreStartUI/start');
    await guest.tapLevel('110_3');
  } else await guest.tap('Canvas/PreStartUI/setting');
  await guest.until(popup);
  await guest.run({ seconds: 0.5 });
  // Both steps come with no time between them, so the second meets a popup that is just closing.
  // It must still return true and must not act on the screen below.
  expect([stepBack(), stepBack()]).toEqual([true, true]);
  await guest.run({ seconds: 1 });
  expect([guest.sees(screen), guest.find(popup)]).toEqual([true, null]);
});

test('the way back turns down no reward, and closes first what lies above it', async () => {
  const guest = openShell({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  await win(guest);
  // Opens the energy popup on top of the result, so that there are two layers to step back from.
  ListenerManager.getInstance().trigger(ListenerType.OPEN_ADDENERGYLAYER);
  await guest.run({ seconds: 1 });
  // The first step closes the energy popup. The second finds the result on top, which has to stay,
  // since closing it would lose the reward.
  for (const _ of [1, 2]) {
    expect(stepBack()).toBe(true);
    await guest.run({ seconds: 1 });
    expect([guest.find('Canvas/addEnergyLayer'), guest.sees('Canvas/game/resultLayer')]).toEqual([null, true]);
  }
});

test('a reward is taken once, however fast one taps', async () => {
  const guest = openShell({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  await win(guest);
  const panel = guest.at('Canvas/game/resultLayer/panel/body');
  // No time runs between these taps, so the later ones arrive before the panel can go away. Gold
  // of 100 shows that just one of them paid.
  for (const button of ['normal', 'video', 'normal']) {
    const point = panel.at(button).toWorld();
    game.touches.put('start', point);
    game.touches.put('end', point);
  }
  await guest.run({ seconds: 2 });
  expect([JSON.parse(guest.stored.Find ?? '').gold, guest.sees('Canvas/game/boxLayer')]).toEqual([100, true]);
});

test('a level that begins anew while it is fetched stands there once', async () => {
  // Replaced at once by the promise below; it lets the test decide when the level arrives.
  let arrive: (play: LevelBundle) => void = () => {};
  const play = new Promise<LevelBundle>((resolve) => {
    arrive = resolve;
  });
  const guest = openShell({ plays: { '516_75': () => play } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('516_75');
  await guest.run({ seconds: 1 });
  // With the first start, three beginnings now wait for the same bundle. When it arrives, one
  // level may stand there, not three.
  for (let i = 0; i < 2; i++) ListenerManager.getInstance().trigger(ListenerType.RESTART_GAME);
  await guest.run({ seconds: 1 });
  // Nothing is written before its letters are there.
  expect(title()).toBe('');
  arrive(goose);
  await guest.run({ seconds: 1 });
  expect([levels(), guest.sees('Canvas/WaitingUI'), title()]).toEqual([1, false, TEXTS.level]);
});

test('a level that never comes leads back to the list, and can be tried again', async () => {
  let tries = 0;
  // The first call gives a promise that stays open for good, and later calls give the goose. So
  // the first try has to run into the time limit and the second can succeed.
  const load = (): Promise<LevelBundle> => (tries++ ? Promise.resolve(goose) : new Promise(() => {}));
  const guest = openShell({ plays: { '110_5': load } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.tapLevel('110_5');
  // Long enough for the wait to be given up: the message and the page number of the list must both
  // be there by then.
  await guest.run({ seconds: 5.5 });
  expect(guest.texts).toEqual(expect.arrayContaining(['加载超时', '1/36']));
  await guest.enter('110_5');
  expect(levels()).toBe(1);
});

test('a popup that was left open does not come back with the next level', async () => {
  const guest = openShell({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  await guest.tap('Canvas/game/top/bar/title/exit');
  // Brings the fail popup while the exit popup is still open, so that the level is left with both
  // of them up.
  ListenerManager.getInstance().trigger(ListenerType.FAIL_LAYER);
  await guest.run({ seconds: 1 });
  await guest.tap('Canvas/game/failLayer/panel/back');
  await guest.enter('544_1');
  // Neither may be found at all after entering again.
  expect([guest.find('Canvas/game/exitLayer'), guest.find('Canvas/game/failLayer')]).toEqual([null, null]);
});

test('what a level reports after its win comes too late', async () => {
  const guest = openShell({ plays: { '544_1': goose } });
  await guest.enter('544_1');
  await win(guest);
  // Both reports come after the win is settled. A second success would raise the count to 2, and a
  // failure would open its popup over the result.
  for (const late of [ListenerType.FAIL_LAYER, ListenerType.SUCCESS_LAYER]) ListenerManager.getInstance().trigger(late);
  await guest.run({ seconds: 1 });
  expect([guest.stored.Lv_COMP_TIME, guest.find('Canvas/game/failLayer')]).toEqual(['1', null]);
});

test('the second half of a double tap changes nothing on what has just come', async () => {
  const guest = openShell({ plays: { '544_1': goose }, stored: { levelDate: '[[{"id":1,"pass":true,"unlock":true}]]' } });
  // The place is looked up once, before the first tap. Both taps therefore hit the same point of
  // the screen, even if something else lies there by the second one; `up` shifts that point.
  const tapTwice = async (path: string, up = 0): Promise<void> => {
    const { x, y } = guest.place(path);
    for (let tap = 0; tap < 2; tap++) {
      for (const kind of ['start', 'end'] as const) game.touches.put(kind, { x, y: y + up });
      // A pause of 0.15 seconds is enough for the first tap to change the screen and short enough
      // to still count as a double tap.
      await guest.run({ seconds: 0.15 });
    }
    await guest.run({ seconds: 1 });
  };
  // Where the button for the next page lies, and then the one for the settings.
  await tapTwice('Canvas/PreStartUI/start', -40);
  // Still the first page: the second tap did not turn it.
  expect(guest.texts).toContain('1/36');
  await tapTwice('Canvas/level/back');
  expect([guest.sees('Canvas/PreStartUI'), guest.find('Canvas/settingLayer')]).toEqual([true, null]);
  await guest.enter('544_1');
  // It is as if one video had been watched.
  await tapTwice('Canvas/game/top/addtime');
  // Exactly one text shows a time from 400 to 499 seconds, so the extra time was not added twice.
  expect(guest.texts.filter((text) => /^时间:4\d\ds$/.test(text))).toHaveLength(1);
  await win(guest);
  await tapTwice('Canvas/game/resultLayer/panel/body/normal');
  // The box has come, but the second tap has not opened it: there are still no keys.
  expect([guest.sees('Canvas/game/boxLayer'), JSON.parse(guest.stored.Find ?? '').key]).toEqual([true, 0]);
  // The button that opens the box comes to the same place.
  await tapTwice('Canvas/game/boxLayer/panel/video');
  expect([guest.sees('Canvas/game/boxLayer'), JSON.parse(guest.stored.Find ?? '').key]).toEqual([true, 3]);
});

test('what is won in another window counts in this one too', async () => {
  const guest = openShell({ plays: { '544_1': goose, '516_75': goose } });
  await guest.enter('544_1');
  // Writes behind the running game's back, as another window would: more gold, and a second level
  // passed.
  Object.assign(guest.stored, {
    Find: '{"gold":500,"key":1}',
    levelDate: '[[{"id":1,"pass":true,"unlock":true},{"id":2,"pass":true,"unlock":true}]]',
  });
  // Without this the game would go on from what it knew before, and its next save would overwrite
  // the other window's.
  catchUp();
  await win(guest);
  await guest.tap('Canvas/game/resultLayer/panel/body/normal');
  await guest.run({ seconds: 1 });
  const [road] = JSON.parse(guest.stored.levelDate ?? '');
  // 500 + 20 = 520, since the level now counts as passed before and pays the smaller reward. The
  // other window's second level is still passed after this one has saved.
  expect([JSON.parse(guest.stored.Find ?? '').gold, road[1].pass]).toEqual([520, true]);
});
