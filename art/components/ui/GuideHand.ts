import { picture } from 'art/pictures';
import { distance, game, maybe, middle, type Node, type Point, Sprite, stopTweens, Trail, tween } from 'engine';
import { likeness } from '../likeness';
import { hand, ripple } from './hand';
import { made } from './made';

const PRESSED = 0.85;
/** Units a second. */
const SPEED = 500;
/** Right of this share of the screen the hand comes from the left, or it would stick out. */
const TURNS = 0.7;
/** So close to the screen's lower edge, in units of the canvas, a hand that taps comes from above. */
const LOW = 230;
/** A thing is touched so far from its middle, as a share of its size but no farther than this: the hand hides little of it. */
const ASIDE = { share: 0.28, most: 70 };
/** What a hand drags along is only a picture of the thing. */
const PALE = 0.8;

/** On which side of its fingertip a hand lies: 1 is right or below, -1 left or above. */
interface Lean {
  readonly x: number;
  readonly y: number;
}

/** Shows what to do: taps where it stands or on `from`, or drags from there to `to`, again and again while it is shown. */
export class GuideHand extends Sprite {
  from = maybe();
  to = maybe();
  /** What it takes along, so that one sees what is dragged; `from` is the part of it that has to arrive. */
  takes = maybe();
  /** Seconds for which it rests on a thing before it drags it: some are lifted only then. */
  rests = 0;
  /** It hangs down from above, where it would hide what lies below. */
  hangs = false;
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
      const lean = this.leanAt(this.middleOf(from));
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
  tap(at: Point, lean = this.leanAt(at)): void {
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
  follow([from = this.node.position, ...stops]: readonly Point[], lean = this.leanAlong([from, ...stops])): void {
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
    const lean = this.leanAlong([here, there]);
    const start = this.spotOn(this.takes ?? from, lean);
    if (this.takes) this.take(this.takes, start);
    this.follow([start, { x: start.x + there.x - here.x, y: start.y + there.y - here.y }], lean);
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
    const aside = (size: number): number => Math.min(ASIDE.share * size, ASIDE.most);
    return this.local({ x: x + lean.x * aside(box.width), y: y - lean.y * aside(box.height) });
  }
  private local(world: Point): Point {
    return this.node.parent?.toLocal(world) ?? world;
  }
  private world(at: Point): Point {
    return this.node.parent?.toWorld(at) ?? at;
  }
  private leanAt(at: Point): Lean {
    return { x: this.leanAlong([at]).x, y: this.hangs || this.world(at).y < LOW ? -1 : 1 };
  }
  private leanAlong(way: readonly Point[]): Lean {
    return { x: way.some((at) => this.world(at).x > game.screen.width * TURNS) ? -1 : 1, y: this.hangs ? -1 : 1 };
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
