import type { Point } from '../geometry';
import { Drawing, redrawn } from './Drawing';
import { ellipse, type Outline, rectangle } from './outlines';

/** A plain area in the node's colour, as large as the node, or a line. It costs next to nothing. */
export class Shape extends Drawing {
  declare kind: 'rectangle' | 'ellipse' | 'polygon' | 'line';
  /** Of the corners of a rectangle. */
  declare radius: number;
  /** Of a polygon or a line: from the node's anchor, in a new list for a new form. */
  declare points: readonly Point[];
  /** Of a line. */
  declare thickness: number;

  get outline(): Outline {
    const { x, y, width, height } = this.node.rect;
    if (this.kind === 'polygon' || this.kind === 'line') return this.points;
    if (this.kind === 'rectangle') return rectangle(x, y, width, height, this.radius);
    return ellipse(x + width / 2, y + height / 2, width / 2, height / 2);
  }
}
redrawn(Shape, { kind: 'rectangle', radius: 0, points: [], thickness: 8 });
