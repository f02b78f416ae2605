import type { Label } from 'engine';
import { FONT } from 'engine/font';
import { CanvasSource, Container, Sprite, Texture } from 'pixi.js';
import type { DrawingView, Painter } from './View';

const css = (colour: number): string => `#${colour.toString(16).padStart(6, '0')}`;

/** Text is written onto a canvas of its own, at the resolution of the screen. */
export class LabelView implements DrawingView {
  readonly body = new Container();
  private readonly sprite = this.body.addChild(new Sprite());
  private written = '';

  constructor(
    private readonly drawing: Label,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { drawing } = this;
    const { node, align, outline, outlineWidth, leading } = drawing;
    const { lines, size, width } = drawing.set;
    const sharp = Math.min(4, this.painter.sharpness(node));
    const key = [lines.join('\n'), size, leading, align, outline, outlineWidth, node.color, sharp].join();
    const rim = outline < 0 ? 0 : outlineWidth || size * 0.1;
    const edge = Math.ceil(rim + size * 0.3);
    if (key !== this.written) {
      this.written = key;
      this.write(lines, size, width, sharp, rim, edge);
    }
    const share = { left: 0, center: 0.5, right: 1 }[align];
    this.sprite.scale.set(1 / sharp);
    this.sprite.position.set(
      (share - node.anchorX) * node.width - share * width - edge,
      (node.anchorY - 0.5) * node.height - (lines.length * size * leading) / 2 - edge,
    );
  }

  destroy(): void {
    if (this.written) this.sprite.texture.destroy(true);
    this.body.destroy({ children: true });
  }

  private write(lines: readonly string[], size: number, width: number, sharp: number, rim: number, edge: number): void {
    const { align, outline, leading, node } = this.drawing;
    if (this.sprite.texture !== Texture.EMPTY) this.sprite.texture.destroy(true);
    const canvas = document.createElement('canvas');
    canvas.width = Math.max(1, Math.ceil((width + 2 * edge) * sharp));
    canvas.height = Math.max(1, Math.ceil((lines.length * size * leading + 2 * edge) * sharp));
    const pen = canvas.getContext('2d');
    if (!pen) return;
    pen.scale(sharp, sharp);
    pen.font = `${size}px ${FONT}`;
    pen.textAlign = align;
    pen.lineJoin = 'round';
    const x = edge + width * { left: 0, center: 0.5, right: 1 }[align];
    const put = (stroke: boolean): void => {
      lines.forEach((line, i) => {
        const y = edge + (i + 0.5) * size * leading + size * 0.36;
        if (stroke) pen.strokeText(line, x, y);
        else pen.fillText(line, x, y);
      });
    };
    if (rim) {
      pen.strokeStyle = css(outline);
      pen.lineWidth = rim * 2;
      put(true);
    }
    // A thin line of its own colour rounds the corners of the letters.
    pen.strokeStyle = css(node.color);
    pen.fillStyle = css(node.color);
    pen.lineWidth = size * 0.035;
    put(true);
    put(false);
    this.sprite.texture = new Texture({ source: new CanvasSource({ resource: canvas, autoGarbageCollect: false }) });
  }
}
