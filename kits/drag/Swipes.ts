import { Component, type Point, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';

export type Way = 'left' | 'right' | 'up' | 'down';

/** Seconds after which a finger that has rested begins anew. */
const REST = 0.15;

/**
 * Its node hears "swipe", with the way and the touch, as soon as a finger moves quickly enough. One that stays down can swipe again.
 * It hears "slow" when a finger lifts that has only tapped or crept: its owner doesn't know how to swipe yet.
 */
export class Swipes extends Component {
  /** Canvas units that a finger has to move within a step: a slow one never swipes. */
  quick = 5;
  /** Only left and right count, also of a slanting one. */
  isAcross = false;
  private finger: Touch | null = null;
  private hasSwiped = false;
  /** The way of the last swipe, and of the one that has been answered. */
  private latest: Point | null = null;
  private answered: Point | null = null;
  private rests = 0;

  override update(seconds: number): void {
    this.rests += seconds;
  }
  /** This movement has got what it asked for. However far it goes on, it asks again only after a rest, or when it has turned round. */
  answer(): void {
    this.answered = this.latest;
  }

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
    this.answered = null;
  }
  private lift(touch: Touch): void {
    if (touch !== this.finger) return;
    this.hurry();
    this.finger = null;
  }
  /** There is no more time: a finger that still rests there has tapped or crept, too. */
  hurry(): void {
    if (!this.finger || this.hasSwiped) return;
    this.hasSwiped = true;
    this.node.emit('slow', this.finger);
  }
  private feel(touch: Touch): void {
    const { x, y } = touch.delta;
    const pace = this.isAcross ? Math.abs(x) : Math.hypot(x, y);
    if (touch !== this.finger || pace < this.quick) return;
    const { answered, rests } = this;
    this.rests = 0;
    if (!answered || rests > REST || x * answered.x + y * answered.y < 0) this.swipe(touch.delta, touch);
  }
  /** Also for a swipe that has begun on something else. */
  swipe({ x, y }: Point, touch?: Touch): void {
    Object.assign(this, { hasSwiped: true, latest: { x, y }, answered: null });
    const [across, up]: [Way, Way] = [x < 0 ? 'left' : 'right', y < 0 ? 'down' : 'up'];
    this.node.emit('swipe', this.isAcross || Math.abs(x) >= Math.abs(y) ? across : up, touch);
  }
}
