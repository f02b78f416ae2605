import { Figure } from 'art/components';
import { Component } from 'engine';

/** Walks up and down while he sees nothing. Whoever stops him sees him come to rest, without a jerk. */
export class Patrol extends Component {
  /** To each side, and seconds there and back. */
  reach = 150;
  seconds = 9;
  isWalking = true;
  private pace = 1;
  private phase = 0;
  private home = 0;

  override enable(): void {
    this.home = this.node.x;
  }
  override update(seconds: number): void {
    const goesOn = this.isWalking && this.node.the(Figure).view === 'back';
    this.pace += (Number(goesOn) - this.pace) * Math.min(1, 7 * seconds);
    this.phase += (this.pace * seconds * 2 * Math.PI) / this.seconds;
    this.node.x = this.home + this.reach * Math.sin(this.phase);
  }
}
