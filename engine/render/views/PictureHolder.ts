import type { Node, Picture } from 'engine';
import type { Texture } from 'pixi.js';
import type { Drawn } from '../Sheets';
import type { Painter } from './View';

/** Keeps one picture in use; until a new one is drawn, the one before stays to be seen. */
export class PictureHolder {
  private drawn: Drawn | null = null;
  private next: Drawn | null = null;

  constructor(
    private readonly painter: Painter,
    private readonly node: Node,
    private readonly ready: () => void,
  ) {}

  get texture(): Texture | null {
    return this.drawn?.texture ?? null;
  }
  /** The picture that is to be seen now. */
  get shown(): Picture | null {
    return this.drawn?.picture ?? null;
  }

  show(picture: Picture | null): void {
    const next = picture && this.painter.sheets.take(picture, this.painter.sharpness(this.node));
    if (next === this.next) return;
    if (next) next.users += 1;
    this.release(this.next === this.drawn ? null : this.next);
    this.next = next;
    if (!next) this.settle(null);
    else next.whenReady(() => this.next === next && this.settle(next));
  }

  destroy(): void {
    this.release(this.next === this.drawn ? null : this.next);
    this.release(this.drawn);
    this.next = null;
    this.drawn = null;
  }

  private settle(drawn: Drawn | null): void {
    this.release(this.drawn);
    this.drawn = drawn;
    this.ready();
  }
  private release(drawn: Drawn | null): void {
    if (drawn) drawn.users -= 1;
  }
}
