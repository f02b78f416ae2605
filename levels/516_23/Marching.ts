import { Component } from 'engine';

/** To and fro, for ever; it turns round at each end. */
export class Marching extends Component {
  from = 0;
  to = 0;
  /** For one way. */
  seconds = 1;
  private age = 0;
  private size = 1;

  override load(): void {
    this.size = Math.abs(this.node.scaleX);
  }
  override update(seconds: number): void {
    this.age += seconds / this.seconds;
    const isBack = this.age % 2 >= 1;
    const share = isBack ? 2 - (this.age % 2) : this.age % 2;
    this.node.x = this.from + (this.to - this.from) * share;
    this.node.scaleX = isBack ? -this.size : this.size;
  }
}
