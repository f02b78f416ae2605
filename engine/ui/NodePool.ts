import { Component } from '../Component';
import { Node } from '../Node';

/** Keeps nodes that come and go often: `this.node.attach(NodePool, { make: () => clone(this.coin) })`. They end with it. */
export class NodePool extends Component {
  make: () => Node = () => new Node();
  private readonly spare = new Set<Node>();

  /** One that was put back, as it was then, or a new one. */
  take(): Node {
    const [node] = this.spare;
    if (!node) return this.make();
    this.spare.delete(node);
    return node.isAlive ? node : this.take();
  }
  /** Takes a node out of the tree and keeps it for the next time. */
  put(node: Node): void {
    node.detach();
    this.spare.add(node);
  }
  clear(): void {
    for (const node of this.spare) node.destroy();
    this.spare.clear();
  }
  override unload(): void {
    this.clear();
  }
}
