import { Figure } from 'art/components';
import { Component, link, type Point, register, Shape, tween } from 'engine';

const POINTS = 130;
/** The large loop, on the figure's own ground. */
const LOOP = { x: 0, y: 250, wide: 205, high: 236 };
const TURN = Math.PI * 2;

/** One noodle between two hands. The longer it gets, the farther it goes round whoever pulls it. */
export class Noodle extends Component {
  holder = link(Figure);
  /** Two lines, one on the other. */
  edge = link(Shape);
  body = link(Shape);
  /** 0 hangs from hand to hand, 1 goes over the head, 2 curls on its way. */
  length = 0;
  private time = 0;

  override update(seconds: number): void {
    this.time += seconds;
  }
  override lateUpdate(): void {
    const [from, to] = [this.holder.placeOf('handL'), this.holder.placeOf('handR')];
    const points = Array.from({ length: POINTS }, (_, i) => this.at(i / (POINTS - 1), from, to));
    this.edge.points = points;
    this.body.points = points;
    this.node.zIndex = this.length > 0.5 ? -1 : 1;
  }
  grow(length: number): void {
    tween<Noodle>(this).to(0.45, { length }, 'backOut');
  }

  private at(k: number, from: Point, to: Point): Point {
    const [round, curl] = [Math.min(1, this.length), Math.max(0, this.length - 1)];
    // Near the hands it is where they are.
    const free = Math.min(1, 5 * k, 5 * (1 - k)) * round;
    const way = (0.62 - 0.74 * k + 0.06) * TURN;
    const wave = 9 * Math.sin(this.time * 5 + k * 16) * Math.sin(Math.PI * k);
    const small = 58 * curl * Math.sin(Math.PI * k);
    const hangs = { x: from.x + (to.x - from.x) * k, y: from.y + (to.y - from.y) * k - 90 * 4 * k * (1 - k) * (1 - round) };
    const loops = {
      x: LOOP.x + (LOOP.wide + wave) * Math.cos(way) + small * Math.cos(k * 5 * TURN),
      y: LOOP.y + (LOOP.high + wave) * Math.sin(way) + small * Math.sin(k * 5 * TURN),
    };
    return { x: hangs.x + (loops.x - hangs.x) * free, y: hangs.y + wave + (loops.y - hangs.y) * free };
  }
}
register({ Noodle });
