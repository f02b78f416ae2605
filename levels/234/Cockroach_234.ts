import { Component, game, type Point } from 'engine';

/** Radians: from there on it has turned far enough. */
const STRAIGHT = 0.087;
/** Share of its speed while it turns. */
const TURNING = 0.2;

const unit = ({ x, y }: Point): Point => {
  const long = Math.hypot(x, y) || 1;
  return { x: x / long, y: y / long };
};

/** Runs about in the box of its parent, and turns back at the edge. */
export class Cockroach_234 extends Component {
  /** Units a second. */
  moveSpeed = 320;
  /** Share of the rest of a turn in each frame. */
  rotateSpeed = 0.2;
  currMoveDir: Point = { x: 0, y: 0 };
  targetMoveDir: Point = { x: 0, y: 0 };

  override start(): void {
    this.targetMoveDir = unit({ x: game.random(), y: game.random() });
    this.currMoveDir = this.targetMoveDir;
  }
  override update(seconds: number): void {
    const { currMoveDir: now, targetMoveDir: then, node } = this;
    const apart = Math.acos(Math.max(-1, Math.min(1, now.x * then.x + now.y * then.y)));
    if (apart > STRAIGHT) this.currMoveDir = unit(this.lerp(now, then));
    else if (this.isAtEdge()) this.targetMoveDir = this.back();
    const speed = this.moveSpeed * seconds * (apart > STRAIGHT ? TURNING : 1);
    node.x += this.currMoveDir.x * speed;
    node.y += this.currMoveDir.y * speed;
    node.angle = (Math.atan2(this.currMoveDir.y, this.currMoveDir.x) * 180) / Math.PI;
  }
  /** Straight back has no way between: then it goes round. */
  private lerp(from: Point, to: Point): Point {
    const turned = { x: from.x + (to.x - from.x) * this.rotateSpeed, y: from.y + (to.y - from.y) * this.rotateSpeed };
    const isStuck = from.x * to.x + from.y * to.y < -0.99;
    return isStuck ? { x: from.x - from.y * this.rotateSpeed, y: from.y + from.x * this.rotateSpeed } : turned;
  }
  private isAtEdge(): boolean {
    const { width, height } = this.node.parent ?? this.node;
    return Math.abs(this.node.x) >= width / 2 || Math.abs(this.node.y) >= height / 2;
  }
  /** To the middle, most of the time from a little above and to the right of it. */
  private back(): Point {
    const side = (): number => (game.random() * game.random() > 0.01 ? 1 : -1);
    return unit({ x: side() - this.node.x, y: side() - this.node.y });
  }
}
