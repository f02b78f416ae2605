import { Component } from 'engine';

/** Runs through its parent to the right for ever, and when it is told to stop comes to rest in the middle. */
export class Ticker extends Component {
  /** A second. */
  speed = 900;
  private isStopping = false;

  stop(): void {
    this.isStopping = true;
  }
  override update(seconds: number): void {
    const { node } = this;
    const edge = ((node.parent?.width ?? 0) + node.width) / 2;
    const before = node.x;
    node.x += this.speed * seconds;
    if (this.isStopping && before <= 0 && node.x >= 0) {
      node.x = 0;
      this.enabled = false;
    } else if (node.x > edge) node.x = -edge;
  }
}
