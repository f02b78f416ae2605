import { Component } from '../Component';
import { link } from '../link';
import { Pull } from './Pull';

/** Movement beyond the end of the content goes with this share of the finger's. */
const STIFF = 0.4;

/**
 * A window onto something larger, which the finger moves, with whatever is on it.
 * Its node hears "scroll-began", "scrolling" in each step in which the content has moved, and "scroll-ended".
 */
export class ScrollView extends Component {
  /** What is moved: a child of this node. Its own rectangle is what there is to see, and it begins where the scene puts it. */
  content = link();
  axis: 'x' | 'y' = 'x';
  /** Glides on when it is let go. */
  inertia = true;
  /** Can be pulled beyond its ends, and comes back; "freely" is as far as the finger goes, and back at once. */
  bounce: boolean | 'freely' = true;
  /** A touch that scrolls is taken from the thing under the finger, so that it is no tap. Off for bars out of which things are dragged. */
  takesOver = true;
  private readonly finger = new Pull(this);
  private seen = 0;

  override enable(): void {
    this.finger.watch();
  }
  override disable(): void {
    this.finger.letGo();
  }
  override start(): void {
    this.place = this.nearest(this.place);
    this.seen = this.place;
  }

  pull(distance: number): void {
    const next = this.place + distance;
    const inside = this.nearest(next);
    if (next === inside || !this.bounce) this.place = inside;
    else this.place += distance * (this.bounce === 'freely' ? 1 : STIFF);
  }

  /** It glides no further: for whoever moves the content himself. */
  stop(): void {
    this.finger.speed = 0;
  }

  override update(): void {
    if (!this.finger.goesOn()) this.glide();
  }
  override lateUpdate(): void {
    if (this.place === this.seen) return;
    this.seen = this.place;
    this.node.emit('scrolling', this);
  }

  private get place(): number {
    return this.content[this.axis];
  }
  private set place(value: number) {
    this.content[this.axis] = value;
  }

  /** The place nearest to this one that leaves no gap; content that is too short stands at the left or at the top. */
  private nearest(place: number): number {
    const [start, length] = this.axis === 'x' ? (['x', 'width'] as const) : (['y', 'height'] as const);
    const window = this.node.rect;
    const box = this.content.ownBox();
    const first = this.place + window[start] - box[start];
    const last = first + window[length] - box[length];
    if (last > first) return this.axis === 'x' ? first : last;
    return Math.min(first, Math.max(last, place));
  }

  private glide(): void {
    const { finger } = this;
    const inside = this.nearest(this.place);
    const beyond = this.place - inside;
    if (!this.inertia) finger.speed = 0;
    const isBack = Math.abs(beyond) < 1 || this.bounce === 'freely';
    if (Math.abs(finger.speed) < 0.5 && isBack) {
      if (Math.abs(beyond) > 0.001) this.place = inside;
      finger.end();
      return;
    }
    finger.speed *= beyond ? 0.7 : 0.95;
    const next = inside + beyond * 0.85 + finger.speed;
    this.place = this.bounce ? next : this.nearest(next);
    if (this.place !== next) finger.speed = 0;
  }
}
