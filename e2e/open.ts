import type { Browser, BrowserContextOptions, Page } from 'playwright-core';
import { createServer } from 'vite';
import { afterAll } from 'vitest';
import { launch } from '../scripts/browser.mjs';

export const PHONE: BrowserContextOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** A page in a real browser, with all that goes wrong on it. The browser ends with the tests of the file. */
export const openPage = async (options: BrowserContextOptions = PHONE): Promise<{ browser: Browser; page: Page; errors: readonly string[] }> => {
  const browser = await launch();
  afterAll(() => browser.close());
  const page = await browser.newPage(options);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('requestfailed', (request) => errors.push(`${request.url()} did not arrive`));
  return { browser, page, errors };
};

/** Serves the source as it is, for pages that players don't have; gives the address. */
export const serveSource = async (name: string): Promise<string> => {
  const server = await createServer({
    cacheDir: `.cache/${name}`,
    logLevel: 'error',
    server: { port: 0, host: 'localhost', hmr: false, watch: null },
  });
  await server.listen();
  afterAll(() => server.close());
  return server.resolvedUrls?.local[0] ?? '';
};
