import { game } from '../Game';
import type { Node } from '../Node';
import { Drawing, redrawn } from './Drawing';
import { type Photo, pictures } from './pictures';

/** Shows what another node looked like on the screen, where that was. It is forgotten as soon as it is hidden. */
export class Snapshot extends Drawing {
  declare photo: Photo | null;

  /** Takes a new one of this node and all below it, and shows it. */
  take(of: Node): void {
    const { node } = this;
    node.active = true;
    this.forget();
    this.photo = pictures.photograph(of);
    const { a: unit } = node.parent?.worldMatrix() ?? { a: 1 };
    const { width, height } = game.screen;
    const position = node.parent?.toLocal({ x: 0, y: 0 }) ?? node.position;
    Object.assign(node, { position, anchorX: 0, anchorY: 0, width: width / unit, height: height / unit });
  }
  override disable(): void {
    this.forget();
  }
  private forget(): void {
    this.photo?.discard();
    this.photo = null;
  }
}
redrawn(Snapshot, { photo: null });
