/*
 * Taps through the key box and the nine boxes and checks what is stored afterwards: keys, tickets,
 * gold and keys still owed. `open` brings the guest to the key box with a given number of keys and
 * wins and a seed for chance; the test of the free boxes calls up their page directly. As prizes
 * are dealt at random, the checks rest on what holds for any deal.
 */
import { problems } from 'engine';
import { ListenerManager, ListenerType } from 'services';
import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { expect, test } from 'vitest';

const KEYS = 'Canvas/game/boxLayer/panel';
const BOXES = 'Canvas/game/openBoxLayer/panel';
const state = ({ stored }: Guest) => JSON.parse(stored.Find ?? '{}');

/** At the key box, after a win. */
const open = async (key: number, clears = '', seed = 1): Promise<Guest> => {
  const guest = openShell({ seed, plays: { '544_1': { scene, sounds } }, stored: { Find: JSON.stringify({ key }), Lv_COMP_TIME: clears } });
  await guest.enter('544_1');
  ListenerManager.getInstance().trigger(ListenerType.BOXLAYER);
  await guest.run({ seconds: 1 });
  return guest;
};
const openBoxes = async (guest: Guest, ...boxes: number[]): Promise<void> => {
  for (const box of boxes) await guest.tap(`${BOXES}/boxes/${box}`);
  await guest.run({ seconds: 0.5 });
};

test.each([0, 2])('with %i keys a video fills the box up', async (key) => {
  const guest = await open(key);
  expect([guest.sees(`${KEYS}/open`), guest.sees(`${KEYS}/continue`)]).toEqual([false, true]);
  await guest.tap(`${KEYS}/video`);
  // Three from either start: the video fills the gap, so 2 keys do not become 5.
  expect([guest.sees(`${KEYS}/open`), state(guest).key]).toEqual([true, 3]);
});

test('three keys open three boxes, two videos all nine; one of them holds a ticket', async () => {
  const guest = await open(5);
  await guest.tap(`${KEYS}/open`);
  await guest.run({ seconds: 1 });
  expect([state(guest).key, guest.sees(`${BOXES}/continue`)]).toEqual([2, false]);
  // The second tap on box 1 finds it open and costs nothing. Boxes 2 and 3 take the other two
  // keys, so box 4 stays shut and brings the tip.
  await openBoxes(guest, 1, 1, 2, 3, 4);
  expect(guest.texts).toContain('钥匙不足！');
  // Each video brings three keys, enough for boxes 4 to 6 and then 7 to 9.
  for (const row of [4, 7]) {
    await guest.tap(`${BOXES}/video`);
    await openBoxes(guest, row, row + 1, row + 2);
  }
  // No key is left, yet no video is offered, since there is no box left to open.
  expect([state(guest).fragment, guest.sees(`${BOXES}/video`), problems]).toEqual([1, false, []]);
  expect(state(guest).gold % 50).toBe(0);
  // Eight boxes hold gold, at least 50 each: 8 * 50 = 400.
  expect(state(guest).gold).toBeGreaterThanOrEqual(400);
  await guest.tap(`${BOXES}/continue`);
  await guest.until('Canvas/level');
});

test('whoever comes after the third win gets a ticket with the third key', async () => {
  // Several deals, so that the ticket can't be owed to a lucky place.
  for (const seed of [1, 2, 3]) {
    const guest = await open(3, '3', seed);
    await guest.tap(`${KEYS}/open`);
    await guest.run({ seconds: 1 });
    await openBoxes(guest, 1, 2);
    // Read only after two boxes, because the ticket that was dealt may lie in one of them; the
    // third box must add another.
    const before = state(guest).fragment;
    await openBoxes(guest, 3);
    expect(state(guest).fragment).toBe(before + 1);
  }
});

test('free boxes leave alone what the player is still owed; keys that he has bought there are his', async () => {
  const guest = openShell({ stored: { rewardDue: '{"gold":0,"keys":2}' } });
  const owed = () => JSON.parse(guest.stored.rewardDue ?? '{}').keys;
  const free = 'Canvas/openBoxLayer/panel';
  ListenerManager.getInstance().trigger(ListenerType.limitopenBoxLayer);
  await guest.run({ seconds: 1 });
  for (const box of [1, 2, 3]) await guest.tap(`${free}/boxes/${box}`);
  // The free keys were never recorded as owed, so using them up leaves the earlier 2 untouched.
  expect(owed()).toBe(2);
  await guest.tap(`${free}/video`);
  // Bought keys are recorded as soon as the video ends, before any box is opened: 2 + 3 = 5.
  expect(owed()).toBe(5);
  for (const box of [4, 5, 6]) await guest.tap(`${free}/boxes/${box}`);
  // Each box opened with a bought key settles one: 5 - 3 = 2, what was owed at the start.
  expect(owed()).toBe(2);
});
