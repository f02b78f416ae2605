/** Serves all who want to look at the game: a development server and a browser, ready for the next. */
import { relative } from 'node:path';
import { text } from 'node:stream/consumers';
import { createServer } from 'vite';
import { root } from '../install.mjs';
import { Pages } from './Pages.mjs';

const IDLE_MINUTES = 10;
const LONGEST_SECONDS = 120;
const port = Number(process.env.PORT);
const pages = new Pages(`http://localhost:${port}`);

/** @typedef {{ name: string, steps: string[], film?: import('./film').Film, size: string }} Order */

/** @param {Order} order @returns {Promise<{ shots: string[], messages: string[], failure?: string }>} */
const look = async (order) => {
  const { page, messages } = await pages.take(order.size);
  const overtime = setTimeout(() => page.context().close(), LONGEST_SECONDS * 1000);
  try {
    const play = async (/** @type {Order & { script: string }} */ { script, name, steps, film }) => (await import(script)).look(name, steps, film);
    return { messages, ...(await page.evaluate(play, { script: '/scripts/look/page.ts', ...order })) };
  } finally {
    clearTimeout(overtime);
    await page.context().close();
  }
};

/** More at a time only get into each other's way. */
const lanes = [Promise.resolve(), Promise.resolve(), Promise.resolve()];
let turn = 0;
/** @param {Order} order */
const lookInTurn = (order) => {
  const lane = turn++ % lanes.length;
  const looked = /** @type {Promise<void>} */ (lanes[lane]).then(() => look(order));
  lanes[lane] = looked.then(
    () => {},
    () => {},
  );
  return looked;
};

let idle = setTimeout(() => {}, 0);
const stayAwake = () => {
  clearTimeout(idle);
  idle = setTimeout(end, IDLE_MINUTES * 60_000);
};
const end = async () => {
  await pages.close();
  process.exit();
};
process.on('SIGTERM', end).on('SIGINT', end);

/** @type {import('vite').Plugin} */
const looking = {
  name: 'look',
  configureServer({ middlewares, watcher }) {
    watcher.on('all', (event, file) => {
      // The next who looks starts a server that knows the change.
      if (/scripts\/look\/\w+\.mjs$/.test(file)) void end();
      pages.changed(event, relative(root, file));
    });
    middlewares.use('/look', async (request, response) => {
      stayAwake();
      const order = JSON.parse(await text(request));
      const answer = await lookInTurn(order).catch((error) => ({ shots: [], messages: [], failure: error.message }));
      response.setHeader('content-type', 'application/json');
      response.end(JSON.stringify(answer));
      stayAwake();
      await pages.prepare(order.size);
    });
  },
};

// When many start a server at once, the port lets one of them through.
const server = await createServer({
  root,
  cacheDir: '.cache/look',
  plugins: [looking],
  resolve: { alias: { vitest: `${root}scripts/look/vitest.ts` } },
  server: { port, strictPort: true, host: 'localhost' },
});
await server.listen().catch(() => process.exit());
stayAwake();
