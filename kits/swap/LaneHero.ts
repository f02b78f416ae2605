import { Component, stopTweens, tween } from 'engine';
import type { Side } from './offers';

type Lane = Side | 'middle';
const TURN = 'turn';

/** How somebody goes to another lane, or to the edge of the road. */
export type Turn = Side | 'bump';

/** A hero on a road with a lane on each side. The node hears "turn", with its `Turn`. */
export class LaneHero extends Component {
  /** From the middle to a side lane. */
  apart = 180;
  lane: Lane = 'middle';
  private isMoving = false;

  /** A finger asks for it: only once the last way is done. */
  ask(side: Side): boolean {
    if (this.isMoving) return false;
    this.roleMove(side);
    this.isMoving = true;
    return true;
  }
  /** Goes there; who stands there already bumps into the edge. */
  roleMove(lane: Lane): void {
    const x = this.apart * WAY[lane];
    // Halfway to the other lane, too. Whoever is brought back by the story can be asked at once.
    stopTweens(this.node, TURN);
    this.isMoving = false;
    const way = tween(this.node).tag(TURN);
    const before = this.lane;
    const isThere = lane !== 'middle' && lane === before;
    // Whoever hears of it asks for the new lane.
    this.lane = lane;
    if (isThere) this.node.emit('turn', 'bump');
    else if (lane !== before) this.node.emit('turn', WAY[lane] < WAY[before] ? 'left' : 'right');
    if (isThere) way.to(0.25, { x: x + 50 * WAY[lane] }).to(0.25, { x }, 'backOut');
    else way.to(0.5, { x }, 'backOut');
    way.call(() => Object.assign(this, { isMoving: false }));
  }
}
const WAY: Readonly<Record<Lane, number>> = { left: -1, middle: 0, right: 1 };
