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

/** Shades and lights are as large as the place, and hide nothing. */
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
    const clue = drawnAt(this.node, touch.point)?.lineage.find((one) => one.events.has(MEANT));
    if (clue && !clue.the(SpotCom).isFind) clue.emit(MEANT, touch);
    else this.nudge(touch.point);
  }
  private nudge(point: Point): void {
    const thing = thingInFront(this.node, point) ?? thingAt(this.node, point);
    if (!thing) return;
    if (this.sound) void AudioManager.playEffect(this.sound);
    void playClip(thing, 'jelly');
  }
}

/** The node of the topmost picture under a point of the canvas. */
const drawnAt = (node: Node, point: Point): Node | null => {
  if (!node.active || !node.opacity || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = drawnAt(child, point);
    if (found) return found;
  }
  const isDrawn = node.components.some((one) => one instanceof Sprite || one instanceof Figure);
  return isDrawn && (node.width < WIDE || node.height < HIGH) && node.holds(point) ? node : null;
};

/** Somebody who stands before the picture, and lets all touches through to it. */
const thingInFront = (picture: Node, point: Point): Node | null => {
  const view = picture.parent;
  const before = view?.parent?.drawOrder.toReversed() ?? [];
  for (const node of before.slice(0, before.indexOf(view as Node))) {
    const found = thingAt(node, point);
    if (found) return found;
  }
  return null;
};

/** The topmost thing under a point of the canvas. */
const thingAt = (node: Node, point: Point): Node | null => {
  if (!node.active || node.clips?.(node.toLocal(point)) === false) return null;
  for (const child of node.drawOrder.toReversed()) {
    const found = thingAt(child, point);
    if (found) return found;
  }
  const isThing = node.components.some((one) => one instanceof Depicted || one instanceof Figure);
  return isThing && node.width < LARGE && node.holds(point) ? node : null;
};
