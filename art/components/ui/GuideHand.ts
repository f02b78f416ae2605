import { picture } from 'art/pictures';
import { around, type Box, distance, game, maybe, middle, type Node, overlap, type Point, Sprite, stopTweens, Trail, tween } from 'engine';
import { likeness } from '../likeness';
import { Choice } from './Choice';
import { GLOVE, hand, ripple } from './hand';
import { hands, hidden, inTheWay } from './inTheWay';
import { made } from './made';

const PRESSED = 0.85;
/** Units a second. */
const SPEED = 500;
/** Seconds from one ring to the next while it holds on. */
const PULSE = 0.6;
/** Where a thing is touched, from its middle, as a share of its size but no farther than so many units: at the edge, where the hand hides little of it. */
const EDGES = {
  foot: { x: 0.2, y: 0.4, most: { x: 50, y: 110 } },
  side: { x: 0.42, y: 0.15, most: { x: 400, y: 30 } },
} as const;
/** How much of that way it goes, if there is nothing of the thing any more. */
const INWARDS = [1, 0.75, 0.5, 0.25, 0] as const;
/** Of an answer that has others right below it only so much: nobody shall take it for the next one. */
const ON_AN_ANSWER = 0.4;
/** How bad it is, for each unit of it, that a hand sticks out of the screen. */
const OUTSIDE = 12;
/** What a hand drags along is only a picture of the thing. */
const PALE = 0.8;

/** On which side of its fingertip a hand lies: 1 is right or below, -1 left or above. */
interface Lean {
  readonly x: number;
  readonly y: number;
  readonly edge: keyof typeof EDGES;
  /** One would rather see a hand that comes from below, and from the right. */
  readonly costs: number;
}
const LEANS = ([1, -1] as const).flatMap((y) =>
  ([1, -1] as const).flatMap((x) =>
    (['foot', 'side'] as const).map((edge): Lean => ({ x, y, edge, costs: (y < 0 ? 30000 : 0) + (x < 0 ? 4000 : 0) + (edge === 'side' ? 6000 : 0) })),
  ),
);

/** Shows what to do: taps where it stands or on `from`, or drags from there to `to`, again and again while it is shown. */
export class GuideHand extends Sprite {
  from = maybe();
  to = maybe();
  /** What it takes along, so that one sees what is dragged; `from` is the part of it that has to arrive. */
  takes = maybe();
  /** Seconds for which it rests on a thing before it drags it: some are lifted only then. */
  rests = 0;
  /** Seconds for which it stays where it has dragged something: whoever lets go too soon has done nothing. */
  holds = 0;
  private ripple: Sprite | null = null;
  private streak: Trail | null = null;
  private full = 1;
  private taken: { likeness: Node; offset: Point } | null = null;

  override preload(): void {
    this.full = this.node.scaleY || 1;
    this.picture = picture(hand());
    this.ripple = made(Sprite, this.node, 'ripple');
    this.ripple.picture = picture(ripple());
    this.ripple.node.zIndex = -1;
    this.ripple.node.opacity = 0;
  }
  override enable(): void {
    const { from, to } = this;
    if (!from) this.tap(this.node.position);
    else if (to) this.bring(from, to);
    else {
      const lean = this.leanFor((one) => [this.spotOn(from, one)]);
      this.tap(this.spotOn(from, lean), lean);
    }
  }
  override disable(): void {
    this.taken?.likeness.destroy();
    this.taken = null;
  }
  override lateUpdate(): void {
    if (!this.taken) return;
    const { node } = this;
    const { likeness, offset } = this.taken;
    Object.assign(likeness, { x: node.x + offset.x, y: node.y + offset.y, opacity: PALE * node.opacity });
  }

  /** Places are those of its parent. */
  tap(at: Point, lean = this.leanFor(() => [at])): void {
    const [side, up] = [lean.x * this.full, lean.y * this.full];
    this.begin(at);
    tween(this.node)
      .tag('guide')
      .forever((t) =>
        t
          .set({ scaleX: side, scaleY: up })
          .to(0.25, { scaleX: side * PRESSED, scaleY: up * PRESSED }, 'quadOut')
          .call(this.touch)
          .to(0.25, { scaleX: side, scaleY: up }, 'quadIn')
          .delay(0.4),
      );
  }
  drag(from: Point, to: Point): void {
    this.follow([from, to]);
  }
  /** Drags along a way. A bent one leaves a streak, so that the eye can follow. */
  follow([from = this.node.position, ...stops]: readonly Point[], lean = this.leanFor(() => [from, ...stops])): void {
    const [side, up] = [lean.x * this.full, lean.y * this.full];
    this.begin(from);
    const isBent = stops.length > 1;
    const streak = isBent ? this.streakOf() : null;
    tween(this.node)
      .tag('guide')
      .forever((t) => {
        t.set({ position: from, opacity: 0, scaleX: side, scaleY: up })
          .call(() => streak?.reset())
          .to(0.2, { opacity: 255 })
          .to(0.2, { scaleX: side * PRESSED, scaleY: up * PRESSED }, 'quadOut')
          .call(this.touch)
          .delay(this.rests);
        let last = from;
        for (const stop of stops) {
          t.to(Math.max(isBent ? 0 : 0.5, distance(last, stop) / SPEED), { ...stop }, isBent ? 'linear' : 'quadInOut');
          last = stop;
        }
        for (let held = 0; held < this.holds; held += PULSE) t.call(this.touch).delay(PULSE);
        t.to(0.15, { scaleX: side, scaleY: up }).delay(0.2).to(0.2, { opacity: 0 }).delay(0.3);
      });
  }

  private streakOf(): Trail {
    this.streak ??= made(Trail, this.node, 'streak');
    Object.assign(this.streak.node, { zIndex: -1, opacity: 150 });
    return this.streak;
  }
  private bring(from: Node, to: Node): void {
    const [here, there] = [this.middleOf(from), this.middleOf(to)];
    const way = (one: Lean): [Point, Point] => {
      const start = this.spotOn(this.takes ?? from, one);
      return [start, { x: start.x + there.x - here.x, y: start.y + there.y - here.y }];
    };
    const lean = this.leanFor(way);
    const stops = way(lean);
    if (this.takes) this.take(this.takes, stops[0]);
    this.follow(stops, lean);
  }
  private take(thing: Node, start: Point): void {
    const { node } = this;
    if (!node.parent) return;
    const copy = likeness(thing, node.parent);
    Object.assign(copy, { name: '', isMade: true, index: node.index });
    this.taken = { likeness: copy, offset: { x: copy.x - start.x, y: copy.y - start.y } };
  }

  private middleOf(thing: Node): Point {
    return this.local(middle(thing.worldBox()));
  }
  /** Where a thing is touched: on the side from which the hand comes. */
  private spotOn(thing: Node, lean: Lean): Point {
    const box = thing.worldBox();
    const { x, y } = middle(box);
    const edge = EDGES[lean.edge];
    const [across, down] = [Math.min(edge.x * box.width, edge.most.x), Math.min(edge.y * box.height, edge.most.y)];
    const deep = thing.get(Choice) ? ON_AN_ANSWER : 1;
    const ways = INWARDS.map((k) => ({ x: x + k * lean.x * across, y: y - k * lean.y * down * deep }));
    // The box around what lies aslant has corners where nothing is.
    return this.local(ways.find((at) => thing.holds(at)) ?? (ways[0] as Point));
  }
  private local(world: Point): Point {
    return this.node.parent?.toLocal(world) ?? world;
  }
  /** The side on which it hides the least wherever it rests: no face, and nothing else that can be touched. */
  private leanFor(stops: (lean: Lean) => readonly Point[]): Lean {
    const others = inTheWay(this.node, []);
    const screen: Box = { x: 0, y: 0, width: game.screen.width, height: game.screen.height };
    const costs = (part: Box): number => hidden(others, part) + OUTSIDE * (part.width * part.height - overlap(part, screen));
    const sum = (lean: Lean): number =>
      stops(lean)
        .flatMap((at) => this.gloveAt(at, lean))
        .reduce((all, part) => all + costs(part), lean.costs);
    const [best = LEANS[0] as Lean] = LEANS.map((lean) => ({ lean, costs: sum(lean) }))
      .sort((a, b) => a.costs - b.costs)
      .map(({ lean }) => lean);
    hands.set(
      this.node,
      stops(best).map((at) =>
        around(
          this.gloveAt(at, best).flatMap(({ x, y, width, height }) => [
            { x, y },
            { x: x + width, y: y + height },
          ]),
        ),
      ),
    );
    return best;
  }
  /** What the glove covers on the canvas. */
  private gloveAt(at: Point, lean: Lean): Box[] {
    const { parent } = this.node;
    const { x, y } = parent?.toWorld(at) ?? at;
    const { a, b } = parent?.worldMatrix() ?? { a: 1, b: 0 };
    const unit = Math.hypot(a, b) * this.full;
    return GLOVE.map((part) => {
      const size = part.size * unit;
      return { x: x + lean.x * part.x * unit - size / 2, y: y - lean.y * part.y * unit - size / 2, width: size, height: size };
    });
  }

  private begin(at: Point): void {
    stopTweens(this.node, 'guide');
    Object.assign(this.node, { position: at, opacity: 255 });
  }
  private readonly touch = (): void => {
    if (!this.ripple) return;
    const { node } = this.ripple;
    Object.assign(node, { scale: 0.3, opacity: 255 });
    tween(node).to(0.4, { scale: 1.3, opacity: 0 }, 'quadOut');
  };
}
