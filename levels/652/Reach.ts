import { Component, type Touch } from 'engine';

/** Remembers whether a finger has ever gone up a good way on its node, however quickly. Its node hears "risen", once for each finger. */
export class Reach extends Component {
  /** Canvas units. */
  least = 75;
  hasRisen = false;
  private last: Touch | null = null;

  override enable(): void {
    this.node.on('touchMove', this.follow, this);
  }
  override disable(): void {
    this.node.off('touchMove', this.follow, this);
  }
  private follow(touch: Touch): void {
    if (touch.point.y - touch.startPoint.y < this.least) return;
    this.hasRisen = true;
    if (touch !== this.last) this.node.emit('risen');
    this.last = touch;
  }
}
