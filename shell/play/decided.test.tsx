/*
 * Plays small made-up levels in the whole shell and checks what holds once a move has decided
 * them: a win is stored before it is shown and outlasts clock, popups and restart, while a loss is
 * not stored as a win. The levels put a wait or a finale between the deciding tap and their end,
 * and the tests act inside that gap. The seconds that they run are chosen against a clock of 300.
 */
import { Thing } from 'art/components/Thing';
import { LevelRoot } from 'kits/story/LevelRoot';
import { StoryLevel } from 'kits/story/StoryLevel';
import { type Guest, playInShell } from 'testing/Shell';
import { describe, expect, test } from 'vitest';

/** Won by one tap, but the party afterwards takes longer than the clock has left. */
class LongParty extends StoryLevel {
  override async play(): Promise<void> {
    await this.tapped('door');
    // Tapped at second 290, this lasts until about 310, so the clock would run out in the middle
    // of it.
    await this.wait(20);
    this.win();
  }
}
const scene = (
  <LevelRoot name="party">
    <LongParty />
    <Thing name="door" of="door" />
  </LevelRoot>
);

test('what is won stays won: no clock ends it, and no break starts one again', async () => {
  const guest = await playInShell(scene);
  await guest.run({ seconds: 290 });
  await guest.tap('Canvas/game/levelContent/party/door');
  await guest.tap('Canvas/game/top/bar/title/exit');
  await guest.run({ seconds: 2 });
  await guest.tap('Canvas/game/exitLayer/panel/close');
  // An open "time is up" would keep the level waiting below it, so then the result would not come
  // within these 40 seconds either.
  await guest.until('Canvas/game/resultLayer', { within: 40 });
  expect(guest.find('Canvas/game/timeoverLayer')).toBeNull();
});

test.each([
  ['the pause', 'Canvas/game/top/bar/title/exit', 'Canvas/game/exitLayer/panel/close'],
  ['a hint', 'Canvas/game/bottom/hint', 'Canvas/game/titleLayer/panel/ok'],
])('behind %s the level waits, as long as it takes', async (_, opens, closes) => {
  const guest = await playInShell(scene);
  await guest.tap('Canvas/game/levelContent/party/door');
  await guest.tap(opens);
  // More than the 20 seconds of the party and the 300 of the clock together: a level that went on
  // below the popup would have ended by now.
  await guest.run({ seconds: 400 });
  expect(guest.find('Canvas/game/resultLayer')).toBeNull();
  await guest.tap(closes);
  await guest.until('Canvas/game/resultLayer', { within: 40 });
});

/** Its last picture has the screen to itself. */
class LastPicture extends StoryLevel {
  override async play(): Promise<void> {
    await this.tapped('door');
    await this.finale({ on: 'door' });
    this.win();
  }
}

test.each(['top/restart', 'top/bar/title/jump', 'bottom/hint'])('who taps the last picture does not press "%s" by that', async (button) => {
  const picture = (
    <LevelRoot name="picture">
      <LastPicture />
      <Thing name="door" of="door" />
    </LevelRoot>
  );
  const guest = await playInShell(picture);
  // Noted before the door is tapped, because the later tap has to hit the bare spot where the
  // button was, whatever has become of the button.
  const place = guest.place(`Canvas/game/${button}`);
  await guest.tap('Canvas/game/levelContent/picture/door');
  await guest.run({ seconds: 1 });
  // Who closes the page now has won all the same.
  expect(JSON.parse(guest.stored.levelDate ?? '')[0][0].pass).toBe(true);
  const { level } = guest;
  await guest.tap(place);
  await guest.run({ seconds: 0.5 });
  // The same level object means that it was neither restarted nor skipped, no titleLayer that no
  // hint was opened, and no resultLayer that the tap has not cut the last picture short.
  expect([guest.level === level, guest.find('Canvas/game/titleLayer'), guest.find('Canvas/game/resultLayer')]).toEqual([true, null, null]);
  await guest.until('Canvas/game/resultLayer');
});

/** Each tap is answered for so long that the clock runs out meanwhile. */
class LongAnswer extends StoryLevel {
  override play(): void {
    this.onTap('door', () => this.wait(15));
  }
}

test.each([
  ['a panel of its own', { panel: '110_1' } as const, 'levelContent/answers/timehintsystem/addtime', 'failLayer'],
  ['none', {}, 'top/addtime', 'timeoverLayer'],
])('in a level with %s, seconds that are bought while the last move is still being answered count', async (_, panel, addtime, end) => {
  const answers = (
    <LevelRoot name="answers" {...panel}>
      <LongAnswer />
      <Thing name="door" of="door" />
    </LevelRoot>
  );
  const guest = await playInShell(answers);
  await guest.run({ seconds: 290 });
  await guest.tap('Canvas/game/levelContent/answers/door');
  // This is second 301: the clock's 300 are over, but the answer to the tap lasts until about 305,
  // and the seconds are bought in between.
  await guest.run({ seconds: 11 });
  await guest.tap(`Canvas/game/${addtime}`);
  await guest.run({ seconds: 30 });
  expect(guest.find(`Canvas/game/${end}`)).toBeNull();
  // Bought seconds put the end off without stopping the clock for good, so the loss still has to
  // come.
  await guest.until(`Canvas/game/${end}`, { within: 180 });
});

/** One door is the right one, and it takes a while to show it. */
class TwoDoors extends StoryLevel {
  override async play(): Promise<void> {
    const { name } = await this.tapped('door', 'gate');
    // The shell hears the outcome here, ten seconds before the level ends. A win is recorded on
    // this word, so leaving or restarting during the wait cannot lose it.
    this.decide(name === 'door' ? 'won' : 'lost');
    await this.wait(10);
    if (name === 'door') this.win();
    else this.lose();
  }
}

describe('what counts from the move that decides it', () => {
  const open = () =>
    playInShell(
      <LevelRoot name="doors">
        <TwoDoors />
        <Thing name="door" of="door" x={-150} />
        <Thing name="gate" of="door" x={150} />
      </LevelRoot>,
    );
  // With nothing stored this gives undefined instead of false, which is why the test of the loss
  // asks for "not true".
  const isPassed = ({ stored }: Guest): unknown => JSON.parse(stored.levelDate ?? '[[{}]]')[0][0].pass;

  test('whoever begins anew at once has won, once, and still gets to see it', async () => {
    const guest = await open();
    await guest.tap('Canvas/game/levelContent/doors/door');
    expect(isPassed(guest)).toBe(true);
    await guest.tap('Canvas/game/top/restart');
    await guest.run({ seconds: 2 });
    await guest.tap('Canvas/game/levelContent/doors/door');
    await guest.until('Canvas/game/resultLayer', { within: 20 });
    await guest.run({ seconds: 1 });
    // The second try records its win anew, yet Lv_COMP_TIME stays at 1, and the result still shows
    // the first reward, which the broken-off try never got to show.
    expect([guest.texts.includes('首通奖励'), guest.stored.Lv_COMP_TIME]).toEqual([true, '1']);
  });

  test('whoever leaves at once finds it won on the road', async () => {
    const guest = await open();
    await guest.tap('Canvas/game/levelContent/doors/door');
    await guest.tap('Canvas/game/top/bar/title/exit');
    await guest.run({ seconds: 1 });
    await guest.tap('Canvas/game/exitLayer/panel/exit');
    await guest.run({ seconds: 1 });
    expect([guest.sees('Canvas/level'), isPassed(guest)]).toEqual([true, true]);
  });

  test('a loss is no win, not even when it is left', async () => {
    const guest = await open();
    await guest.tap('Canvas/game/levelContent/doors/gate');
    await guest.tap('Canvas/game/top/restart');
    await guest.run({ seconds: 2 });
    expect(isPassed(guest)).not.toBe(true);
  });
});

test('who does nothing runs out of time', async () => {
  const guest = await playInShell(scene);
  // The clock's 300 seconds and one to spare.
  await guest.until('Canvas/game/timeoverLayer', { within: 301 });
});

test('who runs out of time and gets it back can play on, and the clock runs again', async () => {
  const guest = await playInShell(scene);
  await guest.until('Canvas/game/timeoverLayer', { within: 301 });
  await guest.run({ seconds: 1 });
  await guest.tap('Canvas/game/timeoverLayer/panel/reset');
  await guest.run({ seconds: 5 });
  // A full 300 seconds again, less the 5 just played.
  expect(guest.texts).toContain('时间:295s');
  await guest.tap('Canvas/game/levelContent/party/door');
  await guest.until('Canvas/game/resultLayer', { within: 40 });
});
