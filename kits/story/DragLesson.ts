import { type Bubble, Component, distance, game, type Node, type Point } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isInside } from 'kits/drag/hits';
import { isDecided } from 'services';
import { Guide } from './Guide';
import { isInReach, isInReachAt } from './taps';

/** A finger that goes no further has dragged nothing; what answers the tap has begun after so many seconds. */
const [SLIP, LATER] = [40, 0.8];
/** Taps after which somebody has heard the level's answers, and still doesn't know what to do with it. */
const ENOUGH = 3;

interface Tap {
  readonly id: number;
  readonly point: Point;
  readonly thing: Node;
  /** Where a finger has met the thing: its middle may lie under the next one of a fan. */
  readonly felt: Point;
  readonly isHelpless: boolean;
}

/** On a level's root: whoever only taps what wants to be dragged sees a hand do that, until something has been carried. */
export class DragLesson extends Component {
  /** Has the level an answer of its own to a tap there? */
  isAnswered: (thing: Node) => boolean = () => false;
  private tapped: Tap | null = null;
  private readonly taps = new Map<Node, number>();
  private hasDragged = false;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
    for (const type of LEARNED) this.node.on(type, this.learn, this);
    this.node.on('missed', this.missed, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    for (const type of LEARNED) this.node.off(type, this.learn, this);
    this.node.off('missed', this.missed, this);
  }

  private begin(point: Point, id: number): void {
    this.cancel(this.show);
    const felt = game.touches.under(point)?.lineage.find(isForDrags);
    const sent = this.sentTo(point, felt);
    const thing = sent ?? felt;
    const isHelpless = !!sent || (!!felt && (this.count(felt) >= ENOUGH || !this.isAnswered(felt)));
    this.tapped = thing ? { id, point, thing, felt: sent ? (this.tapped?.felt ?? point) : point, isHelpless } : null;
  }
  private count(thing: Node): number {
    const taps = (this.taps.get(thing) ?? 0) + 1;
    this.taps.set(thing, taps);
    return taps;
  }
  /** Whoever taps a thing and then a place for it wants it to go there, also if that can be dragged itself. */
  private sentTo(point: Point, felt?: Node): Node | undefined {
    const thing = this.tapped?.thing;
    return thing?.get(Draggable)?.onto.some((place) => (felt ? place === felt : isInside(place, point))) ? thing : undefined;
  }
  private end(point: Point, id: number): void {
    const { tapped } = this;
    if (tapped?.id !== id) return;
    if (distance(point, tapped.point) >= SLIP) this.hasDragged = true;
    else if (tapped.isHelpless) this.once(this.show, LATER);
  }
  private readonly show = (): void => {
    const { tapped } = this;
    const guide = this.node.the(Guide);
    const example = tapped && !guide.hand.node.active && !isDecided(this.node) ? this.exampleFor(tapped.thing, tapped.felt) : null;
    if (example) guide.suggest(example);
  };
  /** Whoever did after the hand what it does with something that loses would lose: it takes something else. */
  private exampleFor(thing: Node, felt: Point): Node | null {
    if (!isForDrags(thing) || !(isInReach(thing) || isInReachAt(thing, felt))) return null;
    const others = this.node.all(Draggable).map(({ node }) => node);
    const examples = [thing, ...others.filter((one) => isForDrags(one) && isInReach(one))];
    const harmless = examples.filter((one) => one.get(Draggable)?.comes !== false);
    return harmless.find((one) => one.get(Draggable)?.glints) ?? harmless[0] ?? null;
  }
  /** Some things answer a tap as they do a wrong drop: that has taught nobody to drag. */
  private missed({ data }: Bubble<Node | null>): void {
    if (data || this.hasDragged) this.learn();
  }
  private learn(): void {
    this.enabled = false;
  }
}

const LEARNED = ['dropped', 'offered'] as const;

/** It can be taken now. What has to be found out is given away by nobody. */
const isForDrags = (thing: Node): boolean => {
  const drag = thing.get(Draggable);
  return !!drag?.isRunning && !drag.isSecret && drag.picks?.() !== null;
};
