import type { Drawing, Node } from 'engine';
import type { MaskView } from '../MaskView';
import type { DrawingView } from '../views/View';
import { Painted } from './Painted';

/** What stands for a node on the screen. It reads its place straight from the node. */
export class Box extends Painted {
  drawing: Drawing | null = null;
  view: DrawingView | null = null;
  cutting: MaskView | null = null;
  /** Looks around since its node was hidden. */
  unseen = 0;
  private hasMoved = true;

  constructor(readonly node: Node) {
    super();
  }

  /** The node has another place, size or opacity. */
  move(): void {
    const { active, opacity } = this.node;
    this.visible = active && opacity > 0;
    this.alpha = opacity / 255;
    this.hasMoved = true;
    this._onUpdate();
  }

  override updateLocalTransform(): void {
    if (!this.hasMoved) return;
    this.hasMoved = false;
    const { x, y, angle, skewX, scaleX, scaleY } = this.node;
    const turn = (angle * Math.PI) / 180;
    const cos = angle ? Math.cos(turn) : 1;
    const sin = angle ? Math.sin(turn) : 0;
    const lean = skewX ? Math.tan((skewX * Math.PI) / 180) : 0;
    this.localTransform.set(cos * scaleX, -sin * scaleX, (sin - lean * cos) * scaleY, (cos + lean * sin) * scaleY, x, -y);
  }
}
