/*
 * Plays the daily presents through an opened shell whose date the test sets. `come` opens the game
 * and then the sheet, the tests tap the sheet's buttons, and `owned` reads back what was stored:
 * gold, hints and the count of days taken. A new guest knows of earlier days only through the
 * `stored` handed to it.
 */
import { type Guest, openShell } from 'testing/Shell';
import { afterEach, describe, expect, test } from 'vitest';

const BUTTON = 'Canvas/PreStartUI/sign';
const SHEET = 'Canvas/sevenLayer/panel';
/**
 * Without a stored purse the gold counts as 0. The day count stays a string, so it is compared
 * with '2', not 2.
 */
const owned = ({ stored }: Guest): unknown[] => [JSON.parse(stored.Find ?? '{"gold":0}').gold, Number(stored.hintfreecount), stored.signInDay];

/** The player opens the game, and the sheet in it. */
const come = async (date: string, stored: Guest['stored'] = {}): Promise<Guest> => {
  const guest = openShell({ date, stored });
  await guest.tap(BUTTON);
  await guest.run({ seconds: 0.5 });
  return guest;
};

test('a week of play gives seven presents, and no eighth', async () => {
  // The last column holds totals after the present, not the present itself: day 4 gives 3 hints,
  // and 2 + 3 = 5. The first two dates are three minutes apart, so a new calendar day is enough;
  // no 24 hours need to pass.
  const week = [
    ['2026-02-27T23:58', '签到成功，获得50金币', [50, 1, '1']],
    ['2026-02-28T00:01', '签到成功，获得1次提示', [50, 2, '2']],
    ['2026-03-01T08:00', '签到成功，获得100金币', [150, 2, '3']],
    ['2026-03-02T23:59', '签到成功，获得3次', [150, 5, '4']],
    ['2026-03-03T12:00', '签到成功，获得200金币', [350, 5, '5']],
    ['2026-03-04T12:00', '签到成功，获得5次', [350, 10, '6']],
    ['2026-03-05T06:00', '签到成功，获得500金币', [850, 10, '7']],
  ] as const;
  let stored: Guest['stored'] = {};
  for (const [date, tip, has] of week) {
    const guest = await come(date, stored);
    await guest.tap(`${SHEET}/sign`);
    await guest.run({ seconds: 0.5 });
    expect([guest.texts.includes(tip), owned(guest)]).toEqual([true, has]);
    await guest.run({ seconds: 3 });
    expect(guest.texts).toEqual(expect.arrayContaining([`${has[0]}`, `${has[1]}`]));
    ({ stored } = guest);
  }
  const guest = await come('2026-03-06T10:00', stored);
  expect(['sign', 'ahead', 'close'].map((button) => guest.sees(`${SHEET}/${button}`))).toEqual([false, false, true]);
});

describe('after a present at noon', () => {
  // Kept so that it can be put back after each case. An unset zone must be deleted, because
  // assigning undefined to an environment variable stores the text "undefined".
  const { TZ } = process.env;
  afterEach(() => {
    if (TZ === undefined) delete process.env.TZ;
    else process.env.TZ = TZ;
  });
  /** Midday in Shanghai. */
  const noon = '2026-03-10T04:00Z';

  // The calendar day where the player is decides. 15:59Z is 23:59 in Shanghai and 16:00Z is
  // midnight; 11:00Z is already 11 March in Auckland. 10 April has the same day number as 10
  // March, so the month must count too.
  test.each([
    ['there is none in the evening', '2026-03-10T15:59Z', 'Asia/Shanghai', false],
    ['the next one comes at midnight', '2026-03-10T16:00Z', 'Asia/Shanghai', true],
    ['it also comes after a month', '2026-04-10T04:00Z', 'Asia/Shanghai', true],
    ['a clock that was set back by a day brings it', '2026-03-09T04:00Z', 'Asia/Shanghai', true],
    ['a short flight does not', noon, 'Asia/Tokyo', false],
    ['a flight into tomorrow does', '2026-03-10T11:00Z', 'Pacific/Auckland', true],
  ])('%s', async (_, date, zone, isOpen) => {
    process.env.TZ = 'Asia/Shanghai';
    const guest = await come(noon);
    await guest.tap(`${SHEET}/sign`);
    await guest.tap(`${SHEET}/close`);
    process.env.TZ = zone;
    guest.turnClock(date);
    await guest.run({ seconds: 2 });
    await guest.tap(BUTTON);
    await guest.run({ seconds: 0.5 });
    expect(guest.texts.includes('已签到')).toBe(!isOpen);
    if (isOpen) await guest.tap(`${SHEET}/sign`);
    expect(owned(guest)).toEqual([50, isOpen ? 2 : 1, isOpen ? '2' : '1']);
  });
});

test('whoever waits at the open sheet until midnight can take the next one', async () => {
  const guest = await come('2026-03-10T23:59:50');
  await guest.tap(`${SHEET}/sign`);
  await guest.run({ seconds: 5 });
  expect(guest.texts).toContain('已签到');
  // The clock goes from 23:59:55 past midnight while the sheet stays open, so the sheet has to
  // notice the new day without being opened again.
  await guest.run({ seconds: 6 });
  await guest.tap(`${SHEET}/sign`);
  expect(owned(guest)).toEqual([50, 2, '2']);
});

test('a video brings the next day forward, with today if that is still to be had', async () => {
  const guest = await come('2026-03-10T12:00');
  await guest.tap(`${SHEET}/ahead`);
  await guest.run({ seconds: 0.5 });
  expect([guest.texts.includes('签到成功，获得1次提示'), owned(guest)]).toEqual([true, [50, 2, '2']]);
  // Today is taken by now, so this tap adds day 3 alone: 50 + 100 = 150 gold. The first tap had
  // brought days 1 and 2 together.
  await guest.tap(`${SHEET}/ahead`);
  expect([guest.texts.includes('已签到'), owned(guest)]).toEqual([true, [150, 2, '3']]);
});
