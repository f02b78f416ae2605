import { picture } from 'art/pictures';
import { hand, ripple } from 'art/ui/marks';
import { game, maybe, type Node, type Point, Sprite, stopTweens, tween } from 'engine';
import { made } from './made';

const PRESSED = 0.85;
/** Right of this share of the screen the hand comes from the left, or it would stick out. */
const TURNS = 0.7;

/** Shows what to do: taps where it stands or on `from`, or drags from there to `to`, again and again while it is shown. */
export class GuideHand extends Sprite {
  from = maybe();
  to = maybe();
  private ripple: Sprite | null = null;

  override preload(): void {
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
    tween(this.node)
      .tag('guide')
      .forever((t) =>
        t
          .to(0.25, { scaleX: side * PRESSED, scaleY: PRESSED }, 'quadOut')
          .call(this.touch)
          .to(0.25, { scaleX: side, scaleY: 1 }, 'quadIn')
          .delay(0.4),
      );
  }
  drag(from: Point, to: Point): void {
    const side = this.begin(from);
    const seconds = Math.max(0.5, Math.hypot(to.x - from.x, to.y - from.y) / 500);
    tween(this.node)
      .tag('guide')
      .forever((t) =>
        t
          .set({ position: from, opacity: 0 })
          .to(0.2, { opacity: 255 })
          .to(0.2, { scaleX: side * PRESSED, scaleY: PRESSED }, 'quadOut')
          .call(this.touch)
          .to(seconds, { ...to }, 'quadInOut')
          .to(0.15, { scaleX: side, scaleY: 1 })
          .delay(0.2)
          .to(0.2, { opacity: 0 })
          .delay(0.3),
      );
  }

  private placeOf(node: Node): Point {
    return node.placeIn(this.node.parent ?? node);
  }
  /** Goes there, and tells which way the hand points. */
  private begin(at: Point): 1 | -1 {
    stopTweens(this.node, 'guide');
    this.node.position = at;
    const side = this.node.toWorld().x > game.screen.width * TURNS ? -1 : 1;
    Object.assign(this.node, { scaleX: side, scaleY: 1, opacity: 255 });
    return side;
  }
  private readonly touch = (): void => {
    if (!this.ripple) return;
    const { node } = this.ripple;
    Object.assign(node, { scale: 0.3, opacity: 255 });
    tween(node).to(0.4, { scale: 1.3, opacity: 0 }, 'quadOut');
  };
}
