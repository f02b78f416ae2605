import { Figure } from 'art/components/Figure';
import type { MoodName } from 'art/figure';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { type Bubble, Component, clip, Drawing, distance, game, type Node, PageView, type Point, playClip } from 'engine';
import { Draggable, type Offered } from 'kits/drag/Draggable';
import { LevelTargetItem } from 'kits/drag/LevelTargetItem';
import { StandsOut } from 'kits/drag/StandsOut';
import { Swipes } from 'kits/drag/Swipes';
import { thingAt } from 'kits/drag/thingAt';
import { AudioManager, isDecided } from 'services';
import { InputGate } from './InputGate';
import { isThing, seenAt } from './seenAt';

/** What somebody makes of being poked, again and again. */
const PATIENCE = ['puzzled', 'shocked', 'angry'] as const satisfies readonly MoodName[];
/** A finger that goes further, or rests longer, is no tap. */
const [STILL, SHORT] = [30, 0.5];

/** What belongs to the scene stands firm, and gives less than a thing. */
const FIRM = clip({ scaleX: { 0.4: [1.06, 'jelly'] }, scaleY: { 0.4: [1 / 1.06, 'jelly'] } }, { onTop: true });

const pokes = new WeakMap<Node, number>();
/** Somebody looks up, ever less pleased, and a thing gives a little. Whoever knows what it is waiting for hears "poked". */
export const poke = (thing: Node): void => {
  void playClip(thing, isThing(thing) || thing.get(LevelTargetItem) ? 'jelly' : FIRM);
  thing.bubble('poked', null);
  const figure = thing.get(Figure);
  if (!figure?.isFree) return;
  const times = pokes.get(thing) ?? 0;
  pokes.set(thing, times + 1);
  figure.notice(PATIENCE[times % PATIENCE.length] as MoodName);
};

/** Somebody has no use for it. */
const decline = (thing: Node): void => {
  void playClip(thing, isThing(thing) ? 'shake' : 'jelly');
  const figure = thing.get(Figure);
  if (figure?.isFree) figure.notice('puzzled');
};

interface Poke {
  readonly id: number;
  readonly point: Point;
  readonly since: number;
  /** It has made its sound already. */
  readonly isHeard: boolean;
  /** Nothing moves with it: whoever pulls means the same as with a tap. */
  readonly pullsNothing: boolean;
}

/** On a level's root: no touch is lost. Whoever has no answer of his own looks up, and things give a little; whoever is offered what he has no use for shakes his head; while nothing can be touched yet, what will be of use shakes. */
export class Ticklish extends Component {
  /** One whose tap has no other use; a field for swipes, or from which things are dragged, sounds at each touch all the same. */
  private finger: Poke | null = null;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
    this.node.on('offered', this.offer, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
    this.node.off('offered', this.offer, this);
  }
  private begin(point: Point, id: number): void {
    const taker = game.touches.under(point);
    if (taker && taker === this.node.get(InputGate)?.cover) this.putOff(point);
    const isHeard = !!taker && (taker.get(Swipes) !== null || isSource(taker));
    const pullsNothing = !taker?.lineage.some(isPulled);
    this.finger = !taker || isHeard || isOnlyPulled(taker) || this.isGround(taker) ? { id, point, since: game.time, isHeard, pullsNothing } : null;
  }
  private offer({ data: { thing, at } }: Bubble<Offered>): void {
    const whom = thingAt(this.node, at, thing);
    if (whom) decline(whom);
  }
  /** Not now: somebody is still speaking, or on the way. */
  private putOff(point: Point): void {
    const thing = seenAt(this.node, point, (node) => node.get(StandsOut)?.isRunning ?? false);
    if (thing && !isDecided(thing)) void playClip(thing, 'shake');
  }
  /** It ripples below all that stands on it, and does nothing else. */
  private isGround(node: Node): boolean {
    return node.get(ShowTapOnRect) !== null && (node === this.node || !node.children.length);
  }
  private end(point: Point, id: number): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    const isStill = distance(point, finger.point) < STILL;
    const isMeant = isStill ? game.time - finger.since < SHORT : finger.pullsNothing;
    const thing = isMeant && thingAt(this.node, finger.point);
    if (!thing) return;
    if (!finger.isHeard) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    poke(thing);
    this.showHelp(thing);
  }
  /** Where things are dragged to a tap does nothing: all that can be dragged glints, whether it fits there or not. */
  private showHelp(place: Node): void {
    const things = this.node.all(Draggable).filter(({ isRunning }) => isRunning);
    const isMeant = (one: Node): boolean =>
      (place.lineage.includes(one) || one.lineage.includes(place)) && (one.get(LevelTargetItem)?.takes ?? 1) > 0;
    if (!things.some(({ onto, refusedBy }) => [...onto, ...refusedBy].some(isMeant))) return;
    for (const { node } of things) node.get(StandsOut)?.flash();
  }
}

/** Things are dragged out of it wherever a finger comes down, and nothing of it is to be seen: whoever taps means what stands there. */
const isSource = (node: Node): boolean => node.get(Draggable) !== null && !node.all(Drawing).length;

const isPulled = ({ events, follows }: Node): boolean => follows !== null || events.has('touchMove');

/** A picture that a finger can shift has no use for taps either, nor have pages that it turns, or somebody in front of it whose taps have done all they could. */
const isOnlyPulled = (node: Node): boolean => node.get(PageView) !== null || (isPulled(node) && !node.events.has('touchStart'));
