import { Component } from 'engine';
import { distanceOf, isBefore, onLane } from './depth';

/** Comes down the road with its node: `await board.the(Comes).come(4)` settles when it is beside the hero; then it goes by. */
export class Comes extends Component {
  /** Where it passes the hero, from the middle of the road. */
  lane = 0;
  /** Its height above the ground. */
  up = 0;
  /** It stops this far away: 1 is beside the hero, and from there it goes on. */
  ends = 1;
  /** So many seconds before its time it is there already, and waits. */
  waits = 0;
  /** It stands still, while somebody thinks or drags something. */
  isHalted = false;
  private left = 0;
  private age = Number.POSITIVE_INFINITY;
  private arrive: (() => void) | null = null;

  come(seconds: number): Promise<void> {
    Object.assign(this, { left: seconds, age: 0, isHalted: false });
    Object.assign(this.node, { active: true, opacity: 255 });
    this.place();
    return this.wait(new Promise<void>((resolve) => Object.assign(this, { arrive: resolve })));
  }

  override update(seconds: number): void {
    if (this.isHalted || this.age === Number.POSITIVE_INFINITY) return;
    this.age += seconds;
    this.left -= seconds;
    // Arithmetic may leave a trace of the last step.
    if (this.left < 1e-6) {
      this.arrive?.();
      this.arrive = null;
    }
    this.place();
  }

  private place(): void {
    const left = this.left - this.waits;
    const far = this.ends - 1 + distanceOf(this.ends > 1 ? Math.max(0, left) : left, this.age);
    const place = onLane(this.lane, far, this.up);
    Object.assign(this.node, place, { zIndex: isBefore(place) ? 1 : 0 });
  }
}
