import { type Bubble, Component, distance, game, middle, NOBODY, type Node, type Point } from 'engine';
import { InputGate } from 'kits/story/InputGate';
import { isDecided } from 'services';
import { Belated, isFree, isHidden, SLIP, stuckTo } from './Belated';
import { Draggable } from './Draggable';
import { inFront, isInside, isOnLimb } from './hits';
import { Swipes } from './Swipes';

/** Seconds after which a story has had its own answer to a pull. */
const ANSWERED = 0.1;

/** A finger that has come down on what stays where it is. */
interface Pull {
  readonly id: number;
  readonly felt: readonly Node[];
  /** Where the point that it has touched is now. */
  readonly now: () => Point;
}

/** On a level's root: whoever pulls somebody, or a place that can't be dragged, to a thing that belongs there has it brought. */
export class Fetched extends Component {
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
    this.pull = felt.some(isMoved) ? null : { id, felt, now: stuckTo(felt[0] ?? null, start) };
  }
  private end(point: Point, id: number): void {
    const { pull } = this;
    if (id !== NOBODY) this.left = point;
    if (pull?.id !== id) return;
    this.pull = null;
    const isSwipe = this.node.all(Swipes).some(({ isRunning }) => isRunning);
    // Who pulls a wide picture along pulls nobody in it.
    if (distance(point, pull.now()) > SLIP && !isSwipe && !isDecided(this.node)) this.fetch(pull, point);
  }

  /** Whoever can be dragged, too, and was brought there the wrong way round, is home again. */
  private turnRound({ source }: Bubble<Node | null>): void {
    if (!isDecided(this.node)) this.fetch({ felt: [source], now: () => middle(source.worldBox()) }, this.left);
  }
  private fetch({ felt, now }: Omit<Pull, 'id'>, taken: Point): void {
    const at = now();
    const thing = game.touches.under(taken)?.lineage.find((one) => one.get(Draggable)?.isRunning);
    const drag = thing?.get(Draggable);
    // What loses is not to come by mistake.
    if (!thing || !drag || !(drag.comes ?? drag.glints) || drag.isLifted || !isFree(thing)) return;
    const met = [...drag.onto, ...drag.refusedBy].filter((place) => isInside(place, at) || isOnLimb(place, at));
    // Whoever is dressed may stand before a place that has no picture of its own; an empty one that was felt hides who stands behind it.
    const place = met.find((one) => felt.includes(one)) ?? inFront(met, at) ?? met[0];
    if (place && drag.onto.includes(place) && !isInside(place, taken)) this.node.the(Belated).bring(thing, place, { at, taken, within: ANSWERED });
  }
}

/** A finger drags it, or finds it. */
const isMoved = (one: Node): boolean => one.events.has('touchMove') || isHidden(one);
