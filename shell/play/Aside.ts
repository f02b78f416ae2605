import { type Bubble, Component, links, stopTweens, tween } from 'engine';

/** The controls leave a level's last picture alone, and are back for the next try. */
export class Aside extends Component {
  pieces = links();

  override load(): void {
    this.node.on('finale', (_: Bubble) => this.show(0), this);
  }
  override disable(): void {
    for (const piece of this.pieces) {
      stopTweens(piece, 'aside');
      piece.opacity = 255;
    }
  }
  private show(opacity: number): void {
    for (const piece of this.pieces) tween(piece).tag('aside').to(0.3, { opacity });
  }
}
