import type { Svg } from 'art/svg';
import { Label, redrawn, Sprite } from 'engine';
import { type Caption, piece } from './caption';
import { made } from './made';

/** A piece of the interface: its picture on this node, and its words on nodes below, written by the engine. */
export class Drawn extends Sprite {
  /** A drawing, with `print` for its words. */
  declare art: Svg;
  /** The name of the nodes that hold the words. */
  declare words: string;
  private labels: Label[] = [];

  override preload(): void {
    this.show();
  }
  override changed(field: string): void {
    if (field !== 'art') super.changed(field);
    else if (this.life.preloaded) this.show();
  }

  private show(): void {
    const { picture, captions } = piece(this.art);
    this.picture = picture;
    captions.forEach((caption, i) => {
      // Words lie below everything that markup puts on this piece.
      this.labels[i] ??= made(Label, this.node, this.words, i);
      write(this.labels[i], caption);
    });
    for (const left of this.labels.slice(captions.length)) left.text = '';
  }
}
redrawn(Drawn, { art: '', words: 'words' });

const write = (label: Label | undefined, { x, y, angle, color, ...letters }: Caption): void => {
  if (label) Object.assign(Object.assign(label, letters).node, { x, y, angle, color });
};
