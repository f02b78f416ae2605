import { Component } from '../Component';
import { holds, type Point } from '../geometry';

/** Cuts off whatever sticks out of the node's rectangle: its own picture, all that lies below, and touches with it. */
export class Mask extends Component {
  private readonly isInside = (point: Point): boolean => holds(this.node.rect, point);

  override enable(): void {
    this.node.clips = this.isInside;
    this.node.redraw();
  }
  override disable(): void {
    this.node.clips = null;
    this.node.redraw();
  }
}
