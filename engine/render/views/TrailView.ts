/*
 * Draws a trail as a ribbon that gets thinner and fainter as `left` falls at its points.
 */
import type { Trail } from 'engine';
import { type Box, ink } from '../patches';
import { ribbon } from './ribbon';
import type { DrawingView } from './View';

/** This share of the streak is firm. */
const FIRM = 0.6;

export class TrailView implements DrawingView {
  constructor(
    private readonly drawing: Trail,
    private readonly box: Box,
  ) {}

  update(): void {
    const { points, node, thickness } = this.drawing;
    // With thickness 10 and `left` 0.5, it is firm up to 1.5 units from the middle, ends at 2.5
    // and has alpha 0.5.
    const bends = points.map(({ x, y, left }) => ({ x, y, firm: (FIRM * thickness * left) / 2, end: (thickness * left) / 2, alpha: left }));
    this.box.paint(bends.length > 1 ? [ribbon(bends, ink(node.color))] : []);
  }
  sharpen(): void {}
  destroy(): void {}
}
