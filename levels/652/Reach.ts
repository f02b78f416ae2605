import { Component, type Touch } from 'engine';

/** Remembers whether a finger has ever gone up a good way on its node, without coming back below the point where it began. Its node hears "risen", once for each finger. */
export class Reach extends Component {
  /** Canvas units. */
  least = 75;
  hasRisen = false;
  /** Where the way up has begun. */
  private from: number | null = null;
  private last: Touch | null = null;

  override enable(): void {
    this.node.on('touchMove', this.follow, this);
  }
  override disable(): void {
    this.node.off('touchMove', this.follow, this);
  }
  private follow(touch: Touch): void {
    const { point, startPoint } = touch;
    this.from = point.y > startPoint.y ? (this.from ?? point.y) : null;
    if (this.from === null || point.y - this.from < this.least) return;
    this.hasRisen = true;
    if (touch !== this.last) this.node.emit('risen');
    this.last = touch;
  }
}
