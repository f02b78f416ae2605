import type { Svg } from 'art/svg';
import { redrawn } from 'engine';
import { Drawn } from './Drawn';
import { type Kind, planOf } from './live';
import { made } from './made';

/** How far a face sinks into its edge under the finger. */
const DEPTH = 6;
const SHADED = 0xe9e2ee;

/** A button's thick edge; its face lies on a node of its own, so that it can sink. */
export class Pressable extends Drawn {
  /** It takes no taps, and shows it. */
  declare disabled: boolean;
  private face: Drawn | null = null;

  override load(): void {
    this.node.on('touchStart', () => this.sink(true), this);
    this.node.on('touchCancel', () => this.sink(false), this);
    this.node.on('touchEnd', this.release, this);
  }

  protected draw(edge: Svg, face: Svg): void {
    this.art = edge;
    this.face ??= made(Drawn, this.node, 'face', 0);
    this.face.words = this.words;
    this.face.art = face;
  }
  private sink(isDown: boolean): void {
    if (!this.face || this.disabled) return;
    this.face.node.y = isDown ? -DEPTH : 0;
    this.face.node.color = isDown ? SHADED : 0xffffff;
  }
  private release(): void {
    this.sink(false);
    if (!this.disabled) this.node.emit('tap');
  }
}
redrawn(Pressable, { disabled: false });

/** Like `live`, for what is pressed: it is drawn in two layers, its edge and the face that sinks into it. */
export const pressable = <Plan extends object>(
  usual: Plan,
  draw: (plan: Readonly<Plan & { disabled: boolean }>) => readonly [edge: Svg, face: Svg],
): Kind<Pressable, Plan> => {
  class Made extends Pressable {
    override preload(): void {
      this.redo();
      super.preload();
    }
    override changed(field: string): void {
      if (field !== 'disabled' && !Object.hasOwn(usual, field)) super.changed(field);
      else if (this.life.preloaded) this.redo();
    }
    private redo(): void {
      this.draw(...draw({ ...planOf(this, usual), disabled: this.disabled }));
    }
  }
  redrawn(Made, usual);
  return Made as never;
};
