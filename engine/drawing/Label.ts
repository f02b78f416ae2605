import { Drawing, redrawn } from './Drawing';
import { type SetText, setText } from './text';

/** What happens with a text that does not fit: the node grows with it, the text is broken into lines, two of them where a speaker pauses, or it gets smaller. */
export type Fit = 'grow' | 'wrap' | 'phrase' | 'shrink';

/** Text on a node, in the node's colour. */
export class Label extends Drawing {
  declare text: string;
  /** Height of the letters. */
  declare size: number;
  /** Distance of the lines, as a multiple of the size. */
  declare leading: number;
  declare align: 'left' | 'center' | 'right';
  declare fit: Fit;
  /** Colour of a rim around the letters, -1 for none. */
  declare outline: number;
  /** Width of the rim; 0 takes a tenth of the size. */
  declare outlineWidth: number;

  override changed(): void {
    this.measure();
  }
  override preload(): void {
    // Its room may have changed since it was built.
    this.measure();
  }

  /** The letters that are to be seen. */
  get letters(): string {
    return this.text;
  }
  /** The text as it is drawn: its lines and the size of its letters. */
  get set(): SetText {
    const { size, leading, fit, node } = this;
    return setText(this.letters, { size, leading, fit, width: node.width, height: node.height });
  }
  /** The colour of each letter, line breaks left out, where they are not all in the node's. */
  get colors(): readonly number[] | null {
    return null;
  }

  private measure(): void {
    if (this.fit === 'shrink') return;
    const { width, height } = this.set;
    if (this.fit === 'grow') this.node.width = width;
    this.node.height = height;
  }
}

redrawn(Label, { text: '', size: 32, leading: 1.3, align: 'center', fit: 'grow', outline: -1, outlineWidth: 0 });
