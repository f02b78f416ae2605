import { Component, link } from 'engine';

/** Follows somebody, always a moment too late. */
export class Beam extends Component {
  on = link();
  /** Share of the way that it makes in a second. */
  haste = 4;

  override update(seconds: number): void {
    const { node } = this;
    node.x += (this.on.x - node.x) * Math.min(1, this.haste * seconds);
  }
}
