/** Serves all who want to look at the game: a development server and a browser, ready for the next. */
import { text } from 'node:stream/consumers';
import { createServer } from 'vite';
import { launch } from '../browser.mjs';
import { root } from '../install.mjs';

const IDLE_MINUTES = 10;
const LONGEST_SECONDS = 120;
/** Pixels: as much as one sees at once. */
const PICTURE_HEIGHT = 1440;
const port = Number(process.env.PORT);

/** @type {Promise<import('playwright-core').Browser> | undefined} */
let browser;
const openBrowser = async () => {
  if (!(await browser?.catch(() => undefined))?.isConnected()) browser = launch();
  return /** @type {Promise<import('playwright-core').Browser>} */ (browser);
};

/** @param {{ name: string, steps: string[], size: string }} order */
const look = async ({ name, steps, size }) => {
  const [width = 540, height = 960] = size.split('x').map(Number);
  const context = await (await openBrowser()).newContext({ viewport: { width, height }, deviceScaleFactor: PICTURE_HEIGHT / height });
  /** @type {string[]} */
  const shots = [];
  /** @type {string[]} */
  const messages = [];
  const overtime = setTimeout(() => context.close(), LONGEST_SECONDS * 1000);
  try {
    // Nobody tells this page to reload because somebody else saved a file.
    await context.addInitScript('window.WebSocket = EventTarget');
    const page = await context.newPage();
    page.on('pageerror', (error) => messages.push(error.stack ?? String(error)));
    page.on('console', (message) => ['error', 'warning'].includes(message.type()) && messages.push(message.text()));
    await page.exposeFunction('shoot', async () => {
      shots.push((await page.screenshot({ animations: 'allow' })).toString('base64'));
    });
    await page.goto(`http://localhost:${port}/scripts/look/index.html`);
    const play = async (/** @type {[string, string, string[]]} */ [script, name, steps]) => (await import(script)).look(name, steps);
    /** @type {string | undefined} */
    const failure = await page.evaluate(play, /** @type {[string, string, string[]]} */ (['/scripts/look/page.ts', name, steps]));
    return { shots, messages, failure };
  } catch (error) {
    return { shots, messages, failure: String(error) };
  } finally {
    clearTimeout(overtime);
    await context.close();
  }
};

let idle = setTimeout(() => {}, 0);
const stayAwake = () => {
  clearTimeout(idle);
  idle = setTimeout(end, IDLE_MINUTES * 60_000);
};
const end = async () => {
  await (await browser?.catch(() => undefined))?.close();
  process.exit();
};
process.on('SIGTERM', end).on('SIGINT', end);

/** @type {import('vite').Plugin} */
const looking = {
  name: 'look',
  configureServer({ middlewares }) {
    middlewares.use('/look', async (request, response) => {
      stayAwake();
      const answer = await look(JSON.parse(await text(request)));
      response.setHeader('content-type', 'application/json');
      response.end(JSON.stringify(answer));
      stayAwake();
    });
  },
};

// When many start a server at once, the port lets one of them through.
const server = await createServer({
  root,
  cacheDir: '.cache/look',
  plugins: [looking],
  server: { port, strictPort: true, host: 'localhost' },
});
await server.listen().catch(() => process.exit());
stayAwake();
