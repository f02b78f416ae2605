import { combine, distance, holds, type Matrix, type Point, unapply } from './geometry';
import { Listeners } from './Listeners';
import type { Node } from './Node';

export const TOUCH_EVENTS = ['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const;
type TouchEventName = (typeof TOUCH_EVENTS)[number];

export type TouchKind = 'start' | 'move' | 'end' | 'cancel';
const EVENT: Record<TouchKind, TouchEventName> = { start: 'touchStart', move: 'touchMove', end: 'touchEnd', cancel: 'touchCancel' };

interface Input {
  readonly kind: TouchKind;
  readonly id: number;
  point: Point;
  readonly way: Point[];
}

/** One finger on the glass, from start to end; the same object comes with all of its events. */
export class Touch {
  /** Where the finger is, in canvas units from the lower left corner. */
  point: Point;
  /** Movement since the last event. */
  delta: Point = { x: 0, y: 0 };
  /** Every place that the glass has told since the last event, `point` last: a quick finger is told more often than the game steps. */
  way: readonly Point[];
  readonly startPoint: Point;
  /** The node whose handler runs now. */
  current: Node;
  /** Word from one handler to those further up. */
  readonly notes: Record<string, unknown> = {};
  /** Lifted by the player, or broken off: the system took the finger, or its node was hidden. */
  state: 'held' | 'lifted' | 'broken' = 'held';
  /** Other fingers may do something meanwhile. */
  leavesRoom = false;
  /** It came before anything could be touched there, and holds nothing. When that has changed, its next movement begins anew, at its first place. */
  isEarly = false;
  private isStopped = false;
  private isHushed = false;

  constructor(
    readonly id: number,
    /** The node that owns the touch. */
    public target: Node,
    start: Point,
  ) {
    this.current = target;
    this.startPoint = start;
    this.point = start;
    this.way = [start];
  }

  /** Lets other fingers in, if it began on the very node that hears this and not on something that lies there: it only steers, or is a thumb that holds the phone. */
  leaveRoom(): void {
    if (this.target === this.current) this.leavesRoom = true;
  }
  /** Ancestors don't hear this event. */
  stop(): void {
    this.isStopped = true;
  }
  /** Of those further up only a view that scrolls sees this event: a list of buttons can be moved by its buttons. */
  hush(): void {
    this.isHushed = true;
  }

  /** Takes the touch over, as a scrolling list does: its owner so far gets `touchCancel`. */
  takeOver(by: Node): void {
    if (by === this.target) return;
    const before = this.target;
    this.target = by;
    this.tell(before, 'cancel', by);
  }

  /** Tells the owner and then its ancestors, those below `end` only. */
  tell(from: Node, kind: TouchKind, end: Node | null = null): void {
    const { current, isStopped, isHushed } = this;
    Object.assign(this, { isStopped: false, isHushed: false });
    for (const at of from.lineage) {
      if (at === end || this.isStopped) break;
      this.current = at;
      if (!this.isHushed) at.events.emit(EVENT[kind], this);
      if (!this.isStopped) at.follows?.(this, kind);
    }
    // Handlers of another event may be at work further out.
    Object.assign(this, { current, isStopped, isHushed });
  }
}

/** The number of a finger that no hand has: it gives way as soon as a real one comes. */
export const NOBODY = -1;
/** Steps for which a finger that came too early waits for the one before it: thumbs take turns, a palm that rests on the glass does nothing. */
const OVERLAP = 30;
/** Steps within which a second tap belongs to the first. */
const DOUBLE = 18;
/** Steps for which somebody impatient goes on tapping there; steps until the next of his taps, as long as he doesn't stop; and steps after which he is heard all the same. */
const [IMPATIENT, RHYTHM, ENOUGH] = [57, 27, 180];
/** Steps in which nobody can have seen what has come, however calmly he taps. */
const UNSEEN = 24;
/** Canvas units between the two, at most. */
const SAME_PLACE = 80;

interface Lift {
  readonly point: Point;
  readonly step: number;
}
interface Hasty extends Lift {
  /** The step from which on he is heard again. */
  until: number;
}

/** Leads fingers to nodes. Input is collected and handed out once a step, its movement added up. */
export class Touches {
  /** One finger at a time holds something, unless a scene asks for more. */
  severalFingers = false;
  /** Hears every start, move and end on the canvas, whoever owns it: for gestures that must not stand in anybody's way. */
  readonly everywhere = new Listeners();
  private inputs: Input[] = [];
  private readonly held = new Map<number, Touch | null>();
  /** Fingers that came while another one held something, and when. */
  private readonly early = new Map<number, { point: Point; step: number }>();
  /** Where the finger of nobody is going. */
  private bound = (): Point => ({ x: 0, y: 0 });
  private steps = 0;
  private deafUntil = 0;
  /** Where; without it, everywhere. */
  private deafAt: Point | null = null;
  /** Where a finger has been lifted last, and when; and the same for what nobody is to repeat. */
  private lifted: Lift | null = null;
  private hasty: Hasty | null = null;
  /** Fingers that were still on the glass then. */
  private readonly hurried = new Set<number>();

  constructor(
    private readonly root: () => Node,
    /** Of two that lie across each other, the one that is seen at a point: it is asked about the one whose rectangle holds it. */
    private readonly seenInstead: (root: Node, felt: Node, point: Point) => Node = (_, felt) => felt,
  ) {}

  put(kind: TouchKind, point: Point, id = 0): void {
    const last = this.inputs.findLast((input) => input.id === id);
    if (kind === 'move' && last?.kind === 'move') {
      last.point = point;
      last.way.push(point);
    } else this.inputs.push({ kind, id, point, way: [point] });
  }

  /** What the player has asked for goes by itself; a finger that comes down meanwhile finds it there. */
  putNobody(from: Point, bound: () => Point): void {
    this.bound = bound;
    this.put('start', from, NOBODY);
  }

  /** Something new has come, or a button means something else: the second half of a double tap was meant for what was there before. For a moment nobody feels a finger that comes down; or only there, if the rest is as it was. */
  ignoreDoubleTap(at: Point | null = null): void {
    if (at && this.ignoresTaps) return;
    this.deafUntil = this.steps + DOUBLE;
    this.deafAt = at;
  }
  /** What has come now takes no tap that only repeats the one before: it would choose something, or close it, before anybody has read it. */
  ignoreImpatience(): void {
    this.hurry();
    for (const id of this.held.keys()) this.hurried.add(id);
  }
  private hurry(): void {
    const { lifted } = this;
    if (!lifted) return;
    const step = Math.max(lifted.step, this.steps + UNSEEN - IMPATIENT);
    this.hasty = { point: lifted.point, step, until: step + IMPATIENT };
  }
  private repeated(point: Point): Hasty | null {
    const { hasty } = this;
    return hasty && this.steps < hasty.until && distance(point, hasty.point) < SAME_PLACE ? hasty : null;
  }
  get ignoresTaps(): boolean {
    return !this.deafAt && this.steps < this.deafUntil;
  }
  ignoresTapAt(point: Point): boolean {
    if (this.repeated(point)) return true;
    return this.steps < this.deafUntil && (!this.deafAt || distance(point, this.deafAt) < SAME_PLACE);
  }

  /** Fingers that hold something there let go of it. */
  breakOffIn(node: Node): void {
    for (const touch of this.held.values()) if (touch?.target.lineage.includes(node)) this.breakOff(touch);
  }

  run(): void {
    const inputs = this.inputs;
    this.inputs = [];
    this.steps += 1;
    for (const input of inputs) this.handle(input);
  }

  clear(): void {
    this.inputs = [];
    this.held.clear();
    this.early.clear();
    this.severalFingers = false;
    this.deafUntil = 0;
    this.lifted = null;
    this.hasty = null;
    this.hurried.clear();
    this.everywhere.clear();
  }

  /** The topmost node under a point that listens to touches. */
  under(point: Point): Node | null {
    const felt = this.feeling(point);
    return felt && felt.width < GROUND ? this.seenInstead(this.root(), felt, point) : felt;
  }
  private feeling(point: Point): Node | null {
    const found = topmost(this.root(), point, HERE);
    if (found && !found.children.length && found.width < GROUND) return found;
    const reaching = topmost(this.root(), point, HERE, reaches);
    if (!reaching || !found || reaching.lineage.includes(found)) return reaching ?? found;
    // What lies beside the ground, as a shelf before a wide picture does, but not below it.
    return found.width < GROUND ? found : topmost(this.root(), point, HERE, (node, local) => node === found || reaches(node, local));
  }

  private handle({ kind, id, point, way }: Input): void {
    if (kind === 'start') this.begin(id, point);
    else this.goOn(kind, id, point, way);
  }

  private begin(id: number, point: Point): void {
    // The browser has kept the last end for itself.
    if (this.held.has(id)) this.goOn('cancel', id, this.held.get(id)?.point ?? point);
    if (this.held.has(NOBODY)) for (const kind of ['move', 'end'] as const) this.goOn(kind, NOBODY, this.bound());
    if (this.ignoresTapAt(point)) {
      // Whoever repeats it all the time has still read nothing.
      const hasty = this.repeated(point);
      if (hasty) hasty.until = Math.min(hasty.step + ENOUGH, Math.max(hasty.until, this.steps + RHYTHM));
      return;
    }
    if (!this.isFree) {
      this.early.set(id, { point, step: this.steps });
      return;
    }
    const target = this.under(point);
    const touch = target && new Touch(id, target, point);
    this.held.set(id, touch);
    this.everywhere.emit('start', point, id);
    touch?.tell(touch.target, 'start');
  }

  private get isFree(): boolean {
    // Where its node has gone a finger holds nothing, though it may lie there without a movement.
    const isIdle = (touch: Touch | null): boolean => !touch?.target.isActiveInTree || touch.leavesRoom || touch.isEarly;
    return this.severalFingers || [...this.held.values()].every(isIdle);
  }
  /** The finger before has let go: the next one's turn. */
  private next(): void {
    for (const [id, { point, step }] of this.early) {
      if (!this.isFree) return;
      this.early.delete(id);
      if (this.steps - step <= OVERLAP) this.begin(id, point);
    }
  }

  private goOn(kind: 'move' | 'end' | 'cancel', id: number, point: Point, way: readonly Point[] = [point]): void {
    this.follow(kind, id, point, way);
    this.next();
  }
  private follow(kind: 'move' | 'end' | 'cancel', id: number, point: Point, way: readonly Point[]): void {
    const early = this.early.get(id);
    if (early && kind === 'move') early.point = point;
    else this.early.delete(id);
    const touch = this.held.get(id);
    if (touch === undefined) return;
    if (kind !== 'move') this.held.delete(id);
    if (kind === 'end') this.lifted = { point, step: this.steps };
    if (kind !== 'move' && this.hurried.delete(id)) this.hurry();
    this.everywhere.emit(kind === 'cancel' ? 'end' : kind, point, id);
    if (!touch) return;
    if (kind !== 'move') touch.state = kind === 'end' ? 'lifted' : 'broken';
    touch.delta = { x: point.x - touch.point.x, y: point.y - touch.point.y };
    touch.point = point;
    touch.way = way;
    const { target } = touch;
    if (touch.isEarly && kind === 'move' && !target.isActiveInTree) {
      this.held.delete(id);
      this.begin(id, touch.startPoint);
      this.follow(kind, id, point, way);
    } else if (!target.isActiveInTree) this.breakOff(touch);
    else if (kind === 'end') touch.tell(target, target.feels(point) ? 'end' : 'cancel');
    else if (kind === 'cancel' || touch.delta.x || touch.delta.y) touch.tell(target, kind);
  }

  /** Its node was hidden or has gone: whoever dragged it can put it back, once. */
  private breakOff(touch: Touch): void {
    if (this.held.has(touch.id)) this.held.set(touch.id, null);
    touch.state = 'broken';
    if (touch.target.isAlive) touch.tell(touch.target, 'cancel');
  }
}

/** Canvas units. Whatever is so wide fills the screen. */
const GROUND = 700;
const HERE: Matrix = { a: 1, b: 0, c: 0, d: 1, e: 0, f: 0 };
const isIn = (node: Node, local: Point): boolean => holds(node.rect, local);
const reaches = (node: Node, local: Point): boolean => node.reach?.(local) ?? false;

const topmost = (node: Node, point: Point, outer: Matrix, feels = isIn): Node | null => {
  if (!node.isActiveInTree) return null;
  const m = combine(outer, node.localMatrix());
  const local = node.clips || node.takesTouches ? unapply(m, point) : null;
  if (node.clips && local && !node.clips(local)) return null;
  const { drawOrder } = node;
  for (let i = drawOrder.length - 1; i >= 0; i--) {
    const found = topmost(drawOrder[i] as Node, point, m, feels);
    if (found) return found;
  }
  return local && node.takesTouches && feels(node, local) ? node : null;
};
