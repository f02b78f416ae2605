/*
 * Buys hints in a played level and checks what opens, what is stored and whether the clock waits.
 * `open` enters the level, swaps in the texts of the test and opens the hint popup; `buy` and
 * `closeText` then work its buttons. Progress is read back from storage, so a second guest given
 * the same storage shows whether purchases last.
 */
import { propPicture } from 'art/pictures';
import { game, Sprite } from 'engine';
import { GameGlobal, type LevelEntry } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { describe, expect, test } from 'vitest';

const HINTS = 'Canvas/game/hintLayer/panel';
const map = propPicture('world-map', 100);

/** At the hints of a level without a panel that has these texts. */
const open = async (texts: Partial<LevelEntry>, stored: Guest['stored'] = {}): Promise<Guest> => {
  const guest = openShell({ stored, plays: { '544_1': { scene, sounds, hints: { map } } } });
  await guest.enter('544_1');
  // Has to come between entering and the tap: the popup builds its buttons from the level data at
  // the moment it is opened. The given texts are spread last and so win over the defaults.
  Object.assign(GameGlobal.currLevelData as LevelEntry, { hint: '', hint1: '', answer: '', ...texts });
  await guest.tap('Canvas/game/top/btn_hint');
  await guest.run({ seconds: 0.5 });
  return guest;
};
/**
 * Only a tap and a pause: on a locked button it should do nothing, on a bought one it opens the
 * text without a video.
 */
const buy = async (guest: Guest, tier: string): Promise<void> => {
  await guest.tap(`${HINTS}/buttons/${tier}`);
  await guest.run({ seconds: 0.5 });
};
const closeText = async (guest: Guest): Promise<void> => {
  await guest.tap('Canvas/game/titleLayer/panel/ok');
  await guest.run({ seconds: 0.5 });
};
const bought = ({ stored }: Guest) => JSON.parse(stored.hintDate ?? '')[0][0];

describe('hints', () => {
  test('are bought one after the other, and stay', async () => {
    const texts = { hint: '看看桌上', hint1: '鹅爱吃面包', answer: '1. 把面包给鹅' };
    const guest = await open(texts);
    // Both are still locked, as each needs the one before it; no text may open and no flag may
    // change.
    await buy(guest, 'answer');
    await buy(guest, 'hint1');
    expect([guest.sees('Canvas/game/titleLayer'), bought(guest)]).toEqual([false, { hint: false, hint1: false, answer: false }]);
    for (const tier of ['hint', 'hint1', 'answer'] as const) {
      await buy(guest, tier);
      expect([guest.texts.includes(texts[tier]), guest.texts.includes('观看成功，获得提示')]).toEqual([true, true]);
      await closeText(guest);
      // Lets the notice of this purchase go, so that the next round does not find the old one.
      await guest.run({ seconds: 2 });
    }
    // A new session with the old storage: the answer opens straight away, and the missing notice
    // shows that nothing was bought again.
    const later = await open(texts, guest.stored);
    await buy(later, 'answer');
    expect([later.texts.includes(texts.answer), later.texts.includes('观看成功，获得提示'), bought(later)]).toEqual([
      true,
      false,
      { hint: true, hint1: true, answer: true },
    ]);
  });

  test('that a level does not have are not sold', async () => {
    const guest = await open({ hint: '看看桌上', answer: '1. 把面包给鹅' });
    // No button is built for a missing tier, and the answer then follows directly on the first
    // hint.
    expect(guest.find(`${HINTS}/buttons/hint1`)).toBe(null);
    await buy(guest, 'hint');
    await closeText(guest);
    await buy(guest, 'answer');
    expect(guest.texts).toContain('1. 把面包给鹅');
  });

  test('can be a picture', async () => {
    // Splitting at `Img-` leaves `map` as the picture's name, sold as a single help under the tier
    // `answer`.
    const guest = await open({ hint: 'Img-map' });
    await buy(guest, 'answer');
    const shown = game.root.at('Canvas/game/titleLayer').all(Sprite);
    // 1.5 is the upper limit of the scale; a larger picture would be held to 450 in width and 420
    // in height.
    expect(shown.filter(({ picture }) => picture === map).map(({ node }) => node.scale)).toEqual([1.5]);
  });

  test('stop the clock while somebody reads them', async () => {
    const guest = await open({ hint: '看看桌上' });
    const time = (): string | undefined => guest.texts.find((text) => text.startsWith('时间'));
    const before = time();
    await guest.run({ seconds: 20 });
    expect(time()).toBe(before);
    await guest.tap(`${HINTS}/close`);
    // The clock is released when the popup unloads, so some time must pass before the label can
    // differ.
    await guest.run({ seconds: 5 });
    expect(time()).not.toBe(before);
  });
});
