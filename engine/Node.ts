import { rise } from './Bubble';
import type { Component, ComponentClass } from './Component';
import { CHANGED } from './changes';
import type { Topped } from './fields';
import { apply, type Box, boxThrough, combine, holds, joined, type Matrix, type Point, shared, unapply, within } from './geometry';
import { type Handler, Listeners, type Listening } from './Listeners';
import { bringToLife, doom, forgetLife, putToSleep, runIfDue } from './life';
import { settle } from './markup';
import { Placed } from './Placed';
import { classNamed } from './registry';
import { TOUCH_EVENTS, type Touch, type TouchKind } from './Touches';

/** A place in the tree: where it is, how big, what lies below it, and the components that make it do something. */
export class Node extends Placed {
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
  /** What sticks out of its rectangle, as an arm does: a finger is felt there too, where only the ground would feel it. */
  reach: ((local: Point) => boolean) | null = null;
  /** What lies below it is seen only in here, measured from its anchor, and makes it no larger. */
  window: (() => Box) | null = null;
  /** Set by a view that scrolls: it sees all touches here and below, those on buttons too. */
  follows: ((touch: Touch, kind: TouchKind) => void) | null = null;
  /** What clips and buttons have added for a while to its fields; kept by `onTopOf`. */
  onTop: Map<string, Topped> | null = null;
  /** Kept by the renderer: what stands for this node on the screen. */
  view: unknown = null;

  private up: Node | null = null;
  private ordered: readonly Node[] | null = null;
  private isShown = true;
  private z = 0;

  constructor(public name = '') {
    super();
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
    return this.up && !this.up.isRoot ? `${this.up.path}/${this.name}` : this.name;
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
    if (to.a * to.d - to.b * to.c) this.standAs(within(to, own));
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
    for (const name of path.split('/')) at = at?.children.find((c) => c.name === name) ?? null;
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
    const found: C[] = [];
    const look = (node: Node): void => {
      for (const component of node.components) if (component instanceof kind) found.push(component);
      node.children.forEach(look);
    };
    look(this);
    return found;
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
    rise(this, type, data);
  }

  get takesTouches(): boolean {
    return this.follows !== null || TOUCH_EVENTS.some((type) => this.events.has(type));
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

  /** Its rectangle on the canvas, joined with those of its active descendants. */
  worldBox(): Box {
    return this.boxWithin(this.up?.worldMatrix() ?? null) ?? { ...this.toWorld(), width: 0, height: 0 };
  }
  /** The same, without what masks and brims around it hide; null if that is all. */
  seenBox(): Box | null {
    let box: Box | null = this.worldBox();
    for (const one of this.lineage.slice(1)) if (box && one.window) box = shared(box, boxThrough(one.worldMatrix(), one.window()));
    return box;
  }
  /** Is a point of the canvas inside its own rectangle? */
  holds(world: Point): boolean {
    return holds(this.rect, this.toLocal(world));
  }
  /** Inside that, or on what sticks out of it? */
  feels(world: Point): boolean {
    return this.holds(world) || (this.reach?.(this.toLocal(world)) ?? false);
  }

  /** Null where there is nothing with a size: a bare group doesn't stretch the box to its own place. */
  private boxWithin(outer: Matrix | null): Box | null {
    const m = outer ? combine(outer, this.localMatrix()) : this.localMatrix();
    const pane = this.window && boxThrough(m, this.window());
    let box = this.width || this.height ? boxThrough(m, this.rect) : null;
    for (const child of this.children) {
      const all = child.isShown ? child.boxWithin(m) : null;
      const more = all && pane ? shared(all, pane) : all;
      box = box && more ? joined(box, more) : (box ?? more);
    }
    return box;
  }

  override toString(): string {
    return this.path;
  }
}
