import { Skeleton } from 'art/components';
import { ClipPlayer, Component, link, type Node, type Point, register } from 'engine';

/** The far end of the circle is so far away that people there look a little smaller. */
const DEPTH = 2200;

/** One of those who dance round the carpet, clockwise. This node goes round in a circle on a floor that is seen from the side, and there the dancer stands. */
export class lv516_17_role extends Component {
  /** Holds the dancer. */
  stand = link();
  circleCenter: Point = { x: 0, y: 0 };
  circleRadius = 260;
  /** Where on the circle. */
  radian = 0;
  /** Radians a second. */
  rotate = 0.25;
  /** Whoever speaks is seen before all others. */
  ischanzIndex = false;
  id = 0;

  override update(seconds: number): void {
    this.radian -= seconds * this.rotate;
    const { circleCenter: middle, circleRadius: r, radian } = this;
    const [x, y] = [Math.floor(r * Math.cos(radian) + middle.x), Math.floor(r * Math.sin(radian) + middle.y)];
    this.node.position = { x, y };
    const { stand } = this;
    const place = this.node.placeIn(stand.parent ?? stand);
    // Who is nearer hides who is farther.
    Object.assign(stand, { position: place, scale: 1 - y / DEPTH, zIndex: this.ischanzIndex ? 1000 : -place.y });
  }

  get dancer(): Node {
    return this.stand.at('dancer');
  }
  /** All dance the faster the more there are. */
  dance(speed: number): void {
    const skeleton = this.dancer.get(Skeleton);
    if (skeleton) skeleton.timeScale = speed;
    else void this.dancer.the(ClipPlayer).play('mao', { speed });
  }
}
register({ lv516_17_role });
