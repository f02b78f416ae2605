import { distance, game, holds, meets, middle, type Node, type Point, playClip, TOUCH_EVENTS, type Touch, watchPalm } from 'engine';
import { inputOf } from 'kits/story/InputGate';
import { AudioManager, isDecided } from 'services';
import { Carried } from './Carried';
import { DragPlan } from './DragPlan';
import { areaOf, boxOf, HITS, type Hit, inFront, isHiddenBy, isInside, isOnLimb, sizeOf } from './hits';
import { LevelTargetItem } from './LevelTargetItem';
import { feelNearby, placeBeside } from './nearby';
import { StandsOut } from './StandsOut';
import { Swipes } from './Swipes';

/** What a finger slips during a tap, in canvas units: so far nothing has been carried anywhere. */
const SLIP = 40;
/** Seconds. Where swipes count, whoever lets go sooner has swiped; where nobody stands, a slower thumb has, too. */
const [SWIPE, SLOW_SWIPE] = [0.2, 0.35];

/** Seconds for which a finger rests on what is only lifted then. */
export const HELD = 0.5;

export interface Offered {
  readonly thing: Node;
  readonly at: Point;
}

/** Ends the way home of a thing that is still on it. */
const arrivals = new WeakMap<Node, () => void>();

/**
 * Lets the player drag its node. From there rise "lifted" with what hangs on the finger, "over" with the target that would take it now or null, and, when the finger has let go, "released";
 * then "dropped" with the target, or "missed" with the target that refused it, if there was one. Where there was none, "offered" tells at once what has been let go, and where.
 */
export class Draggable extends DragPlan {
  /** Where it has landed, once it is gone for good. */
  landedOn: Node | null = null;
  private finger: Touch | null = null;
  private since = 0;
  private swipesWithin = SWIPE;
  private endsWatch = (): void => {};
  private feelsLess = (): void => {};
  private carried: Carried | null = null;
  /** Let go beside all targets, and still on its way home. */
  private flying: Carried | null = null;
  /** What would take it if the finger let go now. */
  private over: Node | null = null;
  /** What the thing touches where it lies. */
  private neighbours: readonly Node[] = [];

  override enable(): void {
    if (!this.isSecret) this.node.attach(StandsOut, { isNext: () => this.glints && !!this.picked?.lineage.includes(this.node) });
    this.feelsLess = feelNearby(this.node);
    this.node.on('touchStart', this.touch, this);
    this.node.on('touchMove', this.pull, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
  }
  override disable(): void {
    this.node.get(StandsOut)?.remove();
    this.feelsLess();
    for (const type of TOUCH_EVENTS) this.node.off(type, undefined, this);
    this.endsWatch();
    this.finger = null;
    if (this.carried && this.node.isAlive) this.tellReleased(this.carried);
    (this.carried ?? this.flying)?.putBack();
    this.carried = null;
    this.flying = null;
  }

  /** It hangs on a finger, or has not come home yet. */
  get isLifted(): boolean {
    return this.carried !== null || this.flying !== null;
  }

  private touch(touch: Touch): void {
    if (this.finger || !inputOf(this.node).isOpen) return;
    if (this.isCaught() && !(inputOf(this.node).isOpen && holds(this.node.worldBox(), touch.point))) return;
    this.finger = touch;
    this.since = game.time;
    this.swipesWithin = SWIPE;
    if (this.lifts === 'at once') this.lift();
    // Not now: somebody is busy with another one.
    if (!this.picked && !this.isEarly) void playClip(this.node, 'shake');
    if (this.lifts === 'held') this.once(this.lift, HELD);
    this.endsWatch = watchPalm(this, touch, this.giveUp, () => !hasMoved(touch));
  }
  /** The other hand plays: the thing lies down again. */
  private readonly giveUp = (): void => {
    if (this.finger) this.letGo(Object.assign(this.finger, { state: 'broken' as const }));
  };
  /** Whoever reaches for the home of a thing that is still on its way finds it there at once. */
  private isCaught(): boolean {
    const arrive = arrivals.get(this.picked ?? this.node);
    arrive?.();
    return !!arrive;
  }
  /** What would be lifted now: of a heap the next one, wherever that is touched. */
  get picked(): Node | null {
    return this.picks ? this.picks() : this.node;
  }
  /** Nobody takes it yet, wherever it is carried. */
  get isEarly(): boolean {
    return this.liftsEarly && !this.picked;
  }
  private readonly lift = (): void => {
    const thing = this.isEarly ? this.node : this.picked;
    if (!thing || !this.finger) return;
    const box = areaOf(thing).worldBox();
    this.neighbours = [...this.onto, ...this.refusedBy].filter((place) => place !== thing && meets(box, boxOf(place)));
    this.carried = new Carried(thing, this.finger.startPoint, this);
    this.carried.follow(this.finger.point);
    if (this.liftSound) void AudioManager.playEffect(this.liftSound);
    thing.bubble('lifted', this.carried.node);
  };

  private pull(touch: Touch): void {
    if (touch !== this.finger) return;
    if (touch.leavesRoom && hasMoved(touch)) {
      this.endsWatch();
      touch.leavesRoom = false;
    }
    if (!this.carried && this.isPulled(touch)) this.lift();
    if (!this.carried) return;
    // A list must not scroll with it.
    touch.stop();
    this.carried.follow(touch.point);
    if (this.isDrag(touch)) touch.notes.isDrag = true;
    const { target } = this.findTarget(touch);
    this.hover(target);
    const { isEager } = this;
    if (target && (typeof isEager === 'function' ? isEager(target) : isEager)) this.letGo(touch);
  }
  private hover(over: Node | null): void {
    if (over === this.over) return;
    this.over = over;
    this.carried?.thing.bubble('over', over);
  }
  private isPulled(touch: Touch): boolean {
    const { x, y } = wayOf(touch);
    // It could not be taken when the finger came; perhaps it can by now.
    if (this.lifts === 'at once') return inputOf(this.node).isOpen;
    if (this.lifts === 'up') return y >= this.rise && (y > Math.abs(x) || isAbove(touch.point, this.node));
    if (this.lifts === 'aside') return Math.abs(x) >= this.rise && Math.abs(x) > Math.abs(y);
    return this.lifts === 'moved' && Math.hypot(x, y) >= 5;
  }

  /** Whatever has happened meanwhile: what was lifted is put down. */
  private letGo(touch: Touch): void {
    const { carried } = this;
    if (touch !== this.finger) return;
    this.endsWatch();
    this.finger = null;
    this.cancel(this.lift);
    if (!carried) return;
    this.tellReleased(carried);
    const { target, refusing } = touch.state === 'broken' ? { target: null, refusing: null } : this.findTarget(touch);
    if (!target && !refusing) this.swipesWithin = SLOW_SWIPE;
    if (hasMoved(touch)) this.swipesOf(touch)?.swipe(wayOf(touch), touch);
    if (target) this.land(carried, target);
    else void this.miss(carried, touch, refusing);
  }

  private tellReleased({ thing }: Carried): void {
    this.hover(null);
    thing.bubble('released', null);
  }

  /** What hears the finger's way as a swipe, if it was so quick. */
  private swipesOf(touch: Touch): Swipes | null {
    if (game.time - this.since >= this.swipesWithin || this.isThrown?.(touch)) return null;
    const all = this.node.lineage.at(-1)?.all(Swipes) ?? [];
    return all.find(({ isRunning }) => isRunning) ?? null;
  }
  /** Has the finger carried it anywhere? */
  private isDrag(touch: Touch): boolean {
    return hasMoved(touch) && !this.swipesOf(touch);
  }
  private findTarget(touch: Touch): { target: Node | null; refusing: Node | null } {
    const { carried, hits, neighbours } = this;
    if (!carried || this.isEarly || !this.isDrag(touch)) return { target: null, refusing: null };
    const rule: Hit = typeof hits === 'string' ? HITS[hits] : hits;
    const isHit = (target: Node): boolean =>
      [rule, ...(neighbours.includes(target) ? [HITS.on] : [])].every((hit) => hit(carried.node, target, touch.point));
    const touched = (targets: readonly Node[]): Node[] => targets.filter((target) => target.isActiveInTree && isHit(target));
    // Where only the finger counts, it also tells whom of several it means.
    const at = hits === 'finger' ? touch.point : middle(areaOf(carried.node).worldBox());
    const refusers = touched(this.refusedBy);
    const isHeldOutTo = (target: Node): boolean =>
      target.isActiveInTree &&
      !neighbours.includes(target) &&
      [at, touch.point].some((point) => isOnLimb(target, point) && !isHiddenBy(refusers, target, point));
    // Where the first one decides, one that has had its drop does so only for what lies on its picture, and for nothing that lies beside another place.
    const isPast = (target: Node): boolean => this.isFirstOnly && isSpent(target);
    const hit = touched(this.onto).filter((target) => !isPast(target) || [at, touch.point].some((point) => inFront([target], point)));
    const heldOut = hit.length ? hit : this.onto.filter(isHeldOutTo);
    const beside = refusers.length || !heldOut.every(isPast) ? [] : this.beside(carried, touch, heldOut);
    const met = beside.length ? beside : heldOut;
    // Several may be under it. What it lies on was meant; of a crow and its tree the crow; and of a row whoever is in front.
    const front = met.length > 1 ? inFront(met, at) : null;
    const ways: readonly ((target: Node) => number)[] = [
      (target) => (isInside(target, at) ? 0 : HITS.on(carried.node, target, touch.point) ? 1 : 2),
      (target) => (this.isNearest ? distance(target.toWorld(), carried.node.toWorld()) : sizeOf(target)),
      (target) => (target === front ? 0 : 1),
    ];
    const sorted = (targets: Node[]): Node[] => targets.sort((a, b) => ways.reduce((order, way) => order || way(a) - way(b), 0));
    const under = this.isFirstOnly ? met.slice(0, 1) : sorted(met);
    const places = under.filter(isOpen);
    const target = places.find((one) => this.accepts?.(one, carried.thing, carried.node) ?? true) ?? null;
    return { target, refusing: target ? null : (places[0] ?? this.refuser(under, sorted(refusers), at)) };
  }

  /** It was let go right beside a place, and nowhere else. Whoever may only be passing has to be on it. */
  private beside(carried: Carried, { point, state }: Touch, past: readonly Node[]): Node[] {
    const isPassing = this.isEager && state === 'held';
    if ((this.hits !== 'on' && this.hits !== 'finger') || isPassing || this.isHome(carried, point)) return [];
    const places = [...this.onto, ...this.refusedBy].filter((place) => place.isActiveInTree && !past.includes(place));
    const nearest = placeBeside(places, point, carried.node);
    // What may lose the level has to be on it.
    return this.onto.filter((place) => place === nearest && place.get(LevelTargetItem)?.fetches !== false);
  }

  /** A place that has had its drop says no only where nobody stands before it. */
  private refuser([spent]: readonly Node[], [other]: readonly Node[], at: Point): Node | null {
    return (spent && other && inFront([spent, other], at)) ?? spent ?? other ?? null;
  }

  private land(carried: Carried, target: Node): void {
    const { thing } = carried;
    this.carried = null;
    if (this.after === 'lies') carried.layDown();
    else if (this.after === 'back') carried.putBack();
    else {
      carried.vanishIn(target);
      this.landedOn = target;
    }
    if (this.hitSound) void AudioManager.playEffect(this.hitSound);
    void target.get(LevelTargetItem)?.hit();
    thing.bubble('dropped', target);
  }

  /** Over the place where it was taken, or over what stands for that. */
  private isHome({ from }: Carried, finger: Point): boolean {
    return holds(this.quietOver?.worldBox() ?? from, finger);
  }

  private async miss(carried: Carried, touch: Touch, refusing: Node | null): Promise<void> {
    const { thing } = carried;
    const stays = this.misses === 'lies';
    const isBack = !this.isDrag(touch) || (this.isHome(carried, touch.point) && !stays);
    const isQuiet = touch.state === 'broken' || this.isEarly || (this.forgivesTaps && !refusing && isBack);
    const isLaid = stays && !refusing && this.isDrag(touch);
    const arrive = (): void => {
      if (this.flying !== carried) return;
      this.flying = null;
      arrivals.delete(thing);
      if (isLaid) carried.layAside();
      else carried.putBack();
      // Another thing may have decided the level meanwhile.
      if (!isQuiet && !isDecided(this.node)) thing.bubble('missed', refusing);
    };
    if (!refusing && !isBack && !isLaid && !isQuiet) thing.bubble('offered', { thing: carried.node, at: touch.point } satisfies Offered);
    Object.assign(this, { carried: null, flying: carried });
    arrivals.set(thing, arrive);
    if (!isLaid) await this.goHome(carried, this.isDrag(touch), isQuiet);
    arrive();
  }
  private async goHome(carried: Carried, isDrag: boolean, isQuiet: boolean): Promise<void> {
    if (this.home && isDrag) carried.belongsAt(this.home);
    if (!isQuiet && this.missSound) void AudioManager.playEffect(this.missSound);
    if (isQuiet || this.misses === 'home') await carried.flyHome();
    else await (this.fails ? carried.play(this.fails) : carried.wobble(this.wobble, this.wobbleSeconds));
  }
}

/** Out of the row: whoever goes straight to a place far aside pulls it too. */
const isAbove = (point: Point, node: Node): boolean => {
  const { y, height } = node.worldBox();
  return point.y > y + height;
};
const wayOf = ({ point, startPoint }: Touch): Point => ({ x: point.x - startPoint.x, y: point.y - startPoint.y });
/** Has the finger gone farther than in a tap? */
export const hasMoved = ({ point, startPoint }: Touch): boolean => distance(point, startPoint) > SLIP;
const isSpent = (target: Node): boolean => target.get(LevelTargetItem)?.takes === 0;
const isOpen = (target: Node): boolean => target.get(LevelTargetItem)?.interactable ?? true;
