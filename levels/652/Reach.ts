import { Component, type Touch } from 'engine';

/** Remembers whether a finger has ever gone up a good way on its node, without coming back below the point where it began. */
export class Reach extends Component {
  /** Canvas units. */
  least = 75;
  hasRisen = false;
  /** Where the way up has begun. */
  private from: number | null = null;

  override enable(): void {
    this.node.on('touchMove', this.follow, this);
  }
  override disable(): void {
    this.node.off('touchMove', this.follow, this);
  }
  private follow({ point, startPoint }: Touch): void {
    this.from = point.y > startPoint.y ? (this.from ?? point.y) : null;
    if (this.from !== null && point.y - this.from >= this.least) this.hasRisen = true;
  }
}
