import type { Picture, Piece, Pieces } from 'engine';
import { Container, Sprite } from 'pixi.js';
import { PictureHolder } from './PictureHolder';
import type { DrawingView, Painter } from './View';

interface Slot {
  readonly sprite: Sprite;
  readonly holder: PictureHolder;
  /** Units for a pixel of its texture. */
  size: number;
}

/** Sprites in one flat list, used again and again. A new list is shown when all of it is drawn; until then the old one goes on. */
export class PiecesView implements DrawingView {
  readonly body = new Container();
  /** A picture that is shown several times has several. */
  private readonly slots = new Map<Picture, Slot[]>();
  private shown: readonly Piece[] = [];
  private order: readonly Slot[] = [];
  private soon: readonly Picture[] = [];

  constructor(
    private readonly drawing: Pieces,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { pieces, soon, node } = this.drawing;
    if (soon !== this.soon) this.prepare(soon);
    if (pieces !== this.shown) this.arrange(pieces);
    for (let i = 0; i < this.order.length; i++) {
      const { place } = this.shown[i] as Piece;
      const { sprite, size } = this.order[i] as Slot;
      sprite.position.set(place.x, -place.y);
      sprite.scale.set(place.scaleX * size, place.scaleY * size);
      sprite.angle = -place.angle;
      sprite.tint = node.color;
    }
  }

  destroy(): void {
    for (const { holder } of [...this.slots.values()].flat()) holder.destroy();
    this.body.destroy({ children: true });
  }

  private prepare(soon: readonly Picture[]): void {
    this.soon = soon;
    for (const picture of soon) this.slotOf(picture);
  }

  private arrange(pieces: readonly Piece[]): void {
    const times = new Map<Picture, number>();
    const order = pieces.map(({ picture }) => {
      const time = times.get(picture) ?? 0;
      times.set(picture, time + 1);
      return this.slotOf(picture, time);
    });
    if (!order.every(({ holder }) => holder.texture)) return;
    this.shown = pieces;
    this.order = order;
    this.body.removeChildren();
    if (order.length) this.body.addChild(...order.map(({ sprite }) => sprite));
    this.clear(new Set([...order, ...this.soon.map((picture) => this.slotOf(picture))]));
  }

  /** What is neither shown nor expected is let go. */
  private clear(used: ReadonlySet<Slot>): void {
    for (const [picture, row] of this.slots) {
      const kept = row.filter((slot) => used.has(slot));
      if (kept.length === row.length) continue;
      for (const { holder, sprite } of row.filter((slot) => !used.has(slot))) {
        holder.destroy();
        sprite.destroy();
      }
      if (kept.length) this.slots.set(picture, kept);
      else this.slots.delete(picture);
    }
  }

  private slotOf(picture: Picture, time = 0): Slot {
    const row = this.slots.get(picture) ?? [];
    const known = row[time];
    if (known) return known;
    const { x, y, w, h } = picture.frame;
    const sprite = new Sprite();
    sprite.anchor.set(-x / w, -y / h);
    const holder = new PictureHolder(this.painter, this.drawing.node, () => {
      if (!holder.texture) return;
      sprite.texture = holder.texture;
      slot.size = w / sprite.texture.width;
      this.drawing.node.redraw();
    });
    const slot: Slot = { sprite, holder, size: 1 };
    row[time] = slot;
    this.slots.set(picture, row);
    holder.show(picture);
    return slot;
  }
}
