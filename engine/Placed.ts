import { CHANGED, watcher } from './changes';
import { type Box, boxThrough, type Matrix, type Point } from './geometry';
import type { Node } from './Node';

/** Where a node stands on its parent, how large it is, and in what light. Whoever draws it is told of each change. */
export abstract class Placed {
  /** Bits of CHANGED since the renderer last looked. */
  changes = 0;
  private px = 0;
  private py = 0;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private slant = 0;
  private alpha = 255;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private tint = 0xffffff;

  protected mark(kind: number): void {
    if (!watcher.changed) return;
    if (!this.changes) watcher.changed(this as Placed as Node);
    this.changes |= kind;
  }
  /** To be called by whatever draws on this node, when its picture has changed. */
  redraw(): void {
    this.mark(CHANGED.look);
  }

  /** Place of the anchor, measured from the parent's anchor. */
  get x(): number {
    return this.px;
  }
  set x(value: number) {
    if (value === this.px) return;
    this.px = value;
    this.mark(CHANGED.place);
  }
  get y(): number {
    return this.py;
  }
  set y(value: number) {
    if (value === this.py) return;
    this.py = value;
    this.mark(CHANGED.place);
  }
  get position(): Point {
    return { x: this.px, y: this.py };
  }
  set position(p: Point) {
    this.x = p.x;
    this.y = p.y;
  }

  /** Both directions at once; read, it is the sideways one. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    if (value === this.sx) return;
    this.sx = value;
    this.mark(CHANGED.place);
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    if (value === this.sy) return;
    this.sy = value;
    this.mark(CHANGED.place);
  }

  /** Degrees, counter-clockwise. */
  get angle(): number {
    return this.turn;
  }
  set angle(value: number) {
    if (value === this.turn) return;
    this.turn = value;
    this.mark(CHANGED.place);
  }

  /** Degrees by which its upright lines lean to the right; its height stays. */
  get skewX(): number {
    return this.slant;
  }
  set skewX(value: number) {
    if (value === this.slant) return;
    this.slant = value;
    this.mark(CHANGED.place);
  }

  /** 0 to 255; it dims everything below. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    const clamped = Math.min(255, Math.max(0, value));
    if (clamped === this.alpha) return;
    this.alpha = clamped;
    this.mark(CHANGED.place);
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    if (value === this.w) return;
    this.w = value;
    this.mark(CHANGED.look);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    if (value === this.h) return;
    this.h = value;
    this.mark(CHANGED.look);
  }

  /** 0 is left or bottom, 1 right or top. */
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    if (value === this.ax) return;
    this.ax = value;
    this.mark(CHANGED.look);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    if (value === this.ay) return;
    this.ay = value;
    this.mark(CHANGED.look);
  }

  /** 0xRRGGBB; pictures are multiplied by it, letters are written in it. */
  get color(): number {
    return this.tint;
  }
  set color(value: number) {
    if (value === this.tint) return;
    this.tint = value;
    this.mark(CHANGED.look);
  }

  localMatrix(): Matrix {
    if (!this.turn && !this.slant) return { a: this.sx, b: 0, c: 0, d: this.sy, e: this.px, f: this.py };
    const r = (this.turn * Math.PI) / 180;
    const cos = Math.cos(r);
    const sin = Math.sin(r);
    const lean = Math.tan((this.slant * Math.PI) / 180);
    return { a: cos * this.sx, b: sin * this.sx, c: (lean * cos - sin) * this.sy, d: (lean * sin + cos) * this.sy, e: this.px, f: this.py };
  }
  /** Takes place, angle and scale from a transform; what is mirrored stays so. */
  protected standAs({ a, b, c, d, e, f }: Matrix): void {
    this.position = { x: e, y: f };
    const wide = Math.hypot(a, b) * (this.sx < 0 ? -1 : 1);
    if (!wide) return;
    this.angle = (Math.atan2(b / wide, a / wide) * 180) / Math.PI;
    this.scaleX = wide;
    this.scaleY = (a * d - b * c) / wide;
  }
  /** Its rectangle in its own space. */
  get rect(): Box {
    return { x: -this.ax * this.w, y: -this.ay * this.h, width: this.w, height: this.h };
  }
  /** Its rectangle alone, in the parent's space. */
  ownBox(): Box {
    return boxThrough(this.localMatrix(), this.rect);
  }
}
