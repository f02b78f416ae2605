/*
 * Each scene is a function exported by a page module, which runs in a real browser and returns
 * colours, counts or letters to compare. Browser, page and served source are opened once and
 * shared, so the scenes run one after another on the same page. The last test takes a page of its
 * own from that browser, because it disables canvas there.
 */
import { expect, test } from 'vitest';
import { openPage, serveSource } from './open';

const address = await serveSource('drawing');
/**
 * These options replace the phone defaults, so there is no touch here; the shape is that of the
 * usual 1080 by 1920 screen.
 */
const { browser, page } = await openPage({ viewport: { width: 540, height: 960 } });
await page.goto(`${address}scripts/look/index.html`);

/**
 * The string runs in the page, so the browser itself fetches the module from the dev server. Later
 * calls get the same module instance, so its state outlives a test.
 */
const seen = (name: string): Promise<unknown> => page.evaluate(`import('/e2e/drawing.page.tsx').then((page) => page.${name}())`);

test.each([
  ['what is hidden, moved, put away or destroyed', 'tree', ['red', 'green', 'red', 'green', 'red', 'green', 'none']],
  ['a drawing that is added, switched off and taken away', 'components', ['none', 'red', 'none', 'red', 'none', 'blue']],
  ['all others, when one can not be drawn', 'broken', ['green', 'top/bad: drawing: Out of paint']],
  ['a puppet without the part that can not be drawn', 'torn', ['green', 1]],
  ['only what all masks leave', 'masks', ['none', 'red', 'blue', 'none', 'blue', 'red', 'none']],
  ['the old picture until the new one is there', 'late', ['red', 'green']],
  ['a picture that was taken of a part of it', 'photographed', ['green', 'red', 'red', 'red', 'none', 'none', 'red']],
  ['everything again after the graphics card has lost it', 'forgetful', ['red', 'red']],
])('the screen shows %s', async (_, name, colours) => {
  expect(await seen(name)).toEqual(colours);
});

test('a filled picture shows its part', async () => {
  // Each digit is a quarter that can be seen: the left half gives 23 and the lower half 34, so 3
  // is at the lower left and 1 at the upper right.
  expect(await seen('filled')).toEqual({
    'all around': '1234',
    'from the top to the right': '1',
    'from the top to the left and on': '23',
    'across its beginning': '14',
    'from the left': '23',
    'from the right': '14',
    'from below': '34',
    nothing: '',
  });
});

test('a frame in which nothing changes draws nothing', async () => {
  expect(await seen('still')).toEqual([0, 0, 1]);
});

test('what stays is drawn after a large picture has gone for good', async () => {
  expect(await seen('left')).toBe('green');
});

test('what has been hidden for long gives room back, and can return', async () => {
  expect(await seen('returning')).toEqual([true, 'red']);
});

test('what is hidden is drawn ahead as far as there is room, and then it is quiet', async () => {
  expect(await seen('ahead')).toEqual([true, 0]);
});

test('a browser that can not draw says what helps', async () => {
  const poor = await browser.newPage();
  // This must come before `goto`: an init script runs ahead of the page's own scripts, so they
  // find no context of any kind.
  await poor.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await poor.goto(address);
  expect(await poor.getByRole('alert').textContent()).toContain('硬件加速');
});
