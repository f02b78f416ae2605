import type { Label } from 'engine';
import { widthOf } from 'engine/drawing/letters';
import { textWidth } from 'engine/drawing/text';
import type { Texture } from 'pixi.js';
import type { Painter } from '../Painter';
import { type Box, ink, type Layer, type Surface } from '../patches';
import type { Face } from '../textures/Letters';
import { addQuad, quadIndices } from './surfaces';
import type { DrawingView } from './View';

const SHARE = { left: 0, center: 0.5, right: 1 } as const;
/** From the middle of a line down to where its letters stand, as a share of their size. */
const MIDDLE = 0.36;
/** Pixels: larger letters look as good when these are enlarged, and a few of them would fill all pages. */
const LARGEST = 200;

/** Where a letter begins. */
interface Spot {
  readonly letter: string;
  readonly x: number;
  readonly y: number;
}

/** A text, letter by letter; the rims lie below them all. */
export class LabelView implements DrawingView {
  private sharpness = 0;
  private edition = -1;

  constructor(
    private readonly drawing: Label,
    private readonly box: Box,
    private readonly painter: Painter,
  ) {}

  update(): void {
    const { node, outline, outlineWidth, colors, set } = this.drawing;
    this.sharpness ||= this.wanted;
    this.edition = this.painter.letters.edition;
    const spots = this.spots(set.lines, set.size);
    const layers: Layer[] = [];
    if (outline >= 0) layers.push(...this.layers(spots, set.size, outline, outlineWidth || set.size * 0.1));
    for (const color of new Set(colors ?? [node.color])) {
      const some = colors ? spots.filter((_, i) => colors[i] === color) : spots;
      layers.push(...this.layers(some, set.size, color));
    }
    this.box.paint(layers);
  }
  sharpen(): void {
    const { wanted } = this;
    if (wanted === this.sharpness && this.edition === this.painter.letters.edition) return;
    this.sharpness = wanted;
    this.drawing.node.redraw();
  }
  destroy(): void {}

  private get wanted(): number {
    return Math.min(this.painter.sharpness(this.drawing.node), LARGEST / this.drawing.set.size);
  }
  private spots(lines: readonly string[], size: number): Spot[] {
    const { node, align, leading } = this.drawing;
    const share = SHARE[align];
    const middle = (node.anchorY - 0.5) * node.height;
    return lines.flatMap((line, i) => {
      const y = middle + (i - (lines.length - 1) / 2) * size * leading + size * MIDDLE;
      let x = (share - node.anchorX) * node.width - share * textWidth(line, size);
      return [...line].map((letter) => {
        const spot = { letter, x, y };
        x += widthOf(letter) * size;
        return spot;
      });
    });
  }

  /** One for each page on which its letters stand. */
  private layers(spots: readonly Spot[], size: number, color: number, rim = 0): Layer[] {
    const { sharpness } = this;
    const text = spots.map((one) => one.letter).join('');
    const face = this.painter.letters.face(text, Math.round(size * sharpness * 2) / 2, rim * sharpness);
    const surfaces = new Map<Texture, Surface>();
    for (const spot of spots) this.put(spot, face, surfaces);
    const look = { tint: ink(color), whole: sharpness / this.painter.pixels };
    return [...surfaces].map(([texture, { positions, uvs }]) => ({ texture, positions, uvs, indices: quadIndices(positions.length / 8), ...look }));
  }

  private put({ letter, x, y }: Spot, face: Face, surfaces: Map<Texture, Surface>): void {
    const glyph = face.glyphs.get(letter);
    if (!glyph || letter === ' ') return;
    const { texture, u, v, w, h } = glyph.swatch;
    const surface = surfaces.get(texture) ?? { positions: [], uvs: [], indices: [] };
    surfaces.set(texture, surface);
    // All letters stand on the same grid of pixels, so that none of them looks blurred.
    const { sharpness } = this;
    const left = Math.round(x * sharpness) - face.edge;
    const top = Math.round(y * sharpness) - face.rise;
    const place = (from: number, length: number) => [from / sharpness, (from + length) / sharpness] as const;
    addQuad(surface, place(left, glyph.width), place(top, face.height), [u, u + w], [v, v + h]);
  }
}
