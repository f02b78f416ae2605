import { type Entrance, enter, leave } from 'art/components/ui/entrance';
import { DIM } from 'art/components/ui/Veil';
import { Component, maybe, type Node, Shield, stopTweens, tween } from 'engine';
import { AudioManager } from 'services';
import { ignoreDoubleTap } from './Lull';

const STYLES = { moveTo: 'move', scaleTo: 'scale', fadeTo: 'fade' } as const satisfies Record<string, Entrance>;

/** A popup or a screen that comes with an entrance, each time it is shown. */
export class BaseLayer extends Component {
  /** What moves; without a word the child "panel". */
  animationNode = maybe();
  animationState: keyof typeof STYLES = 'moveTo';
  /** What a popup sounds like when it comes. */
  protected sound = 'shell_popup';
  /** Darkens what lies below a popup, which can't be touched then. */
  private block: Node | null = null;
  /** On its way out: nobody hears its buttons any more. */
  private isLeaving = false;

  override preload(): void {
    this.animationNode ??= this.node.at('panel');
    this.block = this.node.child('block');
    if (this.block) this.node.attach(Shield);
  }
  override enable(): void {
    ignoreDoubleTap();
    if (this.block) void AudioManager.playEffect(this.sound);
    this.animationIn();
  }

  animationIn(): void {
    this.dim(0, DIM);
    if (this.animationNode) void enter(this.animationNode, STYLES[this.animationState]);
  }
  /** Leaves for good. */
  async animationOut(): Promise<void> {
    this.isLeaving = true;
    this.dim(DIM, 0);
    // Whoever stands behind the panel must not be left in the air.
    const cast = this.node.child('cast');
    if (cast) tween(cast).to(0.08, { opacity: 0 });
    if (this.animationNode) await leave(this.animationNode, STYLES[this.animationState]);
    this.node.destroy();
  }

  /** Of two taps at once the second comes too late, also on another button. */
  protected onTap(button: Node | null, act: () => void): void {
    button?.on('tap', () => !this.isLeaving && this.isAlive && act.call(this), this);
  }

  protected dim(from: number, to: number): void {
    if (!this.block) return;
    stopTweens(this.block);
    this.block.opacity = from;
    tween(this.block).to(0.2, { opacity: to });
  }
}
