import { Depicted } from 'art/components/Depicted';
import { Figure } from 'art/components/Figure';
import { Component, type Node, type Point, playClip, Sprite, type Touch } from 'engine';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { Cover } from './Cover';
import { SpotCom } from './entities';
import { MEANT } from './Spots';

/** What is as large as this is no thing, but the place itself. */
const LARGE = 400;

/** Of a picture that covers the place. */
const [WIDE, HIGH] = [700, 900];

/**
 * On a picture to search, no tap is lost: all that is drawn of a clue belongs to it, however small its own area is,
 * and whatever else has no answer gives a little.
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
    const clue = seenAt(this.node, touch.point, isDrawn)?.lineage.find((one) => one.events.has(MEANT));
    if (clue && !clue.the(SpotCom).isFind) clue.emit(MEANT, touch);
    else this.nudge(touch.point);
  }
  private nudge(point: Point): void {
    const thing = thingInFront(this.node, point) ?? seenAt(this.node, point, isThing);
    if (!thing) return;
    if (this.sound) void AudioManager.playEffect(this.sound);
    void playClip(thing, 'jelly');
  }
}

/** A picture; shades and lights are as large as the place, and hide nothing. */
const isDrawn = ({ components, width, height }: Node): boolean =>
  (width < WIDE || height < HIGH) && components.some((one) => one instanceof Sprite || one instanceof Figure);
const isThing = ({ components, width }: Node): boolean => width < LARGE && components.some((one) => one instanceof Depicted || one instanceof Figure);

/** The topmost node of this kind that is seen under a point of the canvas. */
const seenAt = (node: Node, point: Point, isMeant: (node: Node) => boolean): Node | null => {
  if (!node.active || !node.opacity || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = seenAt(child, point, isMeant);
    if (found) return found;
  }
  return isMeant(node) && node.holds(point) ? node : null;
};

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
