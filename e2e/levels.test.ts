import { levels } from 'levels';
import { expect, test } from 'vitest';
import { openBrowser, openPageIn, serveSource } from './open';

const address = await serveSource('levels');
const browser = await openBrowser();

const open = async () => {
  const opened = await openPageIn(browser, { viewport: { width: 270, height: 480 } });
  await opened.page.goto(`${address}scripts/look/index.html`);
  return opened;
};
/** Pages on which nobody plays now. There are as many as the test runner plays levels side by side. */
const free: Awaited<ReturnType<typeof open>>[] = [];

test.concurrent.each(Object.keys(levels.scenes))('%s is played to its ends on a real screen', { timeout: 240_000 }, async (id) => {
  const one = free.pop() ?? (await open());
  const before = one.errors.length;
  const faults = await one.page.evaluate<string[]>(`import('/e2e/levels.page.ts').then((page) => page.faults('${id}'))`);
  free.push(one);
  expect([...faults, ...one.errors.slice(before)]).toEqual([]);
});
