import { GuideHand } from 'art/components/ui/GuideHand';
import { Component, distance, game, link, maybe, middle, Node, type Point } from 'engine';
import { Draggable, HELD } from 'kits/drag/Draggable';
import { areaOf } from 'kits/drag/hits';
import { isDecided } from 'services';
import { inputOf } from './InputGate';
import { partTouched } from './taps';

export interface Guidance {
  /** It drags from the one thing to this one, else it taps. */
  to?: Node | null;
  /** What it drags there has to be held there: seconds for which the hand shows that, with the thing. */
  holds?: number;
  /** A few words that come and go with the hand. */
  hint?: Node | null;
  /** Seconds until it comes. */
  after?: number;
  /** It goes at the next touch, or only when the level says so. */
  until?: 'touch' | 'told';
  /** From the touch that takes it away on, the panel's own finger may come. */
  thenPanel?: boolean;
}

/** What a finger would lift there, the thing itself or the next one of a stack, and how long it has to rest on it. */
const liftedAt = (place: Node): Pick<GuideHand, 'takes' | 'rests'> => {
  const [draggable] = place.all(Draggable);
  return { takes: draggable?.picks ? draggable.picks() : (draggable?.node ?? null), rests: draggable?.lifts === 'held' ? HELD : 0 };
};
/** Sets a hand on a thing, or has it drag the thing to where it belongs. */
export const lead = (hand: GuideHand, at: Node, to: Node | null = null, holds = 0): void => {
  const { takes, rests } = to ? liftedAt(at) : { takes: null, rests: 0 };
  Object.assign(hand, { from: areaOf(takes ?? at), to: to && areaOf(to), takes: takes ?? (holds ? at : null), rests, holds });
};

/** Seconds from one look at the curtain to the next. */
const PEEP = 0.05;
/** A finger that goes no further has dragged nothing; after so many seconds the hand shows it once more. */
const [SLIP, AGAIN] = [40, 0.6];
/** What is dragged goes so far towards the middle of the stage: how it is done, and not where it belongs. */
const SHARE = 0.4;

/** A hand that shows the first move. Its node hears "guided" when it comes or goes. */
export class Guide extends Component {
  hand = link(GuideHand);
  /** The hand waits until this has opened. */
  curtain = maybe();
  /** The level has shown something. */
  hasShown = false;
  private at: Node | null = null;
  private told: Guidance = {};
  private there: Node | null = null;

  override load(): void {
    // Whoever has let the clock run out needs no lesson in the last picture.
    this.node.on('ended', this.hide, this);
    this.node.on('lifted', this.lifted, this);
  }

  show(at: Node, guidance: Guidance = {}): void {
    this.hasShown = true;
    this.begin(at, guidance);
  }
  /** Taps it, or begins to drag it; only until the level has something to show. What is swiped goes `by` so far. */
  suggest(at: Node, by: Point | null = null): void {
    this.begin(at, { to: by || at.get(Draggable) ? this.ahead(at, by) : null, thenPanel: false });
  }
  private ahead(thing: Node, by: Point | null): Node {
    const { x, y } = this.node.toLocal(middle(thing.worldBox()));
    const way = by ?? { x: -x * SHARE, y: -y * SHARE };
    this.there ??= this.node.add(new Node('there'));
    this.there.isMade = true;
    return Object.assign(this.there, { x: x + way.x, y: y + way.y, width: 2, height: 2 });
  }
  private begin(at: Node, guidance: Guidance): void {
    this.cancel(this.come);
    this.showAll(false);
    this.told = guidance;
    this.at = at;
    if (guidance.after) this.once(this.come, guidance.after);
    else this.come();
  }
  private readonly come = (): void => {
    if (this.curtain?.active) {
      this.once(this.come, PEEP);
      return;
    }
    if (this.at) lead(this.hand, this.at, this.told.to, this.told.holds);
    // It lies on the buttons of the panel, not under them.
    this.hand.node.zIndex = 1;
    this.showAll(true);
    game.touches.everywhere.on('start', this.touched, this);
  };

  /** A finger that was there before the hand has taken something: nobody has to be shown that any more. */
  private lifted(): void {
    if (this.told.until === 'told') return;
    this.cancel(this.come);
    if (!this.hand.node.active) return;
    this.hide();
    if (this.told.thenPanel !== false) this.node.emit('SWITCHGUIDEHINT', true);
  }
  /** Touches go on telling the panel that the player knows what to do. */
  private touched(point: Point, id: number): void {
    const part = partTouched(this.node, point);
    // What a button opens must cover the hand.
    if (part === 'panel') this.hand.node.zIndex = 0;
    // While people still speak nothing can be done, and the hand stays for when it can.
    if (part !== 'level' || this.told.until === 'told' || !inputOf(this.node).isOpen) return;
    const isLesson = this.hand.node.active && !!this.told.to && !!this.at && game.touches.under(point)?.lineage.includes(this.at);
    this.hide();
    if (isLesson) this.watch(point, id);
    if (this.told.thenPanel !== false) this.node.emit('SWITCHGUIDEHINT', true);
  }
  /** Whoever only taps what wants to be dragged has not understood the hand yet. */
  private watch(start: Point, finger: number): void {
    const lifted = (point: Point, id: number): void => {
      if (id !== finger) return;
      game.touches.everywhere.off('end', lifted, this);
      if (distance(point, start) < SLIP && this.at?.isActiveInTree && !isDecided(this.node)) this.once(this.come, AGAIN);
    };
    game.touches.everywhere.on('end', lifted, this);
  }

  /** Something has come that the hand may lie on: it looks for the best side anew. */
  makeWay(): void {
    const { node } = this.hand;
    if (!node.active) return;
    node.active = false;
    node.active = true;
  }

  /** What was there has gone, and the hand goes with it. */
  leave(place: Node): void {
    if (this.at?.lineage.includes(place)) this.hide();
  }
  hide(): void {
    this.cancel(this.come);
    this.showAll(false);
  }
  private showAll(isShown: boolean): void {
    // The words first, so that the hand leaves them alone.
    for (const node of [this.told.hint, this.hand.node]) if (node) node.active = isShown;
    this.node.emit('guided', isShown);
  }
}
