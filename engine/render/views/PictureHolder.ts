import type { Node, Picture } from 'engine';
import type { Painter } from '../Painter';
import type { Drawn } from '../textures/Sheets';

/** Pixels for a unit, as a multiple of those of the canvas: what swells or shrinks needs no more, and half of them will do. */
const MOVING = 1.5;

/** Keeps one picture in use; until a new one is drawn, the one before stays to be seen. */
export class PictureHolder {
  /** What is to be seen now. */
  shown: Drawn | null = null;
  private next: Drawn | null = null;
  private sharpness = 0;
  /** How sharp it had to be at the last look. */
  private last = 0;

  constructor(
    private readonly painter: Painter,
    private readonly node: Node,
    /** Called when something else is to be seen than when it was asked for. */
    private readonly changed = () => node.redraw(),
  ) {}

  /** `isMissed` says that there is a gap until it is drawn. */
  show(picture: Picture | null, isMissed = !this.shown): void {
    if (picture === (this.next?.picture ?? null)) return;
    this.sharpness = picture ? this.painter.sharpness(this.node) : 0;
    this.last = this.sharpness;
    const drawn = picture && this.painter.sheets.take(picture, this.sharpness);
    if (drawn) drawn.isMissed ||= isMissed;
    this.take(drawn);
  }
  /** Takes a finer drawing of the same picture where it has become larger, or a coarser one where it is far too fine. */
  sharpen(): void {
    const { next, painter, sharpness } = this;
    if (!next) return;
    const seen = painter.sharpness(this.node);
    const rests = seen === this.last;
    this.last = seen;
    const wanted = rests ? seen : Math.min(seen, MOVING * painter.pixels);
    const isFine = rests ? wanted <= sharpness && wanted > sharpness / 2 : wanted <= 2 * sharpness;
    if (isFine && !next.isLost) return;
    this.sharpness = wanted;
    this.take(painter.sheets.take(next.picture, wanted));
    if (this.shown !== next) this.changed();
  }

  destroy(): void {
    if (this.next !== this.shown) release(this.next);
    release(this.shown);
    this.next = null;
    this.shown = null;
  }

  private take(next: Drawn | null): void {
    if (next === this.next) return;
    if (next) next.users += 1;
    if (this.next !== this.shown) release(this.next);
    this.next = next;
    if (!next || next.swatch) this.settle(next);
    else next.whenReady(() => this.next === next && this.arrive(next));
  }
  private arrive(drawn: Drawn): void {
    this.settle(drawn);
    this.changed();
  }
  private settle(drawn: Drawn | null): void {
    release(this.shown);
    this.shown = drawn;
  }
}

const release = (drawn: Drawn | null): void => {
  if (drawn) drawn.users -= 1;
};
