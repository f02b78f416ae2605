/** How fast the game draws, against the bare renderer in the same browser; fails where it is slower than it may be. */
import { launch } from './browser.mjs';
import { install, root } from './install.mjs';

const SECONDS = 5;
const OPENINGS = 200;

install();
const { createServer } = await import('vite');
const server = await createServer({
  root,
  cacheDir: '.cache/bench',
  logLevel: 'error',
  server: { port: Number(process.env.PORT ?? 0), host: 'localhost', hmr: false, watch: null },
});
await server.listen();
const browser = await launch();

const openPage = async () => {
  const page = await browser.newPage({ viewport: { width: 1080, height: 960 } });
  page.on('pageerror', (error) => console.error(error.message));
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  await page.goto(`${server.resolvedUrls?.local[0]}scripts/bench/index.html`);
  return page;
};

/** @param {import('playwright-core').Page} page @param {string} name @param {number} [amount] @returns {Promise<any>} */
const measure = (page, name, amount = 0) => page.evaluate(`import('/scripts/bench/page.tsx').then((page) => page.${name}(${amount}))`);

/** A few times, each on a new page. The best counts: whatever else the machine does only makes it slower. @param {string} name */
const repeat = async (name) => {
  const times = [];
  for (let i = 0; i < 4; i++) {
    const page = await openPage();
    times.push(await measure(page, name));
    await page.close();
  }
  return times;
};

/** Megabytes that remain after so many openings. */
const heapLeft = async () => {
  const page = await openPage();
  const session = await page.context().newCDPSession(page);
  const heap = async () => {
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  await measure(page, 'openAndClose', OPENINGS / 4);
  const before = await heap();
  await measure(page, 'openAndClose', OPENINGS);
  return (await heap()) - before;
};

/** @type {[what: string, measured: number, unit: string, limit?: number][]} */
const rows = [];
try {
  const page = await openPage();
  const { bare, own } = await measure(page, 'moving', SECONDS);
  rows.push(['2,000 moving sprites, the bare renderer', bare, 'ms a frame']);
  rows.push(['2,000 moving sprites, the game', own, 'ms a frame']);
  rows.push(['… as a multiple', own / bare, 'times', 1.5]);
  rows.push(['A still scene of 500 nodes', await measure(page, 'still', SECONDS), 'ms a frame', 0.1]);
  rows.push(['A crowded level that dances and speaks', await measure(page, 'lively', SECONDS), 'ms a frame', 4]);
  await page.close();
  rows.push(['A crowded level, from its markup to its picture', Math.min(...(await repeat('ready'))), 'ms', 250]);
  const sounds = await repeat('sounds');
  rows.push(['All sounds of a level', Math.min(...sounds.map(({ ready }) => ready)), 'ms', 600]);
  rows.push(['… and the longest wait of the page for them', Math.min(...sounds.map(({ longest }) => longest)), 'ms', 30]);
  rows.push([`Heap after opening 300 nodes ${OPENINGS} times`, await heapLeft(), 'MB more', 0.5]);
} finally {
  await browser.close();
  await server.close();
}

for (const [what, measured, unit, limit] of rows) {
  const verdict = limit === undefined ? '' : `${measured > limit ? 'TOO MUCH' : 'fine'}: at most ${limit}`;
  console.log(`${what.padEnd(48)} ${measured.toFixed(2).padStart(7)} ${unit.padEnd(11)} ${verdict}`);
}
process.exitCode = rows.some(([, measured, , limit = Number.POSITIVE_INFINITY]) => !(measured <= limit)) ? 1 : 0;
