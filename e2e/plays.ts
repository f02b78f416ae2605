import type { game as Game, Node, Point } from 'engine';
import type { Page } from 'playwright-core';
import type { Hands } from './Hands';

declare const game: typeof Game;

/** How a level is won, through touches alone. */
export type Win = (hands: Hands, page: Page) => Promise<void>;

const LEVEL = 'Canvas/game/levelContent';

/** The honest half of eight excuses. */
export const eatDumplings: Win = async (hands) => {
  for (const answer of [2, 1, 0, 2, 2, 1, 2, 1]) await hands.tap(`${LEVEL}/544_lv_1/answernode/${answer}`);
};

interface Falling {
  readonly node: Node;
  readonly y: number;
  readonly lane: number;
  readonly istrigge: boolean;
  readonly fall: { readonly triggey2: number };
}

/** Runs on the page, after some steps of the game: where the thumb goes to catch what is red, dodge what is blue and take the red gate. */
const steer = ([path, steps]: readonly [string, number]): { thumb: Point; plate: number } => {
  for (let i = 0; i < steps; i++) game.step();
  const level = game.find(path) as Node;
  const part = <T>(node: Node, field: string) => node.components.find((one) => field in one) as unknown as T;
  const falling = ['map/far', 'map/dropNode']
    .flatMap((road) => level.at(road).children)
    .flatMap((child) => part<Falling | undefined>(child, 'istrigge') ?? [])
    .filter((item) => !item.istrigge && item.y >= item.fall.triggey2)
    .sort((a, b) => a.y - b.y);
  const isRed = (item: Falling): boolean => ['dj-1', 'dj-3'].includes(item.node.name);
  const lane = (): number => {
    const [next, ...later] = falling;
    if (!next) return part<{ tone: string }>(level.at('map/plate/item1/frame'), 'tone').tone === 'red' ? -150 : 150;
    if (isRed(next)) return next.lane;
    return later.find((item) => item.lane !== next.lane && isRed(item))?.lane ?? (next.lane ? 0 : -150);
  };
  return { thumb: level.at('map').toWorld({ x: lane(), y: 0 }), plate: part<{ gamestep: number }>(level, 'gamestep').gamestep };
};

/** Everything red, and peace between the old people at the end. */
export const raiseChild: Win = async (hands, page) => {
  const STEPS = 3;
  const level = `${LEVEL}/516_lv_75`;
  const start = await hands.reach(`${level}/map/role`);
  await hands.press(start);
  let { x } = start;
  // The last plate stands long enough for whoever has eaten everything before it.
  for (let last = 0; last < 15 * 60; ) {
    const { thumb, plate } = await page.evaluate(steer, [level, STEPS] as const);
    x += Math.max(-120, Math.min(120, thumb.x - x));
    await hands.moveTo({ x, y: start.y });
    if (plate === 4) last += STEPS;
  }
  await hands.lift();
  await hands.tap(`${level}/map/plate/item1`);
};
