import type { Shape } from 'engine';
import type { Painter } from '../Painter';
import { type Box, ink } from '../patches';
import { form } from './forms';
import { line } from './line';
import type { DrawingView } from './View';

export class ShapeView implements DrawingView {
  constructor(
    private readonly drawing: Shape,
    private readonly box: Box,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { kind, outline, thickness, node } = this.drawing;
    const tint = ink(node.color);
    const soft = 1 / this.painter.sharpness(node);
    const layer = kind === 'line' ? line(outline, thickness, tint, soft) : outline.length > 2 && form(outline, tint, soft);
    this.box.paint(layer ? [layer] : []);
  }
  sharpen(): void {
    this.update();
  }
  destroy(): void {}
}
