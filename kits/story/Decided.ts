import { Component, game } from 'engine';
import { LevelCtrl_CommonResult } from 'services';
import { FirstMove } from './FirstMove';

/** Seconds from a move on in which no clock runs while nothing can be done. Longer than any ending. */
const PATIENCE = 40;

/** What follows the last right move may take its time: clocks stand while the level answers a move and there is nothing to touch, so none of them loses what is won. */
export class Decided extends Component {
  private since = Number.NEGATIVE_INFINITY;

  override load(): void {
    for (const move of ['dropped', 'found', 'chosen']) this.node.on(move, this.note, this);
    this.node.the(LevelCtrl_CommonResult).isDecided = () => game.time - this.since < PATIENCE && !this.node.the(FirstMove).things().length;
  }
  private readonly note = (): void => {
    this.since = game.time;
  };
}
