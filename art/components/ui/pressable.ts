import type { Svg } from 'art/svg';
import { Button, redrawn } from 'engine';
import { Drawn } from './Drawn';
import { type Kind, planOf } from './live';
import { made } from './made';

/** A button's thick edge; its face lies on a node of its own, and sinks into the edge under the finger. */
export class Pressable extends Drawn {
  /** It takes no taps, and shows it. */
  declare disabled: boolean;
  declare sound: string;
  private face: Drawn | null = null;

  override load(): void {
    // A copy of a button has one already.
    const button = this.node.get(Button) ?? this.node.attach(Button);
    Object.assign(button, { press: 'sinks', face: this.face?.node, interactable: !this.disabled, sound: this.sound });
  }

  protected draw(edge: Svg, face: Svg): void {
    this.art = edge;
    this.face ??= made(Drawn, this.node, 'face', 0);
    this.face.words = this.words;
    this.face.art = face;
    const button = this.node.get(Button);
    if (button) button.interactable = !this.disabled;
  }
}
redrawn(Pressable, { disabled: false, sound: 'button' });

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
