import { scene } from 'testing/fixtures/900_1/scene';
import { sounds } from 'testing/fixtures/900_1/sounds';
import { type Guest, openShell } from 'testing/Shell';
import { describe, expect, test } from 'vitest';

const LAYER = 'Canvas/redpacketLayer';
const GAME = `${LAYER}/panel/panel2`;
const parts = { isopenredpacket: true };

/** A new player's first moments, up to the tap game. */
const begin = async (): Promise<Guest> => {
  const guest = openShell({ parts, player: 'quick' });
  await guest.tap(`${LAYER}/panel/panel1/grab`);
  await guest.until(`${GAME}/hit`);
  await guest.run({ seconds: 0.5 });
  return guest;
};
/** Taps so quick that hardly anything runs off. */
const hit = async (guest: Guest, times: number): Promise<void> => {
  for (let i = 0; i < times; i++) await guest.tap(`${GAME}/hit`);
};
const take = async (guest: Guest): Promise<void> => {
  await guest.until(`${LAYER}/panel/panel3/award`);
  await guest.run({ seconds: 0.5 });
  await guest.tap(`${LAYER}/panel/panel3/award`);
  await guest.run({ seconds: 0.5 });
  expect([guest.sees(LAYER), guest.texts.includes('获得100金币'), JSON.parse(guest.stored.Find ?? '').gold]).toEqual([false, true, 100]);
};

describe('a red packet', () => {
  test('comes at the first visit only, and never where it is switched off', async () => {
    const first = openShell({ parts });
    expect([first.sees(LAYER), first.stored.firstenter]).toEqual([true, '1']);
    expect(openShell({ parts, stored: first.stored }).sees(LAYER)).toBe(false);
    expect(openShell().sees(LAYER)).toBe(false);
  });

  test('comes again with the first win', async () => {
    const guest = openShell({ parts, stored: { firstenter: '1' }, plays: { '544_1': { scene, sounds } } });
    await guest.enter('544_1');
    await guest.drag('Canvas/game/levelContent/900_lv_1/table/bread', 'Canvas/game/levelContent/900_lv_1/goose');
    await guest.until(LAYER);
  });

  test('can be tapped open; the offer of a video comes once', async () => {
    const guest = await begin();
    await hit(guest, 16);
    expect([guest.texts.includes('16'), guest.sees(`${GAME}/hit`), guest.sees(`${GAME}/hit_video`)]).toEqual([true, false, true]);
    await guest.run({ seconds: 20 });
    await guest.tap(`${GAME}/no_video`);
    await hit(guest, 3);
    expect([guest.texts.includes('冲刺时刻'), guest.sees(`${GAME}/hit_video`)]).toEqual([true, false]);
    while (guest.sees(`${GAME}/hit`)) await hit(guest, 1);
    await take(guest);
  });

  test('can be opened by a video', async () => {
    const guest = await begin();
    await hit(guest, 16);
    await guest.tap(`${GAME}/hit_video`);
    await take(guest);
  });

  test('waits for taps, and forgets slow ones', async () => {
    const guest = openShell({ parts });
    await guest.until(() => guest.texts.includes('( 1s )'));
    await guest.until(`${GAME}/hit`);
    await hit(guest, 9);
    expect(guest.texts).toContain('加油666');
    await guest.run({ seconds: 30 });
    expect([guest.texts.includes('加油666'), guest.texts.includes('09'), guest.sees(`${GAME}/guidehand2`)]).toEqual([true, false, true]);
    expect(guest.sees(`${GAME}/hit`)).toBe(true);
  });
});
