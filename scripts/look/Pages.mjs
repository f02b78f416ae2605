import { launch } from '../browser.mjs';

/** Pixels: as much as one sees at once, and enough to read everything. To draw and pack the large ones takes twice as long. */
const HEIGHTS = { large: 1440, usual: 960 };

/** Opens pages in one browser. */
export class Pages {
  /** @type {Promise<import('playwright-core').Browser> | undefined} */
  browser;

  async close() {
    await (await this.browser?.catch(() => undefined))?.close();
  }

  /**
   * A page on which the engine runs and nothing is to be seen yet, and what it complains about.
   * @param {string} address @param {string} size @param {boolean} isLarge
   */
  async open(address, size, isLarge) {
    const [width = 540, height = 960] = size.split('x').map(Number);
    const context = await (await this.running()).newContext({
      viewport: { width, height },
      deviceScaleFactor: HEIGHTS[isLarge ? 'large' : 'usual'] / height,
    });
    const page = await context.newPage();
    /** @type {string[]} */
    const messages = [];
    page.on('pageerror', (error) => messages.push(error.stack ?? String(error)));
    page.on('console', (message) => ['error', 'warning'].includes(message.type()) && messages.push(message.text()));
    await page.goto(address);
    return { page, messages };
  }

  async running() {
    if (!(await this.browser?.catch(() => undefined))?.isConnected()) this.browser = launch();
    return /** @type {Promise<import('playwright-core').Browser>} */ (this.browser);
  }
}
