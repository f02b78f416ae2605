import type { Component, ComponentClass } from './Component';
import type { Topped } from './fields';
import { apply, around, type Box, combine, holds, joined, type Matrix, type Point, unapply } from './geometry';
import { type Handler, Listeners, type Listening } from './Listeners';
import { bringToLife, doom, forgetLife, putToSleep, runIfDue } from './life';
import { settle } from './markup';
import { classNamed } from './registry';
import type { Touch, TouchKind } from './Touches';

/** Kinds of change that a renderer wants to know of. */
export const CHANGED = { place: 1, tree: 2, look: 4 } as const;

/** Whoever draws the tree is told what has changed; without one, nothing is kept. */
export const watcher: { changed: ((node: Node) => void) | null } = { changed: null };

export const TOUCH_EVENTS = ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const;
export type TouchEventName = (typeof TOUCH_EVENTS)[number];

/** A place in the tree: where it is, how big, what lies below it, and the components that make it do something. */
export class Node {
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  readonly events = new Listeners();
  /** Its own active flag and those of all its ancestors, up to the root. */
  isActiveInTree = false;
  isRoot = false;
  isDoomed = false;
  /** Made by a component on its parent: a copy of the parent makes its own. */
  isMade = false;
  /** Cuts what lies below it, and touches with it. */
  clips: ((local: Point) => boolean) | null = null;
  /** Set by a view that scrolls: it sees all touches here and below, those on buttons too. */
  follows: ((touch: Touch, kind: TouchKind) => void) | null = null;
  /** What clips and buttons have added for a while to its fields; kept by `onTopOf`. */
  onTop: Map<string, Topped> | null = null;
  /** Bits of CHANGED since the renderer last looked. */
  changes = 0;
  /** Kept by the renderer: what stands for this node on the screen. */
  view: unknown = null;

  private up: Node | null = null;
  private ordered: readonly Node[] | null = null;
  private named = '';
  private isShown = true;
  private px = 0;
  private py = 0;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private alpha = 255;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private tint = 0xffffff;
  private z = 0;

  constructor(name = '') {
    this.named = name;
  }

  private mark(kind: number): void {
    if (!watcher.changed) return;
    if (!this.changes) watcher.changed(this);
    this.changes |= kind;
  }
  /** To be called by whatever draws on this node, when its picture has changed. */
  redraw(): void {
    this.mark(CHANGED.look);
  }

  get name(): string {
    return this.named;
  }
  set name(value: string) {
    this.named = value;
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

  /** Draw order among siblings; equal ones follow their order in the tree. */
  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    if (value === this.z) return;
    this.z = value;
    this.up?.reorder();
  }

  get active(): boolean {
    return this.isShown;
  }
  set active(value: boolean) {
    if (value === this.isShown) return;
    this.isShown = value;
    this.mark(CHANGED.place);
    if (this.up?.isActiveInTree || this.isRoot) {
      if (value) bringToLife(this);
      else putToSleep(this);
    }
  }

  /** Not destroyed, nor about to be. */
  get isAlive(): boolean {
    return !this.isDoomed && (this.up?.isAlive ?? true);
  }

  get parent(): Node | null {
    return this.up;
  }

  /** Itself, its parent and so on, up to the root. */
  get lineage(): Node[] {
    const way: Node[] = [];
    for (let at: Node | null = this; at; at = at.up) way.push(at);
    return way;
  }

  /** The way from the root, for messages and lookups. */
  get path(): string {
    return this.up && !this.up.isRoot ? `${this.up.path}/${this.named}` : this.named;
  }

  /** Children from back to front. */
  get drawOrder(): readonly Node[] {
    if (!this.ordered) this.ordered = this.children.some((c) => c.z) ? this.children.toSorted((a, b) => a.z - b.z) : this.children.slice();
    return this.ordered;
  }

  /** Puts a node on top of the others here; it leaves its old parent but keeps its life, its touch and its local place. */
  add<N extends Node>(child: N, index = this.children.length): N {
    for (let above: Node | null = this; above; above = above.up) if (above === child) throw new Error(`${child.path} can't go below itself`);
    const old = child.up;
    if (old) old.release(child);
    child.up = this;
    this.children.splice(Math.min(Math.max(0, index), this.children.length), 0, child);
    this.reorder();
    const shown = child.isShown && this.isActiveInTree;
    if (shown && !child.isActiveInTree) bringToLife(child);
    else if (!shown && child.isActiveInTree) putToSleep(child);
    return child;
  }

  /** Moves to another parent without moving on the screen. */
  moveTo(parent: Node, index?: number): void {
    const own = this.worldMatrix();
    const to = parent.worldMatrix();
    parent.add(this, index);
    // What is squeezed to nothing has no place on the screen that could be kept.
    if (!(to.a * to.d - to.b * to.c)) return;
    this.position = unapply(to, { x: own.e, y: own.f });
    const axes = { ...to, e: 0, f: 0 };
    const right = unapply(axes, { x: own.a, y: own.b });
    const up = unapply(axes, { x: own.c, y: own.d });
    const wide = Math.hypot(right.x, right.y) * (this.sx < 0 ? -1 : 1);
    if (!wide) return;
    this.angle = (Math.atan2(right.y / wide, right.x / wide) * 180) / Math.PI;
    this.scaleX = wide;
    this.scaleY = (right.x * up.y - right.y * up.x) / wide;
  }

  /** Leaves the tree; it can be added again. */
  detach(): void {
    if (!this.up) return;
    this.up.release(this);
    this.up = null;
    this.mark(CHANGED.tree);
    if (this.isActiveInTree) putToSleep(this);
  }

  /** Ends this node and all below it; carried out at the end of the step. */
  destroy(): void {
    if (this.isDoomed) return;
    this.isDoomed = true;
    doom(this);
  }
  destroyChildren(): void {
    for (const child of this.children.slice()) child.destroy();
  }

  private release(child: Node): void {
    this.children.splice(this.children.indexOf(child), 1);
    this.reorder();
  }
  private reorder(): void {
    this.ordered = null;
    this.mark(CHANGED.tree);
  }

  /** Place among the siblings; beyond the end means last. */
  get index(): number {
    return this.up ? this.up.children.indexOf(this) : 0;
  }
  set index(value: number) {
    if (!this.up) return;
    const all = this.up.children;
    all.splice(all.indexOf(this), 1);
    all.splice(value < 0 ? all.length : Math.min(value, all.length), 0, this);
    this.up.reorder();
  }
  toFront(): void {
    this.index = Number.MAX_SAFE_INTEGER;
  }

  /** By name, by number or by path "a/b/c"; hidden nodes too. */
  child(path: string | number): Node | null {
    if (typeof path === 'number') return this.children[path] ?? null;
    let at: Node | null = this;
    for (const name of path.split('/')) at = at?.children.find((c) => c.named === name) ?? null;
    return at;
  }
  /** Like `child`, for what must be there. */
  at(path: string | number): Node {
    const found = this.child(path);
    if (!found) throw new Error(`${this.path || 'The root'} has no "${path}"`);
    return found;
  }

  /** Puts a component on this node. On an active node its hooks run at once, so fields come along. */
  attach<C extends Component>(kind: new () => C, fields: Partial<C> = {}): C {
    const component = new kind();
    this.adopt(component);
    Object.assign(component, fields);
    settle(component);
    if (this.isActiveInTree) this.refresh(component);
    return component;
  }
  /** Takes a finished component without running its hooks: for those who build whole trees. */
  adopt(component: Component): void {
    (component as { node: Node }).node = this;
    this.components.push(component);
    this.mark(CHANGED.look);
  }
  /** It was switched on or off. */
  refresh(component: Component): void {
    this.mark(CHANGED.look);
    runIfDue(component);
  }
  drop(component: Component): void {
    const at = this.components.indexOf(component);
    if (at < 0) return;
    this.components.splice(at, 1);
    forgetLife(component);
    this.mark(CHANGED.look);
  }

  /** The first component of a class (or of a class derived from it), or by its registered name. */
  get<C extends Component>(kind: ComponentClass<C>): C | null;
  get(kind: string): Component | null;
  get(kind: ComponentClass | string): Component | null {
    const wanted = typeof kind === 'string' ? classNamed(kind) : kind;
    return (wanted && this.components.find((c) => c instanceof wanted)) ?? null;
  }
  /** Like `get`, for what must be there. */
  the<C extends Component>(kind: ComponentClass<C>): C {
    const found = this.get(kind);
    if (!found) throw new Error(`${this.path} has no ${kind.name}`);
    return found;
  }
  /** All components of a class here and below: depth first, hidden ones too. */
  all<C extends Component>(kind: ComponentClass<C>): C[] {
    const own = this.components.filter((c): c is C => c instanceof kind);
    return [...own, ...this.children.flatMap((child) => child.all(kind))];
  }

  on(type: string, fn: Handler, owner?: Listening): void {
    this.events.on(type, fn, owner);
  }
  onNext(type: string, fn: Handler, owner?: Listening): void {
    this.events.on(type, fn, owner, true);
  }
  off(type: string, fn?: Handler, owner?: Listening): void {
    this.events.off(type, fn, owner);
  }
  /** Heard on this node only. */
  emit(type: string, ...args: unknown[]): void {
    this.events.emit(type, ...args);
  }
  /** Heard here and then by every ancestor, until somebody calls `stop`. */
  bubble<T>(type: string, data: T): void {
    const event: Bubble<T> = { type, data, source: this, current: this, stopped: false, stop: () => Object.assign(event, { stopped: true }) };
    for (const at of this.lineage) {
      event.current = at;
      at.events.emit(type, event);
      if (event.stopped) return;
    }
  }

  get takesTouches(): boolean {
    return this.follows !== null || TOUCH_EVENTS.some((type) => this.events.has(type));
  }

  localMatrix(): Matrix {
    if (!this.turn) return { a: this.sx, b: 0, c: 0, d: this.sy, e: this.px, f: this.py };
    const r = (this.turn * Math.PI) / 180;
    const cos = Math.cos(r);
    const sin = Math.sin(r);
    return { a: cos * this.sx, b: sin * this.sx, c: -sin * this.sy, d: cos * this.sy, e: this.px, f: this.py };
  }
  worldMatrix(): Matrix {
    return this.up ? combine(this.up.worldMatrix(), this.localMatrix()) : this.localMatrix();
  }
  /** From this node's space, measured from its anchor, to the canvas. */
  toWorld(p: Point = { x: 0, y: 0 }): Point {
    return apply(this.worldMatrix(), p);
  }
  toLocal(world: Point): Point {
    return unapply(this.worldMatrix(), world);
  }
  /** Where this node's anchor lies in the space of another one. */
  placeIn(other: Node): Point {
    return other.toLocal(this.toWorld());
  }

  /** Its rectangle in its own space. */
  get rect(): Box {
    return { x: -this.ax * this.w, y: -this.ay * this.h, width: this.w, height: this.h };
  }
  /** Its rectangle alone, in the parent's space. */
  ownBox(): Box {
    return boxThrough(this.localMatrix(), this.rect);
  }
  /** Its rectangle on the canvas, joined with those of its active descendants. */
  worldBox(): Box {
    return this.boxWithin(this.up?.worldMatrix() ?? null) ?? { ...this.toWorld(), width: 0, height: 0 };
  }
  /** Is a point of the canvas inside its own rectangle? */
  holds(world: Point): boolean {
    return holds(this.rect, this.toLocal(world));
  }

  /** Null where there is nothing with a size: a bare group doesn't stretch the box to its own place. */
  private boxWithin(outer: Matrix | null): Box | null {
    const m = outer ? combine(outer, this.localMatrix()) : this.localMatrix();
    let box = this.w || this.h ? boxThrough(m, this.rect) : null;
    for (const child of this.children) {
      const more = child.isShown ? child.boxWithin(m) : null;
      box = box && more ? joined(box, more) : (box ?? more);
    }
    return box;
  }

  toString(): string {
    return this.path;
  }
}

/** An event that rises from its source to the root. */
export interface Bubble<T = unknown> {
  readonly type: string;
  readonly data: T;
  readonly source: Node;
  current: Node;
  stopped: boolean;
  readonly stop: () => void;
}

const boxThrough = (m: Matrix, { x, y, width, height }: Box): Box =>
  around([apply(m, { x, y }), apply(m, { x: x + width, y }), apply(m, { x, y: y + height }), apply(m, { x: x + width, y: y + height })]);
