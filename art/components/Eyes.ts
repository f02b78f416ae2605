import type { Pose } from 'art/figure';
import type { Node } from 'engine';

/** How much of the way a glance covers in a second. */
const QUICK = 9;

type Glance = readonly [x: number, y: number];

/** The eyes go to what they look at, and the head follows a little. */
export class Eyes {
  private x = 0;
  private y = 0;

  pass(seconds: number, [x, y]: Glance): void {
    const share = Math.min(1, QUICK * seconds);
    this.x += (x - this.x) * share;
    this.y += (y - this.y) * share;
  }

  /** Lays the glance over a pose; drawings have y down, and a mirrored one looks the other way. */
  on(pose: Pose, side: 1 | -1): Pose {
    if (Math.abs(this.x) + Math.abs(this.y) < 0.01) return pose;
    const [gx, gy] = pose.gaze ?? [0, 0];
    const [lx, ly] = pose.look ?? [0, 0];
    const [x, y] = [this.x * side, -this.y];
    return { ...pose, gaze: [gx + x, gy + y], look: [lx + x * 0.5, ly + y * 0.4] };
  }
}

/** From a point of one node towards the middle of another. */
export const glanceAt = (from: Node, height: number, to: Node): Glance => {
  const { x, y } = from.toLocal(to.toWorld({ x: 0, y: (0.5 - to.anchorY) * to.height }));
  const away = Math.hypot(x, y - height, 60);
  return [x / away, (y - height) / away];
};
