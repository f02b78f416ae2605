import { type Bubble, Component, links, type Node, stopTweens, tween } from 'engine';

/** As dark as what a popup lies over. */
const DARK = 76;

/** A popup of the level's own lies below the head of the screen, which gets dark with all else. */
export class Shade extends Component {
  pieces = links();

  override load(): void {
    this.node.on('covers', ({ data }: Bubble<Node>) => this.fall(data), this);
  }
  override disable(): void {
    for (const piece of this.pieces) stopTweens(piece, 'shade');
  }

  private fall(popup: Node): void {
    this.dim(DARK);
    popup.onNext('closed', () => this.dim(255), this);
  }
  private dim(opacity: number): void {
    for (const piece of this.pieces) {
      stopTweens(piece, 'shade');
      tween(piece).tag('shade').to(0.2, { opacity });
    }
  }
}
