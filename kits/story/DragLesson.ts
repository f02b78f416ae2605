import { Component, distance, game, type Node, type Point } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { isDecided } from 'services';
import { Guide } from './Guide';
import { isInReach } from './taps';

/** A finger that goes no further has dragged nothing; what answers the tap has begun after so many seconds. */
const [SLIP, LATER] = [40, 0.8];

/** On a level's root: whoever only taps what wants to be dragged sees a hand do that, until something has been carried. */
export class DragLesson extends Component {
  /** Has the level an answer of its own to a tap there? */
  isAnswered: (thing: Node) => boolean = () => false;
  private tapped: { readonly id: number; readonly point: Point; readonly thing: Node } | null = null;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
    for (const type of LEARNED) this.node.on(type, this.learn, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    for (const type of LEARNED) this.node.off(type, this.learn, this);
  }

  private begin(point: Point, id: number): void {
    this.cancel(this.show);
    const thing = game.touches.under(point)?.lineage.find(isForDrags);
    this.tapped = thing && !this.isAnswered(thing) ? { id, point, thing } : null;
  }
  private end(point: Point, id: number): void {
    if (this.tapped?.id === id && distance(point, this.tapped.point) < SLIP) this.once(this.show, LATER);
  }
  private readonly show = (): void => {
    const { tapped } = this;
    const guide = this.node.the(Guide);
    const example = tapped && !guide.hand.node.active && !isDecided(this.node) ? this.exampleFor(tapped.thing) : null;
    if (example) guide.suggest(example);
  };
  /** Whoever did after the hand what it does with something that loses would lose: it takes something else. */
  private exampleFor(thing: Node): Node | null {
    const examples = [thing, ...this.node.all(Draggable).map(({ node }) => node)].filter((one) => isForDrags(one) && isInReach(one));
    if (!examples.includes(thing)) return null;
    return examples.find((one) => one.get(Draggable)?.glints) ?? examples.find((one) => one.get(Draggable)?.comes !== false) ?? null;
  }
  private learn(): void {
    this.enabled = false;
  }
}

const LEARNED = ['dropped', 'missed', 'offered'] as const;

/** It can be taken now. What has to be found out is given away by nobody. */
const isForDrags = (thing: Node): boolean => {
  const drag = thing.get(Draggable);
  return !!drag?.isRunning && !drag.isSecret && drag.picks?.() !== null;
};
