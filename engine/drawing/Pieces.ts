import { Drawing, redrawn } from './Drawing';
import type { Picture } from './Picture';

/** A place on a node: from its anchor, in degrees counter-clockwise. Pieces that move together share one. */
export interface PiecePlace {
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
}
export interface Piece {
  readonly picture: Picture;
  readonly place: PiecePlace;
}

/** Many pictures on one node, from back to front, such as the parts of a puppet: far cheaper than a node for each. */
export class Pieces extends Drawing {
  /** A new list whenever other pictures are to be seen. */
  declare pieces: readonly Piece[];
  /** Pictures that will be wanted any moment: they are drawn ahead. */
  declare soon: readonly Picture[];

  /** To be called when places have changed. */
  moved(): void {
    this.node.redraw();
  }
}
redrawn(Pieces, { pieces: [], soon: [] });
