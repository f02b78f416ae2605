import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { expect, test } from 'vitest';

const goose = { scene, sounds };
const plays = { '544_1': goose, '516_75': goose };
const LEVEL = 'Canvas/game/levelContent/900_lv_1';
const BOXES = 'Canvas/game/openBoxLayer/panel';

const has = ({ stored }: Guest) => {
  const { gold = 0, key = 0 } = JSON.parse(stored.Find ?? '{}');
  return { gold, key, wins: Number(stored.Lv_COMP_TIME ?? 0) };
};

/** From one stage of the road to the next: what the player does, and what he has earned there and not taken yet. */
const road: readonly (readonly [stage: string, go: (guest: Guest) => Promise<void>, gold: number, keys: number])[] = [
  ['while a level loads', (guest) => guest.tap('Canvas/PreStartUI/start').then(() => guest.tapLevel('544_1')), 0, 0],
  ['in play', (guest) => guest.until(LEVEL).then(() => guest.run({ seconds: 1 })), 0, 0],
  ['at the mark', (guest) => guest.drag(`${LEVEL}/table/bread`, `${LEVEL}/goose`).then(() => guest.until(`${LEVEL}/ui/dd`)), 100, 1],
  ['at the result', (guest) => guest.until('Canvas/game/resultLayer/panel/body/video'), 100, 1],
  ['at the key box', (guest) => guest.tap('Canvas/game/resultLayer/panel/body/video'), 0, 0],
  ['at a full key box', (guest) => guest.tap('Canvas/game/boxLayer/panel/video'), 0, 0],
  ['before nine boxes', (guest) => guest.tap('Canvas/game/boxLayer/panel/open'), 0, 3],
  ['while a box opens', (guest) => guest.tap(`${BOXES}/boxes/1`), 0, 2],
  ['after three boxes', (guest) => guest.tap(`${BOXES}/boxes/2`).then(() => guest.tap(`${BOXES}/boxes/3`)), 0, 0],
  ['on the way to the list', (guest) => guest.tap(`${BOXES}/continue`), 0, 0],
  ['at the sign-in', (guest) => guest.tap('Canvas/level/back').then(() => guest.tap('Canvas/PreStartUI/sign')), 0, 0],
  ['as the present comes', (guest) => guest.tap('Canvas/sevenLayer/panel/sign'), 0, 0],
];

test.each(road.map(([stage, , gold, keys], i) => [stage, gold, keys, i + 1] as const))(
  'whoever closes the page %s finds all that was saved, and %i gold and %i keys',
  async (_, gold, keys, stages) => {
    const guest = openShell({ plays });
    for (const [, go] of road.slice(0, stages)) await go(guest);
    const saved = has(guest);
    let { stored } = guest;
    for (let visit = 0; visit < 2; visit++) {
      const later = openShell({ plays, stored });
      await later.tap('Canvas/PreStartUI/start');
      await later.run({ seconds: 1 });
      expect(has(later)).toEqual({ ...saved, gold: saved.gold + gold, key: saved.key + keys });
      ({ stored } = later);
    }
  },
);

test('what nobody has taken comes to the list, once and with a word', async () => {
  const guest = openShell({ stored: { rewardDue: '{"gold":100,"keys":2}' } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 0.7 });
  expect([guest.texts.includes('获得金币x100，钥匙x2'), guest.texts.includes('100')]).toEqual([true, true]);
});

test.each(['x', '[1]', '{"gold":-5,"keys":"3"}', '{"gold":null}'])('a damaged debt "%s" pays nothing', async (rewardDue) => {
  const guest = openShell({ stored: { rewardDue } });
  await guest.tap('Canvas/PreStartUI/start');
  await guest.run({ seconds: 1 });
  expect(has(guest)).toEqual({ gold: 0, key: 0, wins: 0 });
});
