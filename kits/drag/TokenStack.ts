import { type Bubble, Component, maybe, Node, type Point, playClip } from 'engine';
import { peekOn } from 'kits/find/peekOn';
import { inputOf } from 'kits/story/InputGate';
import { isInReach } from 'kits/story/taps';
import { Draggable } from './Draggable';
import { DragPlan } from './DragPlan';
import { LevelTargetItem } from './LevelTargetItem';

class Bare extends Component {}
const PLAN = Object.keys(new DragPlan()).filter((key) => !(key in new Bare()));

/**
 * The children of its node are tokens that the player spends on the targets of the level, one on each.
 * One that is let go over the stack goes back without a word. The node hears "dropped" for each of them. It takes all fields of what is dragged, such as `shownAs` and `grows`.
 */
export class TokenStack extends DragPlan {
  /** Whichever is touched, the top one goes; or the touched one, or the first of the row. */
  spends: 'top' | 'touched' | 'first' = 'top';
  /** Of several places under it, the one in front gets it; or they are tried by these ids, and only they, or as `onto` says. */
  order: 'front' | readonly number[] = 'front';
  /** What stands in a place breathes until something is spent there, and moves more when a token was picked up for nothing. */
  placesBreathe = false;
  /** The jar around them, or their label: whoever reaches for it has the next one too. */
  vessel = maybe();
  /** Many small tokens on many places: it is enough to touch one. */
  override hits: DragPlan['hits'] = 'boxes';

  /** Shows that the picture goes on, if all places left are off the screen. */
  private peek = (): void => {};

  override load(): void {
    if (!this.onto.length) this.onto = this.markers();
    if (this.spends !== 'touched') {
      this.quietOver ??= this.node;
      // It may lie at the other end of the row: it comes to the finger.
      this.isCentred = true;
    }
    const plan = Object.fromEntries(PLAN.map((key) => [key, this[key as keyof this]]));
    // Without a vessel a gap between tokens that go by themselves is nothing to reach into.
    const holdsMore = this.vessel || this.spends !== 'touched';
    const touchable = [...this.node.children, ...(this.vessel ? [this.vessel] : []), ...(holdsMore ? [this.gaps()] : [])];
    for (const part of touchable) part.attach(Draggable, { ...plan, picks: () => this.next(part) });
  }
  /** Where tokens have lain: whoever reaches there again has the next one. */
  private gaps(): Node {
    // Without any width it would still be felt right in its middle.
    const gaps = Object.assign(new Node('gaps'), { isMade: true, width: -1 });
    const { parent } = this.node;
    parent?.add(gaps, parent.children.indexOf(this.node));
    const isSpent = (token: Node, at: Point): boolean => !token.active && !token.isMade && token.holds(at);
    gaps.reach = (local) =>
      this.node.isActiveInTree && this.left.length > 0 && this.node.children.some((token) => isSpent(token, gaps.toWorld(local)));
    return gaps;
  }

  override start(): void {
    this.peek = peekOn(this, () => (this.left.some(isInReach) ? this.unserved : []), this.level);
    this.level.on('poked', ({ source }: Bubble<null>) => this.offer(source), this);
    if (!this.placesBreathe) return;
    for (const place of this.onto) for (const look of place.children) if (look.name === 'before') void playClip(look, 'breathe');
    this.node.on('released', () => this.once(this.showPlaces, 0.1), this);
    this.node.on('dropped', () => this.cancel(this.showPlaces), this);
  }

  /** Those that are still to be spent, from the lowest to the top. */
  get left(): Node[] {
    return this.node.children.filter((token) => token.active && !token.isMade);
  }
  /** Settles when there is nothing left to spend. */
  async allSpent(): Promise<void> {
    while (this.left.length) await new Promise<void>((resolve) => this.node.onNext('dropped', () => resolve(), this));
  }
  /** All of them are there again. */
  refill(): void {
    for (const token of this.node.children) if (!token.isMade) token.active = true;
  }
  /** One that was spent lies there again. */
  gain(): void {
    const spent = this.node.children.find((token) => !token.active && !token.isMade);
    if (spent) spent.active = true;
  }
  /** The top one goes, and nobody has had it. */
  lose(): void {
    const top = this.left.at(-1);
    if (top) top.active = false;
  }
  private next(touched: Node): Node | null {
    if (this.spends === 'touched' && this.node.children.includes(touched)) return touched;
    return this.left.at(this.spends === 'first' ? 0 : -1) ?? null;
  }

  private get level(): Node {
    return this.node.lineage.at(-1) ?? this.node;
  }
  /** Whoever taps a place sees what can be spent there, unless that is refused as yet. */
  private offer(poked: Node): void {
    const [next] = this.left.filter(isInReach).slice(this.spends === 'first' ? 0 : -1);
    const open = this.unserved.filter((place) => place.get(LevelTargetItem)?.interactable);
    const isMeant = open.some((place) => poked.lineage.includes(place) || place.lineage.includes(poked));
    if (next && isMeant) void playClip(next, 'jump');
  }
  /** Whoever only taps a token, or lets it go where nobody takes it, sees where it can be spent. */
  private readonly showPlaces = (): void => {
    if (!inputOf(this.node).isOpen) return;
    for (const place of this.onto) if (place.isActiveInTree && place.get(LevelTargetItem)?.interactable) void playClip(place, 'jelly');
    this.peek();
  };
  /** Places that take one, now or later. */
  private get unserved(): Node[] {
    return this.onto.filter((place) => (place.get(LevelTargetItem)?.takes ?? 0) > 0);
  }
  private markers(): Node[] {
    const all = fromFront(this.level).filter((node) => node.get(LevelTargetItem));
    const { order } = this;
    if (order === 'front') return all;
    // A marker only knows its number once it has loaded, and its name says the same.
    const numberOf = (node: Node): number => Number(node.name) - 1 || node.the(LevelTargetItem).id;
    return order.flatMap((id) => all.filter((node) => numberOf(node) === id));
  }
}

const fromFront = (node: Node): Node[] => [...node.drawOrder.toReversed().flatMap(fromFront), node];
