import { Component, link, register, ScrollView } from 'engine';
import { onTap } from 'kits/story/taps';

const SCREEN = 720;

/** In a wide `Panorama`: two buttons go from screen to screen, and each is hidden where there is nothing more to see. */
export class Views extends Component {
  left = link();
  right = link();

  override load(): void {
    onTap(this.left, this, () => this.go(-1));
    onTap(this.right, this, () => this.go(1));
  }
  /** A finger may have pulled the picture meanwhile. */
  override update(): void {
    const place = this.place;
    this.left.active = place > 0.1;
    this.right.active = place < this.last - 0.1;
  }
  /** Counted from 0; between two screens it is no whole number. */
  get place(): number {
    return -this.node.x / SCREEN;
  }
  private get last(): number {
    return Math.round(this.node.width / SCREEN) - 1;
  }
  private go(way: 1 | -1): void {
    const next = way > 0 ? Math.floor(this.place + 1.1) : Math.ceil(this.place - 1.1);
    this.node.parent?.get(ScrollView)?.stop();
    this.node.x = -Math.max(0, Math.min(this.last, next)) * SCREEN;
  }
}
register({ Views });
