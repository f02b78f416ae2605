import { picture } from 'art';
import { TONES } from 'art/palette';
import { box, dot, times } from 'art/svg';
import { Component, distance, type Markup, type Node, type NodeFields, Sprite } from 'engine';
import { Lens } from 'kits/glass/Lens';

/** How hot a thing is, whatever it looks like. */
export class Warm extends Component {
  degrees = 30;
  /** How much of it can be seen under a glass. */
  w = 120;
  h = 120;
}
/** Empty and full. */
const [COLD, HOT] = [30, 100];

/** On a glass: its handle tells how hot it is where one looks. */
export class Gauge extends Component {
  override load(): void {
    this.node.on('update_graphics', this.read, this);
  }
  /** The first that is near its middle, or around it. */
  get under(): Node | null {
    const lens = this.node.the(Lens);
    const { x, y } = this.node.placeIn(lens.shows);
    const isNear = ({ node, w, h }: Warm): boolean => {
      const at = node.placeIn(lens.shows);
      return distance(at, { x, y }) < this.node.width / 2 || (Math.abs(x - at.x) < w / 2 && Math.abs(y - at.y) < h / 2);
    };
    return lens.shows.all(Warm).find(isNear)?.node ?? null;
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
