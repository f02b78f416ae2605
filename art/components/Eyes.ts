import type { Pose } from 'art/figure';
import type { Node } from 'engine';

/** How much of the way a glance covers in a second. */
const QUICK = 9;

/** A glance as far as this turns the head, and it stays turned until the eyes are nearly back. */
const TURNS = 0.62;
const STAYS = 0.4;
/** Of the way round, as `look` has it. */
const WAY = 1.6;
/** Degrees that the back goes along. */
const LEAN = 3;

type Glance = readonly [x: number, y: number];

/** The eyes go to what they look at, and the head follows a little. */
export class Eyes {
  private x = 0;
  private y = 0;
  /** Whoever looks far to a side turns the head. */
  private turned: -1 | 0 | 1 = 0;
  /** What is left of the way, so that a head does not jump round. */
  private rest = 0;

  pass(seconds: number, [x, y]: Glance, turns = true): void {
    const share = Math.min(1, QUICK * seconds);
    this.x += (x - this.x) * share;
    this.y += (y - this.y) * share;
    const before = this.turned;
    if (!turns) this.turned = 0;
    else if (Math.abs(this.x) > TURNS) this.turned = this.x > 0 ? 1 : -1;
    else if (this.x * this.turned < STAYS) this.turned = 0;
    this.rest = (this.rest + WAY * (before - this.turned)) * (1 - Math.min(1, 2 * QUICK * seconds));
  }

  /** Lays the glance over a pose; drawings have y down, and a mirrored one looks the other way. */
  on(pose: Pose, side: 1 | -1): Pose {
    if (Math.abs(this.x) + Math.abs(this.y) < 0.01) return pose;
    const [gx, gy] = pose.gaze ?? [0, 0];
    const [lx, ly] = pose.look ?? [0, 0];
    const [x, y] = [this.x * side, -this.y];
    const rest = this.rest * side;
    if (this.turned && !pose.lies) {
      const profile = this.turned > 0 === side > 0 ? 1 : -1;
      return {
        ...pose,
        profile,
        chest: (pose.chest ?? 0) + profile * LEAN,
        gaze: [gx + x * 0.5, gy + y],
        look: [profile * 0.7 + x * 0.2 + rest, ly + y * 0.4],
      };
    }
    return { ...pose, gaze: [gx + x, gy + y], look: [lx + x * 0.5 + rest, ly + y * 0.4] };
  }
}

/** From a point of one node towards the middle of another. */
export const glanceAt = (from: Node, height: number, to: Node): Glance => {
  const { x, y } = from.toLocal(to.toWorld({ x: 0, y: (0.5 - to.anchorY) * to.height }));
  const away = Math.hypot(x, y - height, 60);
  return [x / away, (y - height) / away];
};
