import type { Box, Sprite as Drawing } from 'engine';
import { Container, Graphics, NineSliceSprite, Rectangle, Sprite, Texture, TilingSprite } from 'pixi.js';
import { PictureHolder } from './PictureHolder';
import type { DrawingView, Painter } from './View';

/** A picture in all the ways in which it can cover a node. */
export class SpriteView implements DrawingView {
  readonly body = new Container();
  private readonly holder: PictureHolder;
  private inner: Sprite | NineSliceSprite | TilingSprite | null = null;
  private kind = '';
  private cut: Graphics | null = null;
  private part: Texture | null = null;

  constructor(
    private readonly drawing: Drawing,
    painter: Painter,
  ) {
    this.holder = new PictureHolder(painter, drawing.node, () => {
      this.place();
      painter.repaint();
    });
  }

  update(): void {
    this.holder.show(this.drawing.picture);
    this.place();
  }

  destroy(): void {
    this.holder.destroy();
    this.body.destroy({ children: true });
    this.part?.destroy();
  }

  private place(): void {
    const { texture, shown } = this.holder;
    this.body.visible = texture !== null && shown !== null;
    if (!texture || !shown) return;
    const { node, kind, borders } = this.drawing;
    const inner = this.innerOf(kind);
    const pixels = texture.width / shown.frame.w;
    inner.texture = texture;
    inner.visible = true;
    inner.tint = node.color;
    inner.position.set(-node.anchorX * node.width, (node.anchorY - 1) * node.height);
    if (inner instanceof NineSliceSprite) {
      const [left, top, right, bottom] = borders;
      Object.assign(inner, { leftWidth: left * pixels, topHeight: top * pixels, rightWidth: right * pixels, bottomHeight: bottom * pixels });
      inner.scale.set(1 / pixels);
      inner.width = node.width * pixels;
      inner.height = node.height * pixels;
    } else {
      if (inner instanceof TilingSprite) inner.tileScale.set(1 / pixels);
      inner.setSize(node.width, node.height);
    }
    this.fill(pixels);
  }

  private innerOf(kind: Drawing['kind']): Sprite | NineSliceSprite | TilingSprite {
    if (this.inner && this.kind === kind) return this.inner;
    this.inner?.destroy();
    const { texture } = this.holder;
    if (!texture) throw new Error('A sprite is built when its picture is there');
    if (kind === 'sliced') this.inner = new NineSliceSprite({ texture });
    else if (kind === 'tiled') this.inner = new TilingSprite({ texture });
    else this.inner = new Sprite(texture);
    this.kind = kind;
    this.body.addChildAt(this.inner, 0);
    return this.inner;
  }

  /** Shows a part only: a straight one is a part of the texture, a round one is cut out by a drawn shape. */
  private fill(pixels: number): void {
    const { kind, fillFrom, fillStart, fillRange } = this.drawing;
    const isWhole = kind !== 'filled' || (fillStart === 0 && fillRange >= 1);
    if (isWhole || fillFrom !== 'around') {
      this.body.mask = null;
      this.cut?.destroy();
      this.cut = null;
    }
    if (isWhole) return;
    const from = Math.max(0, Math.min(fillStart, fillStart + fillRange));
    const to = Math.min(1, Math.max(fillStart, fillStart + fillRange));
    if (fillFrom === 'around') this.cutAround();
    else if (fillFrom === 'left') this.crop(pixels, { x: from, y: 0, width: to - from, height: 1 });
    else this.crop(pixels, { x: 0, y: 1 - to, width: 1, height: to - from });
  }

  /** Shares of the picture, from its upper left corner. */
  private crop(pixels: number, { x, y, width, height }: Box): void {
    const { texture, shown } = this.holder;
    const { inner } = this;
    if (!texture || !shown || !inner) return;
    inner.visible = width > 0 && height > 0;
    if (!inner.visible) return;
    const { frame, source } = texture;
    const [w, h] = [shown.frame.w * pixels, shown.frame.h * pixels];
    if (this.part?.source !== source) {
      this.part?.destroy();
      this.part = new Texture({ source, frame: new Rectangle() });
    }
    const { part } = this;
    Object.assign(part.frame, { x: frame.x + x * w, y: frame.y + y * h, width: width * w, height: height * h });
    Object.assign(part.orig, { width: width * w, height: height * h });
    part.updateUvs();
    inner.texture = part;
    const { node } = this.drawing;
    inner.position.set((x - node.anchorX) * node.width, (node.anchorY - 1 + y) * node.height);
    inner.setSize(width * node.width, height * node.height);
  }

  private cutAround(): void {
    const { fillStart, fillRange, node } = this.drawing;
    const cut = this.cut ?? this.body.addChild(new Graphics());
    this.cut = cut;
    this.body.mask = cut;
    cut.clear();
    if (fillRange) {
      const start = -fillStart * 2 * Math.PI;
      const [cx, cy] = [(0.5 - node.anchorX) * node.width, (node.anchorY - 0.5) * node.height];
      const radius = Math.hypot(node.width, node.height);
      cut
        .moveTo(cx, cy)
        .arc(cx, cy, radius, start, start - fillRange * 2 * Math.PI, fillRange > 0)
        .closePath();
    }
    cut.fill(0xffffff);
  }
}
