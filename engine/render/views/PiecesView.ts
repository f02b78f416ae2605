import type { Picture, Piece, Pieces } from 'engine';
import { Container, Sprite } from 'pixi.js';
import { PictureHolder } from './PictureHolder';
import type { DrawingView, Painter } from './View';

interface Slot {
  readonly sprite: Sprite;
  readonly holder: PictureHolder;
  size: number;
}

/** Sprites in one flat list, used again and again. */
export class PiecesView implements DrawingView {
  readonly body = new Container();
  private readonly slots = new Map<Picture, Slot>();
  private shown: readonly Piece[] = [];
  private order: Slot[] = [];

  constructor(
    private readonly drawing: Pieces,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { pieces, node } = this.drawing;
    if (pieces !== this.shown) this.arrange(pieces);
    for (let i = 0; i < pieces.length; i++) {
      const { place } = pieces[i] as Piece;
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

  private arrange(pieces: readonly Piece[]): void {
    this.shown = pieces;
    this.order = pieces.map(({ picture }) => this.slots.get(picture) ?? this.fresh(picture));
    this.body.removeChildren();
    if (this.order.length) this.body.addChild(...this.order.map(({ sprite }) => sprite));
  }

  private fresh(picture: Picture): Slot {
    const { x, y, w, h } = picture.frame;
    const sprite = new Sprite();
    sprite.anchor.set(-x / w, -y / h);
    const holder = new PictureHolder(this.painter, this.drawing.node, () => {
      if (holder.texture) sprite.texture = holder.texture;
      slot.size = w / sprite.texture.width;
      this.painter.repaint();
      this.drawing.node.redraw();
    });
    const slot: Slot = { sprite, holder, size: 1 };
    this.slots.set(picture, slot);
    holder.show(picture);
    return slot;
  }
}
