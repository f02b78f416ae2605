import { Component } from '../Component';
import { Sprite } from '../drawing/Sprite';
import { link } from '../link';

/** Shows a share: `tween(bar).to(0.5, { value: 1 })`. */
export class ProgressBar extends Component {
  /** A filled sprite is filled so far; any other node, as wide as the bar when it is full, becomes narrower. */
  bar = link();
  private share = 0;
  private full = 0;

  /** From 0 to 1. */
  get value(): number {
    return this.share;
  }
  set value(value: number) {
    this.share = Math.min(1, Math.max(0, value));
    if (this.life.preloaded) this.show();
  }

  override preload(): void {
    this.full ||= this.bar.width;
    this.show();
  }

  private show(): void {
    const sprite = this.bar.get(Sprite);
    if (sprite?.kind === 'filled') sprite.fillRange = this.share;
    else this.bar.width = this.full * this.share;
  }
}
