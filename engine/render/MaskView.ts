import type { Mask } from 'engine';
import { rectangle } from 'engine/drawing/outlines';
import { type Box, Cut, Painted } from './patches';
import { form } from './views/forms';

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

  constructor(
    private readonly mask: Mask,
    private readonly box: Box,
  ) {
    const { forms, rest } = this;
    box.addChildAt(forms, 0);
    box.addChildAt(rest, 1);
    this.cut = mask.inverted ? new Cut(rest, forms) : new Cut(forms, null);
    if (mask.inverted) rest.paint([form(EVERYTHING, 0, 0)]);
    box.addEffect(this.cut);
  }

  suits(mask: Mask | null): boolean {
    return mask === this.mask && mask.inverted === (this.cut.holes !== null);
  }
  update(): void {
    const { by, forms, node } = this.mask;
    const { x, y, width, height } = node.rect;
    const outlines = by === 'rectangle' ? [rectangle(x, y, width, height)] : forms;
    this.forms.paint(outlines.map((outline) => form(outline, 0, 0)));
  }
  destroy(): void {
    this.box.removeEffect(this.cut);
    this.forms.destroy();
    this.rest.destroy();
  }
}
