import { Component } from 'engine';

/** Said of whatever fills the foot of a level: the hint button stands above it. */
export class Floor extends Component {
  /** Its upper edge, in the units of the stage. */
  top = 0;

  override start(): void {
    this.node.bubble('floor', this.top);
  }
}
