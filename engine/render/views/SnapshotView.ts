/*
 * Covers the node with a photo, tinted in the node's color, or paints nothing while `photo` is no
 * Shot.
 */
import type { Snapshot } from 'engine';
import { type Box, ink } from '../patches';
import { Shot } from '../Shot';
import { part } from './surfaces';
import type { DrawingView } from './View';

export class SnapshotView implements DrawingView {
  constructor(
    private readonly drawing: Snapshot,
    private readonly box: Box,
  ) {}

  update(): void {
    const { node, photo } = this.drawing;
    const { width: w, height: h, anchorX, anchorY } = node;
    // Anchors count from the bottom, the frame from its top: with height 100 and `anchorY` 0.25 it
    // begins at -75.
    const frame = { x: -anchorX * w, y: (anchorY - 1) * h, w, h };
    this.box.paint(photo instanceof Shot ? [{ texture: photo.texture, ...part(frame), tint: ink(node.color) }] : []);
  }
  sharpen(): void {}
  destroy(): void {}
}
