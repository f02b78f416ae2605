import { Figure } from 'art/components/Figure';
import { type Bubble, Component, Drawing, distance, game, middle, NOBODY, type Node, type Point } from 'engine';
import { InputGate, inputOf } from 'kits/story/InputGate';
import { isInStory } from 'kits/story/pieceAt';
import { isOnSomebody, seenAt } from 'kits/story/seenAt';
import { isButton } from 'kits/story/taps';
import { isDecided } from 'services';
import { Belated, isFree, isHidden, SLIP, stuckTo } from './Belated';
import { Draggable } from './Draggable';
import { inFront, isInside, isOnLimb } from './hits';
import { LevelTargetItem } from './LevelTargetItem';
import { Swipes } from './Swipes';

/** Seconds after which a story has had its own answer to a pull. */
const ANSWERED = 0.1;

/** A finger that has come down on what stays where it is. */
interface Pull {
  readonly id: number;
  readonly start: Point;
  readonly felt: readonly Node[];
  /** Somebody can be led somewhere; of several who wait for a tap each only stands for himself. */
  readonly leads: boolean;
  /** Where the point that it has touched is now. */
  readonly now: () => Point;
  /** Who is seen there, even if nothing of him can be touched; he may walk on. */
  readonly who: Node | null;
  readonly whereHeIs: () => Point;
}

/** On a level's root: whoever pulls somebody, or a place that can't be dragged, to a thing that belongs there has it brought; and whoever leads somebody to what wants a tap has it tapped. */
export class Fetched extends Component {
  /** Does the story wait for a tap on that one? */
  isAwaited: (one: Node) => boolean = () => false;
  /** Was it a tap there that the story has waited for? Then it goes on. */
  countsAsTapAt: (point: Point) => boolean = () => false;
  private pull: Pull | null = null;
  /** Where the last finger has let go. */
  private left: Point = { x: 0, y: 0 };

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
    this.node.on('missed', this.turnRound, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    this.node.off('missed', this.turnRound, this);
  }

  private begin(start: Point, id: number): void {
    if (id === NOBODY) return;
    const { lineage: felt = [] } = this.node.the(InputGate).feltBelow(start) ?? {};
    const who = this.whoIsAt(start);
    const leads = !!who && !felt.some(this.isAwaited);
    const [now, whereHeIs] = [felt[0] ?? null, who].map((one) => stuckTo(one, start)) as [() => Point, () => Point];
    this.pull = felt.some(isMoved) ? null : { id, start, felt, leads, now, who, whereHeIs };
  }
  private whoIsAt(point: Point): Node | null {
    // The hand that shows the first move may just lie on him.
    const isSeen = (one: Node): boolean => (one.get(Figure) !== null || one.get(Drawing) !== null) && isInStory(one);
    const seen = seenAt(this.node, point, isSeen, isOnSomebody);
    return seen?.lineage.find((one) => one.get(Figure)) ?? null;
  }
  private end(point: Point, id: number): void {
    const { pull } = this;
    if (id !== NOBODY) this.left = point;
    if (pull?.id !== id) return;
    this.pull = null;
    const isSwipe = this.node.all(Swipes).some(({ isRunning }) => isRunning);
    // Who pulls a wide picture along pulls nobody in it; and what only moves away from a still finger isn't pulled.
    const isPulled = [pull.start, pull.now()].every((from) => distance(point, from) > SLIP);
    if (!isPulled || isSwipe || isDecided(this.node) || isLookingAround(pull, point)) return;
    if (!this.fetch(pull, point) && pull.leads) this.once(() => this.useAt(point), ANSWERED);
  }

  /** Whoever can be dragged, too, and was brought there the wrong way round, is home again. What may go there itself was only too early. */
  private turnRound({ source }: Bubble<Node | null>): void {
    const isThisWay = game.touches.under(this.left)?.lineage.some((one) => source.get(Draggable)?.onto.includes(one));
    const now = (): Point => middle(source.worldBox());
    if (!isThisWay && !isDecided(this.node)) this.fetch({ felt: [source], now, who: source, whereHeIs: now }, this.left, source);
  }
  private fetch({ felt, now, who, whereHeIs }: Omit<Pull, 'id' | 'start' | 'leads'>, taken: Point, only?: Node): boolean {
    const thing = game.touches.under(taken)?.lineage.find((one) => one.get(Draggable)?.isRunning);
    const drag = thing?.get(Draggable);
    // What loses is not to come by mistake.
    const comes = drag?.comes ?? drag?.glints;
    if (!thing || !drag || !comes || drag.isLifted || !isFree(thing)) return false;
    const places = [...drag.onto, ...drag.refusedBy].filter((place) => !only || place === only);
    // Whoever only stands behind a place isn't meant.
    const at = places.some((place) => who?.lineage.includes(place)) ? whereHeIs() : now();
    const met = places.filter((place) => isInside(place, at) || isOnLimb(place, at));
    // Whoever is dressed may stand before a place that has no picture of its own; an empty one that was felt hides who stands behind it.
    const place = met.find((one) => felt.includes(one)) ?? inFront(met, at) ?? met[0];
    if (place && typeof comes === 'function' && !comes(place)) return false;
    if (!place || !drag.onto.includes(place) || place.get(LevelTargetItem)?.fetches === false || isInside(place, taken)) return false;
    this.node.the(Belated).bring(thing, place, { at, taken, within: ANSWERED });
    return true;
  }
  /** Nobody is led to a button: who ends there may have meant anything. */
  private useAt(to: Point): void {
    const met = game.touches.under(to)?.lineage ?? [];
    if (!inputOf(this.node).isOpen || isDecided(this.node) || met.some(isButton) || this.countsAsTapAt(to)) return;
    const belated = this.node.the(Belated);
    const thing = met.find((one) => belated.wantsTap(one));
    if (thing) belated.tap(thing, to);
  }
}

/** A finger drags it, or finds it. */
const isMoved = (one: Node): boolean => one.events.has('touchMove') || isHidden(one);

/** Sideways, in a picture that goes on there: also at its end, where it stays. */
const isLookingAround = ({ felt, start }: Pull, { x, y }: Point): boolean =>
  felt.some(({ follows }) => follows) && Math.abs(x - start.x) >= Math.abs(y - start.y);
