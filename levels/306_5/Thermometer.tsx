import { picture } from 'art';
import { TONES } from 'art/palette';
import { box, dot, times } from 'art/svg';
import { Component, distance, type Markup, type Node, type NodeFields, type Point, Sprite } from 'engine';
import { SpotCom } from 'kits/find/entities';
import { Lens } from 'kits/glass/Lens';

/** How hot a thing is, whatever it looks like. */
export class Warm extends Component {
  degrees = 30;
  /** How much of it can be seen under a glass. */
  w = 120;
  h = 120;
}
const isAround = ({ node, w, h }: Warm, { x, y }: Point, shows: Node): boolean => {
  const at = node.placeIn(shows);
  return Math.abs(x - at.x) < w / 2 && Math.abs(y - at.y) < h / 2;
};
/** What has been found leaves it to its neighbour. */
const firstOf = (seen: readonly Warm[]): Node | null => (seen.find(({ node }) => !node.the(SpotCom).isFind) ?? seen[0])?.node ?? null;
/** Empty and full. */
const [COLD, HOT] = [30, 100];

/** On a glass: its handle tells how hot it is where one looks. */
export class Gauge extends Component {
  override load(): void {
    this.node.on('update_graphics', this.read, this);
  }
  /** The first that is near its middle, or around it. */
  get under(): Node | null {
    const { shows } = this.node.the(Lens);
    const middle = this.node.placeIn(shows);
    return firstOf(
      shows.all(Warm).filter((warm) => distance(warm.node.placeIn(shows), middle) < this.node.width / 2 || isAround(warm, middle, shows)),
    );
  }
  /** What a finger on the lens touches: it may look out at the rim only. */
  seenAt(point: Point): Node | null {
    const { shows } = this.node.the(Lens);
    const at = shows.toLocal(point);
    if (distance(at, this.node.placeIn(shows)) > this.node.width / 2) return null;
    return firstOf(shows.all(Warm).filter((warm) => isAround(warm, at, shows)));
  }
  private read(): void {
    const degrees = this.under?.the(Warm).degrees ?? COLD;
    this.node.at('thermometer/progress').the(Sprite).fillRange = (degrees - COLD) / (HOT - COLD);
  }
}

const { white, red, grey, ink } = TONES;
const tube = picture(
  box(-23, -62, 46, 124, grey.dark, 23) +
    box(-18, -58, 36, 114, white.light, 18) +
    box(-7, -48, 14, 84, grey.light, 7) +
    times(5, (i) => box(9, -42 + i * 16, 9, 4, ink.base, 2)) +
    dot(0, 40, 15, red.base),
);
const mercury = picture(box(-7, -48, 14, 86, red.base, 7));

export const Thermometer = (node: NodeFields): Markup => (
  <Sprite {...node} name="thermometer" picture={tube}>
    <Sprite name="progress" picture={mercury} kind="filled" fillFrom="bottom" fillRange={0} />
  </Sprite>
);
