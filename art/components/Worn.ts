import type { BoneName } from 'art/figure/types';
import { Component } from 'engine';
import { Figure } from './Figure';

/** Its node, a child of a figure, goes along with a part of the body: a hat, a bag, a key ring on an ear. Where the node stands is its distance from there. */
export class Worn extends Component {
  on: BoneName = 'fringe';
  private away = { x: 0, y: 0, angle: 0 };

  override preload(): void {
    const { x, y, angle } = this.node;
    this.away = { x, y, angle };
  }
  override enable(): void {
    this.lateUpdate();
  }
  override lateUpdate(): void {
    const figure = this.node.parent?.get(Figure);
    if (!figure) return;
    const { x, y, angle } = figure.placeOf(this.on);
    const turn = (angle * Math.PI) / 180;
    const { away } = this;
    this.node.position = {
      x: x + away.x * Math.cos(turn) - away.y * Math.sin(turn),
      y: y + away.x * Math.sin(turn) + away.y * Math.cos(turn),
    };
    this.node.angle = away.angle + angle;
  }
}
