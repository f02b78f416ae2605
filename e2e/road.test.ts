import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { launch } from '../scripts/browser.mjs';
import { Hands } from './Hands';

/** What is played, and the touches that win it, each on a part of the level. */
const PLAY = { id: '516_15', page: 13, root: '516_lv_15', taps: [0, 1, 0, 1, 0, 2, 2, 0, 1, 2].map((reply) => `answernode/${reply}`) };

const CELL = `Canvas/level/view/content/${PLAY.page}/${PLAY.id}`;
const LEVEL = `Canvas/game/levelContent/${PLAY.root}`;

let browser: Browser;
let page: Page;
let hands: Hands;
const errors: string[] = [];

const open = async (): Promise<void> => {
  await page.goto(inject('address'));
  await page.waitForSelector('#curtain', { state: 'detached' });
  hands = new Hands(page);
  await hands.tap('Canvas/PreStartUI/start');
  for (let page = 1; page < PLAY.page; page++) await hands.tap('Canvas/level/foot/bar/right');
};
const kept = (key: string): Promise<unknown> => page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), key);

beforeAll(async () => {
  browser = await launch();
  page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
});
afterAll(() => browser?.close());

test('a new player unlocks a level, wins it, takes the reward, and finds everything again the next day', { timeout: 120_000 }, async () => {
  await open();
  await hands.tap(CELL);
  await hands.tap('Canvas/level/tempUnlockLayer/panel/video');
  await hands.tap(CELL);
  await hands.hurry(6);
  for (const part of PLAY.taps) await hands.tap(`${LEVEL}/${part}`);
  await hands.tap('Canvas/game/resultLayer/panel/body/normal');
  await hands.tap('Canvas/game/boxLayer/panel/continue');
  await hands.tap('Canvas/level/back');
  await open();
  expect(await kept('Find')).toMatchObject({ gold: 100, key: 1, energy: 50 });
  await hands.tap(CELL);
  await hands.tap('Canvas/game/top/bar/title/exit');
  await hands.tap('Canvas/game/exitLayer/panel/exit');
  await hands.tap('Canvas/level/back');
  expect(errors).toEqual([]);
});
