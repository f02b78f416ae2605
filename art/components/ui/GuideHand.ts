import { picture } from 'art/pictures';
import { distance, game, maybe, type Node, type Point, Sprite, stopTweens, Trail, tween } from 'engine';
import { hand, ripple } from './hand';
import { made } from './made';

const PRESSED = 0.85;
/** Units a second. */
const SPEED = 500;
/** Right of this share of the screen the hand comes from the left, or it would stick out. */
const TURNS = 0.7;

/** Shows what to do: taps where it stands or on `from`, or drags from there to `to`, again and again while it is shown. */
export class GuideHand extends Sprite {
  from = maybe();
  to = maybe();
  /** It hangs down from above, where a bar would hide it. */
  hangs = false;
  private ripple: Sprite | null = null;
  private streak: Trail | null = null;
  private full = 1;

  override preload(): void {
    this.full = this.node.scaleY || 1;
    this.picture = picture(hand());
    this.ripple = made(Sprite, this.node, 'ripple');
    this.ripple.picture = picture(ripple());
    this.ripple.node.zIndex = -1;
    this.ripple.node.opacity = 0;
  }
  override enable(): void {
    const start = this.from ? this.placeOf(this.from) : this.node.position;
    if (this.to) this.drag(start, this.placeOf(this.to));
    else this.tap(start);
  }

  /** Places are those of its parent. */
  tap(at: Point): void {
    const side = this.begin(at);
    const up = this.hangs ? -this.full : this.full;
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
  follow([from = this.node.position, ...stops]: readonly Point[]): void {
    const side = this.begin(from);
    const isBent = stops.length > 1;
    const streak = isBent ? this.streakOf() : null;
    tween(this.node)
      .tag('guide')
      .forever((t) => {
        t.set({ position: from, opacity: 0 })
          .call(() => streak?.reset())
          .to(0.2, { opacity: 255 })
          .to(0.2, { scaleX: side * PRESSED, scaleY: this.full * PRESSED }, 'quadOut')
          .call(this.touch);
        let last = from;
        for (const stop of stops) {
          t.to(Math.max(isBent ? 0 : 0.5, distance(last, stop) / SPEED), { ...stop }, isBent ? 'linear' : 'quadInOut');
          last = stop;
        }
        t.to(0.15, { scaleX: side, scaleY: this.full }).delay(0.2).to(0.2, { opacity: 0 }).delay(0.3);
      });
  }

  private streakOf(): Trail {
    this.streak ??= made(Trail, this.node, 'streak');
    Object.assign(this.streak.node, { zIndex: -1, opacity: 150 });
    return this.streak;
  }
  private placeOf(node: Node): Point {
    return node.placeIn(this.node.parent ?? node);
  }
  /** Goes there, and tells the sideways scale: below 0, the hand comes from the left. */
  private begin(at: Point): number {
    stopTweens(this.node, 'guide');
    this.node.position = at;
    const side = this.node.toWorld().x > game.screen.width * TURNS ? -this.full : this.full;
    Object.assign(this.node, { scaleX: side, scaleY: this.full, opacity: 255 });
    return side;
  }
  private readonly touch = (): void => {
    if (!this.ripple) return;
    const { node } = this.ripple;
    Object.assign(node, { scale: 0.3, opacity: 255 });
    tween(node).to(0.4, { scale: 1.3, opacity: 0 }, 'quadOut');
  };
}
