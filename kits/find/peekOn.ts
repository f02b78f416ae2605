import { type Component, game, isTweening, middle, type Node, PageView, type Point, ScrollView, stopTweens, tween } from 'engine';

/** Seconds without a touch until it shows, and from then on between two times. */
const IDLE = 6;
const STEP = 0.5;
/** How far the picture gives, and how long that takes. */
const [FAR, SECONDS] = [90, 0.4];

/** To which side of the picture all lies that is still to be found in it: -1, 1, or 0 as long as some of it is in sight. What a round window cuts off isn't. */
const sideOf = (things: readonly Node[], content: Node): number => {
  const { width } = game.screen;
  const at = things.filter(({ lineage }) => lineage.includes(content)).map((thing) => middle(thing.worldBox()));
  const isSeen = (point: Point): boolean => point.x >= 0 && point.x <= width && (content.clips?.(content.toLocal(point)) ?? true);
  if (!at.length || at.some(isSeen)) return 0;
  return at.every(({ x }) => x < width / 2) ? -1 : 1;
};

/** Whoever has found or served all that is on the screen sees that a wide picture goes on: it gives a little towards what is left. What comes back does so at once, if nothing is left in sight, and towards other things if it is told them. */
export const peekOn = (owner: Component, left: () => readonly Node[], level = owner.node): ((towards?: readonly Node[]) => void) => {
  const views = [...level.all(ScrollView).filter(({ axis }) => axis === 'x'), ...level.all(PageView)];
  if (!views.length) return () => {};
  let idle = 0;
  const peek = (towards = left()): void => {
    const { width, height } = game.screen;
    const seen = game.touches.under({ x: width / 2, y: height / 2 })?.lineage ?? [];
    // Not behind a popup.
    const view = views.find(({ node }) => seen.includes(node));
    const side = view ? sideOf(towards, view.content) : 0;
    if (!view || !side) return;
    idle = 0;
    const { content } = view;
    // A page always swings back, unless a finger takes it along.
    const tag = view instanceof PageView ? 'page' : 'peek';
    if (isTweening(content, tag)) return;
    const { x } = content;
    tween(content)
      .tag(tag)
      .to(SECONDS, { x: x - side * FAR }, 'sineInOut')
      .to(SECONDS, { x }, 'sineInOut');
  };
  const look = (): void => {
    idle += STEP;
    if (idle >= IDLE) peek();
  };
  const rest = (): void => {
    idle = 0;
    for (const { content } of views) stopTweens(content, 'peek');
  };
  for (const kind of ['start', 'move'] as const) game.touches.everywhere.on(kind, rest, owner);
  owner.every(look, STEP);
  return peek;
};
