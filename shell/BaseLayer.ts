import type { Entrance } from 'art/components/ui/entrance';
import { Layer } from 'art/components/ui/Layer';
import { maybe, type Node, tween } from 'engine';
import { AudioManager } from 'services';

const STYLES = { moveTo: 'move', scaleTo: 'scale', fadeTo: 'fade' } as const satisfies Record<string, Entrance>;

/** A popup of the shell, made anew each time, or a screen that comes with an entrance. */
export class BaseLayer extends Layer {
  /** What moves; without a word the child "panel". */
  animationNode = maybe();
  animationState: keyof typeof STYLES = 'moveTo';
  /** What a popup sounds like when it comes. */
  protected sound = 'shell_popup';

  get panel(): Node {
    return this.animationNode ?? this.node.at('panel');
  }
  get veil(): Node | null {
    return this.node.child('block');
  }
  get closeButton(): Node | null {
    return this.panel.child('close');
  }
  protected get entrance(): Entrance {
    return STYLES[this.animationState];
  }

  override enable(): void {
    if (this.veil) void AudioManager.playEffect(this.sound);
    super.enable();
  }
  override animationOut(): Promise<void> {
    // Whoever stands behind the panel must not be left in the air.
    const cast = this.node.child('cast');
    if (cast) tween(cast).to(0.08, { opacity: 0 });
    return super.animationOut();
  }
  /** Leaves for good. */
  protected override afterwards(): void {
    this.node.destroy();
  }

  /** Of two taps at once the second comes too late, also on another button. */
  protected onTap(button: Node | null, act: () => void): void {
    button?.on('tap', () => !this.isLeaving && this.isAlive && act.call(this), this);
  }
}
