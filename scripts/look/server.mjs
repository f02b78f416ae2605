/** Serves all who want to look at the game: what packs its pages, and a browser, ready for the next. */
import { extname, relative } from 'node:path';
import { text } from 'node:stream/consumers';
import { createServer, mergeConfig } from 'vite';
import { root } from '../install.mjs';
import { Bundler } from './Bundler.mjs';
import { Pages } from './Pages.mjs';

const IDLE_MINUTES = 10;
const LONGEST_SECONDS = 120;
const port = Number(process.env.PORT);
const pages = new Pages();
const bundler = await Bundler.create();

/** @typedef {{ name: string, steps: string[], film?: import('./film').Film, size: string, isLarge: boolean }} Order */
/** @type {Map<string, Map<string, string | Uint8Array>>} */
const packs = new Map();
let count = 0;

/** @param {Order} order @returns {Promise<{ shots: string[], messages: string[], failure?: string }>} */
const look = async (order) => {
  const pack = `/pack/${++count}/`;
  packs.set(pack, await bundler.pack(order.name));
  const { page, messages } = await pages.open(`http://localhost:${port}/scripts/look/index.html`, order.size, order.isLarge);
  const overtime = setTimeout(() => page.context().close(), LONGEST_SECONDS * 1000);
  try {
    const play = async (/** @type {Order & { script: string }} */ { script, name, steps, film }) => (await import(script)).look(name, steps, film);
    return { messages, ...(await page.evaluate(play, { script: `${pack}page.js`, ...order })) };
  } catch (error) {
    // What went wrong on the page tells more than that it did not answer.
    throw new Error([...messages, String(error)].join('\n'));
  } finally {
    clearTimeout(overtime);
    packs.delete(pack);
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
    // The next who looks starts a server that knows the change.
    watcher.on('all', (_, file) => /^(scripts\/look\/\w+\.mjs|build\/[\w-]+\.ts|vite\.config\.ts)$/.test(relative(root, file)) && void end());
    middlewares.use('/look', async (request, response) => {
      stayAwake();
      const answer = await lookInTurn(JSON.parse(await text(request))).catch((error) => ({ shots: [], messages: [], failure: error.message }));
      response.setHeader('content-type', 'application/json');
      response.end(JSON.stringify(answer));
      stayAwake();
    });
    middlewares.use((request, response, next) => {
      const [, pack = '', file = ''] = /^(\/pack\/\d+\/)([^?]+)/.exec(request.url ?? '') ?? [];
      const content = packs.get(pack)?.get(file);
      if (content === undefined) return next();
      response.setHeader('content-type', extname(file) === '.js' ? 'text/javascript' : 'application/octet-stream');
      response.end(content);
    });
  },
};

// When many start a server at once, the port lets one of them through.
const server = await createServer({
  ...mergeConfig(bundler.config, { plugins: [looking], server: { port, strictPort: true, host: 'localhost', hmr: false } }),
  configFile: false,
  root,
  cacheDir: '.cache/look',
  optimizeDeps: { noDiscovery: true },
});
await server.listen().catch(() => process.exit());
stayAwake();
