import { Figure } from 'art/components/Figure';
import type { MoodName } from 'art/figure';
import { ShowTapOnRect } from 'behaviours/ShowTapOnRect';
import { Component, Drawing, distance, game, type Node, PageView, type Point, playClip } from 'engine';
import { Draggable } from 'kits/drag/Draggable';
import { Swipes } from 'kits/drag/Swipes';
import { thingAt } from 'kits/drag/thingAt';
import { AudioManager } from 'services';

/** What somebody makes of being poked, again and again. */
const PATIENCE = ['puzzled', 'shocked', 'angry'] as const satisfies readonly MoodName[];
/** A finger that goes further, or rests longer, is no tap. */
const [STILL, SHORT] = [30, 0.5];

const pokes = new WeakMap<Node, number>();
/** Somebody looks up, ever less pleased, and a thing gives a little. */
export const poke = (thing: Node): void => {
  void playClip(thing, 'jelly');
  const figure = thing.get(Figure);
  if (!figure?.isFree) return;
  const times = pokes.get(thing) ?? 0;
  pokes.set(thing, times + 1);
  figure.notice(PATIENCE[times % PATIENCE.length] as MoodName);
};

/** On a level's root: no tap is lost. Whoever has no answer of his own looks up, and things give a little. */
export class Ticklish extends Component {
  /** One whose tap has no other use; a field for swipes, or from which things are dragged, sounds at each touch all the same. */
  private finger: { readonly id: number; readonly point: Point; readonly since: number; readonly isHeard: boolean } | null = null;

  override enable(): void {
    game.touches.everywhere.on('start', this.begin, this);
    game.touches.everywhere.on('end', this.end, this);
  }
  override disable(): void {
    game.touches.everywhere.offOwner(this);
  }
  private begin(point: Point, id: number): void {
    const taker = game.touches.under(point);
    const isHeard = !!taker && (taker.get(Swipes) !== null || isSource(taker));
    this.finger = !taker || isHeard || isOnlyPulled(taker) || this.isGround(taker) ? { id, point, since: game.time, isHeard } : null;
  }
  /** It ripples below all that stands on it, and does nothing else. */
  private isGround(node: Node): boolean {
    return node.get(ShowTapOnRect) !== null && (node === this.node || !node.children.length);
  }
  private end(point: Point, id: number): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    this.finger = null;
    const isTap = distance(point, finger.point) < STILL && game.time - finger.since < SHORT;
    const thing = isTap && thingAt(this.node, point);
    if (!thing) return;
    if (!finger.isHeard) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    poke(thing);
  }
}

/** Things are dragged out of it wherever a finger comes down, and nothing of it is to be seen: whoever taps means what stands there. */
const isSource = (node: Node): boolean => node.get(Draggable) !== null && !node.all(Drawing).length;

/** A picture that a finger can shift has no use for taps either, nor have pages that it turns. */
const isOnlyPulled = (node: Node): boolean => node.get(PageView) !== null || (node.events.has('touchMove') && !node.events.has('touchStart'));
