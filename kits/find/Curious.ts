import { Figure } from 'art/components/Figure';
import { Component, type Node, type Point, Sprite, type Touch } from 'engine';
import { thingAt } from 'kits/drag/thingAt';
import { coversPlace, isOnSomebody, isThing, seenAt } from 'kits/story/seenAt';
import { poke } from 'kits/story/Ticklish';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { Cover } from './Cover';
import { MEANT, SpotCom } from './entities';

/**
 * On a picture to search, no tap is lost: all that is drawn of a clue belongs to it, however small its own area is,
 * and whatever else has no answer gives a little, or looks up.
 */
export class Curious extends Component {
  sound = 'lv501_fang';

  override load(): void {
    onTap(this.node, this, (touch) => this.isFree(touch) && this.answer(touch), { sound: '' });
  }
  /** The wall, and what has had its day. */
  private isFree({ target, notes }: Touch): boolean {
    return !notes.isAnswered && (target === this.node || target.get(SpotCom) !== null || target.get(Cover) !== null);
  }
  private answer(touch: Touch): void {
    if (!this.finds(touch)) this.nudge(touch.startPoint);
  }
  /** What is seen where the finger came down is found, though somebody behind it would have felt it. Whoever pulls a find home means it too. */
  finds(touch: Touch): boolean {
    const clue = this.clueAt(touch.startPoint);
    clue?.emit(MEANT, touch);
    return clue !== null;
  }
  /** What is still to be found there. Hair that only the wall would feel belongs to whoever wears it. */
  private clueAt(point: Point): Node | null {
    const seen = seenAt(this.node, point, isDrawn);
    const clue = clueOf(seen) ?? (seen && isThing(seen) ? null : clueOf(seenAt(this.node, point, isDrawn, isOnSomebody)));
    const spot = clue?.the(SpotCom);
    return spot?.enabled && !spot.isFind ? clue : null;
  }
  /** Whoever stands before the picture was meant, and not what lies behind. */
  nudgesInFront(point: Point): boolean {
    const isInFront = thingInFront(this.node, point) !== null;
    if (isInFront) this.nudge(point);
    return isInFront;
  }
  private nudge(point: Point): void {
    const thing = thingInFront(this.node, point) ?? thingAt(this.node, point);
    if (!thing) return;
    if (this.sound) void AudioManager.playEffect(this.sound);
    poke(thing);
  }
}

/** A picture; shades and lights are as large as the place, and hide nothing. */
const isDrawn = (node: Node): boolean => !coversPlace(node) && node.components.some((one) => one instanceof Sprite || one instanceof Figure);

const clueOf = (seen: Node | null): Node | null => seen?.lineage.find((one) => one.events.has(MEANT)) ?? null;

/** Somebody who stands before the picture, and lets all touches through to it. */
const thingInFront = (picture: Node, point: Point): Node | null => {
  const view = picture.parent;
  const before = view?.parent?.drawOrder.toReversed() ?? [];
  for (const node of before.slice(0, before.indexOf(view as Node))) {
    const found = seenAt(node, point, isThing);
    if (found) return found;
  }
  return null;
};
