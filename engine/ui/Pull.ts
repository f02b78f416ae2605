import { Mask } from '../drawing/Mask';
import { unapply } from '../geometry';
import type { Node } from '../Node';
import type { Touch, TouchKind } from '../Touches';

/** A view whose content is pulled along one axis. */
export interface Pulled {
  readonly node: Node;
  readonly axis: 'x' | 'y';
  readonly takesOver: boolean;
  pull(distance: number): void;
}

/** Canvas units after which a touch is no tap any more: less than a finger's breadth is a thumb that slips. */
const THRESHOLD = 28;

/** The finger that moves a view. It may begin on anything below the view. */
export class Pull {
  /** Units a step, of late. */
  speed = 0;
  /** From the first pull until the view stands still again. */
  isMoving = false;
  private finger: Touch | null = null;
  private isOn = false;
  private moved = 0;

  constructor(private readonly view: Pulled) {}

  /** From now on fingers can pull. What sticks out of the view is cut off, unless the scene gives it a mask that is switched off. */
  watch(): void {
    const { node } = this.view;
    node.follows = this.follow;
    if (!node.get(Mask)) node.attach(Mask);
  }
  letGo(): void {
    this.view.node.follows = null;
    this.finger = null;
    this.speed = 0;
  }

  private readonly follow = (touch: Touch, kind: TouchKind): void => {
    // One that only rests there gives way to the next.
    if (kind === 'start' && !(this.isHeld && this.isOn)) this.meet(touch);
    if (kind === 'move' && touch === this.finger && this.counts(touch)) this.move(touch);
  };

  begin(): void {
    if (this.isMoving) return;
    this.isMoving = true;
    this.view.node.emit('scroll-began', this.view);
  }
  end(): void {
    if (!this.isMoving) return;
    this.isMoving = false;
    this.view.node.emit('scroll-ended', this.view);
  }

  /** Is the view being pulled? To be asked once a step. */
  goesOn(): boolean {
    if (!this.isHeld || !this.isOn) return false;
    this.speed += 0.4 * (this.moved - this.speed);
    this.moved = 0;
    return true;
  }

  private get isHeld(): boolean {
    return this.finger?.state === 'held';
  }
  private meet(touch: Touch): void {
    touch.leaveRoom();
    // It may only be there to stop the view.
    touch.notes.stops = this.isMoving;
    Object.assign(this, { finger: touch, isOn: false, moved: 0, speed: 0 });
  }

  private counts(touch: Touch): boolean {
    this.isOn ||= !this.view.takesOver;
    if (this.isOn) return true;
    const x = Math.abs(touch.point.x - touch.startPoint.x);
    const y = Math.abs(touch.point.y - touch.startPoint.y);
    if (Math.max(x, y) < THRESHOLD) return false;
    // It goes another way, or a view further in has taken it.
    if (x > y !== (this.view.axis === 'x') || touch.notes.scrolls) {
      this.finger = null;
      return false;
    }
    this.isOn = true;
    touch.notes.scrolls = true;
    touch.takeOver(this.view.node);
    return true;
  }

  private move({ delta }: Touch): void {
    const distance = unapply({ ...this.view.node.worldMatrix(), e: 0, f: 0 }, delta)[this.view.axis];
    this.moved += distance;
    if (!distance) return;
    this.begin();
    this.view.pull(distance);
  }
}
