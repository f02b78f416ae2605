import { type Bubble, Component, links, tween } from 'engine';

/** The controls leave a level's last picture alone, and are back for the next try. */
export class Aside extends Component {
  pieces = links();

  override load(): void {
    this.node.on('finale', (_: Bubble) => this.show(0), this);
  }
  override enable(): void {
    for (const piece of this.pieces) piece.opacity = 255;
  }
  private show(opacity: number): void {
    for (const piece of this.pieces) tween(piece).to(0.3, { opacity });
  }
}
