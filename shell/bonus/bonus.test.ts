/*
 * Takes a simulated guest through the three ways out of the bonus offer: ticket, video and giving
 * up. The tests start from `open`, which enters an ordinary level and reaches the offer by way of
 * the key box. What happened is read from the texts on the screen, the stored values and
 * `GameGlobal`.
 */
import { GameGlobal, ListenerManager, ListenerType } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { expect, test } from 'vitest';

const OFFER = 'Canvas/game/popularLevelLayer/panel';
const goose = { scene, sounds };
const bonus = ['900_1', '900_2', '900_3'];

/** At the offer after the rewards of the first level. */
const open = async (fragment = 0): Promise<Guest> => {
  // The same scene serves each level, so the levels are told apart by their ids alone.
  const plays = Object.fromEntries(['544_1', '516_75', ...bonus].map((id) => [id, goose]));
  const guest = openShell({ plays, bonus, stored: { Find: JSON.stringify({ fragment }) } });
  await guest.enter('544_1');
  await offer(guest);
  return guest;
};
const offer = async (guest: Guest): Promise<void> => {
  ListenerManager.getInstance().trigger(ListenerType.BOXLAYER);
  await guest.run({ seconds: 0.5 });
  await guest.tap('Canvas/game/boxLayer/panel/continue');
  await guest.run({ seconds: 0.5 });
};
const tickets = ({ stored }: Guest): number => JSON.parse(stored.Find ?? '').fragment;

test('a bonus level costs a ticket', async () => {
  const guest = await open(1);
  // Read, not taken to be 0: the place is kept in a static counter that earlier offers may have
  // moved on.
  const offered = GameGlobal.currPopularLevelIndex;
  await guest.tap(`${OFFER}/enter`);
  await guest.run({ seconds: 1 });
  expect([GameGlobal.currLevelData?.localRes, tickets(guest), guest.texts.includes('第1关')]).toEqual([bonus[offered], 0, false]);
  await offer(guest);
  // The next offer is the following level, and after the last the first again: (2 + 1) % 3 = 0.
  expect(GameGlobal.currPopularLevelIndex).toBe((offered + 1) % bonus.length);
  await guest.tap(`${OFFER}/enter`);
  await guest.run({ seconds: 0.5 });
  // The only ticket is spent, so a second try brings the tip and the offer must still be there.
  expect([guest.texts.includes('福利券不足！'), guest.sees(OFFER)]).toEqual([true, true]);
});

test('or a video, and brings no first reward', async () => {
  const guest = await open();
  await guest.tap(`${OFFER}/video`);
  await guest.run({ seconds: 1 });
  expect(bonus).toContain(GameGlobal.currLevelData?.localRes);
  await guest.drag('Canvas/game/levelContent/900_lv_1/table/bread', 'Canvas/game/levelContent/900_lv_1/goose');
  await guest.until('Canvas/game/resultLayer');
  // A finished bonus level must not count as a win: neither the first reward is shown nor the
  // number of wins written.
  expect([guest.texts.includes('首通奖励'), guest.stored.Lv_COMP_TIME]).toEqual([false, undefined]);
});

test('whoever does not want it goes on to the next level', async () => {
  const guest = await open();
  await guest.tap(`${OFFER}/close`);
  await guest.run({ seconds: 1 });
  expect([guest.texts.includes('第2关'), GameGlobal.currLevelData?.localRes]).toEqual([true, '516_75']);
});
