import { Figure } from 'art/components/Figure';
import { Component, type Node, tween } from 'engine';
import type { Side } from './offers';

/** The two first nodes below stand side by side and change places. What is called `name` there keeps to the outer side, and `pet` to the inner one. */
export class Pair extends Component {
  /** From the middle to each of them. */
  apart = 160;
  /** Seconds for a change of places; until then there is no other. */
  seconds = 0.5;
  /** They look the other way on the other side, so that what they hold stays outside. */
  mirrors = false;
  /** Where the first one stands. */
  side: Side = 'left';
  private isMoving = false;

  override load(): void {
    this.members.forEach((one, i) => {
      const way = i ? 1 : -1;
      this.face(one, way, 0);
      one.x = way * this.apart;
    });
  }

  get members(): readonly Node[] {
    return this.node.children.slice(0, 2);
  }
  get figures(): readonly Figure[] {
    return this.members.flatMap((one) => one.all(Figure)[0] ?? []);
  }
  /** Who stands on this side. */
  on(side: Side): Node {
    return this.members[side === this.side ? 0 : 1] as Node;
  }

  /** The sides count at once; false while they are still on their way. */
  swap(): boolean {
    if (this.isMoving) return false;
    this.isMoving = true;
    this.side = this.side === 'left' ? 'right' : 'left';
    const way = this.side === 'left' ? -1 : 1;
    const [first, second] = this.members;
    if (first) this.move(first, way).then(() => Object.assign(this, { isMoving: false }));
    if (second) this.move(second, -way as 1 | -1);
    return true;
  }
  /** Whoever goes to the right passes in front. Most of the way is done at once: the thumb wants to see it. */
  private move(one: Node, way: 1 | -1): Promise<void> {
    const [rise, dip] = way > 0 ? [30, -26] : [70, 16];
    one.zIndex = way;
    this.face(one, way, this.seconds / 2);
    tween(one)
      .by(0.12, { y: rise }, 'quadOut')
      .by(0.14, { y: dip - rise }, 'quadIn')
      .by(0.24, { y: -dip }, 'quadOut');
    return tween(one).to(this.seconds, { x: way * this.apart }, 'cubicOut').done;
  }
  private face(one: Node, way: 1 | -1, seconds: number): void {
    const [name, pet] = [one.child('name'), one.child('pet')];
    if (name) tween(name).to(seconds, { x: way * Math.abs(name.x) }, 'quadOut');
    if (pet) tween(pet).to(seconds, { x: -way * Math.abs(pet.x) }, 'quadOut');
    const figure = one.all(Figure)[0]?.node;
    if (this.mirrors && figure) figure.scaleX = -way * Math.abs(figure.scaleX);
  }
}
