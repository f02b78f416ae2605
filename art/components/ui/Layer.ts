import { Component, game, type Node, Shield, stopTweens, tween } from 'engine';
import { type Entrance, enter, leave } from './entrance';
import { DIM } from './Veil';

/** Comes with an entrance each time it is shown, and goes the same way. With a veil it is a popup: all else is dark meanwhile, and no finger gets there. */
export abstract class Layer extends Component {
  /** What moves. */
  abstract readonly panel: Node;
  abstract readonly veil: Node | null;
  /** Without one it waits for an answer. */
  abstract readonly closeButton: Node | null;
  protected abstract readonly entrance: Entrance;
  private exit: Promise<void> | null = null;

  override preload(): void {
    // A tap beside the panel is no move in the play below it.
    if (this.veil) this.node.attach(Shield);
  }
  override enable(): void {
    // Nobody has seen anything of it yet.
    game.touches.ignoreDoubleTap();
    this.animationIn();
  }

  animationIn(): void {
    // Called back on its way out it has not let in all the light yet.
    if (this.veil && !this.exit) this.veil.opacity = 0;
    this.exit = null;
    this.dim(DIM);
    void enter(this.panel, this.entrance);
  }
  /** Settles when it has gone, however often it is sent away. */
  animationOut(): Promise<void> {
    this.exit ??= this.vanish();
    return this.exit;
  }
  protected get isLeaving(): boolean {
    return this.exit !== null;
  }
  private async vanish(): Promise<void> {
    this.dim(0);
    await leave(this.panel, this.entrance);
    this.afterwards();
  }
  /** It can't be seen any more. */
  protected abstract afterwards(): void;

  private dim(opacity: number): void {
    if (!this.veil) return;
    stopTweens(this.veil);
    tween(this.veil).to(0.2, { opacity });
  }
}
