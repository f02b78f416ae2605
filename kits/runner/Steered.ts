import { Component, link, maybe, type Node, TOUCH_EVENTS, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';
import { AudioManager } from 'services';

/** How quickly the picture catches up after a jump, and stands upright again. */
const CATCHES_UP = 16;
/** Degrees for each unit a second, and at most. */
const LEAN = 0.012;
const MOST = 14;

/** Canvas units that a hand trembles while it only rests on the glass. */
const TREMBLES = 20;

/**
 * A hero who is where the newest thumb is, or the one that moves while that rests, and rolls back to the middle when it lifts.
 * The node hears "taken" and, with the thumb, "steered" and "released".
 */
export class Steered extends Component {
  /** What is to be seen of the hero. It leans into the way, and glides where the hero jumps. */
  body = link();
  /** More room for the thumb, behind everything else that can be touched. */
  pad = maybe();
  /** To each side, from the middle. */
  reach = 260;
  /** A thumb that is sent away now leaves the hero where it is. */
  stays = false;
  private finger: Touch | null = null;
  /** Where others were when that one came: whoever moves on from there steers again. */
  private readonly rests = new WeakMap<Touch, number>();
  /** Those that have steered and still hold on: the hero comes back to them when a newer one lifts. A palm that only rests has him no more. */
  private readonly holding = new Set<Touch>();
  /** From the hero to the picture of the hero. */
  private lag = 0;
  private before = 0;

  /** The pad feels thumbs from the beginning: one that is there already steers as soon as it can. */
  override load(): void {
    if (this.pad) this.feel(this.pad);
  }
  override enable(): void {
    this.feel(this.node);
  }
  /** Nobody steers any more; the hero stays where it is. */
  override disable(): void {
    for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    this.finger = null;
    this.holding.clear();
  }
  private feel(node: Node): void {
    node.on('touchStart', this.take, this);
    node.on('touchMove', this.steer, this);
    node.on('touchEnd', this.release, this);
    node.on('touchCancel', this.release, this);
  }
  override update(seconds: number): void {
    const { body, node } = this;
    this.lag *= Math.exp(-CATCHES_UP * seconds);
    const x = node.x + this.lag;
    const lean = Math.max(-MOST, Math.min(MOST, (-LEAN * (x - this.before)) / seconds));
    body.angle += (lean - body.angle) * (1 - Math.exp(-CATCHES_UP * seconds));
    body.x = this.lag;
    this.before = x;
  }

  private readonly take = (touch: Touch): void => {
    touch.leaveRoom();
    if (!this.enabled || !inputOf(this.node).isOpen) return;
    this.follow(touch);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.emit('taken');
  };
  private follow(touch: Touch): void {
    const { finger } = this;
    if (finger) this.rests.set(finger, finger.point.x);
    if (finger && Math.abs(finger.point.x - finger.startPoint.x) > TREMBLES) this.holding.add(finger);
    this.holding.delete(touch);
    this.finger = touch;
    this.jump(this.under(touch));
  }
  private readonly steer = (touch: Touch): void => {
    const from = this.rests.get(touch) ?? (this.finger ? touch.startPoint.x : null);
    if (touch !== this.finger && (from === null || Math.abs(touch.point.x - from) > TREMBLES)) {
      if (this.finger) this.follow(touch);
      else this.take(touch);
    }
    if (touch !== this.finger) return;
    this.node.x = this.under(touch);
    this.node.emit('steered', touch);
  };
  private readonly release = (touch: Touch): void => {
    this.holding.delete(touch);
    if (touch !== this.finger) return;
    this.finger = null;
    if (!this.stays) this.jump(0);
    this.node.emit('released', touch);
    const [held] = [...this.holding].slice(-1);
    // A tap may have sent the hero elsewhere.
    if (held && !this.stays && this.node.x === 0) this.take(held);
  };

  /** By a thumb, even if it only rests there. */
  get isHeld(): boolean {
    return !!this.finger;
  }

  /** Without a thumb on the glass the hero goes there by itself. */
  lead(x: number): void {
    if (this.enabled && !this.finger) this.jump(x);
  }

  private under({ point }: Touch): number {
    const x = this.node.parent?.toLocal(point).x ?? 0;
    return Math.max(-this.reach, Math.min(this.reach, x));
  }
  private jump(x: number): void {
    this.lag += this.node.x - x;
    this.node.x = x;
  }
}
