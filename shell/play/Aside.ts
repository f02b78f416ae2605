import { type Bubble, Component, link, links, stopTweens, tween } from 'engine';

/** The controls leave a level's last picture alone, and are back for the next try. Nobody finds them meanwhile who taps the picture. */
export class Aside extends Component {
  pieces = links();
  /** Keeps touches away. */
  cover = link();

  override load(): void {
    this.node.on('finale', (_: Bubble) => this.leave(), this);
  }
  override disable(): void {
    this.cover.active = false;
    for (const piece of this.pieces) {
      stopTweens(piece, 'aside');
      piece.opacity = 255;
    }
  }
  private leave(): void {
    this.cover.active = true;
    for (const piece of this.pieces) tween(piece).tag('aside').to(0.3, { opacity: 0 });
  }
}
