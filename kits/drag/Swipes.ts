import { Component, type Point, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';

export type Way = 'left' | 'right' | 'up' | 'down';

/**
 * Its node hears "swipe", with the way, as soon as a finger moves quickly enough. One that stays down can swipe again.
 * It hears "slow" when a finger lifts that has only tapped or crept: its owner doesn't know how to swipe yet.
 */
export class Swipes extends Component {
  /** Canvas units that a finger has to move within a step: a slow one never swipes. */
  quick = 5;
  /** Only left and right count, also of a slanting one. */
  isAcross = false;
  private finger: Touch | null = null;
  private hasSwiped = false;

  override enable(): void {
    this.node.on('touchStart', this.touch, this);
    this.node.on('touchMove', this.feel, this);
    this.node.on('touchEnd', this.lift, this);
  }
  override disable(): void {
    this.node.off('touchStart', this.touch, this);
    this.node.off('touchMove', this.feel, this);
    this.node.off('touchEnd', this.lift, this);
  }

  private touch(touch: Touch): void {
    // Thumbs take turns, and one may hold the phone.
    touch.leaveRoom();
    this.finger = inputOf(this.node).isOpen ? touch : null;
    this.hasSwiped = false;
  }
  private lift(touch: Touch): void {
    if (touch === this.finger && !this.hasSwiped) this.node.emit('slow');
  }
  private feel(touch: Touch): void {
    const { x, y } = touch.delta;
    const pace = this.isAcross ? Math.abs(x) : Math.hypot(x, y);
    if (touch === this.finger && pace >= this.quick) this.swipe(touch.delta);
  }
  /** Also for a swipe that has begun on something else. */
  swipe({ x, y }: Point): void {
    this.hasSwiped = true;
    const [across, up]: [Way, Way] = [x < 0 ? 'left' : 'right', y < 0 ? 'down' : 'up'];
    this.node.emit('swipe', this.isAcross || Math.abs(x) >= Math.abs(y) ? across : up);
  }
}
