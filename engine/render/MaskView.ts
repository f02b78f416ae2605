import type { Mask } from 'engine';
import { rectangle } from 'engine/drawing/outlines';
import { type Box, Cut, Painted } from './patches';
import { Stencil } from './Stencil';

/** Larger than any canvas, also in a node that is scaled down. */
const FAR = 20_000;
const EVERYTHING = rectangle(-FAR, -FAR, 2 * FAR, 2 * FAR);

/** Cuts a box as a mask says. */
export class MaskView {
  /** They are the first children of the box. */
  static readonly parts = 2;
  private readonly forms = new Painted();
  private readonly rest = new Painted();
  private readonly cut: Cut;
  private readonly stencil = new Stencil();

  constructor(
    private readonly mask: Mask,
    private readonly box: Box,
  ) {
    const { forms, rest } = this;
    box.addChildAt(forms, 0);
    box.addChildAt(rest, 1);
    this.cut = mask.inverted ? new Cut(rest, forms) : new Cut(forms, null);
    if (mask.inverted) rest.paint([new Stencil().layer([EVERYTHING])]);
    box.addEffect(this.cut);
  }

  suits(mask: Mask | null): boolean {
    return mask === this.mask && mask.inverted === (this.cut.holes !== null);
  }
  update(): void {
    const { by, forms, node } = this.mask;
    const { x, y, width, height } = node.rect;
    this.forms.paint([this.stencil.layer(by === 'rectangle' ? [rectangle(x, y, width, height)] : forms)]);
  }
  destroy(): void {
    this.box.removeEffect(this.cut);
    this.forms.destroy();
    this.rest.destroy();
  }
}
