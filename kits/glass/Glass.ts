import { Component, distance, game, type Point, ScrollView, TOUCH_EVENTS, type Touch } from 'engine';
import { inputOf } from 'kits/story/InputGate';
import { Floor } from 'panel/Floor';
import { Lens } from './Lens';

/** A finger on the handle that goes less far has only touched it. */
const STEADY = 20;
/** Of the way that is left, in each step. */
const GLIDE = 0.4;

/**
 * A lens that a finger takes along. It stays where it is put, if that is wholly on the screen and on no bar; only its handle may reach over one.
 * A finger on the lens has to go half its width before it moves: taps on what is seen in it don't push it about. By its handle it can be moved a little, too.
 */
export class Glass extends Component {
  /** Where it hangs, seen from the finger, which holds it by its handle. */
  offset: Point = { x: 0, y: 0 };
  /** At the edge of the screen and above a bar it stops, in place of going back when it is let go beyond. */
  stops = false;
  private finger: Touch | null = null;
  private before: Point = { x: 0, y: 0 };
  /** Where it hangs from the finger that holds it now. */
  private hangs: Point = { x: 0, y: 0 };
  private isDragged = false;
  /** Where it goes: it glides there in a moment, wherever it was taken. */
  private goal: Point | null = null;
  /** So far a wide picture has still to come. */
  private way = 0;

  override load(): void {
    // What can be found in it lies below it, and is touched through it.
    this.node.clips = (point) => !this.node.the(Lens).under(this.node.toWorld(point));
  }
  override enable(): void {
    // Its handle sticks out of it, and takes fingers too.
    this.node.child('handle')?.on('touchStart', () => {}, this);
    this.node.on('touchStart', this.touch, this);
    this.node.on('touchMove', this.pull, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
    this.node.the(Lens).shows.on('touchMove', this.takeAlong, this);
  }
  override disable(): void {
    this.node.child('handle')?.events.offOwner(this);
    for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    this.node.the(Lens).shows.events.offOwner(this);
    this.finger = null;
    this.goal = null;
    this.way = 0;
  }

  private touch(touch: Touch): void {
    if (this.finger || !inputOf(this.node).isOpen) return;
    // One hand holds it, and the other one taps what is seen in it.
    touch.leavesRoom = true;
    // Where it rests, though it may still be on its way there.
    Object.assign(this, { finger: touch, before: this.goal ?? this.node.position, isDragged: false });
    const [{ x, y }, at] = [this.node.position, this.place(touch.startPoint)];
    this.hangs = this.isOnLens(touch) ? this.offset : { x: x - at.x, y: y - at.y };
  }
  /** What can be found in it feels the finger first; one that goes on from there means the glass. */
  private takeAlong(touch: Touch): void {
    touch.stop();
    if (this.finger || !this.hasGone(touch)) return;
    touch.takeOver(this.node);
    this.touch(touch);
    this.pull(touch);
  }
  private pull(touch: Touch): void {
    if (touch !== this.finger) return;
    touch.stop();
    const at = this.place(touch.point);
    const goal = { x: at.x + this.hangs.x, y: at.y + this.hangs.y };
    if (this.isDragged) this.goal = this.stops ? this.within(goal) : goal;
    else this.isDragged = this.hasGone(touch);
    touch.notes.isDrag = this.isDragged;
  }
  private letGo(touch: Touch): void {
    if (touch !== this.finger) return;
    this.finger = null;
    if (!this.goal || (this.isOnScreen(this.goal) && this.isInSight(this.goal))) return;
    const beyond = this.goal.x - this.within(this.goal).x;
    // What it was to show stands too near the side: there it comes further in.
    this.way = beyond && -beyond - (Math.sign(beyond) * this.node.width) / 2;
    this.goal = this.before;
  }
  override update(): void {
    const { goal, node, way } = this;
    if (way) {
      this.way = Math.abs(way) < 1 ? 0 : way * (1 - GLIDE / 2);
      for (const one of this.node.the(Lens).shows.lineage) one.get(ScrollView)?.pull(way - this.way);
    }
    if (!goal) return;
    const left = distance(node.position, goal);
    node.position = left < 1 ? goal : { x: node.x + (goal.x - node.x) * GLIDE, y: node.y + (goal.y - node.y) * GLIDE };
    if (left < 1 && !this.finger) this.goal = null;
  }

  private hasGone(touch: Touch): boolean {
    return distance(this.place(touch.startPoint), this.place(touch.point)) > (this.isOnLens(touch) ? this.node.width / 2 : STEADY);
  }
  private isOnLens({ startPoint }: Touch): boolean {
    return distance(this.place(startPoint), this.node.position) <= this.node.width / 2;
  }
  private place(point: Point): Point {
    return this.node.parent?.toLocal(point) ?? point;
  }
  /** It is taken by its lens as well, so that is what mustn't end up below a bar. */
  private isInSight({ y }: Point): boolean {
    const floors = this.node.lineage.at(-1)?.all(Floor) ?? [];
    return !floors.some(({ isRunning, top }) => isRunning && y - this.node.height / 2 < top);
  }
  /** The nearest place where all of it can be seen. */
  private within({ x, y }: Point): Point {
    const { width, height, lineage } = this.node;
    const [low, high] = [this.place({ x: 0, y: 0 }), this.place({ x: game.screen.width, y: game.screen.height })];
    const bars = (lineage.at(-1)?.all(Floor) ?? []).filter(({ isRunning }) => isRunning).map(({ top }) => top);
    return {
      x: Math.max(low.x + width / 2, Math.min(high.x - width / 2, x)),
      y: Math.max(Math.max(low.y, ...bars) + height / 2, Math.min(high.y - height / 2, y)),
    };
  }
  /** All of it, if its middle were there. */
  private isOnScreen({ x, y }: Point): boolean {
    const { parent, width, height } = this.node;
    const corners = [-1, 1].map((side) => parent?.toWorld({ x: x + (side * width) / 2, y: y + (side * height) / 2 }) ?? { x, y });
    return corners.every((at) => at.x >= 0 && at.y >= 0 && at.x <= game.screen.width && at.y <= game.screen.height);
  }
}
