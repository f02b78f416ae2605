import type { BoneName } from 'art/figure/types';
import { Component, Field, onTopOf } from 'engine';
import { Figure } from './Figure';

/**
 * Its node, a child of a figure or of a group in it, goes along with a part of the body: a hat, a bag, a key ring on an ear.
 * Where the node stands is its distance from there, for clips and tweens too.
 */
export class Worn extends Component {
  on: BoneName = 'fringe';
  private figure: Figure | null = null;
  private axes: readonly { own: Field; add: ReturnType<typeof onTopOf> }[] = [];

  override preload(): void {
    this.figure = this.node.lineage.map((one) => one.get(Figure)).find((one) => one) ?? null;
    // A copy comes with those of the original.
    this.axes = ['x', 'y', 'angle'].map((key) => ({ own: new Field(this.node, key), add: onTopOf(this.node, key) }));
  }
  override enable(): void {
    this.lateUpdate();
  }
  override lateUpdate(): void {
    const { figure } = this;
    const [across, up, turn] = this.axes;
    if (!figure || !across || !up || !turn) return;
    const { x, y, angle } = figure.placeOf(this.on);
    const [right, high, bend] = [across.own.own, up.own.own, (angle * Math.PI) / 180];
    across.add(() => x + right * Math.cos(bend) - high * Math.sin(bend) - right);
    up.add(() => y + right * Math.sin(bend) + high * Math.cos(bend) - high);
    turn.add(() => angle);
  }
}
