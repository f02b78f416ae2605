/*
 * Plays the cleaning scene in a real browser, with mouse input on the canvas and game time stepped
 * from here. The page is opened once, before the test runs. `drag` waits for a step to show, then
 * takes its tool along a way of points that `place` turns into page positions.
 */
import type { game as Game } from 'engine';
import { expect, test } from 'vitest';
import { openPage, serveSource } from './open';

declare const game: typeof Game;

const address = await serveSource('cleaning');
const { page, errors } = await openPage({ viewport: { width: 390, height: 844 } });
await page.goto(`${address}?scene=behaviours/cleaning/flat`);
await page.waitForSelector('#curtain', { state: 'detached' });

/** Where a point of a node lies on the page. */
const place = (path: string, x = 0, y = 0) =>
  page.evaluate(
    ([path, x, y]) => {
      const at = game.root.at('Canvas/game/levelContent').at(0).at(path).toWorld({ x, y });
      // The game counts y upwards from the bottom, the page downwards from the top. 1080 game
      // units span the canvas: at a width of 390, x = 540 lies 195 from its left edge.
      const { left, bottom, width } = (document.querySelector('canvas') as HTMLElement).getBoundingClientRect();
      return [left + (at.x * width) / 1080, bottom - (at.y * width) / 1080] as const;
    },
    [path, x, y] as const,
  );
/** Time that nobody wants to wait for. */
const pass = (seconds: number) =>
  page.evaluate(async (steps) => {
    for (let i = 0; i < steps; i++) {
      game.step();
      // Lets promises that the game waits for move on between steps; in one unbroken loop they
      // would get no turn.
      for (let turn = 0; turn < 20; turn++) await null;
    }
  }, seconds * 60);
const seen = (path: string) => page.evaluate((path) => !!game.root.at('Canvas/game/levelContent').at(0).child(path)?.isActiveInTree, path);

const drag = async (step: string, ...way: (readonly [path: string, x?: number, y?: number])[]): Promise<void> => {
  while (!(await seen(step))) await pass(0.2);
  await page.mouse.move(...(await place(`${step}/tool/core/touchNode`)));
  await page.mouse.down();
  // Positions are asked for right before each move, and `steps` adds moves in between, so the tool
  // doesn't jump.
  for (const point of way) await page.mouse.move(...(await place(...point)), { steps: 4 });
  await page.mouse.up();
  await pass(3);
};

test('the flat can be cleaned with a real finger', async () => {
  await pass(5);
  await page.mouse.click(...(await place('blind', 0, -200)));
  await pass(1);
  // Strokes go upwards, at -170, -110, -50 and so on, until the window step is gone.
  for (let y = -170; await seen('window'); y += 60) await drag('window', ['window/mask', -150, y], ['window/mask', 150, y]);
  for (const spider of ['papa', 'mama', 'baby']) await drag('spiders', [`spiders/${spider}`]);
  for (const ball of ['big', 'middle', 'small']) await drag('dust', [`dust/${ball}`]);
  for (const crack of ['crack1', 'crack2']) await drag('cracks', [crack, 0, 40]);
  await drag('hole', ['gap']);
  await pass(22);
  expect(await seen('succ')).toBe(true);
  expect(errors).toEqual([]);
}, 60_000);
