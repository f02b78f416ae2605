import { gzipSync } from 'node:zlib';
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, test } from 'vitest';
import { launch } from '../scripts/browser.mjs';

/** Bytes of compressed script before the first picture. */
const FIRST_DOWNLOAD = 400_000;

let browser: Browser;
let page: Page;
const errors: string[] = [];
const scripts: Promise<Buffer>[] = [];

beforeAll(async () => {
  browser = await launch();
  page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true });
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('requestfailed', (request) => errors.push(`${request.url()} did not arrive`));
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.body()));
});
afterAll(() => browser?.close());

test('the game opens on a phone, with its own letters and a small first download', async () => {
  await page.goto(inject('address'));
  await page.waitForSelector('#curtain', { state: 'detached' });
  expect(errors).toEqual([]);
  expect(await page.evaluate(() => [...document.fonts].map(({ status }) => status))).toEqual(['loaded']);
  expect(await page.locator('canvas').evaluate((canvas) => [canvas.clientWidth, canvas.clientHeight])).toEqual([390, 844]);
  const sizes = (await Promise.all(scripts)).map((script) => gzipSync(script).length);
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(FIRST_DOWNLOAD);
});
