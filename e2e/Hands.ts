import type { game as Game, Node } from 'engine';
import type { Page } from 'playwright-core';

declare const game: typeof Game;

interface Spot {
  readonly x: number;
  readonly y: number;
  /** Of the game, until now. */
  readonly steps: number;
}

/** Runs on the page: where a finger reaches a node, in points of the page; null if it can't yet. */
const spotOf = (path: string): Spot | null => {
  const find = (name: string): Node | null => game.find(name);
  const node = find(path);
  if (!node?.isActiveInTree) return null;
  const { x, y, width, height } = node.rect;
  const point = node.toWorld({ x: x + width / 2, y: y + height / 2 });
  const canvas = document.querySelector('canvas')?.getBoundingClientRect();
  if (!canvas || !game.touches.under(point)?.lineage.includes(node)) return null;
  const unit = canvas.width / game.screen.width;
  return { x: canvas.left + point.x * unit, y: canvas.bottom - point.y * unit, steps: game.steps };
};

/** Steps after which one can say that a thing stands still, and units that a breath may move it. */
const STILL = 6;
const BREATH = 2;

/** Touches the glass of a real browser, and does nothing else. */
export class Hands {
  constructor(private readonly page: Page) {}

  /** Waits until the thing can be reached, and stands still. */
  async tap(path: string): Promise<void> {
    let before: Spot = { x: 0, y: 0, steps: 0 };
    while (true) {
      const spot = (await (await this.page.waitForFunction(spotOf, path)).jsonValue()) ?? before;
      const isStill = Math.hypot(spot.x - before.x, spot.y - before.y) < BREATH;
      if (isStill && spot.steps >= before.steps + STILL) return this.page.touchscreen.tap(spot.x, spot.y);
      if (!isStill) before = spot;
      await this.page.waitForTimeout(30);
    }
  }

  /** Nobody wants to wait for a play: its clock goes so many times faster. */
  async hurry(times: number): Promise<void> {
    await this.page.evaluate((steps) => {
      setInterval(() => {
        for (let i = 1; i < steps; i++) game.step();
      }, 1000 / 60);
    }, times);
  }
}
