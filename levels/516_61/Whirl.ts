import { Component, type Point } from 'engine';

/** So small it comes out of the depth, and so much larger it is when it has flown by. */
const [BORN, GROWS] = [0.04, 70];

/** Its children come out of the depth one after the other, turn on their way, and fly past the viewer. Where each stands is its place at full size. */
export class Whirl extends Component {
  /** Until one has gone by. */
  seconds = 4;
  /** Degrees on this way. */
  turns = 60;
  private age = 0;
  private places: readonly Point[] = [];

  override load(): void {
    this.places = this.node.children.map(({ x, y }) => ({ x, y }));
    this.update(0);
  }
  override update(seconds: number): void {
    this.age += seconds / this.seconds;
    const all = this.node.children;
    for (const [i, one] of all.entries()) {
      const way = (this.age + i / all.length) % 1;
      const scale = BORN * GROWS ** way;
      const turn = (way * this.turns * Math.PI) / 180;
      const { x, y } = this.places[i] ?? one;
      one.scale = scale;
      one.x = scale * (x * Math.cos(turn) - y * Math.sin(turn));
      one.y = scale * (x * Math.sin(turn) + y * Math.cos(turn));
      one.angle = way * this.turns;
      one.opacity = 255 * Math.min(1, way * 6);
    }
  }
}
