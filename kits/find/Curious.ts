import { Depicted } from 'art/components/Depicted';
import { Figure } from 'art/components/Figure';
import { Component, type Node, type Point, playClip, type Touch } from 'engine';
import { onTap } from 'kits/story/taps';
import { AudioManager } from 'services';
import { Cover } from './Cover';
import { SpotCom } from './entities';

/** What is as large as this is no thing, but the place itself. */
const LARGE = 400;

/** On a picture to search: whatever is tapped there and has no answer of its own gives a little, so that no tap is lost. */
export class Curious extends Component {
  sound = 'lv501_fang';

  override load(): void {
    onTap(this.node, this, (touch) => this.isFree(touch) && this.nudge(touch.point), { sound: '' });
  }
  /** The wall, and what has had its day. */
  private isFree({ target, notes }: Touch): boolean {
    return !notes.isAnswered && (target === this.node || target.get(SpotCom) !== null || target.get(Cover) !== null);
  }
  private nudge(point: Point): void {
    const thing = thingAt(this.node, point);
    if (!thing) return;
    if (this.sound) void AudioManager.playEffect(this.sound);
    void playClip(thing, 'jelly');
  }
}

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
