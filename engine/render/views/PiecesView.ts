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
  private readonly slots = new Map<Picture, Slot>();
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
    for (const { holder } of this.slots.values()) holder.destroy();
    this.body.destroy({ children: true });
  }

  private prepare(soon: readonly Picture[]): void {
    this.soon = soon;
    for (const picture of soon) this.slotOf(picture);
  }

  private arrange(pieces: readonly Piece[]): void {
    const order = pieces.map(({ picture }) => this.slotOf(picture));
    if (!order.every(({ holder }) => holder.texture)) return;
    this.shown = pieces;
    this.order = order;
    this.body.removeChildren();
    if (order.length) this.body.addChild(...order.map(({ sprite }) => sprite));
    this.clear(new Set([...order, ...this.soon.map((picture) => this.slotOf(picture))]));
  }

  /** What is neither shown nor expected is let go. */
  private clear(used: ReadonlySet<Slot>): void {
    for (const [picture, slot] of this.slots) {
      if (used.has(slot)) continue;
      slot.holder.destroy();
      slot.sprite.destroy();
      this.slots.delete(picture);
    }
  }

  private slotOf(picture: Picture): Slot {
    const known = this.slots.get(picture);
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
    this.slots.set(picture, slot);
    holder.show(picture);
    return slot;
  }
}
