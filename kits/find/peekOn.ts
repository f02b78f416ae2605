import { type Component, game, isTweening, middle, type Node, PageView, type Point, ScrollView, stopTweens, tween } from 'engine';

/** Seconds without a touch until it shows, and from then on between two times. */
const IDLE = 6;
const STEP = 0.5;
/** How far the picture gives, and how long that takes. */
const [FAR, SECONDS] = [90, 0.4];

type View = ScrollView | PageView;
const axisOf = (view: View): 'x' | 'y' => (view instanceof ScrollView && view.axis === 'y' ? 'y' : 'x');

/** To which end of the picture all lies that is still to be found in it: -1, 1, or 0 as long as some of it is in sight. What a round window cuts off isn't. */
const sideOf = (things: readonly Node[], { node, content }: View, axis: 'x' | 'y'): number => {
  const { width } = game.screen;
  const at = things.filter(({ lineage }) => lineage.includes(content)).map((thing) => middle(thing.worldBox()));
  const isSeen = (point: Point): boolean =>
    (axis === 'x' ? point.x >= 0 && point.x <= width : node.holds(point)) && (content.clips?.(content.toLocal(point)) ?? true);
  if (!at.length || at.some(isSeen)) return 0;
  const centre = axis === 'x' ? width / 2 : middle(node.worldBox()).y;
  return at.every((point) => point[axis] < centre) ? -1 : 1;
};

/** Whoever has found or served all that is on the screen sees that a wide picture or a long list goes on: it gives a little towards what is left. What comes back does so at once, if nothing is left in sight, and towards other things if it is told them. */
export const peekOn = (owner: Component, left: () => readonly Node[], level = owner.node): ((towards?: readonly Node[]) => void) => {
  const views: View[] = [...level.all(ScrollView), ...level.all(PageView)];
  if (!views.length) return () => {};
  let idle = 0;
  const peek = (towards = left()): void => {
    const { width, height } = game.screen;
    // Not behind a popup.
    const view = views.find((one) => {
      const centre = axisOf(one) === 'x' ? { x: width / 2, y: height / 2 } : middle(one.node.worldBox());
      return game.touches.under(centre)?.lineage.includes(one.node);
    });
    if (!view) return;
    const axis = axisOf(view);
    const side = sideOf(towards, view, axis);
    if (!side) return;
    idle = 0;
    const { content } = view;
    // A page always swings back, unless a finger takes it along.
    const tag = view instanceof PageView ? 'page' : 'peek';
    if (isTweening(content, tag)) return;
    const from = content[axis];
    tween(content)
      .tag(tag)
      .to(SECONDS, { [axis]: from - side * FAR }, 'sineInOut')
      .to(SECONDS, { [axis]: from }, 'sineInOut');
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
