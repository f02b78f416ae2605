import { Component, distance, game, middle, NOBODY, type Node, type Point } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { InputGate, inputOf } from 'kits/story/InputGate';
import { isDecided } from 'services';
import { Draggable, HELD } from './Draggable';
import { boxOf, inFront, isInside } from './hits';

/** A finger that goes less far has carried nothing. */
const SLIP = 40;
/** Seconds for which a wish is kept, as long as the longest scenes last, and which the thing needs to get there. */
const [KEPT, WAY] = [15, 0.35];
/** Steps for which it has to be free: between two lines it often seems so for a moment. */
const SURE = 3;

/** A point that goes with a thing, wherever that moves. */
const stuckTo = (thing: Node | null, point: Point): (() => Point) => {
  const local = thing?.toLocal(point);
  return () => (thing?.isActiveInTree && local ? thing.toWorld(local) : point);
};

/** On a place where it was let go; but hair and arms swing: whoever has moved away from there is given it all the same. */
const onto = (place: Node | null, point: Point): (() => Point) => {
  const at = stuckTo(place, point);
  return () => (!place?.isActiveInTree || isInside(place, at()) ? at() : middle(boxOf(place)));
};

interface Wish {
  readonly id: number;
  readonly thing: Node;
  readonly from: () => Point;
  /** Whoever was to have it may have moved up in a queue. */
  to: () => Point;
  since: number;
}

/** On a level's root: what was dragged somewhere while somebody still spoke goes there by itself as soon as it may, and what was found meanwhile is found then. Whoever touches anything in between has changed his mind. */
export class Belated extends Component {
  private finger: Wish | null = null;
  private wish: Wish | null = null;
  private free = 0;
  /** Seconds on its way, once it has been taken. */
  private way: number | null = null;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    this.forget();
  }

  private begin(point: Point, id: number): void {
    if (id === NOBODY) return;
    this.forget();
    const thing = this.closedAt(point);
    const from = stuckTo(thing, point);
    this.finger = thing && { id, thing, from, to: from, since: 0 };
  }
  private end(point: Point, id: number): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    const { thing, from } = finger;
    const drag = thing.get(Draggable);
    const isTap = distance(point, from()) <= SLIP;
    if (isTap === !!drag || drag?.isLifted || isDecided(this.node)) return;
    const to = drag ? onto(inFront([...drag.onto, ...drag.refusedBy], point), point) : from;
    this.wish = Object.assign(finger, { to, since: game.time });
  }
  /** What could be dragged from there, or found, but not yet. */
  private closedAt(point: Point): Node | null {
    const felt = this.node.the(InputGate).feltBelow(point);
    const thing = felt?.lineage.find((one) => one.get(Draggable)?.isRunning || isHidden(one));
    return thing && !isFree(thing) ? thing : null;
  }
  private forget(): void {
    if (this.way !== null) game.touches.put('cancel', { x: 0, y: 0 }, NOBODY);
    Object.assign(this, { wish: null, way: null, free: 0 });
  }

  override update(seconds: number): void {
    const { wish, way } = this;
    if (!wish) return;
    if (way !== null) this.goOn(wish, way + seconds);
    else if (game.time - wish.since > KEPT || !wish.thing.isActiveInTree || isDecided(this.node)) this.forget();
    else {
      this.free = isFree(wish.thing) ? this.free + 1 : 0;
      if (this.free === SURE) this.take(wish);
    }
  }
  private take({ thing, from }: Wish): void {
    const at = from();
    if (!game.touches.under(at)?.lineage.includes(thing)) {
      this.forget();
      return;
    }
    game.touches.put('start', at, NOBODY);
    const { lifts = 'tapped' } = thing.get(Draggable) ?? {};
    this.way = lifts === 'tapped' ? WAY : lifts === 'held' ? -HELD : 0;
  }
  private goOn({ from, to }: Wish, way: number): void {
    this.way = way;
    const [start, end, part] = [from(), to(), Math.max(0, Math.min(1, way / WAY))];
    if (part) game.touches.put('move', { x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }, NOBODY);
    if (part < 1) return;
    game.touches.put('end', end, NOBODY);
    this.way = null;
    this.forget();
  }
}

const isHidden = (thing: Node): boolean => {
  const spot = thing.get(SpotCom);
  return !!spot?.isRunning && !spot.isFind;
};
const isFree = (thing: Node): boolean => inputOf(thing).isOpen && thing.get(Draggable)?.picks?.() !== null;
