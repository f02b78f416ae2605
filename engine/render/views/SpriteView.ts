import type { Sprite as Drawing } from 'engine';
import { Container, Graphics, NineSliceSprite, Sprite, TilingSprite } from 'pixi.js';
import { PictureHolder } from './PictureHolder';
import type { DrawingView, Painter } from './View';

/** A picture in all the ways in which it can cover a node. */
export class SpriteView implements DrawingView {
  readonly body = new Container();
  private readonly holder: PictureHolder;
  private inner: Sprite | NineSliceSprite | TilingSprite | null = null;
  private kind = '';
  private cut: Graphics | null = null;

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
  }

  private place(): void {
    const { texture, shown } = this.holder;
    this.body.visible = texture !== null && shown !== null;
    if (!texture || !shown) return;
    const { node, kind, borders } = this.drawing;
    const inner = this.innerOf(kind);
    const pixels = texture.width / shown.frame.w;
    inner.texture = texture;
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
    this.fill();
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

  /** Shows a part only: the rest is cut away by a drawn shape. */
  private fill(): void {
    const { kind, fillFrom, fillStart, fillRange, node } = this.drawing;
    const isWhole = kind !== 'filled' || (fillStart === 0 && fillRange >= 1);
    if (isWhole) {
      this.body.mask = null;
      this.cut?.destroy();
      this.cut = null;
      return;
    }
    const cut = this.cut ?? this.body.addChild(new Graphics());
    this.cut = cut;
    this.body.mask = cut;
    cut.clear();
    const [x, y, w, h] = [-node.anchorX * node.width, (node.anchorY - 1) * node.height, node.width, node.height];
    const from = Math.max(0, Math.min(fillStart, fillStart + fillRange));
    const to = Math.min(1, Math.max(fillStart, fillStart + fillRange));
    if (fillFrom === 'left') cut.rect(x + from * w, y, (to - from) * w, h);
    else if (fillFrom === 'bottom') cut.rect(x, y + (1 - to) * h, w, (to - from) * h);
    else if (fillRange) {
      const start = -fillStart * 2 * Math.PI;
      const [cx, cy] = [x + w / 2, y + h / 2];
      cut
        .moveTo(cx, cy)
        .arc(cx, cy, Math.hypot(w, h), start, start - fillRange * 2 * Math.PI, fillRange > 0)
        .closePath();
    }
    cut.fill(0xffffff);
  }
}
