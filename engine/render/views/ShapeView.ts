/*
 * Draws a shape as one layer, either a line along its outline or a filled form. The edge fades
 * over one pixel, whose size in units follows from the sharpness, so a change of sharpness asks
 * for a redraw.
 */
import type { Shape } from 'engine';
import type { Painter } from '../Painter';
import { type Box, ink } from '../patches';
import { form } from './forms';
import { line } from './line';
import type { DrawingView } from './View';

export class ShapeView implements DrawingView {
  private sharpness = 0;

  constructor(
    private readonly drawing: Shape,
    private readonly box: Box,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { kind, outline, thickness, node } = this.drawing;
    const tint = ink(node.color);
    this.sharpness ||= this.painter.sharpness(node);
    // At 2 pixels for a unit the fade is 0.5 units wide.
    const soft = 1 / this.sharpness;
    // A form needs three corners; a line without two different points gives null. Both then paint
    // nothing.
    const layer = kind === 'line' ? line(outline, thickness, tint, soft) : outline.length > 2 && form(outline, tint, soft);
    this.box.paint(layer ? [layer] : []);
  }
  sharpen(): void {
    const wanted = this.painter.sharpness(this.drawing.node);
    if (wanted === this.sharpness) return;
    this.sharpness = wanted;
    this.drawing.node.redraw();
  }
  destroy(): void {}
}
