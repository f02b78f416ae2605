import { type Box, Component, link, Mask, type Node, register, type Touch } from 'engine';

/** Its rectangle around its place, as large as it is without its scale. */
const boxOf = ({ x, y, width, height }: Node): Box => ({ x: x - width / 2, y: y - height / 2, width, height });

/** How far to go back so that what lies from `low` covers the window, if it is long enough. */
const backTo = (window: number, room: number, low: number, length: number): number => {
  if (low > window) return window - low;
  return Math.max(0, window + room - low - length);
};

/** Lets the player pull a picture that is larger than its window, and never past its edge. */
export class MoveLimitNode extends Component {
  /** Its scale is that of the picture on the canvas. */
  sizeNode = link();
  /** The window. */
  maskNode = link();
  /** What is pulled. */
  limitNode = link();
  private window: Box = { x: 0, y: 0, width: 0, height: 0 };
  private isFixX = false;
  private isFixY = false;

  override load(): void {
    const mask = this.maskNode.get(Mask);
    if (mask) mask.enabled = true;
  }
  override start(): void {
    const { maskNode, limitNode } = this;
    this.window = boxOf(maskNode);
    this.isFixX = limitNode.width > maskNode.width;
    this.isFixY = limitNode.height > maskNode.height;
    limitNode.on('touchMove', this.pull, this);
  }

  private pull({ delta }: Touch): void {
    const { limitNode, sizeNode, window } = this;
    if (this.isFixX) {
      limitNode.x += delta.x / sizeNode.scaleX;
      const { x, width } = boxOf(limitNode);
      limitNode.x += backTo(window.x, window.width, x, width);
    }
    if (this.isFixY) {
      limitNode.y += delta.y / sizeNode.scaleY;
      const { y, height } = boxOf(limitNode);
      limitNode.y += backTo(window.y, window.height, y, height);
    }
  }
}
register({ MoveLimitNode });
