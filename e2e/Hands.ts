import type { game as Game, Node, Point } from 'engine';
import type { CDPSession, Page } from 'playwright-core';

declare const game: typeof Game;

/** Runs on the page, after some steps of the game: where a finger reaches a node, on the canvas; null if it can't yet. */
const spotOf = ([path, steps]: readonly [string, number]): Point | null => {
  for (let i = 0; i < steps; i++) game.step();
  const find = (name: string): Node | null => game.find(name);
  const node = find(path);
  if (!node?.isActiveInTree) return null;
  const { x, y, width, height } = node.rect;
  const point = node.toWorld({ x: x + width / 2, y: y + height / 2 });
  return !game.touches.ignoresTapAt(point) && game.touches.under(point)?.lineage.includes(node) ? point : null;
};

/** Of the game, between two looks. */
const STEPS = 6;
/** Seconds until a level must be there, or something else that one waits for. */
const PATIENCE = 60;
/** Canvas units by which something that stands still may breathe. */
const BREATH = 3;

/** Touches the glass of a real browser, and does nothing else. The clock of the game is theirs: it never runs while they are slow. */
export class Hands {
  private constructor(
    private readonly page: Page,
    private readonly glass: CDPSession,
  ) {}

  static async on(page: Page): Promise<Hands> {
    await page.evaluate(() => {
      game.pass = () => {};
    });
    return new Hands(page, await page.context().newCDPSession(page));
  }

  /** Waits until the thing can be reached and stands still. */
  async tap(path: string): Promise<void> {
    await this.press(await this.reach(path));
    await this.lift();
  }
  async reach(path: string): Promise<Point> {
    const end = Date.now() + PATIENCE * 1000;
    for (let before: Point | null = null; Date.now() < end; ) {
      const spot = await this.page.evaluate(spotOf, [path, STEPS] as const);
      if (spot && before && Math.hypot(spot.x - before.x, spot.y - before.y) < BREATH) return spot;
      before = spot;
      // What comes over the net has a clock of its own.
      await this.page.waitForTimeout(10);
    }
    throw new Error(`Nobody can touch "${path}"`);
  }

  press(at: Point): Promise<void> {
    return this.touch('touchStart', at);
  }
  moveTo(at: Point): Promise<void> {
    return this.touch('touchMove', at);
  }
  async lift(): Promise<void> {
    await this.glass.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await this.page.evaluate(() => game.step());
  }

  private async touch(type: 'touchStart' | 'touchMove', { x, y }: Point): Promise<void> {
    const { left, bottom, unit } = await this.page.evaluate(() => {
      const box = (document.querySelector('canvas') as HTMLElement).getBoundingClientRect();
      return { left: box.left, bottom: box.bottom, unit: box.width / game.screen.width };
    });
    await this.glass.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: left + x * unit, y: bottom - y * unit }] });
  }
}
