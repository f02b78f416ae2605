/*
 * Covers a node with a picture that is stretched, sliced, tiled or partly filled. An update asks
 * the holder for the picture, then lays out a surface for the drawing the holder shows and maps it
 * onto that drawing's swatch. The holder has the node redrawn when a drawing arrives later.
 */
import type { Sprite } from 'engine';
import { MIXES } from '../light';
import type { Painter } from '../Painter';
import { type Box, ink, onto, type Surface } from '../patches';
import type { Drawn } from '../textures/Sheets';
import { PictureHolder } from './PictureHolder';
import { filled, part, slice, sliced, tiled } from './surfaces';
import type { DrawingView } from './View';

/** A picture in all the ways in which it can cover a node. */
export class SpriteView implements DrawingView {
  private readonly holder: PictureHolder;

  constructor(
    private readonly drawing: Sprite,
    private readonly box: Box,
    painter: Painter,
  ) {
    this.holder = new PictureHolder(painter, drawing.node);
  }

  update(): void {
    this.holder.show(this.drawing.picture);
    const { shown } = this.holder;
    const tint = ink(this.drawing.node.color);
    this.box.blendMode = MIXES[this.drawing.mixes];
    // `shown` can still be the picture before, so the surface is measured by it and not by
    // `drawing.picture`.
    this.box.paint(shown?.swatch ? [{ ...onto(shown.swatch, this.surface(shown)), tint }] : []);
  }
  sharpen(): void {
    this.holder.sharpen();
  }
  destroy(): void {
    this.holder.destroy();
  }

  private surface({ picture, scale }: Drawn): Surface {
    const { kind, borders, fillFrom, fillStart, fillRange, node } = this.drawing;
    const { width: w, height: h } = node;
    const frame = { x: -node.anchorX * w, y: (node.anchorY - 1) * h, w, h };
    if (kind === 'sliced') return sliced(frame, picture.frame, borders);
    if (kind === 'tiled') return tiled(frame, picture.frame, 0.5 / scale);
    if (kind === 'simple') return part(frame);
    // Whatever is not sliced, tiled or simple is filled in part: around as a slice, or else from
    // the side that `fillFrom` names.
    return fillFrom === 'around' ? slice(frame, fillStart, fillRange) : filled(frame, fillFrom, fillStart, fillRange);
  }
}
