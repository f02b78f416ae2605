import { ROLE, TONES } from 'art/palette';
import { picture } from 'art/pictures';
import { at, box, line, path, type Svg } from 'art/svg';
import { game, maybe, type Node, type Point, Sprite, stopTweens, tween } from 'engine';
import { made } from './made';

/** The guide's white glove; (0, 0) is the fingertip. */
const hand = (): Svg => {
  const shape =
    'M-17 18A17 17 0 0 1 17 18V78q4 -16 20 -14 14 2 16 16 4 -12 18 -9 13 3 13 18 6 -9 17 -5 11 4 11 20v40q0 52 -54 52H30q-30 0 -46 -26l-34 -50q-10 -18 6 -26 13 -5 24 8l10 12Z';
  const glove =
    at(5, 9, path(shape, ROLE.shade, 'opacity=".25"')) +
    path(shape, '#ffffff', `stroke="${ROLE.bar}" stroke-width="6" stroke-linejoin="round"`) +
    line('M50 84v22M81 92v18', TONES.violet.light, 6) +
    box(-2, 190, 108, 34, TONES.red.base, 14) +
    box(-2, 190, 108, 11, TONES.red.light, 6);
  return at(2, 4, `<g transform="rotate(-24) translate(0 -2)">${glove}</g>`, 0.75);
};

/** What a touch leaves on the glass. */
const ripple = (): Svg => {
  const circle = (r: number, colour: string, width: number, by: number): Svg =>
    `<circle r="${r}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-opacity="${by}"/>`;
  return circle(52, ROLE.bar, 14, 0.3) + circle(52, '#ffffff', 8, 1) + circle(32, '#ffffff', 5, 0.6);
};

const PRESSED = 0.85;
/** Right of this share of the screen the hand comes from the left, or it would stick out. */
const TURNS = 0.7;

/** Shows what to do: taps where it stands or on `from`, or drags from there to `to`, again and again while it is shown. */
export class GuideHand extends Sprite {
  from = maybe();
  to = maybe();
  private ripple: Sprite | null = null;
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
    tween(this.node)
      .tag('guide')
      .forever((t) =>
        t
          .to(0.25, { scaleX: side * PRESSED, scaleY: this.full * PRESSED }, 'quadOut')
          .call(this.touch)
          .to(0.25, { scaleX: side, scaleY: this.full }, 'quadIn')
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
          .to(0.2, { scaleX: side * PRESSED, scaleY: this.full * PRESSED }, 'quadOut')
          .call(this.touch)
          .to(seconds, { ...to }, 'quadInOut')
          .to(0.15, { scaleX: side, scaleY: this.full })
          .delay(0.2)
          .to(0.2, { opacity: 0 })
          .delay(0.3),
      );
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
