import type { Browser, BrowserContextOptions, Page, Request } from 'playwright-core';
import { createServer } from 'vite';
import { afterAll } from 'vitest';
import { launch } from '../scripts/browser.mjs';
import { root } from '../scripts/install.mjs';

export const PHONE: BrowserContextOptions = { viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true };

/** A page, with all that goes wrong on it. */
interface Watched {
  readonly page: Page;
  readonly errors: readonly string[];
}

/** A real browser, which ends with the tests of the file. */
export const openBrowser = async (): Promise<Browser> => {
  const browser = await launch();
  afterAll(() => browser.close());
  return browser;
};

export const openPageIn = async (browser: Browser, options: BrowserContextOptions = PHONE): Promise<Watched> => {
  const page = await browser.newPage(options);
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(String(error)));
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  // What was still on its way when the page was left has not failed.
  const isLeft = (request: Request): boolean => request.failure()?.errorText === 'net::ERR_ABORTED';
  page.on('requestfailed', (request) => isLeft(request) || errors.push(`${request.url()} did not arrive`));
  return { page, errors };
};

/** A page in a browser of its own. */
export const openPage = async (options?: BrowserContextOptions): Promise<Watched & { browser: Browser }> => {
  const browser = await openBrowser();
  return { browser, ...(await openPageIn(browser, options)) };
};

/** Serves the source as it is, for pages that players don't have; gives the address. */
export const serveSource = async (name: string): Promise<string> => {
  const server = await createServer({
    cacheDir: `.cache/${name}`,
    logLevel: 'error',
    resolve: { alias: { vitest: `${root}scripts/look/vitest.ts` } },
    server: { port: 0, host: 'localhost', hmr: false, watch: null },
  });
  await server.listen();
  afterAll(() => server.close());
  return server.resolvedUrls?.local[0] ?? '';
};
