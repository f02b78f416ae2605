import { Figure } from 'art/components';
import { Component, distance, link, type Node, register, Sprite, tween } from 'engine';
import { AudioManager } from 'services';
import { biscuits } from './drawings';

/** So near the biscuits can't be left alone. */
const REACH = 150;
/** So high they hop on their way. */
const HOP = 60;
/** Seconds with full cheeks. */
const CHEWS = 2.2;

/** A plate that somebody dances past: with each round there is less on it. */
export class Snack extends Component {
  /** Where the dancer stands, on the same floor. */
  eater = link();
  private rounds = 0;
  private isNear = false;

  override update(): void {
    const wasNear = this.isNear;
    const dancer = this.eater.at('dancer');
    this.isNear = dancer.active && distance(this.eater, this.node) < REACH;
    if (this.isNear && !wasNear) this.serve(dancer.the(Figure));
  }

  private serve(dancer: Figure): void {
    const { node } = this;
    this.rounds += 1;
    const left = biscuits[this.rounds];
    dancer.notice(left ? 'love' : 'weepy', node, CHEWS);
    if (!left) return;
    node.the(Sprite).picture = left;
    // The last one is all alone.
    for (const [i, bite] of node.children.slice(0, this.rounds < 3 ? 2 : 1).entries()) fly(bite, dancer, 0.15 * i);
  }
}
/** Into a mouth that is dancing on. */
const fly = (bite: Node, dancer: Figure, later: number): void => {
  const hop = (k: number): void => {
    const mouth = bite.parent?.toLocal(dancer.node.toWorld(dancer.placeOf('face'))) ?? bite;
    bite.position = { x: mouth.x * k, y: mouth.y * k + HOP * 4 * k * (1 - k) };
  };
  const chew = (): void => {
    dancer.notice('stuffed', null, CHEWS);
    void AudioManager.playEffect('300_ef_eatL');
  };
  Object.assign(bite, { active: true, x: 0, y: 0 });
  tween(bite).delay(later).run(0.45, hop).set({ active: false }).call(chew);
};
register({ Snack });
