import type { Shape } from 'engine';
import { type Box, ink } from '../patches';
import { form } from './forms';
import type { DrawingView, Painter } from './View';

export class ShapeView implements DrawingView {
  constructor(
    private readonly drawing: Shape,
    private readonly box: Box,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { outline, node } = this.drawing;
    this.box.paint(outline.length < 3 ? [] : [form(outline, ink(node.color), 1 / this.painter.sharpness(node))]);
  }
  sharpen(): void {
    this.update();
  }
  destroy(): void {}
}
