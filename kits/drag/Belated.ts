import { Component, distance, game, middle, NOBODY, type Node, type Point } from 'engine';
import { Cover } from 'kits/find/Cover';
import { SpotCom } from 'kits/find/entities';
import { InputGate, inputOf } from 'kits/story/InputGate';
import { isDecided } from 'services';
import { Draggable, HELD } from './Draggable';
import { boxOf, inFront, isInside, isOnLimb } from './hits';

/** A finger that goes less far has carried nothing. */
export const SLIP = 40;
/** Seconds for which a wish is kept, as long as the longest scenes last, and which the thing needs to get there. */
const [KEPT, WAY] = [15, 0.35];
/** Steps for which it has to be free: between two lines it often seems so for a moment. */
const SURE = 3;
/** Seconds and canvas units within which a tap only repeats the one before. */
const [AGAIN, SAME_PLACE] = [1, 80];

/** A point that goes with a thing, wherever that moves. */
export const stuckTo = (thing: Node | null, point: Point): (() => Point) => {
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
  /** Where the finger came down, whatever has moved since. */
  readonly start: Point;
  /** Whoever was to have it may have moved up in a queue. */
  to: () => Point;
  since: number;
}

/** Else it goes from its middle to that of the place, as soon as it may. */
interface Way {
  readonly at?: Point;
  readonly taken?: Point;
  /** Seconds. */
  readonly within?: number;
}

/**
 * On a level's root: what was dragged somewhere while somebody still spoke goes there by itself as soon as it may, one thing after the other, and what was found meanwhile is found then. The same for a tap on a cover, and on the one thing that the story waits for next.
 * Whoever touches it again, or nothing that can be dragged, has changed his mind. What is on its way already is there at once: his next move comes after it.
 */
export class Belated extends Component {
  /** Does the story wait for a tap there, and for no other? */
  awaits: (thing: Node) => boolean = () => false;
  private finger: Wish | null = null;
  private lifted = { at: { x: 0, y: 0 }, since: Number.NEGATIVE_INFINITY };
  /** Fingers that are at a thing; one that only holds the phone keeps nobody waiting. */
  private readonly held = new Set<number>();
  private wishes: Wish[] = [];
  private free = 0;
  /** Seconds for which the first one is on its way, once it has been taken. */
  private way: number | null = null;
  /** Ends what keeps a finger from lifting a thing out of turn. */
  private endsWait = (): void => {};

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    this.endsWait();
    if (this.way !== null) game.touches.put('cancel', { x: 0, y: 0 }, NOBODY);
    this.forget();
  }

  private begin(point: Point, id: number): void {
    if (id === NOBODY) return;
    const felt = this.node.the(InputGate).feltBelow(point);
    // Dragged from there, found or opened, now or later.
    const useful = felt?.lineage.find((one) => one.get(Draggable)?.isRunning || isHidden(one) || isShut(one));
    if (useful) {
      this.held.add(id);
      this.forget(useful);
    } else if (this.isAgain(point)) return;
    // Whoever taps what the story waits for goes on, and still means what he has dragged before.
    else this.forget(felt && this.awaits(felt) ? felt : undefined);
    const thing = useful ?? felt;
    const from = stuckTo(thing, point);
    this.endsWait();
    // A finger that is already at the next thing when the way becomes free doesn't overtake the one that waits.
    const [first] = this.wishes;
    if (first && thing?.get(Draggable) && this.finger?.id === id && isFree(first.thing)) this.endsWait = inputOf(thing).close();
    this.finger = thing && !isFree(thing) ? { id, thing, from, start: point, to: from, since: 0 } : null;
  }
  private end(point: Point, id: number): void {
    this.held.delete(id);
    if (id !== NOBODY) {
      this.endsWait();
      this.lifted = { at: point, since: game.time };
    }
    if (id === NOBODY && this.way !== null) this.arrive();
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    const { thing, from, start } = finger;
    const drag = thing.get(Draggable);
    const isPulled = distance(point, start) > SLIP;
    // Whoever has pulled a picture along by something in it has not tapped that; where nothing goes along, a cover can be pulled off.
    // What moves by itself has not been dragged by a finger that stays.
    const isStill = distance(point, from()) <= SLIP;
    const isTap = drag ? isStill || !isPulled : isStill && !isPulled;
    const isOff = !drag && isPulled && isPulledOff(thing);
    if ((isTap || isOff) === !!drag || (drag?.isLifted && !drag.isEarly) || isDecided(this.node)) return;
    const places = drag ? [...drag.onto, ...drag.refusedBy] : [];
    // Whoever is next in a queue may have hair that reaches over the first one, and takes nothing there. What has no picture of its own counts before what is seen through it.
    const met = places.filter((place) => isInside(place, point) || isOnLimb(place, point));
    const to = drag ? onto(inFront(met, point) ?? met[0] ?? inFront(places, point), point) : isOff ? () => point : from;
    this.wishes.push(Object.assign(finger, { to, since: game.time }));
  }
  /** It goes there by itself as soon as it may: somebody was carried to it, or it was dragged from behind what has made way only now. */
  bring(thing: Node, place: Node, { at = middle(boxOf(place)), taken = middle(boxOf(thing)), within = KEPT }: Way = {}): void {
    const since = game.time - KEPT + within;
    this.wishes.push({ id: NOBODY, thing, from: stuckTo(thing, taken), start: taken, to: onto(place, at), since });
  }
  /** It is tapped there as soon as it may: somebody was led to it. */
  tap(thing: Node, at: Point): void {
    const from = stuckTo(thing, at);
    this.wishes.push({ id: NOBODY, thing, from, start: at, to: from, since: game.time });
  }
  wantsTap(thing: Node): boolean {
    return isHidden(thing) || isShut(thing) || this.awaits(thing);
  }
  /** Whoever still taps what has just answered doesn't mean what comes after it. */
  private isAgain(point: Point): boolean {
    return game.time - this.lifted.since < AGAIN && distance(point, this.lifted.at) < SAME_PLACE;
  }
  /** For a story, too: when others have come in the place of those who were meant. Of one `thing` only what was to become of that. */
  forget(thing?: Node): void {
    if (thing) this.wishes = this.wishes.filter((wish) => wish.thing !== thing);
    else Object.assign(this, { wishes: [], way: null, free: 0 });
  }
  /** The next one has to wait until somebody has made something of it. */
  private arrive(): void {
    const [, ...others] = this.wishes;
    for (const wish of others) wish.since = game.time;
    Object.assign(this, { wishes: others, way: null, free: 0 });
  }

  override update(seconds: number): void {
    const { way } = this;
    const [wish] = this.wishes;
    // What the finger leaves behind may be answered in a moment.
    if (this.held.size) this.free = 0;
    if (!wish || this.held.size) return;
    if (way !== null) this.goOn(wish, way + seconds);
    else if (isDecided(this.node)) this.forget();
    else if (game.time - wish.since > KEPT || !isThere(wish.thing)) this.wishes.shift();
    else {
      // Where a question has just come, a tap so soon after his own would be taken for the same one.
      this.free = isFree(wish.thing) && !wish.thing.get(Draggable)?.isLifted && !game.touches.ignoresTapAt(wish.from()) ? this.free + 1 : 0;
      if (this.free === SURE) this.take(wish);
    }
  }
  private take({ thing, from, to }: Wish): void {
    const at = from();
    const isMeant = thing.get(Draggable) || this.wantsTap(thing);
    if (!isMeant || !game.touches.under(at)?.lineage.some((one) => isSame(one, thing))) {
      this.arrive();
      return;
    }
    game.touches.putNobody(at, to);
    const { lifts = 'tapped' } = thing.get(Draggable) ?? {};
    this.way = lifts === 'tapped' ? WAY : lifts === 'held' ? -HELD : 0;
  }
  private goOn({ from, to }: Wish, way: number): void {
    this.way = way;
    const [start, end, part] = [from(), to(), Math.max(0, Math.min(1, way / WAY))];
    if (part) game.touches.put('move', { x: start.x + (end.x - start.x) * part, y: start.y + (end.y - start.y) * part }, NOBODY);
    if (part < 1) return;
    game.touches.put('end', end, NOBODY);
    this.arrive();
  }
}

/** Of a heap another one may lie there by now, or none: whoever reaches there has the next one all the same. */
const isSame = (one: Node, thing: Node): boolean => {
  const next = thing.get(Draggable)?.picked;
  return one === thing || (!!next && one.get(Draggable)?.picked === next);
};
const isThere = (thing: Node): boolean => thing.isActiveInTree || !!thing.get(Draggable)?.picked?.isActiveInTree;

/** Something to be found, and not found yet. */
export const isHidden = (thing: Node): boolean => {
  const spot = thing.get(SpotCom);
  return !!spot?.isRunning && !spot.isFind;
};
const isShut = (thing: Node): boolean => {
  const cover = thing.get(Cover);
  return !!cover && !cover.isOpen && !cover.isLocked;
};
/** A finger on it pulls no wide picture along. */
const isPulledOff = (thing: Node): boolean =>
  (isShut(thing) || isHidden(thing)) && !thing.lineage.find(({ follows, events }) => follows || events.has('touchMove'))?.follows;
/** Can it be taken now? */
export const isFree = (thing: Node): boolean => inputOf(thing).isOpen && thing.get(Draggable)?.picks?.() !== null;
