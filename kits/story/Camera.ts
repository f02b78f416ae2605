import { STAGE } from 'art/stage';
import { type Box, Component, game, links, type Node, type Point, tween } from 'engine';

/** What the camera shows: a point of the level, how much larger, and where in the view it lies. */
export interface View {
  readonly at: Point;
  readonly zoom: number;
  readonly to?: Point;
}

/** From the canvas to a level. */
export const boxOf = (level: Node, { x, y, width, height }: Box): Box => {
  const [from, to] = [level.toLocal({ x, y }), level.toLocal({ x: x + width, y: y + height })];
  return { ...from, width: to.x - from.x, height: to.y - from.y };
};

const between = (low: number, value: number, high: number): number => (low > high ? (low + high) / 2 : Math.max(low, Math.min(high, value)));

/** Goes closer to something in a level. Words, marks and buttons keep their size and place. */
export class Camera extends Component {
  /** They lie on the glass. */
  glass = links();
  private rests: { node: Node; x: number; y: number; scale: number }[] | null = null;
  private seen: Required<View> = { at: { x: 0, y: 0 }, zoom: 1, to: { x: 0, y: 0 } };

  /** Never shows what is not painted. */
  goTo(view: View, seconds: number): Promise<unknown> {
    this.rest();
    const [from, next] = [this.seen, this.within(view)];
    const mid = (a: number, b: number, k: number): number => a + (b - a) * k;
    const both = (a: Point, b: Point, k: number): Point => ({ x: mid(a.x, b.x, k), y: mid(a.y, b.y, k) });
    return tween(this.node)
      .tag('approach')
      .run(
        seconds,
        (k) => this.show({ at: both(from.at, next.at, k), to: both(from.to, next.to, k), zoom: mid(from.zoom, next.zoom, k) }),
        'cubicInOut',
      ).done;
  }

  private rest(): void {
    this.rests ??= [this.node, ...this.glass].map((node) => ({ node, x: node.x, y: node.y, scale: node.scale }));
  }

  /** What it makes of a view: places are painted as wide as the stage, and higher than any phone. */
  within({ at, zoom, to = { x: 0, y: 0 } }: View): Required<View> {
    this.rest();
    const [root] = this.rests ?? [];
    const unit = root?.scale ?? 1;
    const middle = -(root?.y ?? 0) / unit;
    const high = game.screen.height / unit / 2;
    const held = (value: number, place: number, near: number, far: number, low: number, top: number): number =>
      between(low + (place - near) / zoom, value, top - (far - place) / zoom);
    return {
      zoom,
      to,
      at: {
        x: held(at.x, to.x, -STAGE.w / 2, STAGE.w / 2, -STAGE.w / 2, STAGE.w / 2),
        y: held(at.y, to.y, middle - high, middle + high, STAGE.h / 2 - STAGE.bottom, STAGE.h / 2 - STAGE.top),
      },
    };
  }

  private show(seen: Required<View>): void {
    const [root, ...glass] = this.rests ?? [];
    if (!root) return;
    this.seen = seen;
    const { at, zoom, to } = seen;
    const [dx, dy] = [to.x - zoom * at.x, to.y - zoom * at.y];
    Object.assign(root.node, { scale: root.scale * zoom, x: root.x + root.scale * dx, y: root.y + root.scale * dy });
    for (const { node, x, y, scale } of glass) Object.assign(node, { scale: scale / zoom, x: (x - dx) / zoom, y: (y - dy) / zoom });
  }
}
