import { around, Component, register, type Touch, tween } from 'engine';

/** Room that a lantern takes around its middle. */
const [WIDE, HIGH] = [54, 62];
const SMALLEST = 0.9;

/** Looks at a part of a tree as closely as its node has room for. A finger can pull the tree aside; it swings back. */
export class Sight extends Component {
  /** Where the tree belongs. */
  private centerPos = { x: 0, y: 0 };
  private isMoveGraph = false;
  private isAutoMove = false;

  override enable(): void {
    this.node.on('touchMove', this.pull, this);
    this.node.on('touchEnd', this.letGo, this);
    this.node.on('touchCancel', this.letGo, this);
  }
  override update(seconds: number): void {
    const { tree } = this;
    if (!tree || (this.isMoveGraph && !this.isAutoMove)) return;
    tree.x += (this.centerPos.x - tree.x) * 5 * seconds;
    tree.y += (this.centerPos.y - tree.y) * 5 * seconds;
  }
  private get tree() {
    return this.node.children.find(({ active }) => active);
  }

  /** Settles when all of these points are seen. */
  async show(points: readonly { readonly x: number; readonly y: number }[]): Promise<void> {
    const { tree, node } = this;
    if (!tree) return;
    const { x, y, width, height } = around(points.flatMap((p) => [-1, 1].map((side) => ({ x: p.x + side * WIDE, y: p.y + side * HIGH }))));
    const scale = Math.max(SMALLEST, Math.min(node.width / width, node.height / height));
    this.centerPos = { x: -(x + width / 2) * scale, y: -(y + height / 2) * scale };
    this.isAutoMove = true;
    await tween(tree).to(0.5, { scale }, 'quadInOut').done;
    this.isAutoMove = false;
  }

  private pull({ delta }: Touch): void {
    const { tree } = this;
    if (this.isAutoMove || !tree) return;
    this.isMoveGraph = true;
    tree.x += (delta.x * 2) / 3;
    tree.y += (delta.y * 2) / 3;
  }
  private letGo(): void {
    this.isMoveGraph = false;
  }
}
register({ Sight });
