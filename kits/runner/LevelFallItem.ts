import { Component, holds, middle, type Node } from 'engine';
import type { Reaction } from 'kits/story/cues';
import { distanceOf, isBefore, onLane } from './depth';
import type { Sum } from './sums';

/** How things fall: `speed` units a second. They count while their `y` is below `triggey1`, and not below `triggey2`. */
export interface Fall {
  readonly speed: number;
  readonly triggey1: number;
  readonly triggey2: number;
}

/** Above the ground: things float where hands are. */
const UP = 96;
/** Seconds in which it comes to be seen, and goes once nobody can catch it any more. */
const SHOWS = 0.2;
const GOES = 0.5;
/** Seconds from the hand of a thrower to the road, and the height of the curve. */
const FLIES = 0.9;
const HIGH = 130;

/**
 * Comes down a lane and can be caught once, while it is beside the hero.
 * It falls from 0 downwards, and how far it has fallen says how near it is on the road: in the middle of its window it is beside the hero.
 */
export class LevelFallItem extends Component implements Sum {
  calc: Sum['calc'] = '+';
  num = 0;
  fall: Fall = { speed: 300, triggey1: -500, triggey2: -650 };
  /** Where it passes the hero, from the middle of the road. */
  lane = 0;
  /** Far away it is drawn before the hero; once it is near it goes on in here, behind him. This node hears "caught" and "escaped". */
  road: Node | null = null;
  /** The box that catches it. */
  rect: Node | null = null;
  /** What the hero wants is caught so far beside that box, too: where it is seen to touch him. */
  beside = 0;
  /** Who throws it; else it comes out of the distance. */
  from: Node | null = null;
  /** What happens when it is caught, beside the sum, and when nobody has caught it. */
  does: Reaction | null = null;
  misses: Reaction | null = null;
  y = 0;
  istrigge = false;
  private hasEscaped = false;
  private age = 0;

  override enable(): void {
    this.place();
  }
  override update(seconds: number): void {
    if (this.istrigge) return;
    const { speed, triggey2 } = this.fall;
    const isMissed = this.y <= triggey2;
    if (isMissed && !this.hasEscaped) this.road?.emit('escaped', this);
    this.hasEscaped = isMissed;
    this.age += seconds;
    // What nobody has caught is soon out of the way.
    this.y -= speed * seconds * (isMissed ? 2 : 1);
    this.place();
    if (this.isCaught()) {
      this.istrigge = true;
      this.road?.emit('caught', this);
    } else if (!this.node.opacity) this.node.destroy();
  }

  private isCaught(): boolean {
    const { rect, beside, fall } = this;
    if (!rect || this.y >= fall.triggey1 || this.y < fall.triggey2) return false;
    const { x, width, ...tall } = rect.rect;
    return holds({ ...tall, x: x - beside, width: width + 2 * beside }, rect.toLocal(this.node.toWorld()));
  }
  private place(): void {
    const { speed, triggey1, triggey2 } = this.fall;
    const left = (this.y - (triggey1 + triggey2) / 2) / speed;
    const isGone = Math.max(0, triggey2 - this.y) / speed;
    Object.assign(this.node, onLane(this.lane, distanceOf(left, this.from ? FLIES : this.age), UP));
    this.node.opacity = 255 * Math.min(1, this.age / SHOWS, 1 - isGone / GOES);
    if (this.from && this.age < FLIES) this.fly(this.from, this.age / FLIES);
    else if (this.road && this.node.parent !== this.road && !isBefore(this.node)) this.road.add(this.node, 0);
  }
  /** From the middle of the thrower to where it would be. */
  private fly(thrower: Node, k: number): void {
    const { x, y } = this.node;
    const from = this.node.parent?.toLocal(thrower.toWorld(middle(thrower.rect))) ?? { x, y };
    this.node.position = { x: from.x + (x - from.x) * k, y: from.y + (y - from.y) * k * k + HIGH * Math.sin(Math.PI * k) * (1 - k) };
  }
}
