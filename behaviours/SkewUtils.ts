import { Component, register } from 'engine';

/** Slants its node: `skewX` are the degrees by which it leans to the right. */
export class SkewUtils extends Component {
  get skewX(): number {
    return this.node.skewX;
  }
  set skewX(degrees: number) {
    this.node.skewX = degrees;
  }
}
register({ SkewUtils });
