import { Component, distance, game, NOBODY, type Node, type Point } from 'engine';
import { InputGate, inputOf } from 'kits/story/InputGate';
import { isDecided } from 'services';
import { Draggable, HELD } from './Draggable';

/** A finger that goes less far has carried nothing. */
const SLIP = 40;
/** Seconds for which a wish is kept, and which the thing needs to get there. */
const [KEPT, WAY] = [5, 0.35];
/** Steps for which it has to be free: between two lines it often seems so for a moment. */
const SURE = 3;

interface Wish {
  readonly id: number;
  readonly thing: Node;
  /** Where the thing was then, and the finger. */
  readonly lay: Point;
  from: Point;
  to: Point;
  since: number;
}

/** On a level's root: what was dragged somewhere while somebody still spoke goes there by itself as soon as it may. Whoever touches anything meanwhile has changed his mind. */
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
    this.finger = thing && { id, thing, lay: thing.toWorld(), from: point, to: point, since: 0 };
  }
  private end(point: Point, id: number): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    if (distance(point, finger.from) <= SLIP || finger.thing.the(Draggable).isLifted || isDecided(this.node)) return;
    this.wish = Object.assign(finger, { to: point, since: game.time });
  }
  /** What could be dragged from there, but not yet. */
  private closedAt(point: Point): Node | null {
    const thing = this.node
      .the(InputGate)
      .feltBelow(point)
      ?.lineage.find((one) => one.get(Draggable)?.isRunning);
    return thing && !isFree(thing) ? thing : null;
  }
  private forget(): void {
    if (this.way !== null) game.touches.put('cancel', this.wish?.to ?? { x: 0, y: 0 }, NOBODY);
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
  private take(wish: Wish): void {
    const { thing, from, lay } = wish;
    const now = thing.toWorld();
    const at = { x: from.x + now.x - lay.x, y: from.y + now.y - lay.y };
    if (game.touches.under(at)?.lineage.includes(thing)) {
      game.touches.put('start', at, NOBODY);
      wish.from = at;
      this.way = thing.the(Draggable).lifts === 'held' ? -HELD : 0;
    } else this.forget();
  }
  private goOn({ from, to }: Wish, way: number): void {
    this.way = way;
    const part = Math.max(0, Math.min(1, way / WAY));
    if (part) game.touches.put('move', { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part }, NOBODY);
    if (part < 1) return;
    game.touches.put('end', to, NOBODY);
    this.way = null;
    this.forget();
  }
}

const isFree = (thing: Node): boolean => inputOf(thing).isOpen && thing.the(Draggable).picks?.() !== null;
