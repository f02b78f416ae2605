import { launch } from '../browser.mjs';

/** Pixels: as much as one sees at once. */
const PICTURE_HEIGHT = 1440;

/**
 * A page on which the engine runs and nothing is to be seen yet.
 * @typedef {{ page: import('playwright-core').Page, messages: string[], files: Set<string> }} Page
 */

/** Has the next page ready before somebody asks for it: loading the engine takes longer than everything after it. */
export class Pages {
  /** @type {Promise<import('playwright-core').Browser> | undefined} */
  browser;
  /** @type {Page | undefined} */
  next;
  nextSize = '';
  isPreparing = false;
  changes = 0;

  /** @param {string} address */
  constructor(address) {
    this.address = address;
  }

  /** @param {string} size @returns {Promise<Page>} */
  async take(size) {
    const { next, nextSize } = this;
    if (!next || nextSize !== size) return this.open(size);
    this.next = undefined;
    return next;
  }

  /** @param {string} size */
  async prepare(size) {
    if (this.isPreparing || (this.next && this.nextSize === size)) return;
    this.isPreparing = true;
    const { changes } = this;
    const page = await this.open(size).catch(() => undefined);
    this.isPreparing = false;
    this.drop();
    this.next = page;
    this.nextSize = size;
    if (changes !== this.changes) this.drop();
  }
  drop() {
    this.next?.page.context().close();
    this.next = undefined;
  }

  /**
   * A page that is ready does not know what has changed since.
   * @param {string} event
   * @param {string} file its path in the project
   */
  changed(event, file) {
    this.changes += 1;
    if (event !== 'change' || this.next?.files.has(`/${file}`) || /^levels\/.*\/entry\.ts$/.test(file)) this.drop();
  }

  async close() {
    await (await this.browser?.catch(() => undefined))?.close();
  }

  /** @param {string} size @returns {Promise<Page>} */
  async open(size) {
    const [width = 540, height = 960] = size.split('x').map(Number);
    const context = await (await this.running()).newContext({ viewport: { width, height }, deviceScaleFactor: PICTURE_HEIGHT / height });
    // Nobody tells this page to reload because somebody else saved a file.
    await context.addInitScript('window.WebSocket = class extends EventTarget { send() {} }');
    const page = await context.newPage();
    /** @type {string[]} */
    const messages = [];
    /** @type {Set<string>} */
    const files = new Set();
    page.on('pageerror', (error) => messages.push(error.stack ?? String(error)));
    page.on('console', (message) => ['error', 'warning'].includes(message.type()) && messages.push(message.text()));
    page.on('request', (request) => files.add(new URL(request.url()).pathname));
    try {
      await page.goto(`${this.address}/scripts/look/index.html`);
      await page.evaluate(async (script) => void (await import(script)), '/scripts/look/page.ts');
      return { page, messages, files };
    } catch (error) {
      await context.close();
      throw new Error([...messages, String(error)].join('\n'));
    }
  }

  async running() {
    if (!(await this.browser?.catch(() => undefined))?.isConnected()) this.browser = launch();
    return /** @type {Promise<import('playwright-core').Browser>} */ (this.browser);
  }
}
