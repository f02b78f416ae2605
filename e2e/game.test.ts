import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { launch } from '../scripts/browser.mjs';

let browser: Browser;
let page: Page;
const errors: string[] = [];

beforeAll(async () => {
  browser = await launch();
  page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('requestfailed', (request) => errors.push(`${request.url()} did not arrive`));
});
afterAll(() => browser?.close());

test('the game opens, with its own letters', async () => {
  await page.goto(inject('address'));
  await page.waitForFunction(() => [...document.fonts].some((font) => font.status === 'loaded'));
  expect(errors).toEqual([]);
});
