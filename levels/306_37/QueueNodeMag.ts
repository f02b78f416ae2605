import { build, Component, distance, link, type Markup, type Node, type Point, register, tween } from 'engine';

/** People on a line, the first one at its start; who is left moves up. */
export class QueueNodeMag extends Component {
  /** What they are made from, in turn. */
  prefab: readonly Markup[] = [];
  count = 0;
  startPoint = link();
  endPoint = link();
  /** Units a second. */
  speed = 200;
  nodes: Node[] = [];

  override load(): void {
    this.nodes = Array.from({ length: this.count }, (_, i) => build(this.prefab[i % this.prefab.length]));
    for (const [i, node] of this.nodes.entries()) Object.assign(this.node.add(node), this.slot(i));
  }
  /** The end itself is no place to stand. */
  slot(place: number): Point {
    const [start, end] = [this.startPoint.placeIn(this.node), this.endPoint.placeIn(this.node)];
    const share = place / this.count;
    return { x: start.x + (end.x - start.x) * share, y: start.y + (end.y - start.y) * share };
  }

  /** The head leaves it. */
  shift(): Node | null {
    return this.nodes.shift() ?? null;
  }
  removeNode(node: Node): void {
    this.nodes = this.nodes.filter((one) => one !== node);
  }
  /** Settles when the last one has arrived. */
  async sortNodes(): Promise<void> {
    const moves = this.nodes.map((node, i) => {
      const slot = this.slot(i);
      return tween(node).to(distance(node, slot) / this.speed, slot).done;
    });
    await Promise.all(moves);
  }
}
register({ '306_37_QueueNodeMag': QueueNodeMag });
