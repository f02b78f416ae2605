/*
 * Opens the built game in two separate browsers and checks its start, its letters and its download
 * size. The second test goes on where the first has left `page`, so their order matters. The last
 * one uses `unlucky`, where letters that fail to load can't disturb the others.
 */
import { gzipSync } from 'node:zlib';
import type { Response } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { Hands } from './Hands';
import { openPage } from './open';

/** Bytes of compressed script and letters before the first picture. */
const FIRST_DOWNLOAD = 430_000;

const { page, errors } = await openPage();
const { page: unlucky } = await openPage();
const files: Response[] = [];
// Listens before the first `goto`, or the earliest files would be missing from the sum.
page.on('response', (response) => /\.(js|woff2)$/.test(response.url()) && files.push(response));

test('the game opens on a phone, with its own letters and a small first download', async () => {
  await page.goto(inject('address'));
  await page.waitForSelector('#curtain', { state: 'detached' });
  expect(errors).toEqual([]);
  // The set folds equal states into one, so this fails if one font is not loaded, and also if
  // there are none.
  expect(await page.evaluate(() => [...new Set([...document.fonts].map(({ status }) => status))])).toEqual(['loaded']);
  expect(await page.locator('canvas').evaluate((canvas) => [canvas.clientWidth, canvas.clientHeight])).toEqual([390, 844]);
  // Time origin plus start time gives milliseconds since 1970, the scale on which the requests
  // below are timed.
  const opened = await page.evaluate(() => performance.timeOrigin + (performance.getEntriesByName('first picture')[0] as PerformanceEntry).startTime);
  const first = files.filter((file) => file.request().timing().startTime < opened);
  // Compressed here, so the sum does not depend on how the server sends the files.
  const sizes = await Promise.all(first.map(async (file) => gzipSync(await file.body()).length));
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBeLessThan(FIRST_DOWNLOAD);
});

test('a level comes with the letters that only it needs', async () => {
  const hands = await Hands.on(page);
  await hands.tap('Canvas/PreStartUI/start');
  await hands.tap('Canvas/level/view/content/1/544_1');
  // The size counts fonts that are still loading too, so their state is checked afterwards.
  await page.waitForFunction(() => document.fonts.size > 2);
  expect(await page.evaluate(() => [...new Set([...document.fonts].map(({ status }) => status))])).toEqual(['loaded']);
  expect(errors).toEqual([]);
});

test('a game that can not start says so, and a tap tries again', async () => {
  await unlucky.addInitScript(() => {
    // Init scripts run again on each load, but `sessionStorage` outlives a reload: only the first
    // try is broken.
    if (sessionStorage.tries) return;
    sessionStorage.tries = '1';
    document.fonts.load = () => {
      throw new Error('broken');
    };
  });
  await unlucky.goto(inject('address'));
  await unlucky.getByText('点一下重试').click();
  await unlucky.waitForSelector('#curtain', { state: 'detached' });
});
