/*
 * Plays the shell with a simulated guest to check both kinds of free gift. The timed ones are
 * followed through their stages on two screens and across a level; the flying one is caught,
 * watched for two minutes and switched off. Stored hint counts show what was paid, visible texts
 * what the player is told.
 */
import { game } from 'engine';
import { GameData } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { openShell } from 'testing/Shell';
import { describe, expect, test } from 'vitest';

const SKY = 'Canvas/PreStartUI/sky';

describe('a present for each minute', () => {
  test.each([
    ['start screen', 'Canvas/PreStartUI/gift', false],
    ['level list', 'Canvas/level/foot/bar/gift', true],
  ])('waits on the %s: the first one is free, later ones are larger', async (_, gift, hasHand) => {
    const guest = openShell();
    // 60 - 17 leaves 00:43, on the level list too, since the wait is counted in game time and not
    // from opening the screen. The tap comes too early, so the stored count stays 1.
    await guest.run({ seconds: 17 });
    if (hasHand) await guest.tap('Canvas/PreStartUI/start');
    await guest.tap(gift);
    expect([guest.texts.includes('00:43'), guest.stored.hintfreecount]).toEqual([true, '1']);
    // Running totals from 1: +1, +2, +3, and +3 again because the last stage repeats.
    for (const hints of ['2', '4', '7', '10']) {
      guest.turnClock('2020-01-01T00:00');
      await guest.until(() => guest.texts.includes('待领取'), { within: 61 });
      expect(guest.sees(`${gift}/hand`)).toBe(hasHand && hints === '2');
      await guest.tap(gift);
      expect([guest.texts.includes('01:00'), guest.stored.hintfreecount]).toEqual([true, hints]);
    }
    await guest.run({ seconds: 3 });
    expect(guest.texts).toContain('10');
  });

  test('comes nearer while a level is played', async () => {
    const guest = openShell({ plays: { '544_1': { scene, sounds } } });
    await guest.enter('544_1');
    await guest.run({ seconds: 60 });
    await guest.tap('Canvas/game/top/bar/title/exit');
    await guest.run({ seconds: 0.5 });
    await guest.tap('Canvas/game/exitLayer/panel/exit');
    await guest.run({ seconds: 0.5 });
    expect(guest.texts).toContain('待领取');
  });
});

describe('the flying present', () => {
  test('can be caught: once for nothing, then for videos', async () => {
    const guest = openShell();
    // Just under 5 seconds, the shortest wait before the first showing.
    await guest.run({ seconds: 4.5 });
    expect(guest.sees(`${SKY}/gift`)).toBe(false);
    for (const [hints, label] of [
      ['2', 'x1'],
      ['5', 'x3'],
      ['8', 'x3'],
    ] as const) {
      await guest.until(`${SKY}/gift`);
      expect(guest.texts).toContain(label);
      await guest.tap(`${SKY}/gift`);
      expect([guest.sees(`${SKY}/gift`), guest.stored.hintfreecount]).toEqual([false, hints]);
    }
  });

  test('never leaves its sky, and comes back if that shrinks', async () => {
    const guest = openShell();
    const sky = game.root.at(SKY);
    const gift = game.root.at(`${SKY}/gift`);
    const places: number[] = [];
    for (let second = 0; second < 120; second++) {
      await guest.run({ seconds: 1 });
      // How far the gift's edge sticks out of the sky on each axis; negative while it is inside.
      places.push(Math.abs(gift.x) + gift.width / 2 - sky.width / 2, Math.abs(gift.y) + gift.height / 2 - sky.height / 2);
    }
    // The gift turns only after a step has crossed the edge; at 100 units a second, a frame of
    // 1/60 second makes about 1.7.
    expect(Math.max(...places)).toBeLessThan(2);
    gift.x = 300;
    sky.width = 400;
    // Enough for the fade of 0.2 seconds, while the drift from the middle comes to about 30 units.
    await guest.run({ seconds: 0.3 });
    expect([Math.hypot(gift.x, gift.y) < 40, gift.opacity]).toEqual([true, 255]);
  });

  test('stays away when it is switched off', async () => {
    const guest = openShell();
    await guest.until(`${SKY}/gift`);
    Object.assign(GameData, { isopenUf0: false });
    // Longer than two waits of 9 seconds, so a timer that kept running would bring the gift back.
    for (let second = 0; second < 20; second++) {
      await guest.run({ seconds: 1 });
      expect(guest.sees(`${SKY}/gift`)).toBe(false);
    }
  });
});
